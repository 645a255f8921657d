/*
 * Tilde, nineteen, delivers pizza by bicycle and is NOT angry. Mostly she is
 * right, which doesn't help. The pavilion where she spent every summer is to be
 * sold, and over five stages she finds out what a temper is for. Char lives
 * next door, and whatever goes wrong is his fault.
 *
 * Voice: short and hot, one word in capitals. She has been told to count to ten
 * and has never got there.
 *
 * Look: small and square, light brown skin, a flame-red ponytail in the wave of
 * a tilde, red bomber jacket, black shorts, a plaster on one knee, fists on her
 * hips. Stage 2 adds a red scarf, 3 a blank protest sign, 4 a megaphone, 5 a
 * painter's apron, a brush and a grin. As a foe: arms crossed, brows down,
 * steam from her ears.
 */

import { Nature, PetElement, Rarity } from "#/data/elements";
import { BgId } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import { plovanMessage } from "#/i18n/messages";
import { answersSnacks, wishesWell } from "./responses";
import { defineStage, type SharedPetDna } from "./stage";

/**
 * Leads all five of Tilde's teams, and her pet stage equals the challenger's stage each time.
 * Nature, intensity, clarity, stability and size are fixed here, so they hold even in stage 5,
 * where the roll no longer starts from her name. Stage, level and moves come from the team entry,
 * which is laid over this record.
 */
export const sharedAngyDna: SharedPetDna = {
	name: "Angy",
	speciesId: SpeciesId.Anger,
	isVivid: false,
	neckItemId: ItemId["Red ribbon scarf"],
	sizeDeviation: 180,
	nature: Nature.Aggressive,
	intensity: 50,
	clarity: 10,
	stability: 15,
};

/**
 * Appears in stage 3 only. Nature and the three values that Angy's record fixes are left open
 * here, and `genWildPet` fills them with "Benedict" as the seed, so the name is more than a label.
 */
const benedict: SharedPetDna = {
	name: "Benedict",
	speciesId: SpeciesId.Grumpy,
	isVivid: false,
	neckItemId: ItemId["Yellow ribbon scarf"],
	sizeDeviation: 140,
};

/**
 * Stands in stages 4 and 5 under different rules. In stage 4 what is open here, such as his
 * nature, is drawn from his name; in stage 5 he is `unseeded`, so it can differ from stage 4 and
 * from one start of the app to the next.
 */
const george: SharedPetDna = {
	name: "George",
	speciesId: SpeciesId.Resistance,
	isVivid: false,
	neckItemId: ItemId["Red ribbon scarf"],
	sizeDeviation: 160,
};

/**
 * Only stage 5 uses him, and there he is `unseeded`, so his name plays no part in the roll.
 * Species, variant and size are all that is sure to be the same after a restart.
 */
const brad: SharedPetDna = {
	name: "Brad",
	speciesId: SpeciesId.Anger,
	isVivid: true,
	variant: Vivid.Liminal,
	sizeDeviation: 160,
};

/**
 * A team of one: Angy, with a single move, at level 3, just above the horde's [1, 2]. No `action`
 * is given, so the stage has no opening line, which the type allows.
 */
