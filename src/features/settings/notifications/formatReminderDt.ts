import { formatPlovanDate } from "#/i18n";

/** The local time of day at which a reminder rings, as the player's language writes it. */
export const formatReminderDt = (date: Date): string =>
	formatPlovanDate(date, { hour: "numeric", minute: "2-digit" });
