/*
 * Pecunia, in her late fifties, inherited so much that she has never had to do
 * anything, and so never has. She is grand, idle, and bored to the bone. When
 * her staff take a holiday she plants a leek, by accident at first, and it is
 * the first thing that ever needed her.
 *
 * Voice: calls herself "one" and everybody else "darling". Has people for that.
 * Meets ordinary life like an explorer. She says "I" once, at the very end.
 *
 * Look: plump and stately, rosy skin, a tower of silver hair, a long mustard-
 * gold gown with a white fur stole, pearls, half-shut eyes, one limp hand.
 * Stage 2 adds a parasol, 3 a little hand bell, 4 a lorgnette and muddy gloves,
 * 5 a straw hat, rubber boots and a leek held like a scepter. As a foe: nose in
 * the air, glaring over a spread fan.
 */

import { PetElement, Rarity } from "#/data/elements";
import { BgId } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import { plovanMessage } from "#/i18n/messages";
import { answersSnacks, wishesWell } from "./responses";
import { defineStage, type SharedPetDna } from "./stage";

/**
 * Dozer leads all five of Pecunia's teams, and his pet stage equals hers each time, from 1 to 5,
 * at levels 17, 33, 48, 65 and 81. He is not vivid, so there is no variant to name. The scores are
 * an even 32, as Trudy's are; Reina and Tooter leave theirs out. Since the first two teams consist
 * of him alone, an edit here changes those battles entirely.
 */
export const sharedDozerDna: SharedPetDna = {
	name: "Dozer",
	speciesId: SpeciesId.Sloth,
	isVivid: false,
	headItemId: ItemId["Golden halo"],
	neckItemId: ItemId["Diamond collar"],
	sizeDeviation: 204,
	intensity: 32,
	clarity: 32,
	stability: 32,
};

/**
 * Reina joins in stage 3 and stays to the end, at pet stages 3, 4 and 5. Her level is Dozer's in
 * each of those teams, 48, 65 and 81, though nothing ties the two numbers together, so raise both
 * if they are to stay even. Her size deviation of 225 is the largest among the pets of Hyphen,
 * Pandora and Pecunia.
 */
export const sharedReinaDna: SharedPetDna = {
	name: "Reina",
	speciesId: SpeciesId.Judgement,
	isVivid: true,
	variant: Vivid.Diaphanous,
	headItemId: ItemId["Icy tiara"],
	neckItemId: ItemId["Gold diamond necklace"],
	sizeDeviation: 225,
};

/**
 * Tooter comes last in the teams of stages 4 and 5, one pet stage behind the others, at 3 and then
 * 4. Both times the level is the bottom of the range, 63 and 79, and the four moves are the same.
 * Only Tooter is marked as upgraded from the first appearance on.
 */
export const sharedTooterDna: SharedPetDna = {
	name: "Tooter",
	speciesId: SpeciesId.Disdain,
	isVivid: false,
	headItemId: ItemId["Red horns"],
	neckItemId: ItemId["Gold diamond necklace"],
	sizeDeviation: 160,
};

/**
 * A team of one with a single move. Dozer stands at 17, one above the range of 15 to 16. One of
 * the statements tells him to wake up, so he has to stay on this team for it to make sense.
 * Pecunia is two rungs below Pandora on the ladder, and the range is four levels below Pandora's
 * 19 to 20.
 */
export const Pecunia1Challenger = defineStage({
	name: "Pecunia",
	stage: 1,
	desc: "Pecunia has been carried to the park for some air. She has not yet decided whether to breathe it herself.",
	action:
		"One hears you battle, darling. Do it over here, where one can see lying down.",
	statements: [
		"Has one lost? How novel. One usually has people for that.",
		"Dozer, darling, wake up. You've missed the part where you fight.",
		"One would applaud, but the other hand is all the way over there.",
	],
	bg: BgId.SomethingParkSouth,
	elements: [PetElement.Earth],
	emotions: [SpeciesId.Sloth],
	levelRange: [15, 16],
	team: [
		{ dna: sharedDozerDna, stage: 1, level: 17, moves: [SkillId.Crystallize] },
	],
});

