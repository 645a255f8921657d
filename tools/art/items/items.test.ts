/*
 * Runs the edge check over the files in the pictures folder at once and expects none to fail.
 */
import { readdirSync } from "node:fs";
import { expect, test } from "vitest";
import { isCutOff } from "./isCutOff";

const FOLDER = "assets/pictures/";

test("no item is cut off at the edge of its picture", async () => {
	const files = readdirSync(FOLDER);
	const cutOff = await Promise.all(
		files.map((file) => isCutOff(FOLDER + file)),
	);
	// `Promise.all` keeps the order of `files`, so the indices match and a failure lists file
	// names instead of booleans.
	expect(files.filter((_, i) => cutOff[i])).toEqual([]);
});
