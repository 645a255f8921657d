import { beforeEach, expect, test, vi } from "vitest";
import { TrinketId } from "#/data/battleIds";
import { PetElement } from "#/data/elements";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { type Fighter, startBattle } from "#/testing/battle";
import { castBattleSkill } from "../engine/cast";
import { DisplayType } from "../engine/displayRecords";
import { getOppSequence } from "../engine/opponent";
import { addEffect } from "../engine/petEffects";
import type { BattlePet } from "../engine/records";
import { skillMap, skills } from "./registry";
import { baseDmgToUpgradedDmg, displayDmg } from "./skill";
import { stacks } from "./skillWords";

// No crit but a sure one, and no rider of 50% or less.
beforeEach(() => void vi.spyOn(Math, "random").mockReturnValue(0.5));

type Name = keyof typeof SkillId;
type Held = Partial<Record<keyof typeof NamedEffectId, number>>;

const holding = (held: Held): Fighter => ({
	effects: Object.entries(held).map(([name, value]) =>
		stacks(NamedEffectId[name as keyof Held], value),
	),
});

const heldBy = (pet: BattlePet): Held =>
	Object.fromEntries(
		pet.effects.flatMap((effect) =>
			effect.type === "named-effect"
				? [[NamedEffectId[effect.effectId], effect.value]]
				: [],
		),
	);

/** Casts alone, without the turn around them, on a foe against whom the move has no boost. */
function duel(name: Name, mine: Fighter = {}, theirs: Fighter = {}) {
	const skillId = SkillId[name];
	const primaryElement = skillMap[skillId].element ?? PetElement.Earth;
	const { effects = [], ...caster } = mine;
	const battle = startBattle(caster, { primaryElement, ...theirs });
	// After the first upkeep, at which Molten Fury would grow.
	for (const effect of effects) addEffect(battle.me, effect);
	/** The value of each hit on the foe, as "20 40!": a crit has the mark. */
	const cast = (upgraded = false) =>
		castBattleSkill({
			move: { skillId, upgraded },
			state: battle.state,
			casterIdx: 0,
			playerIdsWhoHaveCast: new Set(),
		})
			.flatMap((record) => {
				if ("state" in record || record.playerId === "me") return [];
				const { display } = record;
				if (display.type !== DisplayType.dmg) return [];
				return display.crit
					? `${Math.floor(display.dmg / 4)}!`
					: `${Math.floor(display.dmg / 2)}`;
			})
			.join(" ");
	return { battle, cast };
}

/** What a move needs to deal the single hit of its card; the others need nothing. */
const needs: Partial<Record<Name, [Fighter, Fighter]>> = {
	CrystalBeam: [holding({ crystals: 1 }), {}],
	CrystalSmash: [holding({ crystals: 1 }), {}],
	Supernova: [holding({ moltenFury: 1 }), {}],
	BigDream: [holding({ bigDream: 2 }), {}],
	FragmentBurst: [{}, holding({ fragments: 1 })],
	Snowpocalypse: [{}, holding({ chill: 1 })],
	IceShatter: [{}, holding({ frozen: 1 })],
	PrimalCharge: [{}, { hp: 700 }],
};

test("a move that hits at once hits for the power on its card, plain and upgraded", () => {
	const hitters = skills.filter(
		({ baseDmg, ability }) =>
			baseDmg && JSON.stringify(ability).includes('"dmg"'),
	);
	expect(hitters.length).toBeGreaterThan(60);
	for (const { id, baseDmg = 0, upgradedBaseDmg } of hitters) {
		const name = SkillId[id] as Name;
		const powers = [false, true].map((upgraded) => {
			const hits = duel(name, ...(needs[name] ?? [])).cast(upgraded);
			return displayDmg(Number.parseInt(hits, 10));
		});
		const printed = [baseDmg, upgradedBaseDmg ?? baseDmgToUpgradedDmg(baseDmg)];
		expect(powers, name).toEqual(printed.map(displayDmg));
	}
});

