const watched = new WeakSet<HTMLElement>();

/**
 * Lets a mouse pull a sideways list along as a finger does. Takes the list's
 * scrolling element; the snap points take over when the button is let go.
 */
export function letMouseDrag(scrollView: unknown): void {
	if (!(scrollView instanceof HTMLElement) || watched.has(scrollView)) return;
	const element = scrollView;
	watched.add(element);

	element.addEventListener("pointerdown", (down) => {
		if (down.pointerType !== "mouse" || down.button !== 0) return;
		const start = element.scrollLeft;
		const snap = element.style.scrollSnapType;
		let moved = false;

		function move({ clientX }: PointerEvent) {
			const distance = down.clientX - clientX;
			moved ||= Math.abs(distance) > 6;
			if (!moved) return;
			element.style.scrollSnapType = "none";
			element.scrollLeft = start + distance;
		}
		function end() {
			removeEventListener("pointermove", move);
			element.style.scrollSnapType = snap;
			// A pull isn't a press on whatever lay under the mouse.
			if (!moved) return;
			const swallow = (click: MouseEvent) => click.stopPropagation();
			element.addEventListener("click", swallow, { capture: true, once: true });
			setTimeout(() => element.removeEventListener("click", swallow, true));
		}
		addEventListener("pointermove", move);
		addEventListener("pointerup", end, { once: true });
	});
}
