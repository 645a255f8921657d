import { plovanText } from "#/i18n";
import { ageOf, ONE_MINUTE } from "#/lib/time";
import { randomUuid } from "#/lib/uuid";
import { TimeoutError, withTimeout } from "#/lib/withTimeout";
import { showAlert } from "#/platform/alerts";
import { reportError } from "#/platform/crashReports";
import { appVersion } from "#/platform/version";
import { deviceKey } from "#/services/deviceKey";
import { useMainStore } from "#/state/main";
import { descendsFrom, useSyncStore } from "#/state/sync";
import { applySyncOutcome, isOutdated, newInstallId } from "./applySyncOutcome";
import { accountHere, isForeign } from "./ownership";
import { type SyncOutcome, type SyncTrigger, sendSync } from "./sendSync";
import { isSigningIn } from "./signInMark";
import { hasLocalPlovan, plovanDigest, snapshotPlovan } from "./snapshot";

export type SyncResult =
	| {
			kind: "skipped";
			why: "not-linked" | "signing-in" | "locked" | "throttled" | "unchanged";
	  }
	| { kind: "failed" | SyncOutcome["kind"] };

export interface SyncJoin {
	/** The id to link under. */
	appDeviceId: string;
	accountTag: string;
	successTitle?: string;
	signal?: AbortSignal;
}

const BACKGROUND_THROTTLE = 30_000;
const MAX_PASSES = 3;
/** Unconfirmed uploads at which no new ones are proposed. */
export const MAX_PENDING = 7;

const isPassive = (trigger: SyncTrigger) =>
	trigger === "background" || trigger === "interval" || trigger === "change";

const digestNow = () => plovanDigest(snapshotPlovan());

const isHistoryFull = () =>
	useSyncStore.getState().history.pending.length >= MAX_PENDING;

/** What isn't sent by then is lost: a load replaces the world, and a locked one may be left for a new one. */
const endsWorld = (answer: SyncOutcome, { isLocked, trigger }: Run) =>
	(answer.kind === "locked" && !isLocked) ||
	(answer.kind === "load" &&
		!(isLocked && trigger === "join") &&
		!isOutdated(answer) &&
		!isForeign(answer, trigger));

interface Run {
	trigger: SyncTrigger;
	appDeviceId: string;
	accountTag: string | null;
	deviceKey?: string;
	/** The world here is played on other phones. Another account that is joined gets none of it. */
	isLocked: boolean;
	signal?: AbortSignal;
}

/** An upload is recorded before it leaves: the server may save it and the answer be lost. */
function send(run: Run, withUpload: boolean) {
	const { history, propose } = useSyncStore.getState();
	const upload = withUpload
		? { revision: randomUuid(), backup: snapshotPlovan() }
		: undefined;
	if (upload && !isHistoryFull()) {
		propose(upload.revision, plovanDigest(upload.backup));
	}
	return sendSync(
		{
			appDeviceId: run.appDeviceId,
			intent: run.trigger === "join" ? "join" : "sync",
			descendsFrom: descendsFrom(history),
			...(upload && { upload }),
			...(run.deviceKey && { deviceKey: run.deviceKey }),
			...(run.accountTag && { accountTag: run.accountTag }),
		},
		run.signal,
	);
}

async function makePasses(run: Run): Promise<SyncResult> {
	let result: SyncResult = { kind: "failed" };
	let mustUpload = false;
	for (let pass = 0; pass < MAX_PASSES; pass++) {
		const { history, lastAckedDigest, lastProposedDigest, outdated } =
			useSyncStore.getState();
		const hasPending = history.pending.length > 0;
		const base = hasPending ? lastProposedDigest : lastAckedDigest;
		const current = digestNow();
		const uploads =
			!run.isLocked &&
			outdated !== appVersion() &&
			(mustUpload || (current !== base && !isHistoryFull()));
		if (pass === 0 && run.trigger === "change" && !uploads) {
			return { kind: "skipped", why: "unchanged" };
		}
		/** Of the world that the server is known to have from this install. */
		let digest = uploads ? current : hasPending ? null : lastAckedDigest;
		let answer = await send(run, uploads);

		// Also of a sign-in that has agreed to a load: the player may write on until it comes.
		const wouldLoseChanges = () =>
			answer !== null && endsWorld(answer, run) && digest !== digestNow();
		if (wouldLoseChanges()) {
			digest = digestNow();
			answer = await send(run, true);
		}
		if (!answer) return { kind: "failed" };
		// Played on again while that was under way: the next pass offers this too.
		if (wouldLoseChanges()) {
			result = { kind: "failed" };
			continue;
		}

		// Nothing may wait between that last look at the world and this.
		const { trigger, appDeviceId } = run;
		const next = applySyncOutcome(answer, { trigger, digest, appDeviceId });
		result = { kind: isOutdated(answer) ? "outdated" : answer.kind };
		run.appDeviceId = newInstallId(answer) ?? appDeviceId;
		if (next === "done") break;
		mustUpload = next === "upload";
	}
	return result;
}

