/*
 * Rewrites scheduled notifications in the current language without changing their identifiers or
 * firing times. Refresh passes are queued until one reports that no other is needed. A pass lists
 * what is scheduled, ignores foreign notifications, and for the rest builds new texts, recovers a
 * trigger and schedules under the same identifier. The stored language marks a finished pass: it
 * is removed before the first change and written after the last, so a pass cut short is noticed
 * later. What can't be rebuilt is left as it is and listed as skipped.
 */
import { plovanI18n, plovanText } from "#/i18n";
import { isPastDt } from "#/lib/time";
import { noteForReports, reportError } from "#/platform/crashReports";
import { keyValue } from "#/platform/keyValue";
import {
	type NotificationContent,
	type ScheduledNotification,
	scheduledNotifications,
	scheduleNotification,
	setNotificationChannel,
} from "#/platform/notifications";
import { dailyReminderPrefix, getDailyReminderContent } from "./daily";
import { getEggReadyContent, onEggPrefix } from "./egg";
import {
	getPlovanReminderContent,
	type LadderTemplate,
	onReminderPrefix,
	reminderTemplateForContent,
} from "./ladder";
import { isPlovanTodoNotification } from "./notificationKind";
import {
	canScheduleNotifications,
	runPlovanNotificationRefresh,
} from "./queue";
import { recoverPlovanTrigger } from "./schedule";

/** Holds the language of the scheduled texts; nothing while they are being changed. */
export const plovanNotificationLanguageStorageKey =
	"plovan.notifications.language";

/** Its name is shown in Android's settings. */
export function configurePlovanNotificationChannel(): Promise<void> {
	return setNotificationChannel({
		name: plovanText("ui:notification.defaultChannel", "Default"),
		vibrationPattern: [0, 250, 250, 250],
		lightColor: "#FF231F7C",
		showBadge: false,
	});
}

/** The template travels in the notification's data. */
export type TodoTemplate = { type: "todo"; text: string };

export function todoReminderBody(text = ""): string {
	return plovanText("ui:notification.todo", "Reminder: {{text}}", { text });
}

/**
 * The rebuilt content can say no more of a sound than whether it is the default one, so
 * rescheduling these would lose theirs.
 */
const hasCustomSound = ({ content }: ScheduledNotification) =>
	content.sound === "custom" || content.sound === "defaultCritical";

/** What changes with the language; nothing for a notification that isn't known. */
function localizedTexts(
	notification: ScheduledNotification,
): NotificationContent | undefined {
	const { identifier, content } = notification;
	const template = content.data?.plovanTemplate as
		| LadderTemplate
		| TodoTemplate
		| null
		| undefined;
	// A stored template comes first because it works whatever language the body is in now.
	if (template?.type === "todo") {
		return { body: todoReminderBody(template.text) };
	}
	// A to-do without a template can be read from its English body alone: "Reminder: Make tea"
	// gives "Make tea". The text is then stored as a template, since the next pass may find a
	// translated body.
	if (
		isPlovanTodoNotification(notification) &&
		content.body?.startsWith("Reminder:")
	) {
		const text = content.body.replace(/^Reminder: ?/, "");
		const plovanTemplate: TodoTemplate = { type: "todo", text };
		return { body: todoReminderBody(text), data: { plovanTemplate } };
	}
	if (identifier.startsWith(onEggPrefix)) return getEggReadyContent();
	if (identifier.startsWith(dailyReminderPrefix))
		return getDailyReminderContent();
	if (identifier.startsWith(onReminderPrefix)) {
		// Without a stored template the day and variant are looked up from the present content. If
		// that finds nothing, the notification is skipped.
		const rung =
			template?.type === "ladder"
				? template
				: reminderTemplateForContent(content);
		return rung && getPlovanReminderContent(rung.day, rung.variant);
	}
	return undefined;
}

/** A scheduled notification's content in the current language, if it can be made. */
export function localizedContentFields(
	notification: ScheduledNotification,
): NotificationContent | undefined {
	const texts = hasCustomSound(notification)
		? undefined
		: localizedTexts(notification);
	if (!texts) return undefined;
	const { content } = notification;
	// The order matters: the new texts overwrite the copied ones, and the data is merged last.
	// Otherwise a to-do's new template would replace the whole data, including the stamp from
	// which the trigger is recovered.
	return {
		title: content.title,
		body: content.body,
		subtitle: content.subtitle,
		categoryIdentifier: content.categoryIdentifier,
		badge: content.badge,
		sound: content.sound === "default",
		color: content.color,
		priority: content.priority,
		vibrate: content.vibrationPattern,
		threadIdentifier: content.threadIdentifier,
		interruptionLevel: content.interruptionLevel,
		...texts,
		data: { ...content.data, ...texts.data },
	};
}

/** Only the fields that have a value. */
export function localizedContent(
	notification: ScheduledNotification,
): NotificationContent | undefined {
	const fields = localizedContentFields(notification);
	// Drops null and undefined but keeps false, 0 and the empty text, so a silent notification
	// still says that its sound is off.
	return (
		fields &&
		Object.fromEntries(
			Object.entries(fields).filter(([, value]) => value != null),
		)
	);
}

