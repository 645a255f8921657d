export { JustCaughtPetScreen } from "./card/JustCaughtPetScreen";
export { ViewPetScreen } from "./card/ViewPetScreen";
export { PetFilterBy as PetFilterByScreen } from "./list/PetFilterBy";
export { PetSortBy as PetSortByScreen } from "./list/PetSortBy";
export { PickPetForTeamScreen } from "./list/PickPetForTeamScreen";
export { ViewNimbrelsScreen } from "./list/ViewNimbrelsScreen";
export { NewSpeciesScreen } from "./log/NewSpeciesScreen";
export { NewVividForSpeciesScreen } from "./log/NewVividForSpeciesScreen";
export { NewVividScreen } from "./log/NewVividScreen";