let lastBackgroundRun = 0;

async function runSync(
	trigger: SyncTrigger,
	givenJoin?: SyncJoin,
): Promise<SyncResult> {
	const appDeviceId =
		givenJoin?.appDeviceId ?? useMainStore.getState().nbDeviceId;
	if (!appDeviceId) return { kind: "skipped", why: "not-linked" };
	if (isSigningIn() && !givenJoin && trigger !== "manual") {
		return { kind: "skipped", why: "signing-in" };
	}

	const sync = useSyncStore.getState();
	const join =
		givenJoin ??
		(sync.pendingJoin?.appDeviceId === appDeviceId ? sync.pendingJoin : null);
	// Where no world was begun there is none to hold back, and a new account needs one.
	const opensLock =
		join && (join.accountTag === sync.lock?.accountTag || !hasLocalPlovan());
	const isLocked = sync.lock !== null && !opensLock;
	if (isLocked && !join && isPassive(trigger)) {
		return { kind: "skipped", why: "locked" };
	}
	if (join) {
		if (sync.lastAccountTag !== join.accountTag) sync.forgetAccount();
		sync.beginJoin({ appDeviceId, accountTag: join.accountTag });
	} else if (trigger === "background") {
		if (ageOf(lastBackgroundRun) < BACKGROUND_THROTTLE) {
			return { kind: "skipped", why: "throttled" };
		}
		lastBackgroundRun = Date.now();
	}

	return makePasses({
		trigger: join ? "join" : trigger,
		appDeviceId,
		accountTag: join ? join.accountTag : accountHere(),
		deviceKey: (await deviceKey()) ?? undefined,
		isLocked,
		signal: givenJoin?.signal,
	});
}

let queueTail: Promise<unknown> = Promise.resolve();

/**
 * Runs a task when no sync and no other task is running. A task must never wait
 * for a sync or for another task: it would wait for itself.
 */
export function runExclusive<Result>(
	task: () => Promise<Result>,
): Promise<Result> {
	const result = queueTail.then(task);
	queueTail = result.catch(() => {});
	return result;
}

function failed(error: unknown): SyncResult {
	reportError(error);
	return { kind: "failed" };
}

/** Queued and not yet started: it takes in the triggers that come meanwhile. */
let queued: { trigger: SyncTrigger; result: Promise<SyncResult> } | undefined;

/** Brings the world and the account's save in step. Never rejects. */
export function syncPlovan(trigger: SyncTrigger): Promise<SyncResult> {
	if (queued) {
		const asksMore = trigger === "interval" && queued.trigger === "change";
		if (!isPassive(trigger) || asksMore) queued.trigger = trigger;
		return queued.result;
	}
	const run = {
		trigger,
		result: runExclusive((): Promise<SyncResult> => {
			queued = undefined;
			return runSync(run.trigger);
		}).catch(failed),
	};
	queued = run;
	return run.result;
}

export const isJoining = () =>
	useSyncStore.getState().pendingJoin?.appDeviceId ===
	useMainStore.getState().nbDeviceId;

/**
 * Until a join gets through, the server still answers for the account that is left:
 * what belongs to the account waits for this first. Rejects, as on a dead line, if
 * the join doesn't get through, or ends with another world than the player acted in.
 */
export async function finishJoin(): Promise<void> {
	if (!isJoining()) return;
	const { backupId } = useMainStore.getState();
	const tooLate = new TimeoutError("Network request timed out");
	await withTimeout(syncPlovan("manual"), ONE_MINUTE, tooLate);
	const main = useMainStore.getState();
	if (isJoining() || !main.nbDeviceId || main.backupId !== backupId) {
		throw new Error("Network request failed: the join isn't through");
	}
}

/** Ties this install to an account's save: loads that, or makes this world the save. Never rejects. */
export async function joinPlovan(join: SyncJoin): Promise<SyncResult> {
	const result = await runExclusive(() => runSync("join", join)).catch(failed);
	if (result.kind === "load") {
		showAlert(
			join.successTitle ??
				plovanText("ui:load_successful_02431a7ee6", "Load successful!"),
		);
	} else if (result.kind === "failed" && !join.signal?.aborted) {
		showAlert(
			plovanText(
				"ui:unable_to_reach_server_check_66decc37b8",
				"Unable to reach server. Check your wifi connection and try again later.",
			),
		);
	}
	return result;
}
