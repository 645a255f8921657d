/*
 * Checks the rules that the game's stores keep when actions or loaded documents change them:
 * inventory order, balances, visitors and their queue, the pet log, the garden and the wellness
 * history. The stores outlive a single test, so each test starts from `reset` and a clock held at
 * one morning. A test typically sets a starting state, calls actions taken from `getState()`, then
 * calls `getState()` again, since a state read earlier is a snapshot. Small helpers turn pets and
 * plants into one short string, so that order and place are compared together.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { genWildPet } from "#/data/genWildPet";
import { ActivityType, PlantId, SelfCareId, WellnessPlanId } from "#/data/ids";
import { SpeciesId } from "#/data/species";
import { HOUR } from "#/lib/time";
import { type ActivePet, useActivePetStore } from "./activePets";
import { repairGeneral, sanitizeChallengerProgress } from "./general";
import {
	applyToInventory,
	createInventoryChange,
	type InventoryChange,
	type InventoryEntry,
} from "./inventory";
import { repairBalances, useMainStore } from "./main";
import { usePetLogStore } from "./petLog";
import { usePetStore } from "./pets";
import { usePlantStore } from "./plants";
import { useWellnessStore } from "./wellness";

/**
 * Months count from 0, so this is 10 March, 09:05 local time. The days and the "09:05 AM" expected
 * below come from it.
 */
const now = new Date(2026, 2, 10, 9, 5);

beforeEach(() => {
	// Just `Date` is faked: promises and timeouts run as usual, so a test can still await
	// `rehydrate()`. The clock stands still until a test moves it.
	vi.useFakeTimers({ now, toFake: ["Date"] });
	for (const store of [
		useMainStore,
		useActivePetStore,
		usePetStore,
		usePetLogStore,
		usePlantStore,
		useWellnessStore,
	]) {
		store.getState().reset();
	}
});
afterEach(() => {
	vi.useRealTimers();
	vi.restoreAllMocks();
});

const entry = ([itemId, quantity]: number[]) =>
	({ itemId, quantity }) as InventoryEntry;

// Each row is applied to 4×1, 2×3. An entry that falls to 0 goes away, and a negative or zero
// change of an item not held adds nothing. With `toFront` the changed items lead, even by a change
// of 0; without it new items still lead, but item 2 keeps its place. JavaScript lists integer keys
// in ascending order, so {2, 9, 5} comes out as 2, 5, 9.
test.each([
	[{ 4: -1 }, true, [[2, 3]]],
	[
		{ 2: 1, 9: 2, 5: 1 },
		true,
		[
			[2, 4],
			[5, 1],
			[9, 2],
			[4, 1],
		],
	],
	[
		{ 2: 1, 9: 2, 5: 1 },
		false,
		[
			[5, 1],
			[9, 2],
			[4, 1],
			[2, 4],
		],
	],
	[
		{ 7: -2, 8: 0 },
		true,
		[
			[4, 1],
			[2, 3],
		],
	],
	[
		{ 2: 0 },
		true,
		[
			[2, 3],
			[4, 1],
		],
	],
	[
		{ 4: Number.NaN, 6: Number.NaN },
		true,
		[
			[4, 1],
			[2, 3],
		],
	],
])("an inventory after the change %j", (change, toFront, after) => {
	const inventory = [
		[4, 1],
		[2, 3],
	].map(entry);
	expect(
		applyToInventory(change as InventoryChange, inventory, toFront),
	).toEqual(after.map(entry));
	// The list passed in must stay as it was: the change is returned as a new list.
	expect(inventory).toEqual(
		[
			[4, 1],
			[2, 3],
		].map(entry),
	);
});

test("an item listed twice counts twice", () => {
	const entries = [
		[3, 1],
		[3, 2],
		[8, 1],
	].map(entry);
	expect(createInventoryChange(entries)).toEqual({ 3: 3, 8: 1 });
});

// The reward adds 200 once: 199 becomes 399, and the second claim leaves it there. In the later
// patch the NaN for `sm` is dropped while `zg` from the same patch still lands.
test("the link reward is paid once, and a balance never becomes no number", () => {
	const { set, claimNimbrelIdReward } = useMainStore.getState();
	set({ sm: 4, zg: 199 });
	claimNimbrelIdReward();
	claimNimbrelIdReward();
	expect(useMainStore.getState().zg).toBe(399);

	set(({ sm }) => ({ sm: sm + Number.NaN, zg: 7 }));
	expect(useMainStore.getState()).toMatchObject({ sm: 4, zg: 7 });
});

