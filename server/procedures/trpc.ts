import { initTRPC } from "@trpc/server";
import { z } from "zod";
import type { Account } from "../accounts";
import type { Install } from "../installs";
import type { Store } from "../store";

export interface Context {
	store: Store;
	/** From the headers `x-app-version` and `x-device-key`. */
	appVersion?: string;
	deviceKey?: string;
}

// In its development mode the library would send stack traces with its errors.
export const t = initTRPC.context<Context>().create({ isDev: false });

export { id } from "../sql";
export const platform = z.enum(["android", "ios"]);

/** An expected refusal travels as an answer. */
export interface Refused {
	error: string;
}

export const INVALID_TOKEN: Refused = { error: "Invalid token." };

interface Caller {
	install: Install;
	account: Account;
}

function withAccount(store: Store, install?: Install): Caller | undefined {
	const account = install && store.accounts.get(install.accountTag);
	return account && !account.isDeleted ? { install, account } : undefined;
}

/** The linked install that this id and the request's device key are. */
export const callerOf = ({ store, deviceKey }: Context, installId: string) =>
	withAccount(store, store.installs.find(installId, deviceKey));

/** For the two status queries alone: a phone that can't read its key may still ask. */
export const readerOf = (context: Context, installId: string) =>
	callerOf(context, installId) ??
	(context.deviceKey
		? undefined
		: withAccount(context.store, context.store.installs.get(installId)));

/** The id is a linked install's, and the request lacks that install's key. */
export const isStranger = ({ store, deviceKey }: Context, installId: string) =>
	store.installs.get(installId) !== undefined &&
	!store.installs.find(installId, deviceKey);
