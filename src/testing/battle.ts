import { genWildPet } from "#/data/genWildPet";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import type { AbilityEntry } from "#/game/battle/abilities/steps";
import {
	type BattleTeam,
	createBattleState,
} from "#/game/battle/engine/createBattle";
import {
	type BattleDisplay,
	DisplayType,
} from "#/game/battle/engine/displayRecords";
import {
	addEffect,
	applyBattleEffectsToPet,
} from "#/game/battle/engine/petEffects";
import { doUpkeep } from "#/game/battle/engine/phases";
import { applyChanges } from "#/game/battle/engine/queue/applyChanges";
import { contextOf } from "#/game/battle/engine/queue/resolution";
import {
	type BattleAction,
	type BattlePet,
	type BattlePetValues,
	MY_ID,
	OPP_ID,
	type PlayerId,
} from "#/game/battle/engine/records";
import { executeBattleSequences } from "#/game/battle/engine/turn";
import { renderPlovanMessage } from "#/i18n/renderMessage";

/** Unless told otherwise: a Sloth of level 100 with 1000 hp and 100 in each stat, whose hits deal twice their value. */
export interface Fighter extends Partial<BattlePetValues> {
	moves?: SkillId[];
	effects?: Parameters<typeof addEffect>[1][];
}

type Side =
	Fighter | (Omit<BattleTeam, "id" | "pets"> & { pets: readonly Fighter[] });

const roundNumbers = {
	totalHp: 1000,
	hp: 1000,
	strength: 100,
	balance: 100,
	focus: 100,
	calm: 100,
	speed: 100,
};

const teamOf = (side: Side) => ("pets" in side ? side : { pets: [side] });

function storedTeam(id: PlayerId, side: Side): BattleTeam {
	const team = teamOf(side);
	const pets = team.pets.map((fighter, index) =>
		genWildPet({
			id: `${id}${index}`,
			speciesId: fighter.speciesId ?? SpeciesId.Sloth,
			level: 100,
			isVivid: false,
			moves: (fighter.moves ?? [SkillId.SkevStrike]).map((skillId) => ({
				skillId,
			})),
		}),
	);
	return { ...team, id, pets };
}

function outfit(pet: BattlePet, fighter: Fighter = {}) {
	const { moves: _, effects = [], ...values } = fighter;
	Object.assign(pet.values, roundNumbers, values);
	pet.state.hp = pet.values.hp;
	applyBattleEffectsToPet(pet);
	for (const effect of effects) addEffect(pet, effect);
}

type Play = SkillId | BattleAction;

const sequenceOf = (play?: Play): BattleAction[] => {
	if (play === undefined) return [];
	return [typeof play === "number" ? { skillId: play } : play];
};

/**
 * A battle after its first upkeep. The pets are "me0", "me1", "enemy0" and so on.
 *
 *     const battle = startBattle({ speed: 120 }, { speciesId: SpeciesId.Pain });
 *     battle.turn(SkillId.SkevStrike, SkillId.SkevPulse);
 */
export function startBattle(mine: Side = {}, theirs: Side = {}) {
	const state = createBattleState([
		storedTeam(MY_ID, mine),
		storedTeam(OPP_ID, theirs),
	]);
	[mine, theirs].forEach((side, sideIdx) => {
		state.players[sideIdx]?.pets.forEach((pet, index) => {
			outfit(pet, teamOf(side).pets[index]);
		});
	});
	doUpkeep(state);
	return {
		state,
		get me() {
			return state.players[0].pets[0];
		},
		get foe() {
			return state.players[1].pets[0];
		},
		/** Of the two pets in front. */
		get hp() {
			return state.players.map(({ pets }) => pets[0].state.hp);
		},
		/** A side without a play lets the turn pass. */
		turn: (myPlay?: Play, theirPlay?: Play) =>
			executeBattleSequences({
				state,
				sequences: [sequenceOf(myPlay), sequenceOf(theirPlay)],
			}).displays,
		/** Resolves bare steps with the player's pet as the caster. */
		resolve: (...steps: AbilityEntry[]) =>
			applyChanges(contextOf(state, 0), steps).battleDisplays,
	};
}

/** The words and numbers that the displays show, as "enemy -40" or "me Speed+". */
export function told(displays: readonly BattleDisplay[]): string[] {
	return displays.flatMap((record) => {
		if ("state" in record) return "swap";
		const { playerId, display } = record;
		if (display.type === DisplayType.dmg) {
			return `${playerId} -${display.dmg}${display.crit ? "!" : ""}`;
		}
		const text = "text" in display && renderPlovanMessage(display.text);
		return text ? `${playerId} ${text}` : [];
	});
}
