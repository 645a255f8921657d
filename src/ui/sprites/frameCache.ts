import { readFrames, writeFrames } from "#/platform/frameDatabase";

/** Drawings that changed in shape only: their older frames are never read again. */
const VERSIONS: Record<string, string> = {
	Lust4: "-v2",
	Conviction4: "-v2",
	Temperance5: "-v3",
	Envy6: "-v2",
	Dauntless3: "-v2",
};

export function getPetSpriteCacheKey(species: string, stage: number): string {
	const name = `${species}${stage}`;
	return name + (VERSIONS[name] ?? "");
}

/** The database released one of its native objects too early: a retry helps. */
export function isSqliteSharedObjectError(error: unknown): boolean {
	const text = String(
		(error instanceof Error ? error.message : error) ?? "",
	).toLowerCase();
	return (
		text.includes("already released") ||
		(text.includes("cannot be cast to type") &&
			text.includes("expo.modules.sqlite")) ||
		text.includes("prepareasync") ||
		text.includes("prepare_async")
	);
}

let last: Promise<unknown> = Promise.resolve();

/** One operation at a time, in the order they were asked for. */
function inTurn<T>(operation: () => Promise<T>): Promise<T> {
	const attempt = async () => {
		try {
			return await operation();
		} catch (error) {
			if (!isSqliteSharedObjectError(error)) throw error;
			return operation();
		}
	};
	const result = last.then(attempt);
	last = result.catch(() => {});
	return result;
}

export const sqliteKvGetItem = (key: string) => inTurn(() => readFrames(key));

export const sqliteKvSetItem = (key: string, text: string) =>
	inTurn(() => writeFrames(key, text));
