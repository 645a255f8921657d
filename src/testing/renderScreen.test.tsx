import { expect, test } from "vitest";
import { plovanI18n, setPlovanLanguage } from "#/i18n";
import { reportError } from "#/platform/crashReports";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { confirm } from "#/ui/ask";
import { renderGame, screen } from "./renderScreen";

const question = { title: "Let go?", yes: "Yes", no: "No" };

test.each([1, 2])("a test finds nothing of the one before (%i)", async () => {
	const game = await renderGame({ at: "2026-03-01T09:00", main2: { sm: 5 } });
	expect(useMainStore.getState()).toMatchObject({ sm: 5, zg: 35 });
	expect(usePetStore.getState().pets).toHaveLength(6);
	expect([new Date().getMonth(), plovanI18n.language]).toEqual([2, "en"]);
	expect([game.stack(), game.alert()]).toEqual([["Plovan"], undefined]);

	let answer: boolean | undefined;
	await game.act(() => confirm(question).then((given) => (answer = given)));
	expect(game.alert()).toContain("Let go?");
	await game.press("Yes");
	expect(answer).toBe(true);

	await game.goTo("Settings");
	await game.act(() => {
		useMainStore.getState().set({ zg: 0 });
		usePetStore.getState().set({ pets: [] });
		setPlovanLanguage("de");
		confirm(question);
	});
});

// The run's one "expected fail": the check comes after a test's body, so only its failing shows it.
test.fails("an error that the game reports fails the test", async () => {
	await renderGame("none");
	reportError(new Error("Made up"));
});

test.each([1, 2])("things move, come and go (%i)", async () => {
	const game = await renderGame();
	const styles = () => document.body.innerHTML.match(/transform:[^;]+/g);
	const before = styles();
	await game.wait(3_600_000);
	expect(styles()).not.toEqual(before);

	await game.press("Menu");
	await game.wait(500);
	expect(screen.queryByRole("button", { name: "Shop" })).not.toBeNull();
	await game.back();
	await game.wait(500);
	expect(screen.queryByRole("button", { name: "Shop" })).toBeNull();
});

test("a new player can be played, too", async () => {
	const game = await renderGame("none");
	await game.wait(1000);
	await game.press("Start");
	expect(game.route()).toBe("PickStarter");
	for (const name of [
		"Anxious",
		"Sad",
		"Anger",
		"Are there any others?",
		"I choose Envy",
	]) {
		await game.wait(3000);
		await game.press(name);
	}
	await game.wait(3000);
	await game.type("Pip", "Your pet's name");
	await game.press("Next");
	await game.wait(3000);
	screen.getByText("Pip");
});
