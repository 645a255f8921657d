import { useStore } from "zustand";
import {
	type BattleEffect,
	type DmgMap,
	effectStats,
} from "#/data/battleEffect";
import { type BossId, type EnemyType, TrinketId } from "#/data/battleIds";
import { ChallengeType } from "#/data/ids";
import { NamedEffectId } from "#/data/namedEffectIds";
import { Npc } from "#/data/npcs";
import type { Pet } from "#/data/pet";
import { randomUuid } from "#/lib/uuid";
import { type InventoryEntry, inventoryShape } from "./inventory";
import { createPersistedStore } from "./persistedStore";
import { petShape } from "./petShape";
import { listOf, number, oneOf, recordWith, where } from "./shapes";
import type { Stored } from "./storage";

/** One fight of a run. */
export interface Encounter {
	id: string;
	/** Its place in the list that it was made in. */
	idx: number;
	type: EnemyType;
	/** The first one leads. */
	pets: Pet[];
	/** The rest belongs to boss runs. */
	effects?: BattleEffect[];
	trinkets?: TrinketId[];
	uberBossId?: BossId;
}

/** What a first clear pays. It never comes again, so it is stored until it is granted. */
interface OwedReward {
	items: InventoryEntry[];
}

export interface BattleFields extends Stored {
	version: number;
	/** A run is under way. */
	active: boolean;
	/** 2 once the challenger's own team is met. */
	depth: number;
	npc: Npc;
	stage: number;
	/** The encounters were scaled to the team. */
	scaled: boolean;
	encounters: Encounter[];
	challengeType: ChallengeType;
	/** Gifts stashed on the way. */
	inventory: InventoryEntry[];
	dmgMap: DmgMap;
	/** The team, slot by slot; a slot may be empty. */
	petIds: (string | null | undefined)[];
	lastStartingPetId: string;
	backupId: string;
	wildsRunTotalXP: number;
	owedReward?: OwedReward;
}

const initial: BattleFields = {
	version: 1,
	active: false,
	depth: 0,
	npc: Npc.Tilde,
	stage: 1,
	scaled: false,
	encounters: [],
	challengeType: ChallengeType.daily,
	inventory: [],
	dmgMap: {},
	petIds: [],
	lastStartingPetId: "",
	backupId: randomUuid(),
	wildsRunTotalXP: 0,
	_hasHydrated: false,
};

const is = (...known: unknown[]) => where((value) => known.includes(value));
const namedEffect = recordWith({
	type: is("named-effect"),
	effectId: oneOf(NamedEffectId),
});
const statEffect = recordWith({
	type: is("stat-effect"),
	field: is(...effectStats),
	operation: is("add", "mult", "set"),
	value: number,
});

/** What only a newer version knows is left out: the fight goes on without it. */
const encounterShape = recordWith(
	{ pets: listOf(petShape) },
	{
		effects: listOf((effect) => namedEffect(effect) ?? statEffect(effect)),
		trinkets: listOf(oneOf(TrinketId)),
	},
);

const store = createPersistedStore("battle", initial, () => ({}), {
	shapes: {
		encounters: listOf(encounterShape),
		petIds: where(Array.isArray),
		// A run under way and a reward that is owed open their screens at the start.
		npc: oneOf(Npc),
		challengeType: oneOf(ChallengeType),
		inventory: inventoryShape,
		owedReward: recordWith({ items: inventoryShape }),
	},
});

export type BattleStoreState = ReturnType<typeof store.getState>;

/** Draws again whenever the selected value is another one. */
export const useBattleStore = Object.assign(
	<Selected>(select: (state: BattleStoreState) => Selected): Selected =>
		useStore(store, select),
	store,
);
