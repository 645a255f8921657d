/** What a simulated phone runs: the game's own stores, sign-in and sync, and nothing that draws. */
export { startNewPlovan } from "../../src/app/gates/startNewPlovan";
export {
	redeemReturn,
	visitSignInPage,
} from "../../src/features/account/signIn/webSignIn";
export { submitUsernameChange } from "../../src/features/account/username/usernameChange";
export { getZoltStatus } from "../../src/game/account/finishSignIn";
export { signInWithNimbrelId } from "../../src/game/account/signIn";
export { syncPlovan } from "../../src/game/sync/engine";
export { beginSignIn } from "../../src/game/sync/signInMark";
export { snapshotPlovan } from "../../src/game/sync/snapshot";
export { identityClient } from "../../src/services/account/identityClient";
export { useActivePetStore } from "../../src/state/activePets";
export { useMainStore } from "../../src/state/main";
export { usePetStore } from "../../src/state/pets";
export { useSyncStore } from "../../src/state/sync";
export { useWellnessStore } from "../../src/state/wellness";
