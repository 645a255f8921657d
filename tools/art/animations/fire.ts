/*
 * Draws the fire animations as a table of recipes built with `scene`, where later layers cover
 * earlier ones. Simple entries just list brushes with their clocks, while those that steer one
 * object through several movements work out its position or opening first and let a few layers
 * share it. Anything timed goes through `on`, but `flame` takes `t` itself, shifted by an index
 * where several burn together and divided by 5 in UnwaveringFlame. A hit, its blast and its ring
 * match only through the moments written in each.
 */
import {
	aura,
	blast,
	blaze,
	comet,
	drift,
	dust,
	flame,
	gather,
	impact,
	lob,
	orbit,
	plume,
	ring,
	slash,
	spray,
	streak,
	tornado,
	twinkle,
	wavy,
	zigzag,
} from "./brushes";
import {
	at,
	CASTER,
	disc,
	easeOut,
	faded,
	fill,
	GROUND,
	glide,
	pop,
	type Recipe,
	running,
	scene,
	slam,
	smooth,
	swell,
	TARGET,
	times,
	wheel,
} from "./kit";
import * as p from "./props";
import {
	ACID,
	FIRE,
	GEM,
	GOLD,
	JADE,
	LEAF,
	PINK,
	RAGE,
	SNOW,
	STONE,
	VOID,
} from "./tones";

/**
 * Handovers rest on small overlaps, so keep them when retiming. In Supernova the star shrinks to
 * 0.2 at 0.47 and to nothing at 0.5, while the blast starts at 0.48. In Firecracker the first
 * burst starts at 0.32, just before the cracker is dropped at 0.34. Where `lob(...)` is called a
 * second time with a share from 0 to 1, it yields the point on that path, spread into the first
 * two arguments of `at`.
 */
