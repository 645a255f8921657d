/** Native fields take the keys themselves. */
const CHOICES = ["checkbox", "radio", "switch", "tab", "link"]
	.map((role) => `[role="${role}"]:not(input)`)
	.join();

/**
 * The web's widgets let the space bar press buttons only, and no key a link. Their
 * buttons press again and again while Enter is held, also those of a question that
 * the first press has opened.
 */
function press(event: KeyboardEvent) {
	const { target, key, repeat } = event;
	if (key !== " " && key !== "Enter") return;
	if (!(target instanceof HTMLElement)) return;
	const isChoice = target.matches(CHOICES);
	if (!isChoice && !(repeat && target.matches("button"))) return;
	// It would scroll the page, and the widget would press a second time.
	event.preventDefault();
	event.stopPropagation();
	if (!repeat) target.click();
}

/**
 * Tab goes only where a screen reader does: a page beside the one in view would
 * slide in and stay. To the pointer it stays open, since a swipe may bring it.
 */
function skipHidden({ key }: KeyboardEvent) {
	if (key !== "Tab") return;
	const hidden = document.querySelectorAll("[aria-hidden=true]:not([inert])");
	for (const it of hidden) it.setAttribute("inert", "");
	setTimeout(() => {
		for (const it of hidden) it.removeAttribute("inert");
	});
}

export function letKeyboardPlay(): void {
	addEventListener("keydown", press, { capture: true });
	addEventListener("keydown", skipHidden, { capture: true });
}
