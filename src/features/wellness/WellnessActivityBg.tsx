/*
 * Draws an activity's landscape as one SVG without motion of its own, and provides the style that
 * lays it behind a page. `memo` spares the drawing when the host re-renders with the same props.
 */
import { memo, useId } from "react";
import { StyleSheet } from "react-native";
import Svg from "react-native-svg";
import { wellnessActivityBgMap } from "#/art/activityPlaces";
import { PLACE_BOX } from "#/art/places/place";
import type { WellnessActivityBgId } from "#/data/activities";
import { StillLayers } from "#/ui/sprites/AnimateLayer";

/** An activity's landscape, filling its box. */
export const WellnessActivityBg = memo(function WellnessActivityBg({
	bgId,
	preserveAspectRatio = "none",
}: {
	bgId: WellnessActivityBgId;
	/**
	 * The default "none" stretches the landscape to the box without keeping its proportions;
	 * "xMidYMid slice" would keep them and crop the rest.
	 */
	preserveAspectRatio?: string;
}) {
	// Differs for each mounted background, so two of them on one page hand different ids to their
	// drawings.
	const id = useId();
	return (
		<Svg
			width="100%"
			height="100%"
			viewBox={PLACE_BOX}
			preserveAspectRatio={preserveAspectRatio}
			aria-hidden
		>
			<StillLayers layers={wellnessActivityBgMap[bgId](id)} />
		</Svg>
	);
});

/** Fills the page, below `DarkenOverlay`. */
export const behindOverlay = [StyleSheet.absoluteFill, { zIndex: -3 }];
