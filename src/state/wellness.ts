import {
	activitiesOfWeek,
	type staticSelfCareKeys,
	type textSelfCareKeys,
	type WeekdayActivity,
} from "#/data/activities";
import { crystalsFor } from "#/data/crystals";
import {
	type ActivityType,
	type SelfCareId,
	StickerId,
	WellnessPlanId,
} from "#/data/ids";
import { giveJournalXp } from "#/data/journalRanks";
import { entryOfDay, getDayString, trueNow } from "#/lib/time";
import { randomUuid } from "#/lib/uuid";
import { pad } from "#/lib/wording";
import { createPersistedStore, withSelectorHook } from "./persistedStore";
import { anyRecord, listOf, number, oneOf, recordWith, text } from "./shapes";
import type { Stored } from "./storage";

/** The bounds of `nextCrystalRoll`. */
export const minCrystalRoll = 3;
export const maxCrystalRoll = 3;

/** The decimal text of a journal font, tape or sticker; older documents hold numbers. */
export type DecorationId = string | number;

export interface TodoItem {
	id: string;
	text: string;
	createdAt: string;
	/** Instants; an empty one means never. */
	crossedOutAt: string;
	pointsClaimedAt?: string;
	/** For a daily one only its time of day counts, which names no zone. */
	remindAt: string;
	dailyRecurring: boolean;
	/** The owned pet that is attached to it. */
	petId?: string;
	/** What an older version scheduled its reminder under. */
	remindPushToken: string;
}

export interface EntrySticker {
	stickerId: DecorationId;
	instanceId: string;
	x?: number;
	y?: number;
	scale?: number;
}

export interface HopeBoxItem {
	id: string;
	title: string;
	emoji: string;
	body: string;
}

type TextActivityKey = Exclude<WeekdayActivity["key"], "meditateTimer">;

/** What the activities and the check-in leave in a day. An emotion goes by its English name. */
export interface ActivityResults
	extends Partial<Record<TextActivityKey, string>> {
	meditateTimer?: true;
	/** 1 to 4. */
	goalSize?: number;
	/** 0 Bad to 4 Great. */
	moodScore?: number;
}

type ActivityKey = WeekdayActivity["key"] | "moodScore";

/** The sentence that the journal shows for a result; the player may reword it. */
type Sentences<Key extends string> = Partial<Record<`${Key}_text`, string>>;

type TextKitKey = (typeof textSelfCareKeys)[number];
type StaticKitKey = (typeof staticSelfCareKeys)[number];

/** A further result of a day: a repeated activity, another mood, or a self-care kit. */
export interface WellnessExtra
	extends ActivityResults,
		Partial<Record<TextKitKey, string>>,
		Partial<Record<StaticKitKey, object>>,
		Sentences<ActivityKey | TextKitKey> {
	/** When a kit was done: "09:05 AM". */
	time?: string;
	stickerId?: DecorationId;
}

/** One local day, which is also that day's page of the journal. */
export interface WellnessDayEntry
	extends ActivityResults,
		Sentences<ActivityKey> {
	day: string;
	/** Result to the sticker on its crystal. */
	crystalStickerMap?: Record<string, DecorationId>;
	extras?: WellnessExtra[];
	selfCareKitMap?: Partial<Record<SelfCareId, true>>;
	dailyTodoPoints?: number;
	/** The daily to-dos that have paid on this day. */
	paidTodos?: string[];
	/** Its stamp has paid. Earlier versions know only the day that paid last. */
	isStampPaid?: true;
	reflection?: string;
	fontId?: DecorationId;
	bgColorId?: number;
	tapeId?: DecorationId;
	stickers?: EntrySticker[];
}

export interface WellnessFields extends Stored {
	version: number;
	/** Newest first, unless the player reorders them. */
	todos: TodoItem[];
	/** At most one entry a day, newest first. */
	history: WellnessDayEntry[];
	/** The true instant at which a day's entry was written last, that day; empty means never. */
	lastEntryAt: string;
	streakCount: number;
	highestStreakCount: number;
	/** The journal's. */
	level: number;
	xp: number;
	/** What the entry saved last had. */
	defaultFontId?: DecorationId;
	defaultBgColorId?: number;
	/** The last day whose stamp paid experience. */
	xpClaimedDay: string;
	/** The crystals held of each kind. */
	activityCounter: Partial<Record<ActivityType, number>>;
	profileStickerId: DecorationId;
	/** While it is absent, the starter's species chooses the sticker. */
	profileStickerPicked?: boolean;
	stickerUnlockMap: Partial<Record<StickerId, true>>;
	fontUnlockMap: Record<number, true>;
	tapeUnlockMap: Record<number, true>;
	bgColorUnlockMap: Record<number, true>;
	/** Meditations are played as audio instead of shown. */
	meditationSoundOn: boolean;
	backupId: string;
	/** Nothing reads it; stored documents hold it. */
	nextCrystalRoll: number;
	/** The day of a change of plan pays no crystals. */
	skipCrystalsThisDay: string;
	planId: WellnessPlanId;
	hopeBox: HopeBoxItem[];
}

export const noCrystals: WellnessFields["activityCounter"] = Object.fromEntries(
	activitiesOfWeek.map(({ activity }) => [activity, 0]),
);

