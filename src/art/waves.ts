import { seededDraws } from "#/lib/random";

interface WaveProperties {
	width: number;
	height: number;
	segmentCount: number;
	layerCount: number;
	variance: number;
	/** The same seed gives the same waves; none gives any. */
	seed: string;
}

type Knot = readonly [x: number, y: number];

/** Rows of knots from the top down, pushed about by the variance. */
function knotRows({
	width,
	height,
	segmentCount,
	layerCount,
	variance,
	seed,
}: WaveProperties): Knot[][] {
	const cellWidth = width / segmentCount;
	const cellHeight = height / layerCount;
	const jitterX = cellWidth * variance * 0.5;
	const jitterY = cellHeight * variance;
	const draw = seed ? seededDraws(seed) : Math.random;
	const rows: Knot[][] = [];
	// The steps are added up, so that the roundings of the sum decide the last row.
	for (let y = cellHeight; y < height; y += cellHeight) {
		const row: Knot[] = [[0, Math.floor(y)]];
		for (let x = cellWidth; x < width; x += cellWidth) {
			const forY = draw();
			const forX = draw();
			row.push([
				Math.floor(x - jitterX / 2 + forX * jitterX),
				Math.floor(y - jitterY / 2 + forY * jitterY),
			]);
		}
		row.push([width, Math.floor(y)]);
		rows.push(row);
	}
	return rows;
}

/** The control points of a smooth curve through the knots, for one coordinate. */
export function computeControlPoints(knots: readonly number[]): {
	p1: number[];
	p2: number[];
} {
	const n = knots.length - 1;
	const knot = (i: number) => knots[i] as number;
	const below = Array.from({ length: n }, (_, i) => (i === n - 1 ? 2 : 1));
	const diagonal = Array.from({ length: n }, (_, i): number =>
		i === 0 ? 2 : 4,
	);
	const right = Array.from({ length: n }, (_, i) =>
		i === 0 ? knot(0) + 2 * knot(1) : 4 * knot(i) + 2 * knot(i + 1),
	);
	diagonal[n - 1] = 7;
	right[n - 1] = 8 * knot(n - 1) + knot(n);

	for (let i = 1; i < n; i++) {
		const m = (below[i] as number) / (diagonal[i - 1] as number);
		diagonal[i] = (diagonal[i] as number) - m;
		right[i] = (right[i] as number) - m * (right[i - 1] as number);
	}
	const p1 = new Array<number>(n);
	for (let i = n - 1; i >= 0; i--) {
		const next = i === n - 1 ? 0 : (p1[i + 1] as number);
		p1[i] = ((right[i] as number) - next) / (diagonal[i] as number);
	}
	const p2 = p1.map((_, i) =>
		i < n - 1
			? 2 * knot(i + 1) - (p1[i + 1] as number)
			: (knot(n) + (p1[n - 1] as number)) / 2,
	);
	return { p1, p2 };
}

/** A row as a closed shape that reaches down to the lower edge. */
function wavePath(row: readonly Knot[], width: number, height: number) {
	const x = computeControlPoints(row.map((knot) => knot[0]));
	const y = computeControlPoints(row.map((knot) => knot[1]));
	const first = row[0] as Knot;
	const last = row[row.length - 1] as Knot;
	const points = (...list: (readonly (number | undefined)[])[]) =>
		list.map((point) => `${point.join(",")} `).join("");
	let path = `M ${points([0, height])}C ${points([0, height], first, first)}`;
	for (let i = 0; i < row.length - 1; i++) {
		path += `C ${points([x.p1[i], y.p1[i]], [x.p2[i], y.p2[i]], row[i + 1] as Knot)}`;
	}
	return `${path}C ${points(last, [width, height], [width, height])}Z`;
}

/** Layered waves as vector paths, the top row first. */
export function waveInit(properties: WaveProperties) {
	const { width, height } = properties;
	return {
		svg: {
			width,
			height,
			xmlns: "http://www.w3.org/2000/svg",
			path: knotRows(properties).map((row) => ({
				d: wavePath(row, width, height),
			})),
		},
	};
}
