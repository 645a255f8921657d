import { z } from "zod";
import { checkProof, proofShape } from "../identity/proof";
import { unlessRefused } from "../identity/refusal";
import type { Store } from "../store";
import { UNVERIFIED } from "./signIn";
import { INVALID_TOKEN, id, type Refused, t } from "./trpc";

interface Deleted {
	accountDeleted: boolean;
	nimbrelId?: "deleted" | "failed";
}

async function provenIdentity(
	store: Store,
	accessToken: string,
	proof?: z.infer<typeof proofShape>,
) {
	const session = store.sessions.byAccessToken(accessToken);
	if (!session || !proof) return undefined;
	return checkProof(store, session, proof).then(
		() => session.identityId,
		unlessRefused,
	);
}

export const deleteAccount = t.procedure
	.input(
		z.object({
			appDeviceId: id,
			nimbrelIdAccessToken: id.optional(),
			deletionProof: proofShape.optional(),
		}),
	)
	.mutation(async ({ ctx, input }): Promise<Deleted | Refused> => {
		const { store, deviceKey } = ctx;
		const { appDeviceId, nimbrelIdAccessToken: token } = input;
		const identityId =
			token && (await provenIdentity(store, token, input.deletionProof));

		const own = store.installs.findByKey(appDeviceId, deviceKey);
		const install = deviceKey ? own : store.installs.get(appDeviceId);
		if (!install) return INVALID_TOKEN;
		const { accountTag } = install;

		if (!identityId) {
			// The app asks again after a lost answer, with a token that is gone by then.
			const isDeleted = store.accounts.get(accountTag)?.isDeleted;
			if (!isDeleted && token) return UNVERIFIED;
			if (!isDeleted && !own) return INVALID_TOKEN;
			store.deleteAccount(accountTag);
			return { accountDeleted: true };
		}

		const itsAccount = store.owners.accountOfIdentity(identityId);
		if (itsAccount ? itsAccount !== accountTag : !own) {
			return { error: "This account uses another Nimbrel ID." };
		}
		store.deleteAccount(accountTag);
		store.deleteIdentity(identityId);
		return { accountDeleted: true, nimbrelId: "deleted" };
	});
