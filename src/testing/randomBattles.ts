import type { TrinketId } from "#/data/battleIds";
import { genWildPet } from "#/data/genWildPet";
import type { Pet } from "#/data/pet";
import { SkillId } from "#/data/skillIds";
import { bossList } from "#/game/battle/bosses";
import { namedEffectInfoMap } from "#/game/battle/effects/namedEffects";
import { petPassiveMap } from "#/game/battle/effects/passives";
import { trinketMap } from "#/game/battle/effects/trinkets";
import {
	type BattleTeam,
	createBattleState,
} from "#/game/battle/engine/createBattle";
import { getOppSequence } from "#/game/battle/engine/opponent";
import { doUpkeep } from "#/game/battle/engine/phases";
import {
	type BattleAction,
	type BattleState,
	deepClone,
	MY_ID,
	OPP_ID,
	type PlayerId,
} from "#/game/battle/engine/records";
import { isStanding } from "#/game/battle/engine/rules";
import { swapPets } from "#/game/battle/engine/swap";
import { executeBattleSequences } from "#/game/battle/engine/turn";
import { skills } from "#/game/battle/skills/registry";
import { choose, randInt, rollChance, seededDraws } from "#/lib/random";

/** Two healers can go on for ever. */
const MAX_TURNS = 60;

const swappingSkills = [
	SkillId.DingDong,
	SkillId.PartingBlow,
	SkillId.PassTheTorch,
];

/** Whatever writes to a frozen record throws. */
function freeze<T>(value: T): T {
	if (typeof value === "object" && value !== null && !Object.isFrozen(value)) {
		Object.values(Object.freeze(value)).forEach(freeze);
	}
	return value;
}

const passives = Object.values(petPassiveMap);
const trinkets = Object.values(trinketMap);

const some = <T>(least: number, most: number, make: () => T) =>
	Array.from({ length: randInt(least, most) }, make);

const anyOf = <T>(list: readonly T[]) => choose(list) as T;

const randomPet = (level: number): Pet =>
	genWildPet({
		speciesId: anyOf(passives).speciesId,
		level: Math.max(1, level - randInt(0, 10)),
		moves: some(1, 4, () => ({
			skillId: anyOf(skills).id,
			upgraded: rollChance(0.5),
		})),
	});

function randomTeam(id: PlayerId, level: number): BattleTeam {
	const pets = some(1, 3, () => randomPet(level));
	const hurt = { hpLoss: randInt(0, 300), isDead: rollChance(0.3) };
	return {
		id,
		pets,
		trinkets: some(0, 3, (): TrinketId => anyOf(trinkets).id),
		dmgMap: rollChance(0.1) ? { [anyOf(pets).id]: hurt } : undefined,
		isCampaignBoss: rollChance(0.1),
	};
}

function randomTeams(): [BattleTeam, BattleTeam] {
	if (rollChance(0.2)) {
		const { pets, effects, trinkets } = anyOf(bossList);
		return [
			randomTeam(MY_ID, 100),
			{ id: OPP_ID, pets, effects, trinkets, isUber: true },
		];
	}
	const level = randInt(1, 100);
	return [randomTeam(MY_ID, level), randomTeam(OPP_ID, level)];
}

const benchedId = ({ players }: BattleState) =>
	choose(players[0].pets.slice(1).filter(isStanding))?.values.id;

function randomAction(state: BattleState): BattleAction {
	const benched = benchedId(state);
	if (benched && rollChance(0.1)) return { swapToPetId: benched };
	const move = anyOf(state.players[0].pets[0].moves);
	return swappingSkills.includes(move.skillId)
		? { ...move, petIdToSwapIn: benched }
		: move;
}

function check(state: BattleState, teams: BattleTeam[]) {
	state.players.forEach(({ pets }, side) => {
		const ids = new Set(pets.map(({ values }) => values.id));
		if (ids.size !== pets.length || ids.size !== teams[side]?.pets.length) {
			throw new Error("A pet stands twice in its team, or is lost");
		}
		for (const { state: numbers, values } of pets) {
			const { hp } = numbers;
			if (!Number.isInteger(hp) || hp < 0 || hp > values.totalHp) {
				throw new Error(`${values.name} has ${hp} of ${values.totalHp} hp`);
			}
			if (!Object.values(numbers).every((stat) => stat >= 0)) {
				throw new Error(`${values.name} has ${JSON.stringify(numbers)}`);
			}
		}
	});
}

/** Plays as the battle screen does, a copy for each call, and gives the last state. */
export function playAtRandom(teams: [BattleTeam, BattleTeam]): BattleState {
	let { state } = doUpkeep(createBattleState(freeze(teams)));
	while (!state.winnerId && state.turnCount < MAX_TURNS) {
		check(state, teams);
		state = deepClone(state);
		if (isStanding(state.players[0].pets[0])) {
			executeBattleSequences({
				state,
				sequences: [[randomAction(state)], getOppSequence(state)],
			});
		} else {
			swapPets(benchedId(state) ?? "", 0, state, 1);
			doUpkeep(state);
		}
	}
	check(state, teams);
	return state;
}

/** One battle of random teams, the same for the same seed. It throws where a rule of the engine breaks. */
export function playRandomBattle(seed: string) {
	for (const table of [skills, namedEffectInfoMap, bossList]) freeze(table);
	for (const table of [passives, trinkets]) freeze(table);
	const { random } = Math;
	Math.random = seededDraws(seed);
	try {
		const teams = randomTeams();
		return { teams, state: playAtRandom(teams) };
	} catch (cause) {
		throw new Error(`Replay it with playRandomBattle("${seed}")`, { cause });
	} finally {
		Math.random = random;
	}
}
