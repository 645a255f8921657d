type Draw = () => number;

/**
 * A generator of draws from 0 (inclusive) to 1 (exclusive) that a text starts:
 * the text is hashed to 128 bits (cyrb128), which are the state of sfc32.
 * Stored pets, plants and eggs are re-rolled from their seeds, so not one draw
 * of it may ever change.
 */
export function seededDraws(seed: string): Draw {
	let a = 1779033703;
	let b = 3144134277;
	let c = 1013904242;
	let d = 2773480762;
	for (let i = 0; i < seed.length; i++) {
		const code = seed.charCodeAt(i);
		a = b ^ Math.imul(a ^ code, 597399067);
		b = c ^ Math.imul(b ^ code, 2869860233);
		c = d ^ Math.imul(c ^ code, 951274213);
		d = a ^ Math.imul(d ^ code, 2716044179);
	}
	a = Math.imul(c ^ (a >>> 18), 597399067);
	b = Math.imul(d ^ (b >>> 22), 2869860233);
	c = Math.imul(a ^ (c >>> 17), 951274213);
	d = Math.imul(b ^ (d >>> 19), 2716044179);
	a ^= b ^ c ^ d;
	b ^= a;
	c ^= a;
	d ^= a;

	function draw(): number {
		const sum = (((a + b) | 0) + d) | 0;
		d = (d + 1) | 0;
		a = b ^ (b >>> 9);
		b = (c + (c << 3)) | 0;
		c = ((c << 21) | (c >>> 11)) + sum;
		c |= 0;
		return (sum >>> 0) / 2 ** 32;
	}
	// The first draws still resemble the hash; most callers take only one.
	for (let i = 0; i < 15; i++) draw();
	return draw;
}

/** Each call starts its own generator, so the same seed gives the same result. An empty seed is none. */
function drawsOf(seed?: string): Draw {
	return seed ? seededDraws(seed) : Math.random;
}

export function choose<T>(list: readonly T[], seed?: string): T | undefined {
	return list[Math.floor(drawsOf(seed)() * list.length)];
}

/** A whole number, both bounds included. */
export function randInt(min: number, max: number, seed?: string): number {
	return Math.floor(drawsOf(seed)() * (max - min + 1)) + min;
}

function drawAboveZero(draw: Draw): number {
	let value = draw();
	while (value === 0) value = draw();
	return value;
}

/** Mean 0.5, standard deviation 0.1, from 0 to 1: what falls outside is drawn again. */
function drawBell(draw: Draw): number {
	const u1 = drawAboveZero(draw);
	const u2 = drawAboveZero(draw);
	const normal = Math.sqrt(-2 * Math.log(u1)) * Math.cos(2 * Math.PI * u2);
	const value = normal / 10 + 0.5;
	return value >= 0 && value < 1 ? value : drawBell(draw);
}

/** A whole number between the bounds, most often near their middle. */
export function randIntGauss(min: number, max: number, seed?: string): number {
	return Math.floor(drawBell(drawsOf(seed)) * (max - min + 1)) + min;
}

export function rollChance(probability: number, seed?: string): boolean {
	return drawsOf(seed)() < probability;
}

/** Shuffles in place. */
export function shuffleArray<T>(list: T[], seed?: string): void {
	const draw = drawsOf(seed);
	for (let i = list.length - 1; i > 0; i--) {
		const j = Math.floor(draw() * (i + 1));
		[list[i], list[j]] = [list[j] as T, list[i] as T];
	}
}

interface WeightedEntry<T> {
	/** A share relative to the other entries. */
	weight: number;
	value: T;
}

/** Nothing when the list is empty. */
export function weightedPick<T>(
	entries: readonly WeightedEntry<T>[],
	seed?: string,
): T | undefined {
	const draw = drawsOf(seed)();
	const total = entries.reduce((sum, { weight }) => sum + weight, 0);
	let reached = 0;
	return entries.find(({ weight }) => {
		reached += weight / total;
		return reached >= draw;
	})?.value;
}

/** One of the values, by the weight at its place; the first when no weight is positive. */
export function rollWeighted<T>(
	weights: readonly number[],
	values: readonly T[],
): T {
	const place = weightedPick(
		weights.map((weight, value) => ({ weight, value })),
	);
	return values[place ?? 0] as T;
}

/** The entry into whose share a draw falls. Unlike `weightedPick`, never one without weight. */
export function pickByShare<T>(
	entries: readonly WeightedEntry<T>[],
	seed?: string,
): T | undefined {
	const draw = drawsOf(seed)();
	const total = entries.reduce((sum, { weight }) => sum + weight, 0);
	let reached = 0;
	return entries.find(({ weight }) => {
		reached += weight;
		return draw < reached / total;
	})?.value;
}
