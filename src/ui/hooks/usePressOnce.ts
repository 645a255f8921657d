import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useRef } from "react";
import { useLatest } from "./useLatest";

/**
 * A press that acts once, however fast it is repeated. An action that returns
 * `false`, or throws, has refused and can be pressed again. With
 * `releaseOnFocus` it also acts again once the player is back on this screen.
 */
export function usePressOnce<Args extends unknown[]>(
	action: (...args: Args) => unknown,
	{ releaseOnFocus = false } = {},
): (...args: Args) => void {
	const screen = useContext(NavigationContext);
	const isSpent = useRef(false);
	useEffect(() => {
		if (!releaseOnFocus) return;
		return screen?.addListener("focus", () => {
			isSpent.current = false;
		});
	}, [screen, releaseOnFocus]);

	return useLatest((...args: Args) => {
		if (isSpent.current) return;
		isSpent.current = true;
		let result: unknown = false;
		try {
			result = action(...args);
		} finally {
			isSpent.current = result !== false;
		}
		if (result instanceof Promise) {
			result.then(
				(acted) => {
					isSpent.current = acted !== false;
				},
				(error) => {
					isSpent.current = false;
					throw error;
				},
			);
		}
	});
}
