import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import type { ComponentType } from "react";
import { isAndroid, isIPad } from "#/platform/build";
import type { RouteName } from "#/ui/navigation/navigation";

/** How a group of screens comes in and lies over the one below. */
export type RouteGroup = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10;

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

export interface PlovanRoute {
	group: RouteGroup;
	name: RouteName;
	/** Loads the screen when it is first opened. Without it, it isn't built yet. */
	load?: () => Promise<ComponentType>;
	options?: NativeStackNavigationOptions;
}

const undismissable = { gestureEnabled: false };
const onIPadAsSheet: NativeStackNavigationOptions = isIPad
	? { presentation: "formSheet", sheetAllowedDetents: [1] }
	: {};

// A screen joins by a line like
// { group: 10, name: "Credits", load: async () => (await import("#/settings/CreditsScreen")).CreditsScreen }
export const plovanRoutes: readonly PlovanRoute[] = [
	{
		group: 1,
		name: "Plovan",
		load: async () =>
			(await import("#/features/world/PlovanScreen")).PlovanScreen,
	},
	{ group: 1, name: "PickTeam" },
	{ group: 1, name: "BattleMap" },
	{ group: 1, name: "BossList" },
	{ group: 1, name: "BattleHeal" },
	{ group: 1, name: "PetEncounterPreview" },
	{ group: 1, name: "BattleVictory" },
	{ group: 1, name: "BattleDefeat" },
	{ group: 1, name: "WildsRunEnded" },
	{ group: 1, name: "ChallengerDefeated" },
	{ group: 1, name: "ChallengeReward" },
	{ group: 1, name: "NewChallenger" },

	{ group: 2, name: "PetBattle" },

	{ group: 3, name: "SelfCareKit" },
	{
		group: 3,
		name: "TutCard",
		load: async () =>
			(await import("#/features/tutorial/TutCardScreen")).TutCardScreen,
	},
	{ group: 3, name: "WaterStreak" },
	{ group: 3, name: "AlertModal" },
	{ group: 3, name: "ReleaseNotesModal" },
	{ group: 3, name: "TodoCompleteModal" },
	{ group: 3, name: "BattleTooltipModal" },
	{ group: 3, name: "MoveCardModal" },
	{ group: 3, name: "PetBattleInfoModal" },

	{ group: 4, name: "SelfCareShell" },
	{ group: 4, name: "SelfCareReward" },
	{ group: 4, name: "SwapBuddy" },
	{ group: 4, name: "AvatarMenu" },
	{ group: 4, name: "DecideVividTree" },
	{ group: 4, name: "EggInfo" },
	{ group: 4, name: "ViewActivePet" },
	{ group: 4, name: "ViewActivePlant" },
	{ group: 4, name: "WaterPlant" },
	{ group: 4, name: "WaterReward" },

	{ group: 5, name: "RenamePet" },
	{ group: 5, name: "ViewTalent" },
	{ group: 5, name: "TransformGem" },
	{ group: 5, name: "WellnessNoteShare" },

	{ group: 6, name: "AppleLogin" },

	{ group: 7, name: "TodayWellnessCard", options: undismissable },
	{ group: 7, name: "SetNotifReminder" },
	{ group: 7, name: "PetSortBy" },
	{ group: 7, name: "PetFilterBy" },
	{ group: 7, name: "LoveLangInfo" },
	{ group: 7, name: "ExtraInfo" },
	{ group: 7, name: "ActivityNote" },
	{ group: 7, name: "PetLetter", options: undismissable },
	{ group: 7, name: "PlantInventory" },
	{ group: 7, name: "PetCheckIn", options: { presentation: "modal" } },
	{ group: 7, name: "FeedPet" },
	{ group: 7, name: "ServicePet" },
	{ group: 7, name: "AffirmPet" },
	{ group: 7, name: "TimeWithPet" },
	{ group: 7, name: "PetLogList" },
	{ group: 7, name: "BuyItem" },

	{ group: 8, name: "EggHatch" },
	{ group: 8, name: "ChangePlantVivid" },
	{ group: 8, name: "ViewAffirmation" },
	{ group: 8, name: "KeepPetDecision" },
	{
		group: 8,
		name: "CreatePlovan",
		load: async () =>
			(await import("#/features/world/CreatePlovanScreen")).CreatePlovanScreen,
	},
	{ group: 8, name: "EditEntryModal" },

	{ group: 9, name: "NimbrelId", options: onIPadAsSheet },
	{ group: 9, name: "PlantWellnessList", options: undismissable },
	{ group: 9, name: "ChooseWellnessPlan" },
	{ group: 9, name: "JournalBattlePass" },
	{ group: 9, name: "NewVivid" },
	{ group: 9, name: "NewSpecies" },
	{ group: 9, name: "JustCaughtPet" },
	{ group: 9, name: "PetChat" },
	{ group: 9, name: "CuddlePet" },
	{ group: 9, name: "Meme" },
	{ group: 9, name: "ViewNimbrels" },
	{ group: 9, name: "ViewPetLog" },
	{ group: 9, name: "ViewPlantLog" },
	{ group: 9, name: "ViewVividLog" },
	{ group: 9, name: "ViewPet" },
	{ group: 9, name: "Reward" },
	{ group: 9, name: "QuestReward" },
	{ group: 9, name: "MultiLetGoReward" },
	{ group: 9, name: "EventReward" },
	{ group: 9, name: "CustomizePet" },
	{ group: 9, name: "Talents" },
	{ group: 9, name: "ItemShopModal" },
	{ group: 9, name: "LikesToList" },
	{ group: 9, name: "LikesToReward" },

	{ group: 10, name: "EditTodo" },
	{ group: 10, name: "TodoList" },
	{ group: 10, name: "EditEntry" },
	{ group: 10, name: "JournalTabs" },
	{ group: 10, name: "MonthlyEvent" },
	{ group: 10, name: "ItemShop" },
	{ group: 10, name: "Settings" },
	{ group: 10, name: "LanguageSettings" },
	{ group: 10, name: "WebPetImporter" },
	{ group: 10, name: "SetUsername" },
	{ group: 10, name: "PushNotifSettings" },
	{ group: 10, name: "ExtraSettings" },
	{ group: 10, name: "Credits" },
	{ group: 10, name: "Debug" },
	{ group: 10, name: "DevSandbox" },
	{ group: 10, name: "TerrainMenu" },
	{ group: 10, name: "PickPetForTeam" },
	{ group: 10, name: "ChooseChallenger" },
	{ group: 10, name: "BattleTutorial" },
	{ group: 10, name: "PetMoveList" },
];

/** Screens that stand ready, though nothing in the game opens them. */
export const unopenedRoutes: readonly PlovanRoute[] = [
	{ group: 3, name: "ConfirmModal" },
	{ group: 5, name: "NamePet" },
	{ group: 10, name: "Calendar" },
	{ group: 1, name: "BattleFood" },
	{ group: 1, name: "EndOfBattlePet" },
	{ group: 1, name: "BattleWaiting" },
	{ group: 1, name: "BattleMenu" },
	{ group: 9, name: "NewVividForSpecies" },
];
