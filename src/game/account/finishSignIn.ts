import { plovanText, renderPlovanMessage } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { installId } from "#/platform/installId";
import { apiClient } from "#/services/apiClient";
import { useMainStore } from "#/state/main";
import { ownInstallId, useSyncStore } from "#/state/sync";
import { confirm } from "#/ui/ask";
import { joinPlovan, type SyncResult } from "../sync/engine";
import { beginSignIn } from "../sync/signInMark";
import { hasLocalPlovan } from "../sync/snapshot";
import { somethingWentWrong, unableToReachServer } from "./loginErrors";

interface Account {
	accountTag: string;
	hasBackup: boolean;
}

export const wouldReplaceThisPlovan = (accountTag: string): boolean =>
	hasLocalPlovan() && useSyncStore.getState().lastAccountTag !== accountTag;

/** Asks the player where the account's save would replace another world. */
export async function mayLoad(account: Account): Promise<boolean> {
	if (!account.hasBackup || !wouldReplaceThisPlovan(account.accountTag)) {
		return true;
	}
	return confirm({
		title: () =>
			plovanText(
				"ui:account.replaceWarning",
				"This will replace the plovan on this device.",
			),
		no: () => plovanText("ui:cancel_19766ed6cc", "Cancel"),
		yes: () => plovanText("ui:continue_31fbef1625", "Continue"),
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

/** The end of every sign-in: stores the link, and loads or uploads the world. */
export async function finishSignIn({
	appDeviceId,
	accountTag,
	hasBackup,
	connect,
	successTitle,
}: Account & {
	appDeviceId: string;
	connect: () => void;
	successTitle?: string;
}): Promise<"connected" | "cancelled" | "failed"> {
	if (!(await mayLoad({ accountTag, hasBackup }))) {
		await apiClient.public.plovan.release.mutate({ appDeviceId }).catch(() => {
			// This install stores no link, so it will never use the server's.
		});
		return "cancelled";
	}
	connect();
	const ownId = ownInstallId(appDeviceId, accountTag);
	const main = useMainStore.getState();
	if (ownId !== appDeviceId && main.nbDeviceId === appDeviceId) {
		main.set({ nbDeviceId: ownId });
	}
	const join = { appDeviceId: ownId, accountTag, successTitle };
	return hasJoined(await joinPlovan(join)) ? "connected" : "failed";
}

/** Finishes a web sign-in, by asking which account this install belongs to now. */
export async function getZoltStatus(showErrors = false): Promise<void> {
	try {
		const id = await installId();
		const status = await apiClient.public.getZoltStatus.query({
			id,
			askAboutImport: true,
		});
		const { error, data, accountTag, hasBackup = false } = status;
		if (error !== undefined || !data || !accountTag) {
			if (showErrors) showAlert(() => renderPlovanMessage(somethingWentWrong));
			return;
		}
		const connect = () =>
			useMainStore.getState().set({
				nbDeviceId: id,
				nbUsername: data.username ?? "",
				nbNumPets: data.numPets,
				hasVerifiedNumber: data.hasVerifiedNumber,
			});
		await whileSigningIn(() =>
			finishSignIn({ appDeviceId: id, accountTag, hasBackup, connect }),
		);
	} catch (error) {
		if (showErrors) showAlert(() => renderPlovanMessage(unableToReachServer));
		throw error;
	}
}
