import { afterEach, expect, test, vi } from "vitest";
import { TutProgress } from "#/data/ids";
import { ONE_MINUTE } from "#/lib/time";
import { isRefreshDue } from "./refresh";

afterEach(() => {
	vi.useRealTimers();
});

const wild = { interactions: 0 };
const friend = { interactions: 1 };

test.each([
	// minutes since the last refresh, visitors, on a return, due
	["never refreshed", undefined, [wild], false, true],
	["an hour with a wild one left", 61, [wild, friend], true, true],
	["an hour while the player stays", 61, [friend], false, false],
	["half an hour with a wild one left", 30, [wild, friend], true, false],
	["half an hour among friends", 30, [friend], true, true],
	["half an hour in an empty world", 30, [], true, true],
	["too soon", 20, [], true, false],
	["the clock was set back", -5, [wild], true, true],
])("new visitors: %s", (_, minutes, pets, isReturn, due) => {
	vi.useFakeTimers({ now: new Date(2026, 2, 10), toFake: ["Date"] });
	const lastRefresh =
		minutes === undefined
			? ""
			: new Date(Date.now() - minutes * ONE_MINUTE).toISOString();
	const world = { tutProgress: TutProgress.done, lastRefresh, pets };
	expect(isRefreshDue(world, isReturn)).toBe(due);
	const inTutorial = { ...world, tutProgress: TutProgress.befriendAPet };
	expect(isRefreshDue(inTutorial, isReturn)).toBe(false);
});
