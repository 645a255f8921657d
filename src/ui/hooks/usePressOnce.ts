import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useRef } from "react";
import { useLatest } from "./useLatest";

/**
 * A press that acts once, however fast it is repeated. An action that returns
 * `false`, or throws, has refused and can be pressed again. With
 * `releaseOnFocus` it also acts again once the player is back on this screen.
 * It does nothing on a screen that isn't focused, where it could pay but not navigate.
 */
export function usePressOnce<Args extends unknown[]>(
	action: (...args: Args) => unknown,
	{ releaseOnFocus = false } = {},
): (...args: Args) => void {
	const screen = useContext(NavigationContext);
	const isSpent = useRef(false);
	const isRunning = useRef(false);
	useEffect(() => {
		if (!releaseOnFocus) return;
		return screen?.addListener("focus", () => {
			isSpent.current = false;
		});
	}, [screen, releaseOnFocus]);

	function end(result: unknown) {
		isRunning.current = false;
		if (result === false) isSpent.current = false;
	}
	function fail(error: unknown): never {
		end(false);
		throw error;
	}

	return useLatest((...args: Args) => {
		if (isSpent.current || isRunning.current) return;
		if (screen && !screen.isFocused()) return;
		isSpent.current = true;
		isRunning.current = true;
		try {
			const result = action(...args);
			if (result instanceof Promise) result.then(end, fail);
			else end(result);
		} catch (error) {
			fail(error);
		}
	});
}

/** A press that does nothing while the last one is still under way. */
export function useOneAtATime<Args extends unknown[]>(
	action: (...args: Args) => Promise<unknown>,
): (...args: Args) => void {
	return usePressOnce((...args: Args) => action(...args).then(() => false));
}
