import { useStore } from "zustand";
import { persist } from "zustand/middleware";
import { useShallow } from "zustand/react/shallow";
import { createStore, type ExtractState, type StoreApi } from "zustand/vanilla";
import { type CheckedFields, checkShapes } from "./shapes";
import {
	getStoreOpts,
	openDocument,
	type Stored,
	type StoreOptions,
	writeChanges,
} from "./storage";

export type Patch<Fields> =
	Partial<Fields> | ((state: Fields) => Partial<Fields>);

/** What every store can do besides its own operations. */
interface StoreOperations<Fields> {
	/** Replaces the given fields whole, in one change. */
	set: (patch: Patch<Fields>) => void;
	/** Back to the values that the store had when this run started. */
	reset: () => void;
}

type StoreState<Fields, Operations> = Fields &
	Operations &
	StoreOperations<Fields>;

/**
 * Makes a store that reads its document at once and writes it after each change.
 * Fields stand in the document in the order of `initial`, where a field that
 * starts absent keeps its place with `undefined`.
 */
export function createPersistedStore<Fields extends Stored, Operations>(
	name: string,
	initial: Fields,
	makeOperations: (
		set: (patch: Patch<Fields>) => void,
		get: () => Fields,
	) => Operations,
	options?: StoreOptions<Fields>,
) {
	type State = StoreState<Fields, Operations>;
	const stored = options as unknown as StoreOptions<State> | undefined;
	const check = (given: unknown): CheckedFields<State> =>
		checkShapes(given, persisted.getInitialState(), stored?.shapes);
	const persisted = createStore<State>()(
		persist(
			(change, get, store) => {
				const set = change as State["set"];
				const operations = {
					set,
					reset() {
						openDocument(name);
						// The whole state is replaced: a document can hold fields unknown here.
						store.setState(
							{ ...initial, ...operations, _hasHydrated: true } as State,
							true,
						);
					},
					...makeOperations(set, get),
				};
				return { ...initial, ...operations } as State;
			},
			getStoreOpts(name, stored, check),
		),
	);
	return Object.assign(persisted, {
		/** Checks fields that come from outside, as the store's own document is. Writes nothing. */
		checkShapes: check,
		/** For a change that must be on the device before the next step. */
		async flush() {
			if (!(await writeChanges())) throw new Error(`Could not write ${name}`);
		},
	});
}

/**
 * The accessor of a store: a hook that draws again only when the selected value
 * changes, records and lists being compared member by member.
 */
export function withSelectorHook<Store extends StoreApi<unknown>>(
	store: Store,
) {
	return Object.assign(
		<Selected>(select: (state: ExtractState<Store>) => Selected): Selected =>
			useStore(store, useShallow(select)),
		store,
	);
}
