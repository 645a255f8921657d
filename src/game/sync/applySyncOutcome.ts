import { shallow } from "zustand/vanilla/shallow";
import { NIMBREL_ID_REWARD } from "#/data/prices";
import { plovanText } from "#/i18n";
import { ageOf, ONE_DAY } from "#/lib/time";
import { showAlert } from "#/platform/alerts";
import { trackEvent } from "#/platform/analytics";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { isRecord } from "#/state/shapes";
import { useSyncStore } from "#/state/sync";
import { leaveDrafts } from "../wellness/drafts";
import { afterPlovanLoad } from "./afterLoad";
import { isForeign } from "./ownership";
import type { SyncAccount, SyncOutcome, SyncTrigger } from "./sendSync";
import { isSigningIn } from "./signInMark";
import { applyBackup, plovanDigest, snapshotPlovan } from "./snapshot";
import { leaveFormerWorld, wipeLocalPlovan } from "./wipe";

type Answer<Kind> = Extract<SyncOutcome, { kind: Kind }>;

interface Pass {
	trigger: SyncTrigger;
	/** Of the world that the server holds if it says "saved"; null if that isn't known. */
	digest: string | null;
	appDeviceId: string;
}

export const isOutdated = (answer: SyncOutcome): boolean =>
	answer.kind === "outdated" ||
	(answer.kind === "load" && answer.outdated === true);

/** The id that the server has given this install in place of its old one. */
export const newInstallId = (answer: SyncOutcome): string | undefined =>
	answer.kind === "load" || answer.kind === "upload"
		? answer.appDeviceId || undefined
		: undefined;

/** An answer that lacks what its kind needs would be applied by half. */
function isComplete(answer: SyncOutcome): boolean {
	const { kind, revision, account, accountTag } = answer as Partial<
		Record<"kind" | "revision" | "accountTag", string> & {
			account: SyncAccount;
		}
	>;
	const hasAccount = typeof account?.accountTag === "string";
	if (kind === "saved" || kind === "load") {
		return hasAccount && typeof revision === "string";
	}
	if (kind === "restore" || kind === "upload") return hasAccount;
	return kind !== "locked" || typeof accountTag === "string";
}

function applyAccount(account: SyncAccount): void {
	useSyncStore.getState().recordInstalls(account.activeInstalls);
	const { nbUsername, hasVerifiedNumber, nbNumPets, set } =
		useMainStore.getState();
	const fields = {
		nbUsername: account.username ?? "",
		hasVerifiedNumber: account.hasVerifiedNumber,
		nbNumPets: account.numPets,
	};
	// Each write is the whole document, and every poll comes by here.
	if (!shallow(fields, { nbUsername, hasVerifiedNumber, nbNumPets })) {
		set(fields);
	}
}

function takeOwnInstall(accountTag: string, from: string, to: string): void {
	const { recordOwnInstall, pendingJoin, beginJoin } = useSyncStore.getState();
	recordOwnInstall({ accountTag, from, to });
	// The next run takes a join up only under the id that is linked.
	if (pendingJoin?.appDeviceId === from) {
		beginJoin({ ...pendingJoin, appDeviceId: to });
	}
	const main = useMainStore.getState();
	if (main.nbDeviceId === from) main.set({ nbDeviceId: to });
	useGeneralStore.getState().set({ hasSentPushToken: false });
}

function acknowledge(
	{ revision, account }: Answer<"saved" | "load">,
	{ trigger, digest, appDeviceId }: Pass,
): void {
	const main = useMainStore.getState();
	// Linked in the same step: a loaded world without its link would never be saved again.
	if (trigger === "join") main.set({ nbDeviceId: appDeviceId });
	if (main.nimbrelIdRewardDue) {
		main.claimNimbrelIdReward();
		main.set({ nimbrelIdRewardDue: false });
	}
	const { accountTag } = account;
	useSyncStore.getState().acknowledge({ revision, accountTag, digest });
	applyAccount(account);
}

