/**
 * What a phone's services would answer, in a browser. Tests set the answers in
 * `plovanAnswers`, before the page loads or while it runs.
 */
const scope = globalThis as {
	plovanAnswers?: Record<string, Record<string, unknown>>;
};
scope.plovanAnswers ??= {};
const answers = scope.plovanAnswers;

export function answersOf<Answers extends object>(
	facility: string,
	usual: Answers,
): Answers {
	answers[facility] = { ...usual, ...answers[facility] };
	return answers[facility] as Answers;
}
