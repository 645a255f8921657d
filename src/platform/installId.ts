import { keyValue } from "./keyValue";
import { storedId } from "./storedId";

/** What the game server knows this installation by. It lies outside the stores, so that it survives a wipe. */
export const installId = storedId(keyValue, "plovan.installId");
