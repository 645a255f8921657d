import { createHash } from "node:crypto";
import { TRPCError } from "@trpc/server";
import { z } from "zod";
import type { Account } from "../accounts";
import type { SessionTokens } from "../identity/sessions";
import { nimbrelId, type Owner } from "../owners";
import { type Login, personOf } from "../providers/persons";
import type { Store } from "../store";
import {
	type Context,
	callerOf,
	INVALID_TOKEN,
	id,
	platform,
	type Refused,
	t,
} from "./trpc";

interface AccountStatus {
	accountTag: string;
	hasBackup: boolean;
	data: {
		username: string | null;
		numPets: number;
		hasVerifiedNumber: boolean;
	};
}

/** An install that isn't linked gets none of the fields. */
type LinkStatus = Partial<AccountStatus & Refused>;

export interface SignedIn extends AccountStatus {
	restoreEnrollmentGrant?: string;
}

interface Linked {
	ok: true;
	session?: SessionTokens;
}

const NO_USER: Refused = { error: "User not found." };
export const UNVERIFIED: Refused = {
	error: "Could not verify your Nimbrel ID. Please sign in again.",
};
export const ACCOUNT_CHANGED =
	"Your account changed. Please reopen this screen.";

function statusOf(store: Store, accountTag: string): AccountStatus {
	const { username, numPets, hasVerifiedNumber } = store.accounts.get(
		accountTag,
	) as Account;
	return {
		accountTag,
		hasBackup: store.saves.hasBackup(accountTag),
		data: { username, numPets, hasVerifiedNumber },
	};
}

/** For a caller who has proved the account. An install that has another one moves once it joins. */
export function signIn(
	{ store, deviceKey }: Context,
	installId: string,
	accountTag: string,
): SignedIn | Refused {
	if (!store.installs.signIn(installId, deviceKey, accountTag)) {
		return INVALID_TOKEN;
	}
	return {
		...statusOf(store, accountTag),
		restoreEnrollmentGrant: store.tickets.issue("restoreGrant", {
			installId,
			accountTag,
		}),
	};
}

/** The owner's account. A new one starts with the web-game pets of the person behind `login`. */
function findOrCreate(store: Store, owner: Owner, login?: Login, tag?: string) {
	const known = store.owners.accountOf(owner);
	if (known) return known;
	const person = login && personOf(login.provider, login.subject);
	const account = store.accounts.create({ numPets: person?.webPets ?? 0 }, tag);
	store.owners.add(owner, account.tag);
	return account.tag;
}

/** A locked phone may have been left to somebody else, who would get a key to its account. */
function linkerOf(ctx: Context, installId: string) {
	const caller = callerOf(ctx, installId);
	return caller?.install.isLocked ? undefined : caller;
}

/** Why an account and a Nimbrel ID (none: one yet to be made) can't be joined. */
function whyNotLinkable(
	{ owners }: Store,
	accountTag: string,
	identityId?: string,
): Refused | undefined {
	const itsAccount = identityId && owners.accountOfIdentity(identityId);
	if (itsAccount) {
		return itsAccount === accountTag ? undefined : { error: "in_use" };
	}
	return owners.identityOf(accountTag) ? { error: "other_id" } : undefined;
}

/** The login may have got its Nimbrel ID on another phone since the ticket was made. */
function readPending(store: Store, ticket: string) {
	const pending = store.tickets.read("pendingIdentity", ticket);
	if (!pending) return undefined;
	const identityId = store.identities.holderOf(pending.login);
	const existing = identityId && store.owners.accountOfIdentity(identityId);
	const accountTag = existing || pending.accountTag;
	return {
		login: pending.login,
		identityId,
		hasAccount: Boolean(existing),
		accountTag,
		hasBackup: store.saves.hasBackup(accountTag),
	};
}

const mode = z.enum(["check", "login"]);

const pendingProcedure = t.procedure.use(({ ctx, next }) => {
	if (ctx.store.knowsPendingIdentities()) return next();
	throw new TRPCError({ code: "NOT_FOUND", message: "No such procedure." });
});

const commitShape = z.intersection(
	z.object({ ticket: id, appDeviceId: id, platform }),
	z.discriminatedUnion("mode", [
		z.object({ mode, expectedAccountTag: id, expectedHasBackup: z.boolean() }),
		z.object({ mode: z.literal("link") }),
	]),
);

