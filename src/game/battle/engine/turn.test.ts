import { beforeEach, describe, expect, test, vi } from "vitest";
import { TrinketId } from "#/data/battleIds";
import { PetElement } from "#/data/elements";
import { NamedEffectId as Effect } from "#/data/namedEffectIds";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { startBattle, told } from "#/testing/battle";
import { effect, onSelf, times } from "../abilities/stepWords";
import { SkillAnimationId } from "../animationIds";
import { DisplayType } from "./displayRecords";
import { getOppSequence } from "./opponent";

const { SkevStrike, ImminentShockwave, Jitters, PassTheTorch } = SkillId;

// No crit, and no chance of one in four.
beforeEach(() => void vi.spyOn(Math, "random").mockReturnValue(0.5));

type Battle = ReturnType<typeof startBattle>;
const casters = ({ state }: Battle) =>
	state.skillsCast.map(({ petId }) => petId);
const lineUp = ({ state }: Battle) =>
	state.players[0].pets.map(({ values, state }) => [values.id, state.hp]);

/** What `read` gives now and after each idle turn. */
function overTurns<T>(battle: Battle, turns: number, read: () => T): T[] {
	const seen = [read()];
	while (seen.length <= turns) {
		battle.turn();
		seen.push(read());
	}
	return seen;
}

describe("who acts first", () => {
	const zooming = { speciesId: SpeciesId.DownBad, speed: 50 };
	const wary = (hp: number) => ({ speciesId: SpeciesId.Panic, speed: 50, hp });
	test.each([
		["the faster pet", { speed: 101 }, SkevStrike, SkevStrike, "me0"],
		["a priority before speed", { speed: 50 }, Jitters, SkevStrike, "me0"],
		["speed between priorities", { speed: 50 }, Jitters, Jitters, "enemy0"],
		[
			"a delayed move last",
			{ speed: 200 },
			ImminentShockwave,
			SkevStrike,
			"enemy0",
		],
		["Zooming", zooming, SkevStrike, SkevStrike, "me0"],
		["Zooming ties with a priority", zooming, SkevStrike, Jitters, "enemy0"],
		["Very Wary below a fifth", wary(199), SkevStrike, SkevStrike, "me0"],
		["Very Wary at a fifth", wary(200), SkevStrike, SkevStrike, "enemy0"],
	])("%s", (_, mine, myMove, theirMove, first) => {
		const battle = startBattle(mine);
		battle.turn(myMove, theirMove);
		expect(casters(battle)[0]).toBe(first);
	});
});

describe("a turn", () => {
	test("shows a cast as name, animation, boost, hit and lagging bar", () => {
		const battle = startBattle({}, { primaryElement: PetElement.Fire });
		const shown = battle
			.turn(SkillId.BubbleBlast)
			.flatMap((record) => ("display" in record ? record.display : []));
		expect(shown.slice(0, 4)).toMatchObject([
			{ type: DisplayType.word },
			{ animId: SkillAnimationId.BubbleBlast },
			{
				animId: SkillAnimationId.BoostedWater,
				boostedElement: PetElement.Water,
			},
			{ type: DisplayType.dmg, boostedElement: PetElement.Water },
		]);
		expect(shown.at(-1)?.type).toBe(DisplayType.laggingHpBar);
	});

	test("an upgraded move hits a fifth harder", () => {
		const displays = startBattle().turn({
			skillId: SkevStrike,
			upgraded: true,
		});
		expect(told(displays)).toEqual(["me Skev Strike", "enemy -72"]);
	});

	test("a fallen foe loses its move, and its next pet is in front when the turn opens", () => {
		const battle = startBattle({ speed: 200 }, { pets: [{ hp: 1 }, {}] });
		battle.turn(SkevStrike, SkevStrike);
		expect(casters(battle)).toEqual(["me0"]);
		expect([battle.foe.values.id, battle.foe.activeCounter]).toEqual([
			"enemy1",
			1,
		]);
		expect(battle.state.turnCount).toBe(2);
	});

	test("no turn opens while the player's pet lies fallen", () => {
		const battle = startBattle({ pets: [{ hp: 1 }, {}] });
		battle.turn(undefined, SkevStrike);
		expect(battle.state.turnCount).toBe(1);
		expect(battle.state.winnerId).toBeUndefined();
	});

	test("when both last pets fall, the hit's dealer wins; at the turn's end, the player", () => {
		const byHit = startBattle({ speciesId: SpeciesId.Wrath, hp: 1 }, { hp: 1 });
		byHit.turn(undefined, SkevStrike);
		expect([byHit.hp, byHit.state.winnerId]).toEqual([[0, 0], "enemy"]);
		expect(byHit.turn(SkevStrike, SkevStrike)).toEqual([]);

		const rusty = { hp: 1, effects: [effect(Effect.rust)] };
		const byRust = startBattle(rusty, rusty);
		byRust.turn();
		expect([byRust.hp, byRust.state.winnerId]).toEqual([[0, 0], "me"]);
	});

	test.each([
		["before", 50, ["enemy0", "enemy0", "me0", "enemy0", "me0"]],
		["after", 200, ["me0", "enemy0", "enemy0", "me0", "enemy0"]],
	])("a pet frozen %s its move loses one move", (_, speed, order) => {
		const battle = startBattle({
			speed,
			effects: [effect(Effect.chill, { value: 3 })],
		});
		battle.turn(SkevStrike, SkillId.ColdShoulder);
		battle.turn(SkevStrike, SkevStrike);
		battle.turn(SkevStrike, SkevStrike);
		expect(casters(battle)).toEqual(order);
	});
});

