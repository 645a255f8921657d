import { expect, test } from "vitest";
import { renderScreen, screen } from "#/testing/renderScreen";
import { monthGrid } from "./monthGrid";

test.each([
	["2026-02-10", 4, "2026-02-01", "2026-02-28"],
	["2026-03-31", 5, "2026-03-01", "2026-04-04"],
	["2026-08-01", 6, "2026-07-26", "2026-09-05"],
	["2027-01-31", 6, "2026-12-27", "2027-02-06"],
])("the month of %s takes %i whole weeks", (day, rows, first, last) => {
	const weeks = monthGrid(new Date(`${day}T12:00`));
	expect([weeks.length, weeks[0]?.[0]?.day, weeks.at(-1)?.[6]?.day]).toEqual([
		rows,
		first,
		last,
	]);
});

test("the worst mood shows too, and only days up to today open", async () => {
	const game = await renderScreen("Calendar", undefined, {
		at: "2026-03-31T00:10",
		wellness4: { history: [{ day: "2026-03-30", moodScore: 0 }] },
	});
	expect(screen.getByRole("button", { name: "March 30, Bad" })).toBeTruthy();
	await game.press("April 1");
	expect(game.route()).toBe("Calendar");
	await game.press("Previous month");
	expect(screen.getByRole("heading", { name: "February 2026" })).toBeTruthy();
	await game.press("Next month");
	await game.press("March 31");
	expect([game.route(), game.params()]).toEqual([
		"EditEntry",
		{ day: "2026-03-31" },
	]);
});
