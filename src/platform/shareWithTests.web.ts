/** Browser tests reach these parts of the game as `plovan.…`, to get to a place without playing there. */
export function shareWithTests(parts: Record<string, unknown>): void {
	const scope = globalThis as { plovan?: object };
	scope.plovan = { ...scope.plovan, ...parts };
}
