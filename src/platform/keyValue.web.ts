const put = (key: string, text: string | null) =>
	text === null
		? localStorage.removeItem(key)
		: localStorage.setItem(key, text);

/** The write itself happens during the call, so it survives an instant reload. */
export const keyValue = {
	getItem: async (key: string): Promise<string | null> =>
		localStorage.getItem(key),
	setItem: async (key: string, text: string): Promise<void> =>
		localStorage.setItem(key, text),
	/** Writes all or none. */
	async setItems(texts: readonly (readonly [string, string])[]): Promise<void> {
		const changes = texts.map(([key, text]) => {
			const old = localStorage.getItem(key);
			return { key, text, old, growth: text.length - (old?.length ?? 0) };
		});
		// What shrinks makes room for what grows.
		changes.sort((a, b) => a.growth - b.growth);
		let written = 0;
		try {
			for (const { key, text } of changes) {
				localStorage.setItem(key, text);
				written += 1;
			}
		} catch (error) {
			// Backwards, each step fits as it did before.
			for (const { key, old } of changes.slice(0, written).reverse()) {
				put(key, old);
			}
			throw error;
		}
	},
	removeItem: async (key: string): Promise<void> =>
		localStorage.removeItem(key),
};
