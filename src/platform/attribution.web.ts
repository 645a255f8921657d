import { answersOf } from "./answers";

const answers = answersOf("attribution", { data: undefined as unknown });

export function startAttribution(
	onConversionData: (data: unknown) => void,
	_onFailure: (error: unknown) => void,
): void {
	if (answers.data !== undefined) onConversionData(answers.data);
}
