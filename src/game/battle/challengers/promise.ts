/*
 * Promise, twenty-six, is Pandora's younger brother, and has been selling
 * things since he found that a customer has to stay until the end of the pitch.
 * It is he who wants to buy the pavilion. He gets nearly everything, and eats
 * alone; Lulu, his Lonely, never grows and never leaves. Their grandmother made
 * kousa on Sundays.
 *
 * Voice: a showman's patter of deals, offers and small print. Calls you
 * "partner". The truth is in the brackets.
 *
 * Look: wiry, brown hair swept to one side and a wide salesman's smile, a
 * burgundy tailcoat with an orange waistcoat, a silk top hat, one hand
 * held out to shake. Stage 2 adds a gold watch chain and a cane, 3 a long
 * unrolled contract, 4 rings and a napkin tucked into his collar, 5 has the hat
 * in his hand, rolled sleeves, a covered dish and a blue butterfly. As a foe:
 * hat pulled low, a closed, crooked smile, fingers crossed.
 */

import { Nature, PetElement, Rarity } from "#/data/elements";
import { BgId } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import { plovanMessage } from "#/i18n/messages";
import { answersSnacks, respectsAHaul } from "./responses";
import { defineStage, type SharedPetDna } from "./stage";

/**
 * Leads each of Promise's five teams. `makeMember` lays the stage, level and moves of the team
 * entry over this record, so those would be lost if they were set here. Nature, size and the three
 * values of 32 stay the same from stage to stage. Whatever is left open goes to `genWildPet` with
 * the name as its seed, so a new name can also change traits that are not written here.
 */
export const sharedEdDna: SharedPetDna = {
	name: "Ed",
	speciesId: SpeciesId.Greed,
	isVivid: true,
	variant: Vivid.Infernal,
	headItemId: ItemId["Silk Top Hat"],
	neckItemId: ItemId["Parasite scarf"],
	sizeDeviation: 190,
	nature: Nature.Assertive,
	intensity: 32,
	clarity: 32,
	stability: 32,
};

/**
 * Stands last in all five teams and stays at pet stage 1 in each, while her level climbs through
 * 19, 35, 51, 67 and 83. That is one above the top of the stage's `levelRange` every time, as 19
 * is to [17, 18]. The levels are written by hand in each team, so moving a range does not move her
 * with it.
 */
export const sharedLuluDna: SharedPetDna = {
	name: "Lulu",
	speciesId: SpeciesId.Lonely,
	isVivid: false,
	headItemId: ItemId["Blue morpho butterfly"],
	sizeDeviation: 100,
	nature: Nature.Proactive,
	intensity: 32,
	clarity: 32,
	stability: 32,
};

/**
 * Takes second place in stages 4 and 5, at the low end of the range both times: 65 in [65, 66] and
 * 81 in [81, 82]. No `nature` is set here, unlike for Ed and Lulu, so it is left to `genWildPet`.
 * Both teams seed that call with the same name, since neither entry is marked `unseeded`.
 */
export const sharedPocketsDna: SharedPetDna = {
	name: "Pockets",
	speciesId: SpeciesId.Gluttony,
	isVivid: true,
	variant: Vivid.Intoxicating,
	headItemId: ItemId["Zolt Gluttony hat"],
	neckItemId: ItemId["Zolt Gluttony scarf"],
	sizeDeviation: 196,
	intensity: 60,
	clarity: 62,
	stability: 30,
};

/**
 * Used in stage 3 alone, and so not exported. Only species, variant and size are fixed; nature,
 * intensity, clarity and stability are left to `genWildPet`, seeded with "Dexter". Setting one of
 * them here would pin it, because the DNA is what the generator is given to start from.
 */
const dexter: SharedPetDna = {
	name: "Dexter",
	speciesId: SpeciesId.Sanctimony,
	isVivid: true,
	variant: Vivid.Phantom,
	sizeDeviation: 25,
};

