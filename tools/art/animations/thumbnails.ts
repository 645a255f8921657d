/** What each move's card shows, in a square of 100. */
import type { CardName } from "../../../src/data/skillIds";
import {
	aura,
	beam,
	blast,
	blaze,
	bristle,
	coil,
	comet,
	drift,
	dust,
	erupt,
	flame,
	impact,
	lob,
	orbit,
	plume,
	ring,
	rush,
	slash,
	splash,
	spray,
	streak,
	tornado,
	vine,
	wavy,
	whirl,
	zigzag,
} from "./brushes";
import {
	at,
	box,
	disc,
	faded,
	fill,
	line,
	mirrored,
	oval,
	times,
	wheel,
} from "./kit";
import * as p from "./props";
import {
	ACID,
	BARK,
	CLAY,
	DEEP,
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
	SAND,
	SNOW,
	STEEL,
	STONE,
	type Tones,
	VOID,
	WATER,
} from "./tones";

/**
 * Puts art on the middle of the card. The art should be drawn around its own origin, because that
 * origin is what lands on (50, 50) and what the size and turn work from. Several calls in one list
 * stack concentrically, so the sizes decide what stays visible: Repurpose sets a rock at 0.62
 * inside a cycle at 1.85, and DeepeningMadness an eye at 1.1 on a spiral at 2.3. Use at directly
 * for a subject that sits off centre.
 */
const mid = (art: string, size = 1.7, degrees = 0) =>
	at(50, 50, art, size, degrees);
/**
 * A low hill across the full width, filled down to the bottom edge in the first tone, with a band
 * of the second tone along its crest. The curve's control point lies 10 above its ends, but a
 * quadratic curve rises only half that far. With y = 80 the surface is therefore at 84 on both
 * sides and 79 in the middle, and the band is 5 to 5.5 thick. The fill hides whatever was painted
 * earlier, which is how ReturnToTheForest buries the feet of its pines and StoneSurge the roots of
 * its crags, so its place in a list matters.
 */
const ground = (c: Tones, y = 80) =>
	fill(`M0 ${y + 4}Q50 ${y - 6} 100 ${y + 4}V100H0Z`, c[0]) +
	fill(`M0 ${y + 4}Q50 ${y - 6} 100 ${y + 4}v5Q50 ${y} 0 ${y + 9}Z`, c[1]);
/**
 * Two sheets of water, the first in the given tones at y and the second in DEEP, 11 lower and 12
 * further left. Each swell is 25 wide, so a shift of 12 puts the peaks of one sheet near the dips
 * of the other. Five swells starting at -5 reach 120, and the shifted sheet still spans -17 to
 * 108, so no side edge shows on the card. Each sheet is 80 deep, so y has to be at least 20 for
 * the first one to reach the bottom. Things listed before it end up partly under water, as the
 * wave in SurgingTides does.
 */
const sea = (c: Tones, y: number) =>
	times(2, (i) =>
		at(
			-i * 12,
			y + i * 11,
			p.solid(`M-5 0${"q12.5 9 25 0".repeat(5)}V80H-5Z`, i ? DEEP : c, "", 0),
		),
	);
/**
 * Three sparkles of falling size, placed by hand about 39 to 45 units from the centre so that they
 * frame the subject instead of covering it. The positions are fixed and only the tones vary, so a
 * card with something in the upper right, left or lower right should place its own glint, as
 * Sharpen and HardCrust do. The lists here put it last, which keeps the sparkles on top.
 */
const glints = (c: Tones) =>
	at(82, 19, p.glint(c), 0.42) +
	at(15, 32, p.glint(c), 0.26) +
	at(86, 72, p.glint(c), 0.2);
/**
 * Draws art and its mirror image on either side of the card's vertical midline. Inside it, x is
 * measured from that midline while y stays a card coordinate, because the shift is 50 across and 0
 * down. In FesteringFlame a disc at (8, 64) becomes two eyes at x = 58 and x = 42, both at y = 64.
 * Art given with ordinary card coordinates would land 50 too far right, and x should stay below 50
 * or both copies leave the card.
 */
const pair = (art: string) => at(50, 0, art + mirrored(art));
/**
 * The flame's first argument is taken from x, so flames standing side by side do not get the same
 * value: in FieryRampage x of 20, 46 and 72 gives about 0.22, 0.51 and 0.8. Two flames at the same
 * x do share it, whatever their height or size. The calls here use x from 19 to 81, which keeps
 * the value between about 0.21 and 0.9. The tones come before the turn, so a tilted flame has to
 * name its palette even when it is the default, as in FlamesOfFury.
 */
const fire = (x: number, y: number, size: number, c = FIRE, degrees = 0) =>
	at(x, y, flame(x / 90, c), size, degrees);
