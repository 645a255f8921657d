import type {
	CreatureRecipe,
	Seat,
	Stage,
} from "../../../src/art/creatures/creature";
import {
	chain,
	type Motion,
	placed,
	rotate,
	type Shape,
	shift,
	squash,
} from "../../../src/art/draw";

/** Every shape somewhere else, in its resting pose. */
const moved = (shapes: readonly Shape[], motion: Motion): Shape[] =>
	shapes.map(({ motion: _own, ...shape }) => placed(shape, motion));

interface Placing {
	x?: number;
	y?: number;
	size?: number;
	/** Degrees clockwise. */
	tilt?: number;
	flip?: boolean;
}

/** A thing that is drawn around 0, 0, about 100 wide. */
export const put = (
	shapes: readonly Shape[],
	{ x = 0, y = 0, size = 1, tilt = 0, flip = false }: Placing = {},
): Shape[] =>
	moved(
		shapes,
		chain(
			squash(flip ? -size : size, size, 0, 0),
			rotate(tilt, 0, 0),
			shift(x, y),
		),
	);

/** Something worn: drawn 100 wide, its origin where it touches the body. */
export const wear = (
	shapes: readonly Shape[],
	{ x, y, width, tilt = 0 }: Seat,
	size = 1,
): Shape[] => put(shapes, { x, y, tilt, size: (width / 100) * size });

export interface Pose extends Placing {
	/** How far the creature is into its second pose. */
	into?: number;
}

interface Figure {
	shapes: Shape[];
	head: Seat;
	neck: Seat;
}

/** The creature, standing on (100, 176) unless it is posed otherwise. */
export function figure(
	recipe: CreatureRecipe,
	stage: Stage,
	{ x = 0, y = 0, size = 1, tilt = 0, flip = false, into = 0 }: Pose = {},
): Figure {
	const { shapes, motion, head, neck } = recipe(stage);
	const pose = chain(
		squash(flip ? -size : size, size),
		rotate(tilt, 100, 130),
		shift(x, y),
	);
	const partly =
		(whole: Motion): Motion =>
		(px, py) => {
			const [qx, qy] = whole(px, py);
			return [px + (qx - px) * into, py + (qy - py) * into];
		};
	const seat = (at: Seat): Seat => {
		const [sx, sy] = pose(at.x, at.y);
		const turned = (flip ? -1 : 1) * (at.tilt ?? 0) + tilt;
		return { x: sx, y: sy, width: at.width * size, tilt: turned };
	};
	return {
		shapes: shapes.map(({ motion: own, held, ...shape }) =>
			placed(
				shape,
				held || !into
					? pose
					: chain(partly(own ? chain(own, motion) : motion), pose),
			),
		),
		head: seat(head),
		neck: seat(neck),
	};
}
