/*
 * Alt, in his middle twenties, looks after the paddle boats, as his grandfather
 * did until last spring. He is sad, and not ashamed of it, and the easiest
 * company in the park. He first keeps everything the old man touched, then
 * opens the boats again.
 *
 * Voice: slow, kind and unhurried. He tells how he is as a weather report, and
 * never takes offence.
 *
 * Look: tall and soft, olive skin, wavy blue-black hair over heavy-lidded eyes,
 * a long slate-blue raincoat, yellow rubber boots, a closed umbrella. Stage 2
 * adds a long knitted scarf, 3 opens the umbrella with a small rain cloud under
 * it, 4 adds his grandfather's captain's cap and a box of keepsakes, 5 an oar,
 * a small smile and a little rainbow where the cloud was. As a foe: turned half
 * away, collar up, eyes shut.
 */

import { PetElement, Rarity } from "#/data/elements";
import { BgId } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { plovanMessage } from "#/i18n/messages";
import { answersSnacks, wishesWell } from "./responses";
import { defineStage, type SharedPetDna } from "./stage";

export const sharedAthenaDna: SharedPetDna = {
	name: "Athena",
	speciesId: SpeciesId.Sad,
	isVivid: false,
	neckItemId: ItemId["Blue butterfly chain"],
	sizeDeviation: 130,
};

export const sharedMinaDna: SharedPetDna = {
	name: "Mina",
	speciesId: SpeciesId.Greed,
	isVivid: false,
	neckItemId: ItemId["Jellyfish scarf"],
	sizeDeviation: 110,
};

const cyril: SharedPetDna = {
	name: "Cyril",
	speciesId: SpeciesId.Sonder,
	isVivid: false,
	sizeDeviation: 110,
};

