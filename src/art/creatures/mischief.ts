import {
	BODY,
	bar,
	blob,
	chain,
	crescent,
	EYE,
	ellipse,
	eye,
	join,
	lid,
	mirrored,
	moving,
	type Point,
	placed,
	rotate,
	SHADE,
	type Shape,
	shift,
	solid,
	squash,
	stroke,
	twin,
} from "../draw";
import { byStage, type CreatureRecipe, grown, type Stage } from "./creature";

const TAIL: Point[] = [
	[96, 158],
	[142, 160],
	[176, 136],
	[183, 92],
	[164, 50],
	[126, 25],
	[86, 26],
];

/** A ring-shaped piece: the mirrored inner outline cuts the hole. */
const hoop = (y: number, r: number, hole: number) =>
	join(
		ellipse(0, y, r, r, SHADE),
		placed(ellipse(0, y, hole, hole, SHADE), (px, py) => [-px, py]),
	);

/** Held at 0, 0 and sticking out downwards: a ring, a key, a spoon, at last the moon. */
const loot = (stage: Stage): Shape | undefined => {
	switch (stage) {
		case 1:
			return undefined;
		case 2:
			return join(
				hoop(22, 15, 9),
				blob(
					[
						[-10, 44, 0.2],
						[0, 36, 0.2],
						[10, 44, 0.2],
						[0, 56, 0.2],
					],
					SHADE,
				),
			);
		case 3:
			return join(
				hoop(42, 13, 6),
				bar([0, 0], [0, 29.5], 6, SHADE),
				bar([3, 10], [12, 10], 6, SHADE),
				bar([3, 20], [12, 20], 6, SHADE),
			);
		case 4:
			return solid(
				bar([0, 0], [0, 26], 6, SHADE),
				ellipse(0, 38, 11, 16, SHADE),
			);
		case 5:
			return blob(
				[
					[20, 50, 0.2],
					[25, 28],
					[0, 6],
					[-25, 28],
					[-20, 50, 0.2],
					[-14, 34],
					[0, 25],
					[14, 34],
				],
				SHADE,
			);
	}
};

/** A masked thief. The tail keeps the loot where everybody can see it. */
export const mischief: CreatureRecipe = (stage) => {
	const tail = TAIL.slice(0, byStage(stage, 4, 5, 6, 7, 7));
	const thick = byStage(stage, 28, 31, 34, 36, 38);
	const at = (i: number) =>
		tail[Math.min(Math.max(i, 0), tail.length - 1)] as Point;
	/** The point halfway to the next one, on the curve and not on its chord. */
	const between = (i: number, axis: 0 | 1) =>
		(9 * (at(i)[axis] + at(i + 1)[axis]) - at(i - 1)[axis] - at(i + 2)[axis]) /
		16;
	const rings = tail.slice(2).map((_, i) => {
		const [x, y] = [between(i + 1, 0), between(i + 1, 1)];
		const [fromX, fromY] = at(i + 1);
		const length = Math.hypot(x - fromX, y - fromY) / (thick * 0.475);
		const [nx, ny] = [(fromY - y) / length, (x - fromX) / length];
		return bar([x - nx, y - ny], [x + nx, y + ny], 11, SHADE);
	});
	const [tipX, tipY] = at(tail.length - 1);
	const [beforeX, beforeY] = at(tail.length - 2);
	const end = Math.atan2(tipY - beforeY, tipX - beforeX) * (180 / Math.PI);
	const stolen = loot(stage);

	return grown(
		{
			shapes: [
				...moving(
					rotate(-5, 100, 166),
					...(stolen
						? [placed(stolen, chain(rotate(end - 90, 0, 0), shift(tipX, tipY)))]
						: []),
					stroke(tail, thick, BODY, thick * 0.9),
					solid(...rings),
				),
				blob(
					mirrored(
						[
							[80, 100],
							[98, 120],
							[110, 156],
							[104, 177, 0.5],
						],
						76,
					),
					BODY,
				),
				solid(
					twin(
						blob(
							[
								[50, 92],
								[34, 52, 0.3],
								[70, 70],
							],
							BODY,
						),
						76,
					),
					blob(
						mirrored(
							[
								[84, 68],
								[104, 76],
								[124, 104, 0.4],
								[104, 120],
								[84, 128],
							],
							76,
						),
						BODY,
					),
				),
				blob(
					mirrored(
						[
							[78, 86],
							[98, 75],
							[117, 98, 0.5],
							[98, 110],
							[78, 102],
						],
						76,
					),
					SHADE,
				),
				...eye(60, 93, 14, 13, { look: [4, 1], pupil: 6 }),
				...eye(92, 93, 14, 13, { look: [4, 1], pupil: 6 }),
				lid(60, 93, 14, 13, 0.3, { fill: SHADE, tilt: 14, twin: 76 }),
				crescent(82, 112, 16, 9, EYE, 5),
			],
			motion: squash(1.01, 0.98),
			head: { x: 76, y: 74, width: 50 },
			neck: { x: 76, y: 126, width: 46 },
		},
		byStage(stage, 0.5, 0.64, 0.76, 0.88, 1),
	);
};
