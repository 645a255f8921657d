import { useRef, useState } from "react";
import { forgetDraft, keepDraft, keptDraft } from "#/game/wellness/drafts";
import { listOf, recordWith, text } from "#/state/shapes";
import { HEARD_AT_ONCE } from "./usePetChat";

/** A longer text would reach the pet cut short. */
export const MAX_LENGTH = 400;

/** What is written to a pet and hasn't reached it. */
interface Unsent {
	/** What stands in the field. */
	text: string;
	/** Sent, but without an answer. The next that arrives takes the newest along. */
	unheard?: string[];
}

const unsentShape = recordWith({ text }, { unheard: listOf(text) });

const placeOf = (petId: string) => `chat ${petId}`;

const unsentTo = (petId: string): Required<Unsent> => ({
	text: "",
	unheard: [],
	...keptDraft<Unsent>(placeOf(petId), unsentShape),
});

function keepUnsent(petId: string, unsent: Required<Unsent>): void {
	if (unsent.text || unsent.unheard.length > 0)
		keepDraft(placeOf(petId), unsent);
	else forgetDraft(placeOf(petId));
}

/** Goes with the history that the player deletes. The field keeps its words. */
export function forgetUnheard(petId: string): void {
	keepUnsent(petId, { text: unsentTo(petId).text, unheard: [] });
}

/** Who opens the chat again finds all of it in the field. */
function backInField(petId: string): string {
	const { text, unheard } = unsentTo(petId);
	const words = [...unheard, text].filter(Boolean).join("\n");
	if (unheard.length > 0) keepUnsent(petId, { text: words, unheard: [] });
	return words;
}

/** Several messages that never arrived can be longer together: then the first of them go. */
function splitOff(words: string): [message: string, rest: string] {
	if (words.length <= MAX_LENGTH) return [words, ""];
	const lineEnd = words.lastIndexOf("\n", MAX_LENGTH);
	const end = lineEnd > 0 ? lineEnd : MAX_LENGTH;
	return [words.slice(0, end), words.slice(end).replace(/^\n/, "")];
}

/** The message that is being written to a pet. It is kept until it has arrived. */
export function useUnsent(petId: string) {
	const [typed, setTyped] = useState(() => backInField(petId));
	const sinceAnswer = useRef<string[]>([]).current;
	return {
		typed,
		type(words: string) {
			setTyped(words);
			keepUnsent(petId, { ...unsentTo(petId), text: words });
		},
		async post(send: (words: string) => Promise<boolean>) {
			const [message, rest] = splitOff(typed);
			setTyped(rest);
			const before = unsentTo(petId);
			// A double tap finds another text.
			if (before.text === typed) {
				sinceAnswer.push(message);
				const unheard = [...before.unheard, message];
				keepUnsent(petId, { text: rest, unheard });
			}
			if (!(await send(message))) return;
			const heard = sinceAnswer.splice(0).slice(-HEARD_AT_ONCE);
			const { text, unheard } = unsentTo(petId);
			keepUnsent(petId, {
				// The chat may have been opened again before the answer came.
				text: text === typed ? rest : text,
				unheard: unheard.filter((words) => !heard.includes(words)),
			});
		},
	};
}
