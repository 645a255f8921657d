/*
 * Picks a landscape recipe and draws it behind a screen. StarterBackground finds the recipe
 * through the lookup tables and hands it to Place, which calls it with an id of its own and puts
 * the resulting layers into a stretched SVG. The absolute wrapper around it sets the stacking
 * order and the fade on leaving.
 */
import { memo, useId } from "react";
import Animated, { FadeOut } from "react-native-reanimated";
import Svg from "react-native-svg";
import { places } from "#/art/places";
import { PLACE_BOX, type PlaceRecipe } from "#/art/places/place";
import { BgId } from "#/data/ids";
import { type PetStarterSpeciesId, SpeciesId } from "#/data/species";
import { StillLayers } from "../sprites/AnimateLayer";

export const starterToBgIdMap: Record<PetStarterSpeciesId, BgId> = {
	[SpeciesId.Envy]: BgId.EnvyStarterPlovan,
	[SpeciesId.Anxious]: BgId.AnxiousStarterPlovan,
	[SpeciesId.Sad]: BgId.SadStarterPlovan,
	[SpeciesId.Anger]: BgId.AngerStarterPlovan,
};

export const bgMap = places;

/** The world of each starter; the empty text stands for no starter yet. */
export const starterBgMap: Record<PetStarterSpeciesId | "", PlaceRecipe> = {
	"": places[0],
	[SpeciesId.Envy]: places[BgId.EnvyStarterPlovan],
	[SpeciesId.Anxious]: places[BgId.AnxiousStarterPlovan],
	[SpeciesId.Sad]: places[BgId.SadStarterPlovan],
	[SpeciesId.Anger]: places[BgId.AngerStarterPlovan],
};

/** A landscape filling its parent, stretched to fit and drawn once. */
export const Place = memo(function Place({ place }: { place: PlaceRecipe }) {
	const id = useId();
	return (
		<Svg
			width="100%"
			height="100%"
			viewBox={PLACE_BOX}
			preserveAspectRatio="none"
		>
			<StillLayers layers={place(id)} />
		</Svg>
	);
});

interface StarterBackgroundProps {
	bgId?: BgId | null;
	starterId?: SpeciesId | null;
	/** Vanishes at once when it is replaced or removed. */
	noExitAnim?: boolean;
	zIndex?: number;
}

export const StarterBackground = memo(function StarterBackground({
	bgId,
	starterId,
	noExitAnim = false,
	zIndex = 0,
}: StarterBackgroundProps) {
	const starter = (starterId ?? "") as PetStarterSpeciesId | "";
	// A background id wins over the starter, and a species without an entry ends at the first
	// landscape. An id of 0 counts as none here.
	const place =
		(bgId ? bgMap[bgId] : undefined) ?? starterBgMap[starter] ?? bgMap[0];
	// The key follows the starter alone: a new starter mounts a new view while the old one fades
	// out, but a new `bgId` just swaps the drawing in place.
	return (
		<Animated.View
			key={starter}
			exiting={noExitAnim ? undefined : FadeOut}
			style={{ position: "absolute", width: "100%", height: "100%", zIndex }}
		>
			<Place place={place} />
		</Animated.View>
	);
});
