import type { StatChange } from "#/data/battleEffect";
import type { TrinketId } from "#/data/battleIds";
import { PetElement } from "#/data/elements";
import type { NamedEffectId } from "#/data/namedEffectIds";
import { plovanDataMessage, plovanMessage } from "#/i18n/messages";
import { randomUuid } from "#/lib/uuid";
import { primaryColors } from "#/ui/theme";
import { type DmgField, PetMotionType } from "../abilities/steps";
import { SkillAnimationId } from "../animationIds";
import { skillAnimInfoMap } from "../animations";
import { namedEffectInfoMap } from "../effects/namedEffects";
import type { Passive } from "../effects/passives";
import { trinketMap } from "../effects/trinkets";
import { moveCardBgBorderColorMap, moveCardCostBgMap } from "../elementColors";
import type { DmgTypeIcon, Skill } from "../skills/skill";
import {
	type BattleDisplay,
	type DisplayForm,
	type DisplayText,
	type DisplayTiming,
	DisplayType,
	type DisplayUpdates,
	type DmgDisplay,
	DmgType,
	type TimedDisplay,
	WordStyles,
} from "./displayRecords";
import { getBattleStatChanges } from "./petEffects";
import { type BattlePet, deepClone, type PlayerId } from "./records";

const timings = {
	fast: { duration: 1000, sleep: 100 },
	banner: { duration: 1000, sleep: 500 },
	long: { duration: 2000, sleep: 500 },
	skillName: { duration: 1500, sleep: 500 },
	statWord: { duration: 1500, sleep: 300 },
	passiveWord: { duration: 2000, sleep: 500, frontSleep: 500 },
	hit: { duration: 1250, sleep: 10 },
	plainDmg: { duration: 750, sleep: 200 },
	laggingBar: { duration: 500, sleep: 500 },
	nothing: { duration: 0, sleep: 0 },
} satisfies Record<string, DisplayTiming>;

export const dmgTypeOfField: Record<DmgField, DmgType> = {
	hp: DmgType.hp,
	"flat-hp": DmgType.hp,
	strength: DmgType.physical,
	focus: DmgType.mental,
	defense: DmgType.defense,
	balance: DmgType.balance,
	speed: DmgType.speed,
};

function timed(
	playerId: PlayerId | "",
	timing: DisplayTiming,
	display: DisplayForm,
	updates?: DisplayUpdates,
): TimedDisplay {
	return { id: randomUuid(), playerId, display, ...timing, ...updates };
}

const hpOf = (playerId: PlayerId, pet: BattlePet) => ({
	hpUpdate: [{ playerId, hp: pet.state.hp }],
});

export const effectsOf = (playerId: PlayerId, pet: BattlePet) => ({
	effectsUpdate: [{ playerId, effects: deepClone(pet.effects) }],
});

export const statsOf = (playerId: PlayerId, pet: BattlePet) => ({
	statsUpdate: [{ playerId, statChanges: getBattleStatChanges(pet) }],
});

const badgesOf = (playerId: PlayerId, pet: BattlePet) => ({
	effectsUpdate: effectsOf(playerId, pet).effectsUpdate,
	statsUpdate: statsOf(playerId, pet).statsUpdate,
});

function wordStyleOf(record: BattleDisplay | undefined) {
	return record && "display" in record && "wordStyle" in record.display
		? record.display.wordStyle
		: undefined;
}

const lookOfLoss = {
	wordStyle: WordStyles.debuff,
	motion: PetMotionType.shake,
};
const lookOfGain = { wordStyle: WordStyles.buff, motion: PetMotionType.hop };

