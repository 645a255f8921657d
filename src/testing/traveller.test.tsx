import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { refreshTrustedTime } from "#/app/refreshTrustedTime";
import { activityOfDay } from "#/data/activities";
import { ActivityType, PlantId, QuestId } from "#/data/ids";
import { applyOutcome } from "#/features/care/reward/applyOutcome";
import { hatchEgg, incubateEgg } from "#/features/collection/eggs/incubation";
import { claimEventReward } from "#/features/daily/event/eventRules";
import {
	claimDailyQuestReward,
	claimDailyQuests,
} from "#/features/daily/quests/questRules";
import { getTimeString } from "#/features/daily/todos/getTimeString";
import { saveReminderTime } from "#/features/daily/todos/todoEdits";
import { storedTodo, toggleTodo } from "#/features/daily/todos/todoItems";
import { readActivePlant } from "#/features/garden/activePlant";
import { isWellnessOpen } from "#/features/garden/plant/plantCare";
import { countStreakDay } from "#/features/garden/streak/streak";
import {
	confirmWatering,
	readWateringWorld,
} from "#/features/garden/watering/confirmWatering";
import { waterPlant } from "#/features/garden/watering/waterPlant";
import { setDailyReminder } from "#/features/settings/notifications/dailyReminder";
import { formatReminderDt } from "#/features/settings/notifications/formatReminderDt";
import { refreshStock, restockIfDue } from "#/features/shop/goods/stock";
import { countQuestStep } from "#/game/days/dailyQuests";
import { followClock } from "#/game/days/followClock";
import { isEggReady } from "#/game/eggs/eggTime";
import { getEventToPlay } from "#/game/events/monthlyEvents";
import { canStamp, stampJournalEntry } from "#/game/journal/stamp";
import { keepRemindersRinging } from "#/game/reminders/keepRinging";
import { syncTodoReminder } from "#/game/reminders/todos";
import { renderPlovanMessage } from "#/i18n";
import { entryOfDay, getDayString, ONE_DAY, ONE_HOUR } from "#/lib/time";
import { scheduledNotifications } from "#/platform/notifications";
import { useActivePetStore } from "#/state/activePets";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { useShopStore } from "#/state/shop";
import { type TodoItem, useWellnessStore } from "#/state/wellness";
import { readyMadePet } from "../../tools/worlds";

const home = process.env.TZ;
const [berlin, newYork, tokyo, honolulu, auckland] = [
	"Europe/Berlin",
	"America/New_York",
	"Asia/Tokyo",
	"Pacific/Honolulu",
	"Pacific/Auckland",
] as const;

/** Where the player opens the game and when, by the clocks there, and how many days the phone's own is ahead. */
type Stop = [zone: string, local: string, ahead?: number];

const stay = (zone: string, from: string, days: number, ahead = 0): Stop[] =>
	Array.from({ length: days }, (_, i) => {
		const day = new Date(Date.parse(from) + i * ONE_DAY);
		return [zone, `${day.toISOString().slice(0, 10)}T09:00`, ahead];
	});

const sixtyDays: Stop[] = [
	...stay(berlin, "2026-01-05", 8),
	// A clock that is a day ahead: the 14th comes twice.
	...stay(berlin, "2026-01-13", 1, 1),
	...stay(berlin, "2026-01-14", 2),
	// And one that is a day behind: the 15th comes twice.
	...stay(berlin, "2026-01-16", 1, -1),
	...stay(berlin, "2026-01-17", 2),
	...stay(tokyo, "2026-01-19", 8),
	// Over the date line: the 26th comes twice.
	[honolulu, "2026-01-26T18:00"],
	...stay(honolulu, "2026-01-27", 5),
	// Hops around the turn of the month.
	[tokyo, "2026-02-01T09:00"],
	[honolulu, "2026-01-31T15:00"],
	[tokyo, "2026-02-01T11:00"],
	[honolulu, "2026-01-31T17:00"],
	...stay(honolulu, "2026-02-01", 5),
	// And back over the line: there is no 6th.
	...stay(auckland, "2026-02-07", 6),
	// Ahead by a year, and put right in the evening of the third day.
	...stay(auckland, "2026-02-13", 3, 365),
	[auckland, "2026-02-15T20:00"],
	...stay(auckland, "2026-02-16", 5),
	...stay(newYork, "2026-02-20", 14),
];

const wellness = () => useWellnessStore.getState();
const general = () => useGeneralStore.getState();
const plantId = PlantId["Tree of Life"];

beforeEach(() => {
	process.env.TZ = berlin;
	vi.useFakeTimers({ now: new Date("2026-01-05T07:00"), toFake: ["Date"] });
	localStorage.clear();
	for (const store of [
		useActivePetStore,
		useGeneralStore,
		useMainStore,
		usePetStore,
		useShopStore,
		useWellnessStore,
	])
		store.getState().reset();
});
afterEach(() => {
	vi.useRealTimers();
	vi.unstubAllGlobals();
	process.env.TZ = home;
});

/** Gives the true instant. */
async function arrive([zone, local, ahead = 0]: Stop): Promise<number> {
	process.env.TZ = zone;
	const truly = new Date(local);
	vi.setSystemTime(truly.getTime() + ahead * ONE_DAY);
	const time = truly.toISOString();
	vi.stubGlobal("fetch", async () => Response.json({ time, dateTime: time }));
	followClock();
	await keepRemindersRinging();
	await refreshTrustedTime(false);
	// The reminders follow in their own time.
	await new Promise((resolve) => setTimeout(resolve));
	return truly.getTime();
}

