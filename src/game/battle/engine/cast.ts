import { SkillId } from "#/data/skillIds";
import type { AbilityEntry, BattleChange } from "../abilities/steps";
import { onSelf, times } from "../abilities/stepWords";
import { skillMap } from "../skills/registry";
import { baseDmgToUpgradedDmg, DmgTypeIcon, type Skill } from "../skills/skill";
import {
	type BattleDisplay,
	DisplayType,
	type TimedDisplay,
} from "./displayRecords";
import {
	boostToDisplay,
	fxToDisplay,
	letHpBarsCatchUp,
	skillNameToDisplay,
} from "./displays";
import { applyChanges } from "./queue/applyChanges";
import { type ChangeContext, contextOf } from "./queue/resolution";
import type { BattleMove, BattleState, PlayerId, SideIdx } from "./records";
import { activePet, isStanding } from "./rules";
import { swapPets } from "./swap";

interface Cast {
	move: BattleMove;
	state: BattleState;
	casterIdx: SideIdx;
	playerIdsWhoHaveCast: ReadonlySet<PlayerId>;
}

function upgradeChange(change: BattleChange): BattleChange {
	switch (change.type) {
		case "dmg":
			return change.field === "hp"
				? change
				: { ...change, value: baseDmgToUpgradedDmg(change.value) };
		case "duplicate":
			return { ...change, change: upgradeChange(change.change) };
		case "either":
			return {
				...change,
				yes: upgradeChange(change.yes),
				no: upgradeChange(change.no),
			};
		default:
			return change;
	}
}

const hitsWithFocus = (change: BattleChange): boolean =>
	change.type === "either"
		? hitsWithFocus(change.yes)
		: change.type === "dmg" && change.field === "focus";

function abilityOf(skill: Skill, move: BattleMove): readonly AbilityEntry[] {
	if (!move.upgraded || skill.upgradedBaseDmg !== undefined) {
		return skill.ability;
	}
	return skill.ability.map((step) => ({
		...step,
		change: upgradeChange(step.change),
	}));
}

function animationsOf(
	{ animation, ability, dmgTypeIcon }: Skill,
	{ casterPlayerId, otherPlayerId }: ChangeContext,
): TimedDisplay[] {
	const isMental =
		dmgTypeIcon === DmgTypeIcon.mental &&
		ability.some(({ change }) => hitsWithFocus(change));
	return animation.map(({ animId, caster }, index) =>
		fxToDisplay(
			caster ? casterPlayerId : otherPlayerId,
			animId,
			isMental ? DmgTypeIcon.mental : undefined,
			// Two animations start together.
			index < animation.length - 1 ? 1 : undefined,
		),
	);
}

function flashOfFirstBoost(displays: TimedDisplay[]): TimedDisplay[] {
	for (const { playerId, display } of displays) {
		if (display.type === DisplayType.dmg && display.boostedElement !== null) {
			return [boostToDisplay(playerId, display.boostedElement)];
		}
	}
	return [];
}

/** Changes the state in place. */
export function castBattleSkill({
	move,
	state,
	casterIdx,
	playerIdsWhoHaveCast,
}: Cast): BattleDisplay[] {
	const { skillId, upgraded } = move;
	const skill = skillMap[skillId];
	const context = contextOf(state, casterIdx, {
		element: skill.element,
		upgraded,
		playerIdsWhoHaveCast,
		skillIdCast: skillId,
	});
	const { casterPlayerId: playerId, casterPetId: petId } = context;
	const { battleDisplays, skipBoosted } = applyChanges(
		context,
		abilityOf(skill, move),
	);
	state.skillsCast.push({ skillId, playerId, petId });
	const displays = [
		skillNameToDisplay(playerId, skill),
		...animationsOf(skill, context),
		...(skipBoosted ? [] : flashOfFirstBoost(battleDisplays)),
		...battleDisplays,
	];
	letHpBarsCatchUp(displays);
	return displays;
}

/** The swap that follows a swapping move. A fallen caster stays, unless it passed the torch. */
export function swapAfterCast({
	move: { skillId, upgraded, petIdToSwapIn },
	state,
	casterIdx,
	playerIdsWhoHaveCast,
}: Cast): BattleDisplay[] {
	if (petIdToSwapIn === undefined) return [];
	if (isStanding(activePet(state, casterIdx))) {
		return swapPets(petIdToSwapIn, casterIdx, state);
	}
	if (skillId !== SkillId.PassTheTorch) return [];
	const swap = swapPets(petIdToSwapIn, casterIdx, state);
	const { element } = skillMap[skillId];
	const factor = upgraded ? 2.2 : 2;
	const { battleDisplays } = applyChanges(
		contextOf(state, casterIdx, { element, upgraded, playerIdsWhoHaveCast }),
		[onSelf(times("focus", factor)), onSelf(times("strength", factor))],
	);
	return [...swap, ...battleDisplays];
}
