import { expect, test } from "vitest";
import { TutProgress } from "#/data/ids";
import { useMainStore } from "#/state/main";
import { advanceTutorial } from "./advanceTutorial";

test.each([
	["checkInWithStarter", "waterPlant", false],
	["waterPlant", "befriendAPet", false],
	["closeAndOpenPhone", "befriendAPet", false],
	["outro", "done", true],
] as const)("%s leads to %s, once", (from, to, shownCurrTutModal) => {
	const step = TutProgress[from];
	useMainStore.getState().set({ tutProgress: step, shownCurrTutModal: true });
	expect([advanceTutorial(step), advanceTutorial(step)]).toEqual([true, false]);
	expect(useMainStore.getState()).toMatchObject({
		tutProgress: TutProgress[to],
		shownCurrTutModal,
	});
});
