import * as Secure from "expo-secure-store";

// Backups and other phones never get what lies here.
const options: Secure.SecureStoreOptions = {
	keychainAccessible: Secure.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
};

/** Small secrets, enciphered by the phone and readable while it is unlocked. */
export const secureStore = {
	getItem: (key: string): Promise<string | null> =>
		Secure.getItemAsync(key, options),
	setItem: (key: string, text: string): Promise<void> =>
		Secure.setItemAsync(key, text, options),
	removeItem: (key: string): Promise<void> =>
		Secure.deleteItemAsync(key, options),
};
