/** What the sweep and `npm run look` open each route with. */
import { LoveLang, PetElement } from "../src/data/elements";
import { ActivityType, PlantId, SelfCareId } from "../src/data/ids";
import { ItemId } from "../src/data/itemIds";
import { NamedEffectId } from "../src/data/namedEffectIds";
import { Npc } from "../src/data/npcs";
import { SkillId } from "../src/data/skillIds";
import { SpeciesId } from "../src/data/species";
import { Vivid } from "../src/data/vivids";
import { getDayString, ONE_DAY } from "../src/lib/time";
import type { Encounter } from "../src/state/battle";
import type { RouteName, RouteParams } from "../src/ui/navigation/navigation";
import { readyMadePet, type TestWorld, weekPets } from "../tools/worlds";

type NeedsParams = {
	[Name in RouteName]: undefined extends RouteParams[Name] ? never : Name;
}[RouteName];

const { starter, friend, wild } = weekPets;
const plantId = PlantId["Tree of Life"];
const speciesId = SpeciesId.Wonder;
const vivid = Vivid.Celestial;
const skillId = SkillId.Jitters;
const activityType = ActivityType.Goal;
const day = getDayString(new Date(Date.now() - ONE_DAY));
/** Outlasts a hit and strikes back last, so that a look at a battle shows what a card does. */
const opponent = readyMadePet(30, {
	speciesId: SpeciesId.Estrangement,
	level: 20,
	moves: [{ skillId: SkillId.SkevStrike }],
});
const encounter: Encounter = {
	id: "a fight",
	idx: 0,
	type: 1,
	pets: [opponent],
};
const battleEnd = {
	encounter,
	petIdToShow: starter.id,
	skillPointsMap: { [starter.id]: 1 },
	xpMap: { [starter.id]: 20 },
};

export const sampleParams: Pick<RouteParams, NeedsParams> &
	Partial<RouteParams> = {
	// dialogs
	AlertModal: {
		title: "Water",
		desc: "Strong against fire.",
		element: PetElement.Water,
	},
	BattleTooltipModal: {
		tooltips: [NamedEffectId.entangled, { type: "priority" }],
	},
	TodoCompleteModal: { petId: starter.id, title: "Well done!", points: 5 },
	ConfirmModal: {
		title: "Go on?",
		desc: "The shop is open.",
		next: { route: "ItemShop", params: undefined },
	},

	// to-dos
	TodoCrystal: { pet: wild },
	TodoEnergy: { pet: wild },

	// world
	ViewActivePlant: { plantId },
	PlantInventory: { idx: 0 },
	WaterPlant: { plantId, pet: starter, activityType },
	DecideVividTree: { plantId, toxic: true },
	WaterReward: { plantId, pet: starter, activityType },
	ChangePlantVivid: { plantId },

	// wellness
	PlantWellnessList: { plantId },
	ActivityNote: { activityType },
	TransformGem: { plantId, type: activityType, pet: starter },
	WellnessNoteShare: {
		text: "One page a day.",
		pet: starter,
		plantId,
		activityType,
	},
	SelfCareShell: { selfCareId: SelfCareId.grounding },
	SelfCareReward: { selfCareId: SelfCareId.grounding },

	// care
	ViewActivePet: { petId: wild.id },
	FeedPet: { petId: wild.id },
	CuddlePet: { petId: wild.id },
	AffirmPet: { petId: wild.id },
	ViewAffirmation: { petId: wild.id, affirmation: "You are enough." },
	ServicePet: { petId: wild.id },
	TimeWithPet: { petId: wild.id },
	LoveLangInfo: { loveLang: LoveLang.touch },
	PetCheckIn: { petId: friend.id },
	PetChat: { petId: friend.id },
	LikesToList: { pet: friend },
	LikesToReward: { pet: friend },
	KeepPetDecision: { petId: wild.id },
	Reward: { pet: wild, state: "keep" },
	MultiLetGoReward: { ids: [friend.id] },
	NamePet: { petId: friend.id },
	RenamePet: { petId: friend.id },

	// journal
	EditEntry: { day },
	EditEntryModal: { day },

	// collection
	PickPetForTeam: { index: 0, mode: "campaign" },
	ViewPet: { petId: friend.id, filter: {} },
	JustCaughtPet: { petId: friend.id },
	EggHatch: {
		eggInfo: {
			id: "an egg",
			crystalCounter: { [activityType]: 2 },
			dayString: day,
			startedAt: `${day}T08:00:00.000Z`,
			bigEgg: false,
		},
		pet: readyMadePet(31, { stage: 1 }),
	},
	ViewPetLog: { speciesId },
	ViewPlantLog: { plantId },
	ViewVividLog: { vivid, idx: 0 },
	NewSpecies: { speciesId, stage: 2, vivid, isVivid: false },
	NewVivid: { speciesId, stage: 2, vivid },
	NewVividForSpecies: { speciesId, vivid },

	// shop
	BuyItem: { supply: 3, itemId: ItemId["Top hat"], price: 100 },
	CustomizePet: { pet: starter },

	// daily
	QuestReward: {
		rewards: [{ sm: 50 }, { itemId: ItemId["Top hat"], quantity: 1 }],
	},
	EventReward: { zg: 32 },

	// settings
	Meme: { petId: starter.id },

	// battle
	PetBattle: {
		pets: [starter, friend],
		oppPets: encounter.pets,
		scenario: { type: "campaign", encounterId: encounter.id },
		isUber: false,
		dmgMap: {},
	},
	PetBattleInfoModal: { values: starter },
	PetMoveList: { petId: starter.id },
	MoveCardModal: { petId: starter.id, skillId },
	ViewTalent: { petId: starter.id, skillId },
	PickTeam: { scenario: "campaign" },
	PetEncounterPreview: { encounterId: encounter.id },
	BattleHeal: { encounter, itemId: ItemId["Top hat"] },
	BattleFood: { encounter },
	BattleVictory: { ...battleEnd, deadIds: [], petIdsInBattle: [starter.id] },
	BattleDefeat: battleEnd,
	EndOfBattlePet: { oppPets: encounter.pets },
	WildsRunEnded: { wildsRunTotalXP: 120 },
	ChallengeReward: { firstTime: true },
	NewChallenger: { characterUnlocks: [{ npc: Npc.Char, stage: 1 }] },
};

const onARun: TestWorld = {
	battle: {
		active: true,
		scaled: true,
		encounters: [encounter],
		petIds: [starter.id, friend.id],
	},
};

/** The routes that need another world than "week". */
export const sampleWorlds: Partial<Record<RouteName, TestWorld>> = {
	TutCard: "started",
	CreatePlovan: "started",

	ViewPlantLog: {
		petlog: { plantLog: { [plantId]: { [-1]: { count: 1, stage: 1 } } } },
	},
	ViewVividLog: { petlog: { vividLog: { [vivid]: { speciesId, stage: 1 } } } },

	BattleMap: onARun,
	PetBattle: onARun,
	PetEncounterPreview: onARun,
	BattleHeal: onARun,
	BattleFood: onARun,
	BattleVictory: onARun,
	BattleDefeat: onARun,
	EndOfBattlePet: onARun,
	WildsRunEnded: onARun,
	ChallengerDefeated: onARun,
	ChallengeReward: onARun,
};

/** Routes that are right to close as they open. Any other that does has a sample that doesn't fit. */
export const closesAtOnce: RouteName[] = [
	// Nobody is signed in in a ready-made world; the account journeys open it.
	"NimbrelId",
];