/**
 * `defineStage` takes `team` out of the record and turns it into `pets` on the first read, so
 * loading this module rolls no pet. Ed comes first and therefore leads. The pets' levels are
 * separate from the horde's `levelRange`: Ed, at 18, is at the top of [17, 18], and Lulu, at 19,
 * is just past it.
 */
export const Promise1Challenger = defineStage({
	name: "Promise",
	stage: 1,
	desc: "Promise has a card for you, and a second card in case you have a friend. He would be interested to hear how you got the friend.",
	action:
		"Partner! One battle, no money down, satisfaction guaranteed! (Mine.)",
	statements: [
		"Congratulations, partner, you've won a free trial of beating me! (Renews daily.)",
		"A loss? I call it an investment in your overconfidence.",
		"Leaving already? Stay five more minutes and I'll throw in a sixth!",
	],
	bg: BgId.SomethingParkSouth,
	elements: [PetElement.Fire, PetElement.Water],
	emotions: [SpeciesId.Greed, SpeciesId.Lonely],
	levelRange: [17, 18],
	team: [
		{
			dna: sharedEdDna,
			stage: 1,
			level: 18,
			moves: [SkillId.Firestorm, SkillId.FlameLance],
		},
		{
			dna: sharedLuluDna,
			stage: 1,
			level: 19,
			moves: [SkillId.Downpour, SkillId.SuperSoak, SkillId.RipCurrent],
		},
	],
});

/**
 * The range rises by 16 from stage 1, from [17, 18] to [33, 34], and each later stage of his adds
 * another 16. Both pets gain 16 levels as well, but only Ed goes up a pet stage. The name has to
 * stay exactly as in the other stages, since name and stage number together are the key to the
 * translated texts.
 */
export const Promise2Challenger = defineStage({
	name: "Promise",
	stage: 2,
	desc: "He has bought the ice cream cart, the benches and the view. People now go and sit somewhere else.",
	action: "Back by popular demand! (Demand estimated.) Step right up, partner!",
	statements: [
		"Name your price for that team, partner. No? What about just for how they look at you?",
		"I have four thousand contacts! (Birthday attendance may vary.)",
		"Lulu? Came free with the first million. Can't seem to return her.",
		"My sister collects trophies. I bought the trophy shop. (She has not called.)",
	],
	bg: BgId.SomethingParkSouth,
	elements: [PetElement.Fire, PetElement.Water],
	emotions: [SpeciesId.Greed, SpeciesId.Lonely],
	levelRange: [33, 34],
	team: [
		{
			dna: sharedEdDna,
			stage: 2,
			level: 34,
			moves: [
				SkillId.FlameLance,
				SkillId.Firestorm,
				SkillId.FesteringFlame,
				SkillId.Pyromania,
			],
		},
		{
			dna: sharedLuluDna,
			stage: 1,
			level: 35,
			moves: [
				SkillId.Downpour,
				SkillId.HydroGulp,
				SkillId.SuperSoak,
				SkillId.ColdSnap,
			],
		},
	],
});

/**
 * Ed wears another hat here. The spread copies his shared DNA and the key after it replaces
 * `headItemId`, so the order matters and the other stages keep the silk hat. His name is
 * untouched, and with it his seed. Dexter brings Sanctimony into the team, and `emotions` lists it
 * for the horde too; the two lists are kept by hand, and neither is worked out from the other.
 */