test.each<[Name, Fighter, Fighter, string, string]>([
	["ColdShoulder", {}, {}, "16", "22"],
	["FlamesOfFury", {}, {}, "20", "22"],
	["QuakingRetribution", { hp: 200 }, {}, "12", "60"],
	["UnwaveringFlame", { hp: 250 }, {}, "20", "20!"],
	["Devour", {}, { hp: 300 }, "20", "200"],
	["FranticLunge", {}, { hp: 500 }, "20", "24"],
	["FranticLunge", {}, { hp: 499 }, "40", "48"],
	["PrimalCharge", {}, { hp: 750 }, "36", "43"],
	["WreckingBall", {}, {}, "16!", "19!"],
	["WreckingBall", {}, { hp: 999 }, "16", "19"],
	["SmoothSwipe", { chanceToCrit: 100 }, {}, "10", "14"],
	["IronClaw", {}, holding({ rust: 1 }), "20!", "24!"],
	["LaserPrecision", {}, holding({ rust: 1 }), "52", "62"],
	// Erosion also takes a quarter of the foe's balance.
	["Landslide", {}, holding({ eroded: 1 }), "48", "57"],
	["ColdSnap", {}, holding({ drenched: 1 }), "40", "48"],
	["IceShatter", {}, {}, "", ""],
	["Snowpocalypse", {}, holding({ chill: 3 }), "20 20 20", "24 24 24"],
	["Snowpocalypse", {}, {}, "", ""],
	["LeafVolley", {}, {}, "7 7 7 7", "7 7 7 7 7"],
	["LogThump", {}, holding({ entangled: 1 }), "20 20", "24 24"],
	["TreeTrunkSmash", {}, holding({ entangled: 1 }), "36", "43"],
	// The second hit is that of the fragment.
	[
		"TreeTrunkSmash",
		{},
		holding({ entangled: 1, fragments: 1 }),
		"72 1",
		"86 1",
	],
	["FragmentBurst", {}, holding({ fragments: 4 }), "40", "48"],
])(
	"%s hits as its card says (case %#)",
	(name, mine, theirs, plain, upgraded) => {
		expect(duel(name, mine, theirs).cast()).toBe(plain);
		expect(duel(name, mine, theirs).cast(true)).toBe(upgraded);
	},
);

test.each<[Name, boolean, string[]]>([
	["Girlboss", false, ["22", "33", "44"]],
	["Girlboss", true, ["22", "35", "48"]],
	["DeepeningMadness", true, ["20", "44", "68"]],
	["VolcanicOutburst", false, ["20", "52", "20", "52"]],
	["VolcanicOutburst", true, ["20", "66", "20"]],
	["BigDream", false, ["", "", "100", "", "", "100"]],
])("%s, upgraded %s, builds up over its casts", (name, upgraded, hits) => {
	const { cast } = duel(name);
	expect(hits.map(() => cast(upgraded))).toEqual(hits);
});

test.each<[Name, Held, string, Held]>([
	["CrystalSmash", { crystals: 7 }, "55", { crystals: 2 }],
	["CrystalSmash", { crystals: 5 }, "55", {}],
	["CrystalSmash", { crystals: 3 }, "33", {}],
	["CrystalSmash", {}, "", {}],
	["CrystalBeam", { crystals: 7 }, "28", { crystals: 7 }],
	["HardCrust", { crystals: 4 }, "", { crystals: 8 }],
	["Temper", {}, "", { polish: 2 }],
	["Temper", { polish: 3 }, "", { polish: 6 }],
	["Supernova", { moltenFury: 3 }, "60", {}],
	["FlamesOfFury", {}, "20", {}],
])("%s with %j hits for '%s' and leaves %j", (name, before, hits, after) => {
	const { battle, cast } = duel(name, holding(before));
	expect(cast()).toBe(hits);
	expect(heldBy(battle.me)).toEqual(after);
});

test("Crystal Smash never shows a pet with fewer than no crystals", () => {
	const shown = [0, 3, 7].map((crystals) =>
		startBattle(crystals ? holding({ crystals }) : {})
			.turn(SkillId.CrystalSmash)
			.flatMap(
				(record) => ("effectsUpdate" in record && record.effectsUpdate) || [],
			)
			.map(({ effects }) => effects.map((effect) => effect.value)),
	);
	expect(shown).toEqual([[], [[]], [[2]]]);
});

