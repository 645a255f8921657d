import { shuffleArray } from "#/lib/random";

const LINES_BETWEEN_CHECK_INS = 7;
const MAX_RESHUFFLES = 10;

interface Sequence {
	stage: "initial" | "affirmations" | "checkIn";
	/** Places in the companion's list, in whole shuffled cycles. */
	order: readonly number[];
	/** Where in `order` the line shown is. */
	index: number;
}

export const notStarted: Sequence = { stage: "initial", order: [], index: 0 };

/** Every line once; it doesn't begin with the one just heard. */
function cycle(lineCount: number, justHeard?: number): number[] {
	const places = Array.from({ length: lineCount }, (_, place) => place);
	shuffleArray(places);
	for (let i = 0; i < MAX_RESHUFFLES && places[0] === justHeard; i++) {
		shuffleArray(places);
	}
	return places;
}

export const startSequence = (lineCount: number): Sequence => ({
	stage: "affirmations",
	order: cycle(lineCount),
	index: 0,
});

/** On to the next line, without asking how it is going. */
export function keepGoing(
	{ order, index }: Sequence,
	lineCount: number,
): Sequence {
	return {
		stage: "affirmations",
		order:
			index + 1 < order.length
				? order
				: [...order, ...cycle(lineCount, order.at(-1))],
		index: index + 1,
	};
}

export function advance(sequence: Sequence, lineCount: number): Sequence {
	return (sequence.index + 1) % LINES_BETWEEN_CHECK_INS === 0
		? { ...sequence, stage: "checkIn" }
		: keepGoing(sequence, lineCount);
}
