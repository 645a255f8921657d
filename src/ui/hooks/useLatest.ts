import { useCallback, useInsertionEffect, useRef } from "react";

/**
 * A function that never changes and calls the newest `callback`. React's own
 * `useEffectEvent` keeps its first callback inside `memo()`.
 */
export function useLatest<Args extends unknown[], Result>(
	callback: (...args: Args) => Result,
): (...args: Args) => Result {
	const latest = useRef(callback);
	// Before all other effects, so that a child's effect calls the newest, too.
	useInsertionEffect(() => {
		latest.current = callback;
	});
	return useCallback((...args: Args) => latest.current(...args), []);
}
