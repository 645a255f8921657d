import { useSyncExternalStore } from "react";
import { deviceLanguages } from "#/platform/deviceLanguages";
import { keyValue } from "#/platform/keyValue";
import {
	isPlovanLanguagePreference,
	type PlovanLanguagePreference,
	type PlovanLocale,
	resolvePlovanLocale,
} from "./locales";
import { usePlovanLanguage } from "./text";
import { plovanI18n } from "./translator";

const storageKey = "plovan.language";

const listeners = new Set<() => void>();
let preference: PlovanLanguagePreference = "system";
let initialisation: Promise<void> | undefined;
let lastChange: Promise<void> = Promise.resolve();

function systemLocale(): PlovanLocale {
	try {
		return resolvePlovanLocale(deviceLanguages());
	} catch {
		return "en";
	}
}

function apply(next: PlovanLanguagePreference) {
	plovanI18n.changeLanguage(next === "system" ? systemLocale() : next);
	preference = next;
	for (const listener of [...listeners]) listener();
}

/** Sets the language that the player chose or the device speaks, once a run. */
export function initializePlovanLanguage(): Promise<void> {
	initialisation ??= keyValue
		.getItem(storageKey)
		.catch(() => null)
		.then((stored) =>
			apply(isPlovanLanguagePreference(stored) ? stored : "system"),
		);
	return initialisation;
}

/** Changes follow each other in the order of the calls; one that fails changes nothing. */
export function setPlovanLanguage(
	next: PlovanLanguagePreference,
): Promise<void> {
	const change = lastChange
		.catch(() => {})
		.then(() => keyValue.setItem(storageKey, next))
		.then(() => apply(next));
	lastChange = change;
	return change;
}

function subscribe(listener: () => void) {
	listeners.add(listener);
	return () => {
		listeners.delete(listener);
	};
}

const readPreference = () => preference;

export function usePlovanLanguagePreference(): PlovanLanguagePreference {
	usePlovanLanguage();
	return useSyncExternalStore(subscribe, readPreference, readPreference);
}
