import { useState } from "react";

/** A close that resolves once the sheet's layer has left the screen. */
export function sheetCloser(hide: () => void) {
	let shown = false;
	const waiting: (() => void)[] = [];
	return {
		onShownChange(isShown: boolean): void {
			shown = isShown;
			if (!shown) for (const resolve of waiting.splice(0)) resolve();
		},
		close(): Promise<void> {
			hide();
			return shown
				? new Promise((resolve) => waiting.push(resolve))
				: Promise.resolve();
		},
	};
}

/** The state of a `BottomSheet`: pass `open` as `visible`, and `onShownChange`. */
export function useSheet(startsOpen: boolean) {
	const [open, setOpen] = useState(startsOpen);
	const [actions] = useState(() => ({
		show: () => setOpen(true),
		...sheetCloser(() => setOpen(false)),
	}));
	return { open, ...actions };
}
