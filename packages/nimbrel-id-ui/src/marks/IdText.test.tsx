/*
 * Checks that iOS announces an `IdText` with the `alert` role once it is mounted, and leaves plain
 * text alone.
 */
import { render } from "@testing-library/react";
import { AccessibilityInfo, Platform } from "react-native";
import { expect, test, vi } from "vitest";
import { NimbrelIdI18nProvider } from "../translator";
import { IdText } from "./IdText";

test("an iPhone tells what went wrong as soon as it shows, and nothing else", () => {
	const tell = vi.fn();
	Object.assign(AccessibilityInfo, { announceForAccessibility: tell });
	// `useAlert` reads `Platform.OS` while it runs, so replacing the getter after the import still
	// works.
	vi.spyOn(Platform, "OS", "get").mockReturnValue("ios");
	const i18n = {
		language: "en",
		findText: () => undefined,
		onLanguageChanged: () => () => {},
	};
	render(
		<NimbrelIdI18nProvider i18n={i18n}>
			<IdText>Player ID</IdText>
			<IdText role="alert">Taken</IdText>
		</NimbrelIdI18nProvider>,
	);
	expect(tell.mock.calls).toEqual([["Taken"]]);
});
