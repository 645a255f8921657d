/*
 * Draws the moves of wood and plants, along with a few odd ones such as a honking klaxon and a
 * dream cloud, as functions of time that give picture markup. Most scenes follow one pattern:
 * something grows or flies during an early window, a hit falls at a fixed moment, and leaves or
 * splinters scatter from then on. Vines take a drawn length and a path, so multiplying a growing
 * value by a shrinking one makes them reach out and withdraw. Where an object changes from flying
 * to lying or sticking, two separate drawings meet at one time and place. Those shared numbers
 * have to be changed together.
 */
import {
	aura,
	coil,
	comet,
	drift,
	dust,
	erupt,
	gather,
	impact,
	lob,
	orbit,
	ring,
	rush,
	slash,
	splash,
	spray,
	streak,
	twinkle,
	vine,
	wavy,
} from "./brushes";
import {
	at,
	CASTER,
	easeOut,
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
	wheel,
} from "./kit";
import * as p from "./props";
import {
	BARK,
	CLAY,
	FIRE,
	GEM,
	GOLD,
	IRON,
	JADE,
	LEAF,
	PINK,
	RAGE,
	SAND,
	SNOW,
	WATER,
} from "./tones";

/**
 * Made once when the module loads and shared by the scenes, since the green leaf is the usual
 * thing to scatter and to set along vines. Scenes that want another colour call `p.leaf`
 * themselves, as GrowthSpurt does with PINK.
 */
const LEAFLET = p.leaf(LEAF);
/**
 * Stands in the leaf's place on the vines of Brambles and BriarSeed, which is what makes them look
 * thorny.
 */
const THORN = p.shard(SAND);

/**
 * LogThump shows how a flight is handed over. Its comet ends at 0.2 at TARGET - 6, 36 with size
 * 1.15, and the second log appears at t >= 0.2 with the same place and size. The comet's spin of
 * 380 is a full turn plus 20, and 20 is the angle the second log starts from. Alter one side alone
 * and the log jumps in mid-air.
 */