export const Tilde1Challenger = defineStage({
	name: "Tilde",
	stage: 1,
	desc: "Somebody has nailed a FOR SALE sign to the pavilion. Tilde is standing next to it, being perfectly calm at passers-by.",
	statements: [
		"I am NOT angry. This is just how my face parks.",
		"One. Two. Three. Four. REMATCH.",
		"Fine. You were better. I'm going to go be fine about it behind that TREE.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Fire],
	emotions: [SpeciesId.Anger],
	levelRange: [1, 2],
	team: [
		{ dna: sharedAngyDna, stage: 1, level: 3, moves: [SkillId.DragonBreath] },
	],
});

/**
 * Still Angy alone, now at pet stage 2 and level 23, again one above the range. The range jumps by
 * 20 here, from [1, 2] to [21, 22]; the later stages go up by 16 each.
 */
export const Tilde2Challenger = defineStage({
	name: "Tilde",
	stage: 2,
	desc: "Tilde has taken up breathing exercises. They can be heard from the far side of the lake.",
	action:
		"I've been MEDITATING. Get over here so I can show you how calm I am.",
	statements: [
		"In through the nose. Out through the AAARGH.",
		"One, two, three, four, five. Five! That's a RECORD. Don't look at me.",
		"The book says to picture a quiet beach. Somebody has LITTERED on it.",
		"Angy, put the shoe down. We lost fair and square. Okay, ONE throw.",
		"I'm letting it go. Watch me. It's going. It's just got a really long LEASH.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Fire],
	emotions: [SpeciesId.Anger],
	levelRange: [21, 22],
	team: [
		{
			dna: sharedAngyDna,
			stage: 2,
			level: 23,
			moves: [SkillId.Crossfire, SkillId.FieryRampage, SkillId.SkevStrike],
		},
	],
});

/**
 * The first team of two. Angy keeps the lead by standing first, although Benedict has the higher
 * level, 39 against 37, since order decides and not strength. Grumpy is added to `emotions` by
 * hand, as the horde's species are not taken from the team.
 */
export const Tilde3Challenger = defineStage({
	name: "Tilde",
	stage: 3,
	desc: "She wrote the town eleven letters about the pavilion. The town sent back one, addressed to a Mr. Tilda.",
	action: "Eleven letters and NO answer. You, at least, are going to show up.",
	statements: [
		"I learned to ride a bike in there. That dent in the pillar? That's ME.",
		"Five, six... it's not even you I'm mad at. You're just NEARER.",
		"Benedict hates everything equally. I don't know where he finds the TIME.",
		"I'm not crying. My face is so hot it's CONDENSING.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Fire],
	emotions: [SpeciesId.Anger, SpeciesId.Grumpy],
	levelRange: [37, 38],
	team: [
		{
			dna: sharedAngyDna,
			stage: 3,
			level: 37,
			moves: [SkillId.Crossfire, SkillId.FieryRampage, SkillId.HeatUp],
		},
		{
			dna: benedict,
			stage: 1,
			level: 39,
			moves: [SkillId.QuakingRetribution, SkillId.ImminentShockwave],
		},
	],
});

/**
 * George replaces Benedict, and Resistance replaces Grumpy in `emotions`. He joins at pet stage 3,
 * so a pet's stage need not follow the challenger's. No member sets `upgraded`, which makes every
 * move here a plain one.
 */
export const Tilde4Challenger = defineStage({
	name: "Tilde",
	stage: 4,
	desc: "Tilde has chained her bicycle to the pavilion and herself to the bicycle. People have started bringing chairs.",
	action: "I'm not MOVING. So you'll have to come here. Bring a sandwich.",
	statements: [
		"Turns out if you yell the RIGHT thing, people write it down.",
		"Seven, eight. Huh. There's a nice view from EIGHT.",
		"I told Char I was sorry. He asked who died. I was SO close to a clean week.",
		"George won't budge and neither will I. Could you scratch my NOSE?",
		"You won, and I only want to kick ONE thing. Is this what peace is?",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Fire],
	emotions: [SpeciesId.Anger, SpeciesId.Resistance],
	levelRange: [53, 54],
	team: [
		{
			dna: sharedAngyDna,
			stage: 4,
			level: 55,
			moves: [
				SkillId.Crossfire,
				SkillId.FieryRampage,
				SkillId.MoltenFury,
				SkillId.FlamesOfFury,
			],
		},
		{
			dna: george,
			stage: 3,
			level: 54,
			moves: [
				SkillId.StoneSurge,
				SkillId.QuakingRetribution,
				SkillId.ImminentShockwave,
				SkillId.Crystallize,
			],
		},
	],
});

/**
 * All three members are `unseeded`, so this team varies from one start of the app to the next,
 * while stages 1 to 4 draw from the pets' names. How much varies depends on the DNA: little is
 * open for Angy, more for Brad and George. Dropping the flag from one entry would tie that pet to
 * its name again and leave the others as they are.
 */
export const Tilde5Challenger = defineStage({
	name: "Tilde",
	stage: 5,
	desc: "The pavilion stays. Tilde spoke for three minutes at the town meeting without a megaphone, and now she is painting the railings.",
	action: "We WON. I've got all this fire left over. Want some?",
	statements: [
		"Nine. Ten. ...That's IT? That's all that's up here? I love it.",
		"I still get mad. Now I ask it what it's guarding. Usually something I LIKE.",
		"Good fight. I mean it. Now grab a brush, you're leaning on my WET railing.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Fire],
	emotions: [SpeciesId.Anger, SpeciesId.Resistance],
	levelRange: [69, 70],
	previewOffset: 40,
	team: [
		{
			dna: sharedAngyDna,
			stage: 5,
			level: 70,
			moves: [
				SkillId.Crossfire,
				SkillId.FieryRampage,
				SkillId.FlamesOfFury,
				SkillId.MoltenFury,
			],
			unseeded: true,
		},
		{
			dna: brad,
			stage: 5,
			level: 71,
			moves: [SkillId.UnbridledRage, SkillId.RipCurrent],
			unseeded: true,
		},
		{
			dna: george,
			stage: 5,
			level: 71,
			moves: [
				SkillId.Grounding,
				SkillId.QuakingRetribution,
				SkillId.ImminentShockwave,
				SkillId.Crystallize,
			],
			unseeded: true,
		},
	],
});

/**
 * Gives this one line and 1 point whatever the player keeps, even for an empty list, because
 * `wishesWell` ignores the snacks. Promise, in contrast, counts them.
 */
export const TildeTakingResponse = wishesWell(
	plovanMessage(
		"data:yeah_take_them_you_fought_93e5fa76a2",
		"Yeah, take them. You fought on an empty stomach and it made me FURIOUS to watch.",
	),
);

/**
 * The two contrary rules hold half the time, and on a miss the search goes on: a legendary snack
 * thrown at a friend costs 2 or 10, and a Pepperoni slice given to a foe earns 1 or 20. The second
 * rule needs `thrown: false`, or a throw that missed the first could earn a point there. Throws
 * are used up before the favourites, so a thrown favourite is judged by rarity. The last rule has
 * no condition and, through `lineByItem`, seeds its choice with the item, which therefore keeps
 * its line.
 */
export const TildeFoodResponse = answersSnacks([
	{
		thrown: true,
		contrary: true,
		sometimes: true,
		points: -2,
		lines: [
			plovanMessage(
				"data:i_thought_we_were_friends_08719d0827",
				"I thought we were FRIENDS. I told my mom about you.",
			),
		],
	},
	{
		thrown: false,
		contrary: true,
		sometimes: true,
		points: 1,
		lines: [
			plovanMessage(
				"data:why_are_you_being_nice_7e4517e480",
				"Why are you being NICE? What did you do to it?",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.legendary],
		points: -10,
		lines: [
			plovanMessage(
				"data:do_you_know_how_long_53995d38bf",
				"Do you know how long that takes to MAKE? Somebody got up at four!",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.epic],
		points: -5,
		lines: [
			plovanMessage(
				"data:that_was_the_good_stuff_ac49c10b0e",
				"That was the GOOD stuff. Who throws the good stuff? WHO?",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.rare],
		points: -2,
		lines: [
			plovanMessage(
				"data:one_two_there_s_fruit_ecf4cce6f3",
				"One. Two. There's fruit in my ear. Three. I'm too tired for FOUR.",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.basic],
		points: -1,
		lines: [
			plovanMessage(
				"data:char_put_you_up_to_79ee6dae89",
				"Char put you up to this. Don't cover for him. CHAR!",
			),
		],
	},
	{
		thrown: true,
		points: -1,
		lines: [
			plovanMessage(
				"data:was_that_an_attack_or_f4bab1ac29",
				"Was that an attack or a DELIVERY?",
			),
		],
	},
	{
		item: ItemId["Pepperoni slice"],
		points: 20,
		lines: [
			plovanMessage(
				"data:pepperoni_forty_a_night_i_955bd745fd",
				"Pepperoni! Forty a night I carry, and nobody EVER asks if I want one.",
			),
		],
	},
	{
		item: ItemId["Bowl of rice"],
		points: 10,
		lines: [
			plovanMessage(
				"data:plain_rice_oh_that_s_83159cee8c",
				"Plain rice. Oh, that's so quiet. It's the only food that doesn't ARGUE.",
			),
		],
	},
	{
		item: ItemId["Butternut Squash Soup"],
		points: 20,
		lines: [
			plovanMessage(
				"data:squash_soup_it_s_fall_9d233b801e",
				"Squash soup! It's FALL in a bowl. The one season when everything's as red as me.",
			),
		],
	},
	{
		grades: [Rarity.legendary],
		points: 10,
		lines: [
			plovanMessage(
				"data:this_is_the_best_thing_4a26b73313",
				"This is the best thing I ever ate and I'm LIVID that nobody told me.",
			),
		],
	},
	{
		grades: [Rarity.epic],
		points: 5,
		lines: [
			plovanMessage(
				"data:oh_that_s_good_thank_7854b22fc5",
				"Oh, that's good. Thank you. I said THANK you. Sorry, it only comes in one volume.",
			),
		],
	},
	{
		grades: [Rarity.rare],
		points: 2,
		lines: [
			plovanMessage(
				"data:this_cost_actual_money_i_7fa0647d5d",
				"This cost actual MONEY. I'm paying you back, and you can't stop me.",
			),
		],
	},
	{
		grades: [Rarity.basic],
		points: 1,
		lines: [
			plovanMessage(
				"data:thanks_huh_about_a_third_4105fa4a1f",
				"Thanks. Huh. About a third of that was just HUNGER.",
			),
		],
	},
	{
		points: 1,
		lineByItem: true,
		lines: [
			plovanMessage(
				"data:thanks_nobody_talk_to_me_e7dcdd94bb",
				"Thanks. Nobody talk to me, I'm ENJOYING something.",
			),
			plovanMessage(
				"data:for_me_after_all_that_3e265e80a4",
				"For me? After all that yelling? Ugh. THANK you.",
			),
			plovanMessage(
				"data:thanks_i_had_a_whole_e3a85f4931",
				"Thanks. I had a whole speech ready and now my MOUTH is full.",
			),
		],
	},
]);
