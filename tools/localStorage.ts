/** Node has no local storage. Tests and benchmarks keep the stores' documents in this one. */
const texts = new Map<string, string>();

globalThis.localStorage = {
	getItem: (key) => texts.get(key) ?? null,
	setItem: (key, text) => {
		texts.set(key, String(text));
	},
	removeItem: (key) => {
		texts.delete(key);
	},
	clear: () => texts.clear(),
	key: (index) => [...texts.keys()][index] ?? null,
	get length() {
		return texts.size;
	},
};
