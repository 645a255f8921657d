/** A phone's window is the game's frame. */
export function fitWindowToFrame(): void {}

/** How far the game's left edge is from the window's. Take it off a gesture's `absoluteX`. */
export function useFrameLeft(): number {
	return 0;
}
