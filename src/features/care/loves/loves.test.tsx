import { expect, test } from "vitest";
import { renderPlovanMessage } from "#/i18n";
import { choose } from "#/lib/random";
import { useMainStore } from "#/state/main";
import { renderScreen, screen, weekPets } from "#/testing/renderScreen";
import {
	type ServiceRequest,
	serviceRequests,
} from "./service/serviceRequests";
import { affirmPetPrompts, type Worry } from "./words/affirmPetPrompts";

const petId = weekPets.wild.id;
const request = choose(serviceRequests, petId) as ServiceRequest;
const helpButton = new RegExp(`^${renderPlovanMessage(request.giftAction)}`);

test("the chosen words are shown to the pet, which says thank you", async () => {
	const game = await renderScreen("AffirmPet", { petId });
	const answer = renderPlovanMessage(
		(choose(affirmPetPrompts, petId) as Worry).options[1],
	);
	await game.pressTwice(answer);
	expect(game.params()).toMatchObject({ affirmation: answer });
	await game.pressTwice("Next");
	expect(game.stack()).toEqual([
		"Plovan",
		"AffirmPet",
		"ViewAffirmation",
		"KeepPetDecision",
	]);
	screen.getByText(/^(Oh|Phew)! /);
});

test("help is paid once, also after coming back", async () => {
	const game = await renderScreen(
		"ServicePet",
		{ petId },
		{ main2: { sm: 2 * request.cost } },
	);
	await game.pressTwice(helpButton);
	expect(game.params()).toMatchObject({
		serviceItem: request.item,
		textQuoted: true,
	});
	await game.back();
	await game.press(helpButton);
	expect([game.route(), useMainStore.getState().sm]).toEqual([
		"ServicePet",
		request.cost,
	]);
});

test("who can't afford to help can still decline", async () => {
	const game = await renderScreen(
		"ServicePet",
		{ petId },
		{ main2: { sm: request.cost - 1 } },
	);
	expect(
		screen
			.getByRole("button", { name: helpButton })
			.getAttribute("aria-disabled"),
	).toBe("true");
	await game.press(/^".*"$/);
	expect(game.stack()).toEqual(["Plovan"]);
});

test("time together ends under the page about love languages, and only once", async () => {
	const game = await renderScreen("TimeWithPet", { petId });
	await game.pressTwice("Start");
	await game.press("About this love language");
	await game.wait(15_000);
	expect(game.route()).toBe("LoveLangInfo");
	await game.wait(1000);
	expect(game.route()).toBe("KeepPetDecision");
	await game.back();
	await game.back();
	await game.wait(20_000);
	screen.getByText("00:00");
	expect(game.route()).toBe("TimeWithPet");
});

test.each([
	[["Skip", "Befriend"], "Reward"],
	[["Close"], "Plovan"],
])("after %j the end of the break opens nothing", async (presses, route) => {
	const game = await renderScreen("TimeWithPet", { petId });
	for (const name of ["Start", ...presses]) await game.press(name);
	await game.wait(20_000);
	expect(game.route()).toBe(route);
});
