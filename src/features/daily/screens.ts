export { TodoCrystalScreen, TodoEnergyScreen } from "./todos/crystalScreens";
export { EditTodoScreen } from "./todos/EditTodoScreen";
export { TodoListScreen } from "./todos/TodoListScreen";
