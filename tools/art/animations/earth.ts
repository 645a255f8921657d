/*
 * Draws the earth animations as a table of recipes, each turning a time from 0 to 1 into a string
 * of SVG. Every entry goes through `scene`, which hands its layers the clock `on` and the raw time
 * `t`, then joins the strings, so array order decides what covers what and says nothing about
 * timing. Layers don't signal one another; they agree only because the same moments are written
 * into several of them. Positions follow one of two layouts: a single pet near x 50, or a wide
 * field running from `CASTER` to `TARGET`, both standing on `GROUND`.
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
	slash,
	spray,
	streak,
	twinkle,
	wavy,
	zigzag,
} from "./brushes";
import {
	at,
	CASTER,
	easeOut,
	faded,
	fill,
	GROUND,
	glide,
	lerp,
	line,
	mirrored,
	oval,
	pop,
	type Recipe,
	scene,
	slam,
	smooth,
	swell,
	TARGET,
	times,
} from "./kit";
import * as p from "./props";
import {
	ACID,
	BARK,
	CLAY,
	FIRE,
	GEM,
	GOLD,
	ICE,
	JADE,
	LEAF,
	PINK,
	RAGE,
	RUST,
	SAND,
	SNOW,
	STONE,
	VOID,
	WATER,
} from "./tones";

/**
 * Drawn once when the module loads and reused as a plain string, which works because it doesn't
 * depend on time. It's made around 0,0, so it needs `at` or a brush to place it. A change here
 * reaches far: it's the flying debris in StoneSurge, the big falling rock in Geosquash at 1.4
 * times its size, and the body under the jade coat in Dissolve.
 */
const PEBBLE = p.rock(STONE);
/**
 * The clay twin of `PEBBLE`, under the same rules. Landslide and BoostedEarth show both side by
 * side, so the two tones have to stay easy to tell apart.
 */
const CLOD = p.rock(CLAY);

/**
 * `satisfies` checks every entry against `Recipe` yet keeps the exact key names in the type. When
 * moving a moment, move its partners too: in Excavation the pickaxe lands at 0.2, 0.4 and 0.6, and
 * the loop of sprays and impacts starts at `0.2 + i * 0.2` to match. A clock that starts below 0
 * has something on show in the first frame: the ram's `on(-0.1, 0.9)` is 0.1 at `t` 0, where `pop`
 * already gives about 1.1. A `t <` test cuts off art whose `pop` is still at full size, as with
 * Mineralize's circling gems at 0.5.
 */
