import { getPetStartingMoves } from "#/data/moveDecks";
import type { Pet } from "#/data/pet";
import { SkillId } from "#/data/skillIds";
import { useBattleStore } from "#/state/battle";
import { changePet } from "../pets/petRecords";

export type TeamMode = "campaign";

/** The field of the battle store that holds each mode's team. */
export const teamModeToKey = { campaign: "petIds" } as const;

const TEAM_SIZE = 3;

const isBasic = ({ skillId }: { skillId: SkillId }) =>
	skillId === SkillId.SkevPulse || skillId === SkillId.SkevStrike;

function hasSoundMoves({ moves }: Pet): boolean {
	if (!moves?.length) return false;
	if (moves.some((move) => typeof move?.skillId !== "number")) return false;
	return !(moves.length === 2 && moves.every(isBasic));
}

/** Gives a pet without a deck of its own its starting moves, and unlocks them. */
export function maybeGivePetStartingMoves(pet: Pet): void {
	if (hasSoundMoves(pet)) return;
	const skillUnlockMap = { ...pet.skillUnlockMap };
	const moves = getPetStartingMoves(pet).map((skillId) => {
		skillUnlockMap[skillId] ??= {};
		return { skillId, ...skillUnlockMap[skillId] };
	});
	changePet(pet.id, { moves, skillUnlockMap });
}

/** Puts a pet into one slot of a team, ready to fight. */
export function putPetOnTeam(pet: Pet, index: number, mode: TeamMode): void {
	maybeGivePetStartingMoves(pet);
	const key = teamModeToKey[mode];
	const team = useBattleStore.getState()[key];
	useBattleStore.setState({
		[key]: Array.from({ length: TEAM_SIZE }, (_, slot) =>
			slot === index ? pet.id : (team[slot] ?? null),
		),
	});
}
