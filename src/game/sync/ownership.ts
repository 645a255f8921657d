/** Whose world lies on this install. The server's side of the question is `server/installs.ts`. */
import { useSyncStore } from "#/state/sync";
import type { SyncOutcome, SyncTrigger } from "./sendSync";
import { hasLocalPlovan } from "./snapshot";

/** The account that the world here was last in step with. A lock remembers it while a join elsewhere is under way. */
export function accountHere(): string | null {
	const { lastAccountTag, lock } = useSyncStore.getState();
	return lastAccountTag ?? lock?.accountTag ?? null;
}

/** The account that this install plays for from now on: also one whose join has yet to get through. */
export const accountToBe = (): string | null =>
	useSyncStore.getState().pendingJoin?.accountTag ?? accountHere();

/** The answer is about another account's save. Only a join, which the player has agreed to, may tie this world to one. */
export function isForeign(answer: SyncOutcome, trigger: SyncTrigger): boolean {
	const here = accountHere();
	return (
		trigger !== "join" &&
		here !== null &&
		"account" in answer &&
		here !== answer.account.accountTag
	);
}

export const wouldReplaceThisPlovan = (accountTag: string): boolean =>
	hasLocalPlovan() && accountHere() !== accountTag;

/** A locked phone's world, above all: signing in there opens a save, and makes no new one out of this world. */
export const isAnAccountsPlovan = (): boolean =>
	hasLocalPlovan() && accountHere() !== null;

/** Joining an account without a save would copy this world into it. */
export const wouldCopyThisPlovan = (account: {
	accountTag: string;
	hasBackup: boolean;
}): boolean =>
	!account.hasBackup &&
	isAnAccountsPlovan() &&
	accountHere() !== account.accountTag;
