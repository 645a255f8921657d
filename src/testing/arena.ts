import { EnemyType } from "#/data/battleIds";
import { ChallengeType } from "#/data/ids";
import { BattleTutProgress } from "#/data/npcs";
import type { Pet } from "#/data/pet";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import type { RouteParams } from "#/ui/navigation/navigation";
import { readyMadePet, type WorldSetup } from "../../tools/worlds";

/** A Sloth whose id is its name, with Skev Strike unless told otherwise. */
export const fighter = (
	name: string,
	level: number,
	moves = [SkillId.SkevStrike],
	more: Partial<Pet> = {},
) =>
	readyMadePet(1, {
		id: name,
		name,
		level,
		speciesId: SpeciesId.Sloth,
		isVivid: false,
		moves: moves.map((skillId) => ({ skillId })),
		...more,
	});

/** The parameters of a battle between two teams, and a world in which it is the run's first of two. */
export function arena(pets: Pet[], oppPets: Pet[]) {
	const encounter = {
		id: "now",
		idx: 0,
		type: EnemyType.regular,
		pets: oppPets,
	};
	const params: RouteParams["PetBattle"] = {
		pets,
		oppPets,
		scenario: { type: "campaign", encounterId: encounter.id },
		isUber: false,
		dmgMap: {},
	};
	const world = {
		general2: { battleTutProgress: BattleTutProgress.done },
		pets0: (stored) => ({ pets: [...(stored.pets ?? []), ...pets] }),
		battle: {
			active: true,
			scaled: true,
			challengeType: ChallengeType.regular,
			petIds: pets.map(({ id }) => id),
			encounters: [encounter, { ...encounter, id: "later", idx: 1 }],
		},
	} satisfies WorldSetup;
	return { params, world, encounter };
}
