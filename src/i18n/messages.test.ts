/*
 * Tests messages from building to rendering, along with the descriptions of errors, the emotion
 * names and the search for a text's English. Several tests write their own texts into the shared
 * plovanResources and delete them at the end, so that they don't depend on real translations.
 */
import { afterEach, describe, expect, it } from "vitest";
import { PetElement } from "#/data/elements";
import { SpeciesId } from "#/data/species";
import {
	describePlovanError,
	displayEmotion,
	displayEmotionInSentence,
	getCanonicalPlovanCatalogText,
	plovanDataMessage,
	plovanI18n,
	plovanMessage,
	plovanPluralMessage,
	plovanResources,
	renderPlovanMessage,
	transformPlovanMessage,
} from ".";

// The language is shared by all tests here, and most expect English without setting it.
afterEach(() => plovanI18n.changeLanguage("en"));

describe("a message", () => {
	it("speaks the language in which it is drawn", async () => {
		// Written straight into the live catalog; the 3 in the next key is the id of
		// PetElement.Fire.
		plovanResources.de.ui.found = "{{element}} gefunden";
		plovanResources.de.data["PetElement.3.name"] = "Feuer";
		const fire = plovanDataMessage({ kind: "element", id: PetElement.Fire });
		const message = plovanMessage("ui:found", "Found {{element}}", {
			element: transformPlovanMessage(fire, "lowercase"),
		});
		expect(renderPlovanMessage(message)).toBe("Found fire");
		await plovanI18n.changeLanguage("de");
		// The same message object as before, now in German. The noun keeps its capital although
		// the message asks for lowercase.
		expect(renderPlovanMessage(message)).toBe("Feuer gefunden");
		delete plovanResources.de.ui.found;
		delete plovanResources.de.data["PetElement.3.name"];
	});

	it("counts, cuts and changes case", async () => {
		const days = (count: number) =>
			renderPlovanMessage(
				plovanPluralMessage("ui:none", "a day", "{{count}} days", count),
			);
		// 1 takes the first text, 0 the second with its count filled in.
		expect([1, 0].map(days)).toEqual(["a day", "0 days"]);
		const cut = (text: string) =>
			renderPlovanMessage(transformPlovanMessage(text, "omitLastCharacter"));
		// Cutting an empty text must leave it empty.
		expect([cut("digs."), cut("")]).toEqual(["digs", ""]);
		await plovanI18n.changeLanguage("ru");
		// The order matters: lowercase gives "ёжик тут", then sentenceCase raises the first
		// letter. Reversed, the capital would be lost again.
		const shout = transformPlovanMessage(
			"ЁЖИК ТУТ",
			"lowercase",
			"sentenceCase",
		);
		expect(renderPlovanMessage(shout)).toBe("Ёжик тут");
	});

	it("tells a species' element after a name that ends in s", () => {
		// A name ending in s takes a bare apostrophe, not "'s".
		const id = SpeciesId.Anxious;
		const reference = { id, element: PetElement.Wood } as const;
		const message = plovanDataMessage({
			kind: "speciesElementDescription",
			...reference,
		});
		expect(renderPlovanMessage(message)).toBe(
			"Anxious' primary element is wood.",
		);
	});
});

/**
 * Its code is in no row, so only the name keeps "jwt expired" off the screen.
 */
const identityError = Object.assign(new Error("jwt expired"), {
	name: "IdentityError",
	code: "odd",
});

// "toString" guards against finding inherited properties in place of rows.
it.each([
	[{ code: "taken", message: "?" }, "This username is already taken."],
	["Network request failed", "Could not reach the server. Please try again."],
	[new Error("Invalid code."), "Invalid code."],
	[
		"You need 1,000 gems to change your username.",
		"You need 1,000 gems to change your username.",
	],
	[{ code: 7, message: "Out of tea." }, "Out of tea."],
	["toString", "toString"],
	["  ", "Something went wrong. Please try again."],
	[null, "Something went wrong. Please try again."],
	[identityError, "Something went wrong. Please try again."],
])("describes the failure %j as %s", (error, text) => {
	expect(renderPlovanMessage(describePlovanError(error))).toBe(text);
});

it("shows an emotion word that the wheel lacks as it is", async () => {
	plovanResources.fr.data["emotion.Burnt_out"] = "Épuisé";
	await plovanI18n.changeLanguage("fr");
	// "calm" in small letters isn't a word of the wheel, so it stays as typed.
	expect(["Burnt out", "calm", "toString"].map(displayEmotion)).toEqual([
		"Épuisé",
		"calm",
		"toString",
	]);
	// "Mine" has no translation and therefore keeps its capital even within a sentence.
	expect(["Burnt out", "Mine"].map(displayEmotionInSentence)).toEqual([
		"épuisé",
		"Mine",
	]);
	delete plovanResources.fr.data["emotion.Burnt_out"];
});

it("finds the English of a shown text, the first key in order first", () => {
	const { en, fr } = plovanResources;
	Object.assign(en.ui, { zz1: "Retry!", zz2: "Try again!" });
	Object.assign(fr.ui, { zz1: "Réessayez !", zz2: "Réessayez !" });
	const english = (text: string) => getCanonicalPlovanCatalogText("ui", text);
	// Both French texts are the same, so zz1 wins and gives "Retry!". A text in no catalog gives
	// undefined.
	expect(["Try again!", "Réessayez !", "typed"].map(english)).toEqual([
		"Try again!",
		"Retry!",
		undefined,
	]);
	for (const catalog of [en.ui, fr.ui]) {
		delete catalog.zz1;
		delete catalog.zz2;
	}
});
