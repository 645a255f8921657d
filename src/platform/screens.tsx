import type { ReactNode } from "react";
import { enableFreeze } from "react-native-screens";

/** A covered screen keeps its state and isn't drawn again until it shows. */
export function letCoveredScreensRest(): void {
	enableFreeze(true);
}

export type Entrance = {
	animation: "none" | "fade" | "slide_from_bottom" | "slide_from_right";
	duration?: number;
};

/** The navigator moves the screens by itself. */
export function ScreenEntrance({
	children,
}: Entrance & { children: ReactNode }): ReactNode {
	return children;
}
