/*
 * Opens the dialog routes in a rendered game and checks what a screen reader meets, how each
 * dialog closes and what remains on the navigation stack. The table covers behaviour that three
 * dialogs share; the tests after it cover the bar, the confirmation and the battle info on their
 * own.
 */
import { expect, test } from "vitest";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import { readyMadePet, renderScreen, screen } from "#/testing/renderScreen";
import type { RouteName, RouteParams } from "#/ui/navigation/navigation";

// Each row holds a route, its params and a text that must appear. The id "gone" stands for a pet
// that the player does not have, so that dialog has to manage without one.
test.each([
	["AlertModal", { title: "Clarity", desc: "It grows." }, "It grows."],
	["BattleTooltipModal", { tooltips: [{ type: "delay" }] }, "Go last."],
	["TodoCompleteModal", { petId: "gone", title: "Done!", points: 5 }, "Done!"],
] satisfies [RouteName, RouteParams[RouteName], string][])(
	"%s is read out, and closes by its hint or a tap on its card",
	async (route, params, text) => {
		const game = await renderScreen(route, params);
		// `Scrim` focuses itself on mount, so the active element is the dialog and contains the
		// text.
		expect(document.activeElement?.textContent).toContain(text);
		// A screen reader says a button's name in place of what is inside it.
		expect(screen.getByText(text).closest("[role=button]")).toBeNull();
		// The text lies inside the card, so this also proves that a tap there reaches the scrim.
		await game.pressTwice(screen.getByText(text));
		expect(game.stack()).toEqual(["Plovan"]);

		// Opened afresh, because the taps above closed it. The wait outlasts the hint's delay,
		// which is 500 in each row: a single tooltip gives 1 * 500.
		await game.goTo(route, params);
		await game.wait(1500);
		await game.press("Tap anywhere to dismiss");
		expect(game.stack()).toEqual(["Plovan"]);
	},
);

test("a to-do that completes a level fills the journal's bar from its beginning", async () => {
	await renderScreen(
		"TodoCompleteModal",
		{ petId: "gone", title: "Done!", points: 10 },
		{ wellness4: { level: 3, xp: 4 } },
	);
	// 4 xp less 10 points would be -6, which is clamped to 0. The bar is read before its delayed
	// animation sets off.
	expect(screen.getByRole("dialog").innerHTML).toContain("width: 0%");
});

test("a confirmation waits for an answer, then gives way to the next screen", async () => {
	const next = { route: "AlertModal", params: { title: "Gone" } } as const;
	const game = await renderScreen("ConfirmModal", { title: "Sure?", next });
	// This tap on the card must do nothing, as the dialog sets `closesOnTap` to false. If it
	// closed, there would be no "Continue" to press.
	await game.press(screen.getByText("Sure?"));
	await game.pressTwice("Continue");
	// The confirmation is replaced, not covered, so going back from the alert does not ask again.
	// The double press must not open the alert twice.
	expect(game.stack()).toEqual(["Plovan", "AlertModal"]);
	expect(game.params()).toEqual(next.params);
});

test("a deviant's battle info follows its vivid's element", async () => {
	const values = readyMadePet(1, {
		name: "Moss",
		speciesId: SpeciesId.Sad,
		isVivid: true,
		variant: Vivid.Infernal,
	});
	await renderScreen("PetBattleInfoModal", { values });
	expect(screen.getByRole("dialog").textContent).toMatch(
		/^Moss' info.*ELEMENT:Fire.*VULNERABLE TO:Water/,
	);
});
