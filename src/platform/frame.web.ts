import { useSyncExternalStore } from "react";

// In a window wider than high, the page's style makes its body an upright frame.

/**
 * Lets `Dimensions` and `useWindowDimensions` tell the frame's width. They can't
 * be set in a browser; they read the visual viewport, and undo its zoom.
 */
export function fitWindowToFrame(): void {
	const viewport = window.visualViewport;
	if (!viewport) return;
	Object.defineProperty(viewport, "width", {
		get: () => document.body.clientWidth / viewport.scale,
	});
}

let left: number | undefined;

function measure() {
	left = document.body.getBoundingClientRect().left;
	return left;
}

function followResizes(listener: () => void) {
	const onResize = () => {
		measure();
		listener();
	};
	measure();
	addEventListener("resize", onResize);
	return () => removeEventListener("resize", onResize);
}

export function useFrameLeft(): number {
	return useSyncExternalStore(followResizes, () => left ?? measure());
}
