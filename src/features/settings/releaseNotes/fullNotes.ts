/*
 * Holds the long notes that "See more" opens, as sections of a header and its items, keyed by
 * species. The texts are messages, not finished strings: ChangeLogModalScreen renders them when it
 * draws them. releaseNotes.ts looks a release up by its species and turns a missing key into an
 * empty list, which hides the button, so a release with nothing more to say needs no entry here.
 * Persistence has one section of five items; Mischief has two, of nine and eleven, and
 * releaseNotes.test.tsx counts those twenty bullets, so a change to them must be matched there.
 */
import { SpeciesId } from "#/data/species";
import { type PlovanMessage, plovanMessage } from "#/i18n";

/**
 * Sections appear in the order in which they are listed. An empty list under a species would act
 * just like a missing one, as the screen looks only at the length.
 */
export interface NotesSection {
	/**
	 * Serves as the section's React key once rendered, so it must be unique within one species.
	 * Two species may share a header, as both do with "Plovan", because the screen shows a single
	 * release at a time.
	 */
	header: PlovanMessage;
	/**
	 * Written without a bullet, since the screen puts "• " before each. The rendered text is the
	 * item's key, so no two items of a section may read the same in any language.
	 */
	items: readonly PlovanMessage[];
}

/** By the species that the release announces; most have none. */
export const fullNotes: Partial<Record<SpeciesId, NotesSection[]>> = {
	[SpeciesId.Persistence]: [
		{
			header: plovanMessage("ui:plovan_b9441ebe6b", "Plovan"),
			items: [
				plovanMessage(
					"ui:a_new_nimbrel_persistence_has_ffb5196f4c",
					"A new Nimbrel, Persistence, has arrived. It took a few tries.",
				),
				plovanMessage(
					"ui:daily_quests_small_things_to_5761d375ed",
					"Daily quests: small things to do, paid in ghost mushrooms.",
				),
				plovanMessage(
					"ui:checking_in_with_a_pet_11fb785945",
					"Checking in with a pet now takes one tap.",
				),
				plovanMessage(
					"ui:you_can_stamp_your_journal_a97dcadef1",
					"You can stamp your journal straight from the menu.",
				),
				plovanMessage(
					"ui:background_music_and_meditations_load_42b95c41fd",
					"Background music and meditations load faster.",
				),
			],
		},
	],
	[SpeciesId.Mischief]: [
		{
			header: plovanMessage("ui:plovan_b9441ebe6b", "Plovan"),
			items: [
				plovanMessage(
					"ui:a_new_nimbrel_mischief_has_58f31d7100",
					"A new Nimbrel, Mischief, has arrived. Count your socks.",
				),
				plovanMessage(
					"ui:two_new_activities_to_water_85bacd22f6",
					"Two new activities to water your plants with.",
				),
				plovanMessage(
					"ui:befriending_a_visitor_now_takes_36ffdf9c2b",
					"Befriending a visitor now takes a single tap.",
				),
				plovanMessage(
					"ui:a_meme_screen_put_words_41bb4736f0",
					"A meme screen: put words in the mouth of a pet, and share the picture.",
				),
				plovanMessage(
					"ui:two_new_items_rejuvenation_root_4a603cdca5",
					"Two new items, rejuvenation root and cleansing tea, give a pet a fresh start.",
				),
				plovanMessage(
					"ui:watering_is_simpler_one_activity_72933b2c77",
					"Watering is simpler: one activity a day is enough.",
				),
				plovanMessage(
					"ui:the_legendary_egg_has_a_043569a039",
					"The legendary egg has a new price in crystals.",
				),
				plovanMessage(
					"ui:more_kinds_of_nimbrel_can_ac75eb268b",
					"More kinds of Nimbrel can hatch from a legendary egg.",
				),
				plovanMessage(
					"ui:eggs_now_hatch_in_8_69339390d0",
					"Eggs now hatch in 8 hours, about one good sleep.",
				),
			],
		},
		{
			header: plovanMessage("ui:battle_1b18ebbc3f", "Battle"),
			items: [
				plovanMessage(
					"ui:hot_potato_has_been_reworked_072f9d4916",
					"Hot Potato has been reworked. Please still do not hold it.",
				),
				plovanMessage(
					"ui:shapeshift_has_been_reworked_which_6db2448baa",
					"Shapeshift has been reworked, which it rather enjoyed.",
				),
				plovanMessage(
					"ui:gaslight_has_been_reworked_no_f553952020",
					"Gaslight has been reworked. No, it was not always like this.",
				),
				plovanMessage(
					"ui:leaf_volley_is_stronger_a1d850eb12",
					"Leaf Volley is stronger.",
				),
				plovanMessage(
					"ui:log_thump_lands_with_more_70f32a56fd",
					"Log Thump lands with more of a thump.",
				),
				plovanMessage(
					"ui:mending_strike_has_been_strengthened_9ae8340307",
					"Mending Strike has been strengthened.",
				),
				plovanMessage(
					"ui:supernova_burns_a_little_less_fa2e4a6403",
					"Supernova burns a little less brightly.",
				),
				plovanMessage(
					"ui:wrecking_ball_wrecks_slightly_less_e57edfbbdc",
					"Wrecking Ball wrecks slightly less.",
				),
				plovanMessage(
					"ui:hard_crust_has_been_baked_2ec1801ef9",
					"Hard Crust has been baked a little harder.",
				),
				plovanMessage(
					"ui:the_passive_kinetic_fuel_has_06e6c5146a",
					"The passive Kinetic Fuel has been retuned.",
				),
				plovanMessage(
					"ui:the_nimbrels_of_the_hardest_06d79358bf",
					"The Nimbrels of the hardest challengers have lower stats.",
				),
			],
		},
	],
};
