import type { BattleEffect } from "#/data/battleEffect";
import { BossId, TrinketId } from "#/data/battleIds";
import { genWildPet } from "#/data/genWildPet";
import { ItemId } from "#/data/itemIds";
import { NamedEffectId } from "#/data/namedEffectIds";
import type { Pet } from "#/data/pet";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import { effect, times } from "./abilities/stepWords";

/** Screens show the texts of `getBossName` and `getBossDescription`. */
export interface Boss {
	id: BossId;
	name: string;
	description: string;
	/** The first one stands for the boss. Their ids are new at each start of the app. */
	readonly pets: Pet[];
	/** Each of its pets starts with these. */
	effects: BattleEffect[];
	trinkets: TrinketId[];
	playerEffects: BattleEffect[];
	playerTrinkets: TrinketId[];
}

/** What a boss shares with its Mega form. The name seeds all that is left to chance. */
type Look = Pick<
	Pet,
	"name" | "speciesId" | "variant" | "sizeDeviation" | "headItemId"
>;

const brecht: Look = {
	name: "Brecht",
	speciesId: SpeciesId.Sloth,
	variant: Vivid.Tectonic,
	sizeDeviation: 150,
};
const jeff: Look = {
	name: "Jeff",
	speciesId: SpeciesId.Spite,
	variant: Vivid.Austere,
	sizeDeviation: 100,
	headItemId: ItemId["Backwards cap"],
};
const cringy: Look = {
	name: "Cringy",
	speciesId: SpeciesId.Cringe,
	variant: Vivid.Succulent,
	sizeDeviation: 150,
	headItemId: ItemId["Felt fedora"],
};
const chunky: Look = {
	name: "Chunky",
	speciesId: SpeciesId.Salty,
	variant: Vivid.Fictile,
	sizeDeviation: 200,
	headItemId: ItemId["Cowboy hat"],
};
const deter: Look = {
	name: "Deter",
	speciesId: SpeciesId.Determination,
	variant: Vivid.Incendiary,
	sizeDeviation: 150,
};
const booper: Look = {
	name: "Booper",
	speciesId: SpeciesId.Wonder,
	variant: Vivid.Protean,
	sizeDeviation: 175,
	headItemId: ItemId["Witch hat 2022"],
};
const tent: Look = {
	name: "Tent",
	speciesId: SpeciesId.Sonder,
	variant: Vivid.Resolute,
	sizeDeviation: 150,
};

interface Member {
	look: Look;
	skillIds: SkillId[];
}

const zoo: Member[] = [
	{
		look: {
			name: "Flapper",
			speciesId: SpeciesId.Panic,
			variant: Vivid.Infernal,
			sizeDeviation: 100,
		},
		skillIds: [SkillId.GoingNuclear],
	},
	{
		look: {
			name: "Flopper",
			speciesId: SpeciesId.Merry,
			variant: Vivid.Euphoric,
			sizeDeviation: 100,
		},
		skillIds: [
			SkillId.FragmentBurst,
			SkillId.Splinter,
			SkillId.Germinate,
			SkillId.ReturnToTheForest,
		],
	},
	{
		look: {
			name: "Stomper",
			speciesId: SpeciesId.Grumpy,
			variant: Vivid.Pestilent,
			sizeDeviation: 200,
		},
		skillIds: [
			SkillId.Geosquash,
			SkillId.PrimalCharge,
			SkillId.QuakingRetribution,
			SkillId.Repurpose,
		],
	},
];

interface BossRow
	extends Pick<Boss, "id" | "name" | "description">,
		Partial<Pick<Boss, "effects" | "trinkets">> {
	level: number;
	stage: number;
	/** Every Mega form has them anyway. */
	hasPerfectTraits?: boolean;
	team: Member[];
}

const perfectTraits = { intensity: 62, clarity: 62, stability: 62 };

function petOf(
	{ id, level, stage, hasPerfectTraits }: BossRow,
	{ look, skillIds }: Member,
): Pet {
	const isMega = id >= BossId.MegaBrecht;
	return genWildPet(
		{
			...look,
			...((hasPerfectTraits || isMega) && perfectTraits),
			name: isMega ? `Mega ${look.name}` : look.name,
			isVivid: true,
			level,
			stage,
			moves: skillIds.map((skillId) => ({
				skillId,
				upgraded: isMega,
				...(isMega && { golden: true }),
			})),
		},
		look.name,
	);
}

function bossOf(row: BossRow): Boss {
	const { id, name, description, effects = [], trinkets = [], team } = row;
	let pets: Pet[] | undefined;
	return {
		id,
		name,
		description,
		// The generator reads a store, so it can't run while the module loads.
		get pets() {
			pets ??= team.map((member) => petOf(row, member));
			return pets;
		},
		effects,
		trinkets,
		playerEffects: [],
		playerTrinkets: [],
	};
}