const initial: WellnessFields = {
	version: 1,
	todos: [],
	history: [],
	lastEntryAt: "",
	streakCount: 0,
	highestStreakCount: 0,
	level: 1,
	xp: 0,
	defaultFontId: undefined,
	defaultBgColorId: undefined,
	xpClaimedDay: "",
	activityCounter: noCrystals,
	profileStickerId: StickerId.CowboyAnxious,
	profileStickerPicked: undefined,
	stickerUnlockMap: {
		[StickerId.CowboyAnxious]: true,
		[StickerId.BirthdaySad]: true,
		[StickerId.RoseAnger]: true,
		[StickerId.BeachBallEnvy]: true,
	},
	fontUnlockMap: {},
	tapeUnlockMap: {},
	bgColorUnlockMap: {},
	meditationSoundOn: true,
	backupId: randomUuid(),
	nextCrystalRoll: maxCrystalRoll,
	skipCrystalsThisDay: "",
	planId: WellnessPlanId.guided,
	hopeBox: [],
	_hasHydrated: false,
};

/** Changes today's entry, or a new one, and puts it first. */
function withToday(
	{ history }: WellnessFields,
	change: (today: WellnessDayEntry) => WellnessDayEntry,
): Pick<WellnessFields, "history" | "lastEntryAt"> {
	const day = getDayString();
	const today = entryOfDay(history, day) ?? { day };
	return {
		history: [change(today), ...history.filter((entry) => entry.day !== day)],
		lastEntryAt: trueNow().toISOString(),
	};
}

/** Stored as text, so it mustn't depend on the phone's formats: "09:05 AM". */
function timeOfDay(date: Date): string {
	const hour = date.getHours();
	const half = hour < 12 ? "AM" : "PM";
	return `${pad(hour % 12 || 12)}:${pad(date.getMinutes())} ${half}`;
}

/** On the same day the new entry replaces the old one; else it goes where its day belongs. */
function withEntry(
	history: readonly WellnessDayEntry[],
	entry: WellnessDayEntry,
): WellnessDayEntry[] {
	if (history.some(({ day }) => day === entry.day)) {
		return history.map((old) => (old.day === entry.day ? entry : old));
	}
	const earlier = history.findIndex(({ day }) => day < entry.day);
	const place = earlier < 0 ? history.length : earlier;
	return [...history.slice(0, place), entry, ...history.slice(place)];
}

export const useWellnessStore = withSelectorHook(
	createPersistedStore(
		"wellness4",
		initial,
		(set) => ({
			/** Merges values into a day's entry, mostly today's, and pays the crystals of an activity. */
			upsert(
				values: Partial<WellnessDayEntry>,
				activityType?: ActivityType,
				isActivityOfDay = false,
				day = getDayString(),
			) {
				set((state) => {
					const change = (entry: WellnessDayEntry) => ({
						...entry,
						...values,
						fontId: state.defaultFontId,
					});
					const written =
						day === getDayString()
							? withToday(state, change)
							: {
									history: withEntry(
										state.history,
										change(entryOfDay(state.history, day) ?? { day }),
									),
								};
					const crystals =
						activityType && crystalsFor(state, isActivityOfDay, day);
					if (!crystals) return written;
					const held = state.activityCounter[activityType] ?? 0;
					return {
						...written,
						activityCounter: {
							...state.activityCounter,
							[activityType]: held + crystals,
						},
					};
				});
			},
			upsertExtra(extra: WellnessExtra) {
				set((state) =>
					withToday(state, (today) => ({
						...today,
						extras: [...(today.extras ?? []), extra],
					})),
				);
			},
			upsertSelfCareKit(selfCareId: SelfCareId, result?: WellnessExtra) {
				const time = timeOfDay(new Date());
				set((state) =>
					withToday(state, (today) => ({
						...today,
						extras: [
							...(today.extras ?? []),
							...(result ? [{ ...result, time }] : []),
						],
						selfCareKitMap: { ...today.selfCareKitMap, [selfCareId]: true },
					})),
				);
			},
			/** Stores a page of the journal and pays its experience. */
			upsertFromJournal(entry: WellnessDayEntry, xpGain = 0) {
				const gain = Number.isFinite(xpGain) ? xpGain : 0;
				set((state) => ({
					...giveJournalXp(state, gain),
					xpClaimedDay: gain ? entry.day : state.xpClaimedDay,
					defaultBgColorId: entry.bgColorId,
					defaultFontId: entry.fontId,
					history: withEntry(state.history, entry),
				}));
			},
			addTodo(item: TodoItem) {
				set(({ todos }) => ({ todos: [item, ...todos] }));
			},
			updateTodo(todoId: string, changes: Partial<TodoItem>) {
				set(({ todos }) => ({
					todos: todos.map((todo) =>
						todo.id === todoId ? { ...todo, ...changes } : todo,
					),
				}));
			},
			removeTodo(todoId: string) {
				set(({ todos }) => ({
					todos: todos.filter(({ id }) => id !== todoId),
				}));
			},
		}),
		{
			shapes: {
				todos: listOf(recordWith({ id: text })),
				history: listOf(
					recordWith(
						{ day: text },
						{ extras: listOf(anyRecord), stickers: listOf(anyRecord) },
					),
				),
				hopeBox: listOf(anyRecord),
				planId: oneOf(WellnessPlanId),
				profileStickerId: (id) => text(id) ?? number(id),
			},
		},
	),
);

export type WellnessStoreState = ReturnType<typeof useWellnessStore.getState>;
