export { CreditsScreen } from "./CreditsScreen";
export { ExtraSettingsScreen } from "./ExtraSettingsScreen";
export { LanguageSettingsScreen } from "./LanguageSettingsScreen";
export { MemeScreen } from "./meme/MemeScreen";
export { ChangeLogModalScreen as ReleaseNotesModalScreen } from "./releaseNotes/ChangeLogModalScreen";
export { SettingsScreen } from "./SettingsScreen";
export { DebugScreen } from "./support/DebugScreen";
export { DevSandboxScreen } from "./support/DevSandboxScreen";
