import { ItemType } from "#/data/itemIds";
import { defineLazily } from "#/lib/lazily";
import { creatures } from "../creatures";
import { type CreatureDrawing, type Seat, STAGES } from "../creatures/creature";
import { chain, type Motion, still } from "../draw";
import { drawingOf } from "./creatureLayers";

/** Each pair: the pose at progress 1, then the still pose at progress 0. */
export interface ItemPosition {
	x: readonly [string, string];
	y: readonly [string, string];
	rotate: readonly [number, number];
	scale: readonly [number, number];
}

const BOX = 200;

/**
 * How the pictures of worn things fill their square: how much of it is as wide
 * as the body at the seat, and how far down the seat lies.
 */
const FIT = {
	[ItemType.petHead]: { width: 0.74, seatAt: 0.8 },
	[ItemType.petNeck]: { width: 0.84, seatAt: 0.36 },
};

/** A hat reaches at most a fifth of the square above it, or it would cover names. */
const CEILING = -0.213 * BOX;
/** A scarf ends on the ground, not in what stands under the creature. */
const FLOOR = 0.92 * BOX;
/** Nothing worn fills its picture to the very edge. */
const FILLED = 0.96;

/** The largest side with which a picture on this seat keeps to ceiling and floor. */
function roomFor(y: number, seatAt: number, turn: number) {
	const [cos, sin] = [Math.cos(turn), Math.abs(Math.sin(turn))];
	const aside = (FILLED - 0.5) * sin;
	const up = aside + Math.max(cos * seatAt, cos * (seatAt - FILLED));
	const down = aside + Math.max(cos * (FILLED - seatAt), -cos * seatAt);
	return Math.min((y - CEILING) / up, (FLOOR - y) / down);
}

function place(
	seat: Seat,
	{ width, seatAt }: (typeof FIT)[ItemType.petHead],
	motion?: Motion,
) {
	const angle = ((seat.tilt ?? 0) * Math.PI) / 180;
	const half = { x: Math.cos(angle), y: Math.sin(angle) };
	const at = (side: number): readonly [number, number] => {
		const x = seat.x + (side * half.x * seat.width) / 2;
		const y = seat.y + (side * half.y * seat.width) / 2;
		return motion ? motion(x, y) : [x, y];
	};
	const [[x0, y0], [x1, y1], [x, y]] = [at(-1), at(1), at(0)];
	const turn = Math.atan2(y1 - y0, x1 - x0);
	const side = Math.min(
		Math.hypot(x1 - x0, y1 - y0) / width,
		roomFor(y, seatAt, turn),
	);
	// The picture turns about its own middle, which hangs over or under the seat.
	const drop = (0.5 - seatAt) * side;
	const middle = { x: x - Math.sin(turn) * drop, y: y + Math.cos(turn) * drop };
	return {
		x: `${((middle.x - side / 2) / BOX) * 100}%`,
		y: `${((middle.y - side / 2) / BOX) * 100}%`,
		rotate: (turn * 180) / Math.PI,
		scale: side / BOX,
	};
}

/** How far a hat stands out above the creature's square, in either pose, in parts of its side. */
export function hatOverhang(speciesId: number, stage: number): number {
	const place = petItemPositionMap[ItemType.petHead]?.[speciesId]?.[stage];
	if (!place) return 0;
	const tops = place.y.map(
		(top, pose) =>
			Number.parseFloat(top) / 100 + (1 - FILLED) * (place.scale[pose] ?? 0),
	);
	return Math.max(0, -Math.min(...tops));
}

type WornType = keyof typeof FIT;

function positionOf(type: WornType, drawing: CreatureDrawing): ItemPosition {
	const seat = type === ItemType.petHead ? drawing.head : drawing.neck;
	const rest = place(seat, FIT[type]);
	const moved = place(
		seat,
		FIT[type],
		chain(seat.motion ?? still, drawing.motion),
	);
	return {
		x: [moved.x, rest.x],
		y: [moved.y, rest.y],
		rotate: [moved.rotate, rest.rotate],
		scale: [moved.scale, rest.scale],
	};
}

/** Where each creature wears its hat and its scarf: item type, species, stage. */
export const petItemPositionMap: Record<
	number,
	Record<number, Record<number, ItemPosition>>
> = {};

for (const type of [ItemType.petHead, ItemType.petNeck] as const) {
	const ofType: Record<number, Record<number, ItemPosition>> = {};
	petItemPositionMap[type] = ofType;
	for (const speciesId of Object.keys(creatures).map(Number)) {
		const ofSpecies: Record<number, ItemPosition> = {};
		ofType[speciesId] = ofSpecies;
		for (const stage of STAGES) {
			defineLazily(ofSpecies, stage, () =>
				positionOf(type, drawingOf(speciesId, stage) as CreatureDrawing),
			);
		}
	}
}
