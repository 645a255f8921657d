/*
 * Puts a drawing's layers, unmoving, into an svg with coordinates from 0 to 100. The caller's
 * props override the size of 24.
 */
import Svg, { type SvgProps } from "react-native-svg";
import type { Drawing } from "#/art/things/marks";
import { StillLayers } from "../sprites/AnimateLayer";

export function Canvas({ drawing, ...rest }: SvgProps & { drawing: Drawing }) {
	return (
		<Svg width={24} height={24} viewBox="0 0 100 100" {...rest}>
			<StillLayers layers={drawing} />
		</Svg>
	);
}
