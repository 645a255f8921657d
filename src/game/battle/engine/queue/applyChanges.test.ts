import { beforeEach, describe, expect, test, vi } from "vitest";
import { TrinketId } from "#/data/battleIds";
import { PetElement } from "#/data/elements";
import { NamedEffectId as Effect } from "#/data/namedEffectIds";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { startBattle, told } from "#/testing/battle";
import { SkillTarget } from "../../abilities/steps";
import {
	effect,
	heal,
	hit,
	onFoe,
	onSelf,
	times,
} from "../../abilities/stepWords";
import { findEffect, stacksOf } from "../petEffects";

// No crit, and no chance of one in four.
beforeEach(() => void vi.spyOn(Math, "random").mockReturnValue(0.5));

const strike = (more?: Parameters<typeof hit>[2]) =>
	onFoe(hit("strength", 20, more));
const carrying = (...effects: [Effect, number?][]) => ({
	effects: effects.map(([id, value]) => effect(id, { value })),
});
const holding = (...trinkets: TrinketId[]) => ({ pets: [{}], trinkets });
const wood = { element: PetElement.Wood };
const crit = { critChance: 100 };
const lust = { speciesId: SpeciesId.Lust };

describe("the damage of a hit", () => {
	test.each([
		["level 1 deals a third", { level: 1 }, {}, strike(), 7],
		["level 50", { level: 50 }, {}, strike(), 24],
		[
			"strength against balance",
			{ strength: 150 },
			{ balance: 70 },
			strike(),
			86,
		],
		[
			"a balance of 0 counts as 1",
			{ strength: 10 },
			{ balance: 0 },
			strike(),
			400,
		],
		[
			"a share of hp, at any level",
			{ level: 1 },
			{},
			onFoe(hit("hp", 0.1)),
			100,
		],
		["both defences", { calm: 200 }, {}, onFoe(hit("defense", 20)), 60],
		["an element's advantage", {}, {}, strike(wood), 80],
		[
			"Water's advantage",
			{},
			{ primaryElement: PetElement.Fire },
			strike({ element: PetElement.Water }),
			80,
		],
		[
			"the advantage against a boss",
			{},
			{ pets: [{}], isUber: true },
			strike(wood),
			60,
		],
		[
			"past a raised defence",
			{},
			{ effects: [times("balance", 2)] },
			strike({ ignoreBonusDefenses: true }),
			40,
		],
		[
			"stacks, then the base value",
			carrying([Effect.girlboss, 3]),
			{},
			strike({
				multiplier: {
					target: SkillTarget.caster,
					effectId: Effect.girlboss,
					baseValue: 5,
				},
			}),
			130,
		],
		[
			"a crit with two Polish",
			carrying([Effect.polish, 2]),
			{},
			strike(crit),
			112,
		],
		[
			"no crit from an effect",
			{},
			{},
			strike({ ...crit, from: { effectId: Effect.rust } }),
			40,
		],
		["two Lusts, each rounded up", lust, lust, strike(), 45],
		[
			"coffee, then espresso",
			holding(TrinketId.icedCoffee),
			holding(TrinketId.espressoShot),
			strike(),
			72,
		],
		[
			"the dumbbell in place of a crit",
			holding(TrinketId.softDumbbell),
			{},
			strike(crit),
			48,
		],
		[
			"mittens stop both",
			holding(TrinketId.softDumbbell),
			holding(TrinketId.fuzzyMittens),
			strike(crit),
			40,
		],
		[
			"the pillow halts a crit at half",
			{ strength: 1000 },
			holding(TrinketId.fluffyPillow),
			strike(crit),
			500,
		],
		["nothing against Immune", {}, carrying([Effect.immune]), strike(crit), 0],
		[
			"no heal at 12 Deepening Madness",
			{ strength: 1 },
			carrying([Effect.deepeningMadness, 12]),
			strike(),
			40,
		],
	])("%s", (_, mine, theirs, step, dmg) => {
		const battle = startBattle(mine, theirs);
		battle.resolve(step);
		expect(1000 - battle.foe.state.hp).toBe(dmg);
	});
});

