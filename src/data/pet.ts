import type { LoveLang, Nature, Rarity } from "./elements";
import type { ActivityType, PlantId } from "./ids";
import type { ItemId } from "./itemIds";
import type { SkillId } from "./skillIds";
import type { SpeciesId } from "./species";
import type { Vivid } from "./vivids";

/** The longest name that a player can give. */
export const MAX_PET_NAME = 32;

/** What a pet is born with. */
export interface PetDna {
	/** 0 to 255, mostly near the middle. */
	sizeDeviation: number;
	gender: -1 | 0 | 1;
	isVivid: boolean;
	/** Counts only while `isVivid` holds. */
	variant: Vivid;
	outlook: number;
	nature: Nature;
	/** The three traits run from 0 to 62. */
	intensity: number;
	clarity: number;
	stability: number;
	loveLang: LoveLang;
}

interface PlantLike {
	plantId: PlantId;
	vivid?: Vivid;
	stage: number;
}

interface EggLike {
	rarity: Rarity;
	eggColor: string;
}

/** Where a pet came from: the plant that drew it or the egg it hatched from. */
export type PetLike = PlantLike | EggLike;

/** One card of a pet's battle deck. */
export interface PetMove {
	skillId: SkillId;
	upgraded?: boolean;
	golden?: boolean;
}

/** An empty record means unlocked; `golden` comes with `upgraded`. */
export interface SkillUnlock {
	upgraded?: boolean;
	golden?: boolean;
}

interface PetWellnessMoment {
	/** A day string. */
	day: string;
	activityType: ActivityType;
}

/** Every creature: the player's own, visitors, foes and samples alike. */
export interface Pet extends PetDna {
	id: string;
	name: string;
	speciesId: SpeciesId;
	/** 1 to 5. */
	stage: number;
	level: number;
	/** Gathered inside the current level. */
	xp: number;
	generation: number;
	/** An English month name and the day of the month: "February 29". */
	birthday: string;
	metAt: string;
	/** 0 marks a visitor that nobody has befriended yet. */
	interactions: number;
	favorite: boolean;
	likes: PetLike[];
	headItemId?: ItemId;
	neckItemId?: ItemId;
	moves?: PetMove[];
	skillPoints?: number;
	skillUnlockMap?: Partial<Record<SkillId, SkillUnlock>>;
	strengthTrainingPoints?: number;
	balanceTrainingPoints?: number;
	focusTrainingPoints?: number;
	calmTrainingPoints?: number;
	speedTrainingPoints?: number;
	willpowerTrainingPoints?: number;
	isStarter?: boolean;
	/** A special food changed its vivid. */
	morphed?: boolean;
	/** Nothing in this game sets it; a special preference asks for it. */
	soulbonded?: boolean;
	lastVisitedAt?: string;
	/** Newest first. */
	wellnessHistory?: PetWellnessMoment[];
	/** The id it had in the web game. */
	webId?: string;
}
