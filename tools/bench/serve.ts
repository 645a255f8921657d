import { readdirSync, readFileSync } from "node:fs";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { join, resolve } from "node:path";
import { gzipSync } from "node:zlib";
import sirv from "sirv";
import { exportApp } from "../build";

/** One measured speed or size beside the most it may be. */
export interface Measure {
	name: string;
	value: number;
	unit: "ms" | "MB" | "frames/s" | "turns/s" | "×";
	/** At most this, or at least this for what is counted by the second. */
	limit: number;
}

export const median = (values: readonly number[]) =>
	values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** A browser build of its own, with some other component in the game's place. */
export async function buildVariant(
	name: string,
	environment: Record<string, string>,
) {
	const folder = join("build/bench", name);
	await exportApp("web", folder, { env: environment });
	return folder;
}

export const metroConfig = (file: string) => ({
	EXPO_OVERRIDE_METRO_CONFIG: resolve("tools/bench", file),
});

export async function serve(folder: string) {
	const server = createServer(sirv(folder, { dev: true, single: true }));
	await new Promise<void>((done) => server.listen(0, "127.0.0.1", done));
	const { port } = server.address() as AddressInfo;
	return {
		address: `http://127.0.0.1:${port}`,
		close: () => server.close(),
	};
}

/** What files of a build weigh on their way to the player: all its scripts, unless others are named. */
export function megabytesOf(
	folder: string,
	files = readdirSync(folder, { recursive: true, encoding: "utf8" }).filter(
		(file) => file.endsWith(".js"),
	),
) {
	const sizes = files.map(
		(file) => gzipSync(readFileSync(join(folder, file))).length,
	);
	return sizes.reduce((sum, size) => sum + size, 0) / 1e6;
}