export const wood = {
	LogThump: scene((on, t) => [
		comet(
			on(-0.03, 0.2),
			lob(CASTER + 20, 50, TARGET - 6, 36, 26),
			6,
			SAND,
			p.log,
			1.15,
			380,
		),
		impact(on(0.18, 0.45), TARGET, 50, 38, GOLD),
		t >= 0.2
			? at(
					TARGET - 6 - 46 * easeOut(on(0.2, 0.8), 1.5),
					slam(t, [0.34, 36], [0.58, 74]) -
						18 * swell(on(0.2, 0.48)) -
						7 * swell(on(0.58, 0.72)),
					p.log,
					1.15 * (1 - on(0.86, 1)),
					20 - 200 * easeOut(on(0.2, 0.6), 1.5),
				)
			: "",
		spray(on(0.2, 0.7), TARGET, 46, 44, p.shard(BARK), 8, 0.28, {
			fall: 20,
			spin: 300,
		}),
		dust(on(0.57, 0.95), TARGET - 44, GROUND, 40, SAND),
	]),
	Entangle: scene((on) => {
		// Length of vine i: it grows over 0.35 of the scene, starting 0.08 later for each index,
		// so vine 1 grows from 0.08 to 0.43. The second factor doesn't depend on i, so both vines
		// withdraw together between 0.78 and 0.98.
		const grown = (i: number) =>
			easeOut(on(i * 0.08, 0.35 + i * 0.08), 2) * (1 - smooth(on(0.78, 0.98)));
		// Tightens the grip from a radius of 34 towards 24 once the window at 0.5 opens. Both
		// vines use r for their start and end radius, so they squeeze as one, and the leaves
		// shaken loose follow at 0.52.
		const r = 34 - 10 * pop(on(0.5, 1), 0.2, 0.01);
		return [
			dust(on(0, 0.35), 50, GROUND, 42, BARK),
			vine(
				grown(0),
				coil(50, 82, r, r * 0.8, 0.5, -1.6, 0.28, 52),
				3.8,
				LEAF,
				LEAFLET,
				7,
			),
			vine(
				grown(1),
				coil(50, 82, r, r * 0.9, 0, 1.3, 0.28, 42),
				3.4,
				JADE,
				LEAFLET,
				5,
			),
			spray(on(0.52, 0.95), 50, 50, 44, LEAFLET, 7, 0.3, {
				fall: 10,
				spin: 200,
			}),
		];
	}),
	Germinate: scene((on, t) => [
		at(
			50,
			GROUND,
			p.sprout,
			1.35 * pop(on(0.42, 1), 0.3),
			7 * Math.sin(t * 16),
		),
		at(
			50,
			slam(t, [0.05, 20], [0.22, 76]),
			p.seed(CLAY),
			0.62 * pop(on(0, 0.55)),
			20 * Math.sin(on(0.25, 0.45) * 19),
		),
		at(50, GROUND + 2, p.solid("M-22 0Q0-16 22 0Z", BARK), pop(on(0.16, 1))),
		dust(on(0.21, 0.5), 50, GROUND, 32, SAND),
		drift(on(0.18, 0.48), 50, 26, 26, 0, 48, p.droplet(WATER), 4, 0.22, {
			life: 0.6,
		}),
		ring(on(0.44, 0.75), 50, 56, 40, LEAF),
		twinkle(on(0.5, 1), 50, 44, 36, GOLD),
	]),
	GrowthSpurt: scene((on) => [
		aura(on(0, 0.9), LEAF),
		vine(
			easeOut(on(0.04, 0.42)) * (1 - on(0.84, 1)),
			wavy(lob(50, 90, 50, 8), 7, 1.5),
			5,
			LEAF,
			LEAFLET,
			6,
			0.52,
		),
		at(50, 10, p.flower(PINK), 0.85 * pop(on(0.3, 0.9)), 90 * on(0.3, 1)),
		spray(on(0.34, 1), 50, 22, 44, p.leaf(PINK), 7, 0.26, {
			fall: 26,
			spin: 240,
			heading: 90,
			fan: 250,
		}),
	]),
	LeafVolley: scene((on) => [
		orbit(
			on(0, 0.5),
			CASTER + 22,
			50,
			20,
			1,
			LEAFLET,
			4,
			0.45 * pop(on(0, 0.5)),
		),
		times(4, (i) => {
			// The leaves strike at 0.36, 0.47, 0.58 and 0.69. Because 17 is half of 34, the height
			// simply alternates between 38 and 55, in step with the slash, which changes its slant
			// on odd i.
			const [hits, y] = [0.36 + i * 0.11, 38 + ((i * 17) % 34)];
			// The list of arc heights holds one value for each of the four leaves, alternately
			// bending the flight one way and the other; a higher count needs a longer list. Slash
			// and spray start at `hits`, just as the flight of 0.22 ends.
			return (
				comet(
					on(hits - 0.22, hits),
					lob(CASTER + 26, 50, TARGET, y, [30, -26, 14, -10][i]),
					4.5,
					JADE,
					LEAFLET,
					0.85,
				) +
				slash(on(hits, hits + 0.2), TARGET, y, 60, i % 2 ? -40 : 40, LEAF) +
				spray(on(hits, hits + 0.3), TARGET + i, y, 36, LEAFLET, 5, 0.26, {
					fall: 12,
					spin: 260,
				})
			);
		}),
	]),
	TreeTrunkSmash: scene((on, t) => [
		dust(on(0, 0.3), 160, 96, 36, BARK),
		impact(on(0.49, 0.72), TARGET, 62, 48, GOLD),
		at(
			160,
			96,
			at(
				0,
				0,
				p.solid(
					"M-7 0Q-4-14-4-30H4Q4-14 7 0Z",
					BARK,
					line("M-1-4V-12M2-15V-22", BARK[0], 0.7),
				) + at(0, -12, p.tree, 0.95),
			),
			1.95 * pop(on(0, 0.88)),
			slam(t, [0.26, 0], [0.5, 76]) -
				14 * swell(on(0.16, 0.4)) -
				9 * swell(on(0.5, 0.62)),
		),
		dust(on(0.5, 0.92), TARGET - 14, 96, 60, SAND),
		spray(on(0.5, 1), TARGET, 62, 56, LEAFLET, 12, 0.36, {
			fan: 220,
			fall: 24,
			spin: 300,
		}),
	]),
	SylvanPulse: scene((on, t) => [
		at(
			CASTER + 32,
			52,
			p.flower(PINK),
			(0.85 + 0.1 * Math.sin(t * 40)) * pop(on(0, 0.7)),
			t * 120,
		),
		times(4, (i) => {
			// Pulses leave 0.1 apart and travel for 0.3, so up to three are under way at once. The
			// first arrives at 0.36, when the ring on the target has just begun at 0.35.
			const u = on(0.06 + i * 0.1, 0.36 + i * 0.1);
			const x = lerp(CASTER + 40, TARGET, u);
			// Without this check a pulse would stand at its start or end point outside its window.
			// The leaves circle at radius 26 flattened by 0.35, about 9, and are turned by 90
			// degrees to follow the upright oval of 9 by 26. The scale 0.5 + u makes a pulse grow
			// to three times its first size on the way.
			return running(u)
				? at(
						x,
						52,
						p.rod(oval(0, 0, 9, 26), LEAF, 3) +
							at(
								0,
								0,
								orbit(u + i / 3, 0, 0, 26, 0.35, LEAFLET, 3, 0.34),
								1,
								90,
							),
						0.5 + u,
					)
				: "";
		}),
		times(2, (i) =>
			ring(on(0.35 + i * 0.2, 0.7 + i * 0.2), TARGET, 52, 50, JADE),
		),
		spray(on(0.38, 1), TARGET, 52, 42, p.flower(PINK), 7, 0.42, { spin: 200 }),
	]),
	FragmentBurst: scene((on, t) => [
		t < 0.36
			? at(
					50,
					50,
					wheel(
						9,
						at(
							glide(t, [0, 40], [0.26, 26], [0.35, 10]),
							0,
							p.shard(BARK),
							0.55 * easeOut(on(0, 0.15)),
							180,
						),
					),
					1,
					t * t * 500,
				)
			: "",
		ring(on(0.34, 0.7), 50, 50, 68, LEAF, 0.62),
		spray(on(0.34, 0.95), 50, 50, 62, p.shard(BARK), 13, 0.62),
		spray(on(0.38, 1), 50, 50, 42, p.needle(SAND), 11, 0.4, { spin: 90 }),
		impact(on(0.32, 0.66), 50, 50, 42, GOLD, 12),
	]),
	// Jungle Rush plays this one, and Return to the Forest the next.
	ReturnToTheForest: scene((on) => [
		erupt(
			on(0, 0.8),
			CASTER + 34,
			TARGET - 20,
			GROUND + 2,
			times(3, (i) =>
				at(0, 0, at(19, 0, p.leaf(i % 2 ? LEAF : JADE)), 1, -125 + i * 35),
			),
			7,
			0.55,
			1,
			20,
		),
		rush(on(0, 0.5), CASTER + 20, TARGET, 46, 50, LEAF, 8),
		comet(
			on(0.04, 0.34) ** 1.4,
			lob(CASTER + 20, 56, TARGET - 6, 50, 14),
			12,
			LEAF,
			at(0, 0, p.paw(GOLD), 1, 90),
			1,
		),
		times(3, (i) =>
			slash(on(0.32, 0.66), TARGET - 14 + i * 14, 50, 74, 115, GOLD, 4.5, 0.08),
		),
		spray(on(0.34, 1), TARGET, 48, 48, LEAFLET, 11, 0.38, {
			fall: 14,
			spin: 300,
		}),
	]),
	JungleRush: scene((on) => [
		erupt(
			on(0, 0.95),
			CASTER + 44,
			TARGET + 22,
			GROUND - 2,
			p.pine,
			7,
			0.7,
			1.75,
		),
		erupt(
			on(0.1, 0.98),
			CASTER + 58,
			TARGET - 4,
			GROUND + 5,
			p.tree,
			5,
			0.6,
			1.65,
		),
		ring(on(0.48, 0.78), TARGET, 52, 46, LEAF),
		spray(on(0.5, 1), TARGET, 40, 48, LEAFLET, 8, 0.3, { fall: 24, spin: 260 }),
		drift(on(0.5, 1), 200, 54, 90, -120, -16, p.glint(GOLD), 8, 0.28, {
			life: 0.6,
		}),
	]),
	TendrilSlap: scene((on, t) => {
		// Progress of the whip along its arc: 0 at rest and 1 at the hit at 0.65. The swell pushes
		// it below 0 from 0.3 on, so the vine leans back before it strikes. Code that uses this
		// value must therefore accept negative numbers.
		const lash = slam(t, [0.5, 0], [0.65, 1]) - 0.3 * swell(on(0.3, 0.6));
		// `coil` gives a path, which is called right away for the single point where the vine's
		// tip is now. A negative lash asks for a point before the start of the arc, which is the
		// backswing.
		const tip = coil(160, 80, 64, 92, 0.7, 0.26)(lash);
		// The vine is rebuilt in every frame from its fixed root at 150, 90 to the moving tip. As
		// lash goes from 0 to 1 its waviness drops from 9 to 3 and its bend rises to 30, so it
		// goes from slack to taut. The impact opens at 0.64, a touch before the lash is complete.
		return [
			dust(on(0, 0.3), 150, GROUND, 30, BARK),
			streak(on(0.55, 0.78), coil(160, 84, 70, 92, 0.72, 0.25), 5, SNOW),
			vine(
				easeOut(on(0, 0.3), 2) * (1 - smooth(on(0.78, 1))),
				wavy(lob(150, 90, tip[0], tip[1], 30 * lash), 9 - 6 * lash, 1.3, t * 2),
				7,
				LEAF,
				LEAFLET,
				5,
				0.45,
			),
			impact(on(0.64, 0.88), TARGET, 54, 36, GOLD),
			spray(on(0.65, 1), TARGET, 52, 44, LEAFLET, 6, 0.3, {
				fall: 14,
				spin: 200,
			}),
		];
	}),
	Poke: scene((on, t) => [
		at(
			glide(
				t,
				[0.05, CASTER + 44],
				[0.3, 176],
				[0.38, 160],
				[0.46, 196],
				[0.56, 170],
				[0.64, 200],
				[0.9, 150],
			),
			54 + 3 * Math.sin(t * 22),
			p.stick,
			1.6 * pop(on(0, 0.95)),
			3 * Math.sin(t * 30),
		),
		impact(on(0.45, 0.62), TARGET - 8, 52, 18, GOLD, 6),
		impact(on(0.63, 0.85), TARGET - 4, 56, 27, GOLD, 7),
		spray(on(0.63, 1), TARGET - 6, 54, 34, p.shard(BARK), 2, 0.4, {
			fan: 120,
			fall: 20,
			spin: 200,
		}),
		at(TARGET + 22, 24, p.anger, 0.55 * pop(on(0.68, 1)), 12),
	]),
	Splinter: scene((on, t) => [
		t < 0.2
			? at(
					CASTER + 40,
					52,
					p.log,
					pop(on(0, 1), 0.08),
					80 + 8 * Math.sin(t * 110),
				)
			: "",
		impact(on(0.17, 0.36), CASTER + 40, 52, 30, CLAY),
		spray(on(0.19, 0.55), CASTER + 40, 52, 36, p.shard(BARK), 6, 0.45, {
			fall: 16,
			spin: 200,
		}),
		times(5, (i) => {
			// Hits come 0.06 apart, from 0.34 to 0.58. The remainders scatter the points over the
			// target: i = 3 gives 33 % 20 = 13 and 66 % 55 = 11, so TARGET - 3, 41.
			const [hits, x, y] = [
				0.34 + i * 0.06,
				TARGET - 16 + ((i * 11) % 20),
				30 + ((i * 22) % 55),
			];
			// Launches are 0.03 apart but hits 0.06, so the flights lengthen from 0.15 to 0.27 and
			// the burst arrives as a volley. From `hits` on, a still needle replaces the comet at
			// the same point and size. It slants by its height above or below the launch at 52, so
			// y = 30 gives -11 degrees, and its quiver dies out over 0.3.
			return (
				comet(
					on(0.19 + i * 0.03, hits),
					lob(CASTER + 40, 52, x, y),
					2,
					SAND,
					p.needle(CLAY),
					0.8,
				) +
				impact(on(hits, hits + 0.2), x + 12, y, 16, GOLD, 6) +
				(t >= hits
					? at(
							x,
							y,
							p.needle(CLAY),
							0.8 * (1 - on(0.86, 1)),
							(y - 52) / 2 + 14 * Math.sin(t * 80) * (1 - on(hits, hits + 0.3)),
						)
					: "")
			);
		}),
	]),
	Brambles: scene((on) => {
		// The four brambles start 0.09 apart, the last growing from 0.27 to 0.63. They withdraw
		// together between 0.8 and 0.99. The helper sits inside the callback because it needs this
		// frame's `on`.
		const grown = (i: number) =>
			easeOut(on(i * 0.09, 0.36 + i * 0.09), 2) * (1 - smooth(on(0.8, 0.99)));
		// Two coils wrap the middle and two wavy vines cross below from opposite sides, in
		// alternating colours so that the tangle stays readable. The flowers come last, from 0.42,
		// and their three heights must match the count of three.
		return [
			vine(
				grown(0),
				coil(50, 58, 34, 31, 0.36, 0.52),
				3.6,
				JADE,
				THORN,
				8,
				0.34,
			),
			vine(
				grown(1),
				coil(50, 58, 34, 28, 0.14, -0.5),
				3.6,
				BARK,
				THORN,
				8,
				0.34,
			),
			vine(
				grown(2),
				wavy(lob(10, 84, 92, 76), 6, 2),
				3.8,
				BARK,
				THORN,
				8,
				0.34,
			),
			vine(
				grown(3),
				wavy(lob(90, 86, 10, 68), 6, 1.5),
				3.2,
				JADE,
				THORN,
				7,
				0.34,
			),
			times(3, (i) =>
				at(
					20 + i * 30,
					[44, 78, 40][i] as number,
					p.flower(RAGE),
					0.42 * pop(on(0.42 + i * 0.05, 0.88)),
					i * 30,
				),
			),
		];
	}),
	WildFlurry: scene((on, t) => [
		times(7, (i) =>
			slash(
				on(0.1 + i * 0.09, 0.32 + i * 0.09),
				50 + 9 * Math.cos(i * 2),
				52 + 9 * Math.sin(i * 2),
				76,
				i * 137,
				i % 2 ? JADE : LEAF,
				5.5,
			),
		),
		[GOLD, FIRE, LEAF]
			.map((c, i) =>
				orbit(
					t * (2.4 + i * 0.5) + i / 7,
					50,
					34 + i * 18,
					(38 - i * 5) * easeOut(on(0, 0.2)),
					0.4,
					p.leaf(c),
					3,
					0.36 * pop(on(i * 0.04, 0.85)),
				),
			)
			.join(""),
		spray(on(0.76, 1), 50, 52, 44, p.leaf(GOLD), 9, 0.34, { spin: 200 }),
	]),
	BigDream: scene((on, t) => [
		times(3, (i) =>
			at(
				CASTER + 20 + i * 13,
				52 - i * 6,
				p.orb(SNOW),
				(0.14 + i * 0.07) * pop(on(i * 0.05, 0.6)),
			),
		),
		at(
			glide(t, [0.45, 146], [0.68, TARGET - 4]),
			34 + 2 * Math.sin(t * 12),
			p.cloud(GEM) +
				at(-3, -4, p.moon, 0.48, 12 * Math.sin(t * 10)) +
				at(12, 0, p.star(GOLD), 0.22, t * 200),
			1.5 * pop(on(0.12, 0.84), 0.35),
		),
		drift(on(0, 0.55), CASTER + 4, 36, 20, 10, -26, p.zed, 3, 0.36, {
			life: 0.6,
		}),
		drift(on(0.6, 0.92), TARGET, 40, 64, 0, 46, p.star(GOLD), 7, 0.38, {
			spin: 160,
		}),
		ring(on(0.78, 1), TARGET, 50, 48, PINK),
		spray(on(0.78, 1), TARGET, 48, 48, p.star(PINK), 8, 0.4, { spin: 120 }),
		impact(on(0.78, 0.98), TARGET, 50, 38, GOLD, 5),
	]),
	VitalitySap: scene((on) => {
		// Kept in a variable because two things follow it: the vine is drawn along it towards the
		// target, and the hearts travel it back. A change to the path moves both.
		const root = wavy(lob(CASTER + 14, 64, TARGET, 54), 11, 2);
		// The vine gets to the target at 0.42, the impact opens at 0.4 and the first heart leaves
		// at 0.46, so the sap seems to flow only once the root has taken hold. The plus signs rise
		// at the caster from 0.72, just before the first heart arrives at 0.76.
		return [
			vine(
				easeOut(on(0, 0.42), 1.5) * (1 - smooth(on(0.84, 1))),
				root,
				5,
				LEAF,
				LEAFLET,
				8,
				0.36,
			),
			impact(on(0.4, 0.6), TARGET, 54, 28, RAGE),
			gather(on(0.4, 0.7), TARGET, 54, 40, p.mote(PINK), 8, 0.3),
			times(3, (i) => {
				// Starts are 0.07 apart but ends 0.06, so the later hearts move slightly faster:
				// 0.3, 0.29 and 0.28 of the scene.
				const u = on(0.46 + i * 0.07, 0.76 + i * 0.06);
				// 1 - u reverses the path: at u = 0 the heart is at the target, at u = 1 by the
				// caster. The check keeps waiting and delivered hearts from being drawn at the
				// ends.
				return running(u)
					? at(...root(1 - u), p.heart(RAGE), 0.6 - i * 0.08)
					: "";
			}),
			drift(on(0.72, 1), CASTER, 60, 46, 0, -36, p.plus(LEAF), 4, 0.36, {
				life: 0.7,
			}),
		];
	}),
	WatermelonSeed: scene((on, t) => [
		at(
			50,
			22,
			p.seed(IRON),
			0.45 * pop(on(0, 0.2), 0.4),
			20 * Math.sin(t * 70),
		),
		t < 0.5
			? at(
					50,
					slam(t, [0.36, 20], [0.5, 54]),
					p.melon,
					1.35 * pop(on(0.14, 1), 0.22),
					10 * Math.sin(t * 30),
					1 + 0.2 * on(0.42, 0.5),
				)
			: "",
		splash(on(0.5, 0.85), 50, 72, 50, RAGE),
		spray(on(0.5, 1), 50, 56, 46, p.melonSlice, 5, 0.8, {
			fan: 240,
			fall: 30,
			spin: 160,
		}),
		spray(on(0.5, 0.95), 51, 54, 56, p.seed(IRON), 9, 0.18, { fall: 12 }),
		impact(on(0.49, 0.66), 50, 56, 34, PINK),
	]),
	BriarSeed: scene((on, t) => [
		times(5, (i) =>
			vine(
				easeOut(on(0.36, 0.64)) * (1 - on(0.84, 1)),
				coil(50, 54, 6, 40, i / 5, 0.3),
				3,
				LEAF,
				THORN,
				4,
				0.22,
			),
		),
		at(
			50,
			slam(t, [0.05, 20], [0.26, 54]) - 6 * swell(on(0.26, 0.36)),
			p.burr,
			(0.75 + 0.25 * swell(on(0.32, 0.46))) * pop(on(0, 0.96)),
			300 * easeOut(t),
		),
		ring(on(0.34, 0.66), 50, 54, 42, GOLD),
	]),
	Awooga: scene((on, t) => {
		// Two presses of the horn in one value. Their windows, 0.16 to 0.34 and 0.42 to 0.6, don't
		// overlap, so adding them doesn't make a stronger press. The klaxon's shape, place, tilt
		// and stretch all read this sum.
		const squeeze = swell(on(0.16, 0.34)) + swell(on(0.42, 0.6));
		return [
			times(6, (i) => {
				// Splits six sound waves into two groups of three, one for each press. The extra
				// 0.11 from i = 3 on gives starts at 0.18, 0.23, 0.28 and then 0.44, 0.49, 0.54,
				// each group beginning 0.02 after its press.
				const sets = 0.18 + i * 0.05 + (i > 2 ? 0.11 : 0);
				const u = on(sets, sets + 0.28);
				// The wave widens from 0.8 to 2 as it travels while its line thins. The fourth
				// power holds the line back from thinning until late: halfway it is still about
				// 3.2 of 3.4, and it reaches 0 at the end.
				return running(u)
					? at(
							lerp(122, TARGET + 24, u),
							50,
							p.rod("M-5-18Q8 0-5 18", i % 2 ? SNOW : GOLD, 3.4 * (1 - u ** 4)),
							0.8 + 1.2 * u,
						)
					: "";
			}),
			at(
				CASTER + 44 - 4 * squeeze,
				52,
				p.klaxon(squeeze),
				1.3 * pop(on(0, 0.9)),
				-6 * squeeze,
				1 + 0.25 * squeeze,
			),
			drift(on(0.22, 1), 160, 66, 50, 70, -44, p.note(PINK), 5, 0.5, {
				spin: 24,
			}),
			orbit(
				t * 2,
				TARGET,
				26,
				24,
				0.3,
				p.star(GOLD),
				3,
				0.32 * pop(on(0.45, 1)),
				true,
			),
		];
	}),
	BoostedWood: scene((on) => [
		times(2, (i) =>
			vine(
				easeOut(on(i * 0.05, 0.4), 2) * (1 - smooth(on(0.78, 0.96))),
				wavy(lob(50, 66, 50, -32), i ? 24 : -24, 1),
				6,
				i ? LEAF : JADE,
				LEAFLET,
				6,
				0.48,
			),
		),
		ring(on(0.34, 0.6), 50, -26, 42, GOLD),
		at(
			50,
			-24,
			p.cloud(LEAF) +
				times(4, (i) =>
					at(
						i * 11 - 17,
						i % 2 ? -8 : 2,
						p.orb(GOLD),
						0.16 * pop(on(0.42 + i * 0.04, 1)),
					),
				),
			1.9 * pop(on(0.26, 0.85)),
			4 * Math.sin(on(0.3, 1) * 12),
		),
		impact(on(0, 0.18), 50, 44, 30, LEAF),
		drift(on(0.45, 1), 50, -24, 110, 0, 84, p.leaf(GOLD), 10, 0.36, {
			spin: 240,
			life: 0.55,
		}),
	]),
} satisfies Record<string, Recipe>;
