import { initTRPC } from "@trpc/server";
import { z } from "zod";
import type { Store } from "./store";
import { answerSync, syncRequest } from "./sync";

export interface Context {
	store: Store;
	/** From the headers `x-app-version` and `x-device-key`. */
	appVersion?: string;
	deviceKey?: string;
}

// In its development mode the library would send stack traces with its errors.
const t = initTRPC.context<Context>().create({ isDev: false });

const id = z.string().min(1).max(200);

/** What the server knows about the account that an install is linked to. */
export interface LinkStatus {
	error?: string;
	accountTag?: string;
	hasBackup?: boolean;
	data?: {
		username: string | null;
		numPets: number;
		hasVerifiedNumber: boolean;
	};
}

const plovan = t.router({
	sync: t.procedure
		.input(syncRequest)
		.mutation(
			({ ctx: { store, appVersion }, input }) =>
				store.takeForcedSync() ?? answerSync(store, input, appVersion),
		),
});

export const router = t.router({
	public: t.router({
		savePushToken: t.procedure
			.input(z.object({ token: z.string().min(1).max(4000), appDeviceId: id }))
			.mutation(({ ctx, input }) => {
				ctx.store.savePushToken(input.appDeviceId, input.token);
				return { ok: true };
			}),
		getZoltStatus: t.procedure
			.input(z.object({ id, askAboutImport: z.boolean().optional() }))
			.query((): LinkStatus => ({})),
		plovan,
	}),
});

export type AppRouter = typeof router;
