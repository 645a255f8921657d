import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { plovanI18n } from "#/i18n";
import {
	type NotificationContent,
	scheduledNotifications,
} from "#/platform/notifications";
import { useGeneralStore } from "#/state/general";
import {
	getPlovanReminderContent,
	reminderTemplateForContent,
	schedulePlovanReminderNotif,
} from "./ladder";
import { turnPushNotifsOff } from "./push";
import {
	cancelAllPlovanNotifications,
	safeScheduleNotificationAsync,
} from "./queue";

const { plovanAnswers } = globalThis as unknown as {
	plovanAnswers: { notifications: { permission: string } };
};
const now = Date.UTC(2026, 2, 27, 20);
const hour = 3_600_000;

beforeEach(async () => {
	plovanAnswers.notifications.permission = "granted";
	useGeneralStore.getState().reset();
	await cancelAllPlovanNotifications();
	vi.useFakeTimers({ toFake: ["Date"], now });
});

afterEach(async () => {
	vi.useRealTimers();
	await plovanI18n.changeLanguage("en");
});

test("seven reminders follow, 24 hours apart, and replace those before", async () => {
	useGeneralStore
		.getState()
		.set({ pushNotifsEnabled: true, lastPushNotifId: "old" });
	await safeScheduleNotificationAsync({
		identifier: "old",
		content: {},
		trigger: null,
	});
	await schedulePlovanReminderNotif();
	vi.setSystemTime(now + hour);
	await schedulePlovanReminderNotif();
	const rungs = (await scheduledNotifications()).map(
		({ identifier, trigger, content }) => [
			identifier,
			((trigger as { date: number }).date - now) / hour,
			Object(content.data?.plovanTemplate).day,
		],
	);
	expect(rungs).toEqual([
		["onReminder:1:ladder", 25, 0],
		["onReminder:2:ladder", 49, 1],
		["onReminder:3:ladder", 73, 2],
		["onReminder:4:ladder", 97, 3],
		["onReminder:5:ladder", 121, 4],
		["onReminder:6:ladder", 145, 5],
		["onReminder:7:ladder", 169, 6],
	]);
	expect(useGeneralStore.getState().lastPushNotifId).toBe("");
});

test.each([
	// push, ladder off, forced, reminders
	[false, false, false, 0],
	[true, true, false, 0],
	[true, false, false, 7],
	[false, true, true, 7],
])(
	"with push %s, the reminders off %s, forced %s there are %i",
	async (pushNotifsEnabled, onReminder, force, count) => {
		useGeneralStore.getState().set({
			pushNotifsEnabled,
			pushNotifsDisabledMap: { onReminder, onEgg: false },
		});
		await schedulePlovanReminderNotif(force);
		expect(await scheduledNotifications()).toHaveLength(count);
	},
);

test("switched off at once after they were switched on, no reminder is left", async () => {
	useGeneralStore.getState().set({ pushNotifsEnabled: true });
	const scheduled = schedulePlovanReminderNotif(true);
	await Promise.all([scheduled, turnPushNotifsOff()]);
	expect(await scheduledNotifications()).toEqual([]);
});

test("each day has its texts in two voices", () => {
	const texts = ({ title, body }: NotificationContent = {}) =>
		`${title} ${body}`;
	const all = [0, 1, 2, 3, 4, 5, 6].flatMap((day) =>
		[0, 1].map((variant) => texts(getPlovanReminderContent(day, variant))),
	);
	expect(all).toEqual([
		"Your Nimbrel misses you! Come back...? 🥺",
		"Quick check-in! How are you feeling today?",
		"Your Nimbrel wonders: Where's my human?",
		"Mood check! 🌤\uFE0F How's the weather in there?",
		"Nimbrel memo 📝 Return needed for cuddles and chaos.",
		"Brain needs a hug? 🧠 Tap here.",
		"Your Nimbrel's daily log: Still waiting for favorite human 😛",
		"Mindfulness is a habit Come practice with your pet? 🌱",
		"Your Nimbrel is certain. Life is more fun when you're around.",
		"Mood check: Spill the emotional tea...? ☕\uFE0F",
		"Your Nimbrel's latest hobby: Counting down till you're back 💕",
		"Inner peace missing? Let's go look for it ✌\uFE0F",
		"Your Nimbrel's joy is on pause. Press to resume.",
		"Haven't seen you in a while. We're here when you're ready. 🌿",
	]);
});

test("an old reminder is known by its text, English or the current language's", async () => {
	await plovanI18n.changeLanguage("de");
	const german = getPlovanReminderContent(2, 1) as NotificationContent;
	expect(german.body).not.toBe("Tap here.");
	expect(
		["Tap here.", german.body, "Come back...? 🥺", "Hello"].map((body) => {
			const found = reminderTemplateForContent({ body });
			return found && [found.day, found.variant];
		}),
	).toEqual([[2, 1], [2, 1], [0, 0], undefined]);
});
