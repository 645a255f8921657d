/*
 * Recognises to-do reminders and picks the text that analytics may see. The language refresh uses
 * the same test to find to-dos, so a change to it affects both.
 */
import { getCanonicalPlovanCatalogText } from "#/i18n";
import type { ScheduledNotification } from "#/platform/notifications";
import { onEggPrefix } from "./egg";

const templateTypeOf = ({ content }: ScheduledNotification) =>
	(content.data?.plovanTemplate as { type?: unknown } | null | undefined)?.type;

const beginsWith = (text: string, prefixes: readonly string[]) =>
	prefixes.some((prefix) => text.startsWith(prefix));

export function isPlovanTodoNotification(
	notification: ScheduledNotification,
): boolean {
	// One sign is enough. The English beginning catches a to-do with neither the identifier nor a
	// template.
	return (
		notification.identifier.startsWith("todo:") ||
		templateTypeOf(notification) === "todo" ||
		!!notification.content.body?.startsWith("Reminder:")
	);
}

/** What analytics learn of a notification: the English text, and of a to-do only that it is one. */
export function getPlovanNotificationAnalyticsBody(
	notification: ScheduledNotification,
): string {
	const { identifier, content } = notification;
	const body = content.body ?? "";
	if (isPlovanTodoNotification(notification)) return "Reminder: ";
	// A body that the catalogue can't trace back to English is replaced by the identifier.
	if (beginsWith(identifier, [onEggPrefix, "reminder:", "onReminder:"])) {
		return getCanonicalPlovanCatalogText("ui", body) ?? identifier;
	}
	return body;
}
