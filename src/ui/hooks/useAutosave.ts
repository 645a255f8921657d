import { useEffect, useRef, useState } from "react";
import { listenToLifeCycle } from "#/platform/appState";
import { usePendingStep } from "./timers";
import { useLatest } from "./useLatest";

const SAVE_DELAY_MS = 1000;

/**
 * What was typed since the last save. It is saved after a pause in typing,
 * and at once when its widget or the app goes away.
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
		unsaved.current = { ...unsaved.current, ...change };
		setEdits(unsaved.current);
		pending.plan(save, SAVE_DELAY_MS);
	}
	return { edits, edit, save };
}
