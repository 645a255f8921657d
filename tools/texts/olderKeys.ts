/**
 * Keys whose English text was edited, made a plural or completed to a whole
 * sentence after the key was made. Edit the English text of a hashed key, and
 * the key stays and joins this list.
 */
export const keysOlderThanTheirText = new Set([
	"200_gems_a7242c52be",
	"0_0_experience_e4b6d19352",
	"0_shop_refresh_cfcc02878e",
	"and_this_pet_feels_most_db0df092a8_complete",
	"and_this_pet_places_a_a67036093c_complete",
	"and_this_pet_places_a_b99942dd1c_complete",
	"and_this_pet_really_appreciates_e6f5b396f1_complete",
	"and_this_pet_really_values_cec76821f7_complete",
	"approximately_1_in_every_pets_f6ccfd71ce_count",
	"conjure_vivid_cloud_447be82dc6",
	"created_ago_59756d2261",
	"day_streak_12a87c1597_count",
	"gems_c7b763235d_count",
	"get_200_gems_5e33e844f5",
	"get_more_messages_06c3cd6499",
	"get_username_change_for_1_ddb8d452bc",
	"has_training_points_ab70ae1451_count",
	"progress_524ae58e24",
	"spend_1_000_gems_to_43875c7b13",
	"this_will_cost_100sm_3aa4db78cb",
	"unlock_for_400_gems_cbfbc03d0d_count",
	"unlock_for_gems_526f385dd4_count",
	"unlock_for_gems_f56989c430_count",
	"xp_7cbdc4adf9",
	"you_found_a_new_pet_4e344418c6",
	"you_need_1_000_gems_022630dd1d",
	"your_has_become_391a170755",
	"your_is_covered_in_dust_9bfa1336db",
	"your_team_gained_a_total_4903689027",
]);