export const Alt1Challenger = defineStage({
	name: "Alt",
	stage: 1,
	desc: "Alt minds the paddle boats, which have been closed since spring. He comes every day to tell people so, gently.",
	action: "Hello. Overcast today, with a chance of battle. No hurry.",
	statements: [
		"Ah, well. Light drizzle, clearing never. You did that very nicely.",
		"You don't have to cheer me up. But there's room on the bench.",
		"Athena cries when we win, too. It's just her climate.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Water],
	emotions: [SpeciesId.Sad],
	levelRange: [10, 11],
	team: [
		{
			dna: sharedAthenaDna,
			stage: 1,
			level: 12,
			moves: [
				SkillId.ArcticGust,
				SkillId.ColdShoulder,
				SkillId.FrostArmor,
				SkillId.BubbleBlast,
			],
		},
	],
});

export const Alt2Challenger = defineStage({
	name: "Alt",
	stage: 2,
	desc: "The boats were his grandfather's. Alt still makes two cups of tea in the morning, and drinks the second one cold.",
	action: "Fog this morning. I got up anyway. I thought you might come by.",
	statements: [
		"He'd have liked you. He'd have said it looks like rain, but that's how he said it.",
		"People ask if I'm over it. It's more of a rainy season. You get boots.",
		"That was twenty minutes when I thought of something else. A bright spell. Thank you.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Water],
	emotions: [SpeciesId.Sad],
	levelRange: [27, 28],
	team: [
		{
			dna: sharedAthenaDna,
			stage: 2,
			level: 29,
			moves: [
				SkillId.ArcticGust,
				SkillId.ColdShoulder,
				SkillId.FrostArmor,
				SkillId.BubbleBlast,
			],
		},
	],
});

export const Alt3Challenger = defineStage({
	name: "Alt",
	stage: 3,
	desc: "Alt stayed in bed for most of a week. Hyphen left six kinds of soup at the door, and today he came out to return the jars.",
	action:
		"Heavy rain all week. I've put on a sock, though. Let's see how far it goes.",
	statements: [
		"I lost, but I did it outdoors. We'll call that scattered showers.",
		"Somebody asked how I was and I told them. It came down for an hour. The air's better.",
		"Visibility is about one day. I find that's enough to steer by.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Water],
	emotions: [SpeciesId.Sad],
	levelRange: [43, 44],
	team: [
		{
			dna: sharedAthenaDna,
			stage: 3,
			level: 44,
			moves: [
				SkillId.ArcticGust,
				SkillId.ColdShoulder,
				SkillId.FrostArmor,
				SkillId.BubbleBlast,
			],
		},
	],
});

export const Alt4Challenger = defineStage({
	name: "Alt",
	stage: 4,
	desc: "He can't throw away anything his grandfather touched. The boathouse is full, and the old man touched a great deal.",
	action:
		"Come in, if you can. Mind the oars. Snowdrifts of receipts, further back.",
	statements: [
		"This is his bent nail. This is his other bent nail. Flood warning, I suppose.",
		"Mina wants to keep it all. I'm afraid if I put one thing down, the wind will take him.",
		"I gave Char his wrench today. Brief downpour. Then I heard it being used.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Water],
	emotions: [SpeciesId.Sad, SpeciesId.Greed],
	levelRange: [59, 60],
	team: [
		{
			dna: sharedMinaDna,
			stage: 2,
			level: 59,
			moves: [
				SkillId.Firestorm,
				SkillId.HeatUp,
				SkillId.MoltenFury,
				SkillId.Firecracker,
			],
		},
		{
			dna: sharedAthenaDna,
			stage: 4,
			level: 61,
			moves: [
				SkillId.ArcticGust,
				SkillId.ColdShoulder,
				SkillId.FrostArmor,
				SkillId.BubbleBlast,
			],
		},
	],
});

export const Alt5Challenger = defineStage({
	name: "Alt",
	stage: 5,
	desc: "The paddle boats are open. Alt has noticed that one passenger in three goes out to the middle to cry, and he doesn't charge for the extra time.",
	action:
		"Sun and rain together today. He called that good boat weather. Come out.",
	statements: [
		"Everyone on this lake has their own weather. I used to think it was all my cloud.",
		"I still miss him. Showers, most evenings. But you should see the geraniums.",
		"Tomorrow's outlook: some of everything. I think I'll go.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Water],
	emotions: [SpeciesId.Sad, SpeciesId.Sonder, SpeciesId.Greed],
	levelRange: [75, 76],
	previewOffset: 80,
	team: [
		{
			dna: sharedAthenaDna,
			stage: 5,
			level: 77,
			moves: [
				SkillId.ArcticGust,
				SkillId.ColdShoulder,
				SkillId.FrostArmor,
				SkillId.BubbleBlast,
			],
			unseeded: true,
		},
		{
			dna: cyril,
			stage: 4,
			level: 76,
			moves: [
				SkillId.MeaningOfLife,
				SkillId.SurgingTides,
				SkillId.Downpour,
				SkillId.HydroGulp,
			],
			unseeded: true,
		},
		{
			dna: sharedMinaDna,
			stage: 3,
			level: 75,
			moves: [
				SkillId.Firestorm,
				SkillId.HeatUp,
				SkillId.FrostArmor,
				SkillId.Snowpocalypse,
			],
			unseeded: true,
		},
	],
});

export const AltTakingResponse = wishesWell(
	plovanMessage(
		"data:yes_keep_them_for_a_eae43b07cc",
		"Yes, keep them for a rainy day. I can tell you there'll be one. Go gently.",
	),
);

export const AltFoodResponse = answersSnacks([
	{
		thrown: true,
		contrary: true,
		sometimes: true,
		points: 0,
		lines: [
			plovanMessage(
				"data:sudden_hail_from_a_friend_980c496421",
				"Sudden hail, from a friend. It happens. You don't have to explain.",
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
				"data:after_all_our_storms_that_691e5e341a",
				"After all our storms. That's a warm front, that is. Thank you.",
			),
		],
	},
	{
		thrown: true,
		points: -1,
		lines: [
			plovanMessage(
				"data:scattered_refreshments_heavy_at_times_f6007d4430",
				"Scattered refreshments, heavy at times. You must be having a hard day.",
			),
		],
	},
	{
		item: ItemId["Organic acai bowl"],
		points: 15,
		lines: [
			plovanMessage(
				"data:an_acai_bowl_it_s_2292f3b5e7",
				"An acai bowl. It's the color of the lake just after sundown. My favorite ten minutes.",
			),
		],
	},
	{
		item: ItemId.Moussaka,
		points: 15,
		lines: [
			plovanMessage(
				"data:moussaka_he_made_it_whenever_db00dfd8e5",
				"Moussaka. He made it whenever it rained, so, most days. Sit with me while it's warm.",
			),
		],
	},
	{
		item: ItemId["Beat up styrofoam cup"],
		points: 1,
		lines: [
			plovanMessage(
				"data:it_s_been_through_some_c01c287f86",
				"It's been through some weather, this cup. Well. So have I. Thank you.",
			),
		],
	},
	{
		grades: [Rarity.legendary, Rarity.epic],
		points: 5,
		lines: [
			plovanMessage(
				"data:oh_that_s_lovely_i_1c7394d601",
				"Oh, that's lovely. I felt that all the way down, like sun on a wet coat.",
			),
		],
	},
	{
		grades: [Rarity.rare, Rarity.basic],
		points: 1,
		lines: [
			plovanMessage(
				"data:take_half_rain_or_shine_4ccbdfc8b4",
				"Take half. Rain or shine, it tastes of more with somebody there.",
			),
		],
	},
	{
		points: 1,
		lines: [
			plovanMessage(
				"data:thank_you_i_d_forgotten_c2f279a57c",
				"Thank you. I'd forgotten to eat. Brightening slightly, from the stomach up.",
			),
		],
	},
]);
