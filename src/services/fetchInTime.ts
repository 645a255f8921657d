import { ONE_MINUTE } from "#/lib/time";
import { TimeoutError, withTimeout } from "#/lib/withTimeout";

async function fetchWhole(...request: Parameters<typeof fetch>) {
	const response = await fetch(...request);
	const answer = response.json();
	await answer.catch(() => {});
	return { ok: response.ok, status: response.status, json: () => answer };
}

/**
 * On a dead line a phone would wait for ever, and so would the player. It gives
 * out an answer that has only begun, so its rest has to come in time, too.
 */
export const fetchInTime = (...request: Parameters<typeof fetch>) =>
	withTimeout(
		fetchWhole(...request),
		ONE_MINUTE,
		new TimeoutError("Network request timed out"),
	);
