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
	const { width, height } = info;
	return data.some((alpha, i) => {
		const [x, y] = [i % width, Math.floor(i / width)];
		const isEdge = x % (width - 1) === 0 || y % (height - 1) === 0;
		return isEdge && alpha > 60;
	});
}

test("no item is cut off at the edge of its picture", async () => {
	// The squares of moves are filled to their edges.
	const files = readdirSync(FOLDER).filter((file) => !file.startsWith("ms_"));
	const cutOff = await Promise.all(files.map(isCutOff));
	expect(files.filter((_, i) => cutOff[i])).toEqual([]);
});
