/**
 * What a browser can't do (buzz, schedule a notification, report a crash) its
 * `.web.ts` port writes down here, and tests read it from `plovanRecordings`.
 */
const kept: Record<string, unknown[]> = {};

const KEEP_PER_FACILITY = 500;

export function record(facility: string, entry: unknown): void {
	kept[facility] ??= [];
	const entries = kept[facility];
	entries.push(entry);
	if (entries.length > KEEP_PER_FACILITY) entries.shift();
}

export function recordingsOf<Entry>(facility: string): readonly Entry[] {
	return (kept[facility] ?? []) as Entry[];
}

export function forgetRecordings(): void {
	for (const facility of Object.keys(kept)) delete kept[facility];
}

(globalThis as { plovanRecordings?: typeof kept }).plovanRecordings = kept;
