/*
 * Decides what a cleared run pays and hands it over. A first clear's reward is rolled when the run
 * is won and kept in the battle store as `owedReward`; `payOwedReward` later grants it and wipes
 * the debt. A repeated clear goes to `payRewards` directly. Both ways also stir the visiting pets.
 */
import { ChallengeType } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { Npc } from "#/data/npcs";
import { grant } from "#/game/money/paying";
import { rollActivePets, rollWildPet } from "#/game/pets/visitorRolls";
import { choose, rollChance } from "#/lib/random";
import { useActivePetStore } from "#/state/activePets";
import { type BattleFields, useBattleStore } from "#/state/battle";
import { createInventoryChange, type InventoryEntry } from "#/state/inventory";

type ClearedRun = Pick<
	BattleFields,
	"challengeType" | "npc" | "stage" | "inventory"
>;

const teas = [
	ItemId["Ginseng tea"],
	ItemId["Jasmine tea"],
	ItemId["Hibiscus tea"],
	ItemId["Elderberry tea"],
	ItemId["Oolong tea"],
];

/**
 * One clear in twenty on average.
 */
const SIGNATURE_CHANCE = 0.05;

/**
 * An Npc without an entry gives undefined, and `rollRewards` then skips the roll.
 */
const signatureItems: Partial<Record<Npc, ItemId>> = {
	[Npc.Tilde]: ItemId["Angry scarf"],
	[Npc.Char]: ItemId["Envious scarf"],
	[Npc.Hyphen]: ItemId["Anxiety scarf"],
	[Npc.Alt]: ItemId["Sorrow scarf"],
	[Npc.Volo]: ItemId["Ruby collar"],
	[Npc.Pecunia]: ItemId["Diamond collar"],
	[Npc.Promise]: ItemId["Silk Top Hat"],
	[Npc.Pandora]: ItemId["Titanium tiara"],
};

const lateChallengers = [Npc.Volo, Npc.Pecunia, Npc.Promise, Npc.Pandora];

function firstClearItems({ challengeType, npc, stage }: ClearedRun): ItemId[] {
	// `setUpBossRun` stores 1 or 2 as the stage, which picks the item here.
	if (challengeType === ChallengeType.uber) {
		return [stage < 2 ? ItemId["Cosmic truffle"] : ItemId["Dream reaper"]];
	}
	if (challengeType !== ChallengeType.regular) return [];
	const items = [ItemId["Ghost mushroom"]];
	// The items build up: Volo's stage 5 gives a Ghost mushroom, a Cosmic truffle and a Dream
	// reaper, while Char's gives the first two.
	if (stage >= 5) {
		items.push(ItemId["Cosmic truffle"]);
		if (lateChallengers.includes(npc)) items.push(ItemId["Dream reaper"]);
	}
	return items;
}

/** What a cleared run pays, with the snacks that it still carries. */
export function rollRewards(
	run: ClearedRun,
	firstTime: boolean,
): InventoryEntry[] {
	// The tea is paid on repeats too; the cast is needed because `choose` may return undefined by
	// its type, though the list isn't empty.
	const items = [choose(teas) as ItemId];
	if (firstTime) items.push(...firstClearItems(run));
	const signature =
		run.challengeType === ChallengeType.regular && signatureItems[run.npc];
	if (signature && rollChance(SIGNATURE_CHANCE)) items.push(signature);
	return [
		...items.map((itemId) => ({ itemId, quantity: 1 })),
		...run.inventory,
	];
}

/** A visitor whom the player hasn't met yet is never sent away. */
function stirVisitors(): void {
	const { pets, queuePets } = useActivePetStore.getState();
	// Zero or missing `interactions` marks a pet as not met. One such pet is enough to queue a
	// newcomer instead of rolling the visitors anew.
	if (pets.some(({ interactions }) => !interactions))
		queuePets([rollWildPet()]);
	else rollActivePets();
}

/** Pays the rewards of a repeated clear; a first clear's go by `payOwedReward`. */
export function payRewards(items: readonly InventoryEntry[]): void {
	stirVisitors();
	grant({ items: createInventoryChange(items) });
}

/** Pays what a first clear still owes, if anything. */
export function payOwedReward(): void {
	const { owedReward, set } = useBattleStore.getState();
	// With no debt nothing happens, so callers needn't check first.
	if (!owedReward) return;
	payRewards(owedReward.items);
	// Without this, the next setup of a run would pay the same reward again.
	set({ owedReward: undefined });
}
