import { secureStore } from "#/platform/secureStore";
import { storedId } from "#/platform/storedId";

const readKey = storedId(secureStore, "plovanDeviceKey");

/** Tells this phone from a copy of its storage. Null when the phone gives no access; the next call tries again. */
export const deviceKey = (): Promise<string | null> =>
	readKey().catch(() => null);