describe("effects over the turns", () => {
	const lasting = (id: Effect, more: Parameters<typeof effect>[1]) =>
		onSelf(effect(id, more));
	const fixed = { unmitigatedValue: 1000 };
	test.each([
		[
			"Ignite ticks four times",
			lasting(Effect.ignite, { value: 10, duration: 4 }),
			[400, 390, 380, 370, 360, 360],
		],
		[
			"Germinate heals at its third upkeep",
			lasting(Effect.germinate, { value: 3 }),
			[400, 400, 400, 900, 900],
		],
		[
			"upgraded, by more",
			lasting(Effect.germinate, { value: 1, upgraded: true }),
			[400, 1000],
		],
		[
			"Meaning of Life heals at each",
			lasting(Effect.meaningOfLife, { value: 2 }),
			[400, 500, 600, 600],
		],
		[
			"a Watermelon Seed bursts as Wood",
			lasting(Effect.watermelonSeed, { value: 2, ...fixed }),
			[400, 400, 380, 380],
		],
		[
			"Latent Misery waits, then ticks thrice",
			lasting(Effect.latentMisery, { value: 2, ...fixed }),
			[400, 400, 400, 390, 380, 370, 370],
		],
		[
			"Arctic Gust chills until it freezes",
			lasting(Effect.arcticGust, { value: 4 }),
			[400, 400, 400, 400, 300, 300],
		],
	])("%s", (_, step, hp) => {
		const battle = startBattle({ hp: 400 });
		battle.resolve(step);
		expect(overTurns(battle, hp.length - 1, () => battle.me.state.hp)).toEqual(
			hp,
		);
	});

	test("an upgraded effect ticks upgraded, once a stack", () => {
		const battle = startBattle({
			effects: [effect(Effect.surgingTides, { value: 2, upgraded: true })],
		});
		expect(told(battle.turn())).toEqual(["enemy -48"]);
	});

	test.each([
		[TrinketId.lycheeCandle, [100, 100, 110, 110, 110, 121]],
		[TrinketId.bathBomb, [200, 100]],
		[TrinketId.jeff, [85, 72, 61]],
		[TrinketId.brecht, [100, 100, 100, 300, 300]],
		[TrinketId.megaBrecht, [100, 100, 1100]],
		[TrinketId.deter, [500, 500]],
	])(
		"trinket %i leaves a wounded pet the strengths %j",
		(trinket, strengths) => {
			const battle = startBattle({ pets: [{ hp: 499 }], trinkets: [trinket] });
			const strength = () => Math.round(battle.me.state.strength);
			expect(overTurns(battle, strengths.length - 1, strength)).toEqual(
				strengths,
			);
		},
	);

	test("Booper is open only in the turn when its dream comes true", () => {
		const battle = startBattle(
			{ totalHp: 9999, hp: 9999 },
			{ pets: [{}], trinkets: [TrinketId.booper] },
		);
		const calms = [1, 2, 3, 4].map(() => {
			const { calm } = battle.foe.state;
			battle.turn(undefined, SkillId.BigDream);
			return calm;
		});
		expect(calms).toEqual([300, 300, 50, 300]);
	});

	test("Renewing Waters heals at every fifth cast, Vivid Memories at each new move", () => {
		const battle = startBattle(
			{ speciesId: SpeciesId.Lonely, hp: 500, strength: 1 },
			{ speciesId: SpeciesId.Nostalgia },
		);
		for (let turn = 0; turn < 9; turn++) battle.turn(SkevStrike);
		expect(battle.me.state.hp).toBe(600);
		for (const move of [SkevStrike, SkillId.SkevPulse, SkevStrike])
			battle.turn(undefined, move);
		expect(battle.foe.state.focus).toBeCloseTo(110.25);
	});
});