/**
 * Still Dozer alone, so this stage grows through him: pet stage 2, level 33 against a range of 31
 * to 32, and two moves added to the Crystallize he had before. The range is 16 above that of stage
 * 1, the same step that separates each of Pecunia's stages from the next.
 */
export const Pecunia2Challenger = defineStage({
	name: "Pecunia",
	stage: 2,
	desc: "She has bought everything in the catalog, and then the catalog. It is still only ten in the morning.",
	action:
		"Do come and amuse one, darling. The afternoon simply refuses to end.",
	statements: [
		"One felt something just then. Is it a draft, or is one interested?",
		"What does one owe you for the defeat? Nothing? How sinister.",
		"One has nine houses, darling, and it is Tuesday in all of them.",
	],
	bg: BgId.SomethingParkSouth,
	elements: [PetElement.Earth],
	emotions: [SpeciesId.Sloth],
	levelRange: [31, 32],
	team: [
		{
			dna: sharedDozerDna,
			stage: 2,
			level: 33,
			moves: [SkillId.Crystallize, SkillId.Mineralize, SkillId.Grounding],
		},
	],
});

/**
 * Reina's first battle, and a statement quotes her opinion, so the line and her place on the team
 * go together. Both pets stand at 48, the top of the range; this is the one stage of Pecunia's in
 * which no pet is above it. Dozer reaches four moves by adding Geosquash, while Reina makes do
 * with three. The preview offset of 40 comes in here and is kept in stage 4.
 */
export const Pecunia3Challenger = defineStage({
	name: "Pecunia",
	stage: 3,
	desc: "Her entire staff has gone on vacation. Pecunia rang the bell for two days, and then met her kitchen.",
	action:
		"One has walked here, darling. With the legs. One expects a battle for it.",
	statements: [
		"One has boiled water. It simply does it, darling, if one stands there. Who knew?",
		"Reina thinks one is useless. One had hoped it would be called ornamental.",
		"One dropped the end of a leek in a flowerpot, and it has had the cheek to grow.",
	],
	bg: BgId.SomethingParkSouthIII,
	elements: [PetElement.Earth],
	emotions: [SpeciesId.Sloth],
	levelRange: [47, 48],
	previewOffset: 40,
	team: [
		{
			dna: sharedDozerDna,
			stage: 3,
			level: 48,
			moves: [
				SkillId.Crystallize,
				SkillId.Mineralize,
				SkillId.Grounding,
				SkillId.Geosquash,
			],
		},
		{
			dna: sharedReinaDna,
			stage: 3,
			level: 48,
			moves: [
				SkillId.Crystallize,
				SkillId.VerticalPlummet,
				SkillId.NervesOfSteel,
			],
		},
	],
});

/**
 * The first of Pecunia's teams to use the two flags. All three pets are unseeded, and Tooter alone
 * is upgraded. In Hyphen's teams unseeded marks Minnie at level 1; here it is set on pets at 63
 * and 65, so it must not be read as a sign of a low level. Each flag is set per team entry, so
 * Dozer and Reina can be plain in stage 3 and flagged here while sharing one object.
 */
