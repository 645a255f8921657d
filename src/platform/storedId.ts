import { randomUuid } from "#/lib/uuid";

interface Storage {
	getItem: (key: string) => Promise<string | null>;
	setItem: (key: string, text: string) => Promise<void>;
}

/** Reads a random id that is made at its first use and kept, once a run. A failed reading is tried again. */
export function storedId(storage: Storage, key: string): () => Promise<string> {
	let reading: Promise<string> | undefined;
	async function readOrMake() {
		const kept = await storage.getItem(key);
		if (kept) return kept;
		const made = randomUuid();
		await storage.setItem(key, made);
		return made;
	}
	return () => {
		reading ??= readOrMake().catch((error) => {
			reading = undefined;
			throw error;
		});
		return reading;
	};
}
