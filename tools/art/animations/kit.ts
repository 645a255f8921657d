/** What animations are drawn with. Flat shapes with clean edges pack small; soft glows don't. */
import { clampNum } from "../../../src/lib/numbers";
import { seededDraws } from "../../../src/lib/random";

/**
 * The frame at time `t`, from 0 to 1, as SVG. The cell is 100 high, and 100 wide
 * over one pet (150 for the wide ones). A ranged cell is 300 wide, with the
 * caster at the left and the target at the right.
 */
export type Recipe = (t: number) => string;

/** How far `t` has come between two moments, from 0 to 1. */
export const during = (t: number, from: number, to: number) =>
	clampNum((t - from) / (to - from), 0, 1);

export const easeOut = (t: number, power = 3) => 1 - (1 - t) ** power;
export const smooth = (t: number) => t * t * (3 - 2 * t);
/** From 0 up to 1 and back. */
export const swell = (t: number) => Math.sin(Math.PI * t);

export type Between = (min: number, max: number) => number;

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
export const stamp =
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
