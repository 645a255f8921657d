/*
 * Checks both ways to a trigger that can be scheduled again: from the stamp written at scheduling,
 * and from the platform's listed form when no stamp of version 1 exists. The time is passed in, so
 * stamped dates can be compared exactly.
 */
import { expect, test } from "vitest";
import type { NotificationTrigger } from "#/platform/notifications";
import { recoverPlovanTrigger, withPlovanSchedule } from "./schedule";

const now = Date.UTC(2026, 2, 7);
const in60s = { type: "timeInterval", seconds: 60 } as const;
const daily = { type: "daily", hour: 8, minute: 30 } as const;

// A single interval of 60 seconds is stamped as the date 60,000 ms after now. A repeating one
// keeps its form and, like null, can't be recovered.
test.each<[NotificationTrigger, unknown, boolean]>([
	// trigger, its stamp, can be scheduled again
	[null, null, false],
	[in60s, { type: "date", date: now + 60_000 }, true],
	[
		{ ...in60s, channelId: "eggs" },
		{ type: "date", date: now + 60_000, channelId: "eggs" },
		true,
	],
	[{ ...in60s, repeats: true }, { ...in60s, repeats: true }, false],
	[{ type: "date", date: new Date(now) }, { type: "date", date: now }, true],
	[daily, daily, true],
])("%j is stamped as %j", (trigger, stamp, isRecoverable) => {
	const request = withPlovanSchedule(
		{ identifier: "a", content: { data: { url: "u" } }, trigger },
		now,
	);
	// The trigger handed to the platform stays the very same object; the absolute time goes into
	// the data alone.
	expect(request.trigger).toBe(trigger);
	const { data = {} } = request.content;
	expect(data).toEqual({
		url: "u",
		plovanSchedule: { version: 1, trigger: stamp },
	});
	// A phone may list something else; the stamp counts.
	const listed = { type: "date", value: 5 };
	expect(recoverPlovanTrigger(listed, data)).toEqual(
		isRecoverable ? stamp : undefined,
	);
});

/**
 * The leap month flag must not come back in the recovered trigger, whose fields are plain date
 * parts.
 */
const calendar = (components: object, repeats?: unknown) => ({
	type: "calendar",
	repeats,
	dateComponents: { hour: 8, isLeapMonth: false, ...components },
});

// A listed interval without a stamp gives nothing, because it doesn't tell when it began. For a
// calendar, 1 doesn't count as repeating; true is required.
test.each([
	[
		{ type: "date", value: now, repeats: false },
		{ type: "date", date: now },
	],
	[
		{ type: "date", timestamp: now, channelId: "eggs" },
		{ type: "date", date: now, channelId: "eggs" },
	],
	[{ type: "date", value: "soon" }, undefined],
	[{ type: "date", value: Number.NaN }, undefined],
	[daily, daily],
	[in60s, undefined],
	[
		calendar({ calendar: "gregorian", timeZone: "Asia/Tokyo" }, true),
		{ type: "calendar", hour: 8, repeats: true, timezone: "Asia/Tokyo" },
	],
	[calendar({}, 1), { type: "calendar", hour: 8, repeats: false }],
	[calendar({ calendar: "hebrew" }), undefined],
	[{ type: "calendar" }, undefined],
	[undefined, undefined],
])("a phone's %j without our stamp comes back as %j", (listed, recovered) => {
	// A stamp of another version must be ignored. If it were used, each row would give the daily
	// trigger.
	const data = { plovanSchedule: { version: 2, trigger: daily } };
	expect(recoverPlovanTrigger(listed, data)).toEqual(recovered);
	expect(recoverPlovanTrigger(listed, {})).toEqual(recovered);
});
