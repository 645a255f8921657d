import type { Point } from "../draw";
import {
	at,
	curve,
	dot,
	type Figure,
	flipped,
	inked,
	line,
	merged,
	pointsOf,
	shape,
	WHITE,
} from "./ink";

/** The two edges of a limb, each from the body outward. */
function edgesOf(joints: string, width: number, endWidth: number) {
	const points = pointsOf(joints);
	const last = points.length - 1;
	const heading = (from: Point, to: Point) =>
		Math.atan2(to[1] - from[1], to[0] - from[0]);
	const edge = (side: number) =>
		points.map((point, i): Point => {
			const before = heading(
				points[i - 1] ?? point,
				i ? point : (points[1] as Point),
			);
			const after = i < last ? heading(point, points[i + 1] as Point) : before;
			const bend = Math.atan2(
				Math.sin(after - before),
				Math.cos(after - before),
			);
			const across = before + bend / 2 + (side * Math.PI) / 2;
			// The inside of an elbow is a crease, the outside a curve.
			const crease = bend * side > 0.8;
			const reach =
				(width + ((endWidth - width) * i) / last) /
				2 /
				(crease ? Math.max(Math.cos(bend / 2), 0.6) : 1);
			return [
				point[0] + Math.cos(across) * reach,
				point[1] + Math.sin(across) * reach,
				crease || i === last ? 0 : 1,
			];
		});
	return [edge(1), edge(-1)] as const;
}

/** Its upper end has no outline, so that it grows out of the body. */
export function leg(
	joints: string,
	fill: string,
	width: number,
	endWidth = width,
): Figure {
	const [left, right] = edgesOf(joints, width, endWidth);
	return inked(curve([...left, ...right.reverse()], fill));
}

/** Its outer edge starts toward the neck and runs over a round shoulder. */
export function sleeve(
	joints: string,
	fill: string,
	width: number,
	endWidth = width,
): Figure {
	const [x, y] = pointsOf(joints)[0] as Point;
	const [left, right] = edgesOf(joints, width, endWidth).map(
		(edge): Point[] => {
			const [[topX, topY], [nextX, nextY]] = edge as [Point, Point];
			return [
				[topX + (nextX - topX) * 0.22, topY + (nextY - topY) * 0.22],
				...edge.slice(1),
			];
		},
	) as [Point[], Point[]];
	if (x < 100) left.unshift([x + 6, y - 6]);
	else right.unshift([x - 6, y - 6]);
	return inked(curve([...left, ...right.reverse()], fill));
}

const fingers = (skin: string, ...each: string[]) =>
	merged(
		[dot(0, -4.5, 4.9, skin), each.map((finger) => line(finger, 3.1, skin))],
		1.5,
	);

/** Each from the wrist at 0,0 upward, the thumb on the left. */
const hands = {
	fist: (skin: string) => [
		shape("-3.5,2 -6,-3 -5,-8.5 0,-10.5 5,-8.5 6,-3 3.5,2", skin, 1.7),
		line("-1.4,-10 -1.2,-6.6", 1),
		line("2.2,-9.6 2,-6.4", 1),
	],
	open: (skin: string) =>
		fingers(
			skin,
			"-2,-3 -8,-7",
			"-2.4,-7 -4.2,-14",
			"0.4,-7 0.6,-15.2",
			"3,-6 5.2,-13",
		),
	flat: (skin: string) => [
		fingers(
			skin,
			"-2,-3 -7,-7.5",
			"-2.4,-7 -2.2,-13.4",
			"0.4,-7 0.5,-14.4",
			"3.2,-6 3.2,-12.6",
		),
		line("-0.9,-14.6 -0.9,-10.4", 0.8),
		line("2,-14.4 1.9,-10.2", 0.8),
	],
	crossed: (skin: string) => [
		merged(line("2,-8 -3,-17", 3.1, skin), 1.4),
		fingers(skin, "-2.6,-7 2.4,-17"),
		line("-4,-5 1,-5.6", 1),
	],
};

interface ArmStyle {
	cloth: string;
	skin: string;
	width?: number;
	cuffWidth?: number;
}

interface Gesture {
	hand?: keyof typeof hands;
	/** The wrist's bend, clockwise in degrees. */
	bend?: number;
	otherThumb?: boolean;
}

/** Draws one person's arms, each from shoulder over elbow to wrist. */
export const armsOf =
	({ cloth, skin, width = 12, cuffWidth = width - 2 }: ArmStyle) =>
	(
		joints: string,
		{ hand = "fist", bend = 0, otherThumb }: Gesture = {},
	): Figure => {
		const [[fromX, fromY], [x, y]] = pointsOf(joints).slice(-2) as [
			Point,
			Point,
		];
		const tilt = (Math.atan2(y - fromY, x - fromX) * 180) / Math.PI + 90;
		const drawn = hands[hand](skin);
		return [
			at([x, y, tilt + bend], otherThumb ? flipped(drawn) : drawn),
			sleeve(joints, cloth, width, cuffWidth),
		];
	};

/** Shoes point to the right, with the ankle at 0,0 and the sole at y 9. */
export const shoe = (fill: string) =>
	shape("-5,-1! 4,-1! 8,3 14,5.5 14.5,9! -6,9!", fill);

export const sneaker = (fill: string): Figure => [
	shape("-6,-3! 5,-3! 9,1 15,3 16,8! -7,8!", fill),
	shape("-7,6! 16.5,6! 16,9.5! -7,9.5!", WHITE, 1.6),
	line("4,1.5 6.5,-0.5", 1.3, WHITE),
];

export const boot = (fill: string, height: number): Figure => [
	shape(`-7,${-height}! 7,${-height}! 6.5,-1! 13,1.5 15,9! -7,9!`, fill),
	line("-6.5,6.4 14.5,6.4", 1.1),
];
