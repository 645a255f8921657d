/*
 * Builds the encounters of a run and fits foe levels to the player's team. Hordes and wilds are
 * rolled three at a time; the team of a challenger or boss is repeated with another pet in front.
 * The functions return plain values, which `run.ts` writes to the battle store.
 */
import { EnemyType } from "#/data/battleIds";
import { genWildPet } from "#/data/genWildPet";
import { LEVEL_CAP } from "#/data/levels";
import type { Pet } from "#/data/pet";
import { SpeciesId } from "#/data/species";
import type { Boss } from "#/game/battle/bosses";
import type { ChallengerStage } from "#/game/battle/challengers/stage";
import { choose, randInt } from "#/lib/random";
import { randomUuid } from "#/lib/uuid";
import type { Encounter } from "#/state/battle";

type Team = readonly Pick<Pet, "level">[];

const ENCOUNTERS_AT_ONCE = 3;

/**
 * A level of 0 or none counts as LEVEL_CAP, so it can't drag the minimum down, and an empty team
 * gives LEVEL_CAP.
 */
const lowestLevel = (team: Team) =>
	Math.min(LEVEL_CAP, ...team.map(({ level }) => level || LEVEL_CAP));

export const hasPetAtLevelCap = (team: Team) =>
	team.some(({ level }) => level === LEVEL_CAP);

/** The level below which no foe of a challenger's run stays. */
function foeLevelFloor(team: Team): number {
	// One capped pet is enough: levels 3 and 100 put the foes at 100, not near 3.
	if (hasPetAtLevelCap(team)) return LEVEL_CAP;
	const lowest = lowestLevel(team);
	// The gap widens above 50, so the floor dips there: a lowest level of 50 gives 45, but 51
	// gives 41.
	return lowest - (lowest > 50 ? 10 : 5);
}

/** Copies of the foes, lifted towards the team's weakest pet. None is ever lowered. */
export function scaleFoes(foes: readonly Pet[], team: Team): Pet[] {
	const floor = foeLevelFloor(team);
	return foes.map((foe) => ({ ...foe, level: Math.max(foe.level, floor) }));
}

export const makeEncounter = (
	pets: Pet[],
	idx = 0,
	type = EnemyType.regular,
): Encounter => ({ id: randomUuid(), idx, type, pets });

const roaming = (makePets: () => Pet[]) =>
	Array.from({ length: ENCOUNTERS_AT_ONCE }, (_, idx) =>
		makeEncounter(makePets(), idx),
	);

/** The whole team once for each of its pets, with that pet in front. */
const rotations = (pets: readonly Pet[]) =>
	pets.map((lead, idx) =>
		makeEncounter(
			[lead, ...pets.filter((pet) => pet !== lead)].map((pet) => ({ ...pet })),
			idx,
			EnemyType.boss,
		),
	);

export function genHorde(record: ChallengerStage): Encounter[] {
	const [low, high] = record.levelRange ?? [1, 2];
	return roaming(() => [
		genWildPet({
			level: randInt(low, high),
			isVivid: false,
			stage: record.stage,
			speciesId: choose(record.emotions) ?? SpeciesId.Anxious,
			randomMoves: true,
		}),
	]);
}

export function genWildEncounters(team: Team): Encounter[] {
	const high = Math.max(1, ...team.map(({ level }) => level));
	const lowest = lowestLevel(team);
	// Up to 5 nothing is taken off, which keeps the level from falling below 1: 5 stays 5 and 6
	// becomes 1. At 55 the result is 50, at 56 it is 46.
	const low = lowest <= 5 ? lowest : lowest - (lowest > 55 ? 10 : 5);
	return roaming(() =>
		Array.from({ length: randInt(1, 3) }, () =>
			genWildPet({
				level: randInt(low, high),
				isVivid: false,
				stage: randInt(1, 5),
				speciesId: randInt(SpeciesId.Envy, SpeciesId.Wonder),
				randomMoves: true,
			}),
		),
	);
}

/**
 * Scaling comes before the rotation, so a foe has the same level in all the line-ups. Without a
 * record the list is empty.
 */
export const genChallengerEncounters = (
	record: ChallengerStage | undefined,
	team: Team,
): Encounter[] => rotations(scaleFoes(record?.pets ?? [], team));

export const genBossEncounters = (boss: Boss): Encounter[] =>
	rotations(boss.pets).map((encounter) => ({
		...encounter,
		effects: boss.effects,
		trinkets: boss.trinkets,
		uberBossId: boss.id,
	}));