const isOurs = (notification: ScheduledNotification) =>
	isPlovanTodoNotification(notification) ||
	[onEggPrefix, dailyReminderPrefix, onReminderPrefix].some((prefix) =>
		notification.identifier.startsWith(prefix),
	);

/**
 * Compared by value in the pass, where it alone keeps the language from being stored.
 */
const refusal = "The platform rejected the unchanged trigger.";

/** Schedules it again with its texts in the current language, or tells why not. */
async function scheduleInLanguage(
	notification: ScheduledNotification,
): Promise<string | undefined> {
	const { identifier } = notification;
	const content = localizedContent(notification);
	if (!content) {
		return hasCustomSound(notification)
			? "The platform did not expose the original custom sound for safe rescheduling."
			: "The original app-owned content template could not be recovered.";
	}
	// The stamp in the data goes before the listed trigger. A repeating interval gives nothing,
	// even with a stamp.
	const trigger = recoverPlovanTrigger(
		notification.trigger,
		notification.content.data ?? {},
	);
	if (!trigger) {
		return "Legacy trigger has no recoverable absolute deadline or recurrence.";
	}
	if (trigger.type === "date" && isPastDt(Number(trigger.date))) {
		return "The original deadline has passed.";
	}
	try {
		// Calls the platform directly because the pass already occupies the queue. Waiting here
		// for a queued call would never end, as that call waits for this pass.
		await scheduleNotification({ identifier, content, trigger });
		return undefined;
	} catch (error) {
		reportError(error);
		return refusal;
	}
}

type NotificationRefresh = {
	/** The identifiers of what was scheduled again. */
	updated: string[];
	/**
	 * One identifier can appear here and in the updated list if two passes ended differently for
	 * it.
	 */
	skipped: { identifier: string; reason: string }[];
};

/** One pass over everything scheduled. Tells whether another is needed. */
async function refreshOnce(
	isQueueUnchanged: () => boolean,
	onlyIfLocaleChanged: boolean,
	note: (identifier: string, reason?: string) => void,
): Promise<boolean> {
	const { language } = plovanI18n;
	// Asked again after the waits below, since a change can be queued or the language switched
	// during any of them. Giving up early lets the queued change run before the next pass.
	const isCurrent = () =>
		isQueueUnchanged() && plovanI18n.language === language;
	const storageKey = plovanNotificationLanguageStorageKey;

	if (onlyIfLocaleChanged) {
		const last = await keyValue.getItem(storageKey);
		if (!isCurrent()) return true;
		// Equal means that a whole pass in this language was completed, so nothing is touched.
		if (last === language) return false;
	}
	if (!(await canScheduleNotifications())) return false;
	// Must come before the first change. If the app is closed halfway, no language is stored and
	// the next check starts over.
	await keyValue.removeItem(storageKey);
	if (!isCurrent()) return true;
	await configurePlovanNotificationChannel();

	let refused = false;
	// The list is read once per pass, so a queued change makes the rest of it outdated and ends
	// the pass.
	for (const notification of await scheduledNotifications()) {
		if (!isCurrent()) return true;
		if (!isOurs(notification)) continue;
		const reason = await scheduleInLanguage(notification);
		note(notification.identifier, reason);
		refused ||= reason === refusal;
	}
	// The check in the loop comes before each notification and misses what happened during the
	// last one.
	if (!isCurrent()) return true;
	// The next start tries again.
	if (refused) return false;
	await keyValue.setItem(storageKey, language);
	// Storing takes time too. If something changed meanwhile, the mark would vouch for outdated
	// texts, so it is taken back and another pass follows.
	if (isCurrent()) return false;
	await keyValue.removeItem(storageKey);
	return true;
}

/** Puts what is scheduled into the current language, under the same names and for the same times. */
export async function refreshPlovanNotificationLanguage({
	onlyIfLocaleChanged = false,
} = {}): Promise<NotificationRefresh> {
	// Both collections outlive the single pass, so a notification handled in two passes is listed
	// once, and a skipped one once per reason.
	const updated = new Set<string>();
	const skipped = new Map<string, NotificationRefresh["skipped"][number]>();
	const note = (identifier: string, reason?: string) => {
		if (!reason) updated.add(identifier);
		else skipped.set(`${identifier} ${reason}`, { identifier, reason });
	};
	// The loop needs no body. Each round joins the end of the queue, behind the changes that
	// interrupted the one before, and counts changes afresh.
	while (
		await runPlovanNotificationRefresh((isCurrent) =>
			refreshOnce(isCurrent, onlyIfLocaleChanged, note),
		)
	);
	const result = { updated: [...updated], skipped: [...skipped.values()] };
	if (result.skipped.length > 0) {
		noteForReports("Plovan notification locale refresh skipped requests", {
			skipped: result.skipped,
			language: plovanI18n.language,
		});
	}
	return result;
}
