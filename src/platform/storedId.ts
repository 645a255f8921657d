import { randomUuid } from "#/lib/uuid";

interface Storage {
	getItem: (key: string) => Promise<string | null>;
	setItem: (key: string, text: string) => Promise<void>;
}

/** Reads, once a run, a random id that is made and stored at its first use. A failed reading is tried again. */
export function storedId(storage: Storage, key: string): () => Promise<string> {
	let reading: Promise<string> | undefined;
	async function readOrMake() {
		const stored = await storage.getItem(key);
		if (stored) return stored;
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
