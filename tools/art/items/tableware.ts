/** What foods are served in, seen a little from above. */
import type { SpriteLayer } from "../../../src/art/draw";
import { disc, fill, line } from "../../../src/art/things/marks";
import { dark, gleam, inside, lit, oval, solid } from "./brushes";

/** Off-white, so that it shows on a white card. */
export const CHINA = "#E9E4F2";

export const steam = (bottom: number, ...xs: number[]) =>
	xs.map((x) => line("#C9C2DA", 3, `M${x} ${bottom}q-5-4 0-8t0-8`));

/** `level` lies inside the rim, around 50, 48; `heap` may rise above it. */
export function bowl(
	colour: string,
	broth: string,
	{
		level = [] as SpriteLayer[],
		heap = [] as SpriteLayer[],
		marks = [] as SpriteLayer[],
	},
): SpriteLayer[] {
	const front = "M4 48A46 20 0 0 0 96 48C96 72 76 88 50 88S4 72 4 48Z";
	return [
		fill(dark(colour), "M32 82H68L66 92Q50 96 34 92Z"),
		disc(lit(colour), 50, 48, 46, 20.5),
		disc(broth, 50, 49, 41, 16.5),
		inside(oval(50, 49, 41, 16.5), ...level),
		...heap,
		...solid(colour, front, { marks }),
		line(lit(colour), 3, "M5.5 48A44.5 18.5 0 0 0 94.5 48"),
		gleam(21, 70, 5, -48),
	];
}

export const plate = (colour = CHINA, y = 74, ry = 18): SpriteLayer[] => [
	disc(dark(colour, 0.25), 50, y + 3, 47, ry),
	disc(colour, 50, y, 48, ry),
	disc(dark(colour, 0.08), 50, y, 38, ry * 0.72),
];

export const chopsticks = (colour: string) => [
	line(colour, 3.2, "M58 44L88 8"),
	line(colour, 3.2, "M64 46L96 16"),
];

export function cup(
	colour: string,
	drink: string,
	...marks: SpriteLayer[]
): SpriteLayer[] {
	return [
		disc(dark(colour, 0.25), 47, 85, 42, 9),
		disc(lit(colour, 0.3), 47, 83, 42, 8),
		line(dark(colour, 0.14), 6.5, "M76 48C98 42 98 70 68 72"),
		...solid(colour, "M11 40H83C83 68 68 85 47 85S11 68 11 40Z", { marks }),
		disc(lit(colour, 0.6), 47, 40, 36, 12),
		disc(drink, 47, 41, 31, 8.5),
		gleam(21, 59, 5.5, -24),
	];
}

/** A tall cup that narrows to its foot, from y 28 down. */
export const beaker = "M22 28H78L71 90Q50 98 29 90Z";
