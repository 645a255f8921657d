/*
 * Hyphen, sixteen, is the park's only volunteer junior ranger and is ready for
 * everything except a nice day. She is cheerful the way a kettle is. She wants
 * to lead the guided walk, and in the end she does, frightened the whole way.
 * Minnie, her tiny level-1 pet, is kept away from all danger until it turns out
 * not to need that.
 *
 * Voice: quick and bright, breaks off with a dash to correct or warn herself,
 * apologizes, packs things "just in case".
 *
 * Look: short, dark brown skin, two round hair puffs, huge round glasses, a
 * leaf-green ranger's shirt and shorts, a backpack bigger than she is, whose
 * straps she grips. Stage 2 adds a whistle, 3 a bicycle helmet, 4 a long
 * trailing checklist and a bedroll, 5 a ranger's hat and a guide's pennant,
 * with a much smaller pack. As a foe: ducked behind a pot lid, eyes wide, mouth
 * wobbling.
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

/**
 * All five Hyphen teams point at this one object, so a change to it reaches every stage. What
 * grows is written in the team entries around it: Minnie's level goes 1, 1, 1, 56, 73, while her
 * pet stage stays 1 throughout. She is not vivid, so no variant is given. She is the one pet in
 * the file with a nature pinned, and her three scores are spelled out as 1 rather than left out.
 */
export const sharedMinnieDna: SharedPetDna = {
	name: "Minnie",
	speciesId: SpeciesId.Anxious,
	isVivid: false,
	headItemId: ItemId["Ruby hair bow"],
	sizeDeviation: 1,
	nature: Nature.Aggressive,
	intensity: 1,
	clarity: 1,
	stability: 1,
};

/**
 * Gopher fights in stages 1 to 4 and is gone from 5. Level and pet stage sit in the team entries,
 * not here, so the same object serves at levels 9, 27, 43 and 58, and at pet stages 1, 2, 3 and 3.
 * Being vivid, it names a variant.
 */
export const sharedGopherDna: SharedPetDna = {
	name: "Gopher",
	speciesId: SpeciesId.Anxious,
	isVivid: true,
	variant: Vivid.Illusive,
	neckItemId: ItemId["Parasite scarf"],
	sizeDeviation: 120,
};

/**
 * Private to the file, unlike Minnie and Gopher. Stage 2 uses the object as it is; stage 3 spreads
 * it into a copy and adds a hat. Setting the hat here instead would put it on Teddy in stage 2 as
 * well.
 */
const teddy: SharedPetDna = {
	name: "Teddy",
	speciesId: SpeciesId.Anxious,
	isVivid: false,
	sizeDeviation: 1,
};

/**
 * Used once, at the head of the stage 4 team. No other pet of Hyphen's is of the Judgement
 * species, so the second emotion listed for that stage rests on Skyla.
 */
const skyla: SharedPetDna = {
	name: "Skyla",
	speciesId: SpeciesId.Judgement,
	isVivid: true,
	variant: Vivid.Jaded,
	sizeDeviation: 90,
};

/**
 * Leads the stage 5 team at level 75, one above that stage's range. The species is the same as
 * Minnie's, Gopher's and Teddy's; the variant, the size and the worn items are what set Chestnut
 * apart.
 */
const chestnut: SharedPetDna = {
	name: "Chestnut",
	speciesId: SpeciesId.Anxious,
	isVivid: true,
	variant: Vivid.Carnivorous,
	headItemId: ItemId["Cowboy hat"],
	neckItemId: ItemId["Black cat scarf 2022"],
	sizeDeviation: 130,
};

/**
 * The one Panic pet in the file, so the Panic emotion of stage 5 rests on this entry. A statement
 * of that stage also calls Lemon by name: rename or replace the pet and that line has to change
 * with it.
 */
const lemon: SharedPetDna = {
	name: "Lemon",
	speciesId: SpeciesId.Panic,
	isVivid: true,
	variant: Vivid.Maverick,
	headItemId: ItemId.Dandelion,
	neckItemId: ItemId["Retro pink flower collar"],
	sizeDeviation: 140,
};

