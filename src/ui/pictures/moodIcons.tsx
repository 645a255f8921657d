/*
 * Five faces, each a list of shapes on a 100 × 100 field, become ready-made icon components. Each
 * component fixes one index and hands its props to a shared component, which turns that face's
 * shapes into layers. The order of the faces is therefore the mood scale itself: moving one
 * changes what its number shows.
 */
import type { ComponentType } from "react";
import Svg, { type SvgProps } from "react-native-svg";
import {
	arc,
	BODY,
	blob,
	box,
	EYE,
	ellipse,
	eye,
	lid,
	type Shape,
	together,
	toLayers,
	twin,
} from "#/art/draw";
import { StillLayers } from "../sprites/AnimateLayer";

/**
 * The upright axis of a face, about which one-sided shapes are paired: 34 and 66, the eyes written
 * out in the second face, lie equally far from it.
 */
const MIDDLE = 50;
const cheeks = (fill: string) => twin(ellipse(20, 61, 8, 5.5, fill), MIDDLE);

/** A face that fills its square, so that a circle or a rounded tile can be cut out of it. */
const faces: readonly (readonly Shape[])[] = [
	[
		box(0, 0, 100, 100, "#98A1E8"),
		...eye(34, 46, 12, 13, { look: [1.5, 4], pupil: 5.5, twin: MIDDLE }),
		lid(34, 46, 12, 13, 0.34, { tilt: -24, fill: "#98A1E8", twin: MIDDLE }),
		arc(50, 80, 13, -9, 5, BODY),
		blob(
			[
				[24, 60, 0.2],
				[30, 71],
				[24, 77],
				[18, 71],
			],
			EYE,
		),
	],
	[
		box(0, 0, 100, 100, "#93C0D8"),
		...together(
			eye(34, 45, 12, 13, { look: [4, 2], pupil: 5.5 }),
			eye(66, 45, 12, 13, { look: [4, 2], pupil: 5.5 }),
		),
		lid(34, 45, 12, 13, 0.42, { fill: "#93C0D8", twin: MIDDLE }),
		arc(50, 75, 12, -3, 5, BODY),
	],
	[
		box(0, 0, 100, 100, "#A9D3BD"),
		cheeks("#97C6AE"),
		...eye(34, 45, 12, 13, { look: [1, 0], pupil: 6, twin: MIDDLE }),
		arc(50, 70, 11, 3, 5, BODY),
	],
	[
		box(0, 0, 100, 100, "#F8D57E"),
		cheeks("#F3BF62"),
		...eye(34, 44, 12, 13, { look: [1, -1], pupil: 6.5, twin: MIDDLE }),
		arc(50, 66, 15, 10, 5, BODY),
	],
	[
		box(0, 0, 100, 100, "#F7AE7C"),
		cheeks("#F0915F"),
		twin(arc(34, 48, 11, -11, 5.5, BODY), MIDDLE),
		blob(
			[
				[30, 60, 0.4],
				[70, 60, 0.4],
				[64, 77],
				[50, 83],
				[36, 77],
			],
			BODY,
		),
		ellipse(50, 77, 9, 4.5, "#E7605F"),
	],
];

/**
 * The view box shows 9 to 91 across and 13 to 95 down, so the background's edges fall outside it
 * and colour reaches every side. Props come last and can replace the size. A mood with no face
 * leaves the square empty.
 */
function Face({ mood, ...rest }: SvgProps & { mood: number }) {
	return (
		<Svg width={40} height={40} viewBox="9 13 82 82" {...rest}>
			<StillLayers layers={toLayers(faces[mood] ?? [])} />
		</Svg>
	);
}

/** From the unhappiest (0) to the happiest (4). */
export const moodIcons: readonly ComponentType<SvgProps>[] = [
	(props) => <Face mood={0} {...props} />,
	(props) => <Face mood={1} {...props} />,
	(props) => <Face mood={2} {...props} />,
	(props) => <Face mood={3} {...props} />,
	(props) => <Face mood={4} {...props} />,
];
