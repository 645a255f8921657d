import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { isAndroid, isIPad } from "#/platform/build";
import type { RouteName } from "#/ui/navigation/navigation";
import type { Feature, ScreensOf } from "./features";

/** How a group of screens comes in and lies over the one below. */
type RouteGroup = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10;

export const groupOptions: Record<RouteGroup, NativeStackNavigationOptions> = {
	1: { animation: "fade" },
	2: { animation: "none" },
	3: { presentation: "transparentModal", animation: "fade" },
	4: { presentation: "transparentModal", animation: "slide_from_bottom" },
	5: {
		presentation: "transparentModal",
		animation: "fade",
		animationDuration: 50,
	},
	6: { presentation: "transparentModal", animation: "none" },
	7: {
		presentation: isAndroid ? "transparentModal" : "modal",
		animation: "slide_from_bottom",
	},
	8: {
		presentation: "fullScreenModal",
		animation: "fade",
		animationDuration: 50,
	},
	9: { presentation: "fullScreenModal", animation: "slide_from_bottom" },
	10: { animation: "slide_from_right" },
};

interface PlovanRoute {
	group: RouteGroup;
	name: RouteName;
	/** Whose `screens.ts` exports it as `<name>Screen`. */
	feature: Feature;
	options?: NativeStackNavigationOptions;
}

const undismissable = { gestureEnabled: false };
const onIPadAsSheet: NativeStackNavigationOptions = isIPad
	? { presentation: "formSheet", sheetAllowedDetents: [1] }
	: {};

const opened = [
	{ group: 1, name: "Plovan", feature: "world" },
	{ group: 1, name: "PickTeam", feature: "battle" },
	{ group: 1, name: "BattleMap", feature: "battle" },
	{ group: 1, name: "BossList", feature: "battle" },
	{ group: 1, name: "BattleHeal", feature: "battle" },
	{ group: 1, name: "PetEncounterPreview", feature: "battle" },
	{ group: 1, name: "BattleVictory", feature: "battle" },
	{ group: 1, name: "BattleDefeat", feature: "battle" },
	{ group: 1, name: "WildsRunEnded", feature: "battle" },
	{ group: 1, name: "ChallengerDefeated", feature: "battle" },
	{ group: 1, name: "ChallengeReward", feature: "battle" },
	{ group: 1, name: "NewChallenger", feature: "battle" },

	{ group: 2, name: "PetBattle", feature: "battle" },

	{ group: 3, name: "SelfCareKit", feature: "wellness" },
	{ group: 3, name: "TutCard", feature: "tutorial" },
	{ group: 3, name: "WaterStreak", feature: "garden" },
	{ group: 3, name: "AlertModal", feature: "dialogs" },
	{ group: 3, name: "ReleaseNotesModal", feature: "settings" },
	{ group: 3, name: "TodoCompleteModal", feature: "dialogs" },
	{ group: 3, name: "BattleTooltipModal", feature: "dialogs" },
	{ group: 3, name: "MoveCardModal", feature: "battle" },
	{ group: 3, name: "PetBattleInfoModal", feature: "dialogs" },

	{ group: 4, name: "SelfCareShell", feature: "wellness" },
	{ group: 4, name: "SelfCareReward", feature: "wellness" },
	{ group: 4, name: "SwapBuddy", feature: "collection" },
	{ group: 4, name: "AvatarMenu", feature: "daily" },
	{ group: 4, name: "DecideVividTree", feature: "garden" },
	{ group: 4, name: "EggInfo", feature: "collection" },
	{ group: 4, name: "ViewActivePet", feature: "care" },
	{ group: 4, name: "ViewActivePlant", feature: "garden" },
	{ group: 4, name: "WaterPlant", feature: "garden" },
	{ group: 4, name: "WaterReward", feature: "garden" },

	{ group: 5, name: "RenamePet", feature: "care" },
	{ group: 5, name: "ViewTalent", feature: "battle" },
	{ group: 5, name: "TransformGem", feature: "wellness" },
	{ group: 5, name: "WellnessNoteShare", feature: "wellness" },

	{ group: 6, name: "AppleLogin", feature: "account" },

	{
		group: 7,
		name: "TodayWellnessCard",
		feature: "journal",
		options: undismissable,
	},
	{ group: 7, name: "SetNotifReminder", feature: "settings" },
	{ group: 7, name: "PetSortBy", feature: "collection" },
	{ group: 7, name: "PetFilterBy", feature: "collection" },
	{ group: 7, name: "LoveLangInfo", feature: "care" },
	{ group: 7, name: "ExtraInfo", feature: "battle" },
	{ group: 7, name: "ActivityNote", feature: "wellness" },
	{ group: 7, name: "PetLetter", feature: "garden", options: undismissable },
	{ group: 7, name: "PlantInventory", feature: "garden" },
	{
		group: 7,
		name: "PetCheckIn",
		feature: "care",
		options: { presentation: "modal" },
	},
	{ group: 7, name: "FeedPet", feature: "care" },
	{ group: 7, name: "ServicePet", feature: "care" },
	{ group: 7, name: "AffirmPet", feature: "care" },
	{ group: 7, name: "TimeWithPet", feature: "care" },
	{ group: 7, name: "PetLogList", feature: "collection" },
	{ group: 7, name: "BuyItem", feature: "shop" },

	{ group: 8, name: "EggHatch", feature: "collection" },
	{ group: 8, name: "ChangePlantVivid", feature: "garden" },
	{ group: 8, name: "ViewAffirmation", feature: "care" },
	{ group: 8, name: "KeepPetDecision", feature: "care" },
	{ group: 8, name: "CreatePlovan", feature: "world" },
	{ group: 8, name: "EditEntryModal", feature: "journal" },

	{ group: 9, name: "NimbrelId", feature: "account", options: onIPadAsSheet },
	{
		group: 9,
		name: "PlantWellnessList",
		feature: "wellness",
		options: undismissable,
	},
	{ group: 9, name: "ChooseWellnessPlan", feature: "wellness" },
	{ group: 9, name: "JournalBattlePass", feature: "journal" },
	{ group: 9, name: "NewVivid", feature: "collection" },
	{ group: 9, name: "NewSpecies", feature: "collection" },
	{ group: 9, name: "JustCaughtPet", feature: "collection" },
	{ group: 9, name: "PetChat", feature: "care" },
	{ group: 9, name: "CuddlePet", feature: "care" },
	{ group: 9, name: "Meme", feature: "settings" },
	{ group: 9, name: "ViewNimbrels", feature: "collection" },
	{ group: 9, name: "ViewPetLog", feature: "collection" },
	{ group: 9, name: "ViewPlantLog", feature: "collection" },
	{ group: 9, name: "ViewVividLog", feature: "collection" },
	{ group: 9, name: "ViewPet", feature: "collection" },
	{ group: 9, name: "Reward", feature: "care" },
	{ group: 9, name: "QuestReward", feature: "daily" },
	{ group: 9, name: "MultiLetGoReward", feature: "care" },
	{ group: 9, name: "EventReward", feature: "daily" },
	{ group: 9, name: "CustomizePet", feature: "shop" },
	{ group: 9, name: "Talents", feature: "battle" },
	{ group: 9, name: "ItemShopModal", feature: "shop" },
	{ group: 9, name: "LikesToList", feature: "care" },
	{ group: 9, name: "LikesToReward", feature: "care" },

	{ group: 10, name: "EditTodo", feature: "daily" },
	{ group: 10, name: "TodoList", feature: "daily" },
	{ group: 10, name: "EditEntry", feature: "journal" },
	{ group: 10, name: "JournalTabs", feature: "journal" },
	{ group: 10, name: "MonthlyEvent", feature: "daily" },
	{ group: 10, name: "ItemShop", feature: "shop" },
	{ group: 10, name: "Settings", feature: "settings" },
	{ group: 10, name: "LanguageSettings", feature: "settings" },
	{ group: 10, name: "WebPetImporter", feature: "account" },
	{ group: 10, name: "SetUsername", feature: "account" },
	{ group: 10, name: "PushNotifSettings", feature: "settings" },
	{ group: 10, name: "ExtraSettings", feature: "settings" },
	{ group: 10, name: "Credits", feature: "settings" },
	{ group: 10, name: "Debug", feature: "settings" },
	{ group: 10, name: "DevSandbox", feature: "settings" },
	{ group: 10, name: "TerrainMenu", feature: "garden" },
	{ group: 10, name: "PickPetForTeam", feature: "collection" },
	{ group: 10, name: "ChooseChallenger", feature: "battle" },
	{ group: 10, name: "BattleTutorial", feature: "battle" },
	{ group: 10, name: "PetMoveList", feature: "battle" },
] as const satisfies PlovanRoute[];