export const earth = {
	StoneSurge: scene((on) => [
		zigzag(
			on(0, 0.3) * (1 - on(0.85, 0.95)),
			lob(CASTER + 20, GROUND + 2, TARGET + 20, GROUND + 2),
			2.5,
			1.5,
			CLAY,
		),
		impact(on(0.47, 0.7), TARGET, 46, 40, GOLD),
		erupt(
			on(0.1, 0.98),
			CASTER + 38,
			TARGET - 8,
			GROUND + 2,
			p.crag(STONE),
			7,
			0.45,
			1.7,
			12,
		),
		times(5, (i) =>
			dust(
				on(0.1 + i * 0.09, 0.45 + i * 0.1),
				96 + i * 35,
				GROUND + 2,
				20 + i * 5,
				SAND,
			),
		),
		spray(on(0.48, 0.98), TARGET, 52, 48, PEBBLE, 8, 0.34, {
			fan: 180,
			fall: 34,
			spin: 260,
		}),
	]),
	Excavation: scene((on, t) => [
		at(
			TARGET - 8,
			GROUND,
			p.solid(oval(0, 0, 32, 7), BARK, fill(oval(0, 2, 26, 5), BARK[0])),
			pop(on(0.2, 1)) * (0.6 + 0.5 * on(0.3, 0.6)),
		),
		at(
			TARGET - 72,
			64,
			p.pickaxe,
			1.45 * pop(on(0, 0.76)),
			slam(
				t,
				[0, -30],
				[0.12, -75],
				[0.2, -6],
				[0.32, -75],
				[0.4, -6],
				[0.52, -100],
				[0.6, -2],
			),
		),
		times(
			3,
			(i) =>
				spray(
					on(0.2 + i * 0.2, 0.48 + i * 0.2),
					TARGET - 20 + i,
					76,
					36 + i * 14,
					CLOD,
					5 + i * 2,
					0.26 + i * 0.06,
					{ fan: 130, fall: 30, spin: 200 },
				) +
				impact(
					on(0.2 + i * 0.2, 0.32 + i * 0.21),
					TARGET - 24,
					74 - i * 5,
					16 + i * 8,
					GOLD,
				),
		),
		dust(on(0.6, 0.95), TARGET - 6, GROUND - 2, 46, SAND),
		at(
			TARGET,
			76 - 46 * easeOut(on(0.62, 0.8)),
			p.gem(JADE),
			0.7 * pop(on(0.62, 1)),
		),
		twinkle(on(0.7, 1), TARGET, 32, 22, JADE, 4),
	]),
	Crystallize: scene((on) => [
		gather(on(0, 0.34), 50, 66, 42, p.glint(GEM), 9, 0.26),
		[PINK, JADE, GEM]
			.map((c, i) =>
				at(
					[24, 77, 50][i] as number,
					GROUND + i * 2,
					p.cluster(c),
					(i < 2 ? 0.75 : 1.3) * pop(on(0.18 + i * 0.08, 0.9 + i * 0.03)),
					[-14, 14, 0][i],
				),
			)
			.join(""),
		ring(on(0.34, 0.65), 50, GROUND, 46, GEM, 0.24),
		twinkle(on(0.42, 1), 50, 46, 36, GEM, 8, 0.36),
	]),
	Mineralize: scene((on, t) => [
		t < 0.5
			? orbit(
					t * t * 4,
					50,
					50,
					glide(t, [0.25, 34], [0.5, 4]),
					1,
					p.gem(GEM),
					5,
					0.45 * pop(on(0, 1), 0.14),
					true,
				)
			: "",
		ring(on(0.48, 0.78), 50, 50, 46, GEM),
		at(
			50,
			50,
			p.heart(GEM) + line("M-15-6H15M-7-6 0 17 7-6 0-10-7-6", GEM[3], 0.9),
			(1.3 + 0.08 * Math.sin(t * 36)) * pop(on(0.47, 0.96)),
		),
		impact(on(0.45, 0.6), 50, 50, 26, PINK, 4),
		drift(on(0.55, 1), 50, 66, 74, 0, -46, p.plus(LEAF), 6, 0.3, { life: 0.6 }),
	]),
	ReflectingStone: scene((on, t) => [
		dust(on(0, 0.3), 54, GROUND, 32, SAND),
		times(2, (i) => ring(on(0.46 + i * 0.1, 0.74 + i * 0.1), 54, 48, 42, JADE)),
		at(
			54,
			glide(t, [0, 76], [0.22, 48]),
			at(
				0,
				0,
				at(0, 0, p.gem(JADE), 1, -90),
				1,
				90,
				Math.cos(smooth(on(0, 0.32)) * 6.28),
			),
			1.25 * pop(on(0, 0.95)),
		),
		comet(on(0.3, 0.46), lob(96, 82, 64, 48), 4, VOID, p.orb(VOID), 0.3),
		comet(on(0.46, 0.64), lob(64, 48, 94, 8), 5, GOLD, p.orb(GOLD), 0.34),
		at(62, 44, p.glint(GOLD), 1.2 * swell(on(0.43, 0.62))),
		twinkle(on(0.6, 1), 50, 48, 36, JADE),
	]),
	StoneMirror: scene((on, t) => [
		at(
			54,
			52,
			p.mirror(STONE, ICE, lerp(-1, 1, on(0.34, 0.56)) - 1.4 * on(0.6, 0.8)),
			t < 0.85 ? 1.5 * pop(on(0.2, 1), 0.14, 0.01) : 0,
		),
		gather(on(0, 0.28), 54, 52, 44, PEBBLE, 9, 0.4),
		dust(on(0.22, 0.55), 54, GROUND, 40, SAND),
		at(68, 28, p.glint(ICE), 0.9 * swell(on(0.46, 0.66)), t * 90),
		spray(on(0.83, 1), 54, 52, 34, PEBBLE, 9, 0.5, { fall: 12, spin: 90 }),
		twinkle(on(0.55, 1), 52, 50, 38, ICE),
	]),
	Geosquash: scene((on, t) => [
		gather(on(0, 0.3), CASTER + 50, 34, 44, PEBBLE, 9, 0.3),
		at(
			TARGET,
			GROUND,
			fill(oval(0, 0, 32, 6), "#00000040"),
			on(0.35, 0.66) * (1 - on(0.82, 0.9)),
		),
		at(
			glide(t, [0.28, CASTER + 50], [0.52, TARGET]),
			slam(t, [0.54, 32], [0.66, 60]),
			PEBBLE,
			t < 0.84 ? 1.4 * easeOut(on(0.08, 0.32)) : 0,
			40 * (smooth(on(0.28, 0.52)) - 1),
			1 - 0.22 * swell(on(0.66, 0.76)),
		),
		ring(on(0.65, 0.9), TARGET, GROUND, 54, GOLD, 0.2),
		dust(on(0.65, 1), TARGET, GROUND - 2, 56, SAND),
		spray(on(0.82, 1), TARGET, 60, 36, PEBBLE, 7, 0.6, { fall: 14, spin: 80 }),
		spray(on(0.65, 0.9), TARGET, 72, 50, p.star(GOLD), 5, 0.3, { fan: 190 }),
	]),
	DecompositionAura: scene((on, t) => [
		times(3, (i) =>
			ring(
				on(i * 0.22, 0.45 + i * 0.22),
				50,
				GROUND,
				68,
				i % 2 ? VOID : ACID,
				0.26,
			),
		),
		faded(0.6, dust(on(0.3, 1), 50, 52, 56, GEM, 0.7)),
		times(6, (i) =>
			at(
				50 + 48 * Math.cos(i * 1.05 + 2.9),
				GROUND + 3 + 11 * Math.sin(i * 1.05 + 2.9),
				p.mushroom(i % 2 ? RUST : VOID),
				(0.55 + (i % 3) * 0.14) * pop(on(0.06 + i * 0.05, 0.84 + i * 0.025)),
				0,
				1 + 0.12 * Math.sin(t * 22 + i),
			),
		),
		drift(on(0.25, 1), 50, 66, 110, 0, -66, p.mote(ACID), 18, 0.2),
	]),
	Devour: scene((on, t) => [
		at(
			50,
			50,
			p.jaws(
				VOID,
				slam(t, [0, 2], [0.18, 11], [0.32, -1]) +
					4 * Math.abs(Math.sin(on(0.44, 0.8) * 6.28)),
			),
			1.6 * pop(on(0, 0.94)),
		),
		times(2, (i) => impact(on(0.31, 0.54), 20 + i * 60, 50, 17, RAGE, 6)),
		times(2, (i) =>
			spray(
				on(0.32 + i * 0.3, 0.66 + i * 0.3),
				50 + i,
				50,
				46,
				p.star(GOLD),
				6,
				0.24,
				{ spin: 120 },
			),
		),
	]),
	LethargicWhack: scene((on, t) => [
		drift(on(0.05, 0.58), 170, 40, 16, -22, -28, p.zed, 3, 0.42, {
			life: 0.55,
		}),
		streak(on(0.57, 0.74), coil(188, 72, 56, 58, 0.7, 0.27), 6, SNOW),
		impact(on(0.63, 0.85), TARGET, 56, 40, GOLD),
		at(
			glide(t, [0, CASTER + 40], [0.36, 186]),
			74 + 6 * on(0.7, 0.9),
			p.club,
			1.5 * pop(on(0, 0.98), 0.1, 0.08),
			t < 0.55
				? glide(t, [0.1, 4], [0.24, -40], [0.32, -22], [0.52, -112])
				: slam(t, [0.55, -112], [0.64, -14]) + 14 * smooth(on(0.72, 0.86)),
		),
		dust(on(0.64, 0.98), TARGET, GROUND, 44, SAND),
		drift(on(0.76, 1), 206, 56, 14, -10, -30, p.zed, 2, 0.42, { life: 0.8 }),
	]),
	Ram: scene((on, t) => [
		rush(on(-0.1, 0.4), CASTER, TARGET - 40, 52, 44, SAND),
		times(3, (i) =>
			dust(on(i * 0.06, 0.45 + i * 0.06), 90 + i * 46, GROUND, 26, SAND),
		),
		impact(on(0.2, 0.62), TARGET - 4, 52, 42, GOLD),
		at(
			lerp(CASTER + 30, TARGET - 36, on(0, 0.22) ** 1.4) -
				30 * easeOut(on(0.24, 0.7)),
			52 - 10 * swell(on(0.24, 0.6)),
			p.ram,
			1.4 * pop(on(-0.1, 0.9)),
			glide(t, [0.2, 28], [0.5, -12]),
		),
		spray(on(0.22, 1), TARGET, 48, 44, p.star(GOLD), 6, 0.36, { spin: 160 }),
	]),
	Erode: scene((on, t) => [
		at(
			TARGET,
			GROUND + 2,
			p.crag(CLAY),
			1.6 * pop(on(0, 0.92), 0.1, 0.2),
			0,
			1 - 0.7 * on(0.2, 0.85),
		),
		times(7, (i) =>
			streak(
				on(i * 0.075 - 0.03, 0.42 + i * 0.08),
				wavy(lob(CASTER + 20, 52, 292, 26 + ((i * 23) % 54)), 6, 2, i / 3),
				3.4,
				SAND,
			),
		),
		drift(on(0.12, 0.95), TARGET + 2, 34 + 36 * t, 26, 44, -14, CLOD, 18, 0.2, {
			spin: 300,
			life: 0.25,
		}),
		drift(on(0, 0.9), 110, 66, 70, 150, -22, p.mote(CLAY), 16, 0.13, {
			life: 0.35,
		}),
		dust(on(0.62, 1), TARGET + 6, GROUND - 4, 38, SAND, 0.4),
	]),
	QuakingRetribution: scene((on, t) => [
		at(
			CASTER + 48,
			slam(t, [0, 40], [0.14, 28], [0.25, 64]),
			p.fist(STONE),
			1.1 * pop(on(0, 0.55)),
			90,
		),
		impact(on(0.24, 0.42), CASTER + 48, 76, 22, RAGE),
		zigzag(
			on(0.25, 0.5) * (1 - on(0.88, 1)),
			lob(CASTER + 48, GROUND + 2, TARGET + 30, GROUND + 2),
			5,
			2.6,
			FIRE,
		),
		times(6, (i) =>
			at(
				122 + i * 20,
				GROUND - 2 - (14 + i * 3) * swell(on(0.28 + i * 0.04, 0.55 + i * 0.04)),
				CLOD,
				0.45 * pop(on(0.27 + i * 0.04, 0.62 + i * 0.04)),
				i * 50 + t * 200,
			),
		),
		impact(on(0.51, 0.78), TARGET, 52, 44, RAGE),
		bristle(
			on(0.5, 0.96),
			TARGET + Math.sin(t * 120) * 1.5,
			GROUND + 4,
			2,
			110,
			p.crag(RUST),
			5,
			1.3,
		),
		dust(on(0.52, 0.95), TARGET, GROUND + 2, 52, SAND),
	]),
	ImminentShockwave: scene((on, t) => [
		at(
			CASTER + 40,
			46,
			p.solid("M0-20 22 17H-22Z", GOLD) + line("M0-7V5M0 11v.1", RAGE[0], 4),
			(0.9 + 0.1 * Math.sin(t * 70)) * pop(on(0, 0.3)),
		),
		times(3, (i) => {
			// Progress of one wave. The three run 0.20 to 0.50, 0.32 to 0.62 and 0.44 to 0.74, so
			// all are under way at once between 0.44 and 0.50. The impact further down begins at
			// 0.42, when the first wave has `u` at about 0.73 and its front at x 229, just short
			// of `TARGET`; a change to these numbers has to keep that meeting.
			const u = on(0.2 + i * 0.12, 0.5 + i * 0.12);
			// The wave front is three slashes made around 0,0. Their progress is fixed at 0.46
			// where other recipes pass a clock, so the shape is the same in every frame and all
			// the movement comes from the `at` below. Echo 0 leads in `SNOW`; echoes 1 and 2 sit 6
			// and 12 to the left, which is behind on the way to the target, with widths of 2.4 and
			// 1.4 against the leader's 3.4.
			const front = times(3, (echo) =>
				slash(
					0.46,
					-echo * 6,
					0,
					42 - echo * 9,
					90,
					echo ? SAND : SNOW,
					3.4 - echo,
					0.24,
				),
			);
			// The front travels from x 96 to 278, past the target, and `1 + u` widens it on the
			// way: halfway it stands at 187 with a size of 1.5. Since `pop` is 0 at both ends of
			// `u`, `at` returns an empty string before the wave starts and after it ends, so no
			// separate check is needed. The ring stays at the caster and lies under its own front.
			return (
				ring(u, CASTER + 40, GROUND, 60, CLAY, 0.16) +
				at(
					lerp(CASTER + 44, TARGET + 34, u),
					54,
					front,
					(1 + u) * pop(u, 0.1, 0.1),
				)
			);
		}),
		times(5, (i) =>
			dust(
				on(0.24 + i * 0.05, 0.6 + i * 0.07),
				120 + i * 30,
				GROUND + 2,
				20 + i * 3,
				SAND,
			),
		),
		impact(on(0.42, 0.66), TARGET, 52, 32, GOLD),
		spray(on(0.44, 1), TARGET - 10, 74, 52, CLOD, 8, 0.26, {
			heading: -50,
			fan: 90,
			fall: 28,
			spin: 200,
		}),
	]),
	Landslide: scene((on) => [
		plume(on(-0.1, 0.9), lob(120, 20, TARGET + 16, 74), 15, SAND, false),
		times(8, (i) => {
			// Landing place and moment come from the index, not from chance, because a recipe is
			// called afresh for every frame and a stone must keep its course. The remainder
			// scatters neighbours: x runs 212, 235, 258, 225, 248, 215, 238, 261. The landings
			// still come in index order, from 0.2 to 0.62.
			const [x, lands] = [TARGET - 32 + ((i * 23) % 56), 0.2 + i * 0.06];
			// Sizes stay from 0.5 up to just under 1, and neighbours differ clearly: 0.5, 0.81,
			// 0.62, 0.93 for the first four. This too depends on the index alone, so a stone
			// doesn't change size between frames.
			const size = 0.5 + ((i * 0.618) % 1) * 0.5;
			// Stones 0, 3 and 6 are clay and the other five are `PEBBLE`. The choice is kept in
			// one place because both flights below must show the same stone.
			const stone = i % 3 ? PEBBLE : CLOD;
			// Each stone has two flights that meet at `x`, 70 at the moment `lands`: the fall from
			// the upper left, then a short bounce to the right. Change that point or moment in one
			// and the stone jumps. The bounce holds its size for 0.15 and shrinks to nothing over
			// the next 0.15. The first stone's fall runs from -0.05 to 0.2, so it's a fifth of the
			// way down in the opening frame; the last lands at 0.62 and is gone by 0.92.
			return (
				fly(
					on(lands - 0.25, lands),
					lob(x - 110, 14, x, 70, 8),
					stone,
					size,
					360,
				) +
				fly(
					on(lands, lands + 0.3),
					lob(x, 70, x + 22, 78, 14),
					stone,
					size * (1 - on(lands + 0.15, lands + 0.3)),
					200,
				) +
				impact(on(lands, lands + 0.16), x, 68, 20, CLAY, 7)
			);
		}),
	]),
	Grounding: scene((on, t) => [
		times(2, (i) =>
			ring(on(0.5 + i * 0.14, 0.86 + i * 0.14), 50, GROUND, 46, LEAF, 0.24),
		),
		times(4, (i) =>
			at(
				50 + (i % 2) * 2,
				slam(
					t,
					[i * 0.12, 16],
					[0.16 + i * 0.12, [78, 61, 47, 36][i] as number],
				),
				p.solid(oval(0, 0, 25 - i * 5.5, 9.5 - i * 1.4), i % 2 ? SAND : STONE),
				pop(on(i * 0.12, 1), 0.1),
			),
		),
		dust(on(0.15, 0.55), 50, GROUND + 2, 44, SAND),
		twinkle(on(0.5, 1), 50, 46, 36, LEAF),
	]),
	CrystalBeam: scene((on, t) => [
		gather(on(0.08, 0.5), CASTER + 44, 50, 42, p.glint(GEM), 12, 0.3),
		[PINK, GOLD, JADE, WATER]
			.map((c, i) =>
				beam(
					on(0.48 + i * 0.015, 0.88),
					lob(CASTER + 50, 50, TARGET, 30 + i * 14),
					3.2,
					c,
				),
			)
			.join(""),
		beam(on(0.54, 0.9), lob(CASTER + 50, 50, TARGET, 51), 7.5, GEM),
		at(
			CASTER + 40,
			50,
			p.gem(GEM),
			(1.05 + 0.07 * Math.sin(t * 70) * on(0.2, 0.5)) * pop(on(0, 0.96)),
			-90 * smooth(on(0.25, 0.45)),
		),
		spray(on(0.58, 1), TARGET, 50, 48, p.shard(GEM), 10, 0.42, { spin: 90 }),
		twinkle(on(0.7, 1), TARGET, 50, 36, PINK),
	]),
	Dissolve: scene((on, t) => [
		at(
			54,
			GROUND,
			p.solid(oval(0, 0, 36, 7), JADE, line("M-24-1H-10", JADE[3], 1.6), 1),
			pop(on(0.2, 1), 0.6),
		),
		at(
			54,
			GROUND,
			at(
				0,
				-19,
				PEBBLE +
					p.solid(
						"M-17-8-11-17 5-20 18-9V2q-3 6-6-2-3-3-4 12-4 6-6-2-2-14-7-8-3 9-6 0-2-6-6-10Z",
						JADE,
						"",
						1,
					),
			),
			1.3 * pop(on(0, 0.9)) * (1 + 0.15 * t),
			0,
			1 - 0.92 * smooth(on(0.25, 0.88)),
		),
		drift(on(0, 0.5), 54, 10, 30, 0, 34, p.droplet(JADE), 4, 0.32),
		drift(on(0.25, 1), 54, 72, 66, 0, -52, p.bubble(JADE), 11, 0.3),
	]),
	Repurpose: scene((on, t) => [
		gather(on(-0.1, 0.45), 56, 52, 46, PEBBLE, 6, 0.4),
		at(56, 52, p.cycle(LEAF), 1.75 * pop(on(0, 0.95)), 300 * easeOut(t, 2)),
		impact(on(0.36, 0.72), 56, 52, 28, GOLD),
		at(56, 52, p.gem(GOLD), 0.7 * pop(on(0.44, 1))),
	]),
	CrystalSmash: scene((on, t) => [
		at(
			64,
			GROUND,
			p.cluster(PINK),
			t < 0.3 ? 1.1 * easeOut(on(-0.05, 0.15)) : 0,
		),
		impact(on(0.26, 0.7), 66, 56, 31, GEM),
		at(
			114,
			62,
			mirrored(
				at(
					0,
					0,
					p.hammer(STONE),
					1.3,
					slam(t, [0.05, -70], [0.28, -4]) - 20 * swell(on(0.3, 0.9)),
				),
			),
			pop(on(-0.1, 0.8)),
		),
		spray(on(0.28, 1), 68, 60, 40, p.shard(PINK), 10, 0.5, {
			fan: 250,
			fall: 14,
			spin: 160,
		}),
		twinkle(on(0.45, 1), 70, 50, 30, GEM, 5),
	]),
	PrimalCharge: scene((on, t) => [
		times(5, (i) =>
			dust(
				on(0.05 + i * 0.09, 0.45 + i * 0.1),
				70 + i * 30,
				GROUND - 4,
				26,
				SAND,
				0.5,
			),
		),
		rush(on(0.22, 0.7), 80, TARGET - 40, 52, 44, RUST),
		at(
			slam(t, [0.14, CASTER + 44], [0.5, TARGET - 34]) + 16 * on(0.5, 0.75),
			60 - 3 * Math.abs(Math.sin(t * 26)),
			p.boar(Math.sin(t * 52)),
			1.4 * pop(on(0, 0.78)),
			glide(t, [0.44, 8], [0.58, -20]),
		),
		impact(on(0.49, 0.82), TARGET + 4, 50, 42, RUST),
		spray(on(0.5, 1), TARGET, 60, 48, CLOD, 7, 0.3, {
			heading: -60,
			fan: 140,
			fall: 20,
			spin: 200,
		}),
	]),
	BoostedEarth: scene((on, t) => [
		t < 0.4
			? times(2, (i) =>
					at(
						50 + (i ? 1 : -1) * slam(t, [0.16, 46], [0.36, 18]),
						6,
						i ? PEBBLE : CLOD,
						1.15 * pop(on(0, 1), 0.12),
						i * 70 + t * 60,
					),
				)
			: "",
		ring(on(0.36, 0.7), 50, 6, 66, CLAY),
		impact(on(0.35, 0.66), 50, 6, 50, GOLD),
		spray(on(0.38, 1), 50, 4, 56, PEBBLE, 11, 0.55, { fall: 30, spin: 200 }),
		dust(on(0.6, 1), 50, 58, 58, SAND),
	]),
} satisfies Record<string, Recipe>;
