import { keptId } from "#/platform/keptId";
import { secureStore } from "#/platform/secureStore";

const readKey = keptId(secureStore, "plovanDeviceKey");

/** Tells this phone from a copy of its storage. Null when the phone gives no access; the next call tries again. */
export const deviceKey = (): Promise<string | null> =>
	readKey().catch(() => null);
