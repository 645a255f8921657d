import { useCallback, useEffect, useRef, useState } from "react";
import { onBack } from "#/platform/back";
import { usePendingStep } from "#/ui/hooks/timers";

/** Nothing in the menu can be pressed while it flies out or back. */
const FLIGHT_MS = 250;
const BETWEEN_SELECTIONS_MS = 700;

export interface MenuState {
	isOpen: boolean;
	/** Still to be drawn, on its way back. */
	isVisible: boolean;
	open: () => void;
	close: () => void;
	/** Runs the press unless the menu is on its way. */
	unlessFlying: (press: () => void) => void;
	/** Like `unlessFlying`, and never twice in a short time. */
	selectOnce: (select: () => void) => void;
}

export function useMenuState(covered: boolean): MenuState {
	const [isOpen, setOpen] = useState(false);
	const [isFlying, setFlying] = useState(false);
	const nextSelectionAt = useRef(0);
	// The menu flies back under the screen that it has opened.
	const landing = usePendingStep({ whileCovered: true });

	const fly = useCallback(
		(opens: boolean) => {
			setOpen(opens);
			setFlying(true);
			landing.plan(() => setFlying(false), FLIGHT_MS);
		},
		[landing],
	);

	useEffect(() => {
		if (covered || !isOpen) return;
		return onBack(() => {
			if (!isFlying) fly(false);
			return true;
		});
	}, [covered, isOpen, isFlying, fly]);

	const unlessFlying = (press: () => void) => {
		if (!isFlying) press();
	};
	return {
		isOpen,
		isVisible: isOpen || isFlying,
		open: () => {
			if (!isOpen && !isFlying) fly(true);
		},
		close: () => fly(false),
		unlessFlying,
		selectOnce: (select) =>
			unlessFlying(() => {
				if (performance.now() < nextSelectionAt.current) return;
				nextSelectionAt.current = performance.now() + BETWEEN_SELECTIONS_MS;
				select();
			}),
	};
}
