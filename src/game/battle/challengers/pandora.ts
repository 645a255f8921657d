/*
 * Pandora, thirty-one, is the park's champion and Promise's elder sister. She
 * has been excellent since she was four. Whatever she has no time to feel goes
 * into a small locked box, for later. The box gets heavier, she tries fun as
 * one tries a diet, and at last she opens it.
 *
 * Voice: exact and courteous, a coach giving notes. No contractions. She times
 * and measures everything, and says "Noted."
 *
 * Look: tall and athletic, tan skin, a long black braid, a titanium tiara, a
 * white and steel-gray fencing jacket with a pink sash, perfect posture, a
 * small locked box in one hand. Stage 2 adds a row of medals, 3 a cape and a
 * bigger box in chains, 4 a hibiscus behind her ear and a flower garland, 5 has
 * her hair down and the box open, with a small gold light in it. As a foe: chin
 * lowered, a cold stare, pointing a foil.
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

/**
 * Trudy is in all five of Pandora's teams, at levels 21, 37, 52, 69 and 86. Her pet stage lags
 * behind the challenger's at the end of the middle stretch: 3, 3, 3, 4, 5. The three scores are
 * set evenly at 32, so they add up to 96, against 120 for Peach. An edit here shows in every
 * stage, including the first, where she already wears the tiara and scarf.
 */
export const sharedTrudyDna: SharedPetDna = {
	name: "Trudy",
	speciesId: SpeciesId.Pride,
	isVivid: true,
	variant: Vivid.Resolute,
	headItemId: ItemId["Titanium tiara"],
	neckItemId: ItemId["Warm pink scarf"],
	sizeDeviation: 165,
	intensity: 32,
	clarity: 32,
	stability: 32,
};

/**
 * The only pet here whose shared object carries a stage of its own. Each team entry that uses
 * Jessica, in stages 1, 3, 4 and 5, repeats the same 5, so the two places agree; change them
 * together. She is fully grown from the first meeting, and what changes is her level, 19, 52, 68
 * and 84, and her moves, two at first and the same four afterwards.
 */
export const sharedJessicaDna: SharedPetDna = {
	name: "Jessica",
	speciesId: SpeciesId.Spite,
	isVivid: true,
	variant: Vivid.Halcyon,
	headItemId: ItemId["Ruby hair bow"],
	neckItemId: ItemId["Warm pink scarf"],
	sizeDeviation: 90,
	stage: 5,
};

/**
 * Dilly joins in stage 2, sits out stage 4 and returns for stage 5. Her pet stage equals the
 * challenger's each time, 2, 3 and 5, at levels 36, 53 and 83. Determination appears among
 * Pandora's emotions in exactly those three stages, so adding or removing her means editing that
 * list too. No neck item is set, unlike her three teammates.
 */
export const sharedDillyDna: SharedPetDna = {
	name: "Dilly",
	speciesId: SpeciesId.Determination,
	isVivid: true,
	variant: Vivid.Adamant,
	headItemId: ItemId["Titanium tiara"],
	sizeDeviation: 150,
};

/**
 * Peach appears in stage 4 alone. The scores are deliberately uneven in shape, 0, 60 and 60, where
 * Trudy has 32 three times. The 0 is a value, not a gap: in JavaScript it is falsy, so a default
 * filled in with || would replace it, while ?? would keep it.
 */
export const sharedPeachDna: SharedPetDna = {
	name: "Peach",
	speciesId: SpeciesId.Merry,
	isVivid: true,
	variant: Vivid.Tangerwick,
	headItemId: ItemId["Hibiscus flower"],
	neckItemId: ItemId["Hibiscus chain"],
	sizeDeviation: 170,
	intensity: 0,
	clarity: 60,
	stability: 60,
};

/**
 * A pet's stage is independent of the challenger's: this is Pandora's first stage, yet Jessica is
 * at pet stage 5 and Trudy at 3. Levels follow the range more closely, 19 and 21 against 19 to 20,
 * with Trudy one above the top. The teams are still short of moves here, two for Jessica and a
 * single one for Trudy.
 */
