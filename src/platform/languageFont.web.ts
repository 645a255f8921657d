/** In a browser a language's letters join the game's own typefaces (scriptFonts.web.ts). */
export async function loadLanguageFont(_language: string): Promise<void> {}

/** What the player writes in another language is drawn by the system, which would take a serif typeface. */
export const fontFor = (family: string, _language: string): string =>
	`${family}, sans-serif`;
