/**
 * The motions that moves are made of. A brush takes `u`, how far its own
 * stroke has come, and draws nothing before 0 or after 1.
 */
import {
	at,
	box,
	disc,
	during,
	easeOut,
	fill,
	inside,
	lerp,
	line,
	oval,
	type Point,
	pop,
	running,
	smooth,
	starred,
	swarm,
	swell,
	TAU,
	through,
	times,
} from "./kit";
import { droplet, glint } from "./props";
import type { Tones } from "./tones";

/** A way through the picture, from 0 to 1. */
type Way = (s: number) => Point;

export const lob =
	(x0: number, y0: number, x1: number, y1: number, height = 0): Way =>
	(s) => [lerp(x0, x1, s), lerp(y0, y1, s) - 4 * height * s * (1 - s)];

export const wavy =
	(way: Way, size: number, waves: number, phase = 0): Way =>
	(s) => {
		const [x, y] = way(s);
		const across = (headingOn(way, s) * Math.PI) / 180;
		const off = size * Math.sin((s * waves - phase) * TAU) * during(s, 0, 0.15);
		return [x - Math.sin(across) * off, y + Math.cos(across) * off];
	};

/** Around x, y from one radius to another, in turns. `lift` makes it a helix. */
export const coil =
	(
		x: number,
		y: number,
		r0: number,
		r1: number,
		from: number,
		turns: number,
		squash = 1,
		lift = 0,
	): Way =>
	(s) => {
		const angle = (from + s * turns) * TAU;
		const r = lerp(r0, r1, s);
		return [
			x + r * Math.cos(angle),
			y + r * squash * Math.sin(angle) - lift * s,
		];
	};

function headingOn(way: Way, s: number) {
	const [x0, y0] = way(s - 0.004);
	const [x1, y1] = way(s + 0.004);
	return (Math.atan2(y1 - y0, x1 - x0) * 180) / Math.PI;
}

/** A piece on its way: point first, or tumbling by `spin` degrees. */
export const fly = (
	u: number,
	way: Way,
	piece: string,
	size: number,
	spin?: number,
) =>
	running(u)
		? at(
				...way(u),
				piece,
				size * easeOut(during(u, 0, 0.14)),
				spin === undefined ? headingOn(way, u) : spin * u,
			)
		: "";

/** A band along a stretch of a way, in all four tones. */
function ribbon(
	way: Way,
	from: number,
	to: number,
	half: (along: number) => number,
	c: Tones,
	bands = [1, 0.78, 0.48, 0.2],
) {
	if (to - from < 0.004) return "";
	const STEPS = 56;
	const spine = Array.from({ length: STEPS + 1 }, (_, i) => {
		const s = lerp(from, to, i / STEPS);
		return {
			on: way(s),
			across: (headingOn(way, s) * Math.PI) / 180,
			r: half(i / STEPS),
		};
	});
	const edge = (share: number) =>
		spine.map(
			({ on: [x, y], across, r }): Point => [
				x - Math.sin(across) * r * share,
				y + Math.cos(across) * r * share,
			],
		);
	return bands
		.map((share, band) =>
			fill(
				`${through([...edge(share), ...edge(-share).reverse()])}Z`,
				c[band] as string,
			),
		)
		.join("");
}

/** A tapered stroke whose head runs along the way, and whose tail catches up. */
export const streak = (u: number, way: Way, width: number, c: Tones) =>
	running(u)
		? ribbon(
				way,
				smooth(during(u, 0.3, 1)),
				easeOut(during(u, 0, 0.55), 2),
				(s) => width * Math.abs(swell(s ** 1.6)) ** 0.8 * (1 - u ** 4),
				c,
			)
		: "";

export const slash = (
	u: number,
	x: number,
	y: number,
	length: number,
	degrees: number,
	c: Tones,
	width = 5,
	bend = 0.16,
) =>
	at(
		x,
		y,
		streak(
			u,
			lob(
				-length / 2,
				length * bend * 0.7,
				length / 2,
				length * bend * 0.7,
				length * bend,
			),
			width,
			c,
		),
		1,
		degrees,
	);

/** A piece with a tail. */
export function comet(
	u: number,
	way: Way,
	width: number,
	c: Tones,
	head: string,
	size: number,
	spin?: number,
) {
	if (!running(u)) return "";
	return (
		ribbon(
			way,
			Math.max(0, u - 0.4),
			u,
			(s) =>
				width * s * during(u, 0, 0.14) * (1 + 0.14 * Math.sin(s * 16 + u * 40)),
			c,
		) + fly(u, way, head, size, spin)
	);
}