export const Pandora1Challenger = defineStage({
	name: "Pandora",
	stage: 1,
	desc: "Pandora has been champion of the park for ten years. She carries a small locked box and does not take questions about it.",
	action:
		"You are next. I have set aside nine minutes. Please do not be early.",
	statements: [
		"A loss. Noted. I will have a feeling about it at a more suitable time.",
		"Your footwork is poor and your timing is luck. Well done. Both things are true.",
		"The box is not relevant. Excuse me while I put something in it.",
	],
	bg: BgId.SomethingParkSouth,
	elements: [PetElement.Metal],
	emotions: [SpeciesId.Spite, SpeciesId.Pride],
	levelRange: [19, 20],
	team: [
		{
			dna: sharedJessicaDna,
			stage: 5,
			level: 19,
			moves: [SkillId.WreckingBall, SkillId.RipCurrent],
		},
		{ dna: sharedTrudyDna, stage: 3, level: 21, moves: [SkillId.Oxidize] },
	],
});

/**
 * The range is 16 above that of stage 1, which is eight rungs of the ladder at two levels each.
 * Jessica sits out, so Spite is missing from the emotions, and Dilly brings in Determination. A
 * statement speaks of Dilly by name and needs her on this team. Trudy, still at pet stage 3, goes
 * from one move to four and leads at 37, one above the range.
 */
export const Pandora2Challenger = defineStage({
	name: "Pandora",
	stage: 2,
	desc: "Since losing to you she has moved her morning training to the evening before. The box now takes both hands.",
	action: "I have corrected all fourteen of my faults. Come and confirm this.",
	statements: [
		"There was a fifteenth. Noted.",
		"I am not tired. I rested in April, and it was thorough.",
		"Dilly does not know how to give up. I taught her that. I am reviewing whether it was kind.",
	],
	bg: BgId.SomethingParkSouth,
	elements: [PetElement.Metal],
	emotions: [SpeciesId.Pride, SpeciesId.Determination],
	levelRange: [35, 36],
	team: [
		{
			dna: sharedTrudyDna,
			stage: 3,
			level: 37,
			moves: [
				SkillId.Oxidize,
				SkillId.NervesOfSteel,
				SkillId.IronClaw,
				SkillId.Girlboss,
			],
		},
		{
			dna: sharedDillyDna,
			stage: 2,
			level: 36,
			moves: [
				SkillId.IronClaw,
				SkillId.StoneSurge,
				SkillId.UnwaveringFlame,
				SkillId.LaserPrecision,
			],
		},
	],
});

/**
 * The first time all three regulars stand together, and the emotions name the species of each. The
 * emotions are not in team order: Pride comes first, though Dilly, who is Determination, leads.
 * Dilly is also the one above the range, at 53 against 51 to 52, where in the stages before it was
 * Trudy. Her four moves are those of stage 2, while Trudy trades Girlboss for Steamroll.
 */
export const Pandora3Challenger = defineStage({
	name: "Pandora",
	stage: 3,
	desc: "Her brother has called twice, and she has been too busy winning to answer. At night the box can be heard ticking over.",
	action: "I am fine. I have the figures to prove it. Take your position.",
	statements: [
		"If I am not the best, I do not know what people would be coming to see.",
		"Promise sold my first medal when he was six. He asked only to be taken along. Noted, late.",
		"That is not a tear. It is a rounding error.",
	],
	bg: BgId.SomethingParkSouthIII,
	elements: [PetElement.Metal],
	emotions: [SpeciesId.Pride, SpeciesId.Determination, SpeciesId.Spite],
	levelRange: [51, 52],
	previewOffset: 40,
	team: [
		{
			dna: sharedDillyDna,
			stage: 3,
			level: 53,
			moves: [
				SkillId.IronClaw,
				SkillId.StoneSurge,
				SkillId.UnwaveringFlame,
				SkillId.LaserPrecision,
			],
		},
		{
			dna: sharedTrudyDna,
			stage: 3,
			level: 52,
			moves: [
				SkillId.IronClaw,
				SkillId.NervesOfSteel,
				SkillId.Oxidize,
				SkillId.Steamroll,
			],
		},
		{
			dna: sharedJessicaDna,
			stage: 5,
			level: 52,
			moves: [
				SkillId.RipCurrent,
				SkillId.NervesOfSteel,
				SkillId.Backstab,
				SkillId.WreckingBall,
			],
		},
	],
});

/**
 * Peach takes Dilly's place, so Merry replaces Determination in the emotions, and one of the
 * statements is about her. She leads from the bottom of the range, at 67 with three moves,
 * followed by Trudy at 69 and Jessica at 68, whose move lists are unchanged from stage 3. The
 * preview offset is 70 here, against 40 in stage 3; stages 1, 2 and 5 set none.
 */
