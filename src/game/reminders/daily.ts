import { plovanText } from "#/i18n";
import { randomUuid } from "#/lib/uuid";
import { safeScheduleNotificationAsync } from "./queue";

export const dailyReminderPrefix = "reminder:";

export const getDailyReminderContent = () => ({
	title: plovanText("ui:nimbrel_507fd5cfef", "Nimbrel"),
	body: plovanText(
		"ui:take_a_moment_for_yourself_0f14cd5d27",
		"Take a moment for yourself today! Your plovan awaits.",
	),
});

/** Gives its identifier, or nothing where the phone doesn't allow it. */
export const scheduleDailyReminder = (
	time: Date,
	identifier = dailyReminderPrefix + randomUuid(),
): Promise<string | undefined> =>
	safeScheduleNotificationAsync({
		identifier,
		content: getDailyReminderContent(),
		trigger: {
			type: "daily",
			hour: time.getHours(),
			minute: time.getMinutes(),
		},
	});
