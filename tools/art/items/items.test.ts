import { readdirSync } from "node:fs";
import sharp from "sharp";
import { expect, test } from "vitest";

const FOLDER = "assets/pictures/";

/** Whether something reaches the outermost row or column. */
async function isCutOff(file: string) {
	const { data, info } = await sharp(FOLDER + file)
		.extractChannel("alpha")
		.raw()
		.toBuffer({ resolveWithObject: true });
	const side = info.width;
	const last = side - 1;
	return Array.from({ length: side }, (_, i) => [
		i,
		last * side + i,
		i * side,
		i * side + last,
	])
		.flat()
		.some((at) => (data[at] ?? 0) > 60);
}

test("no item is cut off at the edge of its picture", async () => {
	const files = readdirSync(FOLDER);
	const cutOff = await Promise.all(files.map(isCutOff));
	expect(files.filter((_, i) => cutOff[i])).toEqual([]);
});
