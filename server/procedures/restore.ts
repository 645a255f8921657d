import { createPublicKey, verify } from "node:crypto";
import { z } from "zod";
import { unlessRefused } from "../identity/refusal";
import { type SignedIn, signIn } from "./signIn";
import {
	type Context,
	callerOf,
	INVALID_TOKEN,
	id,
	platform,
	type Refused,
	t,
} from "./trpc";

const long = z.string().min(1).max(4000);

/** What the browser's fake of the phone's credential service answers to `{ challenge }`. */
const responseShape = z.object({
	challenge: id,
	/** A P-256 key as SPKI, and its ECDSA signature (SHA-256, r then s) of the challenge; both base64. */
	publicKey: long,
	signature: long,
});

/** The response, if its key really signed its challenge. */
function signedResponse(responseJson: string) {
	try {
		const response = responseShape.parse(JSON.parse(responseJson));
		const key = createPublicKey({
			key: Buffer.from(response.publicKey, "base64"),
			format: "der",
			type: "spki",
		});
		const isSigned = verify(
			"sha256",
			Buffer.from(response.challenge),
			{ key, dsaEncoding: "ieee-p1363" },
			Buffer.from(response.signature, "base64"),
		);
		return isSigned ? response : undefined;
	} catch {
		return undefined;
	}
}

const requestFor = (challenge: string) => ({
	requestJson: JSON.stringify({ challenge }),
});

function grantFor(
	ctx: Context,
	installId: string,
	identityId?: string,
): { restoreEnrollmentGrant: string } | Refused {
	const { owners, tickets } = ctx.store;
	const install = callerOf(ctx, installId)?.install;
	if (!install || !identityId) return INVALID_TOKEN;
	const { accountTag } = install;
	if (owners.accountOfIdentity(identityId) !== accountTag) return INVALID_TOKEN;
	return {
		restoreEnrollmentGrant: tickets.issue("restoreGrant", {
			installId: install.id,
			accountTag,
		}),
	};
}

/** Uses up a ticket, if it was made for this very install and account. The install may have got its own id since. */
function spendOwn(
	ctx: Context,
	installId: string,
	kind: "restoreGrant" | "restoreRegistration",
	secret: string,
) {
	const install = callerOf(ctx, installId)?.install;
	const ticket = ctx.store.tickets.read(kind, secret);
	if (!install || ticket?.accountTag !== install.accountTag) return undefined;
	const { id, copyOf } = install;
	if (ticket.installId !== id && ticket.installId !== copyOf) return undefined;
	ctx.store.tickets.spend(secret);
	return { installId: id, accountTag: install.accountTag };
}

export const restoreProcedures = {
	getRestoreEnrollmentGrantWithNimbrelId: t.procedure
		.input(z.object({ appDeviceId: id, accessToken: id }))
		.mutation(({ ctx, input }) => {
			const session = ctx.store.sessions.byAccessToken(input.accessToken);
			return grantFor(ctx, input.appDeviceId, session?.identityId);
		}),

	getRestoreEnrollmentGrantWithGoogle: t.procedure
		.input(z.object({ appDeviceId: id, idToken: long }))
		.mutation(async ({ ctx, input: { appDeviceId, idToken } }) => {
			const { idTokens, identities } = ctx.store;
			const login = await idTokens
				.verify({ provider: "google", idToken })
				.catch(unlessRefused);
			return grantFor(ctx, appDeviceId, login && identities.holderOf(login));
		}),

	getRestoreCredentialRegistrationOptions: t.procedure
		.input(z.object({ appDeviceId: id, grant: id }))
		.mutation(({ ctx, input }): { requestJson: string } | Refused => {
			const own = spendOwn(ctx, input.appDeviceId, "restoreGrant", input.grant);
			if (!own) return INVALID_TOKEN;
			return requestFor(ctx.store.tickets.issue("restoreRegistration", own));
		}),

	registerRestoreCredential: t.procedure
		.input(z.object({ appDeviceId: id, responseJson: long }))
		.mutation(({ ctx, input }): { ok: true } | Refused => {
			const response = signedResponse(input.responseJson);
			if (!response) return INVALID_TOKEN;
			const { challenge, publicKey } = response;
			const own = spendOwn(
				ctx,
				input.appDeviceId,
				"restoreRegistration",
				challenge,
			);
			if (!own) return INVALID_TOKEN;
			ctx.store.restoreKeys.put({ ...own, publicKey });
			return { ok: true };
		}),

	getRestoreCredentialAuthenticationOptions: t.procedure.mutation(
		({ ctx }): { requestJson: string } | Refused =>
			requestFor(ctx.store.tickets.issue("restoreSignIn", true)),
	),

	signInWithRestoreCredential: t.procedure
		.input(z.object({ appDeviceId: id, platform, responseJson: long }))
		.mutation(
			({ ctx, input }): SignedIn | (Refused & { revoked?: boolean }) => {
				const { tickets, restoreKeys, installs, accounts } = ctx.store;
				const response = signedResponse(input.responseJson);
				if (!response || !tickets.read("restoreSignIn", response.challenge)) {
					return INVALID_TOKEN;
				}
				tickets.spend(response.challenge);
				const key = restoreKeys.get(response.publicKey);
				if (!key) return INVALID_TOKEN;
				const isStillLinked =
					installs.get(key.installId)?.accountTag === key.accountTag &&
					!accounts.get(key.accountTag)?.isDeleted;
				if (!isStillLinked) return { ...INVALID_TOKEN, revoked: true };
				return signIn(ctx, input.appDeviceId, key.accountTag);
			},
		),
};
