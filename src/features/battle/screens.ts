export { PetBattleScreen } from "./arena/PetBattleScreen";
export { BattleDefeatScreen } from "./campaign/results/BattleDefeatScreen";
export { BattleFoodScreen } from "./campaign/results/BattleFoodScreen";
export { BattleVictoryScreen } from "./campaign/results/BattleVictoryScreen";
export { EndOfBattlePetScreen } from "./campaign/results/EndOfBattlePetScreen";
export { WildsRunEndedScreen } from "./campaign/results/WildsRunEndedScreen";