test("impossible values in a loaded document are repaired", () => {
	expect(repairBalances({ sm: -10, zg: null as never })).toEqual({
		sm: 0,
		zg: 0,
	});
	expect(repairBalances({ sm: 5, zg: 6 })).toEqual({ sm: 5, zg: 6 });
	// 58 is the floor and also the fallback: 40 is raised to it, 70 stays, and text that is no
	// number gives 58.
	const limits = [40, 70, "abc"].map(
		(limit) =>
			repairGeneral({
				trustedMaxSpeciesId: limit as number,
				challengersClearedMap: {},
			}).trustedMaxSpeciesId,
	);
	expect(limits).toEqual([58, 70, 58]);

	const counts = { winCount: 1, reputationPoints: -3 };
	// Stages are cut to whole numbers, 2.7 to 2, and -1 becomes 0. The string "3" isn't parsed but
	// counts as 0, and a null or absent count becomes 0. Negative `reputationPoints` are legal and
	// stay -3.
	const stored = {
		1: { highestStageBeaten: 2.7, lastStageSelected: 0, ...counts },
		2: { highestStageBeaten: -1, lastStageSelected: "x", ...counts },
		3: { highestStageBeaten: "3", winCount: null },
	};
	expect(sanitizeChallengerProgress(stored as never)).toEqual({
		1: { highestStageBeaten: 2, lastStageSelected: 1, ...counts },
		2: { highestStageBeaten: 0, lastStageSelected: "x", ...counts },
		3: { highestStageBeaten: 0, winCount: 0, reputationPoints: 0 },
	});
	expect(sanitizeChallengerProgress(undefined)).toEqual({});
});

/**
 * `more` is spread last, so a test can override whatever the generated pet holds.
 */
const visitor = (id: string, more: Partial<ActivePet> = {}): ActivePet => ({
	...genWildPet({ id }),
	spawnId: `visit of ${id}`,
	checkedIn: false,
	...more,
});
/**
 * Every character becomes the id of one visitor: "ab" gives two.
 */
const visitors = (ids: string) => [...ids].map((id) => visitor(id));
const idsOf = (pets: { id: string }[]) => pets.map(({ id }) => id).join("");
/**
 * Active pets stand before the bar and the queue after it, both in order: "abc|de".
 */
const world = () => {
	const { pets, petQueue } = useActivePetStore.getState();
	return `${idsOf(pets)}|${idsOf(petQueue)}`;
};

// With two pets there, `addPets` lets in c alone and queues d and e, though there is room for
// more. Queueing f to i makes six waiting, so the oldest, d, drops out. Once six pets are active,
// j and k both wait and push out e and f.
test("one new visitor joins while there is room, the newest five of the others wait", () => {
	const { set, addPets, queuePets } = useActivePetStore.getState();
	set({ pets: visitors("ab") });
	addPets(visitors("cde"));
	expect(world()).toBe("abc|de");
	queuePets(visitors("fghi"));
	expect(world()).toBe("abc|efghi");
	set({ pets: visitors("uvwxyz") });
	addPets(visitors("jk"));
	expect(world()).toBe("uvwxyz|ghijk");
	expect(useActivePetStore.getState().lastSlowCatchAt).toBe("2026-03-10");
});

// `multiRemoveActivePets` frees a place without filling it; `removeActivePet` lets in the head of
// the queue. While a, which came from the queue, is still there, the removal of v brings nobody,
// and b enters when a itself goes.
test("a leaving visitor lets one in, and the next only once that one has gone", () => {
	const { set, removeActivePet, multiRemoveActivePets } =
		useActivePetStore.getState();
	set({ pets: visitors("uvwxyz"), petQueue: visitors("ab") });
	multiRemoveActivePets(["z"]);
	expect(world()).toBe("uvwxy|ab");
	removeActivePet("u");
	expect(world()).toBe("vwxya|b");
	expect(useActivePetStore.getState().pets.at(-1)?.canFastCatch).toBe(true);
	removeActivePet("v");
	expect(world()).toBe("wxya|b");
	removeActivePet("a");
	expect(world()).toBe("wxyb|");
});

// Each pet goes in at the front, giving c, b, a. Adding a again replaces the old copy and moves it
// forward: a, c, b. An update for an unknown id adds no pet.
test("a pet is taken in once, first in the list and without its visit", () => {
	const { addPet, updatePet, multiRemovePets } = usePetStore.getState();
	for (const id of ["a", "b", "c"]) addPet(visitor(id));
	addPet(visitor("a", { level: 5, canFastCatch: true }));
	const { pets } = usePetStore.getState();
	expect(idsOf(pets)).toBe("acb");
	expect(pets[0]).toEqual({ ...pets[0], level: 5 });
	expect(pets[0]).not.toHaveProperty("spawnId");
	expect(pets[0]).not.toHaveProperty("canFastCatch");
	updatePet("b", { name: "Bo" });
	updatePet("nobody", { name: "No" });
	multiRemovePets(["a", "c"]);
	expect(usePetStore.getState().pets.map(({ name }) => name)).toEqual(["Bo"]);
});

