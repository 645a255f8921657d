/*
 * Tests the order and the addresses of the login rows, the sign-in sheet's lock during a sign-in,
 * and the language of a failure's texts.
 */
import { screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { IdentityError } from "../client";
import { press, pressEscape, show } from "../testing";
import { identityResources } from "../texts";
import { createIdentityTranslator, NimbrelIdI18nProvider } from "../translator";
import { couldNotLogin } from "./couldNotLogin";
import { loginRows } from "./loginRows";
import { NimbrelIdSignInSheet } from "./NimbrelIdSignInSheet";
import { providerOrder } from "./providers";

test.each([
	["a@privaterelay.appleid.com", "Hidden email"],
	["a@PrivateRelay.appleid.com", "a@PrivateRelay.appleid.com"],
	["a@notprivaterelay.appleid.com", "a@notprivaterelay.appleid.com"],
	[null, null],
])("a linked login comes first, and %s reads %s", (email, shown) => {
	// `providerOrder` has google first, so apple at the top shows that linked rows move up.
	expect(loginRows([{ provider: "apple", email }], providerOrder)).toEqual([
		{ provider: "apple", added: true, email: shown },
		{ provider: "google", added: false },
	]);
});

test("while a sign-in runs, the sheet can't be closed and starts no second one", async () => {
	const host = { onClose: vi.fn(), onChoose: vi.fn() };
	const { rerender } = await show(
		<NimbrelIdSignInSheet visible signingIn="google" {...host} />,
	);
	// Another brand button, a legacy one and the backdrop, which is the button named Close.
	for (const name of ["Sign in with Apple", "Sign in with TikTok", "Close"])
		await press(name);
	await pressEscape();
	expect(host.onChoose).not.toHaveBeenCalled();
	expect(host.onClose).not.toHaveBeenCalled();

	// The same sheet without `signingIn` answers both the press and Escape, so it was that prop
	// which held it.
	rerender(<NimbrelIdSignInSheet visible {...host} />);
	await press("Sign in with Discord");
	await pressEscape();
	expect(host.onChoose).toHaveBeenCalledWith("discord");
	expect(host.onClose).toHaveBeenCalledOnce();
});

test("a failure is shown in the language of the moment, not in that of its making", async () => {
	const german = identityResources.de.identity;
	const i18n = {
		language: "de",
		findText: (_: string, key: string) =>
			(german as Record<string, string>)[key],
		onLanguageChanged: () => () => {},
	};
	// Passing a translator is what makes `couldNotLogin` add the keys that the sheet then resolves
	// under the German provider.
	const error = couldNotLogin(
		"apple",
		new IdentityError("rate_limited"),
		createIdentityTranslator(),
	);
	await show(
		<NimbrelIdI18nProvider i18n={i18n}>
			<NimbrelIdSignInSheet
				visible
				error={error}
				onClose={() => {}}
				onChoose={() => {}}
			/>
		</NimbrelIdI18nProvider>,
	);
	screen.getByText(german["login.failed"]);
	screen.getByText(german["errors.rateLimited"]);
	// An error that isn't an `IdentityError` has no code and falls to the network text, here from
	// the default translator.
	expect(couldNotLogin("apple", new Error("boom")).message).toBe(
		"Unable to connect to the server.",
	);
});
