const nextPause = () =>
	new Promise<void>((resolve) => {
		if ("requestIdleCallback" in window) requestIdleCallback(() => resolve());
		else setTimeout(resolve, 200);
	});

/** Fetches code while the player is busy elsewhere, so that the game goes on without a network. */
export async function loadAhead(
	loads: (() => Promise<unknown>)[],
): Promise<void> {
	for (const load of loads) {
		await nextPause();
		await load().catch(() => {});
	}
}