const rows: BossRow[] = [
	{
		id: BossId.Brecht,
		name: "Brecht",
		description: "Brecht.",
		level: 30,
		stage: 2,
		team: [
			{
				look: brecht,
				skillIds: [
					SkillId.ImminentShockwave,
					SkillId.QuakingRetribution,
					SkillId.Repurpose,
					SkillId.LethargicWhack,
				],
			},
		],
		trinkets: [TrinketId.brecht],
	},
	{
		id: BossId.Jeff,
		name: "Jeff",
		description: "The fiesty Spite.",
		level: 40,
		stage: 3,
		team: [
			{
				look: jeff,
				skillIds: [SkillId.Backstab, SkillId.AlloyBurst, SkillId.SteelWhirl],
			},
		],
		effects: [times("strength", 2.78), times("focus", 2.78)],
		trinkets: [TrinketId.jeff],
	},
	{
		id: BossId.Cringy,
		name: "Cringy",
		description: "The annoying Cringe.",
		level: 50,
		stage: 3,
		hasPerfectTraits: true,
		team: [
			{
				look: cringy,
				skillIds: [
					SkillId.WatermelonSeed,
					SkillId.Brambles,
					SkillId.LogThump,
					SkillId.TendrilSlap,
				],
			},
		],
		trinkets: [TrinketId.cringy],
	},
	{
		id: BossId.Chunky,
		name: "Chunky",
		description: "The bulky Salty.",
		level: 60,
		stage: 2,
		hasPerfectTraits: true,
		team: [
			{
				look: chunky,
				skillIds: [
					SkillId.HardCrust,
					SkillId.Erode,
					SkillId.Landslide,
					SkillId.Geosquash,
				],
			},
		],
		effects: [effect(NamedEffectId.crystals, { value: 40 })],
	},
	{
		id: BossId.Deter,
		name: "Deter",
		description: "The resilient Determination.",
		level: 70,
		stage: 3,
		team: [
			{
				look: deter,
				skillIds: [
					SkillId.UnwaveringFlame,
					SkillId.DragonBreath,
					SkillId.MoltenFury,
					SkillId.FieryRampage,
				],
			},
		],
		trinkets: [TrinketId.deter],
	},
	{
		id: BossId.Booper,
		name: "Booper",
		description: "The imaginative Wonder.",
		level: 80,
		stage: 2,
		hasPerfectTraits: true,
		team: [{ look: booper, skillIds: [SkillId.BigDream] }],
		trinkets: [TrinketId.booper],
	},
	{
		id: BossId.Tent,
		name: "Tent",
		description: "The massive Sonder.",
		level: 90,
		stage: 3,
		hasPerfectTraits: true,
		team: [
			{
				look: tent,
				skillIds: [
					SkillId.Downpour,
					SkillId.IcyRapids,
					SkillId.Snowpocalypse,
					SkillId.IceBreath,
				],
			},
		],
		trinkets: [TrinketId.tent],
	},
	{
		id: BossId.Zoo,
		name: "The Zoo",
		description: "The loyal trio.",
		level: 100,
		stage: 3,
		team: zoo,
		trinkets: [TrinketId.zooA, TrinketId.zooB],
	},
	{
		id: BossId.MegaBrecht,
		name: "Mega Brecht",
		description: "Brecht.",
		level: 100,
		stage: 4,
		team: [
			{
				look: brecht,
				skillIds: [
					SkillId.ImminentShockwave,
					SkillId.QuakingRetribution,
					SkillId.Repurpose,
				],
			},
		],
		trinkets: [TrinketId.megaBrecht],
	},
	{
		id: BossId.MegaJeff,
		name: "Mega Jeff",
		description: "The fiesty Spite.",
		level: 100,
		stage: 5,
		team: [
			{
				look: jeff,
				skillIds: [
					SkillId.Backstab,
					SkillId.HydraulicPress,
					SkillId.WreckingBall,
					SkillId.AlloyBurst,
				],
			},
		],
		effects: [times("strength", 5), times("focus", 5)],
		trinkets: [TrinketId.jeff],
	},
	{
		id: BossId.MegaCringy,
		name: "Mega Cringy",
		description: "The annoying Cringe.",
		level: 100,
		stage: 5,
		team: [
			{
				look: cringy,
				skillIds: [
					SkillId.WatermelonSeed,
					SkillId.LogThump,
					SkillId.TendrilSlap,
					SkillId.ReturnToTheForest,
				],
			},
		],
		trinkets: [TrinketId.megaCringy],
	},
	{
		id: BossId.MegaChunky,
		name: "Mega Chunky",
		description: "The bulky Salty.",
		level: 100,
		stage: 4,
		team: [
			{
				look: chunky,
				skillIds: [
					SkillId.HardCrust,
					SkillId.Erode,
					SkillId.Landslide,
					SkillId.Geosquash,
				],
			},
		],
		effects: [effect(NamedEffectId.crystals, { value: 80 })],
	},
	{
		id: BossId.MegaDeter,
		name: "Mega Deter",
		description: "The resilient Determination.",
		level: 100,
		stage: 5,
		team: [
			{
				look: deter,
				skillIds: [
					SkillId.UnwaveringFlame,
					SkillId.DragonBreath,
					SkillId.MoltenFury,
					SkillId.FlameGobble,
				],
			},
		],
		trinkets: [TrinketId.megaDeter, TrinketId.fluffyPillow],
	},
	{
		id: BossId.MegaBooper,
		name: "Mega Booper",
		description: "The imaginative Wonder.",
		level: 100,
		stage: 4,
		team: [{ look: booper, skillIds: [SkillId.BigDream] }],
		effects: [times("speed", 1.1)],
		trinkets: [TrinketId.megaBooper],
	},
	{
		id: BossId.MegaTent,
		name: "Mega Tent",
		description: "The massive Sonder.",
		level: 100,
		stage: 5,
		team: [
			{
				look: { ...tent, sizeDeviation: 255 },
				skillIds: [
					SkillId.Downpour,
					SkillId.IceBreath,
					SkillId.Snowpocalypse,
					SkillId.IcyRapids,
				],
			},
		],
		trinkets: [TrinketId.megaTent],
	},
	{
		id: BossId.MegaZoo,
		name: "Mega Zoo",
		description: "The loyal trio.",
		level: 100,
		stage: 5,
		team: zoo,
		trinkets: [TrinketId.megaZooA, TrinketId.megaZooB],
	},
];

/** In the order in which they are met. */
export const bossList: readonly Boss[] = rows.map(bossOf);
