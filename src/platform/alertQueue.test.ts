import { afterEach, expect, test } from "vitest";
import { answerAlert, frontAlert } from "./alertQueue";
import { showAlert } from "./alerts";

afterEach(() => {
	for (let alert = frontAlert(); alert; alert = frontAlert()) {
		answerAlert(alert.id);
	}
});

test("alerts wait for each other, in the order they came", () => {
	showAlert("First");
	showAlert("Second");
	const first = frontAlert();
	expect(first?.title).toBe("First");
	answerAlert(first?.id ?? 0);
	expect(frontAlert()?.title).toBe("Second");
});

test("an answer counts once, and may ask the next question", () => {
	let answers = 0;
	showAlert("Delete it?");
	const id = frontAlert()?.id ?? 0;
	const answer = () => {
		answers += 1;
		showAlert("Really?");
	};
	answerAlert(id, answer);
	answerAlert(id, answer);
	expect(answers).toBe(1);
	expect(frontAlert()?.title).toBe("Really?");
});
