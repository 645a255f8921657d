/** In a browser a language's letters join the game's own typefaces (scriptFonts.web.ts). */
export async function loadLanguageFont(_language: string): Promise<void> {}

export const fontFor = (family: string, _language: string): string => family;
