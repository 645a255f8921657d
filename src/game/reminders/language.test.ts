import { beforeEach, expect, test, vi } from "vitest";
import { plovanI18n, plovanText } from "#/i18n";
import {
	type ScheduledNotification,
	scheduledNotifications,
	scheduleNotification,
} from "#/platform/notifications";
import { recordingsOf } from "#/platform/recordings";
import { getPlovanReminderContent } from "./ladder";
import {
	plovanNotificationLanguageStorageKey,
	refreshPlovanNotificationLanguage,
	todoReminderBody,
} from "./language";
import { safeScheduleNotificationAsync } from "./queue";

vi.mock("#/platform/notifications", { spy: true });

const { plovanAnswers } = globalThis as unknown as {
	plovanAnswers: { notifications: { permission: string } };
};
const phone = vi.mocked(scheduledNotifications);
const schedule = vi.mocked(scheduleNotification);
const storedLanguage = () =>
	localStorage.getItem(plovanNotificationLanguageStorageKey);

const tomorrow = Date.now() + 86_400_000;
const trigger = { type: "date", value: tomorrow };

beforeEach(async () => {
	plovanAnswers.notifications.permission = "granted";
	localStorage.clear();
	vi.clearAllMocks();
	phone.mockResolvedValue([{ identifier: "onEgg3:e", content: {}, trigger }]);
	await plovanI18n.changeLanguage("de");
});

const reasons = {
	trigger: "Legacy trigger has no recoverable absolute deadline or recurrence.",
	passed: "The original deadline has passed.",
	sound:
		"The platform did not expose the original custom sound for safe rescheduling.",
	template: "The original app-owned content template could not be recovered.",
};

// Looked up in the language of the moment: translators may change their texts.
const eggIsReady = () =>
	plovanText("ui:your_egg_is_ready_ec5df57e82", "Your egg is ready!");
const teaTemplate = { plovanTemplate: { type: "todo", text: "Tea" } };

test.each<[string, object, unknown, (() => object) | string | undefined]>([
	// identifier, content, the phone's trigger, new content or why not
	[
		"onEgg3:e",
		{ body: "Your egg is ready!" },
		trigger,
		() => ({ title: "Nimbrel", body: eggIsReady() }),
	],
	[
		"reminder:r",
		{ title: "Nimbrel", subtitle: null, sound: "default", color: "#fff" },
		{ type: "daily", hour: 8, minute: 0 },
		() => ({ title: "Nimbrel", sound: true, color: "#fff" }),
	],
	[
		"onReminder:2:ladder",
		{ body: "Where's my human?" },
		trigger,
		() => getPlovanReminderContent(1, 0) ?? {},
	],
	[
		"onReminder:2:ladder",
		{ body: "Tap here.", data: { plovanTemplate: { type: "ladder", day: 7 } } },
		trigger,
		reasons.template,
	],
	[
		"todo:t",
		{ title: "Momo", data: { url: "u", ...teaTemplate } },
		trigger,
		() => ({
			title: "Momo",
			body: todoReminderBody("Tea"),
			data: { url: "u", ...teaTemplate },
		}),
	],
	[
		"a random name",
		{ body: "Reminder: Tea" },
		trigger,
		() => ({ body: todoReminderBody("Tea"), data: teaTemplate }),
	],
	[
		"todo:t",
		{ body: "Reminder: Tea" },
		{ type: "date", value: 5 },
		reasons.passed,
	],
	["onEgg3:e", {}, { type: "timeInterval", seconds: 5 }, reasons.trigger],
	["reminder:r", { sound: "custom" }, trigger, reasons.sound],
	["onReminder:1:ladder", { body: "Hi" }, trigger, reasons.template],
	["news", { body: "A new pet!", sound: "custom" }, trigger, undefined],
])("%s with %j", async (identifier, content, listed, expected) => {
	const notification = { identifier, content, trigger: listed };
	phone.mockResolvedValue([notification as ScheduledNotification]);
	const result = await refreshPlovanNotificationLanguage();
	if (typeof expected === "function") {
		expect(result).toEqual({ updated: [identifier], skipped: [] });
		expect(schedule.mock.lastCall?.[0].content).toMatchObject(expected());
		expect(
			Object.values(schedule.mock.lastCall?.[0].content ?? {}),
		).not.toContain(null);
	} else {
		const skipped = expected ? [{ identifier, reason: expected }] : [];
		expect(result).toEqual({ updated: [], skipped });
		expect(schedule).not.toHaveBeenCalled();
	}
	expect(storedLanguage()).toBe("de");
});

test("a start only has work after a change of language, or where the last one broke off", async () => {
	const start = () =>
		refreshPlovanNotificationLanguage({ onlyIfLocaleChanged: true });
	plovanAnswers.notifications.permission = "denied";
	expect((await start()).updated).toEqual([]);
	plovanAnswers.notifications.permission = "granted";

	schedule.mockRejectedValueOnce(new Error("Too many alarms"));
	expect((await start()).skipped).toHaveLength(1);
	expect(recordingsOf("crashReports")).toHaveLength(1);
	expect(storedLanguage()).toBeNull();

	expect((await start()).updated).toEqual(["onEgg3:e"]);
	expect((await start()).updated).toEqual([]);
	expect((await refreshPlovanNotificationLanguage()).updated).toHaveLength(1);
});

test("whatever changes on the way, everything ends up in the newest language", async () => {
	const identifiers = ["onEgg3:a", "onEgg3:b"];
	phone.mockResolvedValue(
		identifiers.map((identifier) => ({ identifier, content: {}, trigger })),
	);
	schedule.mockImplementationOnce(async ({ identifier }) => {
		await plovanI18n.changeLanguage("fr");
		return identifier;
	});
	schedule.mockImplementationOnce(async ({ identifier }) => {
		safeScheduleNotificationAsync({
			identifier: "new",
			content: {},
			trigger: null,
		});
		return identifier;
	});
	const german = eggIsReady();
	const { updated } = await refreshPlovanNotificationLanguage();
	expect(updated).toEqual(identifiers);
	const passes = schedule.mock.calls.map(
		([{ identifier, content }]) => content.body ?? identifier,
	);
	const french = eggIsReady();
	expect(new Set([german, french, "Your egg is ready!"]).size).toBe(3);
	expect(passes).toEqual([german, french, "new", french, french]);
	expect(storedLanguage()).toBe("fr");
});
