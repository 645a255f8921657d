import { chain, type Motion, type Shape, scaled, squash } from "../draw";

export type Stage = 1 | 2 | 3 | 4 | 5;

export const STAGES: readonly Stage[] = [1, 2, 3, 4, 5];

/** How far a drawing may leave its box on every side, in either pose. */
export const OVERHANG = 25;

/** Where something worn touches the body. */
export interface Seat {
	/** Head: the middle of the hat's lower edge. Neck: the middle of the neck. */
	x: number;
	y: number;
	/** How wide the body is there. */
	width: number;
	/** Degrees clockwise. */
	tilt?: number;
	/** What the part under it does on top of the body's motion. */
	motion?: Motion;
}

/** One creature at one stage, in a 200 × 200 box, standing on y 170 to 184. */
export interface CreatureDrawing {
	/** Bottom layer first. */
	shapes: Shape[];
	/** Leads every point into the second pose; the sprite swings between the two. */
	motion: Motion;
	head: Seat;
	neck: Seat;
}

/** A species: one body plan that grows a part and some weight at each stage. */
export type CreatureRecipe = (stage: Stage) => CreatureDrawing;

/** The whole creature at another size, seats and movement with it. */
export function grown(drawing: CreatureDrawing, size: number): CreatureDrawing {
	const there = squash(size, size);
	const back = squash(1 / size, 1 / size);
	const seat = (at: Seat): Seat => {
		const [x, y] = there(at.x, at.y);
		const motion = at.motion && chain(back, at.motion, there);
		return { ...at, x, y, width: at.width * size, motion };
	};
	return {
		shapes: scaled(drawing.shapes, size),
		motion: chain(back, drawing.motion, there),
		head: seat(drawing.head),
		neck: seat(drawing.neck),
	};
}

/** What this stage has of something that grows. */
export const byStage = <T>(stage: Stage, ...each: [T, T, T, T, T]): T =>
	each[stage - 1] as T;
