import { expect, test, vi } from "vitest";
import { activitiesOfWeek } from "#/data/activities";
import { WellnessPlanId } from "#/data/ids";
import { useWellnessStore } from "#/state/wellness";
import { renderGame, type ScreenGame } from "#/testing/renderScreen";
import { days, plantId } from "#/testing/wellnessWeek";

/** A name to press, words to hand in, or milliseconds to wait. */
type Step = string | RegExp | { write: string } | number;

/** What the player does after "Start", Sunday first, and what the day then holds. */
const week: [steps: Step[], result: object][] = [
	[[{ write: "Swim" }, "Big milestone"], { goal: "Swim", goalSize: 3 }],
	[["Start", 65_000, "Done"], { meditateTimer: true }],
	[["Tired", "Exhausted", "Burnt out"], { emotion: "Burnt out" }],
	[
		["I've got some stress...", { write: "The rent" }, { write: "Ask Sam" }],
		{ cbt: "Ask Sam" },
	],
	[
		[/TAP AND HOLD/, 1500, "Next"],
		{ affirmation: expect.stringMatching(/\.$/) },
	],
	[[{ write: "Thank you." }, "Next"], { friendship: "Thank you." }],
	[[{ write: "Toast" }], { gratitude: "Toast" }],
];

async function play(game: ScreenGame, steps: Step[]) {
	for (const step of steps) {
		if (typeof step === "number") await game.wait(step);
		else if (typeof step === "object" && "write" in step) {
			await game.type(step.write);
			await game.press("Next");
		} else await game.press(step);
	}
}

test.each([
	["guided", 3],
	["freestyle", 1],
] as const)(
	"a %s week writes each day's activity, pays %i of its crystals and counts the streak",
	async (plan, crystals) => {
		const game = await renderGame({
			at: `${days.goal}T09:00`,
			wellness4: {
				planId: WellnessPlanId[plan],
				streakCount: 0,
				history: [],
				activityCounter: {},
			},
		});
		for (const [weekDay, [steps, result]] of week.entries()) {
			const day = Object.values(days)[weekDay];
			vi.setSystemTime(`${day}T09:00`);
			await game.goTo("PlantWellnessList", { plantId });
			await play(game, ["Start", ...steps, "Next", /make it rain/, 3100]);
			expect(useWellnessStore.getState().history).toHaveLength(weekDay);

			await game.press("Done");
			if (weekDay > 0) await game.press(/day streak/);
			const { history, streakCount } = useWellnessStore.getState();
			expect(history[0]).toMatchObject({ day, ...result });
			expect([streakCount, game.stack()]).toEqual([weekDay + 1, ["Plovan"]]);
		}
		expect(useWellnessStore.getState().activityCounter).toEqual(
			Object.fromEntries(activitiesOfWeek.map((it) => [it.activity, crystals])),
		);
	},
);
