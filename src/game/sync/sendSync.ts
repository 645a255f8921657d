import { ONE_MINUTE } from "#/lib/time";
import { reportError } from "#/platform/crashReports";
import type {
	SyncAccount,
	SyncAnswer,
	SyncRequest as WireRequest,
} from "#/services/apiClient";
import type { PlovanSnapshot } from "./snapshot";

/** Why a sync runs. */
export type SyncTrigger =
	| "launch"
	| "foreground"
	| "background"
	| "interval"
	| "change"
	| "manual"
	| "join";

export type { SyncAccount };
export type SyncOutcome = SyncAnswer<PlovanSnapshot>;
export type SyncRequest = Omit<WireRequest, "upload"> & {
	upload?: { revision: string; backup: PlovanSnapshot };
};

/** A world of megabytes needs its time on a slow line. */
const REQUEST_TIMEOUT = 5 * ONE_MINUTE;

/** Null when no answer came, or when the caller has given up. */
export async function sendSync(
	request: SyncRequest,
	signal?: AbortSignal,
): Promise<SyncOutcome | null> {
	// Loaded here, so that an install without an account never pays for it.
	const { apiClient, serverErrorOf } = await import("#/services/apiClient");
	const controller = new AbortController();
	const abort = () => controller.abort();
	const timer = setTimeout(abort, REQUEST_TIMEOUT);
	if (signal?.aborted) abort();
	signal?.addEventListener("abort", abort);
	try {
		const answer = await apiClient.public.plovan.sync.mutate(
			request as WireRequest,
			{ signal: controller.signal },
		);
		return signal?.aborted ? null : (answer as SyncOutcome);
	} catch (error) {
		if (serverErrorOf(error)) reportError(error);
		return null;
	} finally {
		clearTimeout(timer);
		signal?.removeEventListener("abort", abort);
	}
}
