import type { SvgProps } from "react-native-svg";
import { statDrawings } from "#/art/things/stats";
import { Canvas } from "./Canvas";

/** The icon of a stat by its field's name; stats that are never shown have none. */
export function BattleStatIcon({ stat, ...rest }: SvgProps & { stat: string }) {
	const drawing = Object.hasOwn(statDrawings, stat) && statDrawings[stat];
	return drawing ? <Canvas drawing={drawing} {...rest} /> : null;
}
