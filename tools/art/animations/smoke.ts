/*
 * Draws a smoke explosion as a string of shapes for a moment t between 0 and 1. Each frame is
 * worked out from t, and nothing is carried over here from one frame to the next. Two rings of
 * clouds and a pale heart go through the same cloud drawer, then stars are painted over them.
 * Clouds burst out fast, drift on and are hollowed away while the stars take over.
 */
import { dark, lit } from "../items/brushes";
import {
	disc,
	during,
	easeOut,
	type Recipe,
	smooth,
	sparkle,
	swarm,
	swell,
	without,
} from "./kit";

/** A round cloud, lit from above. As it thins, a hollow eats it from the side of `heading`. */
function puff(
	x: number,
	y: number,
	r: number,
	colour: string,
	heading: number,
	thinned: number,
) {
	// Lets callers pass a cloud that has not begun to grow or has fully thinned, without a zero or
	// negative radius reaching disc.
	if (r <= 0 || thinned >= 1) return "";
	// Called for shade, body and highlight in turn, each smaller and lifted further. The lift also
	// shifts the clump left by half as much, so the light seems to come from the upper left.
	const lobes = (size: number, lift: number, fill: string) =>
		disc(x - lift / 2, y - lift, r * 0.7 * size, fill) +
		swarm(colour, 6, (between, index) => {
			const angle = heading + (index * Math.PI) / 3 + between(-0.2, 0.2);
			return disc(
				x - lift / 2 + Math.cos(angle) * r * 0.56 * size,
				y - lift + Math.sin(angle) * r * 0.56 * size,
				r * between(0.38, 0.5) * size,
				fill,
			);
		});
	const away = r * (1 - 0.8 * thinned);
	// The hollow moves inward as it grows. For r = 10 it has no size at thinned 0, radius 6.25 at
	// distance 6 at thinned 0.5, and nearly 12.5 at distance 2 near the end. It sits opposite
	// heading, so the outward edge of a cloud is the last to go.
	return without(
		lobes(1, 0, dark(colour, 0.12)) +
			lobes(0.88, r * 0.1, colour) +
			lobes(0.46, r * 0.34, lit(colour, 0.42)),
		disc(
			x - Math.cos(heading) * away,
			y - Math.sin(heading) * away,
			r * 1.25 * thinned,
			"black",
		),
	);
}

/** A burst of clouds that hides what stands behind it, wheels outward and thins into stars. */
export const smokeBurst =
	(colours: readonly string[]): Recipe =>
	(t) => {
		const turn = 0.9 * easeOut(t, 2) - 2.6;
		const centre = 54 - 5 * t;
		// The offset counts in steps between clouds, so 0.5 puts the outer ring's clouds in the
		// gaps of the inner ring. One cloud is drawn per colour, so the palette's length also sets
		// the spacing: seven colours stand about 51 degrees apart.
		const wheel = (reach: number, size: number, offset: number, ends: number) =>
			swarm(`wheel ${reach}`, colours.length, (between, index) => {
				const start = between(-0.03, 0.03);
				const burst = easeOut(during(t, start, start + 0.3));
				const heading =
					turn + ((index + offset) / colours.length) * 2 * Math.PI;
				// The burst covers 72% of the way and steady drift the rest, which keeps clouds
				// moving after they pop. At reach 39 that is about 28 units and 11 units, before
				// the jitter.
				const distance =
					reach * (0.72 * burst + 0.28 * t) * between(0.94, 1.06);
				// With ends at 0.92, thinning starts at 0.5 and finishes somewhere from 0.86 to
				// 0.96. An ends value above 0.96 could leave smoke on the last frame.
				const thinned = smooth(
					during(t, ends - 0.42, ends + between(-0.06, 0.04)),
				);
				return puff(
					50 + Math.cos(heading) * distance,
					centre + Math.sin(heading) * distance,
					size * burst * between(0.9, 1.1) * (1 - 0.35 * thinned),
					colours[index] as string,
					heading + 0.8 * thinned,
					thinned,
				);
			});
		// Leaves by shrinking, between 0.26 and 0.56, so it passes 0 for thinned and is never
		// hollowed.
		const heart = puff(
			50,
			centre,
			15 *
				easeOut(during(t, -0.03, 0.16)) *
				(1 - smooth(during(t, 0.26, 0.56))),
			"#FFF6FB",
			turn,
			0,
		);
		const stars = swarm("stars", 21, (between, index) => {
			// The latest birth plus the lifetime, 0.68 + 0.32, is exactly 1, so each star can
			// finish its swell. A longer life needs earlier births.
			const born = between(0.12, 0.68);
			const age = during(t, born, born + 0.32);
			// A step of 2.4 radians is close to the golden angle, which spreads successive stars
			// around the circle without lining them up in spokes.
			const heading = index * 2.4;
			const distance = between(12, 36) + 6 * age;
			const x = 50 + Math.cos(heading) * distance;
			const y = 51 + Math.sin(heading) * distance - 3 * age;
			const r = between(2.4, 4.8) * swell(age);
			const colour = colours[index % colours.length] as string;
			return sparkle(x, y, r, colour) + sparkle(x, y, r * 0.62, "white");
		});
		return wheel(39, 8.5, 0.5, 0.86) + wheel(27, 16, 0, 0.92) + heart + stars;
	};
