import { plovanMessage, renderPlovanMessage } from "#/i18n";
import { choose } from "#/lib/random";
import { ONE_DAY } from "#/lib/time";
import type { NotificationContent } from "#/platform/notifications";
import { useGeneralStore } from "#/state/general";
import {
	cancelNotifsWithPrefix,
	cancelPlovanNotification,
	safeScheduleNotificationAsync,
} from "./queue";

export const onReminderPrefix = "onReminder:";

/** Which rung of the ladder a text belongs to. It travels in the notification's data. */
export type LadderTemplate = {
	type: "ladder";
	/** From 0 to 6. */
	day: number;
	/** 0: the pet misses the player. 1: it asks how they are. */
	variant: number;
};

const rungs = [
	[
		{
			title: plovanMessage(
				"ui:your_nimbrel_misses_you_870e7a813a",
				"Your Nimbrel misses you!",
			),
			body: plovanMessage("ui:come_back_92eea09de8", "Come back...? 🥺"),
		},
		{
			title: plovanMessage("ui:quick_check_in_e01b72dc63", "Quick check-in!"),
			body: plovanMessage(
				"ui:how_are_you_feeling_today_ec6a734a36",
				"How are you feeling today?",
			),
		},
	],
	[
		{
			title: plovanMessage(
				"ui:your_nimbrel_wonders_fea21fe54b",
				"Your Nimbrel wonders:",
			),
			body: plovanMessage(
				"ui:where_s_my_human_d67029fa8e",
				"Where's my human?",
			),
		},
		{
			title: plovanMessage("ui:mood_check_a111af0afb", "Mood check! 🌤️"),
			body: plovanMessage(
				"ui:how_s_the_weather_in_1e7612cdda",
				"How's the weather in there?",
			),
		},
	],
	[
		{
			title: plovanMessage("ui:nimbrel_memo_38b5cabbb7", "Nimbrel memo 📝"),
			body: plovanMessage(
				"ui:return_needed_for_cuddles_and_3c9d16ad84",
				"Return needed for cuddles and chaos.",
			),
		},
		{
			title: plovanMessage(
				"ui:brain_needs_a_hug_7b86c3565a",
				"Brain needs a hug? 🧠",
			),
			body: plovanMessage("ui:tap_here_2c4fd36d81", "Tap here."),
		},
	],
	[
		{
			title: plovanMessage(
				"ui:your_nimbrel_s_daily_log_cc1bea4c58",
				"Your Nimbrel's daily log:",
			),
			body: plovanMessage(
				"ui:still_waiting_for_favorite_human_8f9006b7bc",
				"Still waiting for favorite human 😛",
			),
		},
		{
			title: plovanMessage(
				"ui:mindfulness_is_a_habit_f05daeaca9",
				"Mindfulness is a habit",
			),
			body: plovanMessage(
				"ui:come_practice_with_your_pet_f83435e8e9",
				"Come practice with your pet? 🌱",
			),
		},
	],
	[
		{
			title: plovanMessage(
				"ui:your_nimbrel_is_certain_6d1e93ff05",
				"Your Nimbrel is certain.",
			),
			body: plovanMessage(
				"ui:life_is_more_fun_when_e3ff25443a",
				"Life is more fun when you're around.",
			),
		},
		{
			title: plovanMessage("ui:mood_check_a46b860f6a", "Mood check:"),
			body: plovanMessage(
				"ui:spill_the_emotional_tea_0641974f25",
				"Spill the emotional tea...? ☕️",
			),
		},
	],
	[
		{
			title: plovanMessage(
				"ui:your_nimbrel_s_latest_hobby_a2282180d2",
				"Your Nimbrel's latest hobby:",
			),
			body: plovanMessage(
				"ui:counting_down_till_you_re_e817487997",
				"Counting down till you're back 💕",
			),
		},
		{
			title: plovanMessage(
				"ui:inner_peace_missing_f1c106e04c",
				"Inner peace missing?",
			),
			body: plovanMessage(
				"ui:let_s_go_look_for_e319ac39aa",
				"Let's go look for it ✌️",
			),
		},
	],
	[
		{
			title: plovanMessage(
				"ui:your_nimbrel_s_joy_is_01f44368ae",
				"Your Nimbrel's joy is on pause.",
			),
			body: plovanMessage("ui:press_to_resume_047c0c3869", "Press to resume."),
		},
		{
			title: plovanMessage(
				"ui:haven_t_seen_you_in_5751ebbd8b",
				"Haven't seen you in a while.",
			),
			body: plovanMessage(
				"ui:we_re_here_when_you_5c6b5e210c",
				"We're here when you're ready. 🌿",
			),
		},
	],
] as const;

const variants = [0, 1] as const;

/** The texts of one rung in the current language. */
export function getPlovanReminderContent(
	day: number,
	variant: number,
): NotificationContent | undefined {
	const rung = rungs[day]?.[variant];
	if (!rung) return undefined;
	const plovanTemplate: LadderTemplate = { type: "ladder", day, variant };
	return {
		title: renderPlovanMessage(rung.title),
		body: renderPlovanMessage(rung.body),
		data: { plovanTemplate },
	};
}

/** Finds the rung of a reminder that an earlier version scheduled, by its text. */
export function reminderTemplateForContent({
	body,
}: NotificationContent): LadderTemplate | undefined {
	for (const variant of variants) {
		const day = rungs.findIndex((rung) => {
			const message = rung[variant].body;
			return body === message.source || body === renderPlovanMessage(message);
		});
		if (day >= 0) return { type: "ladder", day, variant };
	}
	return undefined;
}

export function getNotifMsg(day: number): NotificationContent {
	const variant = choose(variants) as number;
	return getPlovanReminderContent(day, variant) as NotificationContent;
}

function areRemindersOn(): boolean {
	const { pushNotifsEnabled, pushNotifsDisabledMap } =
		useGeneralStore.getState();
	return pushNotifsEnabled && !pushNotifsDisabledMap.onReminder;
}

/**
 * Replaces the reminders by one for each of the next seven days. As long as the
 * player keeps coming back they move ahead, and none ever comes.
 */
export async function schedulePlovanReminderNotif(
	force = false,
): Promise<void> {
	const wereOn = areRemindersOn();
	if (!force && !wereOn) return;
	const { lastPushNotifId, set } = useGeneralStore.getState();
	if (lastPushNotifId) {
		await cancelPlovanNotification(lastPushNotifId);
		set({ lastPushNotifId: "" });
	}
	await cancelNotifsWithPrefix(onReminderPrefix);
	// The player may have switched them off while the phone was busy.
	if (wereOn && !areRemindersOn()) return;
	const now = Date.now();
	await Promise.all(
		rungs.map((_, day) =>
			safeScheduleNotificationAsync({
				identifier: `${onReminderPrefix}${day + 1}:ladder`,
				content: getNotifMsg(day),
				trigger: { type: "date", date: now + (day + 1) * ONE_DAY },
			}),
		),
	);
}
