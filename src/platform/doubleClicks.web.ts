/** Longer than the pause within a double click. */
const DOUBLE_CLICK_MS = 400;
/** How far a finger strays between its two taps. */
const REACH = 24;

function shieldAt(x: number, y: number) {
	const shield = document.createElement("div");
	shield.style.cssText = `position: fixed; z-index: 100000; left: ${x - REACH}px; top: ${y - REACH}px; width: ${2 * REACH}px; height: ${2 * REACH}px`;
	// A field on the screen beneath keeps its focus.
	shield.onmousedown = (event) => event.preventDefault();
	return shield;
}

const countDialogs = () => document.querySelectorAll("[aria-modal]").length;

/**
 * A browser opens a dialog and takes a closed screen or dialog away at once. The
 * place under the pointer is covered for a moment, or the second click would
 * answer a question that nobody has read, or press what lay beneath.
 */
export function absorbDoubleClicks(): void {
	function watch({ target, clientX, clientY, detail }: MouseEvent) {
		// A keyboard's press has no place.
		if (detail === 0 || !(target instanceof Element)) return;
		const layer = target.closest("[aria-modal], [data-screen]");
		if (!layer) return;
		const dialogs = countDialogs();
		const shield = shieldAt(clientX, clientY);
		const observer = new MutationObserver(() => {
			if (layer.isConnected && countDialogs() <= dialogs) return;
			observer.disconnect();
			document.documentElement.append(shield);
		});
		observer.observe(document.body, { childList: true, subtree: true });
		setTimeout(() => {
			observer.disconnect();
			shield.remove();
		}, DOUBLE_CLICK_MS);
	}
	addEventListener("click", watch, { capture: true });
}
