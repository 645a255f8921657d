import { plovanText } from "#/i18n";

export const dailyReminderPrefix = "reminder:";

export const getDailyReminderContent = () => ({
	title: plovanText("ui:nimbrel_507fd5cfef", "Nimbrel"),
	body: plovanText(
		"ui:take_a_moment_for_yourself_0f14cd5d27",
		"Take a moment for yourself today! Your plovan awaits.",
	),
});
