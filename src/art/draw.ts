/**
 * The drawing kit behind every creature, plant, place and thing: closed smooth
 * outlines as plain numbers, so that a second pose is the same outline with
 * every point moved.
 */

/** One drawn element of layered vector art. */
export interface SpriteLayer {
	tagName: string;
	props: Record<string, string | number>;
	children?: SpriteLayer[];
}

/** x, y and roundness: 1 (or none) is smooth, 0 is a sharp corner. */
export type Point = readonly [x: number, y: number, roundness?: number];

/** Where a point of the drawing goes in the second pose. */
export type Motion = (x: number, y: number) => readonly [number, number];

export interface Shape {
	fill: string;
	opacity?: number;
	/** Each outline: a start point, then six numbers a curve. */
	outlines: readonly (readonly number[])[];
	/** What this shape does on top of the body's motion. */
	motion?: Motion;
	/** Stays where it is while the body moves. */
	held?: boolean;
}

/** The three colours of a creature that a vivid replaces. */
export const BODY = "black";
export const SHADE = "#3E3E60";
export const EYE = "white";

/** A closed smooth outline through the points. */
export function blob(points: readonly Point[], fill: string): Shape {
	const count = points.length;
	const at = (i: number) => points[(i + count) % count] as Point;
	const outline = [at(0)[0], at(0)[1]];
	for (let i = 0; i < count; i++) {
		const [before, from, to, after] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
		const out = (from[2] ?? 1) / 6;
		const into = (to[2] ?? 1) / 6;
		outline.push(
			from[0] + (to[0] - before[0]) * out,
			from[1] + (to[1] - before[1]) * out,
			to[0] - (after[0] - from[0]) * into,
			to[1] - (after[1] - from[1]) * into,
			to[0],
			to[1],
		);
	}
	return { fill, outlines: [outline] };
}

/** The right half of an outline, top to bottom, completed by its mirror image. */
export function mirrored(half: readonly Point[], axis = 100): Point[] {
	const left = half.map(([x, y, r]): Point => [2 * axis - x, y, r ?? 1]);
	return [...half, ...left.reverse()];
}

/** Four curves around the origin. */
const UNIT_CIRCLE = ((k) => [
	...[1, 0, 1, k, k, 1, 0, 1],
	...[-k, 1, -1, k, -1, 0],
	...[-1, -k, -k, -1, 0, -1],
	...[k, -1, 1, -k, 1, 0],
])(0.5523);

/** An ellipse, turned clockwise by `tilt` degrees. */
export function ellipse(
	cx: number,
	cy: number,
	rx: number,
	ry: number,
	fill: string,
	tilt = 0,
): Shape {
	const upright = (x: number, y: number) => [cx + x * rx, cy + y * ry] as const;
	const outline = movedOutline(UNIT_CIRCLE, upright);
	return {
		fill,
		outlines: [tilt ? movedOutline(outline, rotate(tilt, cx, cy)) : outline],
	};
}

/** An ellipse with a hole: halos, rims, bangles. */
export function ring(
	cx: number,
	cy: number,
	rx: number,
	ry: number,
	width: number,
	fill: string,
	tilt = 0,
): Shape {
	// Mirrored, the inner outline runs the other way round and cuts the hole.
	const hole = ellipse(0, 0, rx - width, ry - width, fill);
	const into = chain((x, y) => [cx - x, cy + y], rotate(tilt, cx, cy));
	return join(ellipse(cx, cy, rx, ry, fill, tilt), placed(hole, into));
}

/** A drawn line as a shape: as thick as `width` at its start and `endWidth` at its end. */
export function stroke(
	points: readonly Point[],
	width: number,
	fill: string,
	endWidth = width,
): Shape {
	const last = points.length - 1;
	const left: Point[] = [];
	const right: Point[] = [];
	points.forEach(([x, y], i) => {
		const a = points[Math.max(i - 1, 0)] as Point;
		const b = points[Math.min(i + 1, last)] as Point;
		const length = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
		const half = (width + ((endWidth - width) * i) / last) / 2;
		const nx = (-(b[1] - a[1]) / length) * half;
		const ny = ((b[0] - a[0]) / length) * half;
		left.push([x + nx, y + ny]);
		right.unshift([x - nx, y - ny]);
	});
	return blob([...left, ...right], fill);
}

/** A straight bar with square ends: strings, planks, legs of insects. */
export function bar(
	[x1, y1]: readonly [number, number],
	[x2, y2]: readonly [number, number],
	width: number,
	fill: string,
	endWidth = width,
): Shape {
	const length = Math.hypot(x2 - x1, y2 - y1) || 1;
	const nx = (y1 - y2) / length / 2;
	const ny = (x2 - x1) / length / 2;
	return blob(
		[
			[x1 + nx * width, y1 + ny * width, 0],
			[x2 + nx * endWidth, y2 + ny * endWidth, 0],
			[x2 - nx * endWidth, y2 - ny * endWidth, 0],
			[x1 - nx * width, y1 - ny * width, 0],
		],
		fill,
	);
}

