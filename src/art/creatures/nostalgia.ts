import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	join,
	lid,
	moving,
	type Point,
	placed,
	ring,
	rotate,
	SHADE,
	solid,
	squash,
	stroke,
	together,
} from "../draw";
import { type CreatureRecipe, grown, type Stage } from "./creature";

const BUILDS: Record<Stage, { size: number; rise: number; bell: number }> = {
	1: { size: 0.72, rise: 18, bell: 16 },
	2: { size: 0.78, rise: 34, bell: 24 },
	3: { size: 0.85, rise: 50, bell: 32 },
	4: { size: 0.92, rise: 60, bell: 38 },
	5: { size: 1, rise: 66, bell: 44 },
};

/** A snail whose shell still plays the old songs. */
export const nostalgia: CreatureRecipe = (stage) => {
	const { size, rise, bell } = BUILDS[stage];
	const [bx, by] = [112, 112 - rise];
	const petals = stage < 4 ? 0 : stage + 3;
	const pipe: Point[] = [
		[128, 130],
		[160, 118 - rise * 0.2],
		[156, 112 - rise * 0.8],
		[bx + bell * 0.3, by + 2],
	];
	const stalk = (x: number, y: number) =>
		stroke(
			[
				[48, 142],
				[x + 2, (y + 142) / 2],
				[x, y],
			],
			7,
			BODY,
		);
	return grown(
		{
			shapes: [
				...moving(
					rotate(-6, 140, 130),
					stroke(pipe, 12, BODY, bell * 0.9),
					solid(
						ellipse(bx, by, bell * 0.8, bell, BODY, 20),
						...Array.from({ length: petals }, (_, i) =>
							placed(
								ellipse(bx, by - bell * 0.94, bell * 0.4, bell * 0.3, BODY),
								rotate(20 + (i * 360) / petals, bx, by),
							),
						),
					),
					ellipse(bx - 2, by, bell * 0.58, bell * 0.78, SHADE, 20),
					ellipse(bx + 1, by + 1, bell * 0.22, bell * 0.34, BODY, 20),
				),
				blob(
					[
						[34, 140],
						[54, 132],
						[74, 150],
						[120, 156],
						[164, 160],
						[192, 174, 0.3],
						[120, 178],
						[52, 177],
						[32, 164],
					],
					BODY,
				),
				ellipse(124, 138, 34, 32, BODY),
				ring(124, 138, 27, 25, 5, SHADE),
				ring(126, 140, 15, 14, 5, SHADE),
				solid(
					stalk(33, 108),
					stalk(64, 106),
					ellipse(32, 102, 15.5, 15.5, BODY),
					ellipse(66, 100, 15.5, 15.5, BODY),
				),
				...together(
					eye(32, 102, 12, 12, { look: [3, -1], pupil: 5.5 }),
					eye(66, 100, 12, 12, { look: [3, -1], pupil: 5.5 }),
				),
				join(
					lid(32, 102, 12, 12, 0.42, { fill: SHADE, tilt: -12 }),
					lid(66, 100, 12, 12, 0.42, { fill: SHADE, tilt: 12 }),
				),
				crescent(48, 156, 8, 4, EYE),
			],
			motion: squash(1.01, 0.97),
			head: { x: 49, y: 89, width: 52 },
			neck: { x: 56, y: 146, width: 40 },
		},
		size,
	);
};
