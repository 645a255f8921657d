export { CalendarScreen } from "./calendar/CalendarScreen";
export {
	EditEntryScreen,
	EditEntryScreen as EditEntryModalScreen,
} from "./editor/EditEntryScreen";
export { JournalTabs as JournalTabsScreen } from "./feed/JournalTabs";
export { TodayWellnessCardScreen } from "./feed/TodayWellnessCardScreen";
export { JournalBattlePassScreen } from "./ranks/JournalBattlePassScreen";
