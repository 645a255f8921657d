export { AvatarMenuTabs as AvatarMenuScreen } from "./avatar/AvatarMenuTabs";
export { EventRewardScreen } from "./event/EventRewardScreen";
export { MonthlyEventScreen } from "./event/MonthlyEventScreen";
export { QuestRewardScreen } from "./quests/QuestRewardScreen";
export { TodoCrystalScreen, TodoEnergyScreen } from "./todos/crystalScreens";
export { EditTodoScreen } from "./todos/EditTodoScreen";
export { TodoListScreen } from "./todos/TodoListScreen";
