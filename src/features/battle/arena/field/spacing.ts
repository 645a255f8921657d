import { DisplayType } from "#/game/battle/engine/displayRecords";
import type { ShownDisplay } from "#/game/battle/engine/playback";
import type { PlayerId } from "#/game/battle/engine/records";

const NUMBER_SPACING_MS = 240;
const LINE_HEIGHT = 26;
const LINES = 3;
/** By then a sheet has had its moment. */
const SHEET_FADE_MS = 300;

export interface Spacing {
	/** How long a number waits for the one before it to fall away. */
	delay: number;
	/** How far under the first line a word rises. */
	down: number;
	/** A move's animation is still at its height, and no icon may hide it. */
	isOverSheet: boolean;
}

function hasRisingWord({ display }: ShownDisplay): boolean {
	switch (display.type) {
		case DisplayType.fx:
			return (
				typeof (display.boostedElement ?? display.weakElement) === "number"
			);
		case DisplayType.word:
			return !display.isPassive;
		default:
			return display.type === DisplayType.bigIconWord && display.text !== "";
	}
}

/**
 * The hits of a flurry and the words of one move come almost at once, and would
 * hide each other. Gives each record of a side its own room, which it keeps in `known`.
 */
export function spaceOut(
	records: readonly ShownDisplay[],
	playerId: PlayerId,
	known: WeakMap<ShownDisplay, Spacing>,
) {
	const spaced: { record: ShownDisplay; spacing: Spacing }[] = [];
	let wait = 0;
	let down = 0;
	let sheetLeft = 0;
	for (const record of records) {
		const { type } = record.display;
		if (type === DisplayType.nothing) continue;
		if (record.playerId === playerId) {
			const spacing = known.get(record) ?? {
				delay: wait,
				down,
				isOverSheet: sheetLeft > SHEET_FADE_MS,
			};
			known.set(record, spacing);
			spaced.push({ record, spacing });
			if (type === DisplayType.fx)
				sheetLeft = Math.max(sheetLeft, record.duration);
			if (type === DisplayType.dmg) {
				wait = spacing.delay + NUMBER_SPACING_MS;
				// A number fills all lines but the last.
				down = (LINES - 1) * LINE_HEIGHT;
			} else if (hasRisingWord(record)) {
				down = (spacing.down + LINE_HEIGHT) % (LINES * LINE_HEIGHT);
			}
		}
		wait = Math.max(wait - record.sleep, 0);
		sheetLeft -= record.sleep;
	}
	return spaced;
}
