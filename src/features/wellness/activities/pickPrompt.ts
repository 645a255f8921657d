import { useState } from "react";
import { choose, randInt } from "#/lib/random";
import { ONE_DAY } from "#/lib/time";

/** 0 for the first seven days of January, up to 52. */
export function getWeekNumber(date = new Date()): number {
	const year = date.getFullYear();
	const midnight = new Date(year, date.getMonth(), date.getDate());
	const elapsed = midnight.getTime() - new Date(year, 0, 1).getTime();
	return Math.floor(Math.floor(elapsed / ONE_DAY) / 7);
}

/** This week's entry of a list that is never empty, or any entry. */
export function pickPrompt<Prompt>(
	prompts: readonly Prompt[],
	byWeek: boolean,
	offset = 0,
): Prompt {
	return (
		byWeek
			? prompts[(offset + getWeekNumber()) % prompts.length]
			: choose(prompts)
	) as Prompt;
}

/** A pick that stands until it is rerolled. It is a position, so it follows a change of language. */
export function usePickedPrompt<Prompt>(
	prompts: readonly Prompt[],
	byWeek: boolean,
	/** The position of an earlier pick, that stands on. */
	kept?: number,
) {
	const { length } = prompts;
	const [index, setIndex] = useState(() =>
		kept !== undefined && kept in prompts
			? kept
			: pickPrompt([...prompts.keys()], byWeek),
	);
	return {
		index,
		prompt: prompts[index] as Prompt,
		reroll: () => setIndex((index + randInt(1, length - 1)) % length),
	};
}