function load(answer: Answer<"load">, pass: Pass): "done" | "upload" {
	const { backup, account, keptCopy } = answer;
	const local = useMainStore.getState();
	const { pendingJoin, lastAccountTag } = useSyncStore.getState();
	// A full disk can lose the note of the account while the link survives.
	const isSameAccount =
		lastAccountTag === account.accountTag ||
		(lastAccountTag === null && pass.trigger !== "join");
	const isOwnWorld = isSameAccount && isRecord(backup?.main);
	const theirs = backup?.main;
	// A world keeps its id on every device. A save of old may lack it.
	const isThisWorld = theirs?.backupId
		? theirs.backupId === local.backupId
		: isSameAccount;
	const carriesReward =
		isOwnWorld &&
		local.nimbrelIdRewardClaimed &&
		theirs.nimbrelIdRewardClaimed !== true;
	const gems = typeof theirs?.zg === "number" ? theirs.zg : local.zg;

	const main = {
		...theirs,
		nimbrelIdRewardPending: local.nimbrelIdRewardPending,
		...(carriesReward && {
			zg: gems + NIMBREL_ID_REWARD,
			nimbrelIdRewardClaimed: true,
		}),
	};
	applyBackup(isOwnWorld ? { ...backup, main } : backup, {
		anotherWorld: !isThisWorld,
	});
	if (!isThisWorld) leaveFormerWorld();

	// The digest is that of the server's world, so the next pass uploads a carried reward.
	const world = snapshotPlovan();
	const unrewarded = { ...world.main, zg: gems, nimbrelIdRewardClaimed: false };
	const digest = plovanDigest(
		carriesReward ? { ...world, main: unrewarded } : world,
	);
	acknowledge(answer, { ...pass, digest });

	if (pass.trigger === "join" && pendingJoin) {
		const age = ageOf(theirs?.createdAt ?? local.createdAt, 0);
		trackEvent("PlovanBackupLoaded", {
			onboarding: local.starterId === null,
			daysSincePlovanCreated: Math.floor(age / ONE_DAY),
		});
	}
	afterPlovanLoad({ resetScreens: !isSigningIn() });
	if (keptCopy && pass.trigger !== "join") {
		showAlert(
			plovanText(
				"ui:loaded_your_latest_save_47a4c464d3",
				"Loaded your latest save",
			),
			plovanText(
				"ui:your_other_device_saved_more_7e7764a1a2",
				"Your other device saved more recently, so we loaded that plovan. If something's missing, contact support. We kept a copy of this device's plovan.",
			),
		);
	}
	return carriesReward ? "upload" : "done";
}

function restore({ stores, account }: Answer<"restore">): void {
	applyBackup(stores);
	applyAccount(account);
	trackEvent("CorruptedDataRestored", {
		isPetStoreCorrupted: Boolean(stores.pet),
		isWellnessStoreCorrupted: Boolean(stores.wellness),
		isGeneralStoreCorrupted: Boolean(stores.general),
		isPetLogStoreCorrupted: Boolean(stores.petLog),
		isPlantStoreCorrupted: Boolean(stores.plant),
	});
	showAlert(
		plovanText("ui:loading_from_backup_6b2be75056", "Loading from backup"),
		plovanText(
			"ui:your_device_had_an_error_ad937ec043",
			"Your device had an error saving your data. We have restored your account from your latest backup.",
		),
	);
}

/**
 * The world stays here, without its account. A change of the username that was
 * paid for is the account's, whose own save has paid for it if it was granted.
 */
function untie(): void {
	useMainStore.getState().set(({ zg, pendingUsernameChange }) => ({
		nbDeviceId: "",
		nbUsername: "",
		hasVerifiedNumber: false,
		zg: zg + (pendingUsernameChange?.cost ?? 0),
		pendingUsernameChange: null,
	}));
	useSyncStore.getState().forgetAccount();
}

function unlink(
	{ reason }: Answer<"unlinked">,
	{ trigger, appDeviceId }: Pass,
): void {
	const { ownInstall, lock, lastAccountTag, recordOwnInstall } =
		useSyncStore.getState();
	if (ownInstall?.to === appDeviceId) recordOwnInstall(null);
	// A join to another account that broke off says nothing about the world here.
	const isAboutWorld =
		lastAccountTag !== null &&
		(reason === "deleted" || (lock !== null && trigger !== "join"));
	if (isAboutWorld) {
		if (reason === "deleted") leaveDrafts();
		wipeLocalPlovan();
	} else {
		untie();
	}
	if (reason || trigger === "join") {
		// Loaded here, so that an install without an account never pays for it.
		import("#/services/account/identityClient")
			.then(({ endNimbrelIdSession }) => endNimbrelIdSession())
			.catch(() => {});
	}
}

/**
 * Does what an answer says, in one step. Gives what the run does next: nothing,
 * another pass, or a pass that uploads. An answer of an unknown kind comes back.
 */
export function applySyncOutcome(
	answer: SyncOutcome,
	{
		trigger,
		digest,
		appDeviceId = useMainStore.getState().nbDeviceId,
	}: Omit<Pass, "appDeviceId"> & { appDeviceId?: string },
): "done" | "again" | "upload" | SyncOutcome {
	if (!isComplete(answer)) throw new Error("The sync's answer is incomplete");
	const sync = useSyncStore.getState();
	sync.recordOutdated(isOutdated(answer));
	if (isForeign(answer, trigger)) {
		untie();
		return "done";
	}
	const newId = newInstallId(answer);
	if (newId && "account" in answer) {
		takeOwnInstall(answer.account.accountTag, appDeviceId, newId);
	}
	const pass = { trigger, digest, appDeviceId: newId ?? appDeviceId };

	switch (answer.kind) {
		case "saved":
			acknowledge(answer, pass);
			useGeneralStore
				.getState()
				.set({ lastBackupAt: new Date().toISOString() });
			return "done";
		case "load":
			return isOutdated(answer) ? "done" : load(answer, pass);
		case "restore":
			restore(answer);
			return "again";
		case "upload":
			sync.discardPending();
			applyAccount(answer.account);
			return "upload";
		case "locked":
			sync.lockTo({ accountTag: answer.accountTag });
			return "done";
		case "unlinked":
			unlink(answer, pass);
			return "done";
		case "outdated":
			return "done";
		default:
			return answer;
	}
}
