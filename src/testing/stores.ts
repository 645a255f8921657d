/// <reference types="vite/types/importMeta.d.ts" />
import type { Documents } from "../../tools/worlds";

interface PersistedStore {
	persist: { rehydrate(): Promise<void> | void };
	getInitialState(): object;
	setState(state: object, replace: true): void;
}

const modules = import.meta.glob<Record<string, unknown>>(
	["../state/*.ts", "!**/*.test.ts"],
	{ eager: true },
);

const stores = Object.values(modules)
	.flatMap(Object.values)
	.filter((it): it is PersistedStore => it?.persist?.rehydrate !== undefined);

/** Puts the documents on the device, and lets every store read its own as at a start. */
export async function fillStores(documents: Documents): Promise<void> {
	await Promise.all(
		stores.map((store) => store.setState(store.getInitialState(), true)),
	);
	localStorage.clear();
	for (const [name, text] of Object.entries(documents)) {
		localStorage.setItem(name, text);
	}
	await Promise.all(stores.map((store) => store.persist.rehydrate()));
}
