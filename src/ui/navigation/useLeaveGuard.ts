import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { useRef } from "react";

/**
 * While there is unsaved work, every way out of the screen (its arrow, the
 * system's back, the swipe) goes through `mayLeave` first, which can ask or save.
 * The function it gives lets the next way out pass: call it after saving.
 */
export function useLeaveGuard(
	hasUnsavedWork: boolean,
	mayLeave: () => boolean | Promise<boolean>,
): () => void {
	const navigation = useNavigation();
	const isAllowed = useRef(false);
	usePreventRemove(hasUnsavedWork, async ({ data }) => {
		const leaves = isAllowed.current || (await mayLeave());
		isAllowed.current = false;
		if (leaves) navigation.dispatch(data.action);
	});
	return () => {
		isAllowed.current = true;
	};
}
