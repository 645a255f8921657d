/**
 * What a browser can't do (buzz, schedule a notification, report a crash) its
 * `.web.ts` port writes down here, and tests read it from `plovanRecordings`.
 */
const recordings: Record<string, unknown[]> = {};

const MAX_PER_FACILITY = 500;

export function record(facility: string, entry: unknown): void {
	recordings[facility] ??= [];
	const entries = recordings[facility];
	entries.push(entry);
	if (entries.length > MAX_PER_FACILITY) entries.shift();
}

export function recordingsOf<Entry>(facility: string): readonly Entry[] {
	return (recordings[facility] ?? []) as Entry[];
}

export function forgetRecordings(): void {
	for (const facility of Object.keys(recordings)) delete recordings[facility];
}

(globalThis as { plovanRecordings?: typeof recordings }).plovanRecordings =
	recordings;
