import type { AlertButton } from "#/platform/alertQueue";
import { showAlert } from "#/platform/alerts";

type Choice<Answer> = Omit<AlertButton, "onPress"> & { answer: Answer };

let isAsking = false;

/**
 * Asks the player, and gives the answer of the pressed button; nothing when the
 * alert was dismissed, or when a question is open already (a double tap).
 * A sync can change the stores meanwhile: read them again afterwards.
 */
export function ask<const Answer>(
	title: string,
	message: string | undefined,
	choices: readonly [Choice<Answer>, ...Choice<Answer>[]],
): Promise<Answer | undefined> {
	if (isAsking) return Promise.resolve(undefined);
	isAsking = true;
	return new Promise<Answer | undefined>((resolve) => {
		showAlert(
			title,
			message,
			choices.map(({ answer, ...button }) => ({
				...button,
				onPress: () => resolve(answer),
			})),
			{ cancelable: true, onDismiss: () => resolve(undefined) },
		);
	}).finally(() => {
		isAsking = false;
	});
}

interface Question {
	title: string;
	message?: string;
	yes: string;
	no: string;
	/** Yes throws something away. */
	destructive?: boolean;
}

/** A question of two answers. Every way out but yes is a no. */
export async function confirm(question: Question): Promise<boolean> {
	const { title, message, yes, no, destructive } = question;
	const answer = await ask(title, message, [
		{ text: no, style: "cancel", answer: false },
		{ text: yes, style: destructive ? "destructive" : "default", answer: true },
	]);
	return answer === true;
}