describe("what a hit sets off", () => {
	test("comes in its fixed order, before the move's next step", () => {
		const battle = startBattle(
			{
				pets: [
					{
						speciesId: SpeciesId.Anxious,
						hp: 500,
						...carrying([Effect.pyromania, 2], [Effect.polish, 1]),
					},
				],
				trinkets: [TrinketId.mechanicalPencil, TrinketId.stressBall],
			},
			{ speciesId: SpeciesId.Pain, ...carrying([Effect.spikedShell]) },
		);
		const displays = battle.resolve(
			strike({ ...crit, healOnCrit: 0.1, lifesteal: 0.5, ignite: 1 }),
			onFoe(times("calm", 0.5)),
		);
		expect(told(displays)).toEqual([
			"enemy -96!",
			"me +100 HP",
			"me +48 HP",
			"enemy Ignite",
			"me +10 HP",
			"me Restless Energy",
			"me Speed+",
			"me -32",
			"enemy Kinetic Fuel",
			"enemy Focus+",
			"enemy Strength+",
			"enemy Ignite detonates",
			"enemy -96",
			"enemy Ignite",
			"me Strength+",
			"me Focus+",
			"enemy Calm-",
		]);
		expect(stacksOf(battle.foe, Effect.ignite)).toBe(26);
		expect(findEffect(battle.me, Effect.polish)).toBeUndefined();
	});

	test.each([
		["Spiked Shell", carrying([Effect.spikedShell]), 32],
		["Crystals", carrying([Effect.crystals, 5]), 50],
		["Stone Mirror", carrying([Effect.stoneMirror]), 80],
	])("%s hurts a pet that strikes back, not its bearer", (_, mine, dmg) => {
		const battle = startBattle(mine, carrying([Effect.jitters]));
		expect(told(battle.resolve(strike())).slice(0, 3)).toEqual([
			"enemy -40",
			"me -80",
			`enemy -${dmg}`,
		]);
	});

	test("Reflection returns a mental hit by the attacker's own numbers, while its bearer stands", () => {
		const answer = (field: "focus" | "strength", hp: number) =>
			told(
				startBattle(
					{ calm: 50 },
					{ hp, ...carrying([Effect.reflection]) },
				).resolve(onFoe(hit(field, 20))),
			);
		expect(answer("focus", 100)).toEqual(["enemy -40", "me -80"]);
		expect(answer("focus", 40)).toEqual(["enemy -40"]);
		expect(answer("strength", 100)).toEqual(["enemy -40"]);
	});

	test("Fragments hit with the attacker's strength, once a stack", () => {
		const battle = startBattle(
			{ strength: 200 },
			carrying([Effect.fragments, 3]),
		);
		expect(told(battle.resolve(strike()))).toEqual(["enemy -80", "enemy -24"]);
	});

	test.each([
		[undefined, true, 3],
		[true, false, 4],
	])(
		"Brambles upgraded %s, hit by a move upgraded %s, give %i fragments",
		(own, upgraded, count) => {
			const brambles = effect(Effect.brambles, { value: 1, upgraded: own });
			const battle = startBattle({}, { effects: [brambles] });
			battle.turn({ skillId: SkillId.SkevStrike, upgraded });
			expect(stacksOf(battle.me, Effect.fragments)).toBe(count);
		},
	);

	test("a defeat fires its passive once, and later steps spare the fallen", () => {
		const battle = startBattle({}, { speciesId: SpeciesId.Wrath, hp: 10 });
		expect(told(battle.resolve(strike(), strike()))).toEqual([
			"enemy -40",
			"enemy Blazing Farewell",
			"me -100",
		]);
	});

	test("a passive that fails its chance shows no banner", () => {
		const battle = startBattle({ speciesId: SpeciesId.Gluttony });
		expect(told(battle.resolve(strike()))).toEqual(["enemy -40"]);
	});

	test("two pets that strike back stop after 100 steps", () => {
		const jittery = { strength: 1, ...carrying([Effect.jitters]) };
		const battle = startBattle(jittery, jittery);
		battle.resolve(strike());
		expect(battle.hp).toEqual([950, 950]);
	});
});

