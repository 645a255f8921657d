import type { MonthlyEventId, QuestId } from "#/data/ids";
import { BattleTutProgress, Npc } from "#/data/npcs";
import { baselineMaxSpeciesId } from "#/data/speciesLimit";
import { randomUuid } from "#/lib/uuid";
import { createPersistedStore, withSelectorHook } from "./persistedStore";
import type { Stored } from "./storage";

export interface ChallengerProgress {
	highestStageBeaten: number;
	lastStageSelected?: number;
	winCount: number;
	/** Below 0 the challenger is a foe. */
	reputationPoints: number;
	isNextUp?: boolean;
}

export type ChallengersClearedMap = Partial<Record<Npc, ChallengerProgress>>;

export interface DailyQuestProgress {
	progress: number;
	lastProgressAt?: string;
	claimedAt?: string;
}

export type QuestProgressMap = Partial<Record<QuestId, DailyQuestProgress>>;

/** Which lanes of a day's reward were collected. */
interface ClaimedLanes {
	free?: true;
	zolt?: true;
}

/** What travels with the world when it syncs. Instants are ISO texts; an empty one means never. */
export interface SyncedGeneralFields {
	hidePetHeightAndWeight: boolean;
	highContrastMode: boolean;
	bonusPetMsgs: number;
	petMsgToken: string;
	numPetMsgsSent: number;
	petMsgLimitResetAt: string;
	/** Days of the monthly event that are completed. */
	mEventProgress: number;
	/** Days of the monthly event that are unlocked. */
	mEventProgressLimit: number;
	mEventProgressLimitIncreasedAt: string;
	mEventId: MonthlyEventId;
	/** Day 1 has key 0. */
	mEventRewardClaimed: Record<number, ClaimedLanes>;
	/** Preference id to true once the player knows it. */
	likesToMap: Record<string, true>;
	dailyBossResetAt: string;
	/** Wins over the daily boss that still pay. */
	dailyBossWinLimit: number;
	battleTutProgress: BattleTutProgress;
	uberBossClearedMap: Record<number, object>;
	challengersClearedMap: ChallengersClearedMap;
	backupId: string;
	hasVisited: { memeScreen: boolean };
	questProgress: QuestProgressMap;
	dailyQuestScore: number;
	lastDailyQuestScoreClaimed: number;
	lastDailyQuestClaimedAt: string;
	lastDailyQuestRewardClaimedAt: string;
}

/** The rest belongs to the device: its notifications, its switches. */
export interface GeneralFields extends SyncedGeneralFields, Stored {
	/** The newest species released at the trusted date. */
	trustedMaxSpeciesId: number;
	/** The first trusted time of the run. */
	trustedNowIso: string;
	pushToken: string;
	pushNotifsEnabled: boolean;
	hasTurnedOffPushNotifs: boolean;
	/** A time of day without a zone; earlier versions stored an instant. */
	pushNotifReminderAt: string;
	/** Scheduled by an earlier version, and still to be cancelled. */
	lastPushNotifId: string;
	reminderPushNotifId: string;
	pushNotifsDisabledMap: { onReminder: boolean; onEgg: boolean };
	/** A web sign-in was started and hasn't come back. */
	attemptedNimbrelLogin: boolean;
	/** Battle was removed for good. */
	hideBattleFeature: boolean;
	showBattleStats: boolean;
	lastBackupAt: string;
	hideAnimationsDisabledBanner: boolean;
	/** Counts as on while it is absent. */
	immersiveMode?: boolean;
	lastChallengerSelected: Npc;
	hasSentPushToken: boolean;
	/** The newest release notes that were shown. */
	updateSeen: number;
	hideBanner: { drovik?: true; book?: true };
	// Nothing reads the rest; stored documents hold it.
	lastHyphenPowerUpAt: string;
	affStartTime: number;
	affEndTime: number;
	scheduleNextAffirmationAt: string;
	numAffirmationNotifs: number;
	debugMode: boolean;
	useSvg: boolean;
}

