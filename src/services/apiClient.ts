import {
	createTRPCClient,
	httpBatchLink,
	httpLink,
	splitLink,
	TRPCClientError,
} from "@trpc/client";
import { ONE_MINUTE } from "#/lib/time";
import { TimeoutError, withTimeout } from "#/lib/withTimeout";
import { nbApiUrl } from "#/platform/buildSettings";
import type { AppRouter } from "../../server/router";
import { nbApiHeaders } from "./gameServer";

export type {
	SyncAccount,
	SyncAnswer,
	SyncRequest,
} from "../../server/syncProtocol";

const connection = { url: `${nbApiUrl}/trpc`, headers: nbApiHeaders };

/**
 * On a dead line a phone would wait for ever, and so would the player. It gives
 * out an answer that has only begun, so its rest is awaited here, too.
 */
async function fetchWhole(...request: Parameters<typeof fetch>) {
	const response = await fetch(...request);
	const answer: unknown = await response.json();
	return { ok: response.ok, json: async () => answer };
}

const fetchInTime = (...request: Parameters<typeof fetch>) =>
	withTimeout(
		fetchWhole(...request),
		ONE_MINUTE,
		new TimeoutError("Network request timed out"),
	);

/**
 * The game server's procedures. A call ends in one of three ways: a result
 * (which holds `error`, a text, when the server refuses), a rejection that
 * `serverErrorOf` knows, or a rejection that it doesn't: no usable answer came.
 */
export const apiClient = createTRPCClient<AppRouter>({
	links: [
		splitLink({
			// A world is megabytes: unbatched, so that no other call waits for it.
			// `sendSync` limits its time.
			condition: ({ path }) => path === "public.plovan.sync",
			true: httpLink(connection),
			false: httpBatchLink({ ...connection, fetch: fetchInTime }),
		}),
	],
});

interface ServerError {
	code: string;
	httpStatus: number;
	path?: string;
}

/** What the server said went wrong, or nothing when it gave no usable answer. */
export function serverErrorOf(failure: unknown): ServerError | undefined {
	if (!(failure instanceof TRPCClientError)) return undefined;
	return failure.data ?? undefined;
}