/**
 * Without `vivid` the variant is 15, yet the log files such a pet under -1, not under 15.
 */
const seen = (speciesId: SpeciesId, stage: number, vivid?: number) => ({
	speciesId,
	stage,
	isVivid: vivid !== undefined,
	variant: vivid ?? 15,
});

test("the log counts, keeps the highest stage and credits a vivid to its first species", () => {
	const { logPet, bulkLogPets, addMissing, logPlant } =
		usePetLogStore.getState();
	logPet(seen(SpeciesId.Envy, 2));
	logPet(seen(SpeciesId.Envy, 1));
	// The second argument is how much to count: 0 raises the stage to 3 and leaves the count at 2.
	logPet(seen(SpeciesId.Envy, 3), 0);
	bulkLogPets([seen(3, 1, 7), seen(12, 2, 7)]);
	// Gives the number of entries added. The second 4 finds the first one's entry, and 12 already
	// has its vivid 7, so both are skipped and their higher stages aren't taken over.
	expect(addMissing([seen(4, 1), seen(4, 2), seen(12, 5, 7)])).toBe(1);
	logPlant({ plantId: PlantId["Cozy Oak"], stage: 2 });
	// Vivid 0 is a real variant with its own entry, so code must compare with undefined and not
	// test for truth.
	logPlant({ plantId: PlantId["Cozy Oak"], stage: 3, vivid: 0 });
	expect(usePetLogStore.getState()).toMatchObject({
		log: {
			0: { [-1]: { count: 2, stage: 3 } },
			3: { 7: { count: 1, stage: 1 } },
			4: { [-1]: { count: 1, stage: 1 } },
			12: { 7: { count: 1, stage: 2 } },
		},
		vividLog: { 7: { speciesId: 3, stage: 1 } },
		plantLog: {
			6: { [-1]: { count: 1, stage: 2 }, 0: { count: 1, stage: 3 } },
		},
	});
});

// Species 3 gets the record of vivid 5 although 12 has it too, and vivid 6 gets none because its
// count is 0. A stage of 0 becomes 1 in a version 0 document and stays 0 in version 1.
test.each([
	[0, 1],
	[1, 0],
])("a log of version %i gets the vivids' records", async (version, stage) => {
	const log = {
		12: { 5: { count: 1, stage: 3 }, "-1": { count: 2, stage: 4 } },
		3: { 5: { count: 2, stage: 0 }, 6: { count: 0, stage: 2 } },
	};
	localStorage.setItem("petlog", JSON.stringify({ state: { log }, version }));
	await usePetLogStore.persist.rehydrate();
	expect(usePetLogStore.getState().vividLog).toEqual({
		5: { speciesId: 3, stage },
	});
	expect(usePetLogStore.getState().log[12]).toEqual(log[12]);
});

/**
 * Shows each plant as id/level, with "-" for an empty slot; the plants put away follow the bar.
 */
const garden = () => {
	const { activePlants, myPlants } = usePlantStore.getState();
	const text = (plant: { plantId: PlantId; level: number } | null) =>
		plant ? `${plant.plantId}/${plant.level}` : "-";
	return `${activePlants.map(text).join(" ")} | ${myPlants.map(text).join(" ")}`;
};

// Placing a plant in a taken slot sends the one there to `myPlants`, and a plant moved between
// slots leaves its old one empty. Level 9 survives every move. Repeating a placement or `putAway`
// changes nothing and makes no second copy.
test("a plant stands in one place and keeps its growth wherever it goes", () => {
	const { updateActivePlant, placePlant, putAway } = usePlantStore.getState();
	updateActivePlant(PlantId["Tree of Life"], { level: 9 });
	placePlant(PlantId["Cozy Oak"], 1);
	expect(garden()).toBe("- 6/1 - | 1/9");
	placePlant(PlantId["Tree of Life"], 0);
	expect(garden()).toBe("1/9 6/1 - | ");
	// A second tap while the screen slides away.
	placePlant(PlantId["Tree of Life"], 0);
	expect(garden()).toBe("1/9 6/1 - | ");
	placePlant(PlantId["Tree of Life"], 1);
	expect(garden()).toBe("- 1/9 - | 6/1");
	putAway(PlantId["Tree of Life"]);
	putAway(PlantId["Tree of Life"]);
	expect(garden()).toBe("- - - | 1/9 6/1");
});