export const Pandora4Challenger = defineStage({
	name: "Pandora",
	stage: 4,
	desc: "On doctor's orders, Pandora is having fun. She has it from two to three daily, and intends to be ranked in it by fall.",
	action:
		"I am wearing a flower. It serves no purpose. Come and see how well I bear it.",
	statements: [
		"I lost, and for 1.5 seconds I was enjoying myself too much to notice.",
		"Peach laughs before the joke is over. It is inefficient. I have started doing it.",
		"I went down the slide. I have no notes. I have never had no notes.",
		"I was bad at pottery today. Nobody left. I stayed an extra hour to be sure.",
	],
	bg: BgId.SomethingParkSouthIII,
	elements: [PetElement.Metal],
	emotions: [SpeciesId.Pride, SpeciesId.Merry, SpeciesId.Spite],
	levelRange: [67, 68],
	previewOffset: 70,
	team: [
		{
			dna: sharedPeachDna,
			stage: 5,
			level: 67,
			moves: [SkillId.LeafVolley, SkillId.Splinter, SkillId.Germinate],
		},
		{
			dna: sharedTrudyDna,
			stage: 4,
			level: 69,
			moves: [
				SkillId.IronClaw,
				SkillId.NervesOfSteel,
				SkillId.Oxidize,
				SkillId.Steamroll,
			],
		},
		{
			dna: sharedJessicaDna,
			stage: 5,
			level: 68,
			moves: [
				SkillId.RipCurrent,
				SkillId.NervesOfSteel,
				SkillId.Backstab,
				SkillId.WreckingBall,
			],
		},
	],
});

/**
 * The top of the ladder: Pandora is last of the eight and this is the fifth of five stages. Asked
 * for the next challenger, ladder.ts wraps around, (7 + 1) % 8 = 0, and gives Tilde. Trudy, at 86,
 * stands two levels above the range, where in other stages she is at most one above. The
 * description's twenty-seven years match the notes at the top, thirty-one less the four she was
 * when it began, so keep those ages in step.
 */
export const Pandora5Challenger = defineStage({
	name: "Pandora",
	stage: 5,
	desc: "She opened the box. Twenty-seven years came out and took all weekend. At the bottom was something small and bright, which she has kept.",
	action: "I do not know how this will end. I find I am looking forward to it.",
	statements: [
		"I am disappointed. Right now, as it happens. It is much smaller when it is fresh.",
		"It was hope, at the bottom. It was somewhat flat. I am told that it recovers.",
		"I am proud of you. I am also proud of me, and I did not even win. Noted.",
	],
	bg: BgId.SomethingParkSouthII,
	elements: [PetElement.Metal],
	emotions: [SpeciesId.Determination, SpeciesId.Spite, SpeciesId.Pride],
	levelRange: [83, 84],
	team: [
		{
			dna: sharedDillyDna,
			stage: 5,
			level: 83,
			moves: [
				SkillId.WreckingBall,
				SkillId.ImminentShockwave,
				SkillId.UnwaveringFlame,
				SkillId.Girlboss,
			],
		},
		{
			dna: sharedJessicaDna,
			stage: 5,
			level: 84,
			moves: [
				SkillId.RipCurrent,
				SkillId.NervesOfSteel,
				SkillId.Backstab,
				SkillId.WreckingBall,
			],
		},
		{
			dna: sharedTrudyDna,
			stage: 5,
			level: 86,
			moves: [
				SkillId.Oxidize,
				SkillId.NervesOfSteel,
				SkillId.WreckingBall,
				SkillId.IronClaw,
			],
		},
	],
});

/**
 * Takes two messages where the responses of Hyphen and Pecunia take one: first the remark on a
 * large haul, then the parting line. Both are built by the same call and look alike, so mind the
 * order. The first line speaks of three provisions or more, but no number is passed along with it;
 * compare the wording with the helper's own condition before changing either.
 */
export const PandoraTakingResponse = respectsAHaul(
	plovanMessage(
		"data:three_provisions_or_more_held_b5718856d0",
		"Three provisions or more, held in reserve. That is sound planning. Full marks.",
	),
	plovanMessage(
		"data:that_concludes_our_session_remember_75bcb22eec",
		"That concludes our session. Remember to stretch.",
	),
);

/**
 * Graded points mirror each other: legendary, epic, rare and basic earn 20, 10, 5 and 1 as gifts
 * and cost the same when thrown. Thrown entries come first, then named items, the contrary gift,
 * the grades and a catch-all. Read from the top, a thrown New York pizza therefore meets a thrown
 * entry before its 10 points. The styrofoam cup costs a point even when handed over politely. The
 * contrary gift need not say thrown: false, since the general thrown entry above it already fits
 * every throw; moved higher, it would need to.
 */
