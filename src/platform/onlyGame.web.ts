/** After a reload the old page lets go of the lock within moments. */
const SAY_AFTER_MS = 500;

/** Two tabs would write over each other: one holds the game until it is closed, and the others wait. */
export function startAsOnlyGame(
	start: () => void,
	waitingLine: () => Promise<string>,
): void {
	// Only pages that are served securely have locks.
	if (!navigator.locks) {
		start();
		return;
	}
	const line = Object.assign(document.createElement("p"), {
		id: "waiting",
		role: "status",
	});
	const timer = setTimeout(async () => {
		document.body.append(line);
		line.textContent = await waitingLine();
	}, SAY_AFTER_MS);
	new Promise<void>((takeTurn) => {
		navigator.locks
			.request("plovan.game", () => {
				takeTurn();
				return new Promise(() => {});
			})
			// A browser that refuses locks refuses storage too, and the game says so.
			.catch(() => takeTurn());
	}).then(() => {
		clearTimeout(timer);
		line.remove();
		start();
	});
}
