import { renderToStaticMarkup } from "react-dom/server";
import { expect, it } from "vitest";
import {
	createIdentityTranslator,
	type IdentityI18n,
	identityResources,
	NimbrelIdI18nProvider,
	useIdentityTranslation,
} from "./translation";

const french: IdentityI18n = {
	language: "fr",
	findText: (_, key) =>
		key === "actions.help"
			? ""
			: (identityResources.fr.identity as Record<string, string>)[key],
	onLanguageChanged: () => () => {},
};

const Back = () => useIdentityTranslation().t("actions.back");

it("speaks the host's language, and English where the host has no text", () => {
	const t = createIdentityTranslator(french);
	expect(t("login.signInWith", { provider: "Google" })).toBe(
		"Se connecter avec Google",
	);
	expect(t("actions.help")).toBe("Help");
	expect(createIdentityTranslator()("actions.back")).toBe("Back");
});

it("shows an address as it is, whatever it holds", () => {
	const values = { provider: "Google", email: "<0>{{provider}}&@a.b" };
	expect(createIdentityTranslator()("login.changeProviderEmail", values)).toBe(
		"Change Google, <0>{{provider}}&@a.b",
	);
});

it("gives the views inside the provider the host's translator", () => {
	const inside = (
		<NimbrelIdI18nProvider i18n={french}>
			<Back />
		</NimbrelIdI18nProvider>
	);
	expect(
		[inside, <Back key="" />].map((view) => renderToStaticMarkup(view)),
	).toEqual(["Retour", "Back"]);
});
