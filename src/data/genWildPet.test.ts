/*
 * Checks that seeds and given options decide what a generated pet is, and that its vivid decides
 * its element. The tests either pass a seed or replace `Math.random`. The hook after each test
 * undoes the spy and resets the species limit, since both outlive the test that set them.
 */
import { afterEach, expect, test, vi } from "vitest";
import { randInt } from "#/lib/random";
import { PetElement } from "./elements";
import { genDna, genWildPet } from "./genWildPet";
import { elementOfPet } from "./petElement";
import { SpeciesId } from "./species";
import { connectSpeciesLimit } from "./speciesLimit";
import { Vivid } from "./vivids";

afterEach(() => {
	vi.restoreAllMocks();
	connectSpeciesLimit(() => SpeciesId.Rancor);
});

test("a seed fixes species, stage and DNA, not who the pet is", () => {
	const [first, second] = [genWildPet({}, "Brecht"), genWildPet({}, "Brecht")];
	expect({ ...first, id: "", birthday: "", metAt: "" }).toEqual({
		...second,
		id: "",
		birthday: "",
		metAt: "",
	});
	expect(first.id).not.toBe(second.id);
	// `genDna` appends the field's name to the seed, while species and stage draw from the bare
	// seed.
	expect(first.loveLang).toBe(randInt(1, 5, "BrechtloveLang"));
	expect(first.speciesId).toBe(randInt(0, 58, "Brecht"));
	expect(first.stage).toBe(randInt(1, 5, "Brecht"));
	expect(first).toMatchObject(genDna("Brecht"));
	expect(genDna("")).not.toEqual(genDna(""));
});

test("draws become gender, vividness and vivid by their tables", () => {
	const dna = (gender: number, isVivid: number, variant: number) => {
		// 0.5 answers the draws left after the queued five. Those are used up in the order in
		// which `genDna` lists its fields, so reordering them there breaks this test.
		const random = vi.spyOn(Math, "random").mockReturnValue(0.5);
		// The size takes the first two draws.
		for (const draw of [0.5, 0.5, gender, isVivid, variant]) {
			random.mockReturnValueOnce(draw);
		}
		return genDna();
	};
	// Sixteen values share the draw for `isVivid`: 0.06 * 16 stays below 1, 0.07 * 16 is already
	// 1.12.
	expect(dna(0.3, 0.06, 0)).toMatchObject({ gender: -1, isVivid: true });
	expect(dna(0.7, 0.07, 0)).toMatchObject({ gender: 1, isVivid: false });
	expect(dna(0.8, 0.5, 0).gender).toBe(0);
	// The vivid is the position of the highest bit of draw + 1: 2 gives 3 and so 1, 3 gives 4 and
	// so 2. 65535 would give 16 and is held at 15.
	const tiers: [draw: number, Vivid][] = [
		[0, Vivid.Tartarean],
		[2, Vivid.Intoxicating],
		[3, Vivid.Unidentified],
		[32766, Vivid.Ephemeral],
		[32767, Vivid.Phantom],
		[65535, Vivid.Phantom],
	];
	for (const [draw, vivid] of tiers) {
		expect(dna(0, 0, draw / 65536).variant).toBe(vivid);
	}
});

test("what the caller gives wins, unless it is undefined", () => {
	const pet = genWildPet(
		{ speciesId: SpeciesId.DownBad, stage: 2, name: "", nature: undefined },
		"sample",
	);
	// An empty name counts as none, so the species' name fills it.
	expect(pet).toMatchObject({ speciesId: 23, stage: 2, name: "Down Bad" });
	expect(pet.nature).toBe(genDna("sample").nature);
	expect(pet).not.toHaveProperty("moves");
	expect(genWildPet({ name: "Momo" }).name).toBe("Momo");
	const fighter = genWildPet({ randomMoves: true });
	expect(fighter.moves).toHaveLength(4);
	expect(fighter).not.toHaveProperty("randomMoves");
});

test("unreleased species are never rolled, and February 29 is a birthday", () => {
	// January and 28 days of February make 59 days; the extra half aims at the middle of February
	// 29, away from both midnights.
	const leapDay = 59.5 / 366;
	vi.spyOn(Math, "random").mockReturnValue(leapDay);
	expect(genWildPet().birthday).toBe("February 29");
	vi.spyOn(Math, "random").mockReturnValue(0.9999);
	expect(genWildPet().speciesId).toBe(SpeciesId.Rancor);
	// The limit is asked for at each roll, so a change counts from the next pet on.
	connectSpeciesLimit(() => SpeciesId.Temperance);
	expect(genWildPet().speciesId).toBe(SpeciesId.Temperance);
});

test("a vivid of another element makes a pet deviant, Water included", () => {
	// In the third row `isVivid` is false, so the Wood vivid is ignored and the pet stays Water.
	const cases: [SpeciesId, boolean, Vivid, PetElement, deviant: boolean][] = [
		[SpeciesId.Sad, true, Vivid.Halcyon, PetElement.Water, false],
		[SpeciesId.Sad, true, Vivid.Pithy, PetElement.Wood, true],
		[SpeciesId.Sad, false, Vivid.Pithy, PetElement.Water, false],
		[SpeciesId.Anger, true, Vivid.Halcyon, PetElement.Water, true],
		[SpeciesId.Anger, true, Vivid.Phantom, PetElement.Fire, false],
	];
	for (const [speciesId, isVivid, variant, element, isDeviant] of cases) {
		expect(elementOfPet({ speciesId, isVivid, variant })).toMatchObject({
			element,
			isDeviant,
		});
	}
});