describe("a swap", () => {
	const toSecond = { swapToPetId: "me1" };

	test("goes first, even when frozen, and the leaving pet keeps only its side's effects", () => {
		const battle = startBattle({
			pets: [{ effects: [effect(Effect.frozen)] }, {}, {}],
			effects: [times("speed", 0.5)],
		});
		battle.turn(toSecond, Jitters);
		expect(lineUp(battle).map(([id]) => id)).toEqual(["me1", "me2", "me0"]);
		expect(battle.state.players[0].pets[2]?.effects).toEqual([
			times("speed", 0.5),
		]);
	});

	test("fires trinkets, then the passives of the leaving, the opposing and the entering pet", () => {
		const battle = startBattle(
			{
				pets: [
					{
						speciesId: SpeciesId.Joy,
						effects: [times("calm", 1.5), times("speed", 0.5)],
					},
					{ speciesId: SpeciesId.Glee },
				],
				trinkets: [TrinketId.nailBuffers],
			},
			{ speciesId: SpeciesId.Curious },
		);
		expect(told(battle.turn(toSecond))).toEqual([
			"swap",
			"me Calm+",
			"me Energize",
			"me Strength+",
			"enemy Inquisitive",
			"enemy Focus+",
			"me Jubilant Squeal",
			"enemy Focus-",
		]);
	});

	test("Ambition holds once against higher levels, fades, and comes back", () => {
		const battle = startBattle(
			{ pets: [{ level: 15 }, { level: 20 }, { level: 14 }] },
			{ speciesId: SpeciesId.Envy, level: 10 },
		);
		const swapTo = (swapToPetId: string) => [
			told(battle.turn({ swapToPetId })).find((word) =>
				word.includes("Ambition"),
			),
			Math.round(battle.foe.state.focus),
		];
		expect(["me1", "me2", "me0"].map(swapTo)).toEqual([
			[undefined, 110],
			["enemy Ambition fades", 100],
			["enemy Ambition", 110],
		]);
	});

	test("the Zoo's stakes rise with each fallen pet, and Payback joins in", () => {
		const battle = startBattle(
			{},
			{
				pets: [
					{ hp: 1 },
					{ hp: 1, speciesId: SpeciesId.Pain },
					{ speciesId: SpeciesId.Grumpy },
				],
				trinkets: [TrinketId.zooA, TrinketId.zooB],
			},
		);
		const strengths = [1, 2].map(() => {
			battle.turn(SkevStrike);
			return Math.round(battle.foe.state.strength);
		});
		expect(strengths).toEqual([200, 330]);
	});

	test("the Karaoke mic doubles the next move only", () => {
		const battle = startBattle({
			pets: [{}, {}],
			trinkets: [TrinketId.karaokeMic],
		});
		for (const play of [toSecond, SkevStrike, SkevStrike]) battle.turn(play);
		expect(casters(battle)).toEqual(["me1", "me1", "me1"]);
	});

	test.each([
		[SkillId.DingDong, ["me0", "me1"], 1000, 100],
		[PassTheTorch, ["me0"], 0, 200],
	])(
		"a doubled swapping move (%i) swaps once",
		(skillId, order, hpLeft, focus) => {
			const battle = startBattle({ pets: [{}, {}] });
			battle.resolve(onSelf({ type: "double-cast-next-move" }));
			battle.turn({ skillId, petIdToSwapIn: "me1" });
			expect(lineUp(battle)).toEqual([
				["me1", 1000],
				["me0", hpLeft],
			]);
			expect([casters(battle), battle.me.state.focus]).toEqual([order, focus]);
		},
	);
});

test("the last pet keeps its torch, and a stunned one's badge tells why it rests", () => {
	const battle = startBattle({}, { effects: [effect(Effect.stunned)] });
	const displays = battle.turn(PassTheTorch, SkevStrike);
	expect([told(displays), casters(battle)]).toEqual([
		["me Pass The Torch"],
		[],
	]);
	expect(displays).toContainEqual(
		expect.objectContaining({
			playerId: "enemy",
			display: {
				type: DisplayType.nothing,
				effectHighlight: Effect.stunned,
			},
		}),
	);
	expect(battle.me.state.hp).toBe(1000);
});

test("a foe's torch, for which nobody is picked, knocks it out before the next one comes", () => {
	const battle = startBattle({}, { pets: [{}, {}] });
	battle.turn(SkevStrike, PassTheTorch);
	const [, foe] = battle.state.players;
	expect(foe.pets.map(({ values, state }) => [values.id, state.hp])).toEqual([
		["enemy1", 1000],
		["enemy0", 0],
	]);
});

test("the opponent keeps to moves that make sense, and still acts when none does", () => {
	const choices = (...moves: SkillId[]) => {
		const battle = startBattle({}, { moves });
		const before = JSON.stringify(battle.state);
		const chosen = [0, 0.99].map((draw) => {
			vi.spyOn(Math, "random").mockReturnValueOnce(draw);
			return getOppSequence(battle.state)[0]?.skillId;
		});
		expect(JSON.stringify(battle.state)).toBe(before);
		return chosen;
	};
	const { Firecracker, LethargicWhack } = SkillId;
	expect(choices(Firecracker, SkevStrike, LethargicWhack)).toEqual([
		SkevStrike,
		SkevStrike,
	]);
	expect(choices(Firecracker, LethargicWhack)).toEqual([
		Firecracker,
		LethargicWhack,
	]);
});
