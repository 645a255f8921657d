/** Where the cards of the move bar lie, and where the big card flies. All in the card row's points. */
import { BIG_CARD_WIDTH } from "#/components/move/BigMoveCard";

/** A finger above this line plays the card when it lets go. */
export const DROP_LINE = -60;
export const CARD_GAP = 10;
export const ROW_PADDING = 16;

export const cardSideOf = (viewWidth: number) =>
	Math.min(100, Math.floor(viewWidth * 0.2));

export interface CardRow {
	width: number;
	side: number;
	count: number;
}

export const cardLeft = ({ width, side, count }: CardRow, index: number) =>
	(width - count * (side + CARD_GAP) + CARD_GAP) / 2 +
	index * (side + CARD_GAP);

/** The place of the card under a point, edges included; -1 for none. */
export function cardAt(row: CardRow, x: number, y: number): number {
	if (y < ROW_PADDING || y > ROW_PADDING + row.side) return -1;
	return Array.from({ length: row.count }, (_, i) =>
		cardLeft(row, i),
	).findIndex((left) => x >= left && x <= left + row.side);
}

/** Moves the big card inward when the touch begins near an edge. */
export function edgeOffsetOf(x: number, width: number): number {
	if (x < 60) return x - 100;
	return x + 100 > width ? x + 130 - width : 0;
}

const EDGE = 12;
const CARD_WIDTH = BIG_CARD_WIDTH;

/** Follows the finger, and glides to the middle as `played` runs from 0 to 1. */
export function bigCardTransform(
	{ x, y }: { x: number; y: number },
	played: number,
	{ width, side }: CardRow,
	screenHeight: number,
) {
	"worklet";
	const left = Math.max(EDGE, Math.min(x - 80, width - CARD_WIDTH - EDGE));
	const top = (y > 0 ? y / 1000 : y) - ((side - 78) * 26) / 22;
	const tallness = Math.max(0, Math.min((screenHeight - 693) / 151, 1));
	const lift = -80 + 130 * tallness;
	let scale = 1.12 - y / 7000;
	if (y > DROP_LINE) scale = 1 - y / (y > 0 ? 1000 : 500);
	const held = 1 - played;
	return [
		{ translateX: held * left + (played * (width - CARD_WIDTH)) / 2 },
		{ translateY: held * top - played * lift },
		{ scale: held * scale + played * 0.8 },
	];
}
