const families = [
	"PalanquinDark_400Regular",
	"PalanquinDark_600SemiBold",
	"Palanquin_500Medium",
];

/**
 * Stands in the list of the system's typefaces before any that a computer has: after
 * one of those, Chromium doesn't draw a text anew when its letters arrive.
 */
const SYSTEM = "BlinkMacSystemFont";

/** Every system has these letters, and draws whole words with them. */
const knownToAll = ["ru", "vi"];

const otherScripts = ["ru", "hi", "ko", "ja", "zh-Hant", "zh"];
const loaded = new Map<string, HTMLStyleElement>();

async function addLetters(language: string, place: "last" | "first" = "last") {
	let style = loaded.get(language);
	if (!style) {
		const answer = await fetch(`/fonts/${language}.css`);
		if (!answer.ok) return;
		const faces = await answer.text();
		style = document.createElement("style");
		const borrowers = knownToAll.includes(language)
			? families
			: [...families, SYSTEM];
		style.textContent = borrowers
			.map((family) => faces.replaceAll("FAMILY", `"${family}"`))
			.join("\n");
		loaded.set(language, style);
	}
	// Of two faces with a letter, the last draws it; the game's own may join the head later.
	if (place === "last") document.body.append(style);
	else document.head.prepend(style);
}

/** Adds a language's letters to the typefaces, since a computer may lack them. */
export async function loadScriptFonts(language: string): Promise<void> {
	// Russian brings digits, which in any other language give way to the game's own.
	const russian = loaded.get("ru");
	if (russian) document.head.prepend(russian);
	// Vietnamese draws the plain letters too, so that words look whole.
	if (language === "vi") return addLetters(language);
	loaded.get("vi")?.remove();
	if (otherScripts.includes(language)) await addLetters(language);
}

/** For a list that names each language in its own letters. */
export async function loadLanguageNameFonts(): Promise<void> {
	// The player's own language goes on drawing the letters that it shares.
	for (const language of [...otherScripts].reverse()) {
		if (!loaded.has(language)) await addLetters(language, "first");
	}
}

/** For a computer without emoji. They stand behind all letters. */
export const loadEmoji = (): Promise<void> => addLetters("emoji", "first");

/** A decorative typeface borrows the letters that it lacks from the game's own. */
export const withOtherScripts = (family: string): string =>
	`${family}, ${families[0]}, sans-serif`;
