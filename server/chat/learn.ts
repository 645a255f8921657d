import { PIECES } from "./pieces";

/** How far a first mistake moves a weight. */
const STEP = 0.4;

/** Neighbours are alike, and it must not learn them in a row: the same mixed order each time. */
const mix = <Item>(items: Item[]) =>
	items
		.map((item, at) => ({ item, rank: Math.imul(at, 0x9e3779b1) }))
		.sort((a, b) => a.rank - b.rank)
		.map(({ item }) => item);

/**
 * Learns from examples how likely a text belongs to each label. Each piece of text has
 * a weight for each label, which moves wherever an example is judged wrongly (softmax
 * regression with AdaGrad).
 */
export function learn<Label extends string>(
	examples: { pieces: number[]; label: Label }[],
	rounds: number,
): (pieces: number[]) => Map<Label, number> {
	const labels = [...new Set(examples.map(({ label }) => label))];
	const width = labels.length;

	// What only one example has says nothing of others.
	const counts = new Uint32Array(PIECES);
	for (const { pieces } of examples) {
		for (const piece of pieces) counts[piece] = (counts[piece] ?? 0) + 1;
	}
	/** Where the weights of each piece begin. */
	const places = new Uint32Array(PIECES);
	let size = width;
	counts.forEach((count, piece) => {
		if (count < 2) return;
		places[piece] = size;
		size += width;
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

	const weights = new Float32Array(size);
	const moves = new Float32Array(weights.length).fill(1e-6);

	/** How likely each label is. */
	function judge(text: Uint32Array) {
		const likely = new Float64Array(width);
		for (const place of text) {
			for (let label = 0; label < width; label++) {
				likely[label] = (likely[label] ?? 0) + (weights[place + label] ?? 0);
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
		const likely = judge(text);
		for (let label = 0; label < width; label++) {
			const wanted = labels[label] === right ? 1 : 0;
			const error = ((likely[label] ?? 0) - wanted) / Math.sqrt(text.length);
			if (Math.abs(error) < 0.002) continue;
			for (const place of text) {
				const at = place + label;
				const moved = (moves[at] ?? 0) + error * error;
				moves[at] = moved;
				weights[at] = (weights[at] ?? 0) - (STEP * error) / Math.sqrt(moved);
			}
		}
	}

	const lessons = mix(
		examples.map(({ pieces, label }) => ({ text: placesOf(pieces), label })),
	);
	for (let round = 0; round < rounds; round++) {
		for (const { text, label } of lessons) correct(text, label);
	}

	return (pieces) => {
		const likely = judge(placesOf(pieces));
		return new Map(labels.map((label, at) => [label, likely[at] ?? 0]));
	};
}
