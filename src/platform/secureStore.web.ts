import { keyValue } from "./keyValue";

const SECRETS = "secrets";
const KEYS = "keys";
const THE_KEY = "key";

interface Sealed {
	iv: Uint8Array<ArrayBuffer>;
	data: ArrayBuffer;
}

function openDatabase() {
	return new Promise<IDBDatabase>((resolve, reject) => {
		const request = indexedDB.open("plovanSecureStore", 1);
		request.onupgradeneeded = () => {
			request.result.createObjectStore(SECRETS);
			request.result.createObjectStore(KEYS);
		};
		request.onsuccess = () => resolve(request.result);
		request.onerror = () => reject(request.error);
	});
}

/** One transaction; gives the request's result once it is committed. */
async function transact<Result>(
	table: string,
	mode: IDBTransactionMode,
	work: (store: IDBObjectStore) => IDBRequest<Result>,
) {
	const database = await openDatabase();
	return new Promise<Result>((resolve, reject) => {
		const transaction = database.transaction(table, mode);
		const request = work(transaction.objectStore(table));
		transaction.oncomplete = () => resolve(request.result);
		transaction.onabort = () => reject(transaction.error);
	}).finally(() => database.close());
}

const storedKey = () =>
	transact<CryptoKey | undefined>(KEYS, "readonly", (keys) =>
		keys.get(THE_KEY),
	);

async function cipherKey(): Promise<CryptoKey> {
	const stored = await storedKey();
	if (stored) return stored;
	// Earlier versions kept the device key in the clear.
	await keyValue.removeItem("plovanDeviceKey");
	const made = await crypto.subtle.generateKey(
		{ name: "AES-GCM", length: 256 },
		false,
		["encrypt", "decrypt"],
	);
	try {
		await transact(KEYS, "readwrite", (keys) => keys.add(made, THE_KEY));
		return made;
	} catch (error) {
		// `add` refuses to overwrite: of two first uses, the earlier one's key holds.
		const earlier = await storedKey();
		if (!earlier) throw error;
		return earlier;
	}
}

/**
 * A browser has no keychain. Secrets are enciphered with a key that it never
 * hands out; where it can't do that, every call fails.
 */
export const secureStore = {
	async getItem(name: string): Promise<string | null> {
		const key = await cipherKey();
		const sealed = await transact<Sealed | undefined>(
			SECRETS,
			"readonly",
			(secrets) => secrets.get(name),
		);
		if (!sealed) return null;
		return crypto.subtle
			.decrypt({ name: "AES-GCM", iv: sealed.iv }, key, sealed.data)
			.then(
				(bytes) => new TextDecoder().decode(bytes),
				() => null,
			);
	},

	async setItem(name: string, text: string): Promise<void> {
		const iv = crypto.getRandomValues(new Uint8Array(12));
		const data = await crypto.subtle.encrypt(
			{ name: "AES-GCM", iv },
			await cipherKey(),
			new TextEncoder().encode(text),
		);
		await transact(SECRETS, "readwrite", (secrets) =>
			secrets.put({ iv, data } satisfies Sealed, name),
		);
	},

	async removeItem(name: string): Promise<void> {
		await transact(SECRETS, "readwrite", (secrets) => secrets.delete(name));
	},
};
