import type { DeletionProof } from "nimbrel-id-ui/client";
import { plovanText } from "#/i18n";
import { TimeoutError, withTimeout } from "#/lib/withTimeout";
import { showAlert } from "#/platform/alerts";
import { webGameSite } from "#/platform/buildSettings";
import { reportError } from "#/platform/crashReports";
import { identityClient } from "#/services/account/identityClient";
import { apiClient } from "#/services/apiClient";
import { useMainStore } from "#/state/main";
import { confirm } from "#/ui/ask";
import { finishJoin, runExclusive } from "../sync/engine";
import { wipeLocalPlovan } from "../sync/wipe";
import { isSignedOut } from "./nimbrelIdLink";
import { forgetRestoreCredential } from "./restoreCredential";

/** So long a phone may take to forget its restore credential. */
const PATIENCE = 10_000;

export const cannotDelete = () =>
	plovanText(
		"ui:cannot_delete_offline",
		"Unable to connect to the server. Could not delete at this time.",
	);

/** The access token of the account session, if there is one. */
export async function nimbrelIdToken(): Promise<string | undefined> {
	if (!(await identityClient.hasSession())) return undefined;
	try {
		return await identityClient.accessToken();
	} catch (error) {
		if (isSignedOut(error)) return undefined;
		throw error;
	}
}

function alertWebAccountStays() {
	const site = { site: webGameSite };
	showAlert(
		plovanText(
			"ui:your_account_on_was_not_981b5db65b",
			"Your account on {{site}} was not deleted",
			site,
		),
		plovanText(
			"ui:the_web_game_keeps_an_389f780520",
			"The web game keeps an account of its own. You can delete that one on {{site}}.",
			site,
		),
		[{ text: plovanText("ui:ok_565339bc4d", "OK") }],
	);
}

/** Whether the servers have let go of the player. */
async function deleteOnServers(proof?: DeletionProof): Promise<boolean> {
	const appDeviceId = useMainStore.getState().nbDeviceId;
	if (!appDeviceId) {
		// An install that was unlinked keeps its account session.
		if (proof) await identityClient.deleteAccount(proof);
		return true;
	}
	const token = await nimbrelIdToken();
	if (token && !proof) return false;
	const answer = await apiClient.public.plovan.deleteAccount.mutate({
		appDeviceId,
		...(token && { nimbrelIdAccessToken: token, deletionProof: proof }),
	});
	if ("error" in answer) return false;
	if (answer.nimbrelId === "failed") {
		reportError(new Error("Plovan deleted but its Nimbrel ID was not"));
	}
	if (!answer.accountDeleted) alertWebAccountStays();
	return true;
}

/** Leaves the device as it is at a first start. Only for a task on the sync queue. */
export async function signOutAndWipe(): Promise<void> {
	await identityClient.signOut().catch(() => {});
	// First: the title screen brings back the world of any credential that it finds.
	// A phone that never answers holds nothing up.
	await withTimeout(
		forgetRestoreCredential(false),
		PATIENCE,
		new TimeoutError("The phone keeps its restore credential"),
	).catch(reportError);
	wipeLocalPlovan();
}

async function deleteThenWipe(
	proof?: DeletionProof,
): Promise<"deleted" | "failed"> {
	if (!(await deleteOnServers(proof).catch(() => false))) {
		showAlert(cannotDelete());
		return "failed";
	}
	await signOutAndWipe();
	return "deleted";
}

/** Deletes the game account, the Nimbrel ID and then the world on this device. */
export async function deleteAccount(
	proof?: DeletionProof,
): Promise<"deleted" | "failed"> {
	try {
		await finishJoin();
	} catch {
		showAlert(cannotDelete());
		return "failed";
	}
	return runExclusive(() => deleteThenWipe(proof));
}

/** Asks, and deletes at once, unless a Nimbrel ID needs the proof that the sheet collects. */
export async function confirmDeleteAccount(
	showSheet?: () => void,
): Promise<void> {
	const isSure = await confirm({
		title: plovanText("ui:confirm_deletion_fa57243dc0", "Confirm deletion"),
		message: plovanText(
			"ui:you_will_lose_all_of_1a341a4015",
			"You will lose all of your data. This action cannot be reversed.{{value1}}",
			{ value1: "" },
		),
		no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
		yes: plovanText("ui:confirm_eebdd24a77", "Confirm"),
		destructive: true,
	});
	if (!isSure) return;
	const hasSession = await identityClient.hasSession().catch(() => undefined);
	if (hasSession === undefined) showAlert(cannotDelete());
	else if (hasSession) showSheet?.();
	else await deleteAccount();
}
