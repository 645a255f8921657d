import { expect, test } from "vitest";
import { answerAlert, frontAlert, type OpenAlert } from "#/platform/alertQueue";
import { confirm } from "./ask";

const question = { title: "Let it go?", yes: "Yes", no: "No" };

function answer(text?: string) {
	const { id, buttons, options } = frontAlert() as OpenAlert;
	const button = buttons.find((it) => it.text === text);
	answerAlert(id, button ? button.onPress : options.onDismiss);
}

test("a question ends on every way out, and the next can follow at once", async () => {
	for (const way of ["Yes", "No", undefined]) {
		const asked = confirm(question);
		answer(way);
		expect(await asked).toBe(way === "Yes");
	}
});

test("a double tap asks once, and only the first tap hears the yes", async () => {
	const taps = [confirm(question), confirm(question)];
	answer("Yes");
	expect(frontAlert()).toBeUndefined();
	expect(await Promise.all(taps)).toEqual([true, false]);
});
