declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		JournalTabs: undefined;
		EditEntry: { day: string };
		EditEntryModal: { day: string };
		JournalBattlePass: undefined;
		Calendar: undefined;
		TodayWellnessCard: undefined;
	}
}

export {};
