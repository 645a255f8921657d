import { randomUuid } from "#/data/uuid";
import { secureStore } from "#/platform/secureStore";

const entry = "plovanDeviceKey";

let reading: Promise<string | null> | undefined;

async function readOrMake(): Promise<string> {
	const kept = await secureStore.getItem(entry);
	if (kept) return kept;
	const made = randomUuid();
	await secureStore.setItem(entry, made);
	return made;
}

/** Tells this phone from a copy of its storage. Null when the phone gives no access; the next call tries again. */
export function deviceKey(): Promise<string | null> {
	reading ??= readOrMake().catch(() => {
		reading = undefined;
		return null;
	});
	return reading;
}