/** It shoots out, throbs and thins away. */
export function beam(u: number, way: Way, width: number, c: Tones) {
	if (!running(u)) return "";
	const girth =
		width * during(u, -0.05, 0.12) * (1 - during(u, 0.68, 1) ** 1.5);
	const reach = during(u, 0, 0.16);
	const ball = (s: number, r: number) =>
		c
			.map((colour, band) => disc(...way(s), r * (1 - band * 0.2), colour))
			.join("");
	return (
		ribbon(
			way,
			0,
			reach,
			(s) => girth * (0.7 + 0.3 * s) * (1 + 0.13 * Math.sin(s * 24 - u * 50)),
			c,
		) +
		ball(0, girth * 1.1) +
		ball(reach, girth * (1.45 + 0.15 * Math.sin(u * 60)))
	);
}

/** A stem grown to `grown`, with leaves or thorns along it. */
export function vine(
	grown: number,
	way: Way,
	width: number,
	c: Tones,
	piece = "",
	count = 6,
	size = 0.3,
) {
	const pieces = times(count, (i) => {
		const s = (i + 0.7) / (count + 0.4);
		return at(
			...way(s),
			at(14, 0, piece),
			size * during(grown, s, s + 0.08),
			headingOn(way, s) + (i % 2 ? 58 : -58),
		);
	});
	return (
		pieces +
		ribbon(
			way,
			0,
			grown,
			(s) => width * Math.sqrt(1.001 - s ** 3) * during(s, -0.01, 0.03),
			c,
			[1, 0.68, 0.2],
		)
	);
}

/** The bright moment of a blow: a star that bursts and hollows. */
export function impact(
	u: number,
	x: number,
	y: number,
	r: number,
	c: Tones,
	points = 9,
) {
	if (!running(u)) return "";
	const size = r * (0.45 + 0.55 * easeOut(during(u, 0, 0.45)));
	const hollow = during(u, 0.42, 0.85);
	const waist = points > 4 ? 0.48 : 0.24;
	const hole =
		hollow > 0
			? starred(points, size * hollow * 1.02, size * hollow * waist, 0.35)
			: "";
	const star = c.map((colour, band) => {
		const share = 1 - band * 0.17;
		return share > hollow * 1.02 + 0.02
			? `<path fill-rule="evenodd" fill="${colour}" d="${starred(points, size * share, size * share * waist, 0.35)}${hole}"/>`
			: "";
	});
	const rays = times(points, (i) =>
		at(
			0,
			0,
			line(
				`M0 ${-r * lerp(0.55, 1.12, u)}V${-r * lerp(0.7, 1.14, easeOut(u))}`,
				c[2],
				r * 0.07 * (1 - u * u),
			),
			1,
			((i + 0.5) * 360) / points,
		),
	);
	return at(x, y, rays + star.join(""), 1, x * 7 + y);
}

export function ring(
	u: number,
	x: number,
	y: number,
	r: number,
	c: Tones,
	squash = 1,
	degrees = 0,
) {
	if (!running(u)) return "";
	const size = r * (0.15 + 0.85 * easeOut(u, 2));
	const d = oval(0, 0, size, size * squash);
	const width = Math.min(6, r * 0.17) * (1 - u);
	return at(
		x,
		y,
		line(d, c[1], width) + line(d, c[3], width * 0.42),
		1,
		degrees,
	);
}

/** Pieces thrown out of a point, into a fan of `fan` degrees around `heading`. */
export const spray = (
	u: number,
	x: number,
	y: number,
	r: number,
	piece: string,
	count: number,
	size: number,
	{ heading = -90, fan = 360, fall = 0, spin = 0 } = {},
) =>
	running(u)
		? swarm(`spray ${x} ${r}`, count, (between, i) => {
				const degrees = heading + fan * ((i + between(0.2, 0.8)) / count - 0.5);
				const far = r * between(0.55, 1) * (0.12 + 0.88 * easeOut(u, 2.4));
				const angle = (degrees * Math.PI) / 180;
				return at(
					x + far * Math.cos(angle),
					y + far * Math.sin(angle) + fall * u * u,
					piece,
					size * between(0.65, 1.15) * (1 - u ** 3),
					degrees + spin * u * between(-1, 1),
				);
			})
		: "";

