import type { BattleEffect, EffectStat } from "#/data/battleEffect";
import type { TrinketId } from "#/data/battleIds";
import type { PetElement } from "#/data/elements";
import type { ItemId } from "#/data/itemIds";
import type { NamedEffectId } from "#/data/namedEffectIds";
import type { PlovanMessage } from "#/i18n";
import type { PetMotionType } from "../abilities/steps";
import type { SkillAnimationId } from "../animationIds";
import type { DmgTypeIcon } from "../skills/skill";
import type { BattleStatChanges, BattleState, PlayerId } from "./records";

export enum DisplayType {
	dmg = 1,
	word = 2,
	fx = 3,
	bigIconWord = 4,
	laggingHpBar = 5,
	nothing = 6,
}

export enum WordStyles {
	buff = 1,
	debuff = 2,
	neutral = 3,
	passive = 4,
}

export enum DmgType {
	hp = 1,
	physical = 2,
	mental = 3,
	heal = 4,
	defense = 5,
	speed = 6,
	balance = 7,
}

/** Drawn through `renderPlovanMessage`, so that it follows the language. */
export type DisplayText = string | PlovanMessage;

export interface DmgDisplay {
	type: DisplayType.dmg;
	dmg: number;
	crit: boolean;
	dmgType: DmgType;
	boostedElement: PetElement | null;
	weakElement: PetElement | null;
	animId?: SkillAnimationId;
	motion?: PetMotionType;
}

export interface WordDisplay {
	type: DisplayType.word;
	text: DisplayText;
	wordStyle?: WordStyles;
	fillColor?: string;
	textSize?: number;
	pulse?: boolean;
	pulseColor?: string;
	tagColor?: string;
	tagBorderColor?: string;
	isPassive?: boolean;
	motion?: PetMotionType;
	statIcon?: EffectStat;
}

export interface FxDisplay {
	type: DisplayType.fx;
	animId: SkillAnimationId;
	dmgTypeIcon?: DmgTypeIcon;
	boostedElement?: PetElement;
	weakElement?: PetElement;
}

export interface BigIconWordDisplay {
	type: DisplayType.bigIconWord;
	text: DisplayText;
	wordStyle: WordStyles;
	namedIcon?: NamedEffectId;
	statIcon?: EffectStat;
	itemId?: ItemId;
	/** The badge or trinket that flashes meanwhile. */
	effectHighlight?: NamedEffectId;
	statHighlight?: EffectStat;
	trinketHighlight?: TrinketId;
	motion?: PetMotionType;
}

export type DisplayForm =
	| DmgDisplay
	| WordDisplay
	| FxDisplay
	| BigIconWordDisplay
	| { type: DisplayType.laggingHpBar }
	| {
			type: DisplayType.nothing;
			/** The badge that flashes all the same. */
			effectHighlight?: NamedEffectId;
	  };

/** In milliseconds. Records overlap where `sleep` is shorter than `duration`. */
export interface DisplayTiming {
	/** Of its own animation. */
	duration: number;
	/** Before the next record. */
	sleep: number;
	/** Before this one. */
	frontSleep?: number;
}

/** What a side shows from this record on. Copies, never the battle's own lists. */
export interface DisplayUpdates {
	hpUpdate?: { playerId: PlayerId; hp: number }[];
	effectsUpdate?: { playerId: PlayerId; effects: BattleEffect[] }[];
	statsUpdate?: { playerId: PlayerId; statChanges: BattleStatChanges }[];
}

export interface TimedDisplay<Form extends DisplayForm = DisplayForm>
	extends DisplayTiming,
		DisplayUpdates {
	id: string;
	/** The side that it plays over; empty for the lagging hp bar. */
	playerId: PlayerId | "";
	display: Form;
}

/** Playback jumps to this state: pets have changed places. */
interface StateSnapshot {
	state: BattleState;
}

export type BattleDisplay = TimedDisplay | StateSnapshot;

export interface BattleTurnResult {
	state: BattleState;
	displays: BattleDisplay[];
}
