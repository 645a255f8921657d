/*
 * Volo, about thirty, photographs the park at night and wants things so badly
 * that they have stopped saying so. They are after one picture, of a white
 * moth, and after a word with the baker whose light comes on at four. Wanting
 * hurts, and they go on.
 *
 * Voice: fragments of one to four words, like captions. Dry. Never a word to
 * spare, so that one whole sentence is an event.
 *
 * Look: slim and upright, pale, a sharp plum-colored bob over one eye, a long
 * black coat with a high collar, a ruby earring, a camera on a strap. Stage 2
 * adds a rose in the buttonhole, 3 a lantern, 4 a bandaged hand and a sealed
 * letter, 5 a white moth on the shoulder and a baguette under the arm. As a
 * foe: the collar up to the nose, one narrowed eye, the camera raised.
 */

import { PetElement, Rarity } from "#/data/elements";
import { BgId } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import { plovanMessage } from "#/i18n/messages";
import { answersSnacks, respectsAHaul } from "./responses";
import { defineStage, type SharedPetDna } from "./stage";

export const sharedNoodlesDna: SharedPetDna = {
	name: "Noodles",
	speciesId: SpeciesId.Lust,
	isVivid: true,
	variant: Vivid.Tartarean,
	neckItemId: ItemId["Ruby collar"],
	sizeDeviation: 200,
	intensity: 32,
	clarity: 32,
	stability: 40,
};

export const sharedSwagDna: SharedPetDna = {
	name: "Swag",
	speciesId: SpeciesId.Curious,
	isVivid: false,
	headItemId: ItemId["Royal dragon crown"],
	neckItemId: ItemId["Red ribbon scarf"],
	sizeDeviation: 120,
};

export const sharedBagelDna: SharedPetDna = {
	name: "Bagel",
	speciesId: SpeciesId.Pain,
	isVivid: true,
	variant: Vivid.Stygian,
	headItemId: ItemId["Amanita mushroom"],
	neckItemId: ItemId["Red snowflake scarf"],
	sizeDeviation: 150,
};

export const Volo1Challenger = defineStage({
	name: "Volo",
	stage: 1,
	desc: "Volo comes to the park at dusk with a camera and looks at things until they get uncomfortable. Nobody has seen the pictures.",
	action: "You. Interesting. Hold still.",
	statements: ["Hm. Again.", "Lost. Good light, though.", "Blinked. Pity."],
	bg: BgId.SomethingParkSouth,
	elements: [PetElement.Wood, PetElement.Metal],
	emotions: [SpeciesId.Curious, SpeciesId.Lust],
	levelRange: [13, 14],
	team: [
		{ dna: sharedSwagDna, stage: 2, level: 14, moves: [SkillId.TendrilSlap] },
		{
			dna: sharedNoodlesDna,
			stage: 1,
			level: 15,
			moves: [SkillId.DeepeningMadness, SkillId.AlloyBurst],
		},
	],
});

export const Volo2Challenger = defineStage({
	name: "Volo",
	stage: 2,
	desc: "There is a white moth that flies one week in the year. Volo has waited six years for it, in a spot that happens to face the bakery.",
	action: "Back. Good. Was bored.",
	statements: [
		"Want it. Can't have it. Tuesday.",
		"The bakery? Coincidence. Six years running.",
		"Close. Always close.",
	],
	bg: BgId.SomethingParkSouth,
	elements: [PetElement.Wood],
	emotions: [SpeciesId.Curious, SpeciesId.Lust],
	levelRange: [29, 30],
	team: [
		{
			dna: sharedNoodlesDna,
			stage: 2,
			level: 29,
			moves: [
				SkillId.DeepeningMadness,
				SkillId.WreckingBall,
				SkillId.NervesOfSteel,
			],
		},
		{
			dna: sharedSwagDna,
			stage: 2,
			level: 31,
			moves: [SkillId.GrowthSpurt, SkillId.JungleRush],
		},
	],
});

export const Volo3Challenger = defineStage({
	name: "Volo",
	stage: 3,
	desc: "The baker waved. Volo has spent nine days in the darkroom, working out what was meant.",
	action: "Need distraction. Urgently. You'll do.",
	statements: [
		"A wave. Whole hand. Unclear.",
		"Heart: loud. Unprofessional.",
		'Bought bread. Said "bread." Left.',
	],
	bg: BgId.SomethingParkSouthIII,
	elements: [PetElement.Wood],
	emotions: [SpeciesId.Curious, SpeciesId.Lust],
	levelRange: [45, 46],
	previewOffset: 50,
	team: [
		{
			dna: sharedNoodlesDna,
			stage: 3,
			level: 46,
			moves: [
				SkillId.DeepeningMadness,
				SkillId.WreckingBall,
				SkillId.NervesOfSteel,
				SkillId.Steamroll,
			],
		},
		{
			dna: sharedSwagDna,
			stage: 2,
			level: 45,
			moves: [
				SkillId.GrowthSpurt,
				SkillId.JungleRush,
				SkillId.ReturnToTheForest,
			],
		},
	],
});

