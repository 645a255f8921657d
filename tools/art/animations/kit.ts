/** What animations are drawn with. Flat shapes with clean edges pack small; soft glows don't. */
import { clampNum } from "../../../src/lib/numbers";
import { seededDraws } from "../../../src/lib/random";

/**
 * The frame at time `t`, from 0 to 1, as SVG. A melee animation has its pet at
 * 50, 52, facing right, on the ground at 84; a ranged one has the caster at
 * `CASTER` and the target at `TARGET`. About 100 are seen in height.
 */
export type Recipe = (t: number) => string;

/** How far `t` has come between two moments, from 0 to 1. */
export const during = (t: number, from: number, to: number) =>
	clampNum((t - from) / (to - from), 0, 1);

export const easeOut = (t: number, power = 3) => 1 - (1 - t) ** power;
export const smooth = (t: number) => t * t * (3 - 2 * t);
/** From 0 up to 1 and back. */
export const swell = (t: number) => Math.sin(Math.PI * t);

type Between = (min: number, max: number) => number;

/**
 * Draws particles. Each has chance of its own, the same in every frame as long
 * as it is asked in the same order.
 */
export function swarm(
	seed: string,
	count: number,
	draw: (between: Between, index: number) => string,
): string {
	return Array.from({ length: count }, (_, index) => {
		const chance = seededDraws(`${seed} ${index}`);
		return draw((min, max) => min + chance() * (max - min), index);
	}).join("");
}

export const disc = (x: number, y: number, r: number, fill: string) =>
	r > 0 ? `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>` : "";

/** A path around 0,0 with a radius of 1, put in its place. */
const stamp =
	(d: string) =>
	(x: number, y: number, r: number, fill: string, degrees = 0, stretch = 1) =>
		r > 0.05
			? `<path d="${d}" fill="${fill}" transform="translate(${x} ${y}) rotate(${degrees}) scale(${r} ${r * stretch})"/>`
			: "";

export const sparkle = stamp(
	"M0-1Q.14-.14 1 0Q.14.14 0 1Q-.14.14-1 0Q-.14-.14 0-1Z",
);

/** A drop, its tip upward. */
export const drop = stamp(
	"M0-2.1C.25-1.3 1-.8 1 0A1 1 0 0 1-1 0C-1-.8-.25-1.3 0-2.1Z",
);

let ids = 0;

/** Runs shapes together like a liquid, in one colour. */
export function melted(shapes: string, fill: string, reach = 1): string {
	if (!shapes) return "";
	const id = `melted${ids++}`;
	const all = `x="0" y="0" width="100%" height="100%"`;
	return `<filter id="${id}f" filterUnits="userSpaceOnUse" ${all}><feGaussianBlur stdDeviation="${reach}"/><feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 0 0 0 ${reach * 8} ${0.5 - reach * 4}"/></filter><mask id="${id}"><g filter="url(#${id}f)">${shapes}</g></mask><rect ${all} fill="${fill}" mask="url(#${id})"/>`;
}

/** The drawing, less the black shapes of `holes`. */
export function without(drawing: string, holes: string): string {
	if (!holes) return drawing;
	const id = `without${ids++}`;
	return `<mask id="${id}" maskUnits="userSpaceOnUse" x="0" y="0" width="100%" height="100%"><rect width="100%" height="100%" fill="white"/>${holes}</mask><g mask="url(#${id})">${drawing}</g>`;
}

export const CASTER = 52;
export const TARGET = 244;
export const GROUND = 84;
export const TAU = 2 * Math.PI;

/** How far the animation has come between two of its moments. */
type Clock = (from: number, to: number) => number;

/** A recipe made of layers, the lowest first. */
export const scene =
	(layers: (on: Clock, t: number) => string[]): Recipe =>
	(t) =>
		layers((from, to) => during(t, from, to), t).join("");

export const lerp = (from: number, to: number, share: number) =>
	from + (to - from) * share;
export const running = (u: number) => u > 0 && u < 1;

/** A size that springs up to 1, holds, and shrinks away. */
export function pop(u: number, rise = 0.18, fall = 0.14) {
	const back = during(u, 0, rise) - 1;
	return (
		(1 + 2.7 * back ** 3 + 1.7 * back ** 2) * (1 - during(u, 1 - fall, 1) ** 2)
	);
}

const keyed =
	(ease: (u: number) => number) =>
	(t: number, ...keys: (readonly [moment: number, value: number])[]) =>
		keys.reduce((value, [moment, next], i) => {
			const before = keys[i - 1];
			return before
				? lerp(value, next, ease(during(t, before[0], moment)))
				: next;
		}, 0);

/** A value that eases from key to key. */
export const glide = keyed(smooth);
/** A value that arrives at each key at full speed, as a weight does. */
export const slam = keyed((u) => u ** 2.4);

/** A drawing made around 0,0, put in its place. */
export const at = (
	x: number,
	y: number,
	art: string,
	size = 1,
	degrees = 0,
	stretch = 1,
) =>
	art && size > 0.02 && Math.abs(stretch) > 0.02
		? `<g transform="translate(${x} ${y}) rotate(${degrees}) scale(${size} ${size * stretch})">${art}</g>`
		: "";

export const mirrored = (art: string) =>
	`<g transform="scale(-1 1)">${art}</g>`;

export const faded = (opacity: number, art: string) =>
	art && opacity > 0.03 ? `<g opacity="${opacity}">${art}</g>` : "";

export const times = (count: number, draw: (index: number) => string) =>
	Array.from({ length: count }, (_, index) => draw(index)).join("");

/** Copies around 0,0. */
export const wheel = (count: number, art: string) =>
	times(count, (i) => at(0, 0, art, 1, (i * 360) / count));

export const fill = (d: string, colour: string) =>
	`<path d="${d}" fill="${colour}"/>`;

export const line = (d: string, colour: string, width: number) =>
	width > 0.05
		? `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`
		: "";

export const oval = (x: number, y: number, rx: number, ry = rx) =>
	`M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

export const box = (x: number, y: number, w: number, h: number, r = 1.5) =>
	`M${x + r} ${y}h${w - 2 * r}q${r} 0 ${r} ${r}v${h - 2 * r}q0 ${r} ${-r} ${r}h${2 * r - w}q${-r} 0 ${-r} ${-r}v${2 * r - h}q0 ${-r} ${r} ${-r}Z`;

export type Point = readonly [x: number, y: number];
export const through = (points: readonly Point[]) => `M${points.join("L")}`;

/** The outline of a star around 0,0. `ragged` shortens some of its points. */
export const starred = (
	points: number,
	outer: number,
	inner: number,
	ragged = 0,
) =>
	`${through(
		Array.from({ length: points * 2 }, (_, i) => {
			const r = i % 2 ? inner : outer * (1 - ragged * ((i * 0.309) % 1));
			const angle = (i * Math.PI) / points;
			return [r * Math.sin(angle), -r * Math.cos(angle)];
		}),
	)}Z`;

/** Shows of the marks only what lies inside the outline. */
export function inside(d: string, marks: string) {
	const id = `inside${ids++}`;
	return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${marks}</g>`;
}
