import { useCallback, useLayoutEffect, useRef } from "react";

/**
 * A function that never changes and calls the newest `callback`. React's own
 * `useEffectEvent` keeps its first callback inside `memo()`.
 */
export function useLatest<Args extends unknown[], Result>(
	callback: (...args: Args) => Result,
): (...args: Args) => Result {
	const latest = useRef(callback);
	useLayoutEffect(() => {
		latest.current = callback;
	});
	return useCallback((...args: Args) => latest.current(...args), []);
}
