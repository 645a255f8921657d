import { useEffect, useRef, useState } from "react";
import { listenToLifeCycle } from "#/platform/appState";
import { usePendingStep } from "./timers";
import { useLatest } from "./useLatest";

const SAVE_DELAY_MS = 1000;

/**
 * What was typed since the last save. It is saved once a second, and at once
 * when its widget or the app goes away.
 */
export function useAutosave<Edits extends object>(
	onSave: (edits: Edits) => void,
) {
	const [edits, setEdits] = useState<Edits>();
	// The last keystroke may not have been drawn yet when the save comes.
	const unsaved = useRef<Edits>(undefined);
	const pending = usePendingStep({ whileCovered: true });

	const save = useLatest(() => {
		if (!unsaved.current) return;
		onSave(unsaved.current);
		unsaved.current = undefined;
		setEdits(undefined);
	});
	useEffect(() => {
		const stopListening = listenToLifeCycle(save);
		return () => {
			stopListening();
			save();
		};
	}, [save]);

	function edit(change: Edits) {
		// The next keystroke doesn't put the save off: some type without a pause.
		if (!unsaved.current) pending.plan(save, SAVE_DELAY_MS);
		unsaved.current = { ...unsaved.current, ...change };
		setEdits(unsaved.current);
	}
	return { edits, edit, save };
}
