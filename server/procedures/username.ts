import { z } from "zod";
import { USERNAME_PRICE, USERNAME_TOO_DEAR } from "../../src/data/prices";
import type { Account } from "../accounts";
import { isBarredName } from "../identity/names";
import type { Store } from "../store";
import type { UsernameChange } from "../usernameChanges";
import { ACCOUNT_CHANGED } from "./signIn";
import {
	type Context,
	callerOf,
	INVALID_TOKEN,
	id,
	isStranger,
	t,
} from "./trpc";

interface UsernameError {
	kind: "error";
	error: string;
}

type UsernameStatus =
	| { kind: "ready"; userId: string; username: string | null; cost: number }
	| UsernameError;

type UsernameAnswer = { kind: "success"; username?: string } | UsernameError;

const refuse = (error: string): UsernameError => ({ kind: "error", error });

const refuseUnknown = (ctx: Context, installId: string) =>
	refuse(
		isStranger(ctx, installId)
			? INVALID_TOKEN.error
			: "Sign in to change your username.",
	);

const costFor = ({ usernameChanges }: Store, { tag, username }: Account) =>
	username === null || usernameChanges.isPaidFor(tag) ? 0 : USERNAME_PRICE;

const request = z.object({
	requestId: id,
	appDeviceId: id,
	userId: id,
	gemBalance: z.number(),
});

/** `attempt` gives the reason for a refusal, or makes the change and gives nothing. */
function once(
	ctx: Context,
	{ appDeviceId, requestId, userId }: z.infer<typeof request>,
	change: UsernameChange,
	attempt: (account: Account) => string | undefined,
): UsernameAnswer {
	const { usernameChanges, sql } = ctx.store;
	const account = callerOf(ctx, appDeviceId)?.account;
	if (!account) return refuseUnknown(ctx, appDeviceId);
	if (account.userId !== userId) return refuse(ACCOUNT_CHANGED);

	// A repeat must succeed again: at an error the app refunds the gems.
	const earlier = usernameChanges.get(account.tag, requestId);
	const refusal = sql.transaction(() => {
		if (earlier) {
			return earlier.username === change.username
				? undefined
				: "This username request has already been used.";
		}
		const reason = attempt(account);
		if (!reason) usernameChanges.add(account.tag, requestId, change);
		return reason;
	});
	if (refusal) return refuse(refusal);
	return { kind: "success", username: change.username ?? undefined };
}

/** The gems are paid on the phone: the saved world must show that they were. */
const paidSave = (requestId: string) =>
	z.object({
		zg: z.number().min(0),
		pendingUsernameChange: z.object({
			requestId: z.literal(requestId),
			cost: z.literal(USERNAME_PRICE),
		}),
	});

export const usernameProcedures = {
	usernameChangeStatus: t.procedure
		.input(z.object({ appDeviceId: z.string().max(200) }))
		.query(({ ctx, input }): UsernameStatus => {
			const account = callerOf(ctx, input.appDeviceId)?.account;
			if (!account) return refuseUnknown(ctx, input.appDeviceId);
			const { userId, username } = account;
			const cost = costFor(ctx.store, account);
			return { kind: "ready", userId, username, cost };
		}),

	buyUsernameChange: t.procedure
		.input(request.extend({ kind: z.literal("purchase"), cost: z.number() }))
		.mutation(({ ctx, input }) =>
			once(ctx, input, { kind: "purchase", username: null }, (account) => {
				if (costFor(ctx.store, account) === 0) {
					return "You already have a username change available.";
				}
				if (
					input.cost !== USERNAME_PRICE ||
					input.gemBalance < USERNAME_PRICE
				) {
					return USERNAME_TOO_DEAR;
				}
				const saved = ctx.store.saves.backup(account.tag)?.main;
				return paidSave(input.requestId).safeParse(saved).success
					? undefined
					: "Save your plovan before confirming the username change.";
			}),
		),

	changeUsername: t.procedure
		.input(
			request.extend({
				kind: z.literal("rename"),
				cost: z.number(),
				username: z.string().max(200),
				previousUsername: z.string().max(200).nullable(),
			}),
		)
		.mutation(({ ctx, input }) => {
			const { accounts } = ctx.store;
			const { username } = input;
			return once(ctx, input, { kind: "rename", username }, (account) => {
				if (input.previousUsername !== account.username) {
					return "Your username changed. Please reopen this screen.";
				}
				if (costFor(ctx.store, account) > 0) {
					return "Buy a username change first.";
				}
				if (!/^[A-Za-z0-9]{3,15}$/.test(username) || isBarredName(username)) {
					return "Use 3–15 letters and numbers and an appropriate username.";
				}
				if (accounts.named(username)) return "Username taken.";
				accounts.update(account.tag, { username });
				return undefined;
			});
		}),
};
