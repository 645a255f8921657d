import { readdirSync } from "node:fs";
import { expect, test } from "vitest";
import { soundFiles, soundKeys } from "./soundFiles";

const packaged = readdirSync("assets", { recursive: true, withFileTypes: true })
	.filter((entry) => entry.isFile())
	.map((entry) => `${entry.parentPath}/${entry.name}`.replace("assets/", ""))
	.filter((file) => /^(sounds|meditation-voice-overs)\//.test(file));
const fileOf = (name: string) =>
	packaged.filter((file) => file === name || file.startsWith(`${name}.`));

test("every sound has its one file, and every file is heard", () => {
	const silent = soundKeys.filter(
		(key) => fileOf(soundFiles[key]).length !== 1,
	);
	expect(silent).toEqual([]);

	const heard = soundKeys.flatMap((key) => fileOf(soundFiles[key]));
	expect(packaged.filter((file) => !heard.includes(file))).toEqual([]);
});
