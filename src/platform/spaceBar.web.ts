/** Native fields take the key themselves. */
const CHOICES = ["checkbox", "radio", "switch", "tab"]
	.map((role) => `[role="${role}"]:not(input)`)
	.join();

/** The web's widgets let the space bar press buttons only; people tick boxes and pick answers with it. */
export function letSpaceBarChoose(): void {
	addEventListener("keydown", (event) => {
		const { target, key, repeat } = event;
		if (key !== " " || !(target instanceof HTMLElement)) return;
		if (!target.matches(CHOICES)) return;
		// It would scroll the page.
		event.preventDefault();
		if (!repeat) target.click();
	});
}
