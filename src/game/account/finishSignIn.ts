import { plovanText, renderPlovanMessage } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { reportError } from "#/platform/crashReports";
import { installId } from "#/platform/installId";
import {
	endNimbrelIdSession,
	identityClient,
} from "#/services/account/identityClient";
import { apiClient } from "#/services/apiClient";
import { useMainStore } from "#/state/main";
import { ownInstallId, useSyncStore } from "#/state/sync";
import { confirm } from "#/ui/ask";
import { joinPlovan, runExclusive, type SyncResult } from "../sync/engine";
import {
	accountToBe,
	wouldCopyThisPlovan,
	wouldReplaceThisPlovan,
} from "../sync/ownership";
import { beginSignIn } from "../sync/signInMark";
import {
	noAccount,
	somethingWentWrong,
	unableToReachServer,
} from "./loginErrors";
import {
	forgetRestoreCredential,
	setRestoreEnrollmentGrant,
} from "./restoreCredential";

/** The account that a login has turned out to open. */
export interface SignedIn {
	accountTag: string;
	hasBackup: boolean;
	data: {
		username: string | null;
		numPets: number;
		hasVerifiedNumber: boolean;
	};
	restoreEnrollmentGrant?: string;
}

/** Asks the player where the account's save would replace another world. */
export async function mayLoad(
	account: Pick<SignedIn, "accountTag" | "hasBackup">,
): Promise<boolean> {
	if (!account.hasBackup || !wouldReplaceThisPlovan(account.accountTag)) {
		return true;
	}
	return confirm({
		title: plovanText(
			"ui:account.replaceWarning",
			"This will replace the plovan on this device.",
		),
		no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
		yes: plovanText("ui:continue_31fbef1625", "Continue"),
		destructive: true,
	});
}

export const hasJoined = ({ kind }: SyncResult) =>
	kind === "saved" || kind === "load";

/** Holds the automatic syncs back until the steps have ended, in whatever way. */
export async function whileSigningIn<Result>(
	steps: () => Promise<Result>,
): Promise<Result> {
	const release = beginSignIn();
	try {
		return await steps();
	} finally {
		release();
	}
}

/** Tells the server that the player declined. It moves no install before its join, so a lost call does no harm. */
export async function declineSignIn(appDeviceId: string): Promise<void> {
	await apiClient.public.plovan.release.mutate({ appDeviceId }).catch(() => {});
}

/** What the account that is left has on this phone would pass for the new one's. */
async function leaveAccount(): Promise<void> {
	// In the credential's own queue, so before the next one is registered.
	forgetRestoreCredential(false).catch(reportError);
	if (await identityClient.hasSession()) await endNimbrelIdSession();
}

/** The end of every sign-in that the player has agreed to: stores the link, and loads or uploads the world. */
export async function joinAccount(
	id: string,
	{ accountTag, data, restoreEnrollmentGrant }: SignedIn,
	/** Linking a Nimbrel ID is rewarded, once the server has confirmed it. */
	isRewarded = false,
): Promise<void> {
	const isAnother = accountToBe() !== accountTag;
	if (isAnother) await leaveAccount().catch(reportError);
	// On the queue: a join that is under way would take this one's note for its own.
	const join = await runExclusive(async () => {
		const appDeviceId = ownInstallId(id, accountTag);
		// Together: a link without the note of its join would go on with the last account.
		useSyncStore.getState().beginJoin({ appDeviceId, accountTag });
		useMainStore.getState().set(({ nimbrelIdRewardDue }) => ({
			nbDeviceId: appDeviceId,
			nbUsername: data.username ?? "",
			nbNumPets: data.numPets,
			hasVerifiedNumber: data.hasVerifiedNumber,
			// Also if an earlier join to this account, which never got through, has promised it.
			nimbrelIdRewardDue: isRewarded || (nimbrelIdRewardDue && !isAnother),
		}));
		return { appDeviceId, accountTag };
	});
	if (hasJoined(await joinPlovan(join))) {
		setRestoreEnrollmentGrant(restoreEnrollmentGrant);
	}
}

/** Finishes a web sign-in, by asking which account this install has signed in to. */
export async function getZoltStatus(
	showErrors = false,
	restoreEnrollmentGrant?: string,
): Promise<void> {
	try {
		const id = await installId();
		const status = await apiClient.public.getZoltStatus.query({
			id,
			askAboutImport: true,
		});
		const { error, data, accountTag, hasBackup = false } = status;
		if (error !== undefined || !data || !accountTag) {
			if (showErrors) showAlert(renderPlovanMessage(somethingWentWrong));
			return;
		}
		const account = { accountTag, hasBackup, data, restoreEnrollmentGrant };
		if (wouldCopyThisPlovan(account)) {
			await declineSignIn(id);
			if (showErrors) showAlert(renderPlovanMessage(noAccount));
			return;
		}
		await whileSigningIn(async () => {
			if (await mayLoad(account)) await joinAccount(id, account);
			else await declineSignIn(id);
		});
	} catch (error) {
		if (showErrors) showAlert(renderPlovanMessage(unableToReachServer));
		throw error;
	}
}