/** Pieces drawn into a point: the breath before a move. */
export const gather = (
	u: number,
	x: number,
	y: number,
	r: number,
	piece: string,
	count: number,
	size: number,
) =>
	swarm(`gather ${x}`, count, (between, i) => {
		const born = between(0, 0.45);
		const age = during(u, born, born + 0.55);
		return fly(
			age ** 1.6,
			coil(x, y, r * between(0.8, 1), 2, i * 0.382, 0.12),
			piece,
			size * between(0.7, 1.1) * (1 - age ** 4 / 2),
		);
	});

/** Pieces that set out one after another from a line, and travel by dx, dy. */
export const drift = (
	u: number,
	x: number,
	y: number,
	width: number,
	dx: number,
	dy: number,
	piece: string,
	count: number,
	size: number,
	{ spin = 0, life = 0.45 } = {},
) =>
	swarm(`drift ${x} ${dy}`, count, (between, i) => {
		const born = ((i + between(0, 1)) / count) * (1 - life);
		const age = during(u, born, born + life);
		const far = age * between(0.8, 1);
		return at(
			x + width * (((i * 0.618 + 0.2) % 1) - 0.5) + dx * far,
			y + dy * far,
			piece,
			size * between(0.7, 1.1) * pop(age, 0.2, 0.3),
			spin * (age + between(-1, 1)),
		);
	});

export const twinkle = (
	u: number,
	x: number,
	y: number,
	r: number,
	c: Tones,
	count = 6,
	size = 0.3,
) =>
	swarm(`twinkle ${x}`, count, (between, i) => {
		const born = (i / count) * 0.55;
		const far = count > 1 ? r * between(0.5, 1) : 0;
		return at(
			x + far * Math.cos(i * 2.4 - 1),
			y + far * Math.sin(i * 2.4 - 1),
			glint(c),
			size * between(0.7, 1.1) * swell(during(u, born, born + 0.45)),
		);
	});

/** Pieces on a circle; those in front are larger. */
export const orbit = (
	turn: number,
	x: number,
	y: number,
	r: number,
	squash: number,
	piece: string,
	count: number,
	size: number,
	upright = false,
) =>
	times(count, (i) => {
		const angle = (turn + i / count) * TAU;
		return at(
			x + r * Math.cos(angle),
			y + r * squash * Math.sin(angle),
			piece,
			size * (1 + 0.3 * (1 - squash) * Math.sin(angle)),
			upright ? 0 : (angle * 180) / Math.PI + 90,
		);
	});

type Ball = readonly [x: number, y: number, r: number];

/** Balls run together into one cloud, lit from above or glowing from within. */
const billow = (balls: Ball[], c: Tones, glowing: boolean) =>
	(glowing ? [1, 0.86, 0.62, 0.34] : [1, 0.9, 0.58])
		.map((share, band) =>
			balls
				.map(([x, y, r]) =>
					disc(
						x - (glowing ? 0 : r * (1 - share) * 0.4),
						y - (glowing ? 0 : r * (1 - share) * 0.6),
						r * share,
						c[band] as string,
					),
				)
				.join(""),
		)
		.join("");

function burstOf(
	u: number,
	x: number,
	y: number,
	r: number,
	squash: number,
): Ball[] {
	if (!running(u)) return [];
	return Array.from({ length: 13 }, (_, i) => {
		const out = Math.sqrt(i / 12);
		const far = r * 0.74 * out * (easeOut(u, 4) * 0.8 + u * 0.25);
		const size =
			r *
			(0.42 - 0.16 * out) *
			easeOut(during(u, -0.03, 0.2)) *
			(1 - smooth(during(u, 0.25, 0.7 + 0.3 * ((i * 0.618) % 1))));
		return [
			x + far * Math.cos(i * 2.4 + x),
			y + far * squash * Math.sin(i * 2.4 + x) - r * 0.2 * u * u,
			size * (0.5 + squash / 2),
		];
	});
}

export const dust = (
	u: number,
	x: number,
	y: number,
	r: number,
	c: Tones,
	squash = 0.25,
) => billow(burstOf(u, x, y, r, squash), c, false);

