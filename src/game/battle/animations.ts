import { inSnakeCase } from "#/lib/wording";
import { SkillAnimationId } from "./animationIds";

export interface SkillAnimInfo {
	/** Spans both pets, three boxes wide, in place of lying over one. */
	isRanged: boolean;
	/** The sheet holds one cell more, on which the animation rests. */
	numFrames: number;
	/** When set, the sheet comes from the image host and not from `source`. */
	baseUrl: string | number | null;
	duration: number;
	/** The name of the packaged sheet. */
	source: string;
	scale?: number;
	/** Negative mirrors. */
	scaleX?: number;
	scaleY?: number;
	left?: number;
	top?: number;
	/** Of a cell, in half points: 400 unless given. */
	frameWidth?: number;
	frameHeight?: number;
	/** How long the battle waits before it shows the next thing; 0 counts as absent. */
	fxSleep?: number;
}

const ofKind =
	(isRanged: boolean) =>
	(numFrames: number, duration: number, more?: Partial<SkillAnimInfo>) => ({
		isRanged,
		numFrames,
		baseUrl: null,
		duration,
		...more,
	});
const melee = ofKind(false);
const ranged = ofKind(true);

const animations = {
	Crossfire: melee(11, 500),
	Girlboss: ranged(36, 2000, { fxSleep: 1500 }),
	Gatekeep: melee(89, 3000, { left: 80 }),
	Gaslight: melee(28, 1600, { scale: 1.5 }),
	LogThump: ranged(26, 1500, { scale: 1.2, fxSleep: 200 }),
	SuperSoak: ranged(27, 1500),
	BubbleBlast: ranged(34, 1500, { fxSleep: 100 }),
	Entangle: melee(37, 1700),
	Germinate: melee(41, 1500),
	SmoothSwipe: melee(11, 700, { scale: 1.5 }),
	ArcticGust: melee(31, 1500),
	ColdSnap: melee(11, 700, { left: 15 }),
	Downpour: melee(33, 1500),
	RipCurrent: melee(13, 500),
	Undertow: melee(19, 1000, { fxSleep: 200 }),
	NervesOfSteel: melee(48, 1500),
	GrowthSpurt: melee(19, 1100, { scale: 1.3 }),
	StoneSurge: ranged(48, 2000),
	FrostArmor: melee(40, 2000),
	HydroGulp: melee(24, 1500),
	IceShatter: melee(20, 1500),
	Snowpocalypse: ranged(31, 1500),
	LaserPrecision: ranged(43, 1500),
	Sharpen: melee(50, 1500),
	Temper: melee(51, 2000, { scale: 1.3 }),
	Oxidize: melee(47, 2000, { frameWidth: 300, frameHeight: 200 }),
	LeafVolley: ranged(41, 1600, { scaleY: 1.2 }),
	IronClaw: melee(17, 750, { scale: 1.5 }),
	TreeTrunkSmash: ranged(25, 2000, { scaleY: 1.5 }),
	SylvanPulse: ranged(23, 1500, { scale: 1.2 }),
	HydraulicPress: melee(30, 1000),
	WreckingBall: ranged(40, 1500, { fxSleep: 600 }),
	Cauterize: melee(39, 1500),
	Firestorm: ranged(35, 2000, { scale: 1.5 }),
	DragonBreath: ranged(48, 3000, { scaleX: 0.8, left: 25 }),
	FieryRampage: melee(25, 1500, { left: 50 }),
	BoostedWater: melee(17, 1200, { scale: 1.5, top: -70 }),
	BoostedWood: melee(47, 3000, { scale: 1.5, top: -70 }),
	BoostedFire: melee(32, 2100, { scale: 1.5, top: -70 }),
	BoostedEarth: melee(26, 1600, { scale: 1.5, top: -70 }),
	BoostedMetal: melee(22, 1500, { scale: 1.5, top: -70 }),
	HitSpark: melee(13, 500, { scale: 0.6 }),
	FragmentBurst: melee(29, 1500, { frameWidth: 300, frameHeight: 200 }),
	ReturnToTheForest: ranged(24, 1500),
	JungleRush: ranged(34, 2000),
	Excavation: ranged(47, 2500),
	Crystallize: melee(48, 1500),
	TendrilSlap: ranged(37, 2000, { fxSleep: 1300, source: "ba_entwine" }),
	Poke: ranged(28, 1500, { fxSleep: 700 }),
	Firecracker: melee(28, 1500, { scale: 1.5 }),
	FlamesOfFury: melee(35, 2000, { fxSleep: 50 }),
	HeatUp: melee(46, 2000),
	MoltenFury: melee(43, 2000),
	Supernova: ranged(48, 2000),
	Splinter: ranged(33, 1500),
	Mineralize: melee(49, 1500),
	ReflectingStone: melee(48, 2000),
	Geosquash: ranged(28, 1500, { scale: 1.1, fxSleep: 1000 }),
	SpikedShell: melee(110, 3000),
	SpineBarrage: melee(28, 1000),
	SpikeEruption: melee(38, 1500, { left: 30 }),
	FranticLunge: melee(24, 1500, { scale: 2, fxSleep: 100 }),
	SurgingTides: melee(36, 1000),
	AlloyBurst: ranged(29, 1500, { scale: 1.2 }),
	CorrosiveBlast: ranged(35, 1500),
	Backstab: melee(15, 750, { scale: 1.5, left: 100 }),
	UnbridledRage: melee(48, 1500),
	Brambles: melee(47, 2000),
	WildFlurry: melee(58, 2000),
	IcyRapids: melee(49, 1500),
	PassTheTorch: melee(37, 1000),
	SkevStrike: melee(35, 1000),
	BigDream: ranged(53, 2000, { scale: 1.1, fxSleep: 1600 }),
	DecompositionAura: melee(42, 2000, { scale: 1.5 }),
	VitalitySap: ranged(27, 2000, { scale: 1 }),
	DeepeningMadness: ranged(40, 2200, { fxSleep: 1400 }),
	MendingStrike: melee(18, 1000, { scale: 1.3 }),
	FesteringFlame: ranged(47, 2000, { fxSleep: 1700 }),
	SkevPulse: ranged(37, 1250, { fxSleep: 750 }),
	Devour: melee(33, 1250, { fxSleep: 400 }),
	WatermelonSeed: melee(48, 2000, { scale: 1.3 }),
	SteelWhirl: melee(27, 1000),
	IceBreath: ranged(24, 1500),
	UnwaveringFlame: ranged(42, 2000, { fxSleep: 700 }),
	RainbowSmoke: melee(28, 1600, { scale: 1.5 }),
	LethargicWhack: ranged(33, 2200, { fxSleep: 1400 }),
	BriarSeed: melee(24, 1500),
	VolcanicOutburst: ranged(14, 800, { scale: 1.4, scaleX: -1, fxSleep: 0 }),
	SelfSabotage: ranged(44, 2000, { scale: 1.5, fxSleep: 1900 }),
	Ram: ranged(15, 1000, { fxSleep: 200 }),
	Erode: ranged(47, 1500, { fxSleep: 200 }),
	QuakingRetribution: ranged(43, 1500, { fxSleep: 800 }),
	ImminentShockwave: ranged(26, 1500, { fxSleep: 600 }),
	Landslide: ranged(26, 1000, { fxSleep: 200 }),
	Grounding: melee(47, 1000, { fxSleep: 200 }),
	Steamroll: ranged(44, 1500),
	CrystalBeam: ranged(37, 2500),
	DancingBlades: melee(53, 1500),
	HotPotato: melee(41, 1500),
	Pyromania: melee(47, 1800),
	FlameGobble: ranged(38, 1500),
	ConspiracyTheory: melee(44, 1500),
	Awooga: ranged(34, 1500),
	Buff: melee(16, 500),
	Debuff: melee(16, 500),
	FlameLance: ranged(15, 1000, { scale: 1, fxSleep: 500 }),
	Dissolve: melee(20, 1500, { left: 10 }),
	Repurpose: melee(18, 700, { scale: 1.2, scaleX: -1, left: 20 }),
	VerticalPlummet: melee(18, 700, { scale: 1.2, left: 20, fxSleep: 200 }),
	CrystalSmash: melee(14, 1000, { scaleX: -1, left: 50 }),
	ColdShoulder: ranged(47, 2000),
	Crit: melee(15, 500),
	GoingNuclear: melee(43, 2000, { source: "ba_molten_fury_blue" }),
	PrimalCharge: ranged(30, 1000, { fxSleep: 500 }),
	StoneMirror: melee(48, 2000),
	DarkBlast: ranged(42, 1500),
	FireTornado: melee(43, 1500, { frameWidth: 300, frameHeight: 200 }),
	Hailstorm: melee(43, 1500, { frameWidth: 300, frameHeight: 200 }),
	WaterCrossfire: melee(54, 1500, { frameWidth: 300, frameHeight: 200 }),
	WaterTornado: melee(51, 1500, { frameWidth: 300, frameHeight: 200 }),
	ScorchingStrike: ranged(33, 1500),
} satisfies Record<keyof typeof SkillAnimationId, unknown>;

export const skillAnimInfoMap = Object.fromEntries(
	Object.entries(animations).map(([name, info]) => [
		SkillAnimationId[name as keyof typeof animations],
		{ source: `ba_${inSnakeCase(name)}`, ...info },
	]),
) as Readonly<Record<SkillAnimationId, SkillAnimInfo>>;