function commit(
	ctx: Context,
	input: z.infer<typeof commitShape>,
): (SignedIn & Required<Linked>) | Refused {
	const { store } = ctx;
	const pending = readPending(store, input.ticket);
	if (!pending) return UNVERIFIED;
	let { accountTag } = pending;

	if (input.mode === "link") {
		const caller = linkerOf(ctx, input.appDeviceId);
		if (!caller) return INVALID_TOKEN;
		accountTag = caller.account.tag;
		const refusal = whyNotLinkable(store, accountTag, pending.identityId);
		if (refusal) return refusal;
	} else if (input.mode === "check" && !pending.hasAccount) {
		return NO_USER;
	} else if (
		input.expectedAccountTag !== accountTag ||
		input.expectedHasBackup !== pending.hasBackup
	) {
		return { error: ACCOUNT_CHANGED };
	}

	store.tickets.spend(input.ticket);
	const identityId =
		pending.identityId ?? store.identities.create(pending.login);
	const owner = nimbrelId(identityId);
	if (input.mode === "link") store.owners.add(owner, accountTag);
	else findOrCreate(store, owner, pending.login, accountTag);
	const signedIn = signIn(ctx, input.appDeviceId, accountTag);
	if ("error" in signedIn) return signedIn;
	return { ok: true, ...signedIn, session: store.sessions.start(identityId) };
}

const withAccessToken = (mayCreate: boolean) =>
	t.procedure
		.input(z.object({ accessToken: id, appDeviceId: id, platform }))
		.mutation(({ ctx, input }): SignedIn | Refused => {
			const { store } = ctx;
			const session = store.sessions.byAccessToken(input.accessToken);
			if (!session) return UNVERIFIED;
			const owner = nimbrelId(session.identityId);
			if (!mayCreate && !store.owners.accountOf(owner)) return NO_USER;
			const [login] = store.identities.logins(session.identityId);
			return signIn(ctx, input.appDeviceId, findOrCreate(store, owner, login));
		});

export const signInProcedures = {
	getZoltStatus: t.procedure
		.input(z.object({ id, askAboutImport: z.boolean().optional() }))
		.query(({ ctx, input }): LinkStatus => {
			const { installs, accounts } = ctx.store;
			const signedInTo = installs.signedInTo(input.id, ctx.deviceKey);
			const account = signedInTo ? accounts.get(signedInTo) : undefined;
			return account && !account.isDeleted
				? statusOf(ctx.store, account.tag)
				: {};
		}),

	preparePendingIdentity: pendingProcedure
		.input(z.object({ ticket: id, mode }))
		.mutation(({ ctx, input }): Omit<AccountStatus, "data"> | Refused => {
			const pending = readPending(ctx.store, input.ticket);
			if (!pending) return UNVERIFIED;
			if (input.mode === "check" && !pending.hasAccount) return NO_USER;
			return { accountTag: pending.accountTag, hasBackup: pending.hasBackup };
		}),

	commitPendingIdentity: pendingProcedure
		.input(commitShape)
		.mutation(({ ctx, input }) =>
			ctx.store.sql.transaction(() => commit(ctx, input)),
		),

	checkNimbrelIdLogin: withAccessToken(false),
	loginWithNimbrelId: withAccessToken(true),

	redeemWebSignIn: t.procedure
		.input(z.object({ code: id, appDeviceId: id, codeVerifier: id }))
		.mutation(
			({ ctx, input }): Pick<SignedIn, "restoreEnrollmentGrant"> | Refused => {
				const { store } = ctx;
				const page = store.tickets.read("webSignIn", input.code);
				const challenge = createHash("sha256")
					.update(input.codeVerifier)
					.digest("base64url");
				if (
					page?.installId !== input.appDeviceId ||
					page.codeChallenge !== challenge
				) {
					return { error: "unknown" };
				}
				store.tickets.spend(input.code);
				if (page.mustExist && !store.owners.accountOf(page.login)) {
					return { error: "user-not-found" };
				}
				const accountTag = findOrCreate(store, page.login, page.login);
				const signedIn = signIn(ctx, input.appDeviceId, accountTag);
				if ("error" in signedIn) return signedIn;
				const { restoreEnrollmentGrant } = signedIn;
				return { restoreEnrollmentGrant };
			},
		),
};

export const linkProcedures = {
	linkNimbrelId: t.procedure
		.input(z.object({ appDeviceId: id, accessToken: id }))
		.mutation(({ ctx, input }): Linked | Refused => {
			const { store } = ctx;
			const caller = linkerOf(ctx, input.appDeviceId);
			if (!caller) return INVALID_TOKEN;
			const session = store.sessions.byAccessToken(input.accessToken);
			if (!session) return UNVERIFIED;
			const { tag } = caller.account;
			const refusal = whyNotLinkable(store, tag, session.identityId);
			if (refusal) return refusal;
			store.owners.add(nimbrelId(session.identityId), tag);
			return { ok: true };
		}),

	release: t.procedure
		.input(z.object({ appDeviceId: id }))
		.mutation(({ ctx, input }) => {
			ctx.store.installs.release(input.appDeviceId, ctx.deviceKey);
			return { ok: true };
		}),
};
