import { TutProgress } from "#/data/ids";
import { type PlovanMessage, plovanMessage } from "#/i18n";

export interface TutStepInfo {
	hint: PlovanMessage;
	title: PlovanMessage;
	/** The paragraphs of the card. */
	descFn: (starterName: string) => PlovanMessage[];
}

/** What each step says. Worlds of earlier versions can be at a step that says nothing. */
export const tutInfoMap: Partial<Record<TutProgress, TutStepInfo>> = {
	[TutProgress.checkInWithStarter]: {
		hint: plovanMessage("ui:check_in_20e82b4d23", "Check in"),
		title: plovanMessage(
			"ui:tap_your_nimbrel_and_check_caefcb2496",
			"Tap your Nimbrel and check in!",
		),
		descFn: (starterName) => [
			plovanMessage(
				"ui:your_plovan_of_consciousness_is_440e7f2a1a",
				"Your plovan of consciousness is home to creatures like your friend, {{value1}}. Why don't you go say hi to start?",
				{ value1: starterName },
			),
		],
	},
	[TutProgress.waterPlant]: {
		hint: plovanMessage("ui:nourish_plant_88e2cc8be8", "Nourish plant"),
		title: plovanMessage(
			"ui:tap_your_sprout_to_water_60f122a966",
			"Tap your sprout to water it!",
		),
		descFn: () => [
			plovanMessage(
				"ui:growing_a_lush_oasis_will_ab92183983",
				"Growing a lush oasis will make your plovan hospitable to visitors. To attract new species of Nimbrels, you'll want to nurture your plants at least once a day.",
			),
		],
	},
	[TutProgress.befriendAPet]: {
		hint: plovanMessage("ui:befriend_a_pet_b0d109ed87", "Befriend a pet"),
		title: plovanMessage(
			"ui:tap_the_new_nimbrel_to_f87ada169d",
			"Tap the new Nimbrel to befriend.",
		),
		descFn: () => [
			plovanMessage(
				"ui:some_wild_nimbrels_are_already_053c1d2aaa",
				"Some wild Nimbrels are already quite friendly. Others may need a little more coaxing.",
			),
		],
	},
	[TutProgress.viewNimbrels]: {
		hint: plovanMessage("ui:your_nimbrels_54e62e6e4c", "Your Nimbrels"),
		title: plovanMessage(
			"ui:view_your_nimbrels_3aca1a5e6a",
			"View your Nimbrels.",
		),
		descFn: () => [
			plovanMessage(
				"ui:this_is_where_you_will_50c5a6631f",
				"This is where you will be able to view all the Nimbrels that you have befriended.",
			),
			plovanMessage(
				"ui:you_can_star_your_favorites_e2f8032135",
				"You can star your favorites, see everyone's unique characteristics, and let go of pets here. ",
			),
		],
	},
	[TutProgress.placeTree]: {
		hint: plovanMessage("ui:plant_a_tree_27f8764aef", "Plant a tree"),
		title: plovanMessage(
			"ui:plant_your_first_tree_2337faba70",
			"Plant your first tree.",
		),
		descFn: () => [
			plovanMessage(
				"ui:different_species_of_nimbrels_like_ae4322b946",
				"Different species of Nimbrels like different plants. To meet them all, you will need to fill your plovan with different types of trees and flowers.",
			),
		],
	},
	[TutProgress.vividWater]: {
		hint: plovanMessage("ui:colorful_trees_1f4b494d4e", "Colorful trees"),
		title: plovanMessage(
			"ui:change_your_plant_s_color_175e0ff5d2",
			"Change your plant's color.",
		),
		descFn: () => [
			plovanMessage(
				"ui:change_the_color_of_your_c683f4b6b4",
				"Change the color of your plant to one of the 96 different Vivid variants.",
			),
		],
	},
	[TutProgress.outro]: {
		hint: plovanMessage("ui:notifications_788011833a", "Notifications"),
		title: plovanMessage(
			"ui:enable_notifications_682be64ae7",
			"Enable notifications",
		),
		descFn: () => [
			plovanMessage(
				"ui:get_reminders_to_check_in_d9fd212382",
				"Get reminders to check in on your plovan and earn rewards for watering your plants.",
			),
		],
	},
	[TutProgress.done]: {
		hint: plovanMessage("ui:all_set_e8b2e6e071", "All set!"),
		title: plovanMessage(
			"ui:you_re_all_good_to_70a400f209",
			"You're all good to go.",
		),
		descFn: () => [
			plovanMessage(
				"ui:your_plovan_of_consciousness_will_d6f3b40f89",
				"Your plovan of consciousness will soon be home to all sorts of different creatures, so be sure to check back every day and nourish it well!",
			),
		],
	},
};

/** The steps follow their numbers. Only worlds of earlier versions stop at `closeAndOpenPhone`. */
export const stepAfter = (step: TutProgress): TutProgress =>
	step === TutProgress.waterPlant ? TutProgress.befriendAPet : step + 1;
