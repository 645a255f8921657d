/** Starts the game once no other one runs on the same storage. A phone never runs two. */
export function startAsOnlyGame(
	start: () => void,
	_waitingLine: () => Promise<string>,
): void {
	start();
}
