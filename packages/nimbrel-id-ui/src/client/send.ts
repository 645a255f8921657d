/*
 * Turns one call into an HTTP request, and the outcome into parsed JSON or an `IdentityError`. It
 * knows nothing of sessions: the caller passes the access token, and without one no Authorization
 * header is sent.
 */
import { errorFromResponse, IdentityError } from "./errors";
import type { IdentityClientOptions } from "./types";

export type Method = "GET" | "POST" | "PUT" | "DELETE";

/** Makes one request and gives its JSON. Fails with `IdentityError` only. */
export type Send = (
	method: Method,
	path: string,
	body?: object,
	accessToken?: string,
) => Promise<unknown>;

export function createSend(options: IdentityClientOptions): Send {
	// Paths begin with a slash, so a base ending in "/" or "//" still joins with just one.
	const baseUrl = options.baseUrl.replace(/\/+$/, "");
	const request: NonNullable<IdentityClientOptions["fetch"]> =
		options.fetch ?? ((url, init) => fetch(url, init));

	return async (method, path, body, accessToken) => {
		let response: Awaited<ReturnType<typeof request>>;
		try {
			response = await request(baseUrl + path, {
				method,
				headers: {
					...(body && { "Content-Type": "application/json" }),
					...(accessToken !== undefined && {
						Authorization: `Bearer ${accessToken}`,
					}),
				},
				body: body && JSON.stringify(body),
			});
		} catch (error) {
			const message = error instanceof Error ? error.message : String(error);
			throw new IdentityError("network", null, message);
		}
		const { status } = response;
		if (status === 204) return undefined;
		// An unreadable body becomes undefined. Outside 2xx, `errorFromResponse` then reports
		// "network", or "rate_limited" for 429; within 2xx the check below throws.
		const answer: unknown = await response.json().catch(() => undefined);
		if (status < 200 || status > 299) throw errorFromResponse(status, answer);
		if (answer === undefined) {
			throw new IdentityError("network", status, "Expected a JSON body.");
		}
		return answer;
	};
}
