import { initTRPC } from "@trpc/server";
import { z } from "zod";
import type { Store } from "./store";

export interface Context {
	store: Store;
}

// In its development mode the library would send stack traces with its errors.
const t = initTRPC.context<Context>().create({ isDev: false });

const id = z.string().min(1).max(200);

/** What a sync call may answer; the app decides by `kind`. */
export type SyncAnswer =
	| { kind: "unlinked"; reason?: string }
	| { kind: "outdated" }
	| { kind: "locked"; accountTag: string }
	| { kind: "saved"; revision: string; account: SyncAccount }
	| {
			kind: "load";
			revision: string;
			account: SyncAccount;
			backup: Record<string, unknown>;
			outdated?: boolean;
			keptCopy?: boolean;
			appDeviceId?: string;
	  }
	| { kind: "restore"; stores: Record<string, unknown>; account: SyncAccount }
	| { kind: "upload"; account: SyncAccount; appDeviceId?: string };

export interface SyncAccount {
	accountTag: string;
	activeInstalls?: number;
	username: string | null;
	hasVerifiedNumber: boolean;
	numPets: number;
}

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
		.input(
			z.object({
				appDeviceId: id,
				intent: z.enum(["sync", "join"]),
				descendsFrom: z.array(id).max(50),
				upload: z
					.object({
						revision: z.uuid(),
						backup: z.record(z.string(), z.unknown()),
					})
					.optional(),
				deviceKey: id.optional(),
			}),
		)
		// No install can be linked to an account yet, so none has a save here.
		.mutation(
			({ ctx }): SyncAnswer =>
				ctx.store.takeForcedSync() ?? { kind: "unlinked" },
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
