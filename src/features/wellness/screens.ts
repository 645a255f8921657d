export { ActivityNoteScreen } from "./activities/ActivityNoteScreen";
export { SelfCareKitScreen } from "./kits/picker/SelfCareKitScreen";
export { SelfCareRewardScreen } from "./kits/SelfCareRewardScreen";
export { SelfCareShellScreen } from "./kits/SelfCareShellScreen";
export { PlantWellnessListScreen } from "./list/PlantWellnessListScreen";
export { WellnessNoteShareScreen } from "./note/WellnessNoteShareScreen";
export { ChooseWellnessPlanScreen } from "./plan/ChooseWellnessPlanScreen";
export { TransformGemScreen } from "./TransformGemScreen";
