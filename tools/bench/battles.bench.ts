/*
 * Plays 100,000 random battles in a row on one thread and gives the turns per second. Loading the
 * modules happens before the clock starts.
 */
import { performance } from "node:perf_hooks";
import { loadModules } from "./modules";
import type { Measure } from "./serve";

const BATTLES = 100_000;

/** Random battles through every record. A broken rule throws, with the seed that replays it. */
export async function measure(): Promise<Measure[]> {
	const modules = await loadModules();
	const { playRandomBattle } = (await modules.ssrLoadModule(
		"/src/testing/randomBattles.ts",
	)) as { playRandomBattle(seed: string): { state: { turnCount: number } } };
	await modules.close();

	let turns = 0;
	const start = performance.now();
	// The seeds run from "bench 0" to "bench 99999", the same on each run, which keeps the results
	// comparable.
	for (let battle = 0; battle < BATTLES; battle++) {
		turns += playRandomBattle(`bench ${battle}`).state.turnCount;
	}
	const seconds = (performance.now() - start) / 1000;
	return [
		{
			name: `${BATTLES.toLocaleString("en")} random battles, checks included`,
			value: turns / seconds,
			unit: "turns/s",
			limit: 12_000,
		},
	];
}
