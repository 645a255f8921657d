import { keptId } from "./keptId";
import { keyValue } from "./keyValue";

/** What the game server knows this installation by. It lies outside the stores, so that wipes keep it. */
export const installId = keptId(keyValue, "plovan.installId");