export const PandoraFoodResponse = answersSnacks([
	{
		thrown: true,
		contrary: true,
		sometimes: true,
		points: -2,
		lines: [
			plovanMessage(
				"data:that_is_not_like_you_5babc90589",
				"That is not like you. Have you slept? Sit down, I am taking your pulse.",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.legendary],
		points: -20,
		lines: [
			plovanMessage(
				"data:nine_hours_of_another_person_6500f0b7f4",
				"Nine hours of another person's best work, at my head. I will not be putting this in the box.",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.epic],
		points: -10,
		lines: [
			plovanMessage(
				"data:excellent_quality_and_a_disgraceful_e31d2ce2b2",
				"Excellent quality and a disgraceful release. You dropped your elbow.",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.rare],
		points: -5,
		lines: [
			plovanMessage(
				"data:that_was_a_complete_recovery_5a12d1a616",
				"That was a complete recovery meal. It is now on my jacket. Noted.",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.basic],
		points: -1,
		lines: [
			plovanMessage(
				"data:cheap_and_eight_inches_wide_4c86775ad7",
				"Cheap, and eight inches wide of center.",
			),
		],
	},
	{
		thrown: true,
		points: -2,
		lines: [
			plovanMessage(
				"data:that_is_a_foul_i_99bd67f7bd",
				"That is a foul. I will show you the page.",
			),
			plovanMessage(
				"data:i_could_have_dodged_that_65cd15a766",
				"I could have dodged that. I wished to see whether you would really do it.",
			),
			plovanMessage("data:noted_underlined_8e736266b9", "Noted. Underlined."),
		],
	},
	{
		item: ItemId["Biang Biang Noodles"],
		points: 20,
		lines: [
			plovanMessage(
				"data:biang_biang_noodles_there_is_dd2e64b91c",
				"Biang biang noodles. There is no dignified way to eat them. It is my only vacation.",
			),
		],
	},
	{
		item: ItemId.Kousa,
		points: 10,
		lines: [
			plovanMessage(
				"data:kousa_grandmother_never_once_asked_37d29331d7",
				"Kousa. Grandmother never once asked if I had won. She asked if I had eaten. Excuse me a moment.",
			),
		],
	},
	{
		item: ItemId["New York pizza"],
		points: 10,
		lines: [
			plovanMessage(
				"data:new_york_pizza_the_correct_26e04f6b98",
				"New York pizza. The correct pizza. I have tested the others.",
			),
		],
	},
	{
		item: ItemId["Beat up styrofoam cup"],
		points: -1,
		lines: [
			plovanMessage(
				"data:i_believe_this_was_on_4451116a51",
				"I believe this was on its way to the trash can. That is twelve steps to your left.",
			),
		],
	},
	{
		contrary: true,
		sometimes: true,
		points: 1,
		lines: [
			plovanMessage(
				"data:i_had_you_filed_as_9c44fbd710",
				"I had you filed as an opponent. This will require a new folder.",
			),
			plovanMessage(
				"data:i_did_not_anticipate_that_014e4fa1db",
				"I did not anticipate that. I anticipate everything. Do it again some time, without warning.",
			),
		],
	},
	{
		grades: [Rarity.legendary],
		points: 20,
		lines: [
			plovanMessage(
				"data:it_is_perfect_i_know_a68774b988",
				"It is perfect. I know what that costs. Please thank whoever it was, and tell them to sit down.",
			),
		],
	},
	{
		grades: [Rarity.epic],
		points: 10,
		lines: [
			plovanMessage(
				"data:nine_out_of_ten_i_00cfb94b04",
				"Nine out of ten. I have never given a ten, so you may celebrate.",
			),
		],
	},
	{
		grades: [Rarity.rare],
		points: 5,
		lines: [
			plovanMessage(
				"data:fruit_fiber_and_forethought_you_f9c8b56720",
				"Fruit, fiber and forethought. You would make a good coach.",
			),
		],
	},
	{
		grades: [Rarity.basic],
		points: 1,
		lines: [
			plovanMessage(
				"data:carbohydrates_appropriate_thank_you_4730ad03bf",
				"Carbohydrates. Appropriate. Thank you.",
			),
		],
	},
	{
		points: 1,
		lineByItem: true,
		lines: [
			plovanMessage(
				"data:thank_you_i_will_move_b169d5d2c2",
				"Thank you. I will move my 4:10 and eat it now.",
			),
			plovanMessage(
				"data:i_did_nothing_to_earn_b710e22139",
				"I did nothing to earn this. I understand that is the point. Noted.",
			),
		],
	},
]);
