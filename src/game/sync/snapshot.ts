import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { shallow } from "zustand/vanilla/shallow";
import { type ActivePetFields, useActivePetStore } from "#/state/activePets";
import {
	repairGeneral,
	type SyncedGeneralFields,
	useGeneralStore,
} from "#/state/general";
import {
	repairBalances,
	type SyncedMainFields,
	useMainStore,
} from "#/state/main";
import { type PetLogFields, usePetLogStore } from "#/state/petLog";
import { type PetFields, usePetStore } from "#/state/pets";
import { type PlantFields, usePlantStore } from "#/state/plants";
import { type CheckedFields, isRecord } from "#/state/shapes";
import { type ShopFields, useShopStore } from "#/state/shop";
import { useWellnessStore, type WellnessFields } from "#/state/wellness";
import { pendingUsernameChangeSchema } from "./pendingUsernameChange";

/** Of these two stores only some fields travel, and in this order. */
const generalFields: Record<keyof SyncedGeneralFields, true> = {
	bonusPetMsgs: true,
	petMsgToken: true,
	numPetMsgsSent: true,
	petMsgLimitResetAt: true,
	mEventProgress: true,
	mEventProgressLimit: true,
	mEventProgressLimitIncreasedAt: true,
	mEventId: true,
	mEventRewardClaimed: true,
	likesToMap: true,
	challengersClearedMap: true,
	hidePetHeightAndWeight: true,
	battleTutProgress: true,
	dailyBossWinLimit: true,
	dailyBossResetAt: true,
	uberBossClearedMap: true,
	highContrastMode: true,
	backupId: true,
	hasVisited: true,
	questProgress: true,
	dailyQuestScore: true,
	lastDailyQuestScoreClaimed: true,
	lastDailyQuestClaimedAt: true,
	lastDailyQuestRewardClaimedAt: true,
};
const mainFields: Record<keyof SyncedMainFields, true> = {
	createdAt: true,
	hasImportedPetsFromWebGame: true,
	sm: true,
	tutProgress: true,
	shownCurrTutModal: true,
	items: true,
	zg: true,
	pendingUsernameChange: true,
	nimbrelIdRewardClaimed: true,
	starterId: true,
	bgId: true,
	bgs: true,
	bonusPetLimit: true,
	otherStoreBackupIds: true,
	backupId: true,
	buddyId: true,
	onboardingState: true,
};

/** A whole world, as it travels to the server and back. Never changed once it is built. */
export interface PlovanSnapshot {
	pet: PetFields;
	general: SyncedGeneralFields;
	main: SyncedMainFields;
	petLog: PetLogFields;
	plant: PlantFields;
	wellness: WellnessFields;
	activePet: ActivePetFields;
	shop: ShopFields;
}

type PartName = keyof PlovanSnapshot;
type Fields = Record<string, unknown>;

interface PartStore {
	getState(): object;
	getInitialState(): object;
	subscribe(listener: () => void): () => void;
	checkShapes(given: unknown): CheckedFields<object>;
}

interface Part {
	store: PartStore;
	/** Those that travel; all if none are named. */
	fields?: readonly string[];
	/** What a part from outside needs before it is checked. */
	fixUp?(part: Fields): Fields;
	/** The store's own repair of a loaded state. */
	repair?(state: never): object;
}

/** In the order in which a backup is written. */
const parts = (): Record<PartName, Part> => ({
	pet: {
		store: usePetStore,
		fixUp: (part) => ({ ...part, autoBackupsEnabled: true }),
	},
	general: {
		store: useGeneralStore,
		fields: Object.keys(generalFields),
		fixUp: (part) => ({ ...part, hasSentPushToken: false }),
		repair: repairGeneral,
	},
	petLog: { store: usePetLogStore },
	plant: { store: usePlantStore },
	wellness: {
		store: useWellnessStore,
		// What the player has taken off again doesn't travel.
		fixUp: (part) => ({
			profileStickerPicked: undefined,
			defaultFontId: undefined,
			defaultBgColorId: undefined,
			...part,
		}),
	},
	main: {
		store: useMainStore,
		fields: Object.keys(mainFields),
		fixUp: (part) => ({
			nimbrelIdRewardClaimed: false,
			nimbrelIdRewardPending: false,
			...part,
			pendingUsernameChange:
				pendingUsernameChangeSchema(part.pendingUsernameChange) ?? null,
			otherStoreBackupIds: part.otherStoreBackupIds ?? {},
		}),
		repair: repairBalances,
	},
	activePet: { store: useActivePetStore },
	shop: { store: useShopStore },
});

