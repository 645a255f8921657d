// A phone's system has the letters of every language, and languageFont.ts does the rest.

export async function loadScriptFonts(_language: string): Promise<void> {}

export async function loadLanguageNameFonts(): Promise<void> {}

export async function loadEmoji(): Promise<void> {}

export const withOtherScripts = (family: string): string => family;
