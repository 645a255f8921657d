import { useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isAndroid } from "#/platform/build";

/** The side of the round menu, done and close buttons. */
export const menuIconSize = 60;

/** Where the round buttons stand: x from the left edge, y from the bottom. */
export function useMenuButtonPoint(): { x: number; y: number } {
	const { width } = useWindowDimensions();
	const { bottom } = useSafeAreaInsets();
	return { x: width / 2 - menuIconSize / 2, y: bottom || 20 };
}

/** Lets the last row of a list scroll out from under the round button. */
export function useBottomListPadding(): { paddingBottom: number } {
	const { bottom } = useSafeAreaInsets();
	return { paddingBottom: (bottom || 20) + 70 + (isAndroid ? 20 : 0) };
}