function read({ store, fields }: Part, from = store.getState()): Fields {
	const state = from as Fields;
	const part: Fields = {};
	for (const name of fields ?? Object.keys(state)) {
		if (typeof state[name] !== "function") part[name] = state[name];
	}
	return part;
}

/** The last snapshot and, once asked for, its digest: a world that stands still is hashed once. */
let latest: { snapshot: PlovanSnapshot; digest?: string } | undefined;

/** Gives the very same record for as long as the world hasn't changed. */
export function snapshotPlovan(): PlovanSnapshot {
	const { pet, general, main, petLog, plant, wellness, activePet, shop } =
		parts();
	const snapshot = {
		pet: read(pet),
		general: read(general),
		main: read(main),
		petLog: read(petLog),
		plant: read(plant),
		wellness: read(wellness),
		activePet: read(activePet),
		shop: read(shop),
	} as unknown as PlovanSnapshot;
	const before = latest?.snapshot;
	const names = Object.keys(snapshot) as PartName[];
	if (before && names.every((name) => shallow(before[name], snapshot[name]))) {
		return before;
	}
	latest = { snapshot };
	return snapshot;
}

const hash = (record: object) =>
	bytesToHex(md5(utf8ToBytes(JSON.stringify(record))));

/** Tells whether a world has changed. It never leaves the device. */
export function plovanDigest(record: object): string {
	if (record !== latest?.snapshot) return hash(record);
	latest.digest ??= hash(record);
	return latest.digest;
}

/**
 * Writes the parts that the backup holds into their stores. Throws, with nothing
 * written, if one is malformed. What an older app's backup lacks stays as it is
 * here, unless that is `anotherWorld`: of this one nothing may get into it.
 */
export function applyBackup(
	backup: { [Name in PartName]?: object | null },
	{ anotherWorld = false } = {},
): void {
	if (!isRecord(backup)) throw new Error("The backup is malformed");
	const writes = Object.entries(parts()).flatMap(([name, part]) => {
		const { store, fixUp, repair } = part;
		const held = backup[name as PartName] ?? (anotherWorld ? {} : null);
		if (held === null) return [];
		const given =
			anotherWorld && isRecord(held)
				? { ...read(part, store.getInitialState()), ...held }
				: held;
		const { fields, isMalformed } = store.checkShapes(
			isRecord(given) && fixUp ? fixUp(given) : given,
		);
		if (isMalformed) throw new Error(`The backup's ${name} is malformed`);
		const state = store.getState() as { set(patch: object): void };
		const repaired = repair?.({ ...state, ...fields } as never);
		return () => state.set({ ...fields, ...repaired });
	});
	for (const write of writes) write();
}

/** Calls back after each change to anything that a snapshot holds. */
export function watchPlovan(onChange: () => void): () => void {
	let previous = snapshotPlovan();
	function compare() {
		const snapshot = snapshotPlovan();
		if (snapshot === previous) return;
		previous = snapshot;
		onChange();
	}
	const stops = Object.values(parts()).map(({ store }) =>
		store.subscribe(compare),
	);
	return () => {
		for (const stop of stops) stop();
	};
}

/** Loading an account's save would replace a world on this device. */
export const hasLocalPlovan = (): boolean =>
	typeof useMainStore.getState().starterId === "number" ||
	usePetStore.getState().pets.length > 0;
