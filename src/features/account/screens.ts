export { WebPetImporterScreen } from "./importer/WebPetImporterScreen";
export { NimbrelIdModalScreen as NimbrelIdScreen } from "./NimbrelIdModalScreen";
export { AppleLoginScreen } from "./signIn/AppleLoginScreen";
export { SetUsernameScreen } from "./username/SetUsernameScreen";