test.each<[Name, Fighter, Fighter, number, number]>([
	["Mineralize", holding({ crystals: 4 }), {}, 300, 340],
	["Cauterize", holding({ moltenFury: 2 }), {}, 300, 340],
	["FlameGobble", {}, holding({ ignite: 5 }), 300, 400],
	["HydroGulp", {}, {}, 100, 100],
	["ReturnToTheForest", {}, { hp: 10 }, 300, 400],
	["VitalitySap", {}, {}, 128, 134],
	["SelfSabotage", {}, {}, 50, 50],
	["Supernova", {}, {}, 0, 0],
	["UnbridledRage", {}, {}, 1, 1],
])(
	"%s takes a caster from 100 hp to where its card says",
	(name, mine, theirs, ...hp) => {
		const after = [false, true].map((upgraded) => {
			const { battle, cast } = duel(name, { hp: 100, ...mine }, theirs);
			cast(upgraded);
			return battle.me.state.hp;
		});
		expect(after).toEqual(hp);
	},
);

test.each<[Name, Fighter, Fighter, number]>([
	["NervesOfSteel", {}, {}, 140],
	["NervesOfSteel", holding({ polish: 1 }), {}, 100],
	["Steamroll", {}, { hp: 10 }, 140],
	["Steamroll", {}, {}, 100],
	["Repurpose", {}, { hp: 10, balance: 70, calm: 70 }, 170],
	["Repurpose", {}, {}, 100],
])(
	"%s raises balance and calm only when it should (case %#)",
	(name, mine, theirs, to) => {
		const { battle, cast } = duel(name, mine, theirs);
		cast();
		expect(battle.me.state).toMatchObject({ balance: to, calm: to });
	},
);

test("a move of one hit lands no second when the first changes what it asks for", () => {
	// Low enough for Gluttony to erode, too high for a crit.
	vi.spyOn(Math, "random").mockReturnValue(0.1);
	expect(duel("Landslide", { speciesId: SpeciesId.Gluttony }).cast()).toBe(
		"24",
	);
	expect(duel("TreeTrunkSmash", holding({ briarSeed: 1 })).cast()).toBe("18");

	// She is healed by each hit.
	const hitOnCringy = (name: Name, hp: number) => {
		const { battle, cast } = duel(name, {}, { hp });
		battle.state.players[1].trinkets.push(TrinketId.cringy);
		return cast();
	};
	expect(hitOnCringy("PrimalCharge", 700)).toBe("18");
	expect(hitOnCringy("WreckingBall", 980)).toBe("16");
});

test("a threshold is read after the move's own hit", () => {
	const after = (hp: number) => {
		const { battle, cast } = duel("Excavation", {}, { hp });
		cast();
		return Object.keys(heldBy(battle.foe));
	};
	expect(after(790)).toEqual([]);
	expect(after(789)).toEqual(["eroded"]);
});

test.each<[Name, number[]]>([
	["Isolate", [30, 30, 30, 0, 0, 0, 0]],
	["WatermelonSeed", [0, 0, 80, 0, 0, 0, 0]],
	["LatentMisery", [0, 0, 0, 58, 58, 58, 0]],
])("%s hurts in the turns that its card names", (name, losses) => {
	const { battle } = duel(name);
	const lost = losses.map((_, turn) => {
		const before = battle.foe.state.hp;
		battle.turn(turn === 0 ? SkillId[name] : undefined);
		return before - battle.foe.state.hp;
	});
	expect(lost).toEqual(losses);
});

test("the opponent never picks a move that needs a pet to swap in", () => {
	for (const swap of [
		SkillId.PassTheTorch,
		SkillId.PartingBlow,
		SkillId.DingDong,
	]) {
		const { state } = startBattle({}, { hp: 1, moves: [SkillId.Poke, swap] });
		expect(getOppSequence(state)).toEqual([{ skillId: SkillId.Poke }]);
	}
});