export function statEffectToDisplay(
	playerId: PlayerId,
	{ field, operation, value }: StatChange,
	pet: BattlePet,
	displays: readonly BattleDisplay[],
	fast = false,
	isNotDebuff = false,
): TimedDisplay {
	const amount = operation === "mult" ? Math.round((value - 1) * 100) : value;
	const isLoss = amount < 0 && !isNotDebuff;
	const { wordStyle, motion } = isLoss ? lookOfLoss : lookOfGain;
	return timed(
		playerId,
		fast ? timings.fast : timings.statWord,
		{
			type: DisplayType.bigIconWord,
			text: plovanMessage("ui:battle_stat_change", "{{stat}}{{change}}", {
				stat: plovanDataMessage({
					kind: "battleStat",
					stat: field,
					field: "compactName",
				}),
				change: isLoss ? "-" : "+",
			}),
			wordStyle,
			statIcon: field,
			statHighlight: field,
			// A run of gains, or of losses, moves the pet once.
			motion: wordStyleOf(displays.at(-1)) === wordStyle ? undefined : motion,
		},
		badgesOf(playerId, pet),
	);
}

export function namedEffectToDisplay(
	playerId: PlayerId,
	{ effectId }: { effectId: NamedEffectId },
	pet: BattlePet,
	fast = false,
): TimedDisplay {
	return timed(
		playerId,
		fast ? timings.fast : timings.long,
		{
			type: DisplayType.bigIconWord,
			text: plovanDataMessage({ kind: "effect", id: effectId }),
			namedIcon: effectId,
			effectHighlight: effectId,
			...(namedEffectInfoMap[effectId].isDebuff ? lookOfLoss : lookOfGain),
		},
		badgesOf(playerId, pet),
	);
}

export function healToDisplay(
	playerId: PlayerId,
	hp: number,
	pet: BattlePet,
	fast = false,
): TimedDisplay {
	return timed(
		playerId,
		fast ? timings.fast : timings.long,
		{
			type: DisplayType.word,
			text: plovanMessage("ui:battle_heal_hp", "+{{hp}} HP", { hp }),
			...lookOfGain,
			pulse: true,
			pulseColor: moveCardCostBgMap[PetElement.Wood],
		},
		hpOf(playerId, pet),
	);
}

type DmgFields = Pick<DmgDisplay, "dmg" | "dmgType"> &
	Partial<Omit<DmgDisplay, "type">>;

const dmgBuilder =
	(timing: DisplayTiming) =>
	(playerId: PlayerId, fields: DmgFields, pet: BattlePet): TimedDisplay =>
		timed(
			playerId,
			timing,
			{
				type: DisplayType.dmg,
				crit: false,
				boostedElement: null,
				weakElement: null,
				...fields,
			},
			hpOf(playerId, pet),
		);

export const hitToDisplay = dmgBuilder(timings.hit);
/** For hp that is lost without a hit. */
export const dmgToDisplay = dmgBuilder(timings.plainDmg);

export function effectTriggerToDisplay(
	playerId: PlayerId,
	id: NamedEffectId,
	text: DisplayText = "",
	fast = false,
): TimedDisplay {
	return timed(playerId, fast ? timings.fast : timings.banner, {
		type: DisplayType.bigIconWord,
		text,
		namedIcon: id,
		wordStyle: WordStyles.neutral,
	});
}

export function trinketToDisplay(
	playerId: PlayerId,
	trinketId: TrinketId,
	fast = false,
): TimedDisplay {
	return timed(playerId, fast ? timings.fast : timings.banner, {
		type: DisplayType.bigIconWord,
		text: "",
		itemId: trinketMap[trinketId].itemId,
		trinketHighlight: trinketId,
		wordStyle: WordStyles.neutral,
	});
}

function passiveText(
	{ speciesId }: Passive,
	removed: boolean,
	immune: boolean,
) {
	const passive = plovanDataMessage({ kind: "passive", id: speciesId });
	if (removed && immune) {
		return plovanMessage(
			"ui:battle_passive_fades_immunity",
			"{{passive}} fades immunity",
			{ passive },
		);
	}
	if (removed) {
		return plovanMessage("ui:battle_passive_fades", "{{passive}} fades", {
			passive,
		});
	}
	return immune
		? plovanMessage("ui:battle_passive_immunity", "{{passive}} immunity", {
				passive,
			})
		: passive;
}

