import { use } from "react";

type Request<Code> = Promise<Code> & {
	status?: "fulfilled" | "rejected";
	value?: Code;
	reason?: unknown;
};

const requests = new Map<() => Promise<unknown>, Request<unknown>>();

/** React draws a waiting screen again when its code fails, and must find the failure then. */
const FORGET_FAILURE_MS = 1000;

/** Fetches a chunk once. After a failure it tries again. */
export function loadCode<Code>(load: () => Promise<Code>): Promise<Code> {
	const known = requests.get(load) as Request<Code> | undefined;
	if (known && known.status !== "rejected") return known;
	const request: Request<Code> = load();
	requests.set(load, request);
	// `use` reads these fields. Without them it would hide even a screen loaded ahead for a moment.
	request.then(
		(value) => Object.assign(request, { status: "fulfilled", value }),
		(reason) => {
			Object.assign(request, { status: "rejected", reason });
			setTimeout(() => {
				if (requests.get(load) === request) requests.delete(load);
			}, FORGET_FAILURE_MS);
		},
	);
	return request;
}

/** Suspends until a chunk is there. */
export function useCode<Code>(load: () => Promise<Code>): Code {
	return use((requests.get(load) ?? loadCode(load)) as Promise<Code>);
}
