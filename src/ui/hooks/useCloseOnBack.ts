import { useEffect } from "react";
import { onBack } from "#/platform/back";
import { useNavigation } from "../navigation/navigation";
import { useLatest } from "./useLatest";

/** For a layer within a screen: while it is mounted, the system's back closes it and leaves the screen open. */
export function useCloseOnBack(close: () => void): void {
	const navigation = useNavigation();
	const answer = useLatest(() => {
		// Asked at the press: phones don't draw a covered screen again.
		if (!navigation.isFocused()) return false;
		close();
		return true;
	});
	useEffect(() => onBack(answer), [answer]);
}
