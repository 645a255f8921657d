/*
 * Draws the water and ice moves, turning a moment in time into picture markup. A recipe is a
 * callback given to `scene`; it receives `on`, which gives the progress through a window of the
 * animation, and often `t`, the time itself. Path makers such as `lob`, `wavy` and `coil` return
 * functions from progress to a point, which brushes like `streak` and `comet` take as their route.
 * Repeated parts get their place and timing from the index `i`, and no state is kept here between
 * frames. Effects that belong together are tied only by matching window numbers, so a shifted hit
 * needs its splash shifted too.
 */
import {
	beam,
	bristle,
	coil,
	comet,
	drift,
	dust,
	erupt,
	fly,
	gather,
	impact,
	lob,
	orbit,
	plume,
	ring,
	rush,
	splash,
	spray,
	streak,
	tornado,
	twinkle,
	wavy,
	whirl,
	zigzag,
} from "./brushes";
import {
	at,
	CASTER,
	during,
	easeOut,
	faded,
	fill,
	GROUND,
	glide,
	lerp,
	line,
	pop,
	type Recipe,
	running,
	scene,
	slam,
	smooth,
	swell,
	TARGET,
	times,
} from "./kit";
import * as p from "./props";
import { DEEP, GEM, ICE, IRON, JADE, SAND, SNOW, STEEL, WATER } from "./tones";

/**
 * `satisfies` checks the entries against Recipe while keeping the exact key names in the type,
 * which a plain annotation would widen to string. Windows may start below 0, which puts an effect
 * already under way in the first frame. A part that must vanish returns an empty string, as the
 * needle in ColdSnap does from t = 0.3.
 */
