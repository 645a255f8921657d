import type { EffectRemovalId } from "./battleIds";
import type { NamedEffectId } from "./namedEffectIds";

/** The numbers of a fighting pet that an effect can change. */
export const effectStats = [
	"strength",
	"balance",
	"focus",
	"calm",
	"speed",
	"healing",
	"critDmg",
	"chanceToCrit",
] as const;

export type EffectStat = (typeof effectStats)[number];

export interface StatChange {
	field: EffectStat;
	operation: "add" | "mult" | "set";
	value: number;
}

/** Two of them never merge: each has its own duration. */
export interface StatEffect extends StatChange {
	type: "stat-effect";
	/** The turns in front that it still lasts. */
	duration: number;
	removalId?: EffectRemovalId;
	upgraded?: boolean;
}

export interface NamedEffect {
	type: "named-effect";
	effectId: NamedEffectId;
	/** The turns in front that it still lasts. */
	duration: number;
	/** Its stacks, its countdown, or the damage of each tick of Ignite. */
	value?: number;
	upgraded?: boolean;
	/** The attacker's half of its damage, fixed when it was put on. */
	unmitigatedValue?: number;
}

export type BattleEffect = StatEffect | NamedEffect;

/** The damage that pets carry from fight to fight, by pet id. */
export type DmgMap = Record<string, { hpLoss: number; isDead: boolean }>;