describe("effects", () => {
	test("put on again, one stacks or is replaced, and keeps its first damage", () => {
		const battle = startBattle();
		const again = (more: Parameters<typeof effect>[1]) => {
			battle.resolve(onFoe(effect(Effect.dissolve, more)));
			return findEffect(battle.foe, Effect.dissolve);
		};
		again({ value: 3, unmitigatedBaseValue: 5, unmitigatedField: "focus" });
		expect(
			again({ value: 2, duration: 2, upgraded: true, unmitigatedBaseValue: 9 }),
		).toMatchObject({ value: 5, duration: 2, unmitigatedValue: 1000 });
		expect(again({ value: 1, nonStackable: true })?.value).toBe(1);
		expect(again({})?.upgraded).toBeUndefined();
	});

	test("a fifth Chill freezes, takes a tenth and leaves one", () => {
		const battle = startBattle({}, carrying([Effect.chill, 3]));
		const displays = battle.resolve(onFoe(effect(Effect.chill, { value: 2 })));
		expect(told(displays)).toEqual([
			"enemy Chill",
			"enemy -100",
			"enemy Frozen",
		]);
		expect(stacksOf(battle.foe, Effect.chill)).toBe(1);
	});

	test("Brush Off stops named debuffs only", () => {
		const battle = startBattle({}, { speciesId: SpeciesId.Apathy });
		vi.spyOn(Math, "random").mockReturnValue(0.2);
		const displays = battle.resolve(
			onFoe(effect(Effect.rust)),
			onFoe(effect(Effect.jitters)),
			onFoe(times("speed", 0.5)),
		);
		expect(told(displays)).toEqual([
			"enemy Brush Off",
			"enemy Jitters",
			"enemy Speed-",
		]);
	});

	test("stacks are spent after the repeats that they count, and Matcha adds one", () => {
		const battle = startBattle(
			holding(TrinketId.matchaLatte),
			carrying([Effect.chill, 2]),
		);
		const count = {
			target: SkillTarget.other,
			effectId: Effect.chill,
			consumeStacks: true,
		};
		battle.resolve(
			onFoe({ type: "duplicate", count, change: hit("flat-hp", 10) }),
		);
		expect([battle.foe.state.hp, battle.foe.effects]).toEqual([970, []]);
	});

	test("Firecracker sets off what is left of a fire twice, doubled by five Molten Fury", () => {
		const battle = startBattle();
		const displays = battle.resolve(
			onSelf(effect(Effect.moltenFury, { value: 5 })),
			onFoe(effect(Effect.ignite, { value: 10, duration: 3 })),
			onFoe({ type: "Firecracker" }),
			onFoe({ type: "Firecracker" }),
		);
		expect(told(displays)).toEqual([
			"me Strength+",
			"me Focus+",
			"enemy Ignite",
			"enemy -40",
			"enemy -40",
		]);
	});

	test("a display keeps the effects as they were", () => {
		const crystal = onFoe(effect(Effect.crystals, { value: 1 }));
		const [first] = startBattle().resolve(crystal, crystal);
		expect(first?.effectsUpdate?.[0]?.effects).toMatchObject([{ value: 1 }]);
	});
});

test.each([
	[
		"stops at the total, and shows all of it",
		{ hp: 990 },
		{},
		["me +100 HP"],
		1000,
	],
	[
		"is halved by Rust",
		{ hp: 500, ...carrying([Effect.rust]) },
		{},
		["me +50 HP"],
		550,
	],
	[
		"is reversed whole by Toxify",
		carrying([Effect.rust], [Effect.toxify]),
		{},
		["me -100"],
		900,
	],
	[
		"is banned by either side's Macchiato",
		{ hp: 500 },
		holding(TrinketId.macchiato),
		[],
		500,
	],
	[
		"lights the Salt lamp",
		holding(TrinketId.saltLamp),
		{},
		["me +100 HP", "enemy -100"],
		1000,
	],
])("a heal %s", (_, mine, theirs, story, hp) => {
	const battle = startBattle(mine, theirs);
	expect(told(battle.resolve(onSelf(heal(0.1))))).toEqual(story);
	expect(battle.me.state.hp).toBe(hp);
});
