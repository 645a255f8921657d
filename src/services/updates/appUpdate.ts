import { useEffect, useRef, useState } from "react";
import { TimeoutError, withProgressStallTimeout } from "#/lib/withTimeout";
import { reportError } from "#/platform/crashReports";
import { restartApp } from "#/platform/restart";
import {
	downloadUpdate,
	type UpdateProgress,
	useUpdateProgress,
} from "#/platform/updates";
import { claimAutomaticInstall } from "./automaticInstalls";
import {
	findUpdate,
	type OtaUpdate,
	openStore,
	storeHasNewer,
	type UpdateCheckResult,
} from "./findUpdate";

export const OTA_UPDATE_DOWNLOAD_STALL_TIMEOUT_MS = 60_000;
const FIRST_ANSWER_MS = 1500;

export interface AppUpdateState {
	view: "waiting" | "installing" | UpdateCheckResult["kind"];
	installFailed: boolean;
}

async function downloadUnlessHere(
	update: UpdateCheckResult,
	live: UpdateProgress,
): Promise<void> {
	if ((update.kind === "ota" && update.downloaded) || live.downloaded()) return;
	await withProgressStallTimeout(
		downloadUpdate(),
		live.progress,
		OTA_UPDATE_DOWNLOAD_STALL_TIMEOUT_MS,
		new TimeoutError("The OTA update download stalled."),
	);
}

/** For screens that find and install an update at their own pace. */
export function useLiveUpdates() {
	const live = useUpdateProgress();
	return {
		downloaded: live.downloaded,
		download: (update: UpdateCheckResult) => downloadUnlessHere(update, live),
	};
}

/**
 * Looks for an update on behalf of one screen. Newer code installs itself the
 * first time it is found; after that it waits for the player's "Update".
 */
export function followAppUpdate(
	live: UpdateProgress,
	show: (state: AppUpdateState) => void,
) {
	let state: AppUpdateState = { view: "waiting", installFailed: false };
	let found: OtaUpdate | undefined;
	let gone = false;

	function change(next: Partial<AppUpdateState>) {
		if (gone) return;
		state = { ...state, ...next };
		show(state);
	}

	async function install(update: OtaUpdate) {
		found = update;
		change({ view: "installing", installFailed: false });
		try {
			await downloadUnlessHere(update, live);
			if (!gone) await restartApp();
		} catch (error) {
			reportError(error);
			change({ view: "ota", installFailed: true });
		}
	}

	const isBusy = () => gone || state.view === "installing";

	async function take(answer: UpdateCheckResult) {
		if (isBusy()) return;
		if (answer.kind === "ota") {
			found = answer;
			const mayInstall = await claimAutomaticInstall(answer.updateId);
			if (isBusy()) return;
			if (mayInstall) return install(answer);
		}
		change({ view: answer.kind });
	}

	const offersUpdate = ({ kind }: UpdateCheckResult) =>
		kind === "ota" || kind === "store";

	const timer = setTimeout(() => change({ view: "unknown" }), FIRST_ANSWER_MS);
	findUpdate(live.downloaded).then((answer) => {
		clearTimeout(timer);
		if (state.view === "waiting" || offersUpdate(answer)) return take(answer);
	});

	return {
		async recheck(): Promise<UpdateCheckResult["kind"]> {
			const answer = await findUpdate(live.downloaded);
			if (offersUpdate(answer)) await take(answer);
			return answer.kind;
		},
		/** The player pressed "Update". */
		async update(): Promise<void> {
			let target: UpdateCheckResult | undefined;
			if (state.view === "ota") target = found;
			if (state.view === "unknown") target = await findUpdate(live.downloaded);
			if (target?.kind === "ota" && state.installFailed) {
				if (await storeHasNewer()) target = undefined;
			}
			if (isBusy()) return;
			await (target?.kind === "ota" ? install(target) : openStore());
		},
		leave() {
			gone = true;
			clearTimeout(timer);
		},
	};
}

export function useAppUpdate() {
	const live = useUpdateProgress();
	const [state, setState] = useState<AppUpdateState>({
		view: "waiting",
		installFailed: false,
	});
	const follower = useRef<ReturnType<typeof followAppUpdate>>(undefined);
	useEffect(() => {
		const current = followAppUpdate(live, setState);
		follower.current = current;
		return current.leave;
	}, [live]);
	return {
		...state,
		recheck: async () => (await follower.current?.recheck()) ?? "unknown",
		update: async () => follower.current?.update(),
	};
}
