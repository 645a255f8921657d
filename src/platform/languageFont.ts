import { loadAsync } from "expo-font";
import notoSans from "../../assets/fonts/NotoSans-SemiBold.ttf";

/**
 * A phone's system has the letters that the game's typeface lacks. In these
 * languages it would mix the two within a word: half of the Vietnamese letters
 * are missing, and among Russian ones a low 0 and 3 read as "о" and "з".
 */
const drawnWhole = ["ru", "vi"];
const WHOLE = "NotoSans_600SemiBold";
let isLoaded = false;

/** Before a language is shown: a phone doesn't draw a text again when its font arrives. */
export async function loadLanguageFont(language: string): Promise<void> {
	if (isLoaded || !drawnWhole.includes(language)) return;
	await loadAsync(WHOLE, notoSans);
	isLoaded = true;
}

/** The font that draws a language where a style asks for `family`. */
export const fontFor = (family: string, language: string): string =>
	isLoaded && drawnWhole.includes(language) ? WHOLE : family;
