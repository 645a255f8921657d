export { PetBattleScreen } from "./arena/PetBattleScreen";
