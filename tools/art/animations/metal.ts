/*
 * Turns a moment in time into drawn markup for a set of moves, one scene per move name. A scene
 * callback works from `t` and from `on(a, b)`, which gives the progress of one slice of time;
 * swings and flickers read `t` directly, while brushes, pops and fades mostly read `on`. Tones
 * colour the props, `at` and the path brushes place them, and the resulting pieces are listed from
 * back to front, so the order inside a scene decides what covers what. Callbacks keep nothing
 * between calls, which makes a picture depend only on its time. Effects are tied together by
 * matching numbers rather than by shared events.
 */
import {
	beam,
	blast,
	coil,
	comet,
	drift,
	dust,
	erupt,
	flame,
	fly,
	gather,
	impact,
	lob,
	ring,
	rush,
	slash,
	splash,
	spray,
	streak,
	twinkle,
	wavy,
	zigzag,
} from "./brushes";
import {
	at,
	box,
	CASTER,
	disc,
	easeOut,
	faded,
	GROUND,
	glide,
	lerp,
	line,
	oval,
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
import {
	ACID,
	CLAY,
	FIRE,
	GEM,
	GOLD,
	ICE,
	IRON,
	JADE,
	LEAF,
	PINK,
	RAGE,
	RUST,
	SNOW,
	STEEL,
	STONE,
	VOID,
	WATER,
} from "./tones";

/**
 * Built once when the module loads and shared by the moves that throw metal sparks. The needle
 * points right in its own coordinates, so a spray can turn it outwards; changing it alters sparks
 * in seven moves at once.
 */
const SPARK = p.needle(GOLD);
/**
 * The question mark is shrunk to 0.55 and lowered by 2 to fit the 26 by 32 sheet and stay clear of
 * the pin that `paper` draws on top at y -15. Only the tilt and size differ between copies, so the
 * markup is made just once.
 */
const NOTE = p.paper(at(0, 2, p.query(IRON), 0.55));

/**
 * `satisfies` checks each scene against `Recipe` while keeping the exact move names as keys. When
 * retiming a move, shift its linked windows together: in Temper the hammer lands at 0.2, 0.38 and
 * 0.56, and the impacts start at 0.2 + i * 0.18, the same three moments. Geometry is linked too:
 * in WreckingBall the ball hangs 122 + 1.1 * 86 = 216.6 from the pivot at 160,-150, close to the
 * radius of 212 used for its trail. Windows that start below 0 are already under way at time 0.
 */
export const metal = {
	Gaslight: scene((on, t) => [
		faded(
			0.7,
			times(2, (i) =>
				streak(
					on(0.2 + i * 0.15, 0.8 + i * 0.15),
					coil(50, 40, 12, 56, i / 2, 1.2, 0.5, -22),
					6,
					i ? GEM : JADE,
				),
			),
		),
		at(
			50,
			-12,
			at(
				0,
				28,
				p.lantern(
					at(
						0,
						13,
						flame(t, t % 0.3 < 0.15 ? JADE : PINK),
						0.42 + 0.2 * Math.sin(t * 42),
					),
				),
			),
			1.3 * pop(on(0, 0.94)),
			24 * Math.sin(t * 11),
		),
		drift(on(0.3, 1), 50, 66, 110, 0, -38, p.query(GEM), 6, 0.55, {
			spin: 24,
			life: 0.5,
		}),
	]),
	SmoothSwipe: scene((on) => [
		slash(on(-0.03, 0.75), 50, 52, 132, 160, STEEL, 11, -0.2),
		slash(on(0.12, 0.85), 54, 68, 96, 160, ICE, 2.5, -0.2),
		at(6, 58, p.glint(GOLD), 1.05 * swell(on(0.36, 1)), 60 * on(0.36, 1)),
	]),
	NervesOfSteel: scene((on, t) => [
		gather(on(0, 0.3), 50, 52, 44, p.gear(STEEL), 7, 0.34),
		ring(on(0.26, 0.55), 50, 52, 46, STEEL),
		at(
			50,
			52,
			p.shield(STEEL) +
				line(
					`M-13 0H-7L-4 ${-11 * lerp(Math.cos(t * 50), 0.6, on(0.5, 0.72))} 2 ${11 * lerp(Math.cos(t * 50), 0.6, on(0.5, 0.72))} 6 0H13`,
					t < 0.68 ? RAGE[1] : JADE[0],
					2.4,
				),
			1.5 * pop(on(0.22, 0.96)),
		),
		at(70, 28, p.glint(GOLD), 0.8 * swell(on(0.66, 0.9)), t * 120),
		twinkle(on(0.6, 1), 50, 54, 40, STEEL, 5),
	]),
	LaserPrecision: scene((on, t) => [
		gather(on(0, 0.3), CASTER + 26, 50, 26, p.mote(RAGE), 7, 0.22),
		running(on(0.12, 0.32))
			? line(`M${CASTER + 26} 50H${TARGET}`, RAGE[2], 0.6)
			: "",
		beam(on(0.29, 0.78), lob(CASTER + 26, 50, TARGET, 50), 3.4, RAGE),
		at(
			TARGET + 26 * (1 - on(0, 0.26)) * Math.cos(t * 26),
			50 + 14 * (1 - on(0, 0.26)) * Math.sin(t * 34),
			p.crosshair(t < 0.26 ? SNOW : RAGE),
			glide(t, [0.1, 1.7], [0.28, 1.25]) * pop(on(0, 0.9), 0.08),
			90 * smooth(on(0, 0.28)),
		),
		times(3, (i) =>
			spray(
				on(0.35 + i * 0.12, 0.65 + i * 0.14),
				TARGET + i,
				50,
				44,
				SPARK,
				7,
				0.24,
				{ fall: 10 },
			),
		),
		at(TARGET, 50, p.glint(PINK), 1.6 * swell(on(0.33, 0.52))),
	]),
	Sharpen: scene((on, t) => [
		at(
			50,
			50,
			p.sword,
			1.6 * pop(on(0, 0.96)),
			glide(t, [0.58, -28], [0.7, -70]),
		),
		at(
			56 + 13 * Math.sin(t * 36),
			56 - 7 * Math.sin(t * 36),
			p.solid(box(-12, -5, 24, 10, 3), CLAY),
			pop(on(0.06, 0.62)),
			-28,
		),
		times(3, (i) =>
			spray(
				on(0.16 + i * 0.16, 0.4 + i * 0.16),
				60 + i,
				48,
				36,
				SPARK,
				6,
				0.22,
				{ heading: -30, fan: 110, fall: 14 },
			),
		),
		at(63, 18, p.glint(ICE), 0.8 * swell(on(0.68, 0.95)), t * 140),
	]),
	Temper: scene((on, t) => [
		at(
			52,
			78,
			p.anvil + p.rod("M-14-15H14", t < 0.68 ? FIRE : STEEL, 3),
			1.2 * pop(on(0, 0.96), 0.1),
		),
		at(
			8,
			42,
			p.hammer(STEEL),
			1.2 * pop(on(0.03, 0.72)),
			slam(
				t,
				[0.1, -55],
				[0.2, 0],
				[0.3, -55],
				[0.38, 0],
				[0.48, -70],
				[0.56, 0],
			),
		),
		times(
			3,
			(i) =>
				impact(on(0.2 + i * 0.18, 0.31 + i * 0.18), 48, 58, 16 + i * 6, FIRE) +
				spray(
					on(0.2 + i * 0.18, 0.42 + i * 0.18),
					48 + i,
					58,
					44 + i * 5,
					SPARK,
					8,
					0.26,
					{ fan: 190, fall: 14 },
				),
		),
		dust(on(0.66, 1), 52, 38, 32, SNOW, 0.7),
		twinkle(on(0.72, 1), 52, 56, 28, ICE, 4, 0.42),
	]),
	Oxidize: scene((on, t) => [
		times(2, (i) =>
			at(
				i ? 82 : 34,
				i ? 40 : 52,
				p.gear(STEEL) +
					faded(
						on(0.2 + i * 0.1, 0.55 + i * 0.1),
						p.gear(RUST) + disc(-7, 7, 2, RUST[0]) + disc(8, -5, 2.6, RUST[2]),
					),
				(i ? 1.05 : 1.6) * pop(on(i * 0.04, 0.9)),
				(i ? -300 : 200) * easeOut(on(0, 0.62), 2) +
					3 * Math.sin(t * 90) * swell(on(0.6, 0.8)),
			),
		),
		drift(on(0.04, 0.45), 54, 8, 70, 0, 30, p.droplet(WATER), 6, 0.26),
		drift(on(0.45, 1), 52, 60, 84, 0, 32, p.rock(RUST), 13, 0.2, { spin: 200 }),
		dust(on(0.76, 1), 50, 54, 50, RUST, 0.6),
	]),
	IronClaw: scene((on, t) => [
		times(3, (i) =>
			slash(on(0.14, 0.95), 32 + i * 17, 44 + i * 9, 92, 122, RAGE, 5.5, -0.08),
		),
		at(
			slam(t, [0.1, 84], [0.34, 30]) - 6 * on(0.34, 0.6),
			slam(t, [0.1, 10], [0.34, 74]),
			p.claw,
			1.35 * pop(on(-0.05, 0.66)),
			34,
		),
		spray(on(0.3, 1), 46, 56, 56, SPARK, 9, 0.3, { fall: 12 }),
	]),
	HydraulicPress: scene((on, t) => [
		at(50, 90, p.solid(box(-36, -5, 72, 9), IRON), pop(on(-0.05, 1), 0.1)),
		faded(
			on(-0.05, 0.06) * (1 - on(0.88, 1)),
			at(
				50 + Math.sin(t * 130) * swell(on(0.3, 0.66)),
				slam(t, [0.08, 24], [0.26, 62]) +
					14 * on(0.3, 0.62) -
					56 * smooth(on(0.7, 0.98)),
				p.press,
				1.3,
			),
		),
		times(
			2,
			(i) =>
				spray(on(0.25, 0.65), 26 + i * 48, 72, 24, SPARK, 5, 0.26, {
					heading: i ? -10 : 190,
					fan: 90,
				}) + dust(on(0.55, 1), 20 + i * 60, 70, 18, SNOW, 0.8),
		),
	]),
	WreckingBall: scene((on, t) => [
		streak(on(0.24, 0.52), coil(160, -150, 212, 212, 0.3, -0.1), 12, SNOW),
		impact(on(0.39, 0.66), TARGET, 50, 44, GOLD),
		faded(
			on(0, 0.06) * (1 - on(0.86, 1)),
			at(
				160,
				-150,
				at(0, 122, p.chain(66) + at(0, 86, p.ironBall), 1.1),
				1,
				slam(t, [0.12, 20], [0.4, -17]) +
					3 * swell(on(0, 0.24)) -
					3 * swell(on(0.4, 0.54)) +
					26 * smooth(on(0.5, 1)),
			),
		),
		spray(
			on(0.4, 0.95),
			TARGET + 4,
			50,
			48,
			p.solid(box(-16, -9, 32, 18), RUST),
			9,
			0.4,
			{ heading: -20, fan: 240, fall: 24, spin: 260 },
		),
		dust(on(0.44, 0.95), TARGET + 6, GROUND - 4, 44, STONE, 0.4),
	]),
	FranticLunge: scene((on) => [
		times(5, (i) => {
			// The moment the other three effects are timed from, 0.13 apart: 0.08, 0.21, 0.34,
			// 0.47 and 0.6. The closing spray starts at 0.62, just after the fifth, so a change to
			// the spacing has to move that number as well.
			const hits = 0.08 + i * 0.13;
			// The remainders scatter the hits without randomness, so a given stab lands on the
			// same spot in each frame. They give 42,34, then 55,53, 46,72, 59,51 and 50,70. A
			// random value here would make the impact jump about while it plays.
			const [x, y] = [42 + ((i * 13) % 22), 34 + ((i * 19) % 40)];
			// A path that both the streak and the dagger follow, so the trail cannot part from the
			// blade. Even stabs start 44 above their mark and odd ones 44 below: the first runs
			// from 138,-10 to 56,34. It stops 14 to the right of the hit because the dagger's tip
			// lies well ahead of its own centre.
			const way = lob(138, y + (i % 2 ? 44 : -44), x + 14, y);
			// Trail, blade and burst are stacked in that order, so the burst covers the tip. The
			// flight ends at hits + 0.05 and the burst opens at hits + 0.03, a small overlap that
			// leaves no empty beat. Bursts grow from 22 to 38, and the fifth switches from gold to
			// the `RAGE` tones.
			return (
				streak(on(hits - 0.06, hits + 0.2), way, 4.5, STEEL) +
				fly(on(hits - 0.11, hits + 0.05), way, p.dagger, 1.1) +
				impact(
					on(hits + 0.03, hits + 0.26),
					x,
					y,
					22 + i * 4,
					i < 4 ? GOLD : RAGE,
					7,
				)
			);
		}),
		spray(
			on(0.62, 1),
			50,
			46,
			62,
			at(0, 0, p.droplet(WATER), 1, -90),
			6,
			0.34,
			{ fan: 170, fall: 20 },
		),
	]),
	AlloyBurst: scene((on, t) => [
		gather(on(0, 0.24), CASTER + 34, 52, 34, p.star(GOLD), 7, 0.24),
		beam(on(0.22, 0.78), lob(CASTER + 34, 52, TARGET, 52), 9, STEEL),
		times(2, (i) =>
			streak(
				on(0.22 + i * 0.08, 0.7 + i * 0.08),
				wavy(lob(CASTER + 34, 52, TARGET, 52), 17, 2.5, t * 3 + i / 2),
				2.6,
				i ? RUST : GOLD,
			),
		),
		at(CASTER + 34, 52, p.gear(GOLD), 0.85 * pop(on(0, 0.85)), t * t * 900),
		spray(on(0.32, 0.85), TARGET, 52, 50, p.gear(STEEL), 6, 0.42, {
			spin: 300,
		}),
		spray(on(0.45, 1), TARGET + 1, 52, 46, p.star(GOLD), 9, 0.3, { spin: 200 }),
	]),
	CorrosiveBlast: scene((on) => [
		comet(
			on(0.02, 0.33),
			lob(CASTER + 22, 56, TARGET, 54, 32),
			4,
			ACID,
			p.flask(ACID),
			0.9,
			500,
		),
		at(
			TARGET,
			GROUND,
			p.solid(oval(0, 0, 38, 6), ACID, "", 1),
			pop(on(0.38, 1)),
		),
		splash(on(0.33, 0.75), TARGET, 72, 50, ACID),
		blast(on(0.32, 0.7), TARGET, 52, 28, ACID),
		spray(on(0.33, 0.7), TARGET, 52, 46, p.shard(SNOW), 6, 0.26, { spin: 200 }),
		drift(on(0.45, 1), TARGET, 78, 66, 0, -56, p.bubble(ACID), 9, 0.36),
	]),
	Backstab: scene((on, t) => [
		streak(on(0.08, 0.55), lob(150, 50, 58, 46, 34), 8, VOID),
		impact(on(0.3, 0.8), 70, 52, 26, RAGE, 7),
		at(
			slam(t, [0.06, 140], [0.32, 84]),
			38 - 30 * swell(on(0, 0.34)),
			p.dagger,
			1.3 * pop(on(-0.08, 0.66)),
			slam(t, [0.06, 210], [0.32, 140]) +
				6 * Math.sin(t * 70) * swell(on(0.32, 0.8)),
		),
		dust(on(-0.08, 0.55), 144, 50, 32, VOID, 0.9),
	]),
	SpikeEruption: scene((on) => [
		zigzag(
			on(0, 0.18) * (1 - on(0.8, 0.9)),
			lob(114, GROUND + 2, 26, GROUND + 2),
			2,
			1.4,
			GOLD,
		),
		erupt(on(0.1, 0.96), 108, 44, GROUND, p.spike(STEEL), 6, 0.55, 1.7, -6),
		erupt(
			on(0.16, 0.96),
			100,
			38,
			GROUND + 4,
			p.spike(GOLD),
			5,
			0.35,
			0.9,
			-12,
		),
		impact(on(0.42, 0.62), 44, 26, 18, GOLD, 4),
		at(72, 24, p.crown, 0.7 * pop(on(0.48, 1)), 12),
		dust(on(0.3, 0.75), 62, GROUND + 3, 38, STONE),
	]),
	DeepeningMadness: scene((on, t) => [
		streak(
			on(0.15, 0.7),
			wavy(lob(CASTER + 20, 52, TARGET, 52), 22, 3, t * 2),
			4,
			VOID,
		),
		at(
			glide(t, [0.18, CASTER + 44], [0.62, TARGET]),
			50,
			at(0, 0, p.spiral(VOID), 1.3, -t * t * 1500) +
				at(0, 0, p.eye(RAGE, 5 * Math.sin(t * 40)), 0.62, 0, on(0.08, 0.2)),
			(0.9 + 0.75 * on(0.2, 0.66)) * pop(on(0, 0.94)),
		),
		times(5, (i) =>
			at(
				104 + i * 24,
				i % 2 ? 80 : 20,
				p.eye(i % 2 ? JADE : GOLD, 6),
				0.55,
				i * 9 - 20,
				pop(on(0.26 + i * 0.06, 0.72 + i * 0.05)),
			),
		),
		times(2, (i) =>
			ring(on(0.62 + i * 0.12, 0.86 + i * 0.12), TARGET, 50, 48, PINK),
		),
	]),
	MendingStrike: scene((on, t) => [
		slash(on(0.02, 0.5), 50, 52, 100, 130, JADE, 8, -0.14),
		at(
			88,
			70,
			at(26, 0, p.sword),
			1.3 * pop(on(-0.06, 0.45)),
			slam(t, [0, -90], [0.22, -185]),
		),
		impact(on(0.16, 0.5), 48, 52, 30, STEEL),
		fly(
			on(0.42, 1),
			lob(46, 56, 84, 34, 10),
			p.heart(JADE) + at(0, 0, p.plus(SNOW), 0.45),
			1.1 * pop(on(0.42, 1)),
			14,
		),
		drift(on(0.4, 1), 54, 62, 84, 6, -50, p.plus(LEAF), 6, 0.36, { life: 0.6 }),
	]),
	SteelWhirl: scene((on, t) => [
		times(3, (i) =>
			streak(
				on(0.04 + i * 0.22, 0.48 + i * 0.22),
				coil(50, 52, 40, 38, i * 0.36, 0.8),
				4.5,
				STEEL,
			),
		),
		at(
			50 + 10 * Math.cos(t * 19),
			52 + 8 * Math.sin(t * 19),
			p.sawBlade,
			1.1 * pop(on(0, 0.92)),
			t * 1100,
		),
		times(3, (i) =>
			spray(
				on(0.14 + i * 0.24, 0.46 + i * 0.24),
				50 + i,
				54,
				46,
				SPARK,
				7,
				0.26,
				{ heading: i * 120, fan: 130 },
			),
		),
	]),
	Steamroll: scene((on, t) => {
		// Worked out once because both the position and the wheels need it. `p.roller(x * 4)`
		// turns the wheels 4 degrees for each unit travelled, so they slow down and stop with the
		// body; driving them from `t` would leave them spinning on the spot.
		const x = lerp(CASTER + 30, TARGET + 8, easeOut(on(0.04, 0.7), 2));
		// The puffs repeat the easing of `x` by hand. Puff i starts at 0.06 + i * 0.09, which is
		// 0.02 + i * 0.09 into the roller's 0.66 long window, so each appears 4 ahead of where the
		// roller's centre is at that moment. Change the 0.04 to 0.7 window and these numbers must
		// follow. The bump is a hop of up to 7 plus one full sine of tilt, -9 and then 9 degrees,
		// returning to level at 0.6.
		return [
			streak(
				on(0.08, 1),
				lob(CASTER + 10, GROUND + 3, TARGET + 26, GROUND + 3),
				2.6,
				IRON,
			),
			times(7, (i) =>
				dust(
					on(0.06 + i * 0.09, 0.4 + i * 0.09),
					lerp(CASTER + 34, TARGET + 12, easeOut((0.02 + i * 0.09) / 0.66, 2)),
					22,
					15,
					SNOW,
					0.8,
				),
			),
			impact(on(0.33, 0.56), TARGET, 60, 34, GOLD),
			at(
				x,
				58 + Math.sin(t * 80) - 7 * swell(on(0.36, 0.56)),
				p.roller(x * 4),
				1.4 * pop(on(0, 0.92), 0.1),
				-9 * Math.sin(on(0.34, 0.6) * 6.28),
			),
			spray(on(0.4, 0.85), TARGET, 76, 46, p.star(GOLD), 6, 0.3, { fan: 180 }),
		];
	}),
	DancingBlades: scene((on, t) => [
		times(3, (i) =>
			streak(
				on(0.1 + i * 0.2, 0.55 + i * 0.2),
				coil(50, 66, 38, 36, i * 0.4, 1, 0.3),
				2.6,
				PINK,
			),
		),
		times(4, (i) => {
			// 1.57 is about a quarter turn, which spaces the four swords evenly, and 9.4 is about
			// one and a half turns as `smooth(t)` goes from 0 to 1. The sine of this angle sets
			// both height and size, which reads as depth: at 1.57 a sword is lowest and at full
			// size, at 4.71 highest and at 0.7.
			const turn = smooth(t) * 9.4 + i * 1.57;
			return at(
				50 + 32 * Math.cos(turn),
				50 + 10 * Math.sin(turn) - 6 * Math.abs(Math.sin(t * 16 + i)),
				p.sword,
				(0.85 + 0.15 * Math.sin(turn)) * pop(on(i * 0.04, 0.86 + i * 0.03)),
				-90 + 26 * Math.sin(t * 16 + i),
			);
		}),
		drift(on(0.15, 1), 50, 34, 60, 0, -22, p.note(PINK), 4, 0.36, { spin: 20 }),
	]),
	ConspiracyTheory: scene((on, t) => {
		// Listed in the order the thread visits them. The first pin is repeated at the end so that
		// the fifth thread closes the loop; the notes take only the first five, or two sheets
		// would lie on the same spot. `as const` keeps each entry a pair, which the destructuring
		// below relies on.
		const pins = [
			[20, 24],
			[82, 68],
			[16, 70],
			[80, 22],
			[50, 84],
			[20, 24],
		] as const;
		// Threads come first so that the notes cover their ends, and the pyramid comes last, over
		// the crossing lines. Note i pops up at i * 0.08, 0.04 before its thread sets out. The
		// last thread arrives at 0.45 and the pyramid rises from 0.46, so the web is complete
		// before it is revealed.
		return [
			faded(
				1 - on(0.82, 0.92),
				times(5, (i) => {
					// With i from 0 to 4 both lookups stay inside the six entries; the fallback to
					// the first pin is there for the type of an indexed read.
					const [from, to] = [pins[i] ?? pins[0], pins[i + 1] ?? pins[0]];
					// Each thread takes 0.09 and the next sets out 0.08 after it, so neighbours
					// overlap by 0.01 and the line seems to run on without a pause: 0.04 to 0.13,
					// then 0.12 to 0.21.
					const u = on(0.04 + i * 0.08, 0.13 + i * 0.08);
					// A pair inside a template is joined with a comma, so `from` becomes `20,24`,
					// which path data accepts. `lob` returns a function of progress, and its point
					// at `u` is the moving end of the thread. Before the window opens an empty
					// string stands in, so no stub shows at the pin.
					return u > 0
						? p.rod(
								`M${from}L${lob(from[0], from[1], to[0], to[1])(u)}`,
								RAGE,
								0.8,
							)
						: "";
				}),
			),
			pins
				.slice(0, 5)
				.map(([x, y], i) =>
					at(
						x,
						y + 2,
						NOTE,
						0.55 * pop(on(i * 0.08, 0.92)),
						i * 11 - 20 + 4 * Math.sin(t * 30 + i),
					),
				)
				.join(""),
			impact(on(0.48, 0.78), 50, 50, 40, JADE, 12),
			at(50, 48, p.pyramid, 1.05 * pop(on(0.46, 0.98))),
		];
	}),
	VerticalPlummet: scene((on, t) => [
		at(104, 0, rush(on(-0.1, 0.5), -6, 56, 50, 54, STEEL), 1, 90),
		impact(on(0.28, 0.7), 54, 68, 38, GOLD),
		at(
			56,
			slam(t, [-0.15, -4], [0.3, 62]) - 6 * swell(on(0.32, 0.52)),
			p.anvil,
			1.35 * (1 - on(0.84, 1)),
			0,
			1.15 - 0.15 * on(0.28, 0.32) - 0.2 * swell(on(0.28, 0.42)),
		),
		dust(on(0.3, 1), 56, GROUND, 52, STONE),
	]),
	BoostedMetal: scene((on, t) => [
		running(on(0.28, 0.72))
			? times(2, (i) =>
					zigzag(
						on(0.28, 0.34),
						lob(44 + i * 12, -24, 40 + i * 20, 48),
						7,
						3,
						i ? GOLD : ICE,
						Math.floor(t * 22) + i,
					),
				)
			: "",
		times(2, (i) =>
			at(
				50 + (i ? 1 : -1) * slam(t, [0.1, 42], [0.28, 23]),
				-30,
				p.gear(i ? GOLD : STEEL),
				1.25 * pop(on(0, 0.92)),
				(i ? -1 : 1) * t * 420 + i * 22,
			),
		),
		at(50, -30, p.glint(GOLD), 1.3 * swell(on(0.24, 0.46))),
		impact(on(0.32, 0.72), 50, 40, 34, STEEL),
		spray(on(0.34, 0.95), 50, 46, 66, SPARK, 11, 0.36, { fan: 190, fall: 14 }),
	]),
} satisfies Record<string, Recipe>;
