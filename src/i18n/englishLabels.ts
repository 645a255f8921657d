/** Labels that read the same in every language. All others come from a catalog. */
export const englishLabels = {
	buddy: "Buddy",
	calendar: "Calendar",
	enter: "Enter",
	entries: "Entries",
	me: "Me",
	quests: "Quests",
} as const;
