import { expect, test } from "vitest";
import { genWildPet } from "#/data/genWildPet";
import { getPetStartingMoves } from "#/data/moveDecks";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { startBattle } from "#/testing/battle";
import { petToBattlePet } from "./battlePet";
import { maybeShapeshiftOrCopycatMove } from "./borrowedMoves";
import { createBattleState } from "./createBattle";
import { doUpkeep } from "./phases";

const { Copycat, Shapeshift, SkevPulse, SkevStrike } = SkillId;
const pet = genWildPet({ id: "a", speciesId: SpeciesId.Sad, level: 40 }, "a");
const dead = { hpLoss: 0, isDead: true };

test("a boss is bulkier, and carried damage never starts a pet below 0", () => {
	const { totalHp } = petToBattlePet({ pet }).values;
	const hpOf = (more: object) => petToBattlePet({ pet, ...more }).state.hp;
	const lost = (hpLoss: number) => ({ dmgMap: { a: { hpLoss } } });

	expect(hpOf({ isCampaignBoss: true })).toBe(Math.round(totalHp * 1.5));
	expect(hpOf({ isCampaignBoss: true, isUber: true })).toBe(
		Math.round(totalHp * 2.5),
	);
	expect(hpOf(lost(7))).toBe(totalHp - 7);
	expect(hpOf(lost(9999))).toBe(0);
	expect(hpOf({ dmgMap: { a: dead } })).toBe(0);
});

test("a deck leaves unknown moves out and takes the pet's upgrades", () => {
	const deck = (...skillIds: SkillId[]) =>
		petToBattlePet({
			pet: {
				...pet,
				moves: skillIds.map((skillId) => ({ skillId, upgraded: false })),
				skillUnlockMap: { [SkillId.Jitters]: { upgraded: true } },
			},
		}).moves;

	expect(deck(SkillId.DarkBlast, SkillId.Jitters)).toEqual([
		{ skillId: SkillId.Jitters, upgraded: true },
	]);
	expect(deck(SkillId.DarkBlast).map(({ skillId }) => skillId)).toEqual(
		getPetStartingMoves(pet),
	);
});

test("the first pet that stands goes out first; a team without one loses at once", () => {
	const pets = ["a", "b", "c", "d"].map((id) => ({ ...pet, id }));
	const battle = (dmgMap: Record<string, typeof dead>) =>
		createBattleState([
			{ id: "me", pets, dmgMap },
			{ id: "enemy", pets: [{ ...pet, id: "foe" }] },
		]);

	expect(
		battle({ a: dead, c: dead }).players[0].pets.map(({ values }) => values.id),
	).toEqual(["b", "a", "c", "d"]);
	expect(
		doUpkeep(battle({ a: dead, b: dead, c: dead, d: dead })).state.winnerId,
	).toBe("enemy");
});

test("Shapeshift becomes a move that the pet lacks, anew each turn", () => {
	const battle = startBattle({ moves: [SkevStrike, Shapeshift] });
	for (let turn = 0; turn < 30; turn++) {
		const before = battle.me.moves[1]?.skillId;
		battle.turn();
		const [, slot] = battle.me.moves;
		expect(slot?.isShapeshift).toBe(true);
		expect([before, SkevStrike, Shapeshift]).not.toContain(slot?.skillId);
	}
});

test("Copycat copies a playable move, and never turns into Shapeshift", () => {
	for (let round = 0; round < 20; round++) {
		const { me } = startBattle(
			{ moves: [Copycat] },
			{ moves: [Shapeshift, Copycat, SkevPulse] },
		);
		expect(me.moves).toMatchObject([{ skillId: SkevPulse, isCopycat: true }]);
	}
	const { me } = startBattle({ moves: [Copycat] }, { moves: [Shapeshift] });
	expect(maybeShapeshiftOrCopycatMove(me, startBattle().foe).moves).toEqual([
		{ skillId: SkevStrike, isCopycat: true },
	]);
});
