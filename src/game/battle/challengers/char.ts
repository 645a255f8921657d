/*
 * Char, nineteen, lives next door to Tilde and has come second to her since
 * kindergarten. He knows what everybody else has, and what it cost. He mends
 * skateboards better than anyone in the park, and is the last to notice. His
 * grandmother cooks.
 *
 * Voice: flat, sarcastic, never an exclamation mark. "Cool." "Must be nice." He
 * ranks things, and a true word slips out at the end of a line.
 *
 * Look: lanky and slouching, East Asian, black fringe under a backwards green
 * cap, gray hoodie, hands in its pocket, eyes sliding sideways. Stage 2 adds a
 * spiked collar, 3 a copy of Tilde's red scarf, 4 a broken skateboard under his
 * arm, 5 the mended board, a tool belt and a straight back. As a foe: hood up,
 * a smirk, chin out.
 */

import { Nature, PetElement } from "#/data/elements";
import { BgId } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import { plovanMessage } from "#/i18n/messages";
import { answersSnacks, wishesWell } from "./responses";
import { defineStage, type SharedPetDna } from "./stage";

export const sharedCheckersDna: SharedPetDna = {
	name: "Checkers",
	speciesId: SpeciesId.Envy,
	isVivid: false,
	headItemId: ItemId["Backwards cap"],
	neckItemId: ItemId["Black spiked collar"],
	sizeDeviation: 130,
	nature: Nature.Responsive,
	intensity: 32,
	clarity: 32,
	stability: 32,
};

const ace: SharedPetDna = {
	name: "Ace",
	speciesId: SpeciesId.Spite,
	isVivid: false,
	headItemId: ItemId["Blue palm cap"],
	neckItemId: ItemId["Aqua spiked collar"],
	sizeDeviation: 170,
};

const chip: SharedPetDna = {
	name: "Chip",
	speciesId: SpeciesId.Rejection,
	isVivid: true,
	variant: Vivid.Desolate,
	headItemId: ItemId["Backwards cap"],
	sizeDeviation: 130,
};

