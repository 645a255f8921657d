export { LockedStack } from "./LockedStack";
export { OutdatedScreen } from "./OutdatedScreen";
