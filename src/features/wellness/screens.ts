export { ActivityNoteScreen } from "./activities/ActivityNoteScreen";
export { PlantWellnessListScreen } from "./list/PlantWellnessListScreen";
export { WellnessNoteShareScreen } from "./note/WellnessNoteShareScreen";
export { ChooseWellnessPlanScreen } from "./plan/ChooseWellnessPlanScreen";
export { TransformGemScreen } from "./TransformGemScreen";