/** The day's activity, if it is offered. Gives the crystals that it brought. */
function nourish(): number {
	const plant = readActivePlant(plantId);
	if (!isWellnessOpen() || !plant) return 0;
	const { activity, key } = activityOfDay();
	const count = () => wellness().activityCounter[activity] ?? 0;
	const before = count();
	const params = {
		plantId,
		activityType: activity,
		wellnessUpdateData: { [key]: "Toast" },
		pet: readyMadePet(1),
	};
	const shown = waterPlant(readWateringWorld(plant, params), params);
	const watering = confirmWatering(plant, params, shown);
	if (watering?.streak === "goesOn") countStreakDay(wellness().streakCount + 1);
	return count() - before;
}

const daily: TodoItem = {
	id: "tablets",
	text: "Tablets",
	createdAt: "2026-01-01T09:00:00.000Z",
	crossedOutAt: "",
	remindAt: "",
	dailyRecurring: true,
	remindPushToken: "",
};

/** Everything that pays at most once a day, or once altogether. */
function collect(today: string): string[] {
	const crystals = nourish();
	expect.soft([0, 3]).toContain(crystals);
	const entry = entryOfDay(wellness().history, today);
	const canBeStamped = entry && canStamp(entry, wellness().xpClaimedDay);

	const quests = [QuestId.feedPet, QuestId.setMood];
	for (const id of quests) countQuestStep(id);
	claimDailyQuests(quests);
	const questDay = new Date(Date.now() - 7 * ONE_HOUR).toISOString();

	const event = getEventToPlay(general());
	const eventDays = event.rewards.flatMap((_, day) =>
		claimEventReward(event, day, "free")
			? `day ${day} of ${renderPlovanMessage(event.name)}`
			: [],
	);
	return [
		crystals > 0 && `the activity of ${today}`,
		canBeStamped && stampJournalEntry(entry, 1) && `the stamp of ${today}`,
		toggleTodo(daily.id) > 0 && `the to-do of ${today}`,
		claimDailyQuestReward().length > 0 && `quests of ${questDay.slice(0, 10)}`,
		...eventDays,
	].filter((it) => it !== false && it !== undefined);
}

/** The times of day that the settings and the to-do's row show, and those at which the phone rings. */
async function reminderTimes() {
	const { remindAt, dailyRecurring } = storedTodo(daily.id) as TodoItem;
	const shown = [
		formatReminderDt(new Date(general().pushNotifReminderAt)),
		getTimeString(new Date(remindAt), dailyRecurring),
	];
	const ringing = (await scheduledNotifications()).flatMap(({ trigger }) => {
		const { type, hour, minute } = trigger as Record<string, number | string>;
		return type === "daily"
			? formatReminderDt(new Date(2000, 0, 1, Number(hour), Number(minute)))
			: [];
	});
	return { shown, ringing };
}

test("sixty days of a traveller pay each reward once, lose no streak and stop nothing", async () => {
	useMainStore.setState({ sm: 1e6 });
	// It asks for the permission, too.
	await setDailyReminder(new Date("2026-01-05T09:00"));
	wellness().addTodo(daily);
	saveReminderTime(daily.id, new Date("2026-01-05T10:30"));
	await syncTodoReminder(storedTodo(daily.id) as TodoItem);
	// As an earlier version has stored it.
	general().set({ pushNotifReminderAt: "2026-01-05T08:00:00.000Z" });

	const paid: string[] = [];
	let streak = 0;
	let eggSince = 0;
	for (const [i, stop] of sixtyDays.entries()) {
		const truly = await arrive(stop);
		const where = stop.join(" ");
		applyOutcome({
			cards: [],
			next: "world",
			writes: { kind: "keep", pet: readyMadePet(100 + i), sm: 0, plants: [] },
		});
		paid.push(...collect(getDayString()));

		const { streakCount } = wellness();
		expect.soft(streakCount, `streak, ${where}`).toBeGreaterThanOrEqual(streak);
		streak = streakCount;

		const { shown, ringing } = await reminderTimes();
		expect.soft(shown, `reminders, ${where}`).toEqual(["9:00 AM", "10:30 AM"]);
		expect.soft(ringing.sort(), where).toEqual(["10:30 AM", "9:00 AM"]);

		restockIfDue();
		const goodsAge =
			Date.now() - Date.parse(useShopStore.getState().lastRefresh);
		expect.soft(goodsAge, `goods, ${where}`).toBeGreaterThanOrEqual(0);
		expect.soft(goodsAge, `goods, ${where}`).toBeLessThanOrEqual(12 * ONE_HOUR);
		refreshStock();

		const { eggInfo } = useActivePetStore.getState();
		if (eggInfo && isEggReady(eggInfo)) hatchEgg(eggInfo);
		useWellnessStore.setState({ activityCounter: { [ActivityType.Goal]: 1 } });
		if (incubateEgg({ [ActivityType.Goal]: 1 })) eggSince = truly;
		expect.soft(truly - eggSince, `egg, ${where}`).toBeLessThan(2 * ONE_DAY);
	}
	expect(paid.filter((it, i) => paid.indexOf(it) !== i)).toEqual([]);
	expect(paid.filter((it) => it.startsWith("day"))).toHaveLength(60);
});
