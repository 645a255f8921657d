import { elementOfPet } from "#/data/petElement";
import { SkillId } from "#/data/skillIds";
import { choose } from "#/lib/random";
import { skills } from "../skills/registry";
import type { BattleMove, BattlePet } from "./records";

const borrows = (skillId: SkillId) =>
	skillId === SkillId.Shapeshift || skillId === SkillId.Copycat;

/** The flags come first: they outlast whichever skill the slot holds. */
const isCopycatSlot = (move: BattleMove) =>
	move.isCopycat || (!move.isShapeshift && move.skillId === SkillId.Copycat);

function shapesOf(pet: BattlePet): SkillId[] {
	const { baseEl } = elementOfPet(pet.values);
	return skills
		.filter(
			({ id, elementsCanCast }) =>
				elementsCanCast.includes(baseEl) &&
				id !== SkillId.Shapeshift &&
				!pet.moves.some(({ skillId }) => skillId === id),
		)
		.map(({ id }) => id);
}

/** A copy of a slot that hasn't borrowed anything yet would be a dead card. */
function copiesOf(opponent: BattlePet): SkillId[] {
	const all = opponent.moves.map(({ skillId }) => skillId);
	const playable = all.filter((skillId) => !borrows(skillId));
	return playable.length > 0 ? playable : all;
}

/** The pet with another skill in its first Shapeshift or Copycat slot; the same pet when it has none. */
export function maybeShapeshiftOrCopycatMove(
	pet: BattlePet,
	opponent: BattlePet,
): BattlePet {
	const slot = pet.moves.find(
		(move) => move.isCopycat || move.isShapeshift || borrows(move.skillId),
	);
	if (!slot) return pet;
	const copies = isCopycatSlot(slot);
	const skillId = choose(copies ? copiesOf(opponent) : shapesOf(pet));
	if (skillId === undefined) return pet;
	const borrowed: BattleMove = {
		skillId,
		upgraded: slot.upgraded,
		golden: slot.golden,
		...(copies ? { isCopycat: true } : { isShapeshift: true }),
	};
	return {
		...pet,
		moves: pet.moves.map((move) => (move === slot ? borrowed : move)),
	};
}
