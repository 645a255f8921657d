import { expect, test } from "vitest";
import { EnemyType } from "#/data/battleIds";
import { ChallengeType } from "#/data/ids";
import { getWinBattleXp } from "#/data/levels";
import { BattleTutProgress } from "#/data/npcs";
import { createBattleState } from "#/game/battle/engine/createBattle";
import { MY_ID, OPP_ID, type PlayerId } from "#/game/battle/engine/records";
import { useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { arena, fighter } from "#/testing/arena";
import { recordOutcome, xpMapOf } from "./battleOutcome";

const fallen = { hpLoss: 0, isDead: true };
const pets = [fighter("Hurt", 30), fighter("Down", 10), fighter("Whole", 22)];
const foes = [fighter("Beaten", 20), fighter("Standing", 50)];
const bs = createBattleState([
	{
		id: MY_ID,
		pets,
		dmgMap: { Hurt: { hpLoss: 7, isDead: false }, Down: fallen },
	},
	{ id: OPP_ID, pets: foes, dmgMap: { Beaten: fallen } },
]);
const base = getWinBattleXp(20);

test("every pet learns from the foes that fell, by its lead in levels, and doubly from a boss", () => {
	const shares = (of: number) => ({
		Hurt: Math.ceil(of / 2),
		Down: Math.ceil(of * 1.5),
		Whole: Math.ceil(of * 0.8),
	});
	expect(xpMapOf(bs, EnemyType.elite)).toEqual(shares(base));
	expect(xpMapOf(bs, EnemyType.boss)).toEqual(shares(2 * base));
});

const old = { Hurt: { hpLoss: 1, isDead: false } };
const carried = {
	Hurt: { hpLoss: 7, isDead: false },
	Down: { hpLoss: bs.players[0].pets[1]?.values.totalHp, isDead: true },
	Whole: { hpLoss: 0, isDead: false },
};
const earned = Object.values(xpMapOf(bs, EnemyType.regular)).reduce(
	(a, b) => a + b,
);

test.each([
	[MY_ID, "regular", "elite", [true, carried, ["later"], 5]],
	[MY_ID, "regular", "boss", [true, carried, [], 5]],
	[MY_ID, "wilds", "regular", [true, {}, ["later"], 5 + earned]],
	[MY_ID, "uber", "finalBoss", [true, {}, ["later"], 5]],
	[MY_ID, "tut", "regular", [false, old, ["now", "later"], 5]],
	[OPP_ID, "wilds", "regular", [false, old, ["now", "later"], 0]],
	[OPP_ID, "tut", "regular", [false, old, ["now", "later"], 0]],
] as const)(
	"when %s wins in a %s run against a %s foe",
	(winnerId: PlayerId, run, type, expected) => {
		const { world, encounter } = arena(pets, foes);
		useGeneralStore.setState({ battleTutProgress: BattleTutProgress.start });
		useBattleStore.setState({
			...world.battle,
			challengeType: ChallengeType[run],
			dmgMap: old,
			wildsRunTotalXP: 5,
		});
		recordOutcome({ ...bs, winnerId }, { ...encounter, type: EnemyType[type] });
		const { active, dmgMap, encounters, wildsRunTotalXP } =
			useBattleStore.getState();
		expect([
			active,
			dmgMap,
			encounters.map(({ id }) => id),
			wildsRunTotalXP,
		]).toEqual(expected);
		expect(useGeneralStore.getState().battleTutProgress).toBe(
			winnerId === MY_ID && run === "tut"
				? BattleTutProgress.victoryMessage
				: BattleTutProgress.start,
		);
	},
);
