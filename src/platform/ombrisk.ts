import { ONE_MINUTE } from "#/lib/time";
import { TimeoutError, withTimeout } from "#/lib/withTimeout";
import { analyticsHost, analyticsKey } from "./buildSettings";

type Call =
	| { call: "track"; event: string; properties: Record<string, unknown> }
	| { call: "setUserProperties"; properties: Record<string, unknown> };

const MAX_OFFLINE_EVENTS = 200;

let userId: string | undefined;
let waiting: (Call & { userId?: string; at: string })[] = [];
let sending = false;

/** On a dead line a phone would wait for ever. */
const post = (batch: typeof waiting) =>
	withTimeout(
		fetch(`${analyticsHost}/batch`, {
			method: "POST",
			headers: { "content-type": "application/json" },
			body: JSON.stringify({ apiKey: analyticsKey, batch }),
		}),
		ONE_MINUTE,
		new TimeoutError("Network request timed out"),
	);

async function send(): Promise<void> {
	// Events wait until the player's id is known.
	if (sending || userId === undefined || waiting.length === 0) return;
	sending = true;
	const batch = waiting;
	waiting = [];
	const status = await post(batch).then(
		(response) => response.status,
		() => undefined,
	);
	sending = false;
	if (status === undefined || status === 429 || status >= 500) {
		// Offline or too busy: they are sent again with the next event.
		waiting = [...batch, ...waiting].slice(-MAX_OFFLINE_EVENTS);
	} else {
		await send();
	}
}

function add(call: Call) {
	if (!analyticsKey || !analyticsHost) return;
	waiting.push({ ...call, userId, at: new Date().toISOString() });
	void send();
}

/** The client of the maker's analytics service. */
export const ombrisk = {
	track(event: string, properties: Record<string, unknown>): void {
		add({ call: "track", event, properties });
	},
	identify(id: string): void {
		for (const call of waiting) call.userId ??= id;
		userId = id;
		void send();
	},
	setUserProperties(properties: Record<string, unknown>): void {
		add({ call: "setUserProperties", properties });
	},
};
