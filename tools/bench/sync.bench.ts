/*
 * Measures syncing in Node from two sides: the snapshot and digest of a large world, and the
 * average time of one played schedule. The first part fills localStorage, loads the modules and
 * times 50 rounds; the schedules are played only after that.
 */
import { performance } from "node:perf_hooks";
import "../localStorage";
import { playSchedules } from "../sync/schedules";
import { worlds } from "../worlds";
import { loadModules } from "./modules";
import { type Measure, median } from "./serve";

const SCHEDULES = 10_000;

/** What syncing costs a player with 1,000 pets and three years of days. */
async function measureCosts(): Promise<Measure[]> {
	// The world has to be stored before the modules are loaded, so that the stores can find it.
	// The count of pets below stops the bench if they didn't.
	localStorage.clear();
	for (const [name, text] of Object.entries(worlds.thousand())) {
		localStorage.setItem(name, text);
	}
	const modules = await loadModules();
	const { plovanDigest, snapshotPlovan } = (await modules.ssrLoadModule(
		"/src/game/sync/snapshot.ts",
	)) as typeof import("../../src/game/sync/snapshot");
	const { useMainStore } = (await modules.ssrLoadModule(
		"/src/state/main.ts",
	)) as typeof import("../../src/state/main");
	await modules.close();
	if (snapshotPlovan().pet.pets.length !== 1000) {
		throw new Error("The world wasn't read");
	}

	// Nothing in here awaits, so no other task can slip into the measured time.
	function cost() {
		const start = performance.now();
		plovanDigest(snapshotPlovan());
		return performance.now() - start;
	}
	const changed: number[] = [];
	const idle: number[] = [];
	for (let sm = 0; sm < 50; sm++) {
		// Each round gives two times: one after a change to the main store, and one straight
		// afterwards, when only `nbNumPets` has been set.
		useMainStore.getState().set({ sm });
		await new Promise(setImmediate);
		changed.push(cost());
		// As a poll's answer does.
		useMainStore.getState().set({ nbNumPets: sm });
		idle.push(cost());
	}
	return [
		{
			name: "snapshot and digest of 1,000 pets and three years",
			value: median(changed),
			unit: "ms",
			limit: 16,
		},
		{
			name: "the same at an idle poll, which hashes nothing",
			value: median(idle),
			unit: "ms",
			limit: 0.5,
		},
	];
}

export async function measure(): Promise<Measure[]> {
	const costs = await measureCosts();
	const start = performance.now();
	await playSchedules(0, SCHEDULES);
	// The average over the whole run: at the limit of 50 ms, the 10,000 schedules would take 500
	// seconds.
	const each = (performance.now() - start) / SCHEDULES;
	return [
		...costs,
		{
			name: "10,000 schedules of two or three phones are sound, each in",
			value: each,
			unit: "ms",
			limit: 50,
		},
	];
}