export function passiveToDisplay(
	playerId: PlayerId,
	passive: Passive,
	removed = false,
	immune = false,
	fast = false,
): TimedDisplay {
	return timed(playerId, fast ? timings.fast : timings.passiveWord, {
		type: DisplayType.word,
		text: passiveText(passive, removed, immune),
		isPassive: true,
		textSize: 14,
		pulse: true,
		// The dark theme's colours, whichever theme is on.
		fillColor: primaryColors[100],
		pulseColor: primaryColors[1000],
		tagColor: primaryColors[950],
		tagBorderColor: primaryColors[800],
	});
}

export const fastPassiveToDisplay = (playerId: PlayerId, passive: Passive) =>
	passiveToDisplay(playerId, passive, false, false, true);

export function skillNameToDisplay(
	playerId: PlayerId,
	{ id, element }: Skill,
): TimedDisplay {
	return timed(playerId, timings.skillName, {
		type: DisplayType.word,
		text: plovanDataMessage({ kind: "skill", id }),
		fillColor: "#fff",
		textSize: 16,
		pulse: true,
		pulseColor: moveCardCostBgMap[element ?? -1],
		tagColor: moveCardBgBorderColorMap[element ?? -1],
	});
}

export const laggingHpBarToDisplay = () =>
	timed("", timings.laggingBar, { type: DisplayType.laggingHpBar });

/** Ends the list with the bars catching up, when any hp changed in it. */
export function letHpBarsCatchUp(displays: BattleDisplay[]) {
	if (displays.some((record) => "hpUpdate" in record)) {
		displays.push(laggingHpBarToDisplay());
	}
}

export const nothingEffectsToDisplay = (playerId: PlayerId, pet: BattlePet) =>
	timed(
		playerId,
		timings.nothing,
		{ type: DisplayType.nothing },
		effectsOf(playerId, pet),
	);

/** The badge of what holds a pet back tells why its move doesn't come. */
export const heldBackToDisplay = (
	playerId: PlayerId,
	effectHighlight: NamedEffectId,
) =>
	timed(playerId, timings.banner, {
		type: DisplayType.nothing,
		effectHighlight,
	});

/** Brings the effect and stat badges up to date without a word. */
export const badgesToDisplay = (playerId: PlayerId, pet: BattlePet) => ({
	...nothingEffectsToDisplay(playerId, pet),
	...statsOf(playerId, pet),
});

const durationOf = (animId: SkillAnimationId) =>
	skillAnimInfoMap[animId].duration || 500;

export function fxToDisplay(
	playerId: PlayerId,
	animId: SkillAnimationId,
	dmgTypeIcon?: DmgTypeIcon,
	sleep?: number,
): TimedDisplay {
	const duration = durationOf(animId);
	const usualSleep =
		skillAnimInfoMap[animId].fxSleep || Math.max(100, duration - 1000);
	return timed(
		playerId,
		{ duration, sleep: sleep ?? usualSleep },
		{ type: DisplayType.fx, animId, dmgTypeIcon },
	);
}

/** An animation that nothing waits for. */
export const burstToDisplay = (
	playerId: PlayerId,
	animId: SkillAnimationId,
	duration: number,
) => timed(playerId, { duration, sleep: 0 }, { type: DisplayType.fx, animId });

const boostAnimations: Record<PetElement, SkillAnimationId> = {
	[PetElement.Water]: SkillAnimationId.BoostedWater,
	[PetElement.Metal]: SkillAnimationId.BoostedMetal,
	[PetElement.Earth]: SkillAnimationId.BoostedEarth,
	[PetElement.Fire]: SkillAnimationId.BoostedFire,
	[PetElement.Wood]: SkillAnimationId.BoostedWood,
};

export function boostToDisplay(
	playerId: TimedDisplay["playerId"],
	boostedElement: PetElement,
): TimedDisplay {
	const animId = boostAnimations[boostedElement];
	return timed(
		playerId,
		{ duration: durationOf(animId), sleep: 100 },
		{ type: DisplayType.fx, animId, boostedElement },
	);
}