export const Char1Challenger = defineStage({
	name: "Char",
	stage: 1,
	desc: "Char isn't watching your battles. He just happens to be sitting where they are, with a notebook.",
	action: "Oh, you beat Tilde. Cool. I was about to, but go ahead.",
	statements: [
		"Wow. Winning. Must be nice.",
		"Cool pet. Where'd you get it. Not that I want one. What time do they open.",
		"That's fine. Second place is basically first place with more privacy.",
		"I wasn't trying. I stayed up all night practicing not trying.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Metal],
	emotions: [SpeciesId.Envy],
	levelRange: [4, 5],
	team: [
		{ dna: sharedCheckersDna, stage: 1, level: 6, moves: [SkillId.AlloyBurst] },
	],
});

export const Char2Challenger = defineStage({
	name: "Char",
	stage: 2,
	desc: "He has bought the same shoes as the best skater in the park. They seem to have sold him a pair that can't do the tricks.",
	action: "Heard you got stronger. Everybody's heard. Love that for you.",
	statements: [
		"Cool. Great. Adding you to the list. It's a long list, you're near the top.",
		"Same moves, same snacks, same warm-up as you. Must be the socks.",
		"Congrats. That's me saying it. That's as far as the mouth goes.",
		"Your pets look at you like you hung the moon. Checkers looks at your pets.",
		"No, I'm happy for you. It just presents as a stomachache.",
		"Do you ever lose? Asking for a guy who'd like to watch.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Metal],
	emotions: [SpeciesId.Envy],
	levelRange: [23, 24],
	team: [
		{
			dna: sharedCheckersDna,
			stage: 2,
			level: 25,
			moves: [SkillId.WreckingBall, SkillId.AlloyBurst, SkillId.Sharpen],
		},
	],
});

export const Char3Challenger = defineStage({
	name: "Char",
	stage: 3,
	desc: "Tilde got her picture in the paper. Char has read the article nine times, to be sure how little he cares.",
	action: "Oh, you've got time for me. Tilde must be busy being famous.",
	statements: [
		"I'm in that photo too, you know. Bottom left. That's my elbow.",
		"The scarf? Had it forever. Since Tuesday. Lots of people have this scarf.",
		"She just says what she wants. Out loud. And then people know. Must be nice.",
		"Ace says we should let the air out of your tires. Relax. You don't have tires.",
		"Cool, cool. Ranked my losses last night. This one doesn't even place.",
		"Even my bad mood is a knockoff of hers.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Metal],
	emotions: [SpeciesId.Envy, SpeciesId.Spite],
	levelRange: [39, 40],
	team: [
		{
			dna: sharedCheckersDna,
			stage: 3,
			level: 40,
			moves: [
				SkillId.WreckingBall,
				SkillId.IronClaw,
				SkillId.Gaslight,
				SkillId.Sharpen,
			],
		},
		{
			dna: ace,
			stage: 3,
			level: 41,
			moves: [
				SkillId.IronClaw,
				SkillId.HydraulicPress,
				SkillId.DancingBlades,
				SkillId.NervesOfSteel,
			],
		},
	],
});

export const Char4Challenger = defineStage({
	name: "Char",
	stage: 4,
	desc: "Char tried out for the skate team and came fourth of three. He stayed afterward and fixed everybody's wheels.",
	action: "Didn't make the team. So my schedule's wide open for losing to you.",
	statements: [
		"They said it was really close. They said that to the guy who fell in the pond.",
		"Found Chip behind the tryouts. Nobody picked him either. We don't discuss it.",
		"Some kid said she wished she had hands like mine. Weird. Who'd want my stuff.",
		"Tilde apologized to me. So now she's better at that too.",
		"Nice win. Huh. That came out with hardly any sarcasm. Must be coming down with something.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Metal],
	emotions: [SpeciesId.Envy, SpeciesId.Spite, SpeciesId.Rejection],
	levelRange: [55, 56],
	team: [
		{
			dna: sharedCheckersDna,
			stage: 4,
			level: 57,
			moves: [
				SkillId.WreckingBall,
				SkillId.IronClaw,
				SkillId.AlloyBurst,
				SkillId.Sharpen,
			],
		},
		{
			dna: {
				...ace,
				headItemId: ItemId["Backwards cap"],
				neckItemId: ItemId["Black spiked collar"],
			},
			stage: 4,
			level: 56,
			moves: [
				SkillId.WreckingBall,
				SkillId.IronClaw,
				SkillId.Steamroll,
				SkillId.NervesOfSteel,
			],
		},
		{
			dna: chip,
			stage: 2,
			level: 54,
			moves: [
				SkillId.Downpour,
				SkillId.HotPotato,
				SkillId.HydroGulp,
				SkillId.SurgingTides,
			],
		},
	],
});

export const Char5Challenger = defineStage({
	name: "Char",
	stage: 5,
	desc: "There is a line outside Char's repair stand. He keeps looking over to see what they are all waiting for.",
	action:
		"I can fit you in at three. Yeah, I have a three now. Don't make it weird.",
	statements: [
		"Good for you. No, that's it. That was the whole sentence.",
		"Still get the stomachache. Turns out it's a shopping list. It just points at stuff I want.",
		"Tilde says she always envied how calm I am. Nineteen years. Nobody tells me anything.",
		"Lost the notebook. No idea what place I'm in. It's kind of roomy.",
		"Checkers looked at his own dinner today. The whole meal. I almost called someone.",
		"Got a stand, a wrench and a grandma who saves me soup. Must be nice. Oh. It is.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Metal],
	emotions: [SpeciesId.Envy, SpeciesId.Spite, SpeciesId.Rejection],
	levelRange: [71, 72],
	previewOffset: 50,
	team: [
		{
			dna: sharedCheckersDna,
			stage: 5,
			level: 72,
			moves: [
				SkillId.WreckingBall,
				SkillId.MendingStrike,
				SkillId.AlloyBurst,
				SkillId.Sharpen,
			],
		},
		{
			dna: {
				...ace,
				headItemId: ItemId["Backwards cap"],
				neckItemId: ItemId["Black spiked collar"],
			},
			stage: 5,
			level: 71,
			moves: [
				SkillId.IronClaw,
				SkillId.CorrosiveBlast,
				SkillId.Temper,
				SkillId.NervesOfSteel,
			],
		},
		{
			dna: chip,
			stage: 5,
			level: 73,
			moves: [
				SkillId.Downpour,
				SkillId.HotPotato,
				SkillId.HydroGulp,
				SkillId.SurgingTides,
			],
		},
	],
});

export const CharTakingResponse = wishesWell(
	plovanMessage(
		"data:sure_keep_them_they_looked_2ca01236f5",
		"Sure, keep them. They looked better than my lunch anyway. See you around, I guess.",
	),
);

export const CharFoodResponse = answersSnacks([
	{
		thrown: true,
		contrary: true,
		sometimes: true,
		points: -2,
		lines: [
			plovanMessage(
				"data:oh_cool_so_that_s_3dcc4254a0",
				"Oh, cool. So that's what we are. I had you down as a friend. In pen.",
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
				"data:a_present_from_my_enemy_e44a0d7432",
				"A present. From my enemy. Careful, people will think you've got a heart.",
			),
		],
	},
	{
		thrown: true,
		points: -1,
		lines: [
			plovanMessage(
				"data:wow_great_arm_of_course_7809a2bdb7",
				"Wow. Great arm. Of course you have a great arm.",
			),
			plovanMessage(
				"data:must_be_nice_having_so_5bd6bbf5cb",
				"Must be nice, having so much left over that you can use it as mail.",
			),
			plovanMessage(
				"data:thanks_this_hoodie_was_missing_7b4cca4141",
				"Thanks. This hoodie was missing something, and it was a stain.",
			),
			plovanMessage(
				"data:bet_you_threw_a_nicer_7ff39a874a",
				"Bet you threw a nicer one at Tilde.",
			),
		],
	},
	{
		item: ItemId["Mac and cheese"],
		points: 20,
		lines: [
			plovanMessage(
				"data:mac_and_cheese_huh_for_865a8e360c",
				"Mac and cheese. Huh. For once nobody here has anything better than what I've got.",
			),
		],
	},
	{
		item: ItemId["Beef Noodle Soup"],
		points: 20,
		lines: [
			plovanMessage(
				"data:this_tastes_like_my_grandma_bd6a95eaee",
				"This tastes like my grandma's. Second best I ever had. That's the good kind of second.",
			),
		],
	},
	{
		points: 1,
		lineByItem: true,
		lines: [
			plovanMessage(
				"data:oh_thanks_i_was_staring_3cfe98fb15",
				"Oh. Thanks. I was staring at it in a totally neutral way.",
			),
			plovanMessage(
				"data:you_gave_me_the_bigger_a77a4474f5",
				"You gave me the bigger half. I checked. Thanks.",
			),
			plovanMessage(
				"data:decent_now_throw_the_next_46d572e681",
				"Decent. Now throw the next one at Tilde. Dare you. I'll be behind that bench.",
			),
		],
	},
]);
