const listeners: (() => boolean)[] = [];

/** The browser's back and the Escape key do what Android's back does. */
export function onBack(listener: () => boolean): () => void {
	listeners.push(listener);
	return () => {
		listeners.splice(listeners.indexOf(listener), 1);
	};
}

const goBack = () => listeners.toReversed().some((listener) => listener());

const LEAVE_MS = 500;

/**
 * Keeps one entry of the page's own on top of the browser's history: going back
 * takes that entry instead of the page. The game leaves only from its first screen.
 */
export function followBrowserBack(goBackInStack: () => boolean): () => void {
	const pushEntry = () => history.pushState(null, "");
	let leaving = false;

	function onPopState() {
		if (leaving) return;
		if (goBack()) return pushEntry();
		leaving = true;
		history.back();
		// There may be no page to go back to.
		setTimeout(() => {
			leaving = false;
			pushEntry();
		}, LEAVE_MS);
	}

	function onKeyUp({ key, target }: KeyboardEvent) {
		if (key !== "Escape") return;
		// As on a phone, the first back puts the keyboard away.
		if (
			target instanceof HTMLElement &&
			target.matches("input:not([type=checkbox]), textarea")
		) {
			target.blur();
		} else {
			goBack();
		}
	}

	const stopListening = onBack(goBackInStack);
	pushEntry();
	addEventListener("popstate", onPopState);
	addEventListener("keyup", onKeyUp);
	return () => {
		stopListening();
		removeEventListener("popstate", onPopState);
		removeEventListener("keyup", onKeyUp);
	};
}