/** An upright box from its upper left corner: bricks, books, towers. */
export const box = (
	x: number,
	y: number,
	width: number,
	height: number,
	fill: string,
): Shape => bar([x, y + height / 2], [x + width, y + height / 2], height, fill);

/** Shapes of one colour as a single layer: fewer layers move faster. */
export function join(...shapes: readonly Shape[]): Shape {
	const [first] = shapes;
	if (!first) throw new Error("nothing to join");
	return { ...first, outlines: shapes.flatMap((shape) => shape.outlines) };
}

/** Clockwise, so that no overlap with another outline becomes a hole. */
const clockwise = (outline: readonly number[]) => {
	const at = (i: number) => outline[i] as number;
	let area = 0;
	for (let i = 0; i + 3 < outline.length; i += 2) {
		area += at(i) * at(i + 3) - at(i + 2) * at(i + 1);
	}
	if (area >= 0) return outline;
	const turned: number[] = [];
	for (let i = outline.length - 2; i >= 0; i -= 2) {
		turned.push(at(i), at(i + 1));
	}
	return turned;
};

/** Like `join`, for shapes that overlap: mirrored outlines would cut holes into each other. */
export function solid(...shapes: readonly Shape[]): Shape {
	const joined = join(...shapes);
	return { ...joined, outlines: joined.outlines.map(clockwise) };
}

const movedOutline = (outline: readonly number[], motion: Motion) => {
	const moved: number[] = [];
	for (let i = 0; i < outline.length; i += 2) {
		const [x, y] = motion(outline[i] as number, outline[i + 1] as number);
		moved.push(x, y);
	}
	return moved;
};

/** The same shape somewhere else: turned, grown, moved. */
export function placed(shape: Shape, motion: Motion): Shape {
	return {
		...shape,
		outlines: shape.outlines.map((outline) => movedOutline(outline, motion)),
	};
}

/** The shape and its mirror image, as one layer. */
export function twin(shape: Shape, axis = 100): Shape {
	return join(
		shape,
		placed(shape, (x, y) => [2 * axis - x, y]),
	);
}

interface EyeOptions {
	/** Where the pupil sits, seen from the eye's middle: it carries the mood. */
	look?: readonly [number, number];
	pupil?: number;
	/** Both eyes, mirrored at the middle of the picture (or at this x). */
	twin?: boolean | number;
	tilt?: number;
}

/** White, pupil and glint: three layers for one eye or a pair. */
export function eye(
	x: number,
	y: number,
	rx: number,
	ry: number,
	{ look = [0, 0], pupil = rx * 0.42, twin: both, tilt = 0 }: EyeOptions = {},
): Shape[] {
	const px = x + look[0];
	const py = y + look[1];
	const parts = [
		ellipse(x, y, rx, ry, EYE, tilt),
		ellipse(px, py, pupil, pupil * 1.25, BODY),
		ellipse(
			px - pupil * 0.35,
			py - pupil * 0.45,
			pupil * 0.38,
			pupil * 0.42,
			EYE,
		),
	];
	if (!both) return parts;
	return parts.map((part) => twin(part, both === true ? 100 : both));
}

/**
 * Covers part of an eye: `closed` 0 is open, 1 is shut. The lid comes from
 * above; a `tilt` makes it a frown (the inner end low) or a plea, 180 a cheek.
 */
export function lid(
	x: number,
	y: number,
	rx: number,
	ry: number,
	closed: number,
	{
		tilt = 0,
		fill = BODY,
		twin: both,
	}: { tilt?: number; fill?: string; twin?: boolean | number } = {},
): Shape {
	const turn = (tilt * Math.PI) / 180;
	const middle = Math.atan2(-Math.cos(turn) * ry, Math.sin(turn) * rx);
	const reach = Math.acos(1 - 2 * closed);
	const step = reach / 2;
	const k = (4 / 3) * Math.tan(step / 4);
	// A hair larger than the eye, so that no white shines through at the rim.
	const [a, b] = [rx + 0.8, ry + 0.8];
	const on = (t: number, along = 0) => [
		x + a * (Math.cos(t) - along * Math.sin(t)),
		y + b * (Math.sin(t) + along * Math.cos(t)),
	];
	const start = on(middle - reach);
	const outline = [...start];
	for (let i = 0; i < 4; i++) {
		const t = middle - reach + i * step;
		outline.push(...on(t, k), ...on(t + step, -k), ...on(t + step));
	}
	outline.push(...outline.slice(-2), ...start, ...start);
	const shape = { fill, outlines: [outline] };
	return both ? twin(shape, both === true ? 100 : both) : shape;
}

