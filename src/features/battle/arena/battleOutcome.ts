import type { DmgMap } from "#/data/battleEffect";
import { EnemyType } from "#/data/battleIds";
import { ChallengeType } from "#/data/ids";
import { getWinBattleXp } from "#/data/levels";
import { Npc } from "#/data/npcs";
import type { Pet } from "#/data/pet";
import { SpeciesId } from "#/data/species";
import { type BattleState, MY_ID } from "#/game/battle/engine/records";
import { isStanding } from "#/game/battle/engine/rules";
import { clampNum } from "#/lib/numbers";
import { trackEvent } from "#/platform/analytics";
import { type Encounter, useBattleStore } from "#/state/battle";
import { closeBattle } from "../campaign/runs/run";

export const findEncounter = (encounterId: string) =>
	useBattleStore.getState().encounters.find(({ id }) => id === encounterId);

/** Every pet of the team learns from every foe that fell, the more the stronger that was. */
export function xpMapOf({ players }: BattleState, type: EnemyType) {
	const xpMap: Record<string, number> = {};
	for (const foe of players[1].pets.filter((pet) => !isStanding(pet))) {
		const { level } = foe.values;
		const base = getWinBattleXp(level) * (type === EnemyType.boss ? 2 : 1);
		for (const { values } of players[0].pets) {
			const lead = clampNum(values.level - level, -5, 5);
			const xp = Math.ceil(base - base * 0.1 * lead);
			xpMap[values.id] = (xpMap[values.id] ?? 0) + xp;
		}
	}
	return xpMap;
}

const carriedDamageOf = ({ players }: BattleState): DmgMap =>
	Object.fromEntries(
		players[0].pets.map(({ values, state }) => [
			values.id,
			{
				hpLoss: Math.ceil(Math.max(0, values.totalHp - state.hp)),
				isDead: state.hp <= 0,
			},
		]),
	);

/** Writes what a decided battle means for the run, and gives the experience earned. */
export function recordOutcome(bs: BattleState, encounter: Encounter) {
	const xpMap = xpMapOf(bs, encounter.type);
	const won = bs.winnerId === MY_ID;
	closeBattle({ encounter, won, dmgMap: carriedDamageOf(bs), xpMap });
	return xpMap;
}

type Team = readonly Pick<Pet, "name" | "level" | "speciesId">[];

/** Averages are over three slots, whatever the team's size. */
const averageLevel = (team: Team) =>
	Math.round(team.reduce((sum, { level }) => sum + level, 0) / 3);

const speciesOf = (team: Team) =>
	team.map(({ speciesId }) => SpeciesId[speciesId]);

/** What analytics learns of a battle that is over or given up. */
export function describeBattle(
	bs: BattleState,
	encounter: Encounter,
	pets: Team,
	oppPets: Team,
) {
	const { npc, stage, challengeType } = useBattleStore.getState();
	const [myNumPetsDead, oppNumPetsDead] = bs.players.map(
		(player) => player.pets.filter(({ state }) => state.hp === 0).length,
	);
	return {
		encounterId: encounter.id,
		turnCount: bs.turnCount,
		npc: Npc[npc],
		encounterType: EnemyType[encounter.type],
		stage,
		challengeType: ChallengeType[challengeType],
		firstOppPetName: oppPets[0]?.name,
		myNumPets: pets.length,
		myNumPetsDead,
		oppNumPets: oppPets.length,
		oppNumPetsDead,
		myAvgPetLevel: averageLevel(pets),
		enemyAvgPetLevel: averageLevel(oppPets),
		mySpecies: speciesOf(pets),
		enemySpecies: speciesOf(oppPets),
	};
}

/** Ends the run in the middle of a battle. */
export function quitBattle(bs: BattleState, encounterId: string) {
	const encounter = findEncounter(encounterId);
	useBattleStore.getState().set({ active: false });
	if (!encounter) return;
	const teamOf = (side: 0 | 1) =>
		bs.players[side].pets.map(({ values }) => values);
	void trackEvent(
		"QuitBattle",
		describeBattle(bs, encounter, teamOf(0), teamOf(1)),
	);
}