// The gap runs from the last watering, not from the last move: hour 28 is exactly 18 after hour 10
// and so too early, while 46.01 is 18.01 after 28. The index then wraps from 2 to 0.
test("the dry slot moves on with a watering after more than 18 hours", () => {
	const slots = [0, 10, 28, 46.01].map((hours) => {
		vi.setSystemTime(now.getTime() + hours * HOUR);
		usePlantStore.getState().updateActivePlant(1, {}, true);
		return usePlantStore.getState().dryIndex;
	});
	expect(slots).toEqual([2, 2, 2, 0]);
});

// Guided pays 3 for the activity of the day alone, freestyle pays 1, and a skip set to today or an
// unknown plan pays nothing. An unpaid activity leaves the counter empty, without a zero entry.
test.each([
	[WellnessPlanId.guided, true, "", 3],
	[WellnessPlanId.guided, false, "", 0],
	[WellnessPlanId.freestyle, false, "", 1],
	[WellnessPlanId.freestyle, true, "2026-03-10", 0],
	[9 as WellnessPlanId, true, "", 0],
])(
	"an activity on plan %i, of the day %s, skipped %j, pays %i",
	(planId, isOfDay, skipCrystalsThisDay, crystals) => {
		const { set, upsert } = useWellnessStore.getState();
		set({ planId, skipCrystalsThisDay, activityCounter: {} });
		upsert({ gratitude: "Tea" }, ActivityType.Gratitude, isOfDay);
		// Without an activity type this pays nothing more, and its field joins the same day's
		// entry.
		upsert({ moodScore: 3 });
		const { activityCounter, history } = useWellnessStore.getState();
		expect(activityCounter).toEqual(crystals ? { 5: crystals } : {});
		expect(history).toEqual([
			{ day: "2026-03-10", gratitude: "Tea", moodScore: 3, fontId: undefined },
		]);
	},
);

test("every kind of result joins today's entry, which moves to the front", () => {
	const { set, upsertExtra, upsertSelfCareKit } = useWellnessStore.getState();
	// Today's entry starts behind a later day, which shows that it is moved to the front and not
	// sorted there.
	set({
		history: [{ day: "2026-03-11" }, { day: "2026-03-10", goal: "Rest" }],
	});
	upsertExtra({ moodScore: 1 });
	upsertSelfCareKit(SelfCareId.vent, { vent: "Rain" });
	upsertSelfCareKit(SelfCareId.grounding);
	expect(useWellnessStore.getState().history).toEqual([
		{
			day: "2026-03-10",
			goal: "Rest",
			extras: [{ moodScore: 1 }, { vent: "Rain", time: "09:05 AM" }],
			selfCareKitMap: { 7: true, 3: true },
		},
		{ day: "2026-03-11" },
	]);
});

// Level 1 costs 38 xp: 30 + 10 leaves 2, and 30 + 200 leaves 192 at level 2. Level 38 is the last,
// where xp stays 0. A gain of NaN changes nothing.
test.each([
	[1, 30, 10, 2, 2],
	[1, 30, 200, 2, 192],
	[37, 320, 20, 38, 0],
	[38, 0, 500, 38, 0],
	[5, 1, Number.NaN, 5, 1],
])(
	"a journal at level %i with %i xp that gains %d",
	(level, xp, gain, newLevel, newXp) => {
		const { set, upsertFromJournal } = useWellnessStore.getState();
		set({ level, xp });
		upsertFromJournal({ day: "2026-03-10" }, gain);
		expect(useWellnessStore.getState()).toMatchObject({
			level: newLevel,
			xp: newXp,
		});
	},
);

// Pages run from the newest day to the oldest. The calls without a gain leave `xpClaimedDay` at
// the first call's day, while the last page, which has no font, clears `defaultFontId`.
test("a journal page goes where its day belongs, or replaces that day's page", () => {
	const { set, upsertFromJournal } = useWellnessStore.getState();
	const days = () =>
		useWellnessStore.getState().history.map(({ day, goal }) => goal ?? day);
	set({ history: [{ day: "2026-03-09" }, { day: "2026-03-05", cbt: "x" }] });
	upsertFromJournal({ day: "2026-03-07", goal: "c", fontId: "2" }, 5);
	upsertFromJournal({ day: "2026-03-01", goal: "e" });
	upsertFromJournal({ day: "2026-03-05", goal: "d", bgColorId: 4 });
	upsertFromJournal({ day: "2026-03-10", goal: "a" });
	expect(days()).toEqual(["a", "2026-03-09", "c", "d", "e"]);
	expect(useWellnessStore.getState()).toMatchObject({
		xpClaimedDay: "2026-03-07",
		defaultFontId: undefined,
	});
});
