import {
	createNavigationContainerRef,
	useNavigation as useAnyNavigation,
	useIsFocused,
	useRoute,
} from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import type { LoveLang, PetElement } from "#/data/elements";
import type { ActivityType, BgId, PlantId, SelfCareId } from "#/data/ids";
import type { ItemId } from "#/data/itemIds";
import type { Npc } from "#/data/npcs";
import type { Pet } from "#/data/pet";
import type { SkillId } from "#/data/skillIds";
import type { SpeciesId } from "#/data/species";
import type { Vivid } from "#/data/vivids";
import type { PlovanMessage } from "#/i18n";

// Screens know each other only by these names and parameters. Rooms that a
// screen belongs to own the shape of its parameters; `unknown` stands where a
// room hasn't been built yet.

type Text = PlovanMessage | string;

/** An activity's or a kit's results, on their way to today's journal entry. */
export type WellnessUpdateData = Record<string, unknown>;

interface WaterPlantParams {
	plantId: PlantId;
	/** Vivid water; plain rain without. */
	toxic?: boolean;
	/** Keeps the player company and learns from the watering. */
	pet?: Pet;
	/** The activity that the watering closes. */
	activityType?: ActivityType;
	wellnessUpdateData?: WellnessUpdateData;
}

interface BattleScenario {
	type: "campaign";
	encounterId: string;
}

interface BattleEndParams {
	encounter: unknown;
	petIdToShow: string;
	skillPointsMap: Record<string, number>;
	xpMap: Record<string, number>;
}

interface LogPageParams {
	forceVividChart?: boolean;
	startingChartIdx?: number;
	variant?: Vivid;
}

type BattleStat =
	| "strength"
	| "focus"
	| "balance"
	| "calm"
	| "speed"
	| "critChance"
	| "critDmg"
	| "healing";

export type RewardState =
	"keep" | "already-own" | "let-go" | "let-go-friend" | "let-go-just-caught";