export const Promise3Challenger = defineStage({
	name: "Promise",
	stage: 3,
	desc: "Promise has made an offer on the pavilion, for the good of the community. The community has chained a bicycle to it.",
	action:
		"Act now, partner, and be crushed by a pillar of society! (Self-appointed.)",
	statements: [
		"It's all for the public good, partner! (Public not included.)",
		"Why do they love that old shed? It leaks! I'd give them a roof with my name on it!",
		"Everybody used to go there on Sundays. I figured the owner would have to be invited.",
	],
	bg: BgId.SomethingParkSouthIII,
	elements: [PetElement.Fire, PetElement.Water],
	emotions: [SpeciesId.Greed, SpeciesId.Lonely, SpeciesId.Sanctimony],
	levelRange: [49, 50],
	previewOffset: 40,
	team: [
		{
			dna: { ...sharedEdDna, headItemId: ItemId["Top hat"] },
			stage: 3,
			level: 49,
			moves: [
				SkillId.FlameGobble,
				SkillId.Firestorm,
				SkillId.DragonBreath,
				SkillId.FlameLance,
			],
		},
		{
			dna: dexter,
			stage: 2,
			level: 50,
			moves: [SkillId.Erode, SkillId.Excavation, SkillId.Dissolve],
		},
		{
			dna: sharedLuluDna,
			stage: 1,
			level: 51,
			moves: [
				SkillId.Downpour,
				SkillId.HydroGulp,
				SkillId.SuperSoak,
				SkillId.ColdSnap,
			],
		},
	],
});

/**
 * Pockets takes Dexter's place in the middle, and `emotions` changes to match, with Gluttony in
 * and Sanctimony out. Ed needs no spread here, so the silk hat from the shared DNA is back. He and
 * Lulu are both at 67, one above the range of [65, 66]. Without a `previewOffset`, the picture
 * gets no margin of its own from this record.
 */
export const Promise4Challenger = defineStage({
	name: "Promise",
	stage: 4,
	desc: "To celebrate owning nearly everything, he gave a banquet for two hundred. He has been eating it since Friday.",
	action:
		"All you can battle, partner! Free dinner included! (Please. There's so much.)",
	statements: [
		"A record turnout, partner! (Of chairs.)",
		"I keep thinking the next one will fill me up. Great business model. Terrible to be in.",
		"You keep coming back and you never buy a thing. What's your angle? (Don't stop.)",
	],
	bg: BgId.SomethingParkSouthIII,
	elements: [PetElement.Fire, PetElement.Water],
	emotions: [SpeciesId.Greed, SpeciesId.Gluttony, SpeciesId.Lonely],
	levelRange: [65, 66],
	team: [
		{
			dna: sharedEdDna,
			stage: 4,
			level: 67,
			moves: [
				SkillId.MoltenFury,
				SkillId.FesteringFlame,
				SkillId.FlameLance,
				SkillId.Firecracker,
			],
		},
		{
			dna: sharedPocketsDna,
			stage: 4,
			level: 65,
			moves: [
				SkillId.Excavation,
				SkillId.ImminentShockwave,
				SkillId.Devour,
				SkillId.StoneSurge,
			],
		},
		{
			dna: sharedLuluDna,
			stage: 1,
			level: 67,
			moves: [
				SkillId.Downpour,
				SkillId.HydroGulp,
				SkillId.SuperSoak,
				SkillId.SurgingTides,
			],
		},
	],
});

/**
 * The same three pets in the same order as in stage 4, which keeps Ed in the lead. Ed and Pockets
 * go up to pet stage 5 while Lulu stays at 1, though at 83 she has the highest level of the three.
 * Each `moves` list stands whole in its own stage and nothing is inherited, so a skill that should
 * carry on has to be repeated, as Lulu's four are here.
 */
