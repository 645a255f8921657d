import { useViewDimensions } from "#/ui/layout/viewDimensions";

/** Phones show everything at the same size; on tablets the world has room for more. */
export function useWorldScale(): number {
	const { width, height } = useViewDimensions();
	return Math.max(1, Math.min(width / 480, height / 900));
}