/** A ball of fire that swells, and burns out from within. */
export function blast(u: number, x: number, y: number, r: number, c: Tones) {
	if (!running(u)) return "";
	const size = r * (0.78 * easeOut(during(u, -0.03, 0.35)) + 0.22 * u);
	const hollow = smooth(during(u, 0.32, 0.95));
	// Each band has tongues of its own, which curl as the ball grows.
	const ball = c
		.map((colour, band) => {
			const tongues = times(11, (i) => {
				const reach = 0.82 + 0.18 * Math.sin(i * 2.4 + band * 2 + u * 6);
				return at(
					0,
					0,
					fill("M-.3-.3C-.42-.66-.06-.7.1-1.12.16-.84.44-.62.3-.3Z", colour),
					reach,
					(i * 360) / 11,
				);
			});
			return at(
				0,
				0,
				disc(0, 0, 0.6, colour) + tongues,
				size * (1 - band * 0.19),
				band * 9 + u * 24,
			);
		})
		.join("");
	const hole = oval(0, size * 0.2 * (1 - hollow), size * 1.15 * hollow);
	return (
		at(
			x,
			y,
			hollow > 0
				? inside(box(-2 * r, -2 * r, 4 * r, 4 * r) + hole, ball)
				: ball,
		) +
		impact(u * 3, x, y, r, c) +
		spray(u, x, y, r * 1.2, glint(c), 9, 0.2)
	);
}

/** A breath that widens along its way. */
export const plume = (
	u: number,
	way: Way,
	r: number,
	c: Tones,
	glowing = true,
) =>
	billow(
		Array.from({ length: 46 }, (_, i): Ball => {
			const born = (i / 46) * 0.64;
			const age = during(u, born, born + 0.36);
			const [x, y] = way(easeOut(age, 1.3));
			const size = running(age)
				? r * (0.18 + 0.82 * age) * (1 - during(age, 0.8, 1) ** 2)
				: 0;
			return [
				x,
				y + Math.sin(i * 2.4) * r * 0.75 * age - r * 0.5 * age ** 6,
				size * (0.8 + 0.2 * Math.cos(i * 1.7)),
			];
		}),
		c,
		glowing,
	);

function tongue(t: number, seed: number) {
	const [a, b, c] = [0, 2, 4].map((shift) =>
		Math.sin(t * 34 + seed * 2.3 + shift),
	) as [number, number, number];
	return `M0 0C-15 0-16-13${-11 + b * 2 - 1e-3} ${-24 + c * 3}Q-8-19-6-18C-8-28 ${a * 2} -31 ${a * 5} ${-41 + b * 3}C${7 + a * 3} -32 7-26 7-21Q10-23 ${11 + c * 2} ${-27 + a * 3}C17-13 14 0 0 0Z`;
}

const BANDS = [1, 0.82, 0.58, 0.33];

/** One flickering flame that stands on 0,0 and is 40 high. */
export const flame = (t: number, c: Tones) =>
	BANDS.map((share, band) =>
		at(0, -band * 0.9, fill(tongue(t, band * 0.3), c[band] as string), share),
	).join("");

/** A row of flames that catches and dies, tallest in the middle. */
export function blaze(
	u: number,
	x: number,
	y: number,
	width: number,
	height: number,
	c: Tones,
	count = 5,
) {
	if (!running(u)) return "";
	return BANDS.map((share, band) =>
		times(count, (i) => {
			const side = count > 1 ? (i / (count - 1)) * 2 - 1 : 0;
			const late = Math.abs(side) * 0.12;
			const size =
				(height / 50) *
				(1 - 0.42 * Math.abs(side)) *
				pop(during(u, late, 1 - late), 0.25, 0.35);
			return at(
				x + (side * width) / 2,
				y - band * size,
				fill(tongue(u, i + band * 0.3), c[band] as string),
				size * share,
				side * 10,
				1.25,
			);
		}),
	).join("");
}

/** Pieces that shoot out of the ground one after another, from x0 to x1, each larger. */
export const erupt = (
	u: number,
	x0: number,
	x1: number,
	y: number,
	piece: string,
	count: number,
	small: number,
	large: number,
	lean = 0,
) =>
	times(count, (i) => {
		const s = i / (count - 1);
		return at(
			lerp(x0, x1, s),
			y + (i % 2) * 2,
			piece,
			lerp(small, large, s * s) *
				pop(during(u, s * 0.42, 0.72 + s * 0.28), 0.16, 0.25),
			lean + Math.sin(i * 2.4) * 9,
		);
	});

