import { TutProgress } from "#/data/ids";
import { ageOf, ONE_HOUR, ONE_MINUTE } from "#/lib/time";
import type { ActivePetFields } from "#/state/activePets";

interface WorldToRefresh {
	tutProgress: TutProgress;
	lastRefresh: ActivePetFields["lastRefresh"];
	pets: readonly Pick<ActivePetFields["pets"][number], "interactions">[];
}

/**
 * Whether new visitors are due, in place of the old ones. They come to a player
 * who opens the game or returns to it, never to one who stays: only then
 * `isReturn` is set.
 */
export function isRefreshDue(
	{ tutProgress, lastRefresh, pets }: WorldToRefresh,
	isReturn: boolean,
): boolean {
	if (tutProgress !== TutProgress.done) return false;
	if (!lastRefresh) return true;
	if (!isReturn) return false;
	const age = ageOf(lastRefresh);
	return (
		age > ONE_HOUR ||
		// Nobody is left to befriend.
		(age > 20 * ONE_MINUTE &&
			pets.every(({ interactions }) => interactions > 0))
	);
}