/**
 * The level range does not bound the team: against 7 to 8, Minnie stands at 1 and Gopher at 9. The
 * two are written separately, so shifting the range in this literal leaves the pets' levels where
 * they are.
 */
export const Hyphen1Challenger = defineStage({
	name: "Hyphen",
	stage: 1,
	desc: "Hyphen has checked the battlefield for roots, wasps and sinkholes. She would like to check it once more.",
	action:
		"Hi! I'm next—sorry—if that's okay? I brought bandages for both of us!",
	statements: [
		"Oh good, I lost! I mean—not good—but now I can stop worrying that I will!",
		"Is everyone okay? Are you okay? Is Minnie—Minnie, blink twice!",
		"That was fun! I think! It feels a lot like the other thing!",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Wood],
	emotions: [SpeciesId.Anxious],
	levelRange: [7, 8],
	team: [
		{
			dna: sharedMinnieDna,
			stage: 1,
			level: 1,
			moves: [SkillId.Poke],
			unseeded: true,
		},
		{ dna: sharedGopherDna, stage: 1, level: 9, moves: [SkillId.Poke] },
	],
});

/**
 * The range fits a climb of two levels for each rung of the ladder. Pandora, the last rung, has 19
 * to 20 in her first stage, and Hyphen comes three rungs later, so 19 + 3 × 2 = 25. Minnie stays
 * at level 1 between pets at 27 and 26, and the last statement excuses her for it, so her level
 * and that line belong together.
 */
export const Hyphen2Challenger = defineStage({
	name: "Hyphen",
	stage: 2,
	desc: "The park needs someone to lead the Sunday nature walk. Hyphen has put her name down in very light pencil.",
	action: "I've planned for forty ways this can go! You win in—um—thirty-nine.",
	statements: [
		"That was number twenty-six! The one without the geese! Oh, what a relief.",
		"Sorry—was that a good enough battle? I can lose again if it was too short!",
		"I packed a spare whistle, just in case. And a whistle for finding the spare.",
		"Minnie's only level one because—well—have you seen the other levels?",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Wood],
	emotions: [SpeciesId.Anxious],
	levelRange: [25, 26],
	team: [
		{
			dna: sharedGopherDna,
			stage: 2,
			level: 27,
			moves: [SkillId.Poke, SkillId.TendrilSlap, SkillId.TreeTrunkSmash],
		},
		{
			dna: sharedMinnieDna,
			stage: 1,
			level: 1,
			moves: [SkillId.Jitters, SkillId.LeafVolley],
			unseeded: true,
		},
		{
			dna: teddy,
			stage: 3,
			level: 26,
			moves: [SkillId.Entangle, SkillId.LogThump],
		},
	],
});

/**
 * The hat is written after the spread, so it would win even if teddy were given a head item of its
 * own; placed before the spread, it would lose to one. The shared object is not touched. One of
 * the statements talks about the top hat and depends on this override. Minnie has a full four
 * moves by now, yet is still at level 1 and still unseeded.
 */