/** Pieces that stand in a fan around a point. */
export const bristle = (
	u: number,
	x: number,
	y: number,
	r: number,
	fan: number,
	piece: string,
	count: number,
	size: number,
) =>
	times(count, (i) => {
		const side = i / (count - 1) - 0.5;
		return at(
			x,
			y,
			at(
				0,
				-r,
				piece,
				size * (i % 2 ? 0.75 : 1) * pop(during(u, Math.abs(side) * 0.3, 1)),
			),
			1,
			side * fan,
		);
	});

export function tornado(
	u: number,
	x: number,
	y: number,
	width: number,
	height: number,
	c: Tones,
) {
	if (!running(u)) return "";
	return times(8, (i) => {
		const up = i / 7;
		const size = pop(during(u, up * 0.16, 0.86 + up * 0.14), 0.2, 0.25);
		const r = width * (0.2 + 0.8 * up ** 1.3) * size;
		const way = coil(
			x + Math.sin(u * 14 + up * 4) * 5 * (1 - up / 2),
			y - up * height,
			r,
			r,
			-u * 7 + i * 0.37,
			0.86,
			0.26,
		);
		return size > 0.05
			? ribbon(
					way,
					0,
					1,
					(s) => (2.6 + up * 2.2) * size * Math.abs(swell(s)) ** 0.7,
					c,
				)
			: "";
	});
}

export function whirl(
	u: number,
	x: number,
	y: number,
	r: number,
	c: Tones,
	arms = 4,
	squash = 1,
) {
	if (!running(u)) return "";
	const size = r * pop(u, 0.3, 0.3);
	return times(arms, (i) =>
		ribbon(
			coil(x, y, size, size * 0.06, u * 2.4 + i / arms, 0.8, squash),
			0,
			1,
			(s) => size * 0.13 * Math.abs(swell(s)),
			c,
		),
	);
}

/** Power that rises from a ring on the ground. */
export const aura = (u: number, c: Tones, x = 50, y = 82) =>
	ring(during(u, 0, 0.5), x, y, 42, c, 0.24) +
	ring(during(u, 0.3, 0.8), x, y, 42, c, 0.24) +
	times(8, (i) => {
		const across = x + (((i * 0.618 + 0.1) % 1) - 0.5) * 74;
		return streak(
			during(u, i * 0.07, i * 0.07 + 0.48),
			lob(across, y, across, y - 52 - (i % 3) * 9),
			1.7,
			c,
		);
	});

export const splash = (u: number, x: number, y: number, r: number, c: Tones) =>
	ring(u, x, y, r, c, 0.25) +
	times(6, (i) => {
		const side = (i - 2.5) / 2.5;
		return streak(
			u,
			lob(
				x + side * 4,
				y,
				x + side * r * 0.9,
				y - r * (1.15 - 0.75 * Math.abs(side)),
				r * 0.24 * Math.abs(side),
			),
			r * 0.1,
			c,
		);
	}) +
	spray(u, x, y - r * 0.2, r * 1.1, at(0, 0, droplet(c), 1, -90), 8, r / 170, {
		fan: 150,
		fall: r * 0.5,
	});

/** A jagged line, drawn as far as `grown`: lightning, or a crack. */
export function zigzag(
	grown: number,
	way: Way,
	size: number,
	width: number,
	c: Tones,
	seed = 0,
) {
	if (grown <= 0) return "";
	const points = Array.from({ length: 12 }, (_, i) =>
		wavy(
			way,
			size * (0.65 + 0.35 * Math.sin(i * 2.4 + seed)),
			5.5,
			0.25,
		)(Math.min(grown, i / 11)),
	);
	return (
		line(through(points), c[0], width * 1.7) +
		line(through(points), c[2], width) +
		line(through(points), c[3], width * 0.4)
	);
}

/** Lines of speed behind something that goes right. */
export const rush = (
	u: number,
	x0: number,
	x1: number,
	y: number,
	height: number,
	c: Tones,
	count = 6,
) =>
	times(count, (i) => {
		const level = y + (((i * 0.618) % 1) - 0.5) * height;
		const born = (i / count) * 0.45;
		return streak(
			during(u, born, born + 0.55),
			lob(x0 + (i % 3) * 7, level, x1 - (i % 2) * 9, level),
			1.4,
			c,
		);
	});
