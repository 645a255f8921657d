import { TimeoutError, withTimeout } from "#/lib/withTimeout";
import { nbApiFetch } from "./gameServer";

async function askForTime(): Promise<string> {
	const answer = await nbApiFetch("/app/time");
	if (!answer.ok) throw new Error(`No time: status ${answer.status}`);
	const { time } = await answer.json();
	if (typeof time !== "string" || Number.isNaN(Date.parse(time))) {
		throw new Error("The server's time is unreadable");
	}
	return time;
}

/** The game server's present instant, which no phone's clock can change. Asked afresh each time. */
export function getTrustedUTCDateString(): Promise<string> {
	return withTimeout(askForTime(), 15_000, new TimeoutError("No time came"));
}