export const Hyphen3Challenger = defineStage({
	name: "Hyphen",
	stage: 3,
	desc: "The walk has been put off three times: for rain, for the chance of rain, and for a suspicious lack of it.",
	action:
		"Quick battle? I've been up since four—no reason—just getting a head start!",
	statements: [
		"The helmet's for acorns! They fall from so high—and nobody's in charge of it!",
		'I said "you too" to the ticket machine on Monday and I\'m—yep—still there.',
		"What if they ask me about a bird and it's—I don't know—a new bird?",
		"I made a list of my worries, and it helped! Then I lost it. Anyone could be reading it!",
		"Teddy wears the top hat so he'll be dressed for it if there's—you know—news.",
		"Good game! Are you mad at me? You'd say, right? You'd—okay. But now?",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Wood],
	emotions: [SpeciesId.Anxious],
	levelRange: [41, 42],
	team: [
		{
			dna: { ...teddy, headItemId: ItemId["Top hat"] },
			stage: 3,
			level: 42,
			moves: [
				SkillId.Splinter,
				SkillId.Entangle,
				SkillId.LogThump,
				SkillId.TreeTrunkSmash,
			],
		},
		{
			dna: sharedMinnieDna,
			stage: 1,
			level: 1,
			moves: [
				SkillId.Jitters,
				SkillId.Poke,
				SkillId.LeafVolley,
				SkillId.LogThump,
			],
			unseeded: true,
		},
		{
			dna: sharedGopherDna,
			stage: 3,
			level: 43,
			moves: [
				SkillId.Poke,
				SkillId.TendrilSlap,
				SkillId.ReturnToTheForest,
				SkillId.TreeTrunkSmash,
			],
		},
	],
});

/**
 * Minnie's level and a statement must agree: she was at 1 in stage 3, and 1 + 55 = 56, the
 * fifty-five levels Hyphen reports. Change one and the other is wrong. From here on her entry also
 * drops the unseeded flag it carried in the first three stages, though her pet stage remains 1.
 */
export const Hyphen4Challenger = defineStage({
	name: "Hyphen",
	stage: 4,
	desc: "Hyphen is sure that the whole park is judging her. She has asked around, and most of it hadn't noticed she was there.",
	action:
		"I'm going to be bad at this in front of people! On purpose—it's homework!",
	statements: [
		"I lost and everyone saw and—look—that man's just going on with his sandwich!",
		"Skyla gives me marks out of ten. I got a four! I'd been assuming it went below zero!",
		"I let Minnie train. She's—um—she gained fifty-five levels. I think she'd been waiting.",
		"Five things I can see, four I can touch, three I can—oh, hey. My hands came back.",
		"I only said sorry twice today! Sorry, that's bragging. Oh—three.",
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Wood],
	emotions: [SpeciesId.Anxious, SpeciesId.Judgement],
	levelRange: [57, 58],
	team: [
		{
			dna: skyla,
			stage: 4,
			level: 59,
			moves: [
				SkillId.VerticalPlummet,
				SkillId.MendingStrike,
				SkillId.CorrosiveBlast,
				SkillId.LaserPrecision,
			],
		},
		{
			dna: sharedGopherDna,
			stage: 3,
			level: 58,
			moves: [
				SkillId.Poke,
				SkillId.TendrilSlap,
				SkillId.ReturnToTheForest,
				SkillId.TreeTrunkSmash,
			],
		},
		{
			dna: sharedMinnieDna,
			stage: 1,
			level: 56,
			moves: [
				SkillId.Jitters,
				SkillId.Poke,
				SkillId.LeafVolley,
				SkillId.LogThump,
			],
		},
	],
});

/**
 * The ladder's stage count is a separate number, 5, in ladder.ts, so a sixth stage would need it
 * raised as well: getStagesBeatenHere caps at it, and 7 stages beaten would still count as 5. Fire
 * and Panic join Wood and Anxious for the first time. Minnie, level with Lemon at 73, has none of
 * the moves from her earlier teams.
 */