export const Promise5Challenger = defineStage({
	name: "Promise",
	stage: 5,
	desc: "Promise has torn up the pavilion contract and turned up at his sister's door with a dish. He made no offer. She let him in anyway.",
	action:
		"No deal today, partner. I'd just like to see you. (That's all. I checked.)",
	statements: [
		"I gave something away and got nothing back, and it's still paying out. Explain that!",
		"Table for two on Sundays, partner. Down 198 seats, and my best quarter ever.",
		"You're my friend. (No terms apply.)",
	],
	bg: BgId.SomethingParkSouthII,
	elements: [PetElement.Fire],
	emotions: [SpeciesId.Greed, SpeciesId.Gluttony, SpeciesId.Lonely],
	levelRange: [81, 82],
	previewOffset: 30,
	team: [
		{
			dna: sharedEdDna,
			stage: 5,
			level: 82,
			moves: [
				SkillId.MoltenFury,
				SkillId.Firestorm,
				SkillId.FieryRampage,
				SkillId.Supernova,
			],
		},
		{
			dna: sharedPocketsDna,
			stage: 5,
			level: 81,
			moves: [
				SkillId.Excavation,
				SkillId.QuakingRetribution,
				SkillId.Devour,
				SkillId.StoneSurge,
			],
		},
		{
			dna: sharedLuluDna,
			stage: 1,
			level: 83,
			moves: [
				SkillId.Downpour,
				SkillId.HydroGulp,
				SkillId.SuperSoak,
				SkillId.SurgingTides,
			],
		},
	],
});

/**
 * Three or more kinds of snack give the first message and 1 point; two, one or none give the
 * second and 0 points, so he never takes friendship away for it. The count is of entries, one a
 * kind, so ten of the same snack still count as one. Both arguments are messages, and swapping
 * them would pass the type check and turn the answers round.
 */
export const PromiseTakingResponse = respectsAHaul(
	plovanMessage(
		"data:walking_off_with_the_whole_0779e37b57",
		"Walking off with the whole inventory! Partner, I respect that more than I can bill.",
	),
	plovanMessage(
		"data:keep_it_partner_i_don_1be55304d8",
		"Keep it, partner. I don't get out of bed for a portfolio that size.",
	),
);

/**
 * Order decides. The first six rules take every throw, the sixth whatever its rarity, so the later
 * ones see only gifts and need no `thrown`. A contrary throw costs 2 even for a legendary snack,
 * which otherwise costs 10. Named items come before the contrary gift: Uni Caviar Toast earns 20
 * from friend or foe, while another legendary gift earns 1 when contrary and 10 when not. The last
 * rule must stay free of conditions, since `answersSnacks` takes the rule it finds apart without
 * checking that there is one.
 */