export const Pecunia4Challenger = defineStage({
	name: "Pecunia",
	stage: 4,
	desc: "Pecunia has taken a plot in the community garden. She looks down on it daily, and lately from her knees.",
	action:
		"Quickly, darling. One has slugs at four, and they are no respecters of rank.",
	statements: [
		"This is mud, darling. One has it under the nails. It's frightfully exclusive.",
		"One used to sneer at people who try. It was so restful. One hadn't to find out.",
		"The leek drooped, and one sat up all night with it. One! Up!",
	],
	bg: BgId.SomethingParkSouthIII,
	elements: [PetElement.Earth],
	emotions: [SpeciesId.Sloth, SpeciesId.Disdain],
	levelRange: [63, 64],
	previewOffset: 40,
	team: [
		{
			dna: sharedDozerDna,
			stage: 4,
			level: 65,
			moves: [
				SkillId.Crystallize,
				SkillId.Mineralize,
				SkillId.Grounding,
				SkillId.Geosquash,
			],
			unseeded: true,
		},
		{
			dna: sharedReinaDna,
			stage: 4,
			level: 65,
			moves: [
				SkillId.Excavation,
				SkillId.NervesOfSteel,
				SkillId.VerticalPlummet,
			],
			unseeded: true,
		},
		{
			dna: sharedTooterDna,
			stage: 3,
			level: 63,
			moves: [
				SkillId.CorrosiveBlast,
				SkillId.LaserPrecision,
				SkillId.SmoothSwipe,
				SkillId.Toxify,
			],
			upgraded: true,
			unseeded: true,
		},
	],
});

/**
 * All three pets are now both upgraded and unseeded, six flags written out one by one, so a pet
 * added here gets neither unless they are set. Dozer swaps Mineralize for CrystalSmash, and Reina
 * gains WreckingBall as her fourth move. The last statement turns from "one" to "I", and it is the
 * single place where Pecunia does so; the snack and parting lines further down keep to "one" and
 * should go on doing so, or this moment loses its point.
 */
export const Pecunia5Challenger = defineStage({
	name: "Pecunia",
	stage: 5,
	desc: "Her leek came fifth at the garden show. She has had a Rembrandt moved to make room for the ribbon.",
	action:
		"One rose at six, darling. There's a whole other end to the day! Come and see.",
	statements: [
		"One is tired, darling, from something. It's quite different from the other tired.",
		"Beaten again. Never mind, one shall practice. Isn't that a deliciously common word?",
		"Do take some soup. One grew it. That is... I did. I grew it.",
	],
	bg: BgId.SomethingParkSouthII,
	elements: [PetElement.Earth],
	emotions: [SpeciesId.Judgement, SpeciesId.Sloth, SpeciesId.Disdain],
	levelRange: [79, 80],
	team: [
		{
			dna: sharedDozerDna,
			stage: 5,
			level: 81,
			moves: [
				SkillId.Crystallize,
				SkillId.CrystalSmash,
				SkillId.Grounding,
				SkillId.Geosquash,
			],
			upgraded: true,
			unseeded: true,
		},
		{
			dna: sharedReinaDna,
			stage: 5,
			level: 81,
			moves: [
				SkillId.Excavation,
				SkillId.NervesOfSteel,
				SkillId.VerticalPlummet,
				SkillId.WreckingBall,
			],
			upgraded: true,
			unseeded: true,
		},
		{
			dna: sharedTooterDna,
			stage: 4,
			level: 79,
			moves: [
				SkillId.CorrosiveBlast,
				SkillId.LaserPrecision,
				SkillId.SmoothSwipe,
				SkillId.Toxify,
			],
			upgraded: true,
			unseeded: true,
		},
	],
});

/**
 * The same helper as Hyphen's, with a single message, so a large haul gets no remark of its own
 * here as it does with Pandora. The line speaks of things being carried off, and so suits someone
 * who leaves with something in hand.
 */
export const PecuniaTakingResponse = wishesWell(
	plovanMessage(
		"data:yes_do_carry_them_off_b9c4bdf76b",
		"Yes, do carry them off, darling. One gets tired just watching you hold things.",
	),
);

/**
 * Laid out like Pandora's table: throws first, then named items, the contrary gift, the grades,
 * and last an entry without conditions. Read from the top, a thrown vichyssoise meets the thrown
 * entries before its 15 points, and a gift of it meets those 15 points before the contrary entry.
 * Legendary, epic and basic weigh 12, 7 and 1, gained as gifts and lost as throws. The cup costs
 * 10 even as a gift, where Pandora takes off 1. A new favorite belongs among the named items,
 * above the grades, or its grade would be met first.
 */