export const fire = {
	Crossfire: scene((on) => [
		slash(on(-0.05, 0.6), 50, 52, 104, 135, FIRE, 9, 0.04),
		slash(on(0.2, 0.85), 50, 52, 104, 45, FIRE, 9, 0.04),
		impact(on(0.4, 0.9), 50, 52, 26, GOLD, 4),
		spray(on(0.4, 1), 50, 52, 44, p.mote(FIRE), 9, 0.24),
	]),
	Cauterize: scene((on, t) => [
		zigzag(on(0, 0.1) * (1 - on(0.5, 0.55)), lob(26, 64, 74, 44), 4, 2, RAGE),
		at(
			...lob(26, 66, 74, 46)(smooth(on(0.14, 0.48))),
			flame(t, FIRE),
			0.9 * pop(on(0.06, 0.56)),
		),
		times(4, (i) =>
			spray(
				on(0.16 + i * 0.08, 0.36 + i * 0.08),
				32 + i * 12,
				62 - i * 5,
				22,
				p.needle(GOLD),
				6,
				0.18,
			),
		),
		ring(on(0.52, 0.78), 50, 54, 44, GOLD),
		at(50, 54, p.plaster, 1.35 * pop(on(0.48, 0.96)), -22),
		drift(on(0.55, 1), 50, 46, 64, 0, -32, p.plus(LEAF), 5, 0.34, {
			life: 0.6,
		}),
	]),
	Firestorm: scene((on, t) => [
		times(6, (i) =>
			blaze(
				on(0.12 + i * 0.065, 0.45 + i * 0.065),
				92 + i * 26,
				GROUND + 4,
				12,
				26,
				FIRE,
				2,
			),
		),
		tornado(
			on(0, 0.92),
			glide(t, [0.1, CASTER + 44], [0.52, TARGET]),
			GROUND + 4,
			22 + 26 * on(0.1, 0.5),
			48 + 44 * on(0.1, 0.5),
			FIRE,
		),
		blaze(on(0.45, 0.98), TARGET, GROUND + 6, 60, 56, FIRE),
		spray(on(0.5, 1), TARGET, 40, 58, p.glint(FIRE), 10, 0.3),
	]),
	DragonBreath: scene((on, t) => [
		gather(on(0.08, 0.4), 122, 54, 38, p.mote(FIRE), 10, 0.3),
		plume(on(0.38, 0.92), lob(114, 54, TARGET + 12, 56), 20, FIRE),
		at(
			glide(t, [0.1, 96], [0.34, 88], [0.42, 100]),
			46,
			p.dragon(RAGE, glide(t, [0.3, 0], [0.4, 1], [0.74, 1], [0.82, 0])),
			1.25 * pop(on(0, 0.9), 0.12),
			glide(t, [0.1, 0], [0.34, -22], [0.42, 0]),
		),
		blaze(on(0.6, 1), TARGET, GROUND + 2, 46, 52, FIRE),
	]),
	FieryRampage: scene((on) => [
		times(4, (i) => {
			// Four prints stepping left, x 116, 98, 80 and 62, with odd ones 14 higher so they
			// alternate like left and right feet. They fall at 0.02, 0.12, 0.22 and 0.32, and the
			// blast follows at 0.34.
			const [x, y, falls] = [
				116 - i * 18,
				76 - (i % 2) * 14 - i * 2,
				0.02 + i * 0.1,
			];
			// The paw lies over its fire and is gone 0.1 sooner, leaving the flames to burn on
			// alone. Both grow with `i`, the paw from 0.42 to 0.78.
			return (
				blaze(
					on(falls, falls + 0.55),
					x,
					y + 10,
					12 + i * 3,
					32 + i * 9,
					FIRE,
					3,
				) +
				at(
					x,
					y,
					p.paw(RAGE),
					(0.42 + i * 0.12) * pop(on(falls, falls + 0.45)),
					-70,
				)
			);
		}),
		blast(on(0.34, 0.95), 66, 46, 30, FIRE),
	]),
	Firecracker: scene((on, t) => [
		t < 0.34
			? at(
					50,
					60,
					p.cracker +
						at(5, -23, p.glint(GOLD), 0.4 + 0.15 * Math.sin(t * 90), t * 900),
					1.3 * pop(on(0, 1), 0.12),
					14 * Math.sin(t * 50),
				)
			: "",
		[FIRE, PINK, GOLD, JADE, RAGE]
			.map((c, i) => {
				// The first burst sits near the cracker. The rest lie on an oval around 50, 40,
				// and steps of 2.4 radians throw neighbours far apart: burst 1 is near 25, 59 and
				// burst 2 near 53, 12.
				const [x, y] = i
					? [50 + 34 * Math.cos(i * 2.4), 40 + 28 * Math.sin(i * 2.4)]
					: [50, 56];
				// Bursts start 0.08 apart and last 0.34 each, so they overlap, and the fifth ends
				// at 0.98, inside the animation.
				const u = on(0.32 + i * 0.08, 0.66 + i * 0.08);
				// The impact runs 1.8 times as fast as the sprays and reaches 1 when they're at
				// about 0.56, so the flash leads and the sparks linger.
				return (
					spray(u, x, y, i ? 32 : 56, p.needle(c), 12, i ? 0.28 : 0.45, {
						fall: 6,
					}) +
					impact(u * 1.8, x, y, i ? 20 : 40, c) +
					spray(u, x, y, 18, p.glint(c), 5, 0.25)
				);
			})
			.join(""),
	]),
	FlamesOfFury: scene((on) => [
		ring(on(0, 0.3), 50, GROUND, 44, FIRE, 0.24),
		times(3, (i) =>
			blaze(
				on(i * 0.12 - 0.02, 0.55 + i * 0.18),
				[26, 74, 50][i] as number,
				GROUND + 2,
				18,
				i < 2 ? 52 : 84,
				i < 2 ? FIRE : VOID,
				3,
			),
		),
		at(
			50,
			66,
			times(2, (i) =>
				at(0, 0, fill("M3 4 15-4Q15 11 3 4Z", VOID[0]), 1, i * 180, i ? -1 : 1),
			),
			pop(on(0.34, 0.8)),
		),
		drift(on(0.2, 1), 50, 56, 70, 0, -44, p.glint(FIRE), 10, 0.24),
	]),
	HeatUp: scene((on, t) => [
		aura(on(0.1, 0.9), FIRE),
		blaze(on(0.5, 0.98), 50, GROUND + 2, 62, 42, FIRE, 6),
		at(
			50 + Math.sin(t * 110) * 2 * on(0.3, 0.55),
			52,
			p.thermometer(on(0.1, 0.55) ** 1.5),
			1.35 * pop(on(0, 0.86)),
		),
		blast(on(0.54, 0.9), 50, 27, 21, FIRE),
	]),
	Supernova: scene((on, t) => [
		gather(on(0, 0.44), 150, 50, 56, p.glint(GOLD), 18, 0.34),
		at(
			150,
			50,
			at(0, 0, wheel(12, at(0, -16, p.spike(FIRE), 0.36)), 1, t * 200) +
				p.orb(FIRE),
			glide(t, [0, 0], [0.34, 1.3], [0.47, 0.2], [0.5, 0]),
		),
		blast(on(0.48, 0.95), 150, 52, 46, FIRE),
		ring(on(0.48, 0.85), 150, 50, 142, GEM, 0.22, -5),
		ring(on(0.54, 0.92), 150, 50, 136, FIRE, 0.3),
		slash(on(0.46, 0.64), 150, 50, 280, 0, GOLD, 6, 0),
		blast(on(0.56, 1), TARGET, 54, 38, FIRE),
		twinkle(on(0.68, 1), 150, 50, 44, GOLD, 8),
	]),
	UnbridledRage: scene((on, t) => [
		gather(on(0, 0.26), 50, 54, 44, p.needle(RAGE), 9, 0.36),
		times(3, (i) =>
			ring(on(0.24 + i * 0.16, 0.5 + i * 0.16), 50, 52, 46, RAGE),
		),
		faded(0.88, blaze(on(0.2, 0.96), 50, GROUND + 4, 56, 74, RAGE, 6)),
		times(2, (i) =>
			running(on(0.28, 0.8))
				? zigzag(
						1,
						lob(14 + i * 72, 24, 20 + i * 60, 78),
						4,
						1.3,
						GOLD,
						Math.floor(t * 16) + i,
					)
				: "",
		),
		at(
			72,
			24,
			p.anger,
			(0.72 + 0.12 * Math.sin(t * 38)) * pop(on(0.05, 0.95)),
			14,
		),
	]),
	PassTheTorch: scene((on, t) => [
		streak(on(0.3, 0.85), lob(74, 46, 22, 46, 22), 5, FIRE),
		at(
			...lob(70, 62, 32, 60, 18)(smooth(on(0.28, 0.7))),
			p.torch + at(0, -13, flame(t, FIRE), 0.75 * pop(on(0.06, 1))),
			1.05 * pop(on(0, 1)),
			glide(t, [0.1, 0], [0.28, 24], [0.62, -18], [0.8, 0]),
		),
		ring(on(0.66, 0.95), 32, 38, 26, GOLD),
		twinkle(on(0.4, 1), 46, 38, 32, GOLD),
	]),
	FesteringFlame: scene((on, t) => [
		times(3, (i) => {
			// The three set out 0.08 apart but arrive only 0.06 apart, the first at 0.6, just
			// after the blaze at the target has begun.
			const u = on(i * 0.08, 0.6 + i * 0.06);
			// Adding `i` to the time keeps the three flames from moving in step. The eyes come
			// last in the string so that they lie on top.
			const face =
				flame(t + i, ACID) +
				disc(-4, -11, 2.2, VOID[0]) +
				disc(4, -11, 2.2, VOID[0]);
			// `i / 3` gives each flame its own place in the wave, so they weave around one
			// another. The tilt is level at both ends and -14 degrees halfway. With a fall of
			// 0.05, the size holds until the last twentieth of the trip.
			return running(u)
				? at(
						...wavy(
							lob(CASTER + 30, 68, TARGET, 70),
							15,
							1.5,
							i / 3,
						)(smooth(u)),
						face,
						0.85 * pop(u, 0.2, 0.05),
						-14 * swell(u),
					)
				: "";
		}),
		blaze(on(0.58, 1), TARGET, GROUND + 4, 64, 58, VOID, 6),
		blaze(on(0.64, 1), TARGET, GROUND + 4, 32, 80, ACID, 3),
		drift(on(0.15, 1), 180, 66, 150, 0, -44, p.bubble(GEM), 11, 0.24, {
			life: 0.35,
		}),
	]),
	UnwaveringFlame: scene((on, t) => [
		ring(on(0.08, 0.3), CASTER + 38, 40, 30, GOLD),
		at(
			CASTER + 38,
			64,
			p.candle + at(0, -11, flame(t / 5, FIRE), 0.65),
			pop(on(0, 0.95), 0.1),
		),
		comet(
			on(0.18, 0.36),
			lob(CASTER + 38, 40, TARGET, 54),
			9,
			FIRE,
			p.orb(GOLD),
			0.5,
		),
		at(
			TARGET,
			GROUND + 2,
			flame(t / 5, FIRE),
			1.6 * pop(on(0.35, 0.94)),
			0,
			1.15,
		),
		times(2, (i) =>
			ring(on(0.36 + i * 0.2, 0.7 + i * 0.2), TARGET, 54, 44, FIRE),
		),
		impact(on(0.35, 0.52), TARGET, 54, 34, FIRE),
	]),
	VolcanicOutburst: scene((on) => [
		blaze(on(0.08, 0.85), TARGET, 54, 16, 74, FIRE, 3),
		at(TARGET, GROUND + 10, p.volcano, 1.6 * pop(on(-0.06, 1))),
		spray(on(0.14, 1), TARGET, 40, 60, p.orb(FIRE), 9, 0.32, {
			fan: 150,
			fall: 46,
		}),
		blast(on(0.12, 0.8), TARGET, 26, 34, FIRE),
	]),
	SelfSabotage: scene((on, t) => {
		// Out to 228, a wait from 0.42 to 0.5, then back to 150. The repeated key makes the wait;
		// without it the bomb would turn round at once.
		const x = glide(
			t,
			[0.08, CASTER + 24],
			[0.42, TARGET - 16],
			[0.5, TARGET - 16],
			[0.74, 150],
		);
		// Three hops added together. `swell` is 0 at both ends and `on` stops there, so each adds
		// nothing outside its own span. The peaks are 44 at 0.2, 14 at 0.38 and 26 at 0.63.
		const hop =
			44 * swell(on(0.08, 0.32)) +
			14 * swell(on(0.32, 0.44)) +
			26 * swell(on(0.52, 0.74));
		// The roll follows `x`, which makes the bomb come to rest upright at 150. It swells from
		// 0.95 to 1.35 before it's cut at 0.78, and the blast layers come later in the list, the
		// middle one from 0.76, to cover the cut.
		return [
			t < 0.78
				? at(
						x,
						68 - hop,
						p.bomb + at(19, -19, p.glint(GOLD), 0.42, t * 2000),
						0.95 * pop(on(0, 1), 0.08) + 0.4 * on(0.7, 0.78),
						(x - 150) * 4,
					)
				: "",
			at(CASTER + 10, 14, p.query(GOLD), 0.8 * pop(on(0.54, 0.78)), -12),
			ring(on(0.77, 1), 150, 60, 140, FIRE, 0.26),
			blast(on(0.8, 1), CASTER + 20, 58, 26, RAGE),
			blast(on(0.76, 1), 150, 52, 56, FIRE),
			blast(on(0.8, 1), TARGET - 8, 54, 46, FIRE),
		];
	}),
	HotPotato: scene((on, t) => {
		// Two full swings between 0.05 and 0.85: 1 is the right side and -1 the left. The sides
		// are reached at 0.25, 0.45, 0.65 and 0.85, and the impacts below start 0.01 before each.
		const toss = Math.cos(on(0.05, 0.85) * Math.PI * 4);
		// The height is 42 in mid-flight and 70 at either side. The power keeps it high for
		// longer, about 47 at half swing, then drops it steeply. `Math.abs` is essential, as a
		// negative number to the power 2.5 is NaN.
		const [x, y] = [50 + 24 * toss, 42 + 28 * Math.abs(toss) ** 2.5];
		// The flame leans by the sine of the angle whose cosine moves the potato, so it's upright
		// at each catch and leans 16 degrees in mid-flight, changing sides with the direction.
		return [
			times(4, (i) =>
				impact(
					on(0.24 + i * 0.2, 0.38 + i * 0.2),
					i % 2 ? 74 : 26,
					76,
					17,
					FIRE,
					6,
				),
			),
			drift(on(0.1, 1), 50, 44, 56, 0, -30, p.cloud(SNOW), 6, 0.3),
			at(
				x,
				y,
				at(
					0,
					2,
					flame(t, FIRE),
					1.05,
					16 * Math.sin(on(0.05, 0.85) * Math.PI * 4),
				) + at(0, 0, p.potato, 1, toss * 22),
				0.85 * pop(on(0, 0.97), 0.1),
			),
		];
	}),
	Pyromania: scene((on, t) => [
		streak(on(0.08, 0.3), lob(20, 62, 62, 44, -6), 2.5, GOLD),
		at(
			glide(t, [0.08, 24], [0.2, 58], [0.34, 50]),
			62,
			p.match + at(0, -8, flame(t, FIRE), 0.7 * pop(on(0.18, 1))),
			1.1 * pop(on(0, 0.7), 0.1),
			glide(t, [0.08, -50], [0.2, 30], [0.34, 0]),
		),
		impact(on(0.17, 0.34), 62, 46, 20, GOLD),
		orbit(
			t * t * 1.8,
			50,
			72,
			34 * easeOut(on(0.32, 0.5)),
			0.4,
			flame(t, FIRE),
			6,
			0.68 * pop(on(0.32, 0.96)),
			true,
		),
		drift(on(0.4, 1), 50, 50, 70, 0, -38, p.glint(FIRE), 8, 0.24),
	]),
	FlameGobble: scene((on, t) => {
		// One wide bite opens to 11 at 0.2 and shuts at 0.33. Then 9.42, about three half turns of
		// the sine, gives three small chews of up to 4 between 0.38 and 0.62.
		const gape =
			slam(t, [0, 2], [0.2, 11], [0.33, 0]) +
			4 * Math.abs(Math.sin(on(0.38, 0.62) * 9.42));
		// Subtracting `gape` lifts the eyes as the mouth opens, from -17 when shut to -28 at its
		// widest. The tilts mirror each other.
		const eyes = times(2, (i) =>
			at(i * 16 - 8, -gape - 17, p.eye(GOLD, 4), 0.3, i ? -18 : 18, 1.5),
		);
		// The mane rises by the same `gape`, or it would come away from the head. Its outer flames
		// fan out by 24 degrees.
		const mane = times(3, (i) =>
			at(i * 15 - 15, -gape - 11, flame(t + i, FIRE), 0.42, i * 24 - 24),
		);
		// The jaws arrive at 0.26, before the bite shuts at 0.33, and the blaze being eaten ends
		// at 0.42. They leave at 0.58 and are back near the caster by 0.84. The mane goes behind
		// the jaws and the eyes in front, all in one group so that they move and scale together.
		return [
			blaze(on(0, 0.42), TARGET, 76, 24, 50, FIRE, 3),
			at(
				glide(
					t,
					[0.04, 140],
					[0.26, TARGET],
					[0.58, TARGET],
					[0.84, CASTER + 24],
				),
				55,
				mane + p.jaws(RAGE, gape) + eyes,
				1.25 * pop(on(0, 0.88)),
			),
			spray(on(0.32, 0.62), TARGET, 50, 50, p.mote(FIRE), 10, 0.3),
			ring(on(0.32, 0.52), TARGET, 50, 46, GOLD),
			drift(on(0.74, 1), CASTER + 8, 60, 44, 0, -36, p.heart(FIRE), 3, 0.45, {
				life: 0.75,
			}),
		];
	}),
	FlameLance: scene((on, t) => [
		streak(on(0.28, 0.8), lob(CASTER + 10, 52, TARGET + 30, 52), 11, FIRE),
		at(
			slam(t, [0.22, CASTER + 44], [0.5, TARGET - 26]) -
				12 * swell(on(0.08, 0.36)),
			52,
			p.lance,
			1.3 * pop(on(0, 0.75)),
		),
		blast(on(0.48, 1), TARGET + 6, 52, 36, FIRE),
		ring(on(0.48, 0.85), TARGET - 16, 52, 42, GOLD, 0.3, 90),
	]),
	BoostedFire: scene((on, t) => [
		comet(
			on(0, 0.25) ** 1.5,
			lob(96, -58, 50, 42),
			17,
			FIRE,
			p.orb(FIRE),
			0.85,
		),
		blaze(on(0.25, 0.92), 50, 68, 70, 112, FIRE, 5),
		blast(on(0.24, 0.6), 50, 34, 40, FIRE),
		drift(on(0.35, 1), 50, 10, 100, 0, -64, flame(t, FIRE), 9, 0.36),
	]),
	FireTornado: scene((on) => [
		blaze(on(0, 0.95), 50, GROUND + 6, 84, 30, RAGE, 7),
		tornado(on(0.08, 0.9), 50, 82, 48, 60, FIRE),
		drift(on(0.2, 1), 50, 70, 124, 0, -56, p.glint(FIRE), 12, 0.28),
	]),
	ScorchingStrike: scene((on) => [
		times(7, (i) =>
			blaze(
				on(0.04 + i * 0.04, 0.42 + i * 0.05),
				84 + i * 22,
				GROUND + 2,
				10,
				20 + i * 4,
				FIRE,
				2,
			),
		),
		comet(
			on(0.02, 0.34) ** 1.5,
			lob(CASTER + 24, 56, TARGET - 12, 52),
			15,
			FIRE,
			p.fist(FIRE),
			0.95,
		),
		blast(on(0.33, 0.8), TARGET, 52, 38, RAGE),
		slash(on(0.33, 0.7), TARGET, 50, 88, -70, FIRE, 9),
		dust(on(0.62, 1), TARGET, 44, 28, STONE, 0.8),
	]),
} satisfies Record<string, Recipe>;
