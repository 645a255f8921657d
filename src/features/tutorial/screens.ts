export { TutCardScreen } from "./TutCardScreen";
