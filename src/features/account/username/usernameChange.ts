import { USERNAME_TOO_DEAR } from "#/data/prices";
import { pay } from "#/game/money/paying";
import { finishJoin, runExclusive, syncPlovan } from "#/game/sync/engine";
import { plovanDigest, snapshotPlovan } from "#/game/sync/snapshot";
import { apiClient } from "#/services/apiClient";
import { type PendingUsernameChange, useMainStore } from "#/state/main";
import { useSyncStore } from "#/state/sync";

type UsernameAnswer =
	| { kind: "success"; username?: string | null }
	| { kind: "error"; error: string };

const isPending = ({ requestId }: PendingUsernameChange) =>
	useMainStore.getState().pendingUsernameChange?.requestId === requestId;

const ackedDigest = () => useSyncStore.getState().lastAckedDigest;

async function askServer(
	change: PendingUsernameChange,
): Promise<UsernameAnswer> {
	const { buyUsernameChange, changeUsername } = apiClient.public.plovan;
	const appDeviceId = useMainStore.getState().nbDeviceId;
	if (!appDeviceId) {
		return { kind: "error", error: "Sign in to change your username." };
	}
	if (change.kind === "rename") {
		return changeUsername.mutate({ ...change, appDeviceId });
	}
	// The server grants the change only against a save in which it is paid.
	if (!isPending(change) || ackedDigest() !== plovanDigest(snapshotPlovan())) {
		throw new Error("Save your plovan before confirming the username change.");
	}
	return buyUsernameChange.mutate({ ...change, appDeviceId });
}

function settle(change: PendingUsernameChange, answer: UsernameAnswer) {
	if (!isPending(change)) return;
	useMainStore.getState().set(({ zg, nbUsername }) => ({
		pendingUsernameChange: null,
		...(answer.kind === "success"
			? { nbUsername: answer.username || nbUsername }
			: { zg: zg + change.cost }),
	}));
}

/**
 * Pays and notes the change on the device, then has the server confirm it; a refusal
 * refunds. When it rejects the note stays, and the same change can be sent again for free.
 */
export async function submitUsernameChange(
	change: PendingUsernameChange,
): Promise<UsernameAnswer> {
	if (!isPending(change)) {
		if (useMainStore.getState().pendingUsernameChange) {
			const error = "Finish your pending username change first.";
			return { kind: "error", error };
		}
		if (!pay({ zg: change.cost }, () => ({ pendingUsernameChange: change }))) {
			return { kind: "error", error: USERNAME_TOO_DEAR };
		}
	}
	await useMainStore.flush();
	await finishJoin();
	if (change.kind === "purchase") {
		const { kind } = await syncPlovan("manual");
		if (kind === "saved" && ackedDigest() === null) await syncPlovan("manual");
	}
	return runExclusive(async () => {
		const answer = await askServer(change);
		settle(change, answer);
		return answer;
	});
}
