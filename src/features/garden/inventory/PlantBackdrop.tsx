import { memo } from "react";
import { StyleSheet, View } from "react-native";
import Svg from "react-native-svg";
import {
	blob,
	ellipse,
	type Point,
	type Shape,
	solid,
	stroke,
	toLayers,
} from "#/art/draw";
import { leaf } from "#/art/plants/plant";
import { StillLayers } from "#/ui/sprites/AnimateLayer";

/** A stem with a pair of leaves at each of its points, and one at its tip. */
function frond(points: Point[], size: number, fill: string): Shape {
	const leaves = points.slice(1).flatMap(([x, y], i) => {
		const [fromX, fromY] = points[i] as Point;
		const turn = (Math.atan2(x - fromX, fromY - y) * 180) / Math.PI;
		const sides = i === points.length - 2 ? [-58, 0, 58] : [-58, 58];
		const length = size * (1 - i * 0.09);
		return sides.map((side) =>
			leaf(x, y, length, length * 0.45, turn + side, fill),
		);
	});
	return solid(stroke(points, 5, fill, 2), ...leaves);
}

// biome-ignore format: a drawing reads best with each outline on one line
/** A nursery garden in the morning, 390 × 844. */
const nursery = (): Shape[] => [
	ellipse(300, 150, 130, 130, "#F9F5E6"),
	ellipse(300, 150, 70, 70, "#FCF2D2"),
	blob([[-40, 470], [110, 410], [280, 450], [430, 400], [430, 880, 0], [-40, 880, 0]], "#E2EDE4"),
	blob([[-40, 690], [120, 720], [290, 670], [430, 700], [430, 880, 0], [-40, 880, 0]], "#D7E9E1"),
	frond([[-12, -6], [20, 24], [42, 62], [52, 104], [52, 144]], 48, "#D7E9E1"),
	frond([[404, -8], [372, 14], [350, 42], [338, 74]], 38, "#CBE0D5"),
	frond([[10, 860], [22, 818], [42, 780], [70, 750]], 46, "#BDD5CA"),
	frond([[384, 862], [372, 820], [352, 784], [324, 758]], 42, "#BDD5CA"),
];

export const PlantBackdrop = memo(() => (
	<View pointerEvents="none" style={[StyleSheet.absoluteFill, { zIndex: -1 }]}>
		<Svg
			width="100%"
			height="100%"
			viewBox="0 0 390 844"
			preserveAspectRatio="none"
		>
			<StillLayers layers={toLayers(nursery())} />
		</Svg>
	</View>
));
