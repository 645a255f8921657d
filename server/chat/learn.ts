import { PIECES } from "./pieces";

/** How far a first mistake moves a weight. */
const STEP = 1.5;

/** Neighbours are alike, and it must not learn them in a row: the same mixed order each time. */
const mix = <Item>(items: Item[]) =>
	items
		.map((item, at) => ({ item, rank: Math.imul(at, 0x9e3779b1) }))
		.sort((a, b) => a.rank - b.rank)
		.map(({ item }) => item);

/** The number of each piece that two examples share, or 0. What only one has says nothing of others. */
function numberShared(examples: { pieces: Uint32Array }[]) {
	const counts = new Uint8Array(PIECES);
	for (const { pieces } of examples) {
		for (const piece of pieces) {
			if (counts[piece] !== 2) counts[piece] = (counts[piece] ?? 0) + 1;
		}
	}
	const places = new Uint32Array(PIECES);
	let size = 1;
	counts.forEach((count, piece) => {
		if (count === 2) places[piece] = size++;
	});
	return { places, size };
}

/** Each shared piece of text has a place, and there a weight for each label. */
interface Learned<Label> {
	labels: Label[];
	places: Uint32Array;
	weights: Float32Array;
}

function judgeOf<Label>({ labels, places, weights }: Learned<Label>) {
	const width = labels.length;
	/** How likely each label is for the text that was judged last. */
	const likely = new Float64Array(width);

	/** The first place is in every text: it learns how common a label is. */
	function placesOf(pieces: Uint32Array) {
		const known = new Uint32Array(pieces.length + 1);
		let length = 1;
		for (let at = 0; at < pieces.length; at++) {
			const place = places[pieces[at] ?? 0] ?? 0;
			if (place > 0) known[length++] = place;
		}
		return known.subarray(0, length);
	}

	function judge(text: Uint32Array) {
		likely.fill(0);
		for (let n = 0; n < text.length; n++) {
			const at = (text[n] ?? 0) * width;
			for (let label = 0; label < width; label++) {
				likely[label] = (likely[label] ?? 0) + (weights[at + label] ?? 0);
			}
		}
		const scale = 1 / Math.sqrt(text.length);
		let sum = 0;
		for (let label = 0; label < width; label++) {
			const odds = Math.exp((likely[label] ?? 0) * scale);
			likely[label] = odds;
			sum += odds;
		}
		for (let label = 0; label < width; label++) {
			likely[label] = (likely[label] ?? 0) / sum;
		}
	}
	return { likely, placesOf, judge };
}

/**
 * Learns from examples how likely a text belongs to each label. The weights move by as
 * much as an example is judged wrongly, and less once a piece has moved often (softmax
 * regression with AdaGrad).
 */
export function learn<Label extends string>(
	examples: { pieces: Uint32Array; label: Label }[],
): Learned<Label> {
	const labels = [...new Set(examples.map(({ label }) => label))];
	const width = labels.length;
	const { places, size } = numberShared(examples);
	const weights = new Float32Array(size * width);
	const moves = new Float32Array(size).fill(1e-6);
	const learned = { labels, places, weights };
	const { likely, placesOf, judge } = judgeOf(learned);

	const errors = new Float64Array(width);
	function correct(text: Uint32Array, right: number) {
		judge(text);
		const scale = 1 / Math.sqrt(text.length);
		let size = 0;
		for (let label = 0; label < width; label++) {
			const error = ((likely[label] ?? 0) - (label === right ? 1 : 0)) * scale;
			errors[label] = error;
			size += error * error;
		}
		for (let n = 0; n < text.length; n++) {
			const place = text[n] ?? 0;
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

	for (const { pieces, label } of mix(examples)) {
		correct(placesOf(pieces), labels.indexOf(label));
	}

	return learned;
}

/** How likely each label is for a text. */
export function judgeBy<Label extends string>(learned: Learned<Label>) {
	const { likely, placesOf, judge } = judgeOf(learned);
	return (pieces: Uint32Array): Map<Label, number> => {
		judge(placesOf(pieces));
		return new Map(learned.labels.map((label, at) => [label, likely[at] ?? 0]));
	};
}