/**
 * Shorthand for scattering pieces with the spray brush, with 0.6 as its first argument and a reach
 * of 54, slightly more than the 50 from the centre to a card edge. It passes no options, so a
 * scatter that needs a heading, fan or spin calls spray itself. WildFlurry shows both: gold leaves
 * through this helper, then fiery ones through spray with a heading and a spin.
 */
const bits = (piece: string, count: number, size: number, x = 50, y = 50) =>
	spray(0.6, x, y, 54, piece, count, size);

/**
 * The Record type demands an entry for every card name. Each list runs from back to front, so
 * moving a line changes what covers what. Paths may start or end outside 0 to 100 so that a trail
 * seems to enter or leave the card. Where a loop picks from an inline array, its count must match
 * the array's length: LeafVolley casts its picks to number, so the compiler would not notice a
 * missing one. Grids come from the index: in Downpour, i = 4 is column 1, row 1, giving x = 20 +
 * 28 - 5 + 8 = 51 and y = 56 + 15 = 71.
 */
export const thumbnails: Record<CardName, string[]> = {
	Isolate: [
		sea(WATER, 70),
		at(50, 72, p.solid("M-26 4Q0-14 26 4Z", SAND)),
		at(50, 53, p.pet("sad"), 0.8),
		faded(0.8, at(50, 48, p.bubble(WATER), 1.9)),
	],
	MeaningOfLife: [
		ring(0.5, 50, 74, 54, WATER, 0.25),
		at(50, 58, p.lotus, 1.6),
		at(50, 18, p.glint(GOLD), 0.6),
	],
	IceBreath: [
		plume(0.5, lob(30, 58, 104, 40), 17, ICE, false),
		at(20, 60, p.pet("calm"), 1),
		at(76, 44, p.snowflake, 0.8),
		at(54, 22, p.snowflake, 0.35),
	],
	RipCurrent: [
		fill("M0 84Q50 74 100 84V100H0Z", SAND[1]),
		line(
			"M8 62q7-8 14 0t14 0M66 66q7-8 14 0t14 0M4 38q7-8 14 0M78 40q7-8 14 0",
			WATER[2],
			4,
		),
		line("M34 80C34 58 66 62 61 34", ICE[2], 17),
		fill("M58 6 84 37 36 35Z", ICE[2]),
		at(46, 61, p.lifebuoy, 0.95, 24),
	],
	Downpour: [
		times(9, (i) =>
			at(
				20 + (i % 3) * 28 + Math.floor(i / 3) * -5 + 8,
				56 + Math.floor(i / 3) * 15 + (i % 2) * 4,
				p.droplet(ICE),
				0.36,
				12,
			),
		),
		at(50, 32, p.cloud(STEEL), 1.6),
	],
	ColdSnap: [
		impact(0.36, 50, 46, 34, SNOW),
		at(28, 62, p.shard(ICE), 1.25, 145),
		at(73, 62, p.shard(ICE), 1.25, 38),
		spray(0.5, 50, 44, 42, p.shard(ICE), 5, 0.3, { fan: 130 }),
	],
	FrostArmor: [
		bristle(0.6, 50, 52, 22, 250, p.crystal(ICE), 7, 0.6),
		mid(p.shield(ICE, at(0, -1, p.snowflake, 0.6)), 1.55),
	],
	Undertow: [
		whirl(0.5, 50, 54, 54, WATER, 5, 0.8),
		at(50, 50, p.pet("wide"), 0.62, 24),
	],
	IceShatter: [
		bits(p.shard(ICE), 11, 0.55),
		mid(p.iceCube, 1.35, 12),
		zigzag(1, lob(56, 24, 44, 76), 5, 2, DEEP),
	],
	ArcticGust: [
		times(3, (i) =>
			p.rod(
				`M4 ${36 + i * 18}H${[52, 76, 44][i]}c16 0 16-19 3-19-8 0-9 9-3 10`,
				SNOW,
				3.6,
			),
		),
		at(78, 78, p.snowflake, 0.62),
		at(20, 18, p.snowflake, 0.42),
	],
	Snowpocalypse: [
		ground(SNOW),
		comet(0.9, lob(-20, -20, 66, 70), 20, ICE, p.snowball, 1.25, 0),
		comet(0.9, lob(46, -20, 88, 28), 8, ICE, p.snowball, 0.5, 0),
		comet(0.9, lob(-20, 28, 22, 74), 7, ICE, p.snowball, 0.45, 0),
	],
	ColdShoulder: [
		at(46, 58, p.pet("cross"), 1.5, -10),
		at(72, 64, p.iceCube, 0.85, 14),
		at(76, 22, p.snowflake, 0.55),
	],
	HydroGulp: [
		at(48, 56, p.glass(0.7), 1.7, -8),
		at(82, 30, p.heart(PINK), 0.45, 14),
		at(16, 44, p.droplet(ICE), 0.45),
	],
	SuperSoak: [
		streak(0.4, lob(56, 46, 104, 20, 6), 9, ICE),
		spray(0.5, 70, 38, 32, p.mote(ICE), 6, 0.25, { heading: -20, fan: 150 }),
		at(38, 58, p.pistol, 1.4, -24),
	],
	BubbleBlast: [
		at(58, 44, p.bubble(ICE), 1.55),
		at(23, 72, p.bubble(ICE), 0.85),
		at(20, 26, p.bubble(ICE), 0.5),
		at(78, 83, p.bubble(ICE), 0.55),
	],
	IcyRapids: [
		sea(WATER, 56),
		at(34, 50, p.iceCube, 0.95, -18),
		at(74, 62, p.iceCube, 0.65, 22),
		streak(0.42, wavy(lob(-5, 70, 106, 84), 4, 2), 6, ICE),
		at(74, 24, p.snowflake, 0.5),
	],
	SpikedShell: [at(50, 54, p.shell, 1.75)],
	SpineBarrage: [
		times(5, (i) =>
			at(30, 70, at(50, 0, p.needle(SNOW), 0.7), 1, -92 + i * 24),
		),
		at(30, 70, p.urchin, 1.2),
	],
	SurgingTides: [
		at(16, 20, p.moon, 0.5),
		at(52, 88, p.wave(WATER), 1.6),
		sea(WATER, 82),
	],
	LatentMisery: [
		at(50, 56, p.hourglass, 1.55),
		at(74, 22, p.cloud(IRON), 0.75),
		at(82, 44, p.droplet(ICE), 0.32),
	],
	ImaginaryFriend: [
		at(66, 44, faded(0.85, p.pet("calm", ICE[2], DEEP[1])), 1.3, 10),
		at(32, 66, p.pet("wide"), 1.15, -6),
		at(24, 22, p.heart(PINK), 0.42, -14),
	],
	DraconicZen: [
		streak(0.45, coil(50, 50, 39, 39, 0.2, 0.95), 5, SNOW),
		at(52, 52, p.dragon(JADE, 0), 1.2),
	],

	Gaslight: [
		at(50, 54, p.lantern(at(0, 13, flame(0.3, JADE), 0.6)), 1.7),
		at(16, 36, p.query(GEM), 0.5, -16),
		at(85, 62, p.query(GEM), 0.5, 16),
	],
	Backstab: [
		at(36, 64, p.pet("wide"), 1.3, -14),
		slash(0.42, 72, 40, 64, 115, RAGE, 4, -0.2),
		at(72, 32, p.dagger, 1.2, 128),
	],
	ConspiracyTheory: [
		line("M16 20 84 22 20 84 86 80 16 20", RAGE[1], 1.8),
		orbit(
			0.125,
			50,
			52,
			46,
			0.92,
			p.paper(at(0, 2, p.query(IRON), 0.55)),
			4,
			0.55,
			true,
		),
		mid(p.pyramid, 1.4),
	],
	Steamroll: [
		ground(STONE),
		dust(0.35, 62, 16, 18, SNOW, 0.6),
		at(49, 53, p.roller(0), 1.5),
	],
	Oxidize: [
		mid(p.gear(STEEL), 1.75),
		at(
			50,
			50,
			p.solid(
				"M-4-27Q10-30 20-19 30-6 24 12 16 28 0 26 6 16 12 12 18 0 8-8-6-14-4-27Z",
				RUST,
				disc(15, -10, 2.5, RUST[0]) + disc(17, 10, 2, RUST[2]),
			),
		),
		spray(0.6, 70, 60, 34, p.rock(RUST), 5, 0.2, { heading: 50, fan: 100 }),
	],
	Sharpen: [
		at(54, 72, p.solid(box(-28, -8, 56, 16, 4), CLAY), 1, 8),
		at(48, 46, p.sword, 1.85, -32),
		spray(0.5, 56, 52, 38, p.needle(GOLD), 6, 0.28, { heading: 5, fan: 80 }),
		at(80, 24, p.glint(GOLD), 0.65),
	],
	HydraulicPress: [
		at(50, 46, p.press, 1.5),
		p.solid(box(8, 80, 84, 14), IRON),
		at(50, 66, p.pet("wide"), 1.35, 0, 0.55),
	],
	LaserPrecision: [
		beam(0.4, lob(-6, 104, 54, 46), 3, RAGE),
		at(54, 46, p.crosshair(RAGE), 1.8),
		at(54, 46, p.glint(PINK), 0.7),
	],
	Temper: [
		at(52, 72, p.anvil, 1.45),
		p.rod("M30 51H72", FIRE, 4),
		spray(0.5, 56, 48, 42, p.needle(GOLD), 7, 0.26, { fan: 170 }),
		at(14, 34, p.hammer(STEEL), 1.1, -10),
	],
	SmoothSwipe: [slash(0.42, 50, 50, 108, -32, STEEL, 12, 0.24), glints(GOLD)],
	IronClaw: [
		times(3, (i) =>
			slash(0.42, 52 + i * 13, 70 - i * 13, 70, 132, RAGE, 4.5, -0.14),
		),
		at(40, 40, p.claw, 1.45, -42),
	],
	NervesOfSteel: [
		mid(
			p.shield(
				STEEL,
				line("M-13 0H-7L-4-9 2 9 6 0H13", RAGE[1], 2.4) +
					times(2, (i) => disc(i * 24 - 12, -10, 1.4, STEEL[0])),
			),
			1.8,
		),
		glints(STEEL),
	],
	AlloyBurst: [
		beam(0.4, lob(-4, 96, 60, 42), 12, STEEL),
		spray(0.6, 60, 42, 46, p.star(GOLD), 7, 0.36),
		at(60, 42, p.gear(GOLD), 0.85),
	],
	CorrosiveBlast: [
		splash(0.45, 50, 88, 48, ACID),
		at(50, 46, p.flask(ACID), 1.45, 18),
	],
	SteelWhirl: [
		times(3, (i) => streak(0.45, coil(50, 50, 42, 42, i / 3, 0.3), 3.4, SNOW)),
		mid(p.sawBlade, 1.55),
	],
	MendingStrike: [
		mid(p.sword, 1.85, -48),
		mid(p.plaster, 1.25, 36),
		at(20, 22, p.plus(LEAF), 0.5),
		at(82, 78, p.plus(LEAF), 0.4),
	],
	WreckingBall: [
		spray(0.6, 74, 66, 36, p.rock(RUST), 7, 0.36),
		at(22, -6, p.chain(40) + at(0, 53, p.ironBall), 1.45, -24),
	],
	FranticLunge: [
		rush(0.5, -10, 70, 52, 70, SNOW, 9),
		at(40, 54, p.pet("wide"), 1.15, 20),
		at(74, 60, p.dagger, 0.95, 8),
		at(22, 22, p.droplet(WATER), 0.36, 130),
	],
	VerticalPlummet: [
		at(100, 0, rush(0.5, -10, 60, 50, 70, SNOW, 9), 1, 90),
		impact(0.36, 50, 88, 34, GOLD),
		at(54, 58, p.anvil, 1.55, 6),
	],
	DancingBlades: [
		orbit(0.06, 50, 50, 32, 1, at(0, 0, p.sword, 1, -20), 4, 1),
		mid(p.note(PINK), 0.85),
	],
	DeepeningMadness: [mid(p.spiral(VOID), 2.3), mid(p.eye(RAGE), 1.1)],
	Toxify: [
		at(50, 44, p.heart(ACID), 1.75),
		line(
			"M35 34l9 9m0-9-9 9M56 34l9 9m0-9-9 9M42 55q4-4 8 0t8 0",
			VOID[0],
			2.8,
		),
		at(32, 76, p.droplet(VOID), 0.45),
		at(68, 84, p.droplet(VOID), 0.38),
		at(86, 16, p.bubble(ACID), 0.32),
	],
	RegalSpikes: [
		bristle(0.6, 50, 76, 12, 130, p.spike(STEEL), 7, 1.35),
		at(50, 68, p.crown, 1.35),
	],

	Devour: [
		fill(oval(50, 50, 35, 26), RAGE[0]),
		at(50, 56, p.pet("wide"), 0.55),
		mid(p.jaws(VOID, 7), 1.7),
	],
	Grounding: [
		ground(CLAY),
		at(50, 74, p.solid(oval(0, 0, 29, 11), STONE)),
		at(48, 54, p.solid(oval(0, 0, 21, 9), SAND)),
		at(51, 38, p.solid(oval(0, 0, 14, 7), STONE)),
		at(50, 25, p.solid(oval(0, 0, 8, 5.5), SAND)),
		glints(LEAF),
	],
	Excavation: [
		ground(CLAY, 74),
		spray(0.55, 68, 74, 38, p.rock(CLAY), 6, 0.32, { fan: 170 }),
		at(14, 62, p.pickaxe, 1.6, -22),
		at(34, 86, p.gem(JADE), 0.42),
	],
	Crystallize: [ground(STONE), at(50, 84, p.cluster(GEM), 1.75), glints(GEM)],
	Erode: [
		at(42, 92, p.crag(CLAY), 2),
		times(3, (i) =>
			streak(
				0.45,
				wavy(lob(20, 34 + i * 19, 106, 26 + i * 19), 3, 1.4),
				3.4,
				SAND,
			),
		),
		spray(0.6, 52, 50, 50, p.rock(CLAY), 8, 0.18, { heading: 0, fan: 80 }),
	],
	QuakingRetribution: [
		ground(CLAY, 70),
		impact(0.36, 50, 70, 42, RAGE),
		zigzag(1, lob(50, 72, 6, 96), 4, 2.4, FIRE),
		zigzag(1, lob(50, 72, 96, 94), 4, 2.4, FIRE),
		at(50, 40, p.fist(STONE), 1.45, 90),
	],
	CrystalBeam: [
		times(4, (i) =>
			beam(
				0.4,
				lob(40, 56, 112, 2 + i * 21),
				5,
				[PINK, GOLD, JADE, WATER][i] as Tones,
			),
		),
		at(34, 58, p.gem(GEM), 1.35, -14),
	],
	Geosquash: [
		ground(CLAY, 84),
		at(50, 78, p.pet("wide"), 1.3, 0, 0.4),
		at(50, 40, p.rock(STONE), 1.75),
		pair(dust(0.3, 38, 82, 16, SAND, 0.6)),
	],
	Repurpose: [mid(p.cycle(LEAF), 1.85), mid(p.rock(STONE), 0.62)],
	Mineralize: [
		mid(p.heart(GEM), 1.9),
		line(
			"M22 38H78M36 38 50 82 64 38 50 31 36 38 32 24M64 38 68 24",
			GEM[3],
			1.3,
		),
		at(82, 76, p.plus(LEAF), 0.5),
		at(16, 74, p.glint(GOLD), 0.35),
	],
	ReflectingStone: [
		at(36, 54, p.gem(JADE), 1.55, 18),
		zigzag(1, lob(104, 86, 58, 54), 3, 2.4, VOID),
		zigzag(1, lob(58, 54, 94, 10), 3, 2.4, GOLD),
		at(58, 54, p.glint(GOLD), 0.85),
	],
	Landslide: [
		p.solid("M-5 26 105 92V105H-5Z", BARK),
		dust(0.35, 26, 42, 26, SAND, 0.6),
		at(66, 56, p.rock(STONE), 1.05, 30),
		at(36, 26, p.rock(STONE), 0.68),
		at(42, 60, p.rock(CLAY), 0.48, 70),
		at(68, 20, p.rock(CLAY), 0.3),
	],
	StoneSurge: [
		erupt(0.6, 14, 72, 88, p.crag(STONE), 4, 0.7, 1.9, 8),
		ground(CLAY, 86),
		at(24, 34, p.rock(STONE), 0.4),
		at(44, 18, p.rock(STONE), 0.26, 60),
	],
	DecompositionAura: [
		ring(0.45, 50, 78, 56, ACID, 0.3),
		drift(0.5, 50, 60, 90, 0, -60, p.mote(ACID), 16, 0.25),
		at(44, 82, p.mushroom(VOID), 1.5),
		at(76, 86, p.mushroom(RUST), 0.75, 12),
	],
	Dissolve: [
		fill(oval(50, 82, 40, 9), JADE[1]),
		p.solid(
			"M24 44 34 22 58 16 76 34V62q-4 10-8-2-4-6-6 16-5 9-8-4-3-12-8-6-3 14-8 4-2-14-7-10-7 6-7-16Z",
			STONE,
			fill("M0 50Q30 40 50 52T100 48V100H0Z", JADE[1]),
		),
		at(84, 56, p.bubble(JADE), 0.36),
		at(15, 66, p.bubble(JADE), 0.28),
	],
	CrystalSmash: [
		at(58, 92, p.cluster(PINK), 1.2),
		impact(0.36, 58, 52, 26, GOLD),
		spray(0.6, 58, 54, 48, p.shard(PINK), 8, 0.38),
		at(10, 46, p.hammer(STONE), 1.35, -22),
	],
	ImminentShockwave: [
		times(3, (i) =>
			p.rod(
				oval(50, 54, 44 - i * 13, 36 - i * 11),
				i === 1 ? GOLD : SAND,
				2 + i,
			),
		),
		p.rod("M50 32V52M50 64v.1", RAGE, 8),
	],
	Ram: [impact(0.36, 84, 42, 26, GOLD), at(48, 54, p.ram, 1.65, 12)],
	LethargicWhack: [
		at(18, 84, p.club, 1.75, -32),
		at(22, 44, p.zed, 0.42, -10),
		at(38, 22, p.zed, 0.62, -10),
	],
	PrimalCharge: [
		ground(CLAY),
		dust(0.35, 14, 78, 26, SAND, 0.6),
		dust(0.35, 86, 78, 26, SAND, 0.6),
		at(50, 52, p.boarHead, 1.6),
	],
	PartingBlow: [
		rush(0.5, -6, 50, 40, 40, SAND),
		impact(0.36, 76, 38, 24, GOLD),
		at(50, 38, p.fist(CLAY), 1.15),
		p.rod("M80 64Q80 80 62 80H36", SNOW, 5),
		at(28, 80, p.arrowUp(SNOW), 0.7, -90),
	],
	HardCrust: [
		mid(p.rock(STONE), 2.1, 20),
		fill("M28 44 42 28 64 30 74 50 64 70 40 72Z", GEM[3]),
		fill("M31 45 43 31 62 33 71 50 62 67 42 69Z", VOID[0]),
		at(44, 68, p.cluster(GEM), 0.72, -8),
		at(62, 64, p.crystal(PINK), 0.6, 8),
		at(62, 36, p.glint(GOLD), 0.4),
	],
	Shapeshift: [
		at(29, 30, p.solid(oval(0, 0, 16), PINK)),
		at(72, 32, p.solid("M0-18 19 14H-19Z", JADE)),
		at(50, 72, p.solid(box(-16, -16, 32, 32, 3), GEM), 1, 12),
		at(50, 72, p.query(SNOW), 0.6),
		times(2, (i) =>
			at(
				24 + i * 47,
				29 + i * 7,
				disc(0, 0, 3.6, "white") +
					disc(8, 0, 3.6, "white") +
					disc(1, 0, 1.6, "black") +
					disc(7, 0, 1.6, "black"),
				1 - i * 0.2,
			),
		),
	],
	StoneMirror: [
		ground(CLAY, 84),
		mid(p.mirror(STONE, ICE), 1.7),
		at(66, 24, p.glint(GOLD), 0.6),
	],

	SelfSabotage: [
		at(46, 56, p.bomb, 1.75),
		at(46, 64, p.heart(RAGE), 0.62),
		impact(0.36, 80, 22, 16, GOLD),
	],
	UnwaveringFlame: [
		faded(0.35, disc(50, 34, 28, GOLD[2])),
		at(50, 64, p.candle, 1.4),
		fire(50, 49, 1.05, FIRE),
	],
	UnbridledRage: [
		blaze(0.5, 50, 96, 66, 92, FIRE),
		at(50, 66, p.pet("cross"), 1.35),
		at(78, 24, p.anger, 0.7, 14),
	],
	Cauterize: [fire(50, 84, 1.85), at(50, 64, p.plaster, 1.6, -20)],
	MoltenFury: [
		fill(oval(50, 84, 42, 10), FIRE[1]),
		fill(oval(50, 84, 30, 6), FIRE[2]),
		fire(50, 56, 1.25),
		at(50, 60, p.rock(IRON), 1.35),
		line("M30 48 38 54M72 48 62 54M38 74l6-4 6 4 6-4 6 4", FIRE[2], 2.6),
		pair(fill("M4 60 18 53Q16 67 4 60Z", FIRE[2])),
	],
	HeatUp: [
		pair(p.rod("M30 78q-7-9 0-18t0-18 0-16", GOLD, 3)),
		mid(p.thermometer(1), 1.8),
	],
	Supernova: [
		impact(0.4, 50, 50, 54, GOLD, 14),
		mid(p.orb(FIRE), 1),
		ring(0.45, 50, 50, 62, GEM, 0.28, -24),
	],
	FlamesOfFury: [
		fire(22, 84, 1.05, FIRE, -18),
		fire(78, 84, 1.05, FIRE, 18),
		fire(50, 90, 2, VOID),
		pair(fill("M3 70 17 61Q16 78 3 70Z", VOID[0])),
	],
	DragonBreath: [
		plume(0.5, lob(46, 52, 108, 76), 17, FIRE),
		at(32, 40, p.dragon(LEAF, 1), 1.2, 12),
	],
	FieryRampage: [
		times(
			3,
			(i) =>
				fire(20 + i * 26, 92 - i * 12, 0.8 + i * 0.5) +
				at(20 + i * 26, 84 - i * 16, p.paw(IRON), 0.42 + i * 0.2, 30),
		),
	],
	Firestorm: [
		tornado(0.5, 50, 88, 38, 66, FIRE),
		at(14, 70, p.glint(GOLD), 0.3),
		at(84, 76, p.glint(GOLD), 0.36),
	],
	Crossfire: [
		slash(0.45, 50, 50, 108, 45, FIRE, 10, 0.04),
		slash(0.45, 50, 50, 108, 135, FIRE, 10, 0.04),
		mid(p.glint(GOLD), 0.9),
	],
	Firecracker: [
		bits(p.star(GOLD), 8, 0.26),
		at(34, 62, p.cracker, 1.25, -24),
		at(56, 58, p.cracker, 1.6, 16),
		impact(0.36, 74, 24, 20, GOLD),
	],
	FlameLance: [
		streak(0.5, lob(-14, 108, 76, 24), 17, FIRE),
		mid(p.lance, 1.55, -43),
	],
	FlameGobble: [fire(50, 74, 1.15), at(50, 52, p.jaws(RAGE, 11), 1.45)],
	HotPotato: [
		blaze(0.5, 50, 66, 44, 58, FIRE, 3),
		at(50, 64, p.potato, 1.6, -8),
	],
	Pyromania: [
		at(26, 68, p.match, 1.1, -24),
		at(74, 68, p.match, 1.1, 24),
		fire(19, 56, 0.7),
		fire(81, 56, 0.7),
		at(50, 64, p.match, 1.35),
		fire(50, 50, 1.1),
	],
	VolcanicOutburst: [
		blast(0.3, 50, 30, 32, FIRE),
		spray(0.6, 50, 40, 50, p.rock(IRON), 6, 0.24, { fan: 190 }),
		at(50, 98, p.volcano, 1.9),
	],
	PassTheTorch: [
		at(44, 64, p.torch, 1.4, 20),
		fire(52, 46, 1.05, FIRE, 20),
		at(78, 74, p.arrowUp(GOLD), 0.72, 90),
	],
	GoingNuclear: [
		p.solid("M30 92Q46 84 43 46H57Q54 84 70 92Z", WATER),
		ring(0.4, 50, 64, 42, ICE, 0.2),
		at(50, 38, p.cloud(WATER), 1.65),
		at(
			50,
			33,
			disc(0, 0, 13, GOLD[1]) +
				wheel(3, fill("M0 0-5.5-9.5A11 11 0 0 1 5.5-9.5Z", IRON[0])) +
				disc(0, 0, 3.4, GOLD[1]) +
				disc(0, 0, 2.2, IRON[0]),
		),
	],
	FesteringFlame: [
		fire(50, 84, 1.85, ACID),
		pair(disc(8, 64, 4.5, VOID[0])),
		line("M42 75q4-4 8 0t8 0", VOID[0], 2),
		at(17, 34, p.bubble(GEM), 0.42),
		at(84, 48, p.bubble(GEM), 0.32),
	],

	Jitters: [
		faded(
			0.3,
			at(42, 54, p.pet("wide"), 1.5, -10) + at(58, 54, p.pet("wide"), 1.5, 10),
		),
		at(50, 54, p.pet("wide"), 1.5),
		pair(zigzag(1, lob(41, 22, 41, 80), 3.5, 1.8, GOLD)),
	],
	Awooga: [
		at(42, 56, p.klaxon(0), 1.4, -14),
		at(
			42,
			56,
			times(2, (i) =>
				p.rod(
					`M${39 + i * 9} ${-14 - i * 8}q${8 + i * 4} ${14 + i * 8} 0 ${28 + i * 16}`,
					SNOW,
					2.4,
				),
			),
			1,
			-14,
		),
	],
	Germinate: [
		ground(BARK, 76),
		at(50, 70, p.sprout, 1.45),
		at(50, 76, p.seed(CLAY), 0.8),
		glints(GOLD),
	],
	TreeTrunkSmash: [
		ground(BARK, 84),
		impact(0.36, 74, 76, 28, GOLD),
		at(12, 80, p.tree, 1.85, 52),
		at(24, 24, p.leaf(LEAF), 0.4, 30),
	],
	FragmentBurst: [
		impact(0.36, 50, 50, 28, GOLD),
		bits(p.shard(BARK), 10, 0.72),
	],
	TendrilSlap: [
		impact(0.36, 74, 62, 26, GOLD),
		vine(
			1,
			wavy(lob(6, 104, 76, 62, 56), 4, 1.5),
			7,
			LEAF,
			p.leaf(LEAF),
			4,
			0.45,
		),
	],
	GrowthSpurt: [
		at(80, 50, p.arrowUp(GOLD), 0.8),
		at(20, 36, p.arrowUp(GOLD), 0.55),
		vine(1, wavy(lob(50, 104, 50, 16), 5, 1.5), 5, LEAF, p.leaf(LEAF), 5, 0.55),
		at(50, 18, p.flower(PINK), 0.62),
	],
	JungleRush: [
		rush(0.5, -10, 70, 50, 80, LEAF, 9),
		at(58, 50, p.paw(GOLD), 1.5, 60),
		at(18, 26, p.leaf(LEAF), 0.6, 20),
		at(22, 78, p.leaf(JADE), 0.66, -20),
	],
	LeafVolley: [
		times(4, (i) =>
			comet(
				0.95,
				lob(
					-20,
					60 + i * 17,
					[48, 80, 46, 78][i] as number,
					[18, 34, 62, 74][i] as number,
				),
				4,
				SNOW,
				p.leaf(LEAF),
				0.9,
			),
		),
	],
	LogThump: [impact(0.36, 56, 72, 32, GOLD), at(50, 46, p.log, 1.6, 20)],
	ReturnToTheForest: [
		at(78, 18, p.moon, 0.45),
		at(22, 80, p.pine, 1.25),
		at(80, 80, p.pine, 1.1),
		ground(LEAF),
		at(50, 88, p.tree, 1.6),
	],
	Poke: [
		at(76, 62, p.pet("cross"), 1.1, 14),
		impact(0.36, 58, 52, 14, GOLD),
		at(26, 38, p.stick, 1.4, 24),
	],
	Splinter: [
		at(
			26,
			70,
			p.solid(
				"M-30-11H4L-3-6 12-3 0 2 8 7-2 11H-30Z",
				BARK,
				line("M-26-4H-8M-22 4H-6", BARK[0], 1),
			),
			1.4,
			-36,
		),
		times(5, (i) =>
			at(
				30,
				66,
				at(40 + (i % 2) * 12, 0, p.needle(SAND), 0.62),
				1,
				-80 + i * 21,
			),
		),
	],
	Entangle: [
		at(50, 52, p.pet("wide"), 1.45),
		vine(
			1,
			coil(50, 84, 36, 30, 0.5, -0.6, 0.3, 26),
			4,
			LEAF,
			p.leaf(LEAF),
			3,
			0.36,
		),
		vine(1, lob(98, 90, 10, 46, -10), 4.4, LEAF, p.leaf(LEAF), 3, 0.36),
		vine(1, lob(4, 50, 84, 20, 12), 4, LEAF, p.leaf(LEAF), 3, 0.36),
	],
	SylvanPulse: [
		ring(0.5, 50, 50, 56, LEAF),
		orbit(0, 50, 50, 32, 1, p.leaf(LEAF), 6, 0.5),
		mid(p.flower(PINK), 1.05),
	],
	BriarSeed: [at(52, 40, p.sprout, 0.8), at(50, 58, p.burr, 1.55)],
	Brambles: [
		vine(1, lob(-6, 92, 100, 70, 50), 4.4, BARK, p.shard(SAND), 8, 0.3),
		vine(1, lob(104, 96, 6, 24, -6), 4.4, JADE, p.shard(SAND), 8, 0.3),
		vine(1, lob(20, 106, 80, 8, 10), 4, BARK, p.shard(SAND), 7, 0.3),
		at(50, 46, p.flower(RAGE), 0.72),
	],
	WildFlurry: [
		tornado(0.5, 50, 84, 30, 56, JADE),
		bits(p.leaf(GOLD), 5, 0.5),
		spray(0.6, 50, 50, 48, p.leaf(FIRE), 4, 0.45, { heading: -40, spin: 200 }),
	],
	VitalitySap: [
		vine(1, wavy(lob(-4, 96, 54, 50), 7, 1.5), 5, LEAF, p.leaf(LEAF), 3, 0.42),
		at(60, 38, p.heart(RAGE), 1.4, 10),
		at(70, 76, p.droplet(GOLD), 0.6),
	],
	WatermelonSeed: [
		at(50, 58, p.melonSlice, 1.9, -14),
		times(3, (i) =>
			at(28 + i * 20, 28 - i * 5, p.seed(IRON), 0.34, i * 25 - 25),
		),
	],
	BigDream: [
		at(54, 42, p.cloud(SNOW), 1.65),
		at(52, 36, p.moon, 0.72),
		at(74, 42, p.star(PINK), 0.32),
		at(24, 80, p.pet("calm"), 0.85),
		disc(50, 70, 4.5, "white"),
	],
	DingDong: [pair(p.rod("M34 26q9 10 8 24", SNOW, 2.4)), mid(p.bell, 1.6, 16)],
	Copycat: [at(64, 38, p.cat(SNOW), 1.2, 10), at(38, 62, p.cat(FIRE), 1.3, -8)],

	SkevStrike: [
		impact(0.36, 66, 66, 32, VOID),
		comet(0.92, lob(-20, -20, 68, 68), 17, GEM, p.star(GOLD), 1.25, 20),
	],
	SkevPulse: [
		ring(0.3, 50, 50, 60, JADE),
		ring(0.55, 50, 50, 54, GEM),
		mid(p.planet(VOID), 1.35, -20),
		glints(GOLD),
	],
	Gatekeep: [mid(p.gate, 1.7), at(50, 60, p.padlock, 0.75)],
	Girlboss: [
		aura(0.45, PINK),
		at(50, 64, p.briefcase, 1.45, -6),
		at(46, 24, p.crown, 0.85, -12),
		glints(GOLD),
	],
};
