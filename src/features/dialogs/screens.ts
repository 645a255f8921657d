export { AlertModalScreen } from "./AlertModalScreen";
export { BattleTooltipModalScreen } from "./BattleTooltipModalScreen";
export { ConfirmModalScreen } from "./ConfirmModalScreen";
export { PetBattleInfoModalScreen } from "./PetBattleInfoModalScreen";
export { TodoCompleteModalScreen } from "./TodoCompleteModalScreen";
