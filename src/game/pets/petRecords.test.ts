/*
 * Stores one pet both as owned and as visiting, with differing data, and checks which copy wins
 * when read and that a change reaches both.
 */
import { expect, test } from "vitest";
import { genWildPet } from "#/data/genWildPet";
import { ItemId } from "#/data/itemIds";
import { useActivePetStore } from "#/state/activePets";
import { usePetStore } from "#/state/pets";
import { changePet, readPet } from "./petRecords";

test("a visiting friend is one pet: the owned record with the visit, and a change reaches both", () => {
	const owned = genWildPet({ interactions: 1, name: "Pip" });
	const visit = { spawnId: "today", checkedIn: true };
	const outdated = { name: "Sad", headItemId: ItemId["Top hat"] };
	usePetStore.getState().set({ pets: [owned] });
	useActivePetStore
		.getState()
		.set({ pets: [{ ...owned, ...outdated, ...visit }] });
	// The outdated name and the hat must both be gone, though the owned record has no hat to put
	// in its place.
	expect(readPet(owned.id)).toEqual({ ...owned, ...visit });

	changePet(owned.id, { name: "Momo" });
	for (const store of [usePetStore, useActivePetStore])
		expect(store.getState().pets).toMatchObject([{ name: "Momo" }]);
	// Visit fields belong to the visitor's copy and must not leak into the owned record.
	expect(usePetStore.getState().pets[0]).not.toHaveProperty("spawnId");
});
