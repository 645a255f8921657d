import { fireEvent } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { reconcileTodoReminders } from "#/game/reminders/todos";
import * as notifications from "#/platform/notifications";
import { useGeneralStore } from "#/state/general";
import type { TodoItem } from "#/state/wellness";
import { renderScreen, screen } from "#/testing/renderScreen";

const scheduled = async (prefix: string) =>
	(await notifications.scheduledNotifications()).filter(({ identifier }) =>
		identifier.startsWith(prefix),
	);
const pushOff = { general2: { pushNotifsEnabled: false } };

test("the switches schedule and cancel what they name", async () => {
	const game = await renderScreen("PushNotifSettings", undefined, pushOff);
	// Presses a switch by its present name, which for the main switch changes with its state, and
	// counts what the ladder then has in the queue.
	const ladderAfter = async (name: string) => {
		await game.press(name, "switch");
		return (await scheduled("onReminder:")).length;
	};
	// While push is off as a whole, the switch of a single kind cannot be used.
	expect(
		screen
			.getByRole("switch", { name: "Egg ready" })
			.getAttribute("aria-disabled"),
	).toBe("true");
	expect(await ladderAfter("Push notifications disabled")).toBe(7);
	expect(await ladderAfter("Daily reminder")).toBe(0);
	expect(await ladderAfter("Push notifications enabled")).toBe(0);
	// The kind was switched off two presses earlier, and that choice outlives the main switch:
	// push comes back on, yet the ladder stays empty until its own switch is pressed.
	expect(await ladderAfter("Push notifications disabled")).toBe(0);
	expect(await ladderAfter("Daily reminder")).toBe(7);
	expect(await ladderAfter("Push notifications enabled")).toBe(0);
});

test("push switched off and on again brings the to-dos' reminders back", async () => {
	const todo = {
		id: "tea",
		text: "Tea",
		remindAt: "2000-01-01T09:00",
		dailyRecurring: true,
	} as TodoItem;
	const game = await renderScreen("PushNotifSettings", undefined, {
		general2: { pushNotifsEnabled: true },
		wellness4: { todos: [todo] },
		answers: { notifications: { permission: "granted" } },
	});
	// Puts the to-do's reminder in the queue first, so that the zero after switching off shows a
	// real cancel.
	await game.act(() => reconcileTodoReminders([todo]));
	await game.press("Push notifications enabled", "switch");
	expect(await scheduled("todo:")).toHaveLength(0);
	await game.press("Push notifications disabled", "switch");
	expect(await scheduled("todo:")).toHaveLength(1);
});

test("a refused permission switches nothing on and sets no reminder", async () => {
	const game = await renderScreen("PushNotifSettings", undefined, {
		...pushOff,
		answers: { notifications: { answer: "undetermined" } },
	});
	await game.press("Push notifications disabled", "switch");
	await game.goTo("SetNotifReminder");
	// Registration gives no token here, so setDailyReminder returns false before it schedules or
	// stores anything, and the route stays the same.
	await game.press("Remind me at this time");
	expect(game.route()).toBe("SetNotifReminder");
	expect(useGeneralStore.getState()).toMatchObject({
		pushNotifsEnabled: false,
		pushNotifReminderAt: "",
	});
});

test("there is one daily reminder, and the old one stands until a new one does", async () => {
	const game = await renderScreen("SetNotifReminder");
	const hours = async () =>
		(await scheduled("reminder:")).map(({ trigger }) => trigger);
	async function set(time: string) {
		await game.goTo("SetNotifReminder");
		await game.act(() => {
			fireEvent.change(screen.getByLabelText("Reminder time"), {
				target: { value: time },
			});
		});
		await game.press("Set daily reminder");
		// The second press must neither add a reminder nor go back one screen too many.
		await game.pressTwice("Confirm");
	}
	await set("08:30");
	await set("21:05");
	// Just 21:05 is left: setting it cancelled the 08:30 one.
	const evenings = [{ type: "daily", hour: 21, minute: 5 }];
	expect([game.route(), await hours()]).toEqual(["Plovan", evenings]);

	// Fails a single scheduling call. setDailyReminder then throws before it touches the store or
	// the old reminder, so 21:05 must survive the attempt at 10:00.
	vi.spyOn(notifications, "scheduleNotification").mockRejectedValueOnce(
		new Error("Full"),
	);
	await set("10:00");
	expect(game.takeErrors()).toHaveLength(1);
	expect(await hours()).toEqual(evenings);
	// The screen is still open and shows the stored time. \s also matches the narrow no-break
	// space that some versions of Intl put before PM.
	screen.getByText(/9:05\sPM/);

	await game.press("Don't notify me");
	expect([game.route(), await hours()]).toEqual(["Plovan", []]);
	expect(useGeneralStore.getState().pushNotifReminderAt).toBe("");
});
