import { Rarity } from "#/data/elements";
import type { CardName, SkillId } from "#/data/skillIds";
import { withFallback } from "#/lib/fallback";
import * as earth from "./earth";
import * as earthSignatures from "./earthSignatures";
import * as elementless from "./elementless";
import * as fire from "./fire";
import * as fireSignatures from "./fireSignatures";
import * as metal from "./metal";
import * as metalSignatures from "./metalSignatures";
import type { Skill } from "./skill";
import { ofNoElement } from "./skillWords";
import * as water from "./water";
import * as waterSignatures from "./waterSignatures";
import * as wood from "./wood";
import * as woodSignatures from "./woodSignatures";

/** Lists of moves keep this order. */
const cards: Record<CardName, Skill> = {
	SkevPulse: elementless.skevPulseSkill,
	SkevStrike: elementless.skevStrikeSkill,
	Gatekeep: elementless.gatekeepSkill,
	Girlboss: elementless.girlbossSkill,
	TendrilSlap: wood.tendrilSlapSkill,
	GrowthSpurt: wood.growthSpurtSkill,
	JungleRush: wood.jungleRushSkill,
	LeafVolley: wood.leafVolleySkill,
	Germinate: wood.germinateSkill,
	LogThump: wood.logThumpSkill,
	Poke: wood.pokeSkill,
	ReturnToTheForest: wood.returnToTheForestSkill,
	FragmentBurst: wood.fragmentBurstSkill,
	TreeTrunkSmash: wood.treeTrunkSmashSkill,
	SylvanPulse: wood.sylvanPulseSkill,
	BriarSeed: wood.briarSeedSkill,
	Brambles: wood.bramblesSkill,
	CrystalBeam: earth.crystalBeamSkill,
	Crystallize: earth.crystallizeSkill,
	Erode: earth.erodeSkill,
	Geosquash: earth.geosquashSkill,
	Mineralize: earth.mineralizeSkill,
	QuakingRetribution: earth.quakingRetributionSkill,
	ReflectingStone: earthSignatures.reflectingStoneSkill,
	Repurpose: earth.repurposeSkill,
	Excavation: earth.excavationSkill,
	Grounding: earth.groundingSkill,
	Landslide: earth.landslideSkill,
	StoneSurge: earth.stoneSurgeSkill,
	ImminentShockwave: earth.imminentShockwaveSkill,
	DecompositionAura: earth.decompositionAuraSkill,
	Dissolve: earth.dissolveSkill,
	CrystalSmash: earth.crystalSmashSkill,
	HydraulicPress: metal.hydraulicPressSkill,
	LaserPrecision: metal.laserPrecisionSkill,
	Oxidize: metal.oxidizeSkill,
	IronClaw: metal.ironClawSkill,
	Sharpen: metal.sharpenSkill,
	SmoothSwipe: metal.smoothSwipeSkill,
	Temper: metal.temperSkill,
	Steamroll: metal.steamrollSkill,
	NervesOfSteel: metal.nervesOfSteelSkill,
	WreckingBall: metal.wreckingBallSkill,
	AlloyBurst: metal.alloyBurstSkill,
	DancingBlades: metal.dancingBladesSkill,
	CorrosiveBlast: metal.corrosiveBlastSkill,
	SteelWhirl: metal.steelWhirlSkill,
	MendingStrike: metal.mendingStrikeSkill,
	DragonBreath: fire.dragonBreathSkill,
	Cauterize: fire.cauterizeSkill,
	Firestorm: fire.firestormSkill,
	FieryRampage: fire.fieryRampageSkill,
	HeatUp: fire.heatUpSkill,
	Supernova: fire.supernovaSkill,
	MoltenFury: fire.moltenFurySkill,
	FlamesOfFury: fire.flamesOfFurySkill,
	Firecracker: fire.firecrackerSkill,
	Crossfire: fire.crossfireSkill,
	FlameGobble: fire.flameGobbleSkill,
	HotPotato: fire.hotPotatoSkill,
	Pyromania: fire.pyromaniaSkill,
	FlameLance: fire.flameLanceSkill,
	ColdShoulder: water.coldShoulderSkill,
	RipCurrent: water.ripCurrentSkill,
	Undertow: water.undertowSkill,
	ArcticGust: water.arcticGustSkill,
	FrostArmor: water.frostArmorSkill,
	IceShatter: water.iceShatterSkill,
	ColdSnap: water.coldSnapSkill,
	Snowpocalypse: water.snowpocalypseSkill,
	Downpour: water.downpourSkill,
	HydroGulp: water.hydroGulpSkill,
	SuperSoak: water.superSoakSkill,
	BubbleBlast: water.bubbleBlastSkill,
	IcyRapids: water.icyRapidsSkill,
	SurgingTides: water.surgingTidesSkill,
	VitalitySap: woodSignatures.vitalitySapSkill,
	Jitters: woodSignatures.jittersSkill,
	Awooga: woodSignatures.awoogaSkill,
	Gaslight: metalSignatures.gaslightSkill,
	Devour: earthSignatures.devourSkill,
	Isolate: waterSignatures.isolateSkill,
	SelfSabotage: fireSignatures.selfSabotageSkill,
	ConspiracyTheory: metalSignatures.conspiracyTheorySkill,
	MeaningOfLife: waterSignatures.meaningOfLifeSkill,
	Backstab: metalSignatures.backstabSkill,
	Entangle: wood.entangleSkill,
	Splinter: wood.splinterSkill,
	IceBreath: water.iceBreathSkill,
	UnbridledRage: fireSignatures.unbridledRageSkill,
	UnwaveringFlame: fireSignatures.unwaveringFlameSkill,
	SpikedShell: waterSignatures.spikedShellSkill,
	DeepeningMadness: metalSignatures.deepeningMadnessSkill,
	Ram: earthSignatures.ramSkill,
	WildFlurry: woodSignatures.wildFlurrySkill,
	FranticLunge: metalSignatures.franticLungeSkill,
	VerticalPlummet: metalSignatures.verticalPlummetSkill,
	SpineBarrage: waterSignatures.spineBarrageSkill,
	LethargicWhack: earthSignatures.lethargicWhackSkill,
	PrimalCharge: earthSignatures.primalChargeSkill,
	WatermelonSeed: woodSignatures.watermelonSeedSkill,
	VolcanicOutburst: fireSignatures.volcanicOutburstSkill,
	Toxify: metalSignatures.toxifySkill,
	BigDream: woodSignatures.bigDreamSkill,
	PassTheTorch: fireSignatures.passTheTorchSkill,
	PartingBlow: earthSignatures.partingBlowSkill,
	HardCrust: earthSignatures.hardCrustSkill,
	LatentMisery: waterSignatures.latentMiserySkill,
	RegalSpikes: metalSignatures.regalSpikesSkill,
	GoingNuclear: fireSignatures.goingNuclearSkill,
	Shapeshift: earthSignatures.shapeshiftSkill,
	DingDong: woodSignatures.dingDongSkill,
	ImaginaryFriend: waterSignatures.imaginaryFriendSkill,
	FesteringFlame: fireSignatures.festeringFlameSkill,
	StoneMirror: earthSignatures.stoneMirrorSkill,
	DraconicZen: waterSignatures.draconicZenSkill,
	Copycat: woodSignatures.copycatSkill,
};

export const skills: readonly Skill[] = Object.values(cards);

const registered = Object.fromEntries(
	skills.map((skill) => [skill.id, skill]),
) as Record<SkillId, Skill>;

/** A move from a newer version of the game reads as a card that does nothing. */
export const skillMap = withFallback(
	registered,
	(id): Skill => ({
		id,
		name: "Mystery move",
		description: "Update Nimbrel Plovan to use this move.",
		...ofNoElement,
		rarity: Rarity.common,
		cost: 0,
		animation: [],
		ability: [],
	}),
);

export const isKnownSkill = (id: number) => Object.hasOwn(registered, id);
