import { memo, useId } from "react";
import Svg, {
	Defs,
	LinearGradient,
	Stop,
	type SvgProps,
} from "react-native-svg";
import {
	blob,
	ellipse,
	join,
	type Shape,
	solid,
	stroke,
	toLayers,
} from "#/art/draw";
import { leaf, sparkle } from "#/art/plants/plant";
import { StillLayers } from "#/ui/sprites/AnimateLayer";

const NIGHT = "#1F3470";
const BLUE = "#3356A8";
const LIGHT = "#A5DCF7";

/** Feathers that fan out from one shoulder: turn and length of each. */
const fan = (
	[x, y]: [number, number],
	feathers: [number, number][],
	width: number,
	fill: string,
) =>
	solid(
		...feathers.map(([turn, length]) => leaf(x, y, length, width, turn, fill)),
	);

const wing: [number, number][] = [
	[-26, 76],
	[-43, 98],
	[-59, 116],
	[-73, 120],
	[-86, 106],
];

// biome-ignore format: a drawing reads best with each outline on one line
/** The beetle in full flight, horn first, 448 × 150. */
const flyingBeetle = (trail: string): Shape[] => [
	blob([[40, 52, 0], [320, 38, 0], [320, 64, 0]], trail),
	blob([[0, 92, 0], [310, 72, 0], [310, 108, 0]], trail),
	blob([[90, 126, 0], [320, 114, 0], [320, 132, 0]], trail),
	fan([356, 80], [[-6, 62], [-20, 74]], 20, NIGHT),
	solid(
		stroke([[318, 118], [300, 136], [272, 140]], 9, BLUE, 3),
		stroke([[346, 120], [332, 140], [306, 146]], 9, BLUE, 3),
		stroke([[372, 116], [366, 136], [346, 144]], 9, BLUE, 3),
	),
	fan([330, 104], [[-82, 96], [-93, 108], [-104, 84]], 24, NIGHT),
	blob([[262, 100], [296, 76], [346, 70], [368, 98], [350, 126], [298, 124]], BLUE),
	stroke([[284, 108], [312, 117], [342, 116]], 2, LIGHT, 5),
	fan([346, 86], wing, 27, BLUE),
	fan([346, 86], wing.map(([turn, length]) => [turn, length * 0.86]), 7, LIGHT),
	fan([350, 88], wing.map(([turn, length]) => [turn + 6, length * 0.52]), 20, NIGHT),
	solid(
		blob([[346, 78], [374, 68], [400, 84], [402, 110], [376, 124], [348, 112]], BLUE),
		stroke([[390, 104], [418, 94], [434, 64], [428, 26]], 22, BLUE, 4),
		stroke([[432, 58], [441, 48], [445, 34]], 9, BLUE, 3),
		stroke([[368, 78], [380, 56], [400, 46]], 16, BLUE, 3),
	),
	join(
		stroke([[410, 92], [426, 70], [427, 42]], 5, LIGHT, 1.5),
		stroke([[368, 72], [378, 57], [391, 50]], 4, LIGHT, 1.5),
	),
	blob([[368, 88, 0.2], [394, 96, 0.2], [386, 108], [372, 105]], "#FFFFFF"),
	ellipse(385, 100, 4.5, 5, NIGHT),
	join(
		sparkle(70, 28, 7, "#EAF7FF"),
		sparkle(128, 72, 5, "#EAF7FF"),
		sparkle(182, 22, 10, "#EAF7FF"),
		sparkle(52, 122, 6, "#EAF7FF"),
		sparkle(206, 138, 7, "#EAF7FF"),
		sparkle(392, 18, 8, "#EAF7FF"),
	),
];

export const SvgStreakDetermination = memo((props: SvgProps) => {
	const id = `trail${useId().replace(/\W/g, "")}`;
	return (
		<Svg width={24} height={24} viewBox="0 0 448 150" {...props}>
			<Defs>
				<LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
					<Stop offset="0" stopColor={LIGHT} stopOpacity={0} />
					<Stop offset="1" stopColor={LIGHT} stopOpacity={0.9} />
				</LinearGradient>
			</Defs>
			<StillLayers layers={toLayers(flyingBeetle(`url(#${id})`))} />
		</Svg>
	);
});
