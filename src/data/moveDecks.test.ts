/*
 * Checks which moves a pet gets from its species and element, and whose list it borrows when its
 * vivid is of another element. Expected lists come from the same presets that the decks are built
 * from.
 */
import { expect, test } from "vitest";
import { dex } from "./dex";
import { PetElement } from "./elements";
import { getPetMoves, getPetStartingMoves, getRandomMoves } from "./moveDecks";
import { SkillId } from "./skillIds";
import { SpeciesId } from "./species";
import { speciesPresets } from "./speciesMoves";
import { Vivid, vividElement } from "./vivids";

/**
 * `Object.values` of a numeric enum also returns the names, hence the check for numbers.
 */
const vividOf = (element: PetElement) => ({
	isVivid: true,
	variant: Object.values(Vivid).find(
		(vivid): vivid is Vivid =>
			typeof vivid === "number" && vividElement(vivid) === element,
	),
});

// The second move depends on strength against focus, and a tie counts as focus. A deviant pet gets
// a move of its birth element there instead: Joy in Water keeps DragonBreath.
test.each([
	["a focus pet", { speciesId: SpeciesId.Sonder }, "BubbleBlast SkevPulse"],
	["a strength pet", { speciesId: SpeciesId.Anger }, "Crossfire SkevStrike"],
	["an even pet", { speciesId: SpeciesId.Gluttony }, "StoneSurge SkevPulse"],
	[
		"a species without a list",
		{ speciesId: SpeciesId.Diligence },
		"StoneSurge SkevStrike",
	],
	[
		"a species of a newer version",
		{ speciesId: 900 as SpeciesId },
		"StoneSurge SkevPulse",
	],
	[
		"a deviant pet",
		{ speciesId: SpeciesId.Joy, ...vividOf(PetElement.Water) },
		"BubbleBlast DragonBreath",
	],
])("the starting moves of %s", (_, pet, moves) => {
	expect(
		getPetStartingMoves(pet)
			.map((id) => SkillId[id])
			.join(" "),
	).toBe(moves);
});

// The last column is the species whose list is borrowed. It can be named because the choice among
// equals uses a fixed seed.
test.each([
	["its own rarity", SpeciesId.Nostalgia, PetElement.Water, SpeciesId.Sadge],
	["the partner rarity", SpeciesId.Joy, PetElement.Water, SpeciesId.Sonder],
	[
		"rare, when no high one fits",
		SpeciesId.Sadge,
		PetElement.Fire,
		SpeciesId.Panic,
	],
	[
		"epic before legendary",
		SpeciesId.Sad,
		PetElement.Fire,
		SpeciesId.Determination,
	],
])("a deviant pet borrows a list by %s", (_, speciesId, element, teacher) => {
	expect(getPetMoves({ speciesId, ...vividOf(element) })).toEqual(
		speciesPresets[teacher]?.skills,
	);
});

test("every species in every element draws four different moves, its base move first", () => {
	const elements = Object.values(PetElement).filter(
		(el) => typeof el === "number",
	);
	for (const speciesId of Object.keys(dex).map(Number)) {
		for (const element of elements) {
			const pet = { speciesId, ...vividOf(element) };
			const deck = getRandomMoves(pet).map((move) => move.skillId);
			// A set of four rules out both a repeated move and a short deck.
			expect(new Set(deck).size).toBe(4);
			// The base move stays out of the shuffle, so cutting the deck to four can't lose it.
			expect(deck[0]).toBe(getPetStartingMoves(pet)[0]);
		}
	}
});
