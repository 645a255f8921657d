import sharp from "sharp";
import { expect, test } from "vitest";
import { wellnessActivityBgMap } from "../../src/art/activityPlaces";
import { places } from "../../src/art/places";
import { PLACE_BOX, type PlaceRecipe } from "../../src/art/places/place";
import { markup } from "./shared/sheet";

/** Where the ground beneath shows through, as x, y. */
async function holesOf(place: PlaceRecipe) {
	const [width, height] = PLACE_BOX.split(" ").slice(2).map(Number) as [
		number,
		number,
	];
	const on = (ground: string) =>
		sharp(
			Buffer.from(
				`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${markup(place("here"))}</svg>`,
			),
		)
			.flatten({ background: ground })
			.raw()
			.toBuffer();
	const [red, blue] = await Promise.all([on("#F00"), on("#00F")]);
	const holes = new Set<string>();
	for (let at = 0; at < red.length; at++) {
		if (Math.abs((red[at] ?? 0) - (blue[at] ?? 0)) < 12) continue;
		const pixel = Math.floor(at / 3);
		holes.add(`${pixel % width}, ${Math.floor(pixel / width)}`);
	}
	return [...holes];
}

test("no landscape has a hole through which the page shows as a speck", async () => {
	for (const [name, place] of [
		...Object.entries(places),
		...Object.entries(wellnessActivityBgMap),
	])
		expect(await holesOf(place), name).toEqual([]);
});
