/*
 * Measures what one changed pet costs when a thousand are stored, from the call until the document
 * is written. All of it runs in Node: the modules are loaded, the store is filled, and 200 pets
 * are changed one at a time, each with its own timing. At the end the stored text is checked for
 * the change.
 */
import { performance } from "node:perf_hooks";
import "../localStorage";
import { loadModules } from "./modules";
import { type Measure, median } from "./serve";

/** What a change of one pet costs a player who owns a thousand. */
export async function measure(): Promise<Measure[]> {
	const modules = await loadModules();
	const { genWildPet } = (await modules.ssrLoadModule(
		"/src/data/genWildPet.ts",
	)) as typeof import("../../src/data/genWildPet");
	const { usePetStore } = (await modules.ssrLoadModule(
		"/src/state/pets.ts",
	)) as typeof import("../../src/state/pets");
	const wellnessHistory = Array.from({ length: 5 }, () => ({
		day: "2026-03-07",
		activityType: 1,
	}));
	const moves = [
		{ skillId: 1 },
		{ skillId: 2 },
		{ skillId: 3 },
		{ skillId: 4 },
	];
	const pets = Array.from({ length: 1000 }, () =>
		genWildPet({ moves, wellnessHistory }),
	);
	usePetStore.getState().set({ pets });

	const costs: number[] = [];
	for (const pet of pets.slice(0, 200)) {
		// Lets work still queued by the filling or the previous round run before the clock starts.
		await new Promise(setImmediate);
		const start = performance.now();
		usePetStore.getState().updatePet(pet.id, { favorite: true });
		// By now the document is turned into text and handed over.
		await new Promise(setImmediate);
		costs.push(performance.now() - start);
	}
	await modules.close();
	// Had nothing been written, the times would leave out the very work they are meant to cover.
	if (!localStorage.getItem("pets0")?.includes('"favorite":true')) {
		throw new Error("The change wasn't written");
	}
	return [
		{
			name: "one change among 1,000 pets",
			value: median(costs),
			unit: "ms",
			limit: 8,
		},
	];
}
