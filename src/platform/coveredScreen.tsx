import type { ReactNode } from "react";
import type { ViewProps } from "react-native";
import { enableFreeze } from "react-native-screens";

/** The navigator lets covered screens rest by itself. */
export function letCoveredScreensRest(): void {
	enableFreeze(true);
}

export type Entrance = {
	animation: "none" | "fade" | "slide_from_bottom" | "slide_from_right";
	duration?: number;
};

/** Here the navigator moves the screens, too. */
export function ScreenFrame({
	children,
}: {
	children: ReactNode;
	entrance: Entrance;
	/** Nothing of the screen can be seen. */
	hidden: boolean;
	style?: ViewProps["style"];
}): ReactNode {
	return children;
}