/** A curved sliver: a smile with a positive bend, a frown or a happily closed eye with a negative one. */
export function crescent(
	x: number,
	y: number,
	half: number,
	bend: number,
	fill: string,
	thickness = Math.abs(bend) * 0.5,
): Shape {
	return blob(
		[
			[x - half, y, 0.2],
			[x, y + bend],
			[x + half, y, 0.2],
			[x, y + bend - Math.sign(bend) * thickness],
		],
		fill,
	);
}

/** A bent line, round all the way: eyes shut in sleep (a positive bend) or in bliss (a negative one). */
export function arc(
	x: number,
	y: number,
	half: number,
	bend: number,
	width: number,
	fill: string,
): Shape {
	const at = (along: number): Point => [
		x + half * along,
		y + bend * (1 - along * along),
	];
	return stroke([-1, -0.6, 0, 0.6, 1].map(at), width, fill);
}

/** Groups of the same parts, several faces say, as one layer a part. */
export function together(...groups: readonly Shape[][]): Shape[] {
	return (groups[0] ?? []).map((_, i) =>
		join(...groups.flatMap((group) => group[i] ?? [])),
	);
}

/** These shapes do something of their own on top of the body's motion: ears lag, tails wag. */
export function moving(motion: Motion, ...shapes: readonly Shape[]): Shape[] {
	return shapes.map((shape) => ({ ...shape, motion }));
}

/** These shapes hold still while the body moves. */
export function holding(...shapes: readonly Shape[]): Shape[] {
	return shapes.map((shape) => ({ ...shape, held: true }));
}

export const still: Motion = (x, y) => [x, y];

/** Grows or shrinks around a point; by default a squash onto the ground. */
export const squash =
	(sx: number, sy: number, cx = 100, cy = 176): Motion =>
	(x, y) => [cx + (x - cx) * sx, cy + (y - cy) * sy];

/** Shapes at another size, with whatever they do of their own; they stand on the same ground. */
export function scaled(
	shapes: readonly Shape[],
	size: number,
	cx = 100,
	cy = 176,
): Shape[] {
	const there = squash(size, size, cx, cy);
	const back = squash(1 / size, 1 / size, cx, cy);
	return shapes.map((shape) => {
		const own = shape.motion;
		return {
			...placed(shape, there),
			...(own && { motion: chain(back, own, there) }),
		};
	});
}

export const shift =
	(dx: number, dy: number): Motion =>
	(x, y) => [x + dx, y + dy];

/** Turns clockwise by degrees around a point. */
export const rotate = (degrees: number, cx = 100, cy = 176): Motion => {
	const angle = (degrees * Math.PI) / 180;
	const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
	return (x, y) => [
		cx + (x - cx) * cos - (y - cy) * sin,
		cy + (x - cx) * sin + (y - cy) * cos,
	];
};

/** Leans sideways, the more the higher: the ground line stays put. */
export const sway =
	(dx: number, height = 140, ground = 176): Motion =>
	(x, y) => [x + dx * ((ground - y) / height) ** 2 * Math.sign(ground - y), y];

/** A ripple running through the height of the drawing. */
export const ripple =
	(dx: number, wavelength = 60, phase = 0): Motion =>
	(x, y) => [x + dx * Math.sin(((y + phase) / wavelength) * 2 * Math.PI), y];

/** The right half does this, the left half its mirror image: wings, arms, claws. */
export const paired =
	(motion: Motion, axis = 100): Motion =>
	(x, y) => {
		if (x >= axis) return motion(x, y);
		const [mx, my] = motion(2 * axis - x, y);
		return [2 * axis - mx, my];
	};

/** One motion after the other. */
export const chain =
	(...motions: readonly Motion[]): Motion =>
	(x, y) =>
		motions.reduce<readonly [number, number]>(
			([px, py], motion) => motion(px, py),
			[x, y],
		);

const rounded = (n: number) => Math.round(n * 10) / 10;

const pathText = (outline: readonly number[]) => {
	let text = "";
	for (let i = 0; i < outline.length; i++) {
		// The start point, then a curve every six numbers.
		const sign = i === 0 ? "M" : i % 6 === 2 ? "C" : " ";
		text += sign + rounded(outline[i] as number);
	}
	return `${text}Z`;
};

/** The shapes as layers, at rest or in the pose that the motion leads to. */
export function toLayers(
	shapes: readonly Shape[],
	motion?: Motion,
): SpriteLayer[] {
	return shapes.map((shape) => {
		const own = shape.motion;
		const move = (outline: readonly number[]) => {
			if (!motion || shape.held) return outline;
			return movedOutline(outline, own ? chain(own, motion) : motion);
		};
		const props: SpriteLayer["props"] = {
			d: shape.outlines.map((outline) => pathText(move(outline))).join(""),
			fill: shape.fill,
		};
		if (shape.opacity !== undefined) props.fillOpacity = shape.opacity;
		return { tagName: "path", props };
	});
}
