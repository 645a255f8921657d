/*
 * Hands over preset conversion data in a browser, before `startAttribution` returns, or stays
 * silent when there is none; in-app events are recorded.
 */
import { answersOf } from "./answers";
import { record } from "./recordings";

const answers = answersOf("attribution", { data: undefined as unknown });

export function startAttribution(
	onConversionData: (data: unknown) => void,
	_onFailure: (error: unknown) => void,
): void {
	if (answers.data !== undefined) onConversionData(answers.data);
}

export function recordInAppEvent(name: string, values: object): void {
	record("attribution", { name, values });
}
