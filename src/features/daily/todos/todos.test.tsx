/*
 * Checks what crossing out pays, how times are worded, how rows are ordered and which reminders
 * are scheduled. Apart from the test of `candidatePets`, each test starts a game or a single
 * screen, acts on it by presses, typing or direct calls, and then reads the result from the store,
 * the scheduled notifications, the route or the text on screen. The worlds made here begin on
 * Tuesday, 10 March 2026, at 20:00, and the expected values are reckoned from that moment.
 */
import { fireEvent } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { ActivityType } from "#/data/ids";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import { turnPushNotifsOff } from "#/game/reminders/push";
import { reconcileTodoReminders } from "#/game/reminders/todos";
import { ONE_DAY, ONE_MINUTE } from "#/lib/time";
import { scheduledNotifications } from "#/platform/notifications";
import { type TodoItem, useWellnessStore } from "#/state/wellness";
import {
	renderGame,
	renderScreen,
	screen,
	weekPets,
} from "#/testing/renderScreen";
import { getTimeString } from "./getTimeString";
import { storedTodo, toggleTodo } from "./todoItems";
import { candidatePets, reorderTodos } from "./todoList";

/**
 * A time without a zone is read as local, so "today" means the same day in whatever zone the tests
 * run.
 */
const local = (time: string) => new Date(time).toISOString();
/**
 * Written nine days before the clock's start, so it is old enough to pay unless a test says
 * otherwise. The id doubles as the text, by which the buttons are found.
 */
const todo = (id: string, more?: Partial<TodoItem>): TodoItem => ({
	id,
	text: id,
	createdAt: local("2026-03-01T09:00"),
	crossedOutAt: "",
	remindAt: "",
	dailyRecurring: false,
	remindPushToken: "",
	...more,
});
const world = (...todos: TodoItem[]) => ({
	at: "2026-03-10T20:00",
	wellness4: { todos, xp: 0 },
});
/**
 * The order as stored, not as listed, so it also shows whether blank to-dos were dropped.
 */
const order = () => useWellnessStore.getState().todos.map(({ id }) => id);
const reminders = async () =>
	(await scheduledNotifications())
		.filter(({ identifier }) => identifier.startsWith("todo:"))
		.map(({ content, trigger }) => [content.body, trigger]);

test("crossings pay less through a day, and each to-do only once, or once a day", async () => {
	// Four minutes old at 20:00, one too few to pay.
	const fresh = todo("fresh", { createdAt: local("2026-03-10T19:56") });
	const daily = todo("daily", { dailyRecurring: true });
	const plain = [..."abcde"].map((id) => todo(id));
	const game = await renderGame(world(fresh, daily, ...plain));
	const press = async (...ids: string[]) => {
		let paid: number[] = [];
		await game.act(() => {
			// Each call must find what the one before it stored, as they all run with no render in
			// between.
			paid = ids.map(toggleTodo);
		});
		return paid;
	};
	// After the unpaid one, the day's sum before each crossing is 0, 30, 40, 45, 50 and 51, which
	// gives 30, 10, 5, 5, 1 and 1, or 52 in all.
	expect(await press("fresh", "daily", ..."abcde")).toEqual([
		0, 30, 10, 5, 5, 1, 1,
	]);
	// The first press of each pair takes the crossing back, and the second crosses out again
	// without new pay.
	expect(await press("daily", "daily", "a", "a")).toEqual([0, 0, 0, 0]);
	vi.setSystemTime(Date.now() + ONE_DAY);
	// All three are open again on the next day. The plain `a` has had its pay for good, the daily
	// one earns anew, and `fresh` is now old enough and was never paid. The new day brings 40, and
	// 52 + 40 = 92.
	expect(await press("a", "daily", "fresh")).toEqual([0, 30, 10]);
	const { xp, history } = useWellnessStore.getState();
	expect([xp, history[0]?.dailyTodoPoints]).toEqual([92, 40]);
});

