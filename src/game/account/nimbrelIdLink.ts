import {
	type IdentityClient,
	type IdentityCredential,
	IdentityError,
} from "nimbrel-id-ui/client";
import { couldNotLogin } from "nimbrel-id-ui/couldNotLogin";
import { providerNames } from "nimbrel-id-ui/providers";
import { plovanIdentityTranslate, plovanMessage, plovanText } from "#/i18n";
import { reportError } from "#/platform/crashReports";
import {
	identityClient,
	withTrialSession,
} from "#/services/account/identityClient";
import { apiClient } from "#/services/apiClient";
import { appPlatform } from "#/services/gameServer";
import { useMainStore } from "#/state/main";
import { finishJoin } from "../sync/engine";
import {
	type LoginFailure,
	type LoginProvider,
	somethingWentWrong,
} from "./loginErrors";
import { givePlayerId, isPendingIdentityUnsupported } from "./signIn";

export type NimbrelIdRowState =
	| { kind: "loading" }
	| { kind: "set_up" }
	/** Without a player ID when the account couldn't be read. */
	| { kind: "signed_in"; playerId: string | null };

export type SetUpNimbrelIdResult =
	{ kind: "linked" } | { kind: "failed"; error: LoginFailure };

export const isSignedOut = (error: unknown) =>
	error instanceof IdentityError && error.code === "signed_out";

export async function loadNimbrelIdRow(
	username: string,
): Promise<NimbrelIdRowState> {
	try {
		if (!(await identityClient.hasSession())) return { kind: "set_up" };
		let account = await identityClient.me();
		if (!account.playerId) {
			account = await identityClient.generatePlayerId(username || undefined);
		}
		return { kind: "signed_in", playerId: account.playerId };
	} catch (error) {
		return isSignedOut(error)
			? { kind: "set_up" }
			: { kind: "signed_in", playerId: null };
	}
}

export function nimbrelIdValue(row: NimbrelIdRowState): string {
	if (row.kind === "set_up")
		return plovanText("ui:set_up_4da10f1fbb", "Set up");
	return row.kind === "signed_in" ? (row.playerId ?? "") : "";
}

async function link(client: IdentityClient, credential: IdentityCredential) {
	const appDeviceId = useMainStore.getState().nbDeviceId;
	const start = await client.beginPlovanSignIn(credential);
	if (start.kind === "pending") {
		try {
			return await apiClient.public.commitPendingIdentity.mutate({
				ticket: start.pendingTicket,
				mode: "link",
				appDeviceId,
				platform: appPlatform,
			});
		} catch (error) {
			if (!isPendingIdentityUnsupported(error)) throw error;
			await client.signIn(credential);
		}
	}
	return apiClient.public.plovan.linkNimbrelId.mutate({
		appDeviceId,
		accessToken: await client.accessToken(),
	});
}

function linkRefusal(error: unknown, provider: LoginProvider): LoginFailure {
	if (error !== "in_use" && error !== "other_id") {
		return { provider, title: somethingWentWrong };
	}
	return {
		provider,
		title: plovanMessage(
			"ui:account_already_used_9e2aca7897",
			"{{value1}} account already used",
			{ value1: providerNames[provider] },
		),
		message: plovanMessage(
			"ui:it_s_linked_to_a_692fde1305",
			"It's linked to a different Nimbrel ID.",
		),
	};
}

/**
 * Links a Nimbrel ID to the game account that this install belongs to already, and
 * pays for it. If the app ends on the way, the player can set it up again.
 */
export async function setUpNimbrelId(
	credential: IdentityCredential,
	username: string,
): Promise<SetUpNimbrelIdResult> {
	const { provider } = credential;
	try {
		await finishJoin();
		return await withTrialSession(async (client, keep) => {
			const answer = await link(client, credential);
			if (!("ok" in answer && answer.ok)) {
				const error = linkRefusal("error" in answer && answer.error, provider);
				return { kind: "failed", error };
			}
			if ("session" in answer && answer.session) {
				await client.acceptSession(answer.session);
			}
			// On the device first: nothing offers the reward once the Nimbrel ID is signed in.
			useMainStore.getState().claimNimbrelIdReward();
			await useMainStore.flush().catch(() => {
				// The device is full, and the player has been told.
			});
			await keep();
			await givePlayerId(username);
			return { kind: "linked" };
		});
	} catch (failure) {
		reportError(failure);
		const error = couldNotLogin(provider, failure, plovanIdentityTranslate);
		return { kind: "failed", error };
	}
}
