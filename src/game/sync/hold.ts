import { create } from "zustand";

export interface SyncHoldState {
	/** A spinner lies over the whole app. */
	covered: boolean;
	/** How many holds have ended in this run. */
	released: number;
	/** The first screens may be shown. It never turns false again. */
	screensReleased: boolean;
}

export const useSyncHold = create<SyncHoldState>(() => ({
	covered: false,
	released: 0,
	screensReleased: false,
}));

const coverAfter = 300;
const longestHold = 3000;

/** Only the newest hold covers and releases. */
let current: object | undefined;

/** Holds until the sync settles, but never for long. */
export function holdUntilSettled(
	sync: Promise<unknown>,
	{ cover, holdScreens }: { cover: boolean; holdScreens: boolean },
): void {
	const hold = {};
	current = hold;
	if (!holdScreens) useSyncHold.setState({ screensReleased: true });

	const covering = setTimeout(() => {
		if (cover && current === hold) useSyncHold.setState({ covered: true });
	}, coverAfter);
	const end = () => {
		clearTimeout(covering);
		clearTimeout(ending);
		if (current !== hold) return;
		current = undefined;
		useSyncHold.setState(({ released }) => ({
			covered: false,
			released: released + 1,
			screensReleased: true,
		}));
	};
	const ending = setTimeout(end, longestHold);
	sync.then(end, end);
}
