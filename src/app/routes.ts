import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { isAndroid, isIPad } from "#/platform/build";
import type { RouteName } from "#/ui/navigation/navigation";
import type { Feature, ScreensOf } from "./features";

/**
 * How a screen comes in, and how it lies over the one below: a page follows it, an
 * overlay lets it show through, a sheet leaves its edge free (on iPhones), and a
 * cover hides it.
 */
export const groupOptions = {
	fadingPage: { animation: "fade" },
	instantPage: { animation: "none" },
	fadingOverlay: { presentation: "transparentModal", animation: "fade" },
	risingOverlay: {
		presentation: "transparentModal",
		animation: "slide_from_bottom",
	},
	quickOverlay: {
		presentation: "transparentModal",
		animation: "fade",
		animationDuration: 50,
	},
	instantOverlay: { presentation: "transparentModal", animation: "none" },
	risingSheet: {
		presentation: isAndroid ? "transparentModal" : "modal",
		animation: "slide_from_bottom",
	},
	quickCover: {
		presentation: "fullScreenModal",
		animation: "fade",
		animationDuration: 50,
	},
	risingCover: {
		presentation: "fullScreenModal",
		animation: "slide_from_bottom",
	},
	slidingPage: { animation: "slide_from_right" },
} satisfies Record<string, NativeStackNavigationOptions>;

interface PlovanRoute {
	group: keyof typeof groupOptions;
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
	{ group: "fadingPage", name: "Plovan", feature: "world" },
	{ group: "fadingPage", name: "PickTeam", feature: "battle" },
	{ group: "fadingPage", name: "BattleMap", feature: "battle" },
	{ group: "fadingPage", name: "BossList", feature: "battle" },
	{ group: "fadingPage", name: "BattleHeal", feature: "battle" },
	{ group: "fadingPage", name: "PetEncounterPreview", feature: "battle" },
	{ group: "fadingPage", name: "BattleVictory", feature: "battle" },
	{ group: "fadingPage", name: "BattleDefeat", feature: "battle" },
	{ group: "fadingPage", name: "WildsRunEnded", feature: "battle" },
	{ group: "fadingPage", name: "ChallengerDefeated", feature: "battle" },
	{ group: "fadingPage", name: "ChallengeReward", feature: "battle" },
	{ group: "fadingPage", name: "NewChallenger", feature: "battle" },

	{ group: "instantPage", name: "PetBattle", feature: "battle" },

	{ group: "fadingOverlay", name: "SelfCareKit", feature: "wellness" },
	{ group: "fadingOverlay", name: "TutCard", feature: "tutorial" },
	{ group: "fadingOverlay", name: "WaterStreak", feature: "garden" },
	{ group: "fadingOverlay", name: "AlertModal", feature: "dialogs" },
	{ group: "fadingOverlay", name: "ReleaseNotesModal", feature: "settings" },
	{ group: "fadingOverlay", name: "TodoCompleteModal", feature: "dialogs" },
	{ group: "fadingOverlay", name: "BattleTooltipModal", feature: "dialogs" },
	{ group: "fadingOverlay", name: "MoveCardModal", feature: "battle" },
	{ group: "fadingOverlay", name: "PetBattleInfoModal", feature: "dialogs" },

	{ group: "risingOverlay", name: "SelfCareShell", feature: "wellness" },
	{ group: "risingOverlay", name: "SelfCareReward", feature: "wellness" },
	{ group: "risingOverlay", name: "SwapBuddy", feature: "collection" },
	{ group: "risingOverlay", name: "AvatarMenu", feature: "daily" },
	{ group: "risingOverlay", name: "DecideVividTree", feature: "garden" },
	{ group: "risingOverlay", name: "EggInfo", feature: "collection" },
	{ group: "risingOverlay", name: "ViewActivePet", feature: "care" },
	{ group: "risingOverlay", name: "ViewActivePlant", feature: "garden" },
	{ group: "risingOverlay", name: "WaterPlant", feature: "garden" },
	{ group: "risingOverlay", name: "WaterReward", feature: "garden" },

	{ group: "quickOverlay", name: "RenamePet", feature: "care" },
	{ group: "quickOverlay", name: "TransformGem", feature: "wellness" },
	{ group: "quickOverlay", name: "WellnessNoteShare", feature: "wellness" },

	{ group: "instantOverlay", name: "AppleLogin", feature: "account" },

	{
		group: "risingSheet",
		name: "TodayWellnessCard",
		feature: "journal",
		options: undismissable,
	},
	{ group: "risingSheet", name: "SetNotifReminder", feature: "settings" },
	{ group: "risingSheet", name: "PetSortBy", feature: "collection" },
	{ group: "risingSheet", name: "PetFilterBy", feature: "collection" },
	{ group: "risingSheet", name: "LoveLangInfo", feature: "care" },
	{ group: "risingSheet", name: "ExtraInfo", feature: "battle" },
	{ group: "risingSheet", name: "ActivityNote", feature: "wellness" },
	{
		group: "risingSheet",
		name: "PetLetter",
		feature: "garden",
		options: undismissable,
	},
	{ group: "risingSheet", name: "PlantInventory", feature: "garden" },
	{
		group: "risingSheet",
		name: "PetCheckIn",
		feature: "care",
		options: { presentation: "modal" },
	},
	{ group: "risingSheet", name: "FeedPet", feature: "care" },
	{ group: "risingSheet", name: "ServicePet", feature: "care" },
	{ group: "risingSheet", name: "AffirmPet", feature: "care" },
	{ group: "risingSheet", name: "TimeWithPet", feature: "care" },
	{ group: "risingSheet", name: "PetLogList", feature: "collection" },
	{ group: "risingSheet", name: "BuyItem", feature: "shop" },