export const PromiseFoodResponse = answersSnacks([
	{
		thrown: true,
		contrary: true,
		points: -2,
		lines: [
			plovanMessage(
				"data:that_s_a_breach_of_dec4c46d19",
				"That's a breach of friendship, partner! Clause one! (It's the only clause.)",
			),
			plovanMessage(
				"data:and_after_i_gave_you_d8a1d6f515",
				"And after I gave you the preferred customer smile!",
			),
			plovanMessage(
				"data:i_had_you_down_as_a9a3714556",
				"I had you down as a long-term asset, partner. (I had told people.)",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.legendary],
		points: -10,
		lines: [
			plovanMessage(
				"data:do_you_know_the_resale_cd78b38c80",
				"Do you know the resale value of what's running down my neck?",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.epic],
		points: -5,
		lines: [
			plovanMessage(
				"data:that_was_a_premium_product_2910e38dcb",
				"That was a premium product, partner! You could have thrown it at auction!",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.rare],
		points: -2,
		lines: [
			plovanMessage(
				"data:organic_you_re_paying_thirty_ad3dd8d1cd",
				"Organic! You're paying thirty percent extra to stain me!",
			),
		],
	},
	{
		thrown: true,
		grades: [Rarity.basic],
		points: -1,
		lines: [
			plovanMessage(
				"data:assaulted_with_the_economy_option_4e9f909e2c",
				"Assaulted with the economy option. That's what hurts, partner.",
			),
		],
	},
	{
		thrown: true,
		points: -1,
		lines: [
			plovanMessage(
				"data:your_feedback_is_important_to_bd2860e91c",
				"Your feedback is important to us. (It is in our ear.)",
			),
		],
	},
	{
		item: ItemId["Uni Caviar Toast"],
		points: 20,
		lines: [
			plovanMessage(
				"data:uni_caviar_toast_it_tastes_0086c2f88d",
				"Uni caviar toast! It tastes like a closing! Partner, you're in the will! (Page nine.)",
			),
		],
	},
	{
		item: ItemId["Coffee mug"],
		points: 5,
		lines: [
			plovanMessage(
				"data:coffee_no_markup_no_logo_7e21e3d836",
				"Coffee. No markup, no logo. Fine, I'll take it. (I have not slept since March.)",
			),
		],
	},
	{
		item: ItemId.Kousa,
		points: 3,
		lines: [
			plovanMessage(
				"data:kousa_grandma_let_me_hollow_e6b95a3ded",
				"Kousa. Grandma let me hollow out the squash. I sold her the seeds. (She had them framed.)",
			),
		],
	},
	{
		item: ItemId["New York pizza"],
		points: 1,
		lines: [
			plovanMessage(
				"data:new_york_pizza_low_overhead_9f13763568",
				"New York pizza! Low overhead, high volume. You've got an eye, partner.",
			),
		],
	},
	{
		item: ItemId["Bowl of rice"],
		points: -1,
		lines: [
			plovanMessage(
				"data:plain_rice_partner_that_s_70064177d9",
				"Plain rice? Partner, that's not a meal, that's packing material.",
			),
		],
	},
	{
		item: ItemId["Mac and cheese"],
		points: -1,
		lines: [
			plovanMessage(
				"data:mac_and_cheese_i_don_cd7cf3e273",
				"Mac and cheese. I don't take payment in small yellow change.",
			),
		],
	},
	{
		item: ItemId["Pepperoni slice"],
		points: -1,
		lines: [
			plovanMessage(
				"data:one_slice_i_don_t_3a295b0267",
				"One slice? I don't do minority stakes, partner.",
			),
		],
	},
	{
		item: ItemId["Beat up styrofoam cup"],
		points: -20,
		lines: [
			plovanMessage(
				"data:a_used_cup_empty_crushed_f72d7430cb",
				"A used cup. Empty, crushed and left on a bench. Is this a portrait? Get out of my office.",
			),
		],
	},
	{
		contrary: true,
		points: 1,
		lines: [
			plovanMessage(
				"data:a_gift_from_the_competition_a38a2c005e",
				"A gift from the competition? I'll have my lawyers taste it.",
			),
			plovanMessage(
				"data:nothing_s_free_partner_where_8d477d658d",
				"Nothing's free, partner. Where's the small print? Is it under the garnish?",
			),
			plovanMessage(
				"data:trying_to_buy_me_off_ef7e14c547",
				"Trying to buy me off? (Keep going, I want to see if it works.)",
			),
			plovanMessage(
				"data:i_know_a_loss_leader_f116b383f0",
				"I know a loss leader when I smell one. (It smells wonderful.)",
			),
		],
	},
	{
		grades: [Rarity.legendary],
		points: 10,
		lines: [
			plovanMessage(
				"data:now_that_s_top_of_8fe3637e49",
				"Now that's top of the line! Partner, you've been upgraded to Platinum!",
			),
		],
	},
	{
		grades: [Rarity.epic],
		points: 5,
		lines: [
			plovanMessage(
				"data:quality_merchandise_i_d_give_46a375ab97",
				"Quality merchandise! I'd give it five stars, and I usually sell those.",
			),
		],
	},
	{
		grades: [Rarity.rare],
		points: 2,
		lines: [
			plovanMessage(
				"data:berries_in_a_bowl_at_9b1f394d47",
				"Berries in a bowl at twelve dollars. I admire it too much not to eat it.",
			),
		],
	},
	{
		grades: [Rarity.basic],
		points: 0,
		lines: [
			plovanMessage(
				"data:ah_the_free_tier_i_664e7940b9",
				"Ah, the free tier. I'll put it with the other things I'm too polite to price.",
			),
		],
	},
	{
		points: 1,
		lines: [
			plovanMessage(
				"data:received_with_thanks_partner_no_f78d653d21",
				"Received with thanks, partner! (No, really.)",
			),
		],
	},
]);
