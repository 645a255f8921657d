import { plovanMessage } from "#/i18n/messages";

/**
 * The six meditations; `value1` is the pet's name. The recordings "med1" to
 * "med6" speak them: after a change, run `npm run sounds -- med`.
 * "Breathe in" is the third line and "breathe out" the fourth: that is when the
 * pet does so.
 */
export const meditationScripts = (value1: string) => [
	[
		plovanMessage(
			"data:sit_down_next_to_and_557fe70213",
			"Sit down next to {{value1}}, and take one slow breath.",
			{ value1 },
		),
		plovanMessage(
			"data:let_your_shoulders_come_down_340953c6a1",
			"Let your shoulders come down from your ears.",
		),
		plovanMessage(
			"data:breathe_in_through_your_nose_d8ca44cc9b",
			"Breathe in through your nose.",
		),
		plovanMessage(
			"data:let_it_out_a_little_953855b0fd",
			"Let it out, a little longer than it came in.",
		),
		plovanMessage(
			"data:picture_a_pond_just_after_68e90c44c6",
			"Picture a pond, just after someone has waded through.",
		),
		plovanMessage(
			"data:you_can_t_push_the_dd640365ed",
			"You can't push the mud down. It sinks by itself.",
		),
		plovanMessage(
			"data:with_each_breath_the_water_4c2515f897",
			"With each breath, the water is a little clearer.",
		),
		plovanMessage(
			"data:now_feel_the_place_where_8109feda1b",
			"Now feel the place where you are sitting.",
		),
		plovanMessage(
			"data:notice_how_you_feel_any_78bbd35827",
			"Notice how you feel. Any answer will do.",
		),
	],
	[
		plovanMessage(
			"data:get_comfortable_there_is_room_2c7f3554c9",
			"Get comfortable. There is room here beside {{value1}}.",
			{ value1 },
		),
		plovanMessage(
			"data:rest_one_hand_on_your_8191907c7d",
			"Rest one hand on your belly.",
		),
		plovanMessage(
			"data:feel_it_rise_as_the_86373c1755",
			"Feel it rise as the air comes in.",
		),
		plovanMessage(
			"data:feel_it_fall_as_the_bed8d7f521",
			"Feel it fall as the air goes out.",
		),
		plovanMessage(
			"data:imagine_holding_a_warm_cup_c10f27369e",
			"Imagine holding a warm cup in both hands.",
		),
		plovanMessage(
			"data:the_warmth_moves_into_your_7a763ad96a",
			"The warmth moves into your fingers, and up your arms.",
		),
		plovanMessage(
			"data:breathe_out_softly_as_if_0760b0f799",
			"Breathe out softly, as if to cool it.",
		),
		plovanMessage(
			"data:set_the_cup_down_you_be4c6a997c",
			"Set the cup down. You can keep the warmth.",
		),
		plovanMessage(
			"data:when_you_are_ready_look_f79975110b",
			"When you are ready, look around the room.",
		),
	],
	[
		plovanMessage(
			"data:breathe_with_for_a_minute_fe49f7fa97",
			"Breathe with {{value1}} for a minute.",
			{ value1 },
		),
		plovanMessage(
			"data:let_your_jaw_go_loose_b4eb4c5707",
			"Let your jaw go loose.",
		),
		plovanMessage("data:in_slowly_and_out_2af03a9bb4", "In, slowly. And out."),
		plovanMessage(
			"data:you_are_lying_in_the_8f48c809a6",
			"You are lying in the grass, under a wide sky.",
		),
		plovanMessage(
			"data:when_a_thought_comes_let_e8cf011182",
			"When a thought comes, let it be a cloud.",
		),
		plovanMessage(
			"data:some_are_heavy_the_wind_ceffc74cec",
			"Some are heavy. The wind moves those too.",
		),
		plovanMessage(
			"data:you_don_t_have_to_36c60b87d6",
			"You don't have to follow any of them.",
		),
		plovanMessage(
			"data:one_more_breath_all_the_b3f56a0ce3",
			"One more breath, all the way down.",
		),
		plovanMessage(
			"data:wiggle_your_toes_and_come_164d7e8c7a",
			"Wiggle your toes, and come back.",
		),
		plovanMessage(
			"data:how_is_the_weather_in_ef09db9658",
			"How is the weather in you now?",
		),
	],
	[
		plovanMessage(
			"data:settle_in_with_nothing_is_8598b03eaf",
			"Settle in with {{value1}}. Nothing is due this minute.",
			{ value1 },
		),
		plovanMessage(
			"data:imagine_roots_going_down_into_d47ca9f108",
			"Imagine roots, going down into cool, dark earth.",
		),
		plovanMessage(
			"data:breathe_in_and_draw_up_7f80acf951",
			"Breathe in, and draw up what you need.",
		),
		plovanMessage(
			"data:breathe_out_and_let_the_8e162c034e",
			"Breathe out, and let the ground take your weight.",
		),
		plovanMessage(
			"data:feel_where_your_feet_are_8479cc5855",
			"Feel where your feet are resting.",
		),
		plovanMessage(
			"data:take_a_breath_and_let_c677ea7116",
			"Take a breath, and let it go with a sigh.",
		),
		plovanMessage(
			"data:wind_moves_the_branches_the_90179902a7",
			"Wind moves the branches. The trunk stays where it is.",
		),
		plovanMessage(
			"data:stretch_a_little_the_way_64d35efef7",
			"Stretch a little, the way a tree might.",
		),
		plovanMessage(
			"data:see_if_anything_feels_steadier_642049f9cd",
			"See if anything feels steadier than before.",
		),
	],
	[
		plovanMessage(
			"data:come_and_rest_with_at_8dc087705d",
			"Come and rest with {{value1}} at the edge of the sea.",
			{ value1 },
		),
		plovanMessage(
			"data:let_your_hands_lie_open_c325b90587",
			"Let your hands lie open.",
		),
		plovanMessage(
			"data:as_you_breathe_in_a_32bf10b7f7",
			"As you breathe in, a wave slides up the sand.",
		),
		plovanMessage(
			"data:as_you_breathe_out_it_53f2bc8b24",
			"As you breathe out, it slides away.",
		),
		plovanMessage(
			"data:write_one_worry_in_the_bb9910cc17",
			"Write one worry in the wet sand.",
		),
		plovanMessage(
			"data:here_comes_a_wave_the_b89c3bff75",
			"Here comes a wave. The letters soften.",
		),
		plovanMessage(
			"data:here_comes_another_there_is_5b92be1cf7",
			"Here comes another. There is no hurry.",
		),
		plovanMessage(
			"data:let_the_sea_go_quiet_914fafd8b2",
			"Let the sea go quiet, and listen to the room.",
		),
		plovanMessage(
			"data:ask_yourself_gently_what_you_781c9af638",
			"Ask yourself gently what you need next.",
		),
	],
	[
		plovanMessage(
			"data:curl_up_near_and_let_454d1cdb0f",
			"Curl up near {{value1}}, and let your breath slow down.",
			{ value1 },
		),
		plovanMessage(
			"data:soften_your_forehead_and_the_236333d305",
			"Soften your forehead, and the space around your eyes.",
		),
		plovanMessage(
			"data:breathe_in_for_as_long_2d98dca828",
			"Breathe in for as long as feels easy.",
		),
		plovanMessage(
			"data:breathe_out_and_grow_a_3f10612f85",
			"Breathe out, and grow a little heavier.",
		),
		plovanMessage(
			"data:it_is_raining_outside_and_4cd9bbf8dc",
			"It is raining outside, and you are somewhere dry.",
		),
		plovanMessage(
			"data:listen_to_it_on_the_722b7fb10d",
			"Listen to it on the roof. It wants nothing from you.",
		),
		plovanMessage(
			"data:the_garden_is_being_watered_80c7603604",
			"The garden is being watered while you rest.",
		),
		plovanMessage(
			"data:the_rain_thins_out_move_db7190aeac",
			"The rain thins out. Move your fingers.",
		),
		plovanMessage(
			"data:notice_what_has_changed_even_88a3f43787",
			"Notice what has changed, even if it is small.",
		),
	],
];
