export { AlertModalScreen } from "./AlertModalScreen";
export { BattleTooltipModalScreen } from "./BattleTooltipModalScreen";
export { ConfirmModalScreen } from "./ConfirmModalScreen";
export { TodoCompleteModalScreen } from "./TodoCompleteModalScreen";
