import Storage from "expo-sqlite/kv-store";

/** Texts under a key, in the embedded database: rows of any size can be read back. */
export const keyValue = {
	getItem: (key: string): Promise<string | null> => Storage.getItem(key),
	setItem: (key: string, text: string): Promise<void> =>
		Storage.setItem(key, text),
	removeItem: (key: string): Promise<void> => Storage.removeItem(key),
};