/** The parameters of every route; `undefined` where a screen takes none. */
export type RouteParams = {
	Plovan: undefined;
	PickTeam: { scenario: "campaign" };
	BattleMap: undefined;
	BossList: undefined;
	BattleHeal: { encounter: unknown; itemId: ItemId };
	PetEncounterPreview: { encounterId: string };
	BattleVictory: BattleEndParams & {
		deadIds: string[];
		petIdsInBattle: string[];
	};
	BattleDefeat: BattleEndParams;
	WildsRunEnded: { wildsRunTotalXP: number };
	ChallengerDefeated: undefined;
	ChallengeReward: { firstTime: boolean };
	NewChallenger: { characterUnlocks: { npc: Npc; stage: number }[] };

	PetBattle: {
		/** The pet sent out first stands in front. */
		pets: Pet[];
		oppPets: Pet[];
		scenario: BattleScenario;
		effects?: unknown[];
		trinkets?: number[];
		isUber: boolean;
		dmgMap: Record<string, { hpLoss: number; isDead: boolean }>;
		bgId?: BgId;
		playerEffects?: unknown[];
		playerTrinkets?: number[];
	};

	SelfCareKit: { activePetId?: string } | undefined;
	TutCard: undefined;
	WaterStreak: { showStoreReviewPopUp?: boolean } | undefined;
	AlertModal: {
		title?: Text;
		desc?: Text;
		element?: PetElement;
		namedEffectId?: number;
		stat?: BattleStat;
		itemId?: ItemId;
	};
	ReleaseNotesModal: undefined;
	TodoCompleteModal: { petId: string; title: Text; points: number };
	BattleTooltipModal: { tooltips: (number | { type: "priority" | "delay" })[] };
	MoveCardModal: { petId: string; skillId: SkillId; hideRemove?: boolean };
	PetBattleInfoModal: { values: Pet };

	SelfCareShell: { selfCareId: SelfCareId; activePetId?: string };
	SelfCareReward: {
		selfCareId: SelfCareId;
		wellnessUpdateData?: WellnessUpdateData;
		activePetId?: string;
	};
	SwapBuddy: undefined;
	AvatarMenu: undefined;
	DecideVividTree: WaterPlantParams;
	EggInfo: undefined;
	ViewActivePet: { petId: string };
	ViewActivePlant: { plantId: PlantId };
	WaterPlant: WaterPlantParams;
	WaterReward: WaterPlantParams & { acceptVivid?: boolean; vivid?: Vivid };

	RenamePet: { petId: string };
	ViewTalent: { skillId: SkillId; petId?: string };
	TransformGem: {
		plantId: PlantId;
		type: ActivityType;
		pet: Pet;
		wellnessUpdateData?: WellnessUpdateData;
	};
	WellnessNoteShare: {
		text: string;
		pet: Pet;
		plantId: PlantId;
		activityType: ActivityType;
		/** Today's entry already holds this activity. */
		extra?: boolean;
	};

	AppleLogin: undefined;

	TodayWellnessCard: undefined;
	SetNotifReminder: undefined;
	PetSortBy: undefined;
	PetFilterBy: { key?: string } | undefined;
	LoveLangInfo: { loveLang: LoveLang };
	ExtraInfo: undefined;
	ActivityNote: { activityType: ActivityType };
	PetLetter: undefined;
	/** The world slot to fill. */
	PlantInventory: { idx: number };
	PetCheckIn: { petId: string };
	FeedPet: { petId: string };
	ServicePet: { petId: string };
	AffirmPet: { petId: string };
	TimeWithPet: { petId: string };
	PetLogList: undefined;
	/** A supply of -1 never runs out. */
	BuyItem: { supply: number; itemId: ItemId; price: number };

	EggHatch: { eggInfo: unknown; pet: Pet };
	ChangePlantVivid: { plantId: PlantId };
	ViewAffirmation: {
		petId: string;
		affirmation: string;
		affirmationMessage?: PlovanMessage;
	};
	KeepPetDecision: {
		petId: string;
		text?: string;
		textMessage?: PlovanMessage;
		textQuoted?: boolean;
		serviceItem?: string;
		fromTodo?: boolean;
	};
	CreatePlovan: undefined;
	EditEntryModal: { day: string };

	NimbrelId: undefined;
	PlantWellnessList: { plantId: PlantId };
	ChooseWellnessPlan: undefined;
	JournalBattlePass: undefined;
	NewVivid: {
		speciesId: SpeciesId;
		stage: number;
		vivid: Vivid;
		next?: NextRoute;
	};
	NewSpecies: {
		speciesId: SpeciesId;
		stage: number;
		vivid: Vivid;
		isVivid: boolean;
		next?: NextRoute;
	};
	JustCaughtPet: { petId: string; fromTodo?: boolean };
	PetChat: { petId: string };
	CuddlePet: { petId: string };
	Meme: { petId: string };
	ViewNimbrels: undefined;
	ViewPetLog: LogPageParams & { speciesId: SpeciesId };
	ViewPlantLog: LogPageParams & { plantId: PlantId };
	ViewVividLog: { vivid: Vivid; idx: number };
	ViewPet: { petId: string; filter: Record<string, unknown> };
	Reward: {
		pet: Pet;
		state: RewardState;
		fastCatch?: boolean;
		moodScore?: { score: number; extra: boolean };
		fromTodo?: boolean;
	};
	QuestReward: {
		rewards: ({ itemId: ItemId; quantity: number } | { sm: number })[];
	};
	MultiLetGoReward: { ids: string[] };
	EventReward: { sm?: number; zg?: number; itemId?: ItemId; quantity?: number };
	CustomizePet: { pet: Pet };
	Talents: undefined;
	ItemShopModal: { showMushrooms?: boolean } | undefined;
	LikesToList: { pet: Pet; pop2?: boolean };
	LikesToReward: { pet: Pet };

	EditTodo: { todoId?: string } | undefined;
	TodoList: undefined;
	EditEntry: { day: string };
	JournalTabs: undefined;
	MonthlyEvent: undefined;
	ItemShop: undefined;
	Settings: undefined;
	LanguageSettings: undefined;
	WebPetImporter: undefined;
	SetUsername: undefined;
	PushNotifSettings: undefined;
	ExtraSettings: undefined;
	Credits: undefined;
	Debug: undefined;
	DevSandbox: undefined;
	TerrainMenu: undefined;
	PickPetForTeam: { index: number; mode: "campaign" };
	ChooseChallenger: undefined;
	BattleTutorial: { enemyPet?: Pet } | undefined;
	PetMoveList: { petId: string };

	ConfirmModal: { title?: Text; desc?: Text; next: NextRoute };
	NamePet: { petId: string };
	Calendar: undefined;
	BattleFood: { encounter: unknown };
	EndOfBattlePet: { oppPets: Pet[] };
	BattleWaiting: undefined;
	BattleMenu: undefined;
	NewVividForSpecies: { vivid: Vivid; speciesId: SpeciesId };
};

export type RouteName = keyof RouteParams;

/** The screen that follows a discovery. */
export type NextRoute = {
	[Name in RouteName]: { route: Name; params: RouteParams[Name] };
}[RouteName];

export type PlovanNavigation = NativeStackNavigationProp<RouteParams>;

export function useNavigation(): PlovanNavigation {
	return useAnyNavigation<PlovanNavigation>();
}

/** The parameters that the screen of this route was opened with. */
export function useRouteParams<Name extends RouteName>(
	_name: Name,
): RouteParams[Name] {
	return useRoute().params as RouteParams[Name];
}

/** The app's one navigation tree, for code that stands outside every screen. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** Closes everything that lies on the first screen. */
export function resetNavigation(): void {
	if (!navigationRef.isReady()) return;
	const state = navigationRef.getRootState();
	if (state && state.routes.length > 1) {
		const routes = state.routes.slice(0, 1);
		navigationRef.resetRoot({ ...state, index: 0, routes });
	}
}

/**
 * Whether another screen lies over this one, also a see-through one. What moves
 * by itself or ticks rests meanwhile.
 */
export function useCovered(): boolean {
	return !useIsFocused();
}
