import {
	useEffect,
	useLayoutEffect,
	useReducer,
	useRef,
	useState,
} from "react";
import { TutProgress } from "#/data/ids";
import {
	getStarter,
	rollActivePets,
	rollWildPet,
} from "#/game/pets/visitorRolls";
import { useSyncHold } from "#/game/sync/hold";
import { advanceTutorial } from "#/game/tutorial/advanceTutorial";
import { ageOf, ONE_MINUTE } from "#/lib/time";
import { trackEvent } from "#/platform/analytics";
import { useActivePetStore } from "#/state/activePets";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { useCovered } from "#/ui/navigation/navigation";
import { isRefreshDue } from "./refresh";

/** Counts up each time the player comes back to the app and a sync has settled; the one of the launch doesn't count. */
function useReturns(): number {
	const [returns, countReturn] = useReducer((count: number) => count + 1, 0);
	useEffect(
		() =>
			useSyncHold.subscribe(({ released }, before) => {
				if (before.released > 0 && released !== before.released) countReturn();
			}),
		[],
	);
	return returns;
}

function minutesSince(instant: string): number {
	if (!instant) return -1;
	return Math.floor(ageOf(instant, 0) / ONE_MINUTE);
}

/** Whom the tutorial asks to meet, and a step that only old worlds can be at. */
function useTutorialVisitor(covered: boolean, returns: number) {
	const tutProgress = useMainStore((main) => main.tutProgress);
	// biome-ignore lint/correctness/useExhaustiveDependencies: the world is looked at anew after every return
	useEffect(() => {
		if (covered) return;
		advanceTutorial(TutProgress.closeAndOpenPhone);
		const visitors = useActivePetStore.getState();
		if (
			tutProgress === TutProgress.checkInWithStarter &&
			visitors.pets.length === 0
		) {
			visitors.set({ pets: [getStarter(true)] });
		}
		// A treat can have sent the only stranger away.
		if (
			tutProgress === TutProgress.befriendAPet &&
			visitors.pets.every(({ interactions }) => interactions > 0)
		) {
			visitors.set({ pets: [...visitors.pets, rollWildPet({ isTut: true })] });
		}
	}, [covered, tutProgress, returns]);
}

/**
 * Brings new visitors when they are due, before anything is drawn. While another
 * screen lies over the world it waits: that screen may show one of the visitors.
 * Tells whether the empty world offers its letter.
 */
export function useVisitorRefresh(): boolean {
	const covered = useCovered();
	const returns = useReturns();
	useTutorialVisitor(covered, returns);

	const tutProgress = useMainStore((main) => main.tutProgress);
	const { pets, lastRefresh, letterReadAtRefresh } = useActivePetStore(
		(visitors) => ({
			pets: visitors.pets,
			lastRefresh: visitors.lastRefresh,
			letterReadAtRefresh: visitors.letterReadAtRefresh,
		}),
	);

	/** The return that was handled last: with new visitors, or by opening the world. */
	const answered = useRef(-1);
	const [letterOfferedAt, offerLetterAt] = useState<string>();

	useLayoutEffect(() => {
		if (covered) return;
		const isReturn = answered.current !== returns;
		const isOpening = answered.current === -1;
		const due = isRefreshDue({ tutProgress, lastRefresh, pets }, isReturn);
		if (pets.length > 0 || due) offerLetterAt(undefined);
		else if (isReturn) offerLetterAt(lastRefresh);

		if (!due && !isOpening) return;
		if (isReturn) {
			trackEvent("PlovanOpened", {
				petsRefreshed: due,
				minutesSinceLastRefresh: minutesSince(lastRefresh),
				userNumPets: usePetStore.getState().pets.length,
				userSm: useMainStore.getState().sm,
			});
		}
		answered.current = returns;
		if (due) rollActivePets();
	}, [covered, returns, tutProgress, lastRefresh, pets]);

	return (
		tutProgress === TutProgress.done &&
		letterOfferedAt === lastRefresh &&
		letterReadAtRefresh !== lastRefresh
	);
}
