/** The write itself happens during the call, so it survives an instant reload. */
export const keyValue = {
	getItem: async (key: string): Promise<string | null> =>
		localStorage.getItem(key),
	setItem: async (key: string, text: string): Promise<void> =>
		localStorage.setItem(key, text),
	removeItem: async (key: string): Promise<void> =>
		localStorage.removeItem(key),
};
