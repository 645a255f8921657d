// Each line has a recording, by its place in the list. After a change:
// npm run sounds -- stacy chad
import { plovanMessage } from "#/i18n/messages";

export const stacyLines = [
	plovanMessage(
		"data:you_are_safe_right_now_3ec8190e81",
		"You are safe right now. I'm here, and I'm staying with you.",
	),
	plovanMessage(
		"data:this_is_a_wave_it_d93bcbfa85",
		"This is a wave. It will rise, and then it will settle again.",
	),
	plovanMessage(
		"data:let_your_next_breath_out_9087ac3515",
		"Let your next breath out be slow, as if you were cooling some tea.",
	),
	plovanMessage(
		"data:a_fast_heart_is_your_8a1416806a",
		"A fast heart is your body trying to protect you. It will slow down by itself.",
	),
	plovanMessage(
		"data:you_don_t_have_to_5f78c258b7",
		"You don't have to fight this feeling. You can let it pass through.",
	),
	plovanMessage(
		"data:notice_the_ground_underneath_you_63fa1866eb",
		"Notice the ground underneath you. It is holding all of your weight.",
	),
	plovanMessage(
		"data:panic_is_very_uncomfortable_but_3c5a1025f9",
		"Panic is very uncomfortable, but it does not last.",
	),
	plovanMessage(
		"data:let_your_shoulders_sink_a_1494db008c",
		"Let your shoulders sink a little, and let your jaw go soft.",
	),
	plovanMessage(
		"data:you_don_t_need_big_2259ad5a2c",
		"You don't need big breaths. Small, gentle ones are enough.",
	),
	plovanMessage(
		"data:frightening_thoughts_are_part_of_ea5acf4827",
		"Frightening thoughts are part of the panic. You don't have to believe them.",
	),
	plovanMessage(
		"data:you_have_done_nothing_wrong_a13b89a9ff",
		"You have done nothing wrong. This happens to so many people.",
	),
	plovanMessage(
		"data:rest_one_hand_in_the_22c93be420",
		"Rest one hand in the other, and let it be held.",
	),
	plovanMessage(
		"data:tingling_and_dizziness_often_come_e114b0dc8f",
		"Tingling and dizziness often come with panic, and they fade when it does.",
	),
	plovanMessage(
		"data:there_is_nothing_you_need_e21ac3e0c5",
		"There is nothing you need to solve just now. It can all wait.",
	),
	plovanMessage(
		"data:find_one_thing_near_you_cfabaf8259",
		"Find one thing near you, and let your eyes rest on its color.",
	),
	plovanMessage(
		"data:your_body_knows_the_way_6dd2b7f529",
		"Your body knows the way back to calm. Take all the time you need.",
	),
];

export const chadLines = [
	plovanMessage(
		"data:i_ve_got_you_you_9ecfaaa5d8",
		"I've got you. You are safe, and we are getting through this.",
	),
	plovanMessage(
		"data:this_is_a_false_alarm_f61e3c88df",
		"This is a false alarm. It is loud, but it will switch off.",
	),
	plovanMessage(
		"data:plant_both_feet_on_the_ae7398160e",
		"Plant both feet on the floor. Press down. That is solid ground.",
	),
	plovanMessage(
		"data:breathe_in_through_your_nose_bbb324bacd",
		"Breathe in through your nose. Now out, nice and slow.",
	),
	plovanMessage(
		"data:that_rush_is_adrenaline_your_15cb77f92a",
		"That rush is adrenaline. Your body is built to handle it.",
	),
	plovanMessage(
		"data:panic_always_peaks_and_then_9e25208031",
		"Panic always peaks, and then it drops. You can outlast it.",
	),
	plovanMessage(
		"data:don_t_wrestle_the_wave_b762c2d7ea",
		"Don't wrestle the wave. Stay loose, and ride it in.",
	),
	plovanMessage(
		"data:open_your_hands_drop_your_f9cceb1098",
		"Open your hands. Drop your shoulders. Good.",
	),
	plovanMessage(
		"data:you_are_not_losing_control_2be8d03d85",
		"You are not losing control. You are scared, and you are still in charge.",
	),
	plovanMessage(
		"data:look_around_and_name_three_f4591aeb83",
		"Look around and name three things you see. You are right here.",
	),
	plovanMessage(
		"data:you_have_made_it_through_2a4be23324",
		"You have made it through hard moments before. You will make it through this one.",
	),
];
