/*
 * Joins the separately defined procedures into one tree under `public`, with sync, deletion,
 * linking and usernames nested in `plovan`. Input is checked by its schema before a handler runs,
 * and the handlers written out here work on the store in the call's context.
 */
import { z } from "zod";
import { chatProcedures } from "./procedures/chat";
import { deleteAccount } from "./procedures/deletion";
import { importPets } from "./procedures/importPets";
import { restoreProcedures } from "./procedures/restore";
import { linkProcedures, signInProcedures } from "./procedures/signIn";
import { INVALID_TOKEN, id, t } from "./procedures/trpc";
import { usernameProcedures } from "./procedures/username";
import { answerSync } from "./sync";
import { syncRequest } from "./syncProtocol";

/**
 * A forced answer is used up by one call, and `answerSync` is then skipped, so that call saves
 * nothing.
 */
const plovan = t.router({
	sync: t.procedure
		.input(syncRequest)
		.mutation(
			({ ctx: { store, appVersion }, input }) =>
				store.takeForcedSync() ?? answerSync(store, input, appVersion),
		),
	deleteAccount,
	...linkProcedures,
	...usernameProcedures,
});

export const router = t.router({
	public: t.router({
		savePushToken: t.procedure
			.input(z.object({ token: z.string().min(1).max(4000), appDeviceId: id }))
			.mutation(({ ctx, input }) => {
				const { installs, savePushToken } = ctx.store;
				const own = installs.findByKey(input.appDeviceId, ctx.deviceKey);
				// An id that no install holds yet passes: a token may come before the first
				// sign-in.
				if (!own && installs.get(input.appDeviceId)) return INVALID_TOKEN;
				// A copy of an install's storage still sends the original's id.
				savePushToken(own?.id ?? input.appDeviceId, input.token);
				return { ok: true };
			}),
		importPets,
		...signInProcedures,
		...restoreProcedures,
		...chatProcedures,
		plovan,
	}),
});

export type AppRouter = typeof router;