test("a reminder's time tells as much of its date as it takes", async () => {
	await renderGame(world());
	// Tomorrow at 19:00 is less than 24 hours off and reads "Tomorrow", while 21:00 is 25 hours
	// off and takes the weekday. The 16th at 21:00 lies an hour past the six days within which a
	// weekday will do, so it takes the date.
	for (const [time, text, isDaily = false] of [
		["2020-01-01T08:05", "8:05 AM", true],
		["2026-03-10T18:00", "2h ago"],
		["2026-03-10T21:00", "9:00 PM"],
		["2026-03-11T19:00", "Tomorrow 7:00 PM"],
		["2026-03-11T21:00", "Wednesday 9:00 PM"],
		["2026-03-16T21:00", "March 16 at 9:00 PM"],
		["2027-03-10T21:00", "March 10, 2027 at 9:00 PM"],
		["no time", ""],
	] as const) {
		// The formatter may put a special space before AM or PM, so any white space is made a
		// plain one first.
		expect(getTimeString(new Date(time), isDaily).replace(/\s/g, " ")).toBe(
			text,
		);
	}
});

test("new to-dos take the dearest pets only where there are more than twenty", () => {
	const some = (count: number, more: object) =>
		Array.from({ length: count }, () => ({
			...weekPets.wild,
			favorite: false,
			...more,
		}));
	const count = (favorites: number, named: number) =>
		candidatePets([
			...some(favorites, { favorite: true }),
			...some(named, { name: "Pip" }),
			...some(5, { name: "Envy" }),
		]).length;
	// 21 favorites are enough by themselves. With 20 they are not, but one named pet makes 21 dear
	// ones. 19 and 1 fall short as well, so all 25 pets are taken. Those called Envy don't count
	// as named.
	expect([count(21, 3), count(20, 1), count(19, 1)]).toEqual([21, 21, 25]);
});

test("rows move by keys among the open ones, and a drop loses nothing that a sync brought", async () => {
	const done = todo("done", { crossedOutAt: local("2026-03-10T08:00") });
	const blank = todo("blank", { text: "" });
	const game = await renderScreen(
		"TodoList",
		undefined,
		world(done, todo("a"), blank, todo("b")),
	);
	// The list reads a, b, done, although `done` is stored first. The first press swaps a with b
	// and drops the blank one from the store. The second finds a crossed neighbour and changes
	// nothing, so both rounds expect the same order.
	for (const _ of ["past b", "but not past the crossed one"]) {
		await game.act(() => {
			fireEvent.keyDown(screen.getByRole("button", { name: "a" }), {
				key: "ArrowDown",
				altKey: true,
			});
		});
		expect(order()).toEqual(["b", "a", "done"]);
	}
	// The id `gone` matches nothing and is passed over. `a` is missing from the ids, as if a sync
	// had just brought it, and so comes first.
	await game.act(() => reorderTodos(["done", "gone", "b"]));
	expect(order()).toEqual(["a", "done", "b"]);
});

test("a new to-do is made once, and its words outlast the system's back", async () => {
	const game = await renderScreen("TodoList", undefined, world());
	await game.pressTwice("Add a to-do");
	await game.type("Water the fern");
	// Stands for the system's back, which leaves the editor without any of its own buttons.
	await game.act(() => {
		window.dispatchEvent(new PopStateEvent("popstate"));
	});
	expect(game.route()).toBe("TodoList");
	// Matching against an array also checks its length, so a second, blank to-do would fail here.
	expect(useWellnessStore.getState().todos).toMatchObject([
		{ text: "Water the fern" },
	]);
});

test("what is scheduled follows every edit", async () => {
	const game = await renderScreen(
		"EditTodo",
		{ todoId: "a" },
		world(todo("a")),
	);
	async function pick(value: string) {
		await game.press("Set Reminder");
		await game.act(() => {
			fireEvent.change(screen.getByLabelText("Reminder time"), {
				target: { value: value },
			});
		});
		await game.press("Confirm");
	}
	await game.type("Tea");
	// Thirteen hours in the past, so the reminder is put off to a minute from now, the 60 seconds
	// expected below.
	await pick("2026-03-10T07:00");
	const soonest = { type: "timeInterval", seconds: 60 };
	expect(await reminders()).toEqual([["Reminder: Tea", soonest]]);

	// Turning the switch clears the time and cancels the reminder, so a new time must be picked
	// before anything is scheduled again.
	await game.press("Daily Recurring", "checkbox");
	expect(await reminders()).toEqual([]);
	await pick("07:15");
	const mornings = { type: "daily", hour: 7, minute: 15 };
	await game.type("Tablets");
	await game.wait(ONE_MINUTE);
	// A single entry shows that the new words replaced the old reminder and didn't add a second
	// one.
	expect(await reminders()).toEqual([["Reminder: Tablets", mornings]]);

	await game.press("Delete this to-do");
	await game.press("Delete");
	expect([order(), await reminders(), game.route()]).toEqual([
		[],
		[],
		"Plovan",
	]);
});