const unopened = [
	{ group: 3, name: "ConfirmModal", feature: "dialogs" },
	{ group: 5, name: "NamePet", feature: "care" },
	{ group: 10, name: "Calendar", feature: "journal" },
	{ group: 10, name: "TodoCrystal", feature: "daily" },
	{ group: 10, name: "TodoEnergy", feature: "daily" },
	{ group: 1, name: "BattleFood", feature: "battle" },
	{ group: 1, name: "EndOfBattlePet", feature: "battle" },
	{ group: 1, name: "BattleWaiting", feature: "battle" },
	{ group: 1, name: "BattleMenu", feature: "battle" },
	{ group: 9, name: "NewVividForSpecies", feature: "collection" },
] as const satisfies PlovanRoute[];

export const plovanRoutes: readonly PlovanRoute[] = opened;

/** Screens that stand ready, though nothing in the game opens them. */
export const unopenedRoutes: readonly PlovanRoute[] = unopened;

type Line = (typeof opened | typeof unopened)[number];
type None<Names extends never> = Names;

/** The type check fails here, with its name, on a declared route that has no line. */
export type RoutesWithoutLine = None<Exclude<RouteName, Line["name"]>>;

/** Likewise on an export of a `screens.ts` that no line gives to that feature. */
export type ScreensWithoutLine = None<
	{
		[Name in Feature]: Exclude<
			keyof ScreensOf<Name>,
			`${Extract<Line, { feature: Name }>["name"]}Screen`
		>;
	}[Feature]
>;

/** And on a line whose feature doesn't export its screen. */
export type LinesWithoutScreen = None<
	{
		[Name in Feature]: Exclude<
			`${Extract<Line, { feature: Name }>["name"]}Screen`,
			keyof ScreensOf<Name>
		>;
	}[Feature]
>;
