import { compareClocks } from "#/lib/time";
import { TimeoutError, withTimeout } from "#/lib/withTimeout";
import { timeServiceUrl } from "#/platform/buildSettings";
import { nbApiFetch } from "./gameServer";

async function readTime(
	request: Promise<Response>,
	field: string,
): Promise<string> {
	const answer = await request;
	if (!answer.ok) throw new Error(`No time: status ${answer.status}`);
	const time = (await answer.json())[field];
	if (typeof time !== "string" || Number.isNaN(Date.parse(time))) {
		throw new Error("The server's time is unreadable");
	}
	return time;
}

const askForTime = (request: Promise<Response>, field: string) =>
	withTimeout(
		readTime(request, field),
		15_000,
		new TimeoutError("No time came"),
	);

/** The game server's present instant, which no phone's clock can change. Asked afresh each time. */
export async function getTrustedUTCDateString(): Promise<string> {
	let time: string | undefined;
	try {
		time = await askForTime(nbApiFetch("/app/time"), "time");
		return time;
	} finally {
		// The clock may have been put right since the last answer.
		compareClocks(time);
	}
}

/** The public time service's present instant. Not being ours, it gets none of the game's headers. */
export async function getPublicUTCDateString(): Promise<string> {
	const time = await askForTime(
		fetch(`${timeServiceUrl}/api/Time/current/zone?timeZone=UTC`),
		"dateTime",
	);
	// It leaves the zone out, and such a text would be read as local time.
	const hasZone = /(Z|[+-]\d\d:?\d\d)$/i.test(time);
	return new Date(hasZone ? time : `${time}Z`).toISOString();
}
