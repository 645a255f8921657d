/** What a simulated phone runs: the game's own stores and sync, and nothing that draws. */
export { submitUsernameChange } from "../../src/features/account/username/usernameChange";
export { joinPlovan, syncPlovan } from "../../src/game/sync/engine";
export { beginSignIn } from "../../src/game/sync/signInMark";
export { snapshotPlovan } from "../../src/game/sync/snapshot";
export { useMainStore } from "../../src/state/main";
export { usePetStore } from "../../src/state/pets";
export { ownInstallId, useSyncStore } from "../../src/state/sync";
export { useWellnessStore } from "../../src/state/wellness";
