/*
 * Checks in the rendered game that going back from a question also cancels the move planned by the
 * answer just tapped.
 */
import { expect, test } from "vitest";
import { OnboardingStep } from "#/data/ids";
import { SpeciesId } from "#/data/species";
import { renderGame, screen } from "#/testing/renderScreen";

test("the way back calls off the step to which an answer leads", async () => {
	const data = {
		starterId: SpeciesId.Envy,
		starterName: "Pip",
		surveyAnswers: { age: "25-34" },
		currentQuestionIndex: 1,
	};
	const game = await renderGame({
		from: "none",
		main2: { onboardingState: { step: OnboardingStep.Age, data } },
	});
	const asked = () => screen.getByRole("heading").textContent;
	await game.wait(1000);
	await game.press("Female");
	await game.press("Go back");
	// Longer than the 350 ms a raised option waits, so an uncancelled step would have fired by
	// now.
	await game.wait(600);
	expect(asked()).toBe("How old are you?");
	await game.press("18-24");
	await game.wait(600);
	expect(asked()).toBe("What is your gender?");
});
