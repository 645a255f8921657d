export { PetCheckInScreen } from "./checkIn/PetCheckInScreen";
export { LikesToListScreen } from "./likes/LikesToListScreen";
export { LikesToRewardScreen } from "./likes/LikesToRewardScreen";
export { NamePetScreen, RenamePetScreen } from "./naming/nameScreens";
export { MultiLetGoScreen as MultiLetGoRewardScreen } from "./reward/MultiLetGoScreen";
export { RewardScreen } from "./reward/RewardScreen";
export { KeepPetDecisionScreen } from "./visitor/KeepPetDecisionScreen";
export { ViewActivePetScreen } from "./visitor/ViewActivePetScreen";
