import {
	createTRPCClient,
	httpBatchLink,
	httpLink,
	splitLink,
	TRPCClientError,
} from "@trpc/client";
import { nbApiUrl } from "#/platform/buildSettings";
import type { AppRouter } from "../../server/router";
import { fetchInTime } from "./fetchInTime";
import { nbApiHeaders } from "./gameServer";

export type {
	SyncAccount,
	SyncAnswer,
	SyncRequest,
} from "../../server/syncProtocol";

const connection = { url: `${nbApiUrl}/trpc`, headers: nbApiHeaders };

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
