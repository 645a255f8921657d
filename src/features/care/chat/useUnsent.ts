import { useState } from "react";
import { forgetDraft, keepDraft, keptDraft } from "#/game/wellness/drafts";
import { listOf, recordWith, text } from "#/state/shapes";

/** What is written to a pet and hasn't reached it. */
interface Unsent {
	/** What stands in the field. */
	text: string;
	/** Sent, but without an answer. The next that arrives takes it along. */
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

/** The message that is being written to a pet. It is kept until it has arrived. */
export function useUnsent(petId: string) {
	const [typed, setTyped] = useState(() => backInField(petId));
	return {
		typed,
		type(words: string) {
			setTyped(words);
			keepUnsent(petId, { ...unsentTo(petId), text: words });
		},
		async post(send: (words: string) => Promise<boolean>) {
			setTyped("");
			const { text, unheard } = unsentTo(petId);
			// A double tap finds no text any more.
			if (text) keepUnsent(petId, { text: "", unheard: [...unheard, text] });
			if (!(await send(typed))) return;
			const next = unsentTo(petId).text;
			// The chat may have been opened again before the answer came.
			keepUnsent(petId, { text: next === typed ? "" : next, unheard: [] });
		},
	};
}
