/*
 * Checks that German keeps Outfit, while Vietnamese and Russian get the system's typeface in the
 * weight read from the font's name: `Outfit_700Bold` gives `700`.
 */
import { renderHook } from "@testing-library/react";
import { StyleSheet } from "react-native";
import { expect, test } from "vitest";
import { typography } from "../tokens";
import { NimbrelIdI18nProvider } from "../translator";
import { useWholeWords } from "./useWholeWords";

test.each([
	["de", { fontFamily: "Outfit_700Bold, System" }],
	["vi", { fontFamily: "System", fontWeight: "700" }],
	["ru", { fontFamily: "System", fontWeight: "700" }],
])("a word in %s is set in one typeface", (language, letters) => {
	const i18n = {
		language,
		findText: () => undefined,
		onLanguageChanged: () => () => {},
	};
	const { result } = renderHook(() => useWholeWords(typography.title), {
		wrapper: ({ children }) => (
			<NimbrelIdI18nProvider i18n={i18n}>{children}</NimbrelIdI18nProvider>
		),
	});
	// Flattened because the hook returns the style itself for German, but an array of style and
	// override for the others.
	expect(StyleSheet.flatten(result.current)).toEqual({
		fontSize: typography.title.fontSize,
		lineHeight: typography.title.lineHeight,
		...letters,
	});
});
