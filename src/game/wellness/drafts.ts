import { listenToLifeCycle } from "#/platform/appState";
import {
	type DraftFields,
	useDraftStore,
	type WorldDrafts,
} from "#/state/drafts";
import { useMainStore } from "#/state/main";
import type { Shape } from "#/state/shapes";
import { accountHere } from "../sync/ownership";

type Worlds = DraftFields["worlds"];

const WRITE_DELAY_MS = 1000;

/** With what was typed since the last write, if anything. */
let newest: Worlds | undefined;
let cancelWrite = () => {};

const drafts = (): Worlds => newest ?? useDraftStore.getState().worlds;

/** At once, for who ends the run. */
export function writeDrafts(): void {
	cancelWrite();
	if (!newest) return;
	const worlds = newest;
	newest = undefined;
	useDraftStore.getState().set({ worlds });
}

/** Once a second while the player types, and at once when the app goes out of sight. */
function writeSoon(): void {
	const timer = setTimeout(writeDrafts, WRITE_DELAY_MS);
	const stopListening = listenToLifeCycle(writeDrafts);
	cancelWrite = () => {
		clearTimeout(timer);
		stopListening();
	};
}

/** A world is known by its `backupId`, on whichever device it is loaded. */
const worldId = () => useMainStore.getState().backupId;

function homes(): string[] {
	const account = accountHere();
	return account ? [worldId(), account] : [worldId()];
}

/** Outlasts the app's end until it is forgotten. Cheap enough for every keystroke. */
export function keepDraft(place: string, written: object): void {
	if (!newest) writeSoon();
	const worlds = drafts();
	const home = worldId();
	newest = { ...worlds, [home]: { ...worlds[home], [place]: written } };
}

/** What was written there in this world, if it is still of that shape. */
export function keptDraft<Written extends object>(
	place: string,
	shape: Shape,
): Written | undefined {
	const worlds = drafts();
	const [written] = homes().flatMap((home) => worlds[home]?.[place] ?? []);
	return shape(written) as Written | undefined;
}

/** Where this world has drafts. */
export const draftedPlaces = (): string[] =>
	homes().flatMap((home) => Object.keys(drafts()[home] ?? {}));

/** The words are stored, burnt or given up. They are gone from the device at once. */
export function forgetDraft(place: string): void {
	const worlds = { ...drafts() };
	for (const home of homes()) {
		if (worlds[home]?.[place] === undefined) continue;
		const { [place]: _, ...others } = worlds[home];
		worlds[home] = others;
		newest = worlds;
	}
	writeDrafts();
}

/**
 * Before the world is taken from this device. If it lives on in an account, its
 * drafts wait for whoever signs in to that; else they go with it.
 */
export function leaveDrafts(accountTag?: string): void {
	const worlds = { ...drafts() };
	const left: WorldDrafts = {};
	for (const home of homes().reverse()) {
		Object.assign(left, worlds[home]);
		delete worlds[home];
	}
	if (Object.keys(left).length === 0) return;
	if (accountTag) worlds[accountTag] = left;
	newest = worlds;
	writeDrafts();
}