test("a new time rings for a to-do that was crossed out on an earlier day and is open again", async () => {
	// Yesterday's crossing no longer counts, but left in place it would silence the new reminder,
	// so `saveReminderTime` has to clear it.
	const reopened = todo("a", {
		crossedOutAt: local("2026-03-09T12:00"),
		pointsClaimedAt: local("2026-03-09T12:00"),
	});
	const game = await renderScreen("EditTodo", { todoId: "a" }, world(reopened));
	await game.press("Set Reminder");
	await game.press("Confirm");
	expect(await reminders()).toEqual([
		["Reminder: a", { type: "timeInterval", seconds: 60 }],
	]);
	await game.press("Cross out a", "checkbox");
	// The pay was claimed the day before, and a to-do that isn't daily pays once.
	expect(useWellnessStore.getState().xp).toBe(0);
	expect(await reminders()).toEqual([]);
});

test("new words bring back no reminder that the push switch took away", async () => {
	const ahead = todo("a", { remindAt: local("2026-03-11T09:00") });
	// Permission is granted, so that it can't be the lack of it that keeps the reminder away at
	// the end.
	const game = await renderScreen(
		"EditTodo",
		{ todoId: "a" },
		{
			...world(ahead),
			answers: { notifications: { permission: "granted" } },
		},
	);
	await game.act(turnPushNotifsOff);
	await game.type("Tea");
	await game.press("Go back");
	expect([storedTodo("a")?.text, await reminders()]).toEqual(["Tea", []]);
});

test("a double tap on the ring crosses out once, and the pet cheers", async () => {
	const game = await renderScreen(
		"EditTodo",
		{ todoId: "a" },
		world(todo("a", { petId: weekPets.starter.id })),
	);
	// A second press that counted would take the crossing back and leave `crossedOutAt` empty.
	await game.pressTwice("Cross out a", "checkbox");
	expect(game.route()).toBe("TodoCompleteModal");
	expect(game.params()).toMatchObject({ points: 30 });
	expect(storedTodo("a")?.crossedOutAt).not.toBe("");
});

test("a to-do that vanishes under the editor stays gone, with its reminder", async () => {
	const ahead = todo("a", { remindAt: local("2026-03-11T09:00") });
	const game = await renderScreen(
		"EditTodo",
		{ todoId: "a" },
		{
			...world(ahead),
			answers: { notifications: { permission: "granted" } },
		},
	);
	// Schedules the reminder first and checks that it is there, or the empty list at the end would
	// prove nothing.
	await reconcileTodoReminders([ahead]);
	expect(await reminders()).toHaveLength(1);
	await game.type("Tea");
	// Empties the store under the open editor just after typing, so that leaving it could bring
	// the to-do or its reminder back if the edits didn't look for the stored one first.
	await game.act(() => useWellnessStore.setState({ todos: [] }));
	screen.getByText("This item has been deleted.");
	await game.press("Go back");
	expect([order(), await reminders(), game.stack()]).toEqual([
		[],
		[],
		["Plovan"],
	]);
});

test("a crystal of the pet's own element leads to the question whether to keep the pet", async () => {
	const strayed = {
		...weekPets.wild,
		speciesId: SpeciesId.Sad,
		isVivid: true,
		variant: Vivid.Pithy,
	};
	const game = await renderScreen(
		"TodoCrystal",
		{ pet: strayed },
		{ wellness4: { activityCounter: { [ActivityType.CBT]: 1233 } } },
	);
	screen.getByText("Your thoughtfulness created this.");
	screen.getByText("1,234");
	await game.press("Next");
	screen.getByText("Your energy has attraced a Sad");
	await game.pressTwice("Next");
	expect(game.stack()).toEqual(["Plovan", "TodoEnergy", "KeepPetDecision"]);
	screen.getByText("???");
});
