/*
 * Scenery drawings are wrapped as SVG components that share one frame. Each makes its shapes anew
 * when it renders, and the frame turns them into layers; memo skips that work while the props stay
 * the same.
 */
import { memo } from "react";
import Svg, { type SvgProps } from "react-native-svg";
import { type Shape, toLayers } from "#/art/draw";
import * as draw from "#/art/scenery";
import { StillLayers } from "../sprites/AnimateLayer";

/** 24 × 24 unless told otherwise. */
type SceneryProps = Omit<SvgProps, "fill">;
type ColouredProps = SceneryProps & { fill?: string };

/**
 * The box is only a width and a height: "130 30" becomes the view box "0 0 130 30". Unless
 * resized, a 450 × 212 cloud is fitted into the 24 × 24 square at about 11 high.
 */
function Drawing({
	box,
	shapes,
	...rest
}: SceneryProps & { box: string; shapes: Shape[] }) {
	return (
		<Svg width={24} height={24} viewBox={`0 0 ${box}`} {...rest}>
			<StillLayers layers={toLayers(shapes)} />
		</Svg>
	);
}

/** What a slot looks like where plants are chosen. */
export const SvgPlantGround = memo((props: SceneryProps) => (
	<Drawing box="130 30" shapes={draw.plantGround()} {...props} />
));
export const SvgKite = memo((props: SceneryProps) => (
	<Drawing box="100 100" shapes={draw.kite()} {...props} />
));
export const SvgLetter = memo((props: SceneryProps) => (
	<Drawing box="100 100" shapes={draw.letter()} {...props} />
));
export const SvgNest = memo((props: SceneryProps) => (
	<Drawing box="100 100" shapes={draw.nest()} {...props} />
));
/**
 * The fill is taken out of the props because it colours the shapes, not the Svg around them.
 */
export const SvgRainCloud = memo(({ fill, ...rest }: ColouredProps) => (
	<Drawing box="450 212" shapes={draw.rainCloud(fill)} {...rest} />
));
export const SvgVividCloud = memo((props: SceneryProps) => (
	<Drawing box="450 212" shapes={draw.vividCloud()} {...props} />
));
export const SvgRainDrop = memo(({ fill, ...rest }: ColouredProps) => (
	<Drawing box="16 52" shapes={draw.rainDrop(fill)} {...rest} />
));