export const Volo4Challenger = defineStage({
	name: "Volo",
	stage: 4,
	desc: "The moth came at last. Volo reached for it too fast, fell through a rosebush, and has written the baker a letter with the other hand.",
	action: "Hurts. Came anyway. Begin.",
	statements: [
		"Ouch.",
		"Grabbed. Lost it. Lesson, probably.",
		"Tried not wanting. Worse.",
		"Letter: thirty drafts. Four words.",
		"Named the pain Bagel. No reason.",
	],
	bg: BgId.SomethingParkSouthIII,
	elements: [PetElement.Wood],
	emotions: [SpeciesId.Curious, SpeciesId.Pain, SpeciesId.Lust],
	levelRange: [61, 62],
	previewOffset: 70,
	team: [
		{
			dna: sharedNoodlesDna,
			stage: 4,
			level: 63,
			moves: [
				SkillId.DeepeningMadness,
				SkillId.WreckingBall,
				SkillId.Sharpen,
				SkillId.MendingStrike,
			],
		},
		{
			dna: sharedBagelDna,
			stage: 1,
			level: 63,
			moves: [
				SkillId.Supernova,
				SkillId.MoltenFury,
				SkillId.HotPotato,
				SkillId.Downpour,
			],
		},
		{
			dna: sharedSwagDna,
			stage: 2,
			level: 61,
			moves: [SkillId.GrowthSpurt, SkillId.JungleRush, SkillId.Entangle],
		},
	],
});

export const Volo5Challenger = defineStage({
	name: "Volo",
	stage: 5,
	desc: "Volo put the camera down to hold a warm loaf, and the moth landed on their sleeve. There is no picture. There is breakfast on Thursday.",
	action: "News. Good, even. Come.",
	statements: [
		"No photo. Saw it, though.",
		"Asked. Out loud. Survived.",
		"I wanted to tell you that I have really enjoyed all of this. There. Exhausting.",
	],
	bg: BgId.SomethingParkSouthII,
	elements: [PetElement.Metal],
	emotions: [SpeciesId.Lust, SpeciesId.Curious, SpeciesId.Pain],
	levelRange: [77, 78],
	previewOffset: 150,
	team: [
		{
			dna: sharedNoodlesDna,
			stage: 5,
			level: 79,
			moves: [
				SkillId.DeepeningMadness,
				SkillId.NervesOfSteel,
				SkillId.SmoothSwipe,
			],
		},
		{
			dna: sharedSwagDna,
			stage: 2,
			level: 78,
			moves: [
				SkillId.Splinter,
				SkillId.LeafVolley,
				SkillId.BriarSeed,
				SkillId.Brambles,
			],
		},
		{
			dna: sharedBagelDna,
			stage: 2,
			level: 79,
			moves: [
				SkillId.Downpour,
				SkillId.HydroGulp,
				SkillId.DragonBreath,
				SkillId.FlameGobble,
			],
		},
	],
});

export const VoloTakingResponse = respectsAHaul(
	plovanMessage("data:feast_b8bfdde9ef", "Feast."),
	"...",
);

export const VoloFoodResponse = answersSnacks([
	{
		thrown: true,
		contrary: true,
		sometimes: true,
		points: -2,
		lines: [
			plovanMessage(
				"data:you_unexpected_stings_3f27511ac1",
				"You? Unexpected. Stings.",
			),
		],
	},
	{
		thrown: true,
		points: [0, -1, 1],
		lines: [plovanMessage("data:hm_airborne_7991ce796d", "Hm. Airborne.")],
	},
	{
		item: ItemId["Kaisen Donburi"],
		points: 20,
		lines: [
			plovanMessage(
				"data:kaisen_donburi_wanted_this_never_c4064b50a3",
				"Kaisen donburi. Wanted this. Never said. How?",
			),
		],
	},
	{
		item: ItemId["New York pizza"],
		points: 10,
		lines: [
			plovanMessage(
				"data:pizza_folds_honest_design_268e58c246",
				"Pizza. Folds. Honest design.",
			),
		],
	},
	{
		item: ItemId["Beat up styrofoam cup"],
		points: 1,
		lines: [
			plovanMessage(
				"data:cup_empty_dented_derivative_6bcfd039a6",
				"Cup. Empty. Dented. Derivative.",
			),
		],
	},
	{
		contrary: true,
		sometimes: true,
		points: 1,
		lines: [
			plovanMessage(
				"data:kindness_from_you_motive_fcecda2603",
				"Kindness. From you. Motive?",
			),
		],
	},
	{
		grades: [Rarity.legendary],
		points: 12,
		lines: [
			plovanMessage(
				"data:oh_speechless_more_so_57e9c0b29d",
				"Oh. Speechless. More so.",
			),
		],
	},
	{
		grades: [Rarity.epic],
		points: 7,
		lines: [
			plovanMessage(
				"data:beautiful_eating_it_anyway_68400a215c",
				"Beautiful. Eating it anyway.",
			),
		],
	},
	{
		grades: [Rarity.basic],
		points: 1,
		lines: [plovanMessage("data:plain_works_e16d04c2dd", "Plain. Works.")],
	},
	{
		points: 1,
		lines: [
			plovanMessage("data:edible_touched_adb20f89cf", "Edible. Touched."),
		],
	},
]);
