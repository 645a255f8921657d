import { statSync } from "node:fs";
import sharp from "sharp";
import { expect, test } from "vitest";
import { skillAnimInfoMap } from "#/game/battle/animations";
import { packagedSheets } from "./packagedSheets";

const animations = Object.values(skillAnimInfoMap);
const fileOf = (source: string) => `assets/animations/${source}.webp`;

test("every animation has a sheet that phones can draw, in the grid that the player steps through", async () => {
	for (const info of animations) {
		const { source, numFrames, frameWidth = 400, frameHeight = 400 } = info;
		const { width, height } = await sharp(fileOf(source)).metadata();
		const columns = packagedSheets[source]?.columns ?? Number.NaN;
		const rows = Math.ceil((numFrames + 1) / columns);
		expect(width / columns / (height / rows), source).toBeCloseTo(
			info.isRanged ? 3 : frameWidth / frameHeight,
			1,
		);
		expect(Math.max(width, height), source).toBeLessThanOrEqual(4096);
	}
});

test("a sheet takes less than 95 kB on average", () => {
	const sizes = animations.map(({ source }) => statSync(fileOf(source)).size);
	const sum = sizes.reduce((total, size) => total + size);
	expect(sum / sizes.length).toBeLessThan(95_000);
});
