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

/** The linked install that this id and the request's device key are. */
export function callerOf(
	{ store, deviceKey }: Context,
	installId: string,
): Caller | undefined {
	const install = store.installs.findByKey(installId, deviceKey);
	const account = install && store.accounts.get(install.accountTag);
	return account && !account.isDeleted ? { install, account } : undefined;
}

/** The id is that of an install with a key, and the request lacks it. */
export const isStranger = ({ store, deviceKey }: Context, installId: string) =>
	Boolean(store.installs.get(installId)?.keyHash) &&
	!store.installs.findByKey(installId, deviceKey);
