import { type BgId, type OnboardingStep, TutProgress } from "#/data/ids";
import { NIMBREL_ID_REWARD } from "#/data/prices";
import type { SpeciesId } from "#/data/species";
import { randomUuid } from "#/lib/uuid";
import {
	applyToInventory,
	type InventoryChange,
	type InventoryEntry,
	inventoryShape,
} from "./inventory";
import {
	createPersistedStore,
	type Patch,
	withSelectorHook,
} from "./persistedStore";
import { anyRecord, number, oneOf, orNull, recordWith, text } from "./shapes";
import type { Stored } from "./storage";

/** An onboarding under way. It stays after onboarding has ended. */
export interface OnboardingState {
	step: OnboardingStep;
	data: {
		starterId: SpeciesId;
		/** As typed. */
		starterName: string;
		/** Question id to the chosen option, or to the ticked ones in order. */
		surveyAnswers?: Record<string, string | string[]>;
		currentQuestionIndex?: number;
	};
}

/** A username change that is paid for here and not yet confirmed by the server. */
export type PendingUsernameChange = {
	requestId: string;
	appDeviceId: string;
	userId: string;
	gemBalance: number;
} & (
	| { kind: "purchase"; cost: 1000 }
	| {
			kind: "rename";
			cost: 0;
			username: string;
			previousUsername: string | null;
	  }
);

/** What travels with the world when it syncs. */
export interface SyncedMainFields {
	pendingUsernameChange: PendingUsernameChange | null;
	onboardingState?: OnboardingState;
	createdAt: string;
	hasImportedPetsFromWebGame: boolean;
	/** Skev matter, the everyday currency. */
	sm: number;
	tutProgress: TutProgress;
	/** False again whenever `tutProgress` moves on. */
	shownCurrTutModal: boolean;
	/** What changed last comes first. */
	items: InventoryEntry[];
	/** Zolt gems. */
	zg: number;
	nimbrelIdRewardClaimed: boolean;
	/** Null until onboarding has ended. Species 0 is a starter too. */
	starterId: SpeciesId | null;
	/** Null means the starter's own world. */
	bgId: BgId | null;
	bgs: BgId[];
	bonusPetLimit: number;
	backupId: string;
	otherStoreBackupIds: Record<string, string>;
	/** Empty means the starter. */
	buddyId: string;
}

/** The rest belongs to the device: its link, its switches. */
export interface MainFields extends SyncedMainFields, Stored {
	/** The install's own id: analytics and the rotation of prompts go by it. */
	id: string;
	/** The id under which the world is linked to an account; empty while it isn't. */
	nbDeviceId: string;
	restoreCredentialDeviceId: string;
	nbUsername: string;
	/** Pets in the player's web-game account. */
	nbNumPets: number;
	hasVerifiedNumber: boolean;
	soundEnabled: boolean;
	bgMusicEnabled: boolean;
	hapticsEnabled: boolean;
	askedToReviewAt: string | null;
	debugDayCount: number;
	hideLoginPrompt: boolean;
	/** Battle matter, which nothing pays yet. */
	bm: number;
	/** The reward is paid and still has to be shown. */
	nimbrelIdRewardPending: boolean;
	/** It is paid once the server has confirmed the link. */
	nimbrelIdRewardDue: boolean;
}

const initial: MainFields = {
	id: randomUuid(),
	nbDeviceId: "",
	restoreCredentialDeviceId: "",
	nbUsername: "",
	pendingUsernameChange: null,
	nbNumPets: 0,
	hasVerifiedNumber: false,
	soundEnabled: true,
	bgMusicEnabled: true,
	hapticsEnabled: true,
	askedToReviewAt: null,
	debugDayCount: 1,
	hideLoginPrompt: false,
	onboardingState: undefined,
	createdAt: new Date().toISOString(),
	hasImportedPetsFromWebGame: false,
	sm: 0,
	bm: 0,
	tutProgress: TutProgress.checkInWithStarter,
	shownCurrTutModal: false,
	items: [],
	zg: 0,
	nimbrelIdRewardClaimed: false,
	nimbrelIdRewardPending: false,
	nimbrelIdRewardDue: false,
	starterId: null,
	bgId: null,
	bgs: [],
	bonusPetLimit: 0,
	backupId: randomUuid(),
	otherStoreBackupIds: {},
	buddyId: "",
	_hasHydrated: false,
};

/** A stored not-a-number reads back as null. */
export function repairBalances({
	sm,
	zg,
}: Pick<MainFields, "sm" | "zg">): Pick<MainFields, "sm" | "zg"> {
	const balance = (amount: unknown) =>
		typeof amount === "number" && amount > 0 ? amount : 0;
	return { sm: balance(sm), zg: balance(zg) };
}

/** A gain that is not a finite number would wipe the purse at the next start, so it adds nothing. */
function withoutBrokenBalances(
	patch: Partial<MainFields>,
): Partial<MainFields> {
	const valid = { ...patch };
	for (const purse of ["sm", "zg"] as const) {
		if (typeof valid[purse] === "number" && !Number.isFinite(valid[purse])) {
			delete valid[purse];
		}
	}
	return valid;
}

export const useMainStore = withSelectorHook(
	createPersistedStore(
		"main2",
		initial,
		(set, get) => ({
			set: (patch: Patch<MainFields>) =>
				set((state) =>
					withoutBrokenBalances(
						typeof patch === "function" ? patch(state) : patch,
					),
				),
			/** Pays the reward for linking an account, once. */
			claimNimbrelIdReward() {
				if (get().nimbrelIdRewardClaimed) return;
				set(({ zg }) => ({
					zg: zg + NIMBREL_ID_REWARD,
					nimbrelIdRewardClaimed: true,
					nimbrelIdRewardPending: true,
				}));
			},
			/** A caller that takes items away must have checked that they are held. */
			changeInventory(change: InventoryChange, moveChangedToFront = true) {
				set(({ items }) => ({
					items: applyToInventory(change, items, moveChangedToFront),
				}));
			},
		}),
		{
			repair: repairBalances,
			shapes: {
				onboardingState: recordWith({
					data: recordWith(
						{},
						{
							starterId: number,
							starterName: text,
							surveyAnswers: anyRecord,
							currentQuestionIndex: number,
						},
					),
				}),
				pendingUsernameChange: orNull(anyRecord),
				tutProgress: oneOf(TutProgress),
				items: inventoryShape,
				starterId: orNull(number),
				bgId: orNull(number),
			},
		},
	),
);

export type MainStoreState = ReturnType<typeof useMainStore.getState>;
