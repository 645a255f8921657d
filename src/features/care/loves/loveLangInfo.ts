import { LoveLang } from "#/data/elements";
import { type PlovanMessage, plovanMessage } from "#/i18n";

interface LoveLangInfo {
	title: PlovanMessage;
	description: PlovanMessage;
}

export const loveLangInfo: Record<LoveLang, LoveLangInfo> = {
	[LoveLang.gifts]: {
		title: plovanMessage("ui:receiving_gifts_7a677cfdcb", "Receiving gifts"),
		description: plovanMessage(
			"ui:and_this_pet_feels_most_db0df092a8_complete",
			"A love language is the way someone most likes to show care and to receive it, and this pet feels most loved when you think of it long enough to bring something it will like.",
		),
	},
	[LoveLang.touch]: {
		title: plovanMessage("ui:physical_touch_27793ef02a", "Physical touch"),
		description: plovanMessage(
			"ui:and_this_pet_really_values_cec76821f7_complete",
			"A love language is the way someone most likes to show care and to receive it, and this pet really values being close enough to lean on the ones it cares about.",
		),
	},
	[LoveLang.time]: {
		title: plovanMessage("ui:quality_time_e7e71a7a62", "Quality time"),
		description: plovanMessage(
			"ui:and_this_pet_really_appreciates_e6f5b396f1_complete",
			"A love language is the way someone most likes to show care and to receive it, and this pet really appreciates being with the ones it cares about, with nowhere else to be.",
		),
	},
	[LoveLang.words]: {
		title: plovanMessage(
			"ui:words_of_affirmation_060e299d98",
			"Words of affirmation",
		),
		description: plovanMessage(
			"ui:and_this_pet_places_a_a67036093c_complete",
			"A love language is the way someone most likes to show care and to receive it, and this pet places a high value on the effort it takes to say a kind thing out loud.",
		),
	},
	[LoveLang.service]: {
		title: plovanMessage("ui:acts_of_service_8847980218", "Acts of service"),
		description: plovanMessage(
			"ui:and_this_pet_places_a_b99942dd1c_complete",
			"A love language is the way someone most likes to show care and to receive it, and this pet places a lot of trust in small helpful deeds, which tell it more than words can.",
		),
	},
};

export const loveLangCreatorNote = [
	plovanMessage(
		"ui:feeling_well_has_a_lot_af9eb1340b",
		"Feeling well has a lot to do with understanding yourself, and just as much with understanding the people around you.",
	),
	plovanMessage(
		"ui:one_person_says_i_love_37d48904b2",
		'One person says "I love you", and another quietly fixes your bike. Learning to show your care so that it arrives, and to notice the care that others are trying to show you, is a part of wellness that nobody ever finishes.',
	),
	plovanMessage(
		"ui:we_hope_this_little_exercise_0a5e43ce90",
		"We hope this little exercise gets you thinking about how many ways there are to say the same warm thing. :)",
	),
];
