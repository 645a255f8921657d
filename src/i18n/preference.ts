import { useSyncExternalStore } from "react";
import { deviceLanguages } from "#/platform/deviceLanguages";
import { keyValue } from "#/platform/keyValue";
import {
	isPlovanLanguagePreference,
	type PlovanLanguagePreference,
	type PlovanLocale,
	plovanLocales,
	resolvePlovanLocale,
} from "./locales";
import { loadPackedTexts } from "./packedTexts";
import { usePlovanLanguage } from "./text";
import { plovanI18n } from "./translator";

export const plovanLanguageStorageKey = "plovan.language";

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

const localeOf = (chosen: PlovanLanguagePreference) =>
	chosen === "system" ? systemLocale() : chosen;

async function apply(next: PlovanLanguagePreference) {
	await plovanI18n.changeLanguage(localeOf(next));
	preference = next;
	for (const listener of [...listeners]) listener();
}

async function initialize() {
	const stored = await keyValue
		.getItem(plovanLanguageStorageKey)
		.catch(() => null);
	await apply(isPlovanLanguagePreference(stored) ? stored : "system");
}

/** One after the other, once the first screen is there: then a switch waits for nothing. */
export async function loadOtherLanguages() {
	for (const locale of plovanLocales) await loadPackedTexts(locale);
}

/** Sets the language that the player chose or the device speaks, once a run. */
export function initializePlovanLanguage(): Promise<void> {
	initialisation ??= initialize();
	return initialisation;
}

/** Changes follow each other in the order of the calls; one that fails changes nothing. */
export function setPlovanLanguage(
	next: PlovanLanguagePreference,
): Promise<void> {
	const change = lastChange
		.catch(() => {})
		.then(() => plovanI18n.loadLanguage(localeOf(next)))
		.then(() => keyValue.setItem(plovanLanguageStorageKey, next))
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