export const defaultPushNotifsDisabledMap = {
	onReminder: false,
	onEgg: false,
};

export const initialGeneralStoreState: GeneralFields = {
	trustedMaxSpeciesId: baselineMaxSpeciesId,
	trustedNowIso: "",
	pushToken: "",
	pushNotifsEnabled: false,
	hasTurnedOffPushNotifs: false,
	pushNotifReminderAt: "",
	lastPushNotifId: "",
	reminderPushNotifId: "",
	pushNotifsDisabledMap: defaultPushNotifsDisabledMap,
	_hasHydrated: false,
	attemptedNimbrelLogin: false,
	hidePetHeightAndWeight: false,
	hideBattleFeature: false,
	showBattleStats: false,
	lastBackupAt: "",
	hideAnimationsDisabledBanner: false,
	highContrastMode: false,
	immersiveMode: undefined,
	bonusPetMsgs: 0,
	petMsgToken: "",
	numPetMsgsSent: 0,
	petMsgLimitResetAt: "",
	mEventProgress: 0,
	mEventProgressLimit: 0,
	mEventProgressLimitIncreasedAt: "",
	mEventId: new Date().getMonth() + 1,
	mEventRewardClaimed: {},
	likesToMap: {},
	dailyBossResetAt: "",
	dailyBossWinLimit: 0,
	battleTutProgress: BattleTutProgress.initial,
	uberBossClearedMap: {},
	challengersClearedMap: {},
	lastChallengerSelected: Npc.Tilde,
	backupId: randomUuid(),
	hasSentPushToken: false,
	hasVisited: { memeScreen: false },
	updateSeen: 0,
	questProgress: {},
	dailyQuestScore: 0,
	lastDailyQuestScoreClaimed: 0,
	lastDailyQuestClaimedAt: "",
	lastDailyQuestRewardClaimedAt: "",
	hideBanner: {},
	lastHyphenPowerUpAt: "",
	affStartTime: 0,
	affEndTime: 0,
	scheduleNextAffirmationAt: "",
	numAffirmationNotifs: 0,
	debugMode: false,
	useSvg: false,
};

/** A whole number of at least `least`; what is no number becomes `least`. */
function wholeFrom(least: number, value: unknown): number {
	return Number.isFinite(value)
		? Math.max(least, Math.trunc(value as number))
		: least;
}

const finiteOrZero = (value: unknown) =>
	Number.isFinite(value) ? (value as number) : 0;

export function sanitizeChallengerProgress(
	stored: ChallengersClearedMap | null | undefined,
): ChallengersClearedMap {
	return Object.fromEntries(
		Object.entries(stored ?? {}).map(([npc, progress]) => [
			npc,
			{
				...progress,
				highestStageBeaten: wholeFrom(0, progress?.highestStageBeaten),
				winCount: finiteOrZero(progress?.winCount),
				reputationPoints: finiteOrZero(progress?.reputationPoints),
				...(typeof progress?.lastStageSelected === "number" && {
					lastStageSelected: wholeFrom(1, progress.lastStageSelected),
				}),
			},
		]),
	);
}

export function repairGeneral({
	challengersClearedMap,
	trustedMaxSpeciesId,
}: Pick<GeneralFields, "challengersClearedMap" | "trustedMaxSpeciesId">) {
	return {
		challengersClearedMap: sanitizeChallengerProgress(challengersClearedMap),
		trustedMaxSpeciesId: Math.max(
			Number(trustedMaxSpeciesId) || 0,
			baselineMaxSpeciesId,
		),
	};
}

export const useGeneralStore = withSelectorHook(
	createPersistedStore("general2", initialGeneralStoreState, () => ({}), {
		repair: repairGeneral,
		// The repair reads whatever stands there.
		shapes: { trustedMaxSpeciesId: (limit) => limit },
	}),
);

export type GeneralStoreState = ReturnType<typeof useGeneralStore.getState>;