	{ group: "quickCover", name: "EggHatch", feature: "collection" },
	{ group: "quickCover", name: "ChangePlantVivid", feature: "garden" },
	{ group: "quickCover", name: "ViewAffirmation", feature: "care" },
	{ group: "quickCover", name: "KeepPetDecision", feature: "care" },
	{ group: "quickCover", name: "CreatePlovan", feature: "world" },
	{ group: "quickCover", name: "EditEntryModal", feature: "journal" },

	{
		group: "risingCover",
		name: "NimbrelId",
		feature: "account",
		options: onIPadAsSheet,
	},
	{
		group: "risingCover",
		name: "PlantWellnessList",
		feature: "wellness",
		options: undismissable,
	},
	{ group: "risingCover", name: "ChooseWellnessPlan", feature: "wellness" },
	{ group: "risingCover", name: "JournalBattlePass", feature: "journal" },
	{ group: "risingCover", name: "NewVivid", feature: "collection" },
	{ group: "risingCover", name: "NewSpecies", feature: "collection" },
	{ group: "risingCover", name: "JustCaughtPet", feature: "collection" },
	{ group: "risingCover", name: "PetChat", feature: "care" },
	{ group: "risingCover", name: "CuddlePet", feature: "care" },
	{ group: "risingCover", name: "Meme", feature: "settings" },
	{ group: "risingCover", name: "ViewNimbrels", feature: "collection" },
	{ group: "risingCover", name: "ViewPetLog", feature: "collection" },
	{ group: "risingCover", name: "ViewPlantLog", feature: "collection" },
	{ group: "risingCover", name: "ViewVividLog", feature: "collection" },
	{ group: "risingCover", name: "ViewPet", feature: "collection" },
	{ group: "risingCover", name: "Reward", feature: "care" },
	{ group: "risingCover", name: "QuestReward", feature: "daily" },
	{ group: "risingCover", name: "MultiLetGoReward", feature: "care" },
	{ group: "risingCover", name: "EventReward", feature: "daily" },
	{ group: "risingCover", name: "CustomizePet", feature: "shop" },
	{ group: "risingCover", name: "ItemShopModal", feature: "shop" },
	{ group: "risingCover", name: "LikesToList", feature: "care" },
	{ group: "risingCover", name: "LikesToReward", feature: "care" },

	{ group: "slidingPage", name: "EditTodo", feature: "daily" },
	{ group: "slidingPage", name: "TodoList", feature: "daily" },
	{ group: "slidingPage", name: "EditEntry", feature: "journal" },
	{ group: "slidingPage", name: "JournalTabs", feature: "journal" },
	{ group: "slidingPage", name: "MonthlyEvent", feature: "daily" },
	{ group: "slidingPage", name: "ItemShop", feature: "shop" },
	{ group: "slidingPage", name: "Settings", feature: "settings" },
	{ group: "slidingPage", name: "LanguageSettings", feature: "settings" },
	{ group: "slidingPage", name: "WebPetImporter", feature: "account" },
	{ group: "slidingPage", name: "SetUsername", feature: "account" },
	{ group: "slidingPage", name: "PushNotifSettings", feature: "settings" },
	{ group: "slidingPage", name: "ExtraSettings", feature: "settings" },
	{ group: "slidingPage", name: "Credits", feature: "settings" },
	{ group: "slidingPage", name: "Debug", feature: "settings" },
	{ group: "slidingPage", name: "DevSandbox", feature: "settings" },
	{ group: "slidingPage", name: "TerrainMenu", feature: "garden" },
	{ group: "slidingPage", name: "PickPetForTeam", feature: "collection" },
	{ group: "slidingPage", name: "ChooseChallenger", feature: "battle" },
	{ group: "slidingPage", name: "BattleTutorial", feature: "battle" },
	{ group: "slidingPage", name: "PetMoveList", feature: "battle" },
] as const satisfies PlovanRoute[];

const unopened = [
	{ group: "fadingOverlay", name: "ConfirmModal", feature: "dialogs" },
	{ group: "quickOverlay", name: "NamePet", feature: "care" },
	{ group: "slidingPage", name: "Calendar", feature: "journal" },
	{ group: "slidingPage", name: "TodoCrystal", feature: "daily" },
	{ group: "slidingPage", name: "TodoEnergy", feature: "daily" },
	{ group: "fadingPage", name: "BattleFood", feature: "battle" },
	{ group: "fadingPage", name: "EndOfBattlePet", feature: "battle" },
	{ group: "fadingPage", name: "BattleWaiting", feature: "battle" },
	{ group: "fadingPage", name: "BattleMenu", feature: "battle" },
	{ group: "risingCover", name: "NewVividForSpecies", feature: "collection" },
	{ group: "risingCover", name: "Talents", feature: "battle" },
	{ group: "quickOverlay", name: "ViewTalent", feature: "battle" },
] as const satisfies PlovanRoute[];

export const plovanRoutes: readonly PlovanRoute[] = opened;

/** Screens that stand ready, though nothing in the game leads to them. */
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