export const PecuniaFoodResponse = answersSnacks([
	{
		thrown: true,
		contrary: true,
		sometimes: true,
		points: -2,
		lines: [
			plovanMessage(
				"data:and_one_had_you_down_1db7d64a6f",
				"And one had you down for the summer house! Consider yourself unpenciled.",
			),
			plovanMessage(
				"data:darling_one_does_not_pelt_0cced0a0cc",
				"Darling, one does not pelt one's friends. One has them pelted, discreetly.",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.legendary],
		points: -12,
		lines: [
			plovanMessage(
				"data:that_has_a_waiting_list_2aa54c8204",
				"That has a waiting list, you barbarian, and so does this stole!",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.epic],
		points: -7,
		lines: [
			plovanMessage(
				"data:good_heavens_one_has_been_ff7f369446",
				"Good heavens. One has been catered at.",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.rare],
		points: -7,
		lines: [
			plovanMessage(
				"data:berries_how_very_last_season_6d745bed2d",
				"Berries. How very last season. Do go away, darling.",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.basic],
		points: -1,
		lines: [
			plovanMessage(
				"data:ugh_it_s_the_sort_afceb343d2",
				"Ugh. It's the sort that comes with a napkin made of paper.",
			),
		],
	},
	{
		thrown: true,
		points: -4,
		lines: [
			plovanMessage(
				"data:one_shall_be_sending_you_f8b94bc06a",
				"One shall be sending you the cleaning bill, as soon as one learns what those look like.",
			),
			plovanMessage(
				"data:somebody_duck_for_one_oh_fa4be6c5d4",
				"Somebody duck for one! Oh, it's too late.",
			),
		],
	},
	{
		item: ItemId.Vichyssoise,
		points: 15,
		lines: [
			plovanMessage(
				"data:vichyssoise_darling_it_s_soup_a99f418f76",
				"Vichyssoise! Darling, it's soup that can't be bothered to be hot. One feels so understood.",
			),
		],
	},
	{
		item: ItemId["New York pizza"],
		points: 10,
		lines: [
			plovanMessage(
				"data:one_eats_it_with_the_c20f9666fc",
				"One eats it with the hands? On the street? Oh, it's divine. Tell nobody.",
			),
		],
	},
	{
		item: ItemId["Beat up styrofoam cup"],
		points: -10,
		lines: [
			plovanMessage(
				"data:you_have_handed_one_some_2b285b65bc",
				"You have handed one some garbage, darling. One has read about it, but never held any.",
			),
		],
	},
	{
		contrary: true,
		sometimes: true,
		points: 1,
		lines: [
			plovanMessage(
				"data:a_peace_offering_one_had_a63a074eab",
				"A peace offering? One had only just got comfortable loathing you.",
			),
			plovanMessage(
				"data:for_one_from_you_darling_8ed27191b3",
				"For one? From you? Darling, one very nearly sat up.",
			),
		],
	},
	{
		grades: [Rarity.legendary],
		points: 12,
		lines: [
			plovanMessage(
				"data:exquisite_one_s_own_chef_43ef6fdd59",
				"Exquisite. One's own chef would weep, and one would have to have him mopped.",
			),
		],
	},
	{
		grades: [Rarity.epic],
		points: 7,
		lines: [
			plovanMessage(
				"data:oh_rather_good_you_may_90a8d9ae29",
				"Oh, rather good. You may stand a little nearer, darling.",
			),
		],
	},
	{
		grades: [Rarity.basic],
		points: 1,
		lines: [
			plovanMessage(
				"data:and_this_is_food_is_694c8efbab",
				"And this is... food, is it? Which end does one begin at?",
			),
		],
	},
	{
		points: 1,
		lines: [
			plovanMessage(
				"data:how_quaint_one_shall_chew_2ae240c703",
				"How quaint. One shall chew it personally.",
			),
		],
	},
]);
