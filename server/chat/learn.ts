import { PIECES } from "./pieces";

/** How far a first mistake moves a weight. */
const STEP = 1.5;

/** Neighbours are alike, and it must not learn them in a row: the same mixed order each time. */
const mix = <Item>(items: Item[]) =>
	items
		.map((item, at) => ({ item, rank: Math.imul(at, 0x9e3779b1) }))
		.sort((a, b) => a.rank - b.rank)
		.map(({ item }) => item);

/**
 * Learns from examples how likely a text belongs to each label. Each piece of text has
 * a weight for each label. They move by as much as an example is judged wrongly, and less
 * once a piece has moved often (softmax regression with AdaGrad).
 */
export function learn<Label extends string>(
	examples: { pieces: number[]; label: Label }[],
): (pieces: number[]) => Map<Label, number> {
	const labels = [...new Set(examples.map(({ label }) => label))];
	const width = labels.length;

	// What only one example has says nothing of others.
	const counts = new Uint32Array(PIECES);
	for (const { pieces } of examples) {
		for (const piece of pieces) counts[piece] = (counts[piece] ?? 0) + 1;
	}
	const places = new Uint32Array(PIECES);
	let size = 1;
	counts.forEach((count, piece) => {
		if (count > 1) places[piece] = size++;
	});
	/** The first place is in every text: it learns how common a label is. */
	function placesOf(pieces: number[]) {
		const known = [0];
		for (const piece of pieces) {
			const place = places[piece];
			if (place) known.push(place);
		}
		return Uint32Array.from(known);
	}

	const weights = new Float32Array(size * width);
	const moves = new Float32Array(size).fill(1e-6);

	/** How likely each label is. */
	function judge(text: Uint32Array) {
		const likely = new Float64Array(width);
		for (const place of text) {
			const at = place * width;
			for (let label = 0; label < width; label++) {
				likely[label] = (likely[label] ?? 0) + (weights[at + label] ?? 0);
			}
		}
		let sum = 0;
		likely.forEach((score, label) => {
			const odds = Math.exp(score / Math.sqrt(text.length));
			likely[label] = odds;
			sum += odds;
		});
		return likely.map((odds) => odds / sum);
	}

	function correct(text: Uint32Array, right: Label) {
		const errors = judge(text).map(
			(likely, label) =>
				(likely - (labels[label] === right ? 1 : 0)) / Math.sqrt(text.length),
		);
		const size = errors.reduce((sum, error) => sum + error * error, 0);
		for (const place of text) {
			const moved = (moves[place] ?? 0) + size;
			moves[place] = moved;
			const step = STEP / Math.sqrt(moved);
			const at = place * width;
			for (let label = 0; label < width; label++) {
				weights[at + label] =
					(weights[at + label] ?? 0) - step * (errors[label] ?? 0);
			}
		}
	}

	for (const { pieces, label } of mix(examples))
		correct(placesOf(pieces), label);

	return (pieces) => {
		const likely = judge(placesOf(pieces));
		return new Map(labels.map((label, at) => [label, likely[at] ?? 0]));
	};
}
