/*
 * Plays through the screens that follow a battle and compares the stores and the route after the
 * presses. Each test fills the stores while rendering, presses what the player would see, and
 * reads the result through the small helpers below. Where a button is pressed twice, the point is
 * that a double tap pays once and moves on by one screen. Amounts are checked against values read
 * after rendering and before the first press, so those reads must keep their place.
 */
import { expect, test } from "vitest";
import { BossId } from "#/data/battleIds";
import { genWildPet } from "#/data/genWildPet";
import { ChallengeType } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { giveXp } from "#/data/levels";
import { Npc } from "#/data/npcs";
import type { Pet } from "#/data/pet";
import { type Boss, bossList } from "#/game/battle/bosses";
import { useActivePetStore } from "#/state/activePets";
import { type Encounter, useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import {
	renderGame,
	renderScreen,
	screen,
	weekPets,
} from "#/testing/renderScreen";
import { makeEncounter } from "../runs/encounters";
import { closeBattle, setUpBossRun, startRun } from "../runs/run";

const { starter, friend } = weekPets;
const pizza = ItemId["Pepperoni slice"];
const rice = ItemId["Bowl of rice"];
const TAP = "Tap anywhere to continue";
const home = ["Plovan", "ChooseChallenger"];

const encounter = makeEncounter([genWildPet()]);
/**
 * Serves as params for several routes. The starter has no entry for skill points on purpose: a
 * victory then gives it 1, a defeat 0.
 */
const won = {
	encounter,
	petIdToShow: friend.id,
	petIdsInBattle: [friend.id],
	deadIds: [],
	xpMap: { [starter.id]: 300, [friend.id]: 300 },
	skillPointsMap: { [friend.id]: 3 },
};
const onARun = (battle = {}) => ({
	battle: {
		challengeType: ChallengeType.regular,
		petIds: [starter.id, friend.id],
		...battle,
	},
});

const run = () => useBattleStore.getState();
const general = () => useGeneralStore.getState();
const held = (id: ItemId) =>
	useMainStore.getState().items.find(({ itemId }) => itemId === id)?.quantity ??
	0;
/**
 * A pet may be in both stores at once. The copy in the pet store comes first, so index 0 is that
 * one and index 1 the visiting one.
 */
const copiesOf = (pet: Pet) =>
	[...usePetStore.getState().pets, ...useActivePetStore.getState().pets].filter(
		({ id }) => id === pet.id,
	);

test("a victory pays once, the bonus to the pet in front and to its visiting copy, and leads to loot", async () => {
	const game = await renderScreen("BattleVictory", won, onARun());
	const [before] = copiesOf(friend) as [Pet];
	const [benched] = copiesOf(starter) as [Pet];
	await game.pressTwice("Next");
	// The two pets earned 600 XP; a third is 200 and a fifth of that is 40, all of it for the
	// friend, who stood in front alone.
	const paid = {
		...giveXp(before, 340),
		skillPoints: (before.skillPoints ?? 0) + 3,
	};
	expect(copiesOf(friend)).toMatchObject([paid, paid]);
	expect(copiesOf(starter)[0]).toMatchObject({
		...giveXp(benched, 300),
		skillPoints: (benched.skillPoints ?? 0) + 1,
	});
	expect(game.route()).toBe("BattleHeal");
});

test("a pet that can now afford a move is pointed out, and isn't paid again", async () => {
	// With 4 points before and 3 more the friend passes the first price of 5, so the first press
	// stops at the new moves instead of leaving.
	const game = await renderScreen("BattleVictory", won, {
		...onARun({ challengeType: ChallengeType.wilds }),
		pets0: { pets: [{ ...friend, skillPoints: 4, skillUnlockMap: {} }] },
	});
	await game.press("Next");
	await game.press("Pudding: New moves available!");
	expect(game.params()).toEqual({ petId: friend.id });
	await game.back();
	await game.pressTwice("Next");
	// 4 + 3; a second payment after the way back would make it 10.
	expect(copiesOf(friend)[0]?.skillPoints).toBe(7);
	expect(game.route()).toBe("BattleMap");
});

test("a defeat pays what was earned, without a bonus", async () => {
	const game = await renderScreen("BattleDefeat", won, onARun());
	const [before] = copiesOf(friend) as [Pet];
	await game.pressTwice("Done");
	expect(copiesOf(friend)[0]).toMatchObject(giveXp(before, 300));
	// The starter has no entry for skill points, and a defeat doesn't round that up to 1 as a
	// victory does.
	expect(copiesOf(starter)[0]?.skillPoints ?? 0).toBe(starter.skillPoints ?? 0);
	expect(game.stack()).toEqual(home);
});

test.each([
	["BattleVictory", "Next", "BattleHeal"],
	["BattleDefeat", "Done", "ChooseChallenger"],
	["WildsRunEnded", "Done", "ChooseChallenger"],
] as const)(
	"%s can be left when the pets are gone",
	async (route, button, next) => {
		// No pet has this id, so the team comes out empty while the params still speak of pets.
		const game = await renderScreen(
			route,
			{ ...won, wildsRunTotalXP: 9 },
			onARun({ petIds: ["gone"] }),
		);
		await game.press(button);
		expect(game.route()).toBe(next);
	},
);

const hurt = { [friend.id]: { hpLoss: 5, isDead: true } };

// Healing empties the damage map and uses up the food. Stashing leaves the damage as it was and
// adds one slice, where a second press that counted would show two.
test.each([
	[/^HEAL/, { dmgMap: {}, inventory: [] }],
	[
		/^Stash *Save for Tilde/,
		{ dmgMap: hurt, inventory: [{ itemId: pizza, quantity: 1 }] },
	],
])("loot is used once: %s", async (choice, after) => {
	const game = await renderScreen(
		"BattleHeal",
		{ encounter, itemId: pizza },
		onARun({ dmgMap: hurt }),
	);
	await game.pressTwice(choice);
	const { dmgMap, inventory } = run();
	expect({ dmgMap, inventory }).toEqual(after);
	// Nothing more is pressed: the screen moves on by itself after a pause.
	await game.wait(750);
	expect(game.route()).toBe("BattleMap");
});

const snacks = [
	{ itemId: pizza, quantity: 2 },
	{ itemId: rice, quantity: 1 },
];

test("a shared snack wins a friend, the rest is paid with the clear, and the next challenger steps up", async () => {
	const game = await renderScreen(
		"ChallengerDefeated",
		undefined,
		onARun({ npc: Npc.Alt, inventory: snacks }),
	);
	const before = [pizza, rice].map(held);
	await game.press(TAP);
	await game.press(/^SHARE/);
	await game.pressTwice("Pepperoni slice");
	expect(screen.getByText("- Friend -")).toBeTruthy();
	await game.pressTwice(TAP);
	await game.press("Next");
	expect(screen.getByText("The wilds are unlocked!")).toBeTruthy();
	// Still 0 while the reward is on show, because it is paid on the way out.
	expect(held(ItemId["Ghost mushroom"])).toBe(0);
	await game.pressTwice("Next");
	// Sharing takes the whole entry, so neither of the two slices is paid, and the one bowl of
	// rice is.
	expect([held(pizza), held(rice) - 1]).toEqual(before);
	expect(held(ItemId["Ghost mushroom"])).toBe(1);
	// Clearing Alt's first stage opens the wilds too, but those were announced on the reward page,
	// so only the challenger is introduced here.
	expect(game.params()).toEqual({
		characterUnlocks: [{ npc: Npc.Volo, stage: 1 }],
	});
	await game.press(TAP);
	expect(game.stack()).toEqual(home);
	expect(general().challengersClearedMap[Npc.Alt]?.winCount).toBe(1);
});

test("on a repeated win, a throw at a friend hurts and nothing new is paid", async () => {
	// Stage 1 is already beaten, so this win is no first clear: it unlocks nobody and brings no
	// mushroom.
	const progress = { highestStageBeaten: 1, winCount: 1, reputationPoints: 0 };
	const game = await renderScreen("ChallengerDefeated", undefined, {
		...onARun({ npc: Npc.Promise, inventory: snacks }),
		general2: { challengersClearedMap: { [Npc.Promise]: progress } },
	});
	const before = held(pizza);
	await game.press(TAP);
	await game.press(/^Throw/);
	await game.press("Bowl of rice");
	expect(screen.getByText("- Critic -")).toBeTruthy();
	await game.press(TAP);
	await game.pressTwice("Next");
	// The rice was thrown, so both slices come home.
	expect([held(pizza) - before, held(ItemId["Ghost mushroom"])]).toEqual([
		2, 0,
	]);
	expect(game.stack()).toEqual(home);
});

test("a first boss win outlasts an app that is closed on the victory screen", async () => {
	const owedReward = { items: [{ itemId: rice, quantity: 3 }] };
	// No route is given: the reward owed in the battle store must by itself make the app open on
	// the reward screen.
	const game = await renderGame(
		onARun({
			challengeType: ChallengeType.uber,
			npc: Npc.HoodedFigure,
			owedReward,
		}),
	);
	const before = held(rice);
	expect(game.stack()).toEqual(["ChallengeReward"]);
	await game.pressTwice("Next");
	expect(held(rice)).toBe(before + 3);
	// Cleared with the payment, or the next start would open the reward again.
	expect(run().owedReward).toBeUndefined();
	expect(game.stack()).toEqual(home);
});

test("a Mega boss's run ends with the battle, and pays its prize for the first win only", async () => {
	const game = await renderGame(onARun());
	// The list starts at 0, so a boss stands one place before its id.
	const boss = bossList[BossId.MegaZoo - 1] as Boss;
	// Both rounds share one game, so the second meets the stores as the first left them and counts
	// as a repeat.
	for (const firstTime of [true, false]) {
		await game.act(() => {
			setUpBossRun(boss);
			startRun();
		});
		// The entry at index 1 is the one whose win ends the run.
		const encounter = run().encounters[1] as Encounter;
		await game.act(() =>
			closeBattle({ encounter, won: true, dmgMap: {}, xpMap: {} }),
		);
		// Or a restart on the victory screen would open an empty map.
		expect(run().active).toBe(false);
		// The same after both rounds, since a second win writes the same empty entry over the
		// first.
		expect(general().uberBossClearedMap).toEqual({ [BossId.MegaZoo]: {} });
		await game.goTo("BattleVictory", { ...won, encounter });
		await game.press("Next");
		expect(game.params()).toEqual({ firstTime });
		await game.press("Next");
		// One prize after the first win, and still one after the second.
		expect(held(ItemId["Dream reaper"])).toBe(1);
	}
});
