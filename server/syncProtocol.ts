import { z } from "zod";
import type { Backup } from "./saves";
import { id } from "./sql";

export const syncRequest = z.object({
	appDeviceId: id,
	intent: z.enum(["sync", "join"]),
	descendsFrom: z.array(id).max(50),
	upload: z
		.object({
			revision: z.uuid(),
			backup: z.record(z.string(), z.record(z.string(), z.unknown())),
		})
		.optional(),
	deviceKey: id.optional(),
	/** The account that the sender plays or joins; older apps don't say. */
	accountTag: id.optional(),
});

export type SyncRequest = z.infer<typeof syncRequest>;

export interface SyncAccount {
	accountTag: string;
	/** Above 1, several devices play this world. */
	activeInstalls?: number;
	username: string | null;
	hasVerifiedNumber: boolean;
	numPets: number;
}

/** What a sync call may answer; the app decides by `kind`. */
export type SyncAnswer<World = Backup> =
	| { kind: "unlinked"; reason?: string }
	| { kind: "outdated" }
	| { kind: "locked"; accountTag: string }
	| { kind: "saved"; revision: string; account: SyncAccount }
	| {
			kind: "load";
			revision: string;
			account: SyncAccount;
			backup: World;
			outdated?: boolean;
			keptCopy?: boolean;
			appDeviceId?: string;
	  }
	| { kind: "restore"; stores: Partial<World>; account: SyncAccount }
	| { kind: "upload"; account: SyncAccount; appDeviceId?: string };
