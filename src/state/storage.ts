import type {
	PersistOptions,
	PersistStorage,
	StorageValue,
} from "zustand/middleware";
import { initializePlovanLanguage, plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { reportError } from "#/platform/crashReports";
import { errorMessageOf } from "#/platform/expectedErrors";
import { keyValue } from "#/platform/keyValue";
import { hideNativeSplash } from "#/platform/splash";
import { sendSupportEmail } from "#/services/support";
import { type CheckedFields, isRecord, type Shapes } from "./shapes";

/** Documents that may be written: they were read before, or are replaced on purpose. */
const opened = new Set<string>();
/** What isn't on the device yet, by key, in its newest form. */
const unwritten = new Map<
	string,
	{ document: StorageValue<unknown>; text?: string }
>();

/** Documents that the game can go on without. */
const expendable = new Set<string>();

/** Lets a store write over a document that wasn't read, or couldn't be. */
export function openDocument(name: string): void {
	opened.add(name);
}

async function readText(name: string): Promise<string | null> {
	const text = await keyValue.getItem(name);
	if (text === null || (text.startsWith("{") && text.endsWith("}"))) {
		return text;
	}
	const { decipherLegacyDocument } = await import("./legacyDocument");
	return decipherLegacyDocument(text);
}

function parseDocument(text: string): StorageValue<unknown> {
	try {
		return JSON.parse(text);
	} catch {
		// The engine's own message quotes the text, and that may be private.
		throw new Error("The document is no JSON");
	}
}

async function readDocument(
	name: string,
): Promise<StorageValue<unknown> | null> {
	const text = await readText(name);
	if (text === null) return null;
	const document = parseDocument(text);
	if (!isRecord(document.state)) {
		throw new Error("The document holds no state");
	}
	return document;
}

/**
 * Keeps a copy of a document that the store is about to write over, and reports
 * why. Both land together: a full device keeps the old one, and lets the player in.
 */
function putAside(
	name: string,
	label: string,
	document: StorageValue<unknown>,
	report: string,
): void {
	unwritten.set(`${name}.${label}.${Date.now()}`, { document });
	reportError(new Error(report), { store: name });
}

let lastWrite: Promise<unknown> = Promise.resolve();
let nextWrite: Promise<boolean> | undefined;

/**
 * Puts all that has changed on the device once the last write has ended, and says
 * whether it got there. Changes made until then are turned into text once: that
 * of a big document costs milliseconds.
 */
export function writeChanges(): Promise<boolean> {
	nextWrite ??= lastWrite.then(() => {
		nextWrite = undefined;
		return writeTogether();
	});
	lastWrite = nextWrite;
	return nextWrite;
}

/**
 * All of it lands or none: a press changes several documents, and the device
 * always holds a state that the game was in. What failed waits for the next write.
 */
async function writeTogether(): Promise<boolean> {
	const changes = [...unwritten];
	if (changes.length === 0) return true;
	const isWorldAtRisk = changes.some(
		([name, { text }]) => text === undefined && !expendable.has(name),
	);
	try {
		await keyValue.setItems(
			changes.map(([name, change]) => {
				change.text ??= JSON.stringify(change.document);
				return [name, change.text];
			}),
		);
	} catch (error) {
		alertFailedWrite(error, isWorldAtRisk);
		return false;
	}
	isFullTold = false;
	for (const [name, change] of changes) {
		if (unwritten.get(name) === change) unwritten.delete(name);
	}
	return true;
}

const storage: PersistStorage<unknown, Promise<void>> = {
	getItem: readDocument,
	async setItem(name, document) {
		if (!opened.has(name)) return;
		unwritten.set(name, { document });
		await writeChanges();
	},
	async removeItem(name) {
		unwritten.delete(name);
		await keyValue.removeItem(name);
	},
};

function isDeviceFull(error: unknown): boolean {
	const kind = error instanceof Error ? error.name : "";
	return (
		// The last is a phone's database that finds no room for its journal.
		/space left|out of space|Failed to write|full|unable to open database file/.test(
			errorMessageOf(error),
		) || /^(QuotaExceededError|NS_ERROR_DOM_QUOTA_REACHED)$/.test(kind)
	);
}

/** A document may fail before the player's language is there. */
const languageReady = () => initializePlovanLanguage().catch(() => {});

let isFullAlertOpen = false;
/** The player knows, and there was no room since. */
let isFullTold = false;

async function alertFailedWrite(
	error: unknown,
	isWorldAtRisk: boolean,
): Promise<void> {
	if (!isDeviceFull(error)) {
		reportError(error);
		return;
	}
	// Drafts are written every second: nobody could finish a sentence.
	if (isFullAlertOpen || (isFullTold && !isWorldAtRisk)) return;
	isFullAlertOpen = true;
	isFullTold = true;
	const close = () => {
		isFullAlertOpen = false;
	};
	await languageReady();
	showAlert(
		plovanText(
			"ui:device_storage_is_full_71d5ad7c6f",
			"Device storage is full.",
		),
		plovanText(
			"ui:unable_to_save_data_try_b979b2a280",
			"Unable to save data. Try freeing up space on your phone.",
		),
		[{ text: plovanText("ui:ok_565339bc4d", "OK"), onPress: close }],
		{ onDismiss: close },
	);
}

let hasAlertedFailedLoad = false;

async function alertFailedLoad(name: string, error: unknown): Promise<void> {
	reportError(error, { store: name, hydration: "failed" });
	if (hasAlertedFailedLoad) return;
	hasAlertedFailedLoad = true;
	hideNativeSplash();
	await languageReady();
	showAlert(
		plovanText("ui:something_went_wrong_ab827e3fe1", "Something went wrong"),
		plovanText(
			"ui:try_restarting_nimbrel_plovan_cec05a6663",
			"Try restarting Nimbrel Plovan.",
		),
		[
			{
				text: plovanText("ui:contact_support_814f4ed2d5", "Contact support"),
				onPress: () =>
					sendSupportEmail("Bug report | Nimbrel Plovan", [`store: ${name}`]),
			},
			{ text: plovanText("ui:ok_565339bc4d", "OK") },
		],
	);
}

/** What every stored state holds. */
export interface Stored {
	/** The document was read, or the store was reset. */
	_hasHydrated: boolean;
}

export interface StoreOptions<Fields> {
	/** The document version, 0 if not given. */
	version?: number;
	/** Turns the state of a document of another version into today's. Without it that state isn't used. */
	migrate?: (state: unknown, version: number) => Fields;
	/** For the fields whose initial value doesn't tell their shape. */
	shapes?: Shapes<Fields>;
	/** Repairs what a loaded state holds: gives the fields to replace. */
	repair?: (state: Fields) => Partial<Fields>;
	/**
	 * The game goes on without this document: one that can't be read is replaced
	 * at the next change, and nobody is told. It doesn't hold `_hasHydrated`.
	 */
	isExpendable?: boolean;
}

/** How a store is saved: the text of {`state`, `version`} under its persist name. */
export function getStoreOpts<
	State extends Stored & { set: (patch: Partial<State>) => void },
>(
	name: string,
	{ version = 0, migrate, repair, isExpendable }: StoreOptions<State> = {},
	check?: (state: unknown) => CheckedFields<State>,
): PersistOptions<State, unknown, Promise<void>> & { version: number } {
	const hydrated = { _hasHydrated: true } as Partial<State>;
	if (isExpendable) expendable.add(name);
	return {
		name,
		version,
		storage: {
			...storage,
			async getItem() {
				const document = await readDocument(name);
				const isUsed = migrate || (document?.version ?? version) === version;
				if (!document || !isUsed || !check) return document;
				const { fields, mended } = check(document.state);
				if (mended.length > 0) {
					const report = `Mended ${mended.join(", ")}`;
					putAside(name, "spoilt", document, report);
				}
				return { ...document, state: fields };
			},
		},
		partialize: isExpendable
			? ({ _hasHydrated, ...persisted }) => persisted
			: (state) => state,
		async migrate(state, storedVersion) {
			if (migrate && storedVersion < version) {
				return migrate(state, storedVersion);
			}
			// A rolled-back update would otherwise erase what the newer app wrote.
			putAside(
				name,
				`version${storedVersion}`,
				{ state, version: storedVersion },
				`Kept a document of version ${storedVersion} aside`,
			);
			return migrate?.(state, storedVersion);
		},
		merge: (stored, current) => ({
			...current,
			...(stored as Partial<State> | undefined),
			_hasHydrated: false,
		}),
		onRehydrateStorage: (initial) => (loaded, error) => {
			if (loaded) {
				openDocument(name);
				loaded.set({ ...repair?.(loaded), ...hydrated });
			} else if (isExpendable) {
				initial.set(hydrated);
				openDocument(name);
			} else {
				alertFailedLoad(name, error);
			}
		},
	};
}
