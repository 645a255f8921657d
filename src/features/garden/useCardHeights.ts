import { useViewDimensions } from "#/ui/layout/viewDimensions";

/** The parts of a carousel's card, which grow and shrink with the screen's height. */
export function useCardHeights() {
	const scale = useViewDimensions().height / 844;
	return {
		pictureHeight: 250 * scale,
		waveHeight: 300 * scale,
		bgHeight: 400 * scale,
	};
}