export const Hyphen5Challenger = defineStage({
	name: "Hyphen",
	stage: 5,
	desc: "On Sunday it poured, the map blew away and there were geese. Hyphen brought all nine walkers home, and two have booked again.",
	action: "I'm terrified! Come on over—I've found out I can do both!",
	statements: [
		"It all went wrong and then it was—just—afternoon! There's an afternoon after!",
		"My knees still shake. I tell the group it's how rangers test the ground!",
		"I left the big backpack at home! I only visit it—you know—just in case.",
		'Lemon screams, I say "thanks for letting me know," and we—yep—we keep walking!',
	],
	bg: BgId.SomethingParkPavillion,
	elements: [PetElement.Wood, PetElement.Fire],
	emotions: [SpeciesId.Anxious, SpeciesId.Panic],
	levelRange: [73, 74],
	previewOffset: 40,
	team: [
		{
			dna: chestnut,
			stage: 4,
			level: 75,
			moves: [
				SkillId.Poke,
				SkillId.Jitters,
				SkillId.JungleRush,
				SkillId.MoltenFury,
			],
		},
		{
			dna: lemon,
			stage: 5,
			level: 73,
			moves: [
				SkillId.HotPotato,
				SkillId.GoingNuclear,
				SkillId.Germinate,
				SkillId.JungleRush,
			],
		},
		{
			dna: sharedMinnieDna,
			stage: 1,
			level: 73,
			moves: [SkillId.GrowthSpurt, SkillId.JungleRush, SkillId.Germinate],
		},
	],
});

/**
 * Each message pairs a key with its English text. The key opens with the first words of that text,
 * lower-cased and joined by underscores, here "oh_good_keep_them_you", so rewording the start of a
 * line leaves its key out of step. The stages above pass their texts as plain strings instead.
 */
export const HyphenTakingResponse = wishesWell(
	plovanMessage(
		"data:oh_good_keep_them_you_3c21b57201",
		"Oh, good, keep them—you might get stranded! Bye! Get home safe! Mind the root!",
	),
);

/**
 * The entries run from narrow to broad, and the last has no condition at all, so any snack fits
 * it. Their order matters to whoever reads them from the top: kale salad and ramen do not say
 * whether they were thrown, but a thrown one meets the thrown entries first, at -2 or -1, before
 * the 20 points. The contrary gift has to say thrown: false, because it stands above the general
 * thrown entry. It also stands above the two favorites.
 */
export const HyphenFoodResponse = answersSnacks([
	{
		thrown: true,
		contrary: true,
		sometimes: true,
		points: -2,
		lines: [
			plovanMessage(
				"data:oh_i_knew_it_i_6e278243a1",
				"Oh—I knew it—I knew you secretly didn't like me. I was really hoping to be wrong.",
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
				"data:for_me_but_i_had_75e6da3737",
				"For me? But I had you under Hazards! Hang on—I need to redo the whole binder!",
			),
		],
	},
	{
		thrown: true,
		points: -1,
		lineByItem: true,
		lines: [
			plovanMessage(
				"data:ah_did_it_slip_it_25bf2bc8d0",
				"Ah! Did it slip? It slipped, right? Is your wrist okay?",
			),
			plovanMessage(
				"data:oh_no_oh_no_the_ef6f6d1117",
				"Oh no—oh no, the ants will come—and then whatever eats ants!",
			),
			plovanMessage(
				"data:was_that_something_i_said_3512388970",
				"Was that something I said? Was it—wait—was it the thing from Monday?",
			),
		],
	},
	{
		item: ItemId["Organic kale salad"],
		points: 20,
		lines: [
			plovanMessage(
				"data:kale_salad_my_favorite_it_e25047bc9c",
				"Kale salad! My favorite! It's so hard to chew that I can't think about anything else!",
			),
		],
	},
	{
		item: ItemId["Miso Ramen"],
		points: 20,
		lines: [
			plovanMessage(
				"data:miso_ramen_my_glasses_fog_728ee6d3f4",
				"Miso ramen! My glasses fog up and the whole world just—goes away for a bit. Thank you!",
			),
		],
	},
	{
		points: 1,
		lineByItem: true,
		lines: [
			plovanMessage(
				"data:oh_yay_i_packed_six_26563cede5",
				"Oh, yay! I packed six lunches, but they're all for emergencies!",
			),
			plovanMessage(
				"data:for_me_i_love_it_9cd7519ac4",
				"For me? I love it! I'm not even going to check the date! ...Okay—it's fine—I love it!",
			),
			plovanMessage(
				"data:thank_you_this_wasn_t_7525cbbe95",
				"Thank you! This wasn't in any of my plans—I forgot things can go well!",
			),
		],
	},
]);
