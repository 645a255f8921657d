/*
 * Checks one species in two variants: Pithy makes the pet deviant and adds the prefix, Halcyon
 * gives the bare element name.
 */
import { expect, test } from "vitest";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import { getPetElement } from "./petElement";

test("a deviant pet's element is named so", () => {
	const sad = { speciesId: SpeciesId.Sad, isVivid: true };
	expect(getPetElement({ ...sad, variant: Vivid.Pithy }).text).toBe(
		"Deviant Wood",
	);
	expect(getPetElement({ ...sad, variant: Vivid.Halcyon }).text).toBe("Water");
});
