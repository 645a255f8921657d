import {
	type NavigationAction,
	useNavigation,
	usePreventRemove,
} from "@react-navigation/native";
import { useCallback, useRef } from "react";

/** A sync closes every screen: the player hasn't asked to leave. Only a screen's action has a `source`, and the system's back resets nothing. */
export const isLeavingBySync = ({ type, source }: NavigationAction) =>
	type === "RESET" && !source;

/**
 * While there is unsaved work, every way out of the screen (its arrow, the
 * system's back, the swipe) goes through `mayLeave` first, which can ask or save.
 * The function it gives lets a way out of the same tick pass: call it after
 * saving, right before navigating.
 */
export function useLeaveGuard(
	hasUnsavedWork: boolean,
	mayLeave: (action: NavigationAction) => boolean | Promise<boolean>,
): () => void {
	const navigation = useNavigation();
	const isAllowed = useRef(false);
	const isDeciding = useRef(false);
	const topRouteKey = () => navigation.getState()?.routes.at(-1)?.key;

	usePreventRemove(hasUnsavedWork, async ({ data }) => {
		if (isAllowed.current) return navigation.dispatch(data.action);
		if (isDeciding.current) return;
		isDeciding.current = true;
		const top = topRouteKey();
		let leaves: boolean;
		try {
			const answer = mayLeave(data.action);
			// A plain answer acts at once, before the press makes its next call.
			leaves = typeof answer === "boolean" ? answer : await answer;
		} finally {
			isDeciding.current = false;
		}
		// If another screen is on top by now, going back would close that one.
		if (leaves && topRouteKey() === top) navigation.dispatch(data.action);
	});

	return useCallback(() => {
		isAllowed.current = true;
		// An unused pass must not let later writing be thrown away.
		Promise.resolve().then(() => {
			isAllowed.current = false;
		});
	}, []);
}
