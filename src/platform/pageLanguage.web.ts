/** Korean breaks its lines between words, Japanese between phrases. */
const wordBreaks: Record<string, string> = {
	ja: "auto-phrase",
	ko: "keep-all",
};

/** Tells the browser, for its line breaks and for the voice that reads aloud. */
export function setPageLanguage(language: string): void {
	const page = document.documentElement;
	page.lang = language;
	page.style.wordBreak = wordBreaks[language] ?? "";
}