export const water = {
	SuperSoak: scene((on, t) => [
		beam(
			on(0.18, 0.8),
			wavy(lob(CASTER + 58, 52, TARGET - 8, 52, 14), 1.5, 3, t * 9),
			6.5,
			WATER,
		),
		at(
			CASTER + 34 - 5 * swell(on(0.18, 0.4)),
			56,
			p.pistol,
			1.1 * pop(on(0, 0.9)),
			-12 - 8 * swell(on(0.18, 0.4)),
		),
		times(3, (i) =>
			splash(
				on(0.28 + i * 0.15, 0.68 + i * 0.15),
				TARGET - 6 + i * 5,
				68,
				42,
				WATER,
			),
		),
		drift(on(0.25, 0.95), 170, 50, 100, 8, 34, p.droplet(WATER), 10, 0.2),
	]),
	BubbleBlast: scene((on, t) => [
		times(13, (i) => {
			// Sizes run from 0.45 to just under 1.1. The remainder scatters them without random
			// numbers, so a bubble keeps its size from frame to frame: i = 1 gives 0.45 + 0.618 *
			// 0.65, about 0.85, and i = 2 about 0.6.
			const size = 0.45 + ((i * 0.618) % 1) * 0.65;
			// The steps 13 and 17 scatter the thirteen end points with no two alike. For i = 4 the
			// offsets are 52 % 44 = 8 and 68 % 42 = 26, so that bubble ends at TARGET - 14, 56.
			const [x, y] = [TARGET - 22 + ((i * 13) % 44), 30 + ((i * 17) % 42)];
			const u = on(i * 0.045 - 0.03, i * 0.045 + 0.26);
			// Starts at the very moment the flight window ends, so the bubble gives way to its
			// burst without a gap. The last one, i = 12, bursts from 0.8 to 0.98, just inside the
			// scene; more bubbles would need a smaller step than 0.045.
			const burst = on(i * 0.045 + 0.26, i * 0.045 + 0.44);
			// The path is called with the eased progress and its point spread into the first two
			// arguments of `at`. Ring and spray reuse x, y and size, which keeps the burst where
			// the flight ended and in proportion to the bubble.
			return (
				(running(u)
					? at(
							...wavy(lob(CASTER + 20, 55, x, y), 7, 1, i / 3)(easeOut(u, 1.5)),
							p.bubble(WATER),
							size * (0.3 + 0.7 * u),
							0,
							1 + 0.12 * Math.sin(t * 40 + i),
						)
					: "") +
				ring(burst, x, y, size * 26, ICE) +
				spray(burst, x, y, size * 28, p.mote(WATER), 7, 0.2)
			);
		}),
	]),
	ArcticGust: scene((on) => [
		times(4, (i) =>
			streak(
				on(i * 0.12, 0.55 + i * 0.12),
				(s) => {
					// Rescales the last 55 % of the stroke to its own progress, because the coil
					// needs to start from its beginning when the straight run ends.
					const curl = during(s, 0.45, 1);
					// Gives the four gusts the heights 36, 65, 46 and 75, so neighbours in time
					// are not neighbours in space.
					const y = 36 + ((i * 29) % 48);
					// The gust runs straight left to x = 28 + i * 5 and then curls around a centre
					// at that same x. The centre lies 13 above the line and the coil is given 13
					// as its radius; change these together, or the stroke breaks at s = 0.45.
					return s < 0.45
						? [lerp(96, 28 + i * 5, s / 0.45), y]
						: coil(28 + i * 5, y - 13, 13, 4, 0.25, 1.1)(curl);
				},
				3.4,
				ICE,
			),
		),
		drift(on(0.05, 1), 90, 26, 8, -74, 10, p.snowflake, 4, 0.42, {
			spin: -260,
		}),
		drift(on(0.15, 1), 91, 72, 8, -78, -16, p.snowflake, 5, 0.32, {
			spin: -200,
		}),
	]),
	ColdSnap: scene((on, t) => [
		t < 0.3
			? at(
					54,
					48,
					p.needle(ICE),
					1.7 * easeOut(on(-0.05, 0.15)),
					-12 + 4 * Math.sin(t * 60),
					1.6,
				)
			: "",
		impact(on(0.22, 0.85), 54, 48, 34, ICE, 6),
		spray(on(0.28, 1), 54, 48, 30, p.shard(ICE), 2, 1, {
			heading: 90,
			fan: 260,
			fall: 14,
			spin: 70,
		}),
		spray(on(0.26, 1), 55, 48, 42, p.snowflake, 6, 0.3, { spin: 120 }),
	]),
	Downpour: scene((on, t) => [
		drift(on(0.14, 0.92), 52, 26, 62, -6, 62, p.droplet(WATER), 44, 0.22, {
			life: 0.2,
		}),
		times(7, (i) =>
			splash(
				on(0.28 + i * 0.075, 0.52 + i * 0.075),
				20 + ((i * 37) % 60),
				GROUND,
				14,
				WATER,
			),
		),
		at(34, 22, p.cloud(IRON), 0.85 * pop(on(0.05, 0.92))),
		at(
			58 + Math.sin(t * 9),
			23,
			p.cloud(STEEL),
			1.1 * pop(on(0, 0.97)),
			0,
			0.85,
		),
	]),
	RipCurrent: scene((on) => [
		times(3, (i) =>
			streak(
				on(i * 0.1 - 0.05, 0.75 + i * 0.1),
				wavy(lob(96, 22 + i * 20, 5, 38 + i * 20), 5, 1.5),
				i === 1 ? 9 : 6,
				WATER,
			),
		),
		spray(on(0.3, 1), 42, 54, 38, p.mote(ICE), 10, 0.25, {
			heading: 180,
			fan: 200,
			fall: 10,
		}),
	]),
	Undertow: scene((on) => [
		whirl(on(-0.03, 0.9), 50, 74, 44, DEEP, 5, 0.42),
		times(3, (i) =>
			streak(
				on(0.05 + i * 0.1, 0.55 + i * 0.1),
				coil(50, 22, 36, 6, i / 3, 1.1, 0.3, -54),
				5,
				WATER,
			),
		),
		splash(on(0.62, 1), 50, 78, 30, WATER),
		drift(on(0.3, 1), 50, 74, 56, 0, -50, p.bubble(WATER), 6, 0.3),
	]),
	FrostArmor: scene((on) => [
		gather(on(0, 0.35), 50, 52, 44, p.snowflake, 9, 0.34),
		bristle(on(0.25, 0.95), 50, 54, 24, 290, p.crystal(ICE), 11, 0.52),
		at(
			50,
			54,
			faded(
				0.9,
				p.shield(ICE, at(0, -1, p.snowflake, 0.55, 60 * smooth(on(0.3, 0.7)))),
			),
			1.3 * pop(on(0.28, 0.92)),
		),
		ring(on(0.3, 0.55), 50, 54, 46, ICE),
		twinkle(on(0.5, 1), 50, 52, 38, ICE, 8),
	]),
	HydroGulp: scene((on) => [
		times(3, (i) =>
			streak(
				on(0.15 + i * 0.12, 0.5 + i * 0.12),
				lob(14 + i * 6, 74 - i * 8, 68, 48, 36 - i * 8),
				5,
				WATER,
			),
		),
		splash(on(0.05, 0.45), 30, GROUND, 26, WATER),
		at(
			70,
			58,
			p.glass(glide(on(0, 1), [0.25, 0.05], [0.6, 1], [0.68, 1], [0.86, 0])),
			1.05 * pop(on(0, 0.96)),
			26 * smooth(on(0.62, 0.76)),
		),
		drift(on(0.6, 1), 72, 36, 24, 0, -22, p.bubble(WATER), 4, 0.28, {
			life: 0.6,
		}),
	]),
	IceShatter: scene((on, t) => [
		t < 0.36
			? at(
					50 + Math.sin(t * 90) * 2 * on(0.15, 0.36),
					54,
					faded(0.85, p.iceCube),
					1.7 * pop(on(0, 1), 0.12),
				) +
				zigzag(on(0.1, 0.28), lob(56, 25, 44, 83), 5, 1.6, DEEP) +
				zigzag(on(0.18, 0.32), lob(21, 44, 79, 62), 4, 1.4, DEEP)
			: "",
		ring(on(0.35, 0.7), 50, 54, 46, ICE),
		spray(on(0.35, 0.95), 50, 52, 38, p.shard(ICE), 12, 0.7, {
			fall: 10,
			spin: 130,
		}),
		impact(on(0.33, 0.65), 50, 54, 36, ICE),
		twinkle(on(0.55, 1), 50, 52, 38, ICE),
	]),
	Snowpocalypse: scene((on) => [
		drift(on(0, 1), 130, 8, 200, 70, 74, p.snowflake, 16, 0.28, { spin: 200 }),
		times(5, (i) => {
			// The snowballs land at 0.3, 0.4 and so on up to 0.7, spread over the target at
			// offsets -30, -7, 16, -17 and 6. The x is where the ball comes down, and its flight
			// starts 150 to the left of that.
			const [x, lands] = [TARGET - 30 + ((i * 23) % 56), 0.3 + i * 0.1];
			// Flight, dust and impact share `lands`, so moving that one number moves the whole
			// hit. Balls and dust grow with i, which makes the last hit the heaviest; its dust
			// ends at exactly 1.
			return (
				comet(
					on(lands - 0.26, lands),
					lob(x - 150, 6, x, 62, 10),
					8 + i,
					ICE,
					p.snowball,
					0.5 + i * 0.11,
					260,
				) +
				dust(on(lands, lands + 0.3), x, 66, 26 + i * 3, SNOW, 0.6) +
				impact(on(lands, lands + 0.13), x, 60, 22 + i * 3, ICE)
			);
		}),
	]),
	IcyRapids: scene((on, t) => [
		times(3, (i) =>
			streak(
				on(i * 0.13, 0.62 + i * 0.13),
				wavy(coil(50, 78, 38, 30, i * 0.4, 1.5, 0.28, 42), 1.5, 6, t * 3),
				5.5,
				WATER,
			),
		),
		orbit(
			t * 1.7,
			50,
			74 - 34 * t,
			33,
			0.3,
			at(0, 0, p.iceCube, 1, t * 200),
			4,
			0.4 * pop(on(0.08, 0.92)),
			true,
		),
		twinkle(on(0.6, 1), 50, 38, 30, ICE),
	]),
	SurgingTides: scene((on) => [
		times(2, (i) => {
			// The second wave sets off 0.2 after the first and takes equally long, so both are on
			// screen between 0.2 and 0.62.
			const u = on(i * 0.2, 0.62 + i * 0.2);
			// One progress value drives travel, size and the vertical stretch, which keeps them in
			// step. The later wave stands 4 lower and is 15 % larger, so it reads as the nearer
			// one.
			return at(
				lerp(30, 62, u),
				GROUND + i * 4,
				p.wave(i ? WATER : DEEP),
				(1 + i * 0.15) * pop(u, 0.4, 0.25),
				0,
				1 + 0.35 * swell(u),
			);
		}),
		splash(on(0.62, 1), 66, GROUND, 30, WATER),
		at(22, 22, p.moon, 0.5 * pop(on(0, 1))),
	]),
	SpikedShell: scene((on, t) => [
		bristle(on(0.28, 0.92), 50, 70, 26, 170, p.spike(SNOW), 9, 0.52),
		at(
			50,
			slam(t, [0.08, 34], [0.2, 62]) - 5 * swell(on(0.2, 0.28)),
			p.shell,
			1.55 * pop(on(0, 0.95), 0.08, 0.08),
			7 * Math.sin(on(0.55, 0.75) * 12.6) * swell(on(0.55, 0.75)),
		),
		dust(on(0.2, 0.42), 50, GROUND, 44, SAND),
		ring(on(0.3, 0.45), 50, 56, 44, JADE),
		twinkle(on(0.38, 0.7), 50, 42, 34, ICE),
		drift(on(0.7, 1), 50, 70, 66, 0, -48, p.bubble(WATER), 7, 0.3),
	]),
	SpineBarrage: scene((on, t) => [
		at(
			80,
			22,
			p.urchin,
			(0.62 + 0.06 * Math.sin(t * 50)) * pop(on(0, 0.9), 0.1),
			t * 200,
		),
		times(9, (i) => {
			// Nine needles strike at 0.16, 0.23 and on to 0.72, leaving the last impact time to
			// finish at 0.96. The points stay within x 24 to 62 and y 42 to 75; i = 3 gives 57 %
			// 40 = 17 and 69 % 36 = 33, so 41, 75.
			const [x, y, hits] = [
				24 + ((i * 19) % 40),
				42 + ((i * 23) % 36),
				0.16 + i * 0.07,
			];
			// The flights start at 78, 24, close to the urchin's centre at 80, 22, so the needles
			// seem to leave its body. If the urchin moves, this start has to move with it.
			return (
				comet(
					on(hits - 0.14, hits),
					lob(78, 24, x, y),
					2,
					GEM,
					p.needle(SNOW),
					0.65,
				) + impact(on(hits, hits + 0.24), x, y, 15, WATER, 6)
			);
		}),
	]),
	IceBreath: scene((on) => [
		gather(on(-0.05, 0.16), CASTER + 22, 54, 26, p.mote(ICE), 7, 0.25),
		plume(
			on(0.08, 0.88),
			lob(CASTER + 22, 54, TARGET + 14, 54),
			20,
			ICE,
			false,
		),
		drift(on(0.12, 0.9), 110, 52, 40, 130, -14, p.snowflake, 7, 0.42, {
			spin: 260,
		}),
		erupt(
			on(0.36, 1),
			TARGET - 34,
			TARGET + 26,
			GROUND,
			p.crystal(ICE),
			6,
			0.5,
			1,
			22,
		),
	]),
	ColdShoulder: scene((on, t) => {
		// The charge goes from CASTER + 36 to TARGET - 34 between 0.25 and 0.5. The swell is
		// subtracted to draw the cube back first, and its window runs on past 0.25 so that the
		// recoil blends into the charge.
		const x =
			slam(t, [0.25, CASTER + 36], [0.5, TARGET - 34]) -
			9 * swell(on(0.14, 0.34));
		// The big cube is drawn until 0.54, while the impact starts at 0.5 and the small cubes at
		// 0.53. This short overlap covers the moment it is swapped for its pieces; an earlier cut
		// would leave an empty frame before they fly.
		return [
			streak(
				on(0.33, 0.8),
				lob(CASTER + 20, GROUND, TARGET - 20, GROUND),
				3.5,
				ICE,
			),
			rush(on(0.34, 0.62), 90, TARGET - 50, 58, 36, ICE),
			t < 0.54
				? at(
						x,
						60,
						p.iceCube +
							line("M-11-2h8M3-2h8M-4 9q4-3 8 0", DEEP[0], 1.6) +
							fill("M-11-2a2.5 3 0 0 0 5 0ZM3-2a2.5 3 0 0 0 5 0Z", DEEP[0]),
						1.3 * pop(on(0, 1), 0.14),
						glide(t, [0.14, 0], [0.28, -14], [0.46, 16]),
					)
				: "",
			impact(on(0.5, 0.72), TARGET - 14, 54, 38, ICE),
			spray(on(0.53, 0.92), TARGET - 26, 56, 46, p.iceCube, 8, 0.36, {
				fan: 250,
				fall: 24,
				spin: 260,
			}),
			drift(on(0.6, 1), TARGET, 20, 60, 0, 44, p.snowflake, 5, 0.36, {
				spin: 90,
				life: 0.65,
			}),
		];
	}),
	BoostedWater: scene((on) => [
		fly(
			on(0, 0.3) ** 2,
			lob(50, -38, 50, 40),
			at(0, 0, p.droplet(WATER), 1, -90),
			1.7,
		),
		at(50, -38, p.droplet(WATER), 1.4 * swell(on(-0.05, 0.16))),
		splash(on(0.28, 0.85), 50, 56, 66, WATER),
		impact(on(0.27, 0.55), 50, 40, 34, WATER),
		drift(on(0.45, 1), 50, 40, 100, 0, -70, p.bubble(WATER), 7, 0.45, {
			life: 0.6,
		}),
	]),
	Hailstorm: scene((on, t) => [
		times(14, (i) => {
			// Fourteen stones land 0.042 apart, the last at 0.786. The step of 41 jumps about the
			// ground between x = 2 and x = 85, so the hail doesn't sweep across in order: the
			// first four fall at 2, 43, 84 and 35.
			const [x, lands] = [2 + ((i * 41) % 90), 0.24 + i * 0.042];
			// Every stone is three parts joined at `lands`: the fall, a small impact, and a hop 14
			// to the left with a smaller stone. The hop begins at the x where the fall ends, so
			// the two read as one bouncing stone.
			return (
				comet(
					on(lands - 0.13, lands),
					lob(x + 20, 22, x, GROUND),
					4,
					ICE,
					p.rock(SNOW),
					0.32,
					120,
				) +
				impact(on(lands, lands + 0.14), x, 80, 14, ICE, 6) +
				fly(
					on(lands, lands + 0.2),
					lob(x, GROUND, x - 14, GROUND, 16),
					p.rock(SNOW),
					0.2,
					200,
				)
			);
		}),
		times(3, (i) =>
			at(
				18 + i * 36 + Math.sin(t * 8 + i) * 2,
				24 - (i % 2) * 3,
				p.cloud(i % 2 ? STEEL : IRON),
				pop(on(i * 0.04, 0.92 + i * 0.03)),
				0,
				0.85,
			),
		),
	]),
	WaterCrossfire: scene((on) => [
		streak(on(0, 0.42), lob(112, 12, -8, 86, 10), 10, WATER),
		streak(on(0.16, 0.58), lob(-12, 12, 108, 86, 10), 10, DEEP),
		impact(on(0.28, 0.55), 50, 42, 36, ICE, 4),
		splash(on(0.42, 0.95), 50, 80, 58, WATER),
	]),
	WaterTornado: scene((on, t) => [
		whirl(on(0, 0.9), 50, 82, 50, DEEP, 4, 0.22),
		tornado(on(0.06, 0.9), 50, 82, 46, 60, WATER),
		orbit(
			t * 3,
			50,
			64 - 30 * t,
			58,
			0.24,
			p.bubble(WATER),
			4,
			0.3 * pop(on(0.15, 0.85)),
			true,
		),
		splash(on(0.74, 1), 50, 80, 46, WATER),
	]),
} satisfies Record<string, Recipe>;
