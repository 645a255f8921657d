/*
 * Reads each plant's plain and vivid layers at all five stages and checks their paths and fills.
 */
import { expect, test } from "vitest";
import { plantVividMap } from "#/data/plants";
import { BODY, EYE, SHADE } from "../draw";
import { plants } from ".";
import { plantLayers } from "./plantLayers";

/** How far the ends of a path's curves reach over the edge of the plant's box. */
function overhang(path: string) {
	// Captures the point after M, and after C skips the four control numbers to reach the curve's
	// end point. It relies on single spaces between the numbers.
	const ends = [...path.matchAll(/(?:M|C(?:\S+ ){4})(\S+) ([^CZ\s]+)/g)];
	// Positive outside the box, negative inside: -3 gives 3, 204 gives 4, 50 gives -50.
	const over = ends.flatMap(([, x, y]) =>
		[Number(x), Number(y)].map((it) => Math.max(-it, it - 200)),
	);
	return Math.max(...over);
}

test("every plant can be drawn at every stage, inside its box, and takes all of a vivid's colours", () => {
	expect(Object.keys(plants)).toEqual(Object.keys(plantVividMap));
	for (const [plantId, vividArtId] of Object.entries(plantVividMap)) {
		for (const stage of [1, 2, 3, 4, 5]) {
			const name = `${plantId}-${stage}`;
			const plain = plantLayers[name]?.paths ?? [];
			const fills = (plantLayers[`${vividArtId}-${stage}`]?.paths ?? []).map(
				({ props }) => props.fill,
			);
			expect(plain.length, name).toBeGreaterThan(2);
			// JSON writes NaN and infinite numbers as null, so this finds them in any numeric
			// prop.
			expect(JSON.stringify(plain), name).not.toContain("null");
			expect(fills, name).toEqual(expect.arrayContaining([BODY, EYE, SHADE]));
			for (const { props } of plain) {
				expect(props.d, name).not.toContain("NaN");
				expect([BODY, EYE, SHADE], name).not.toContain(props.fill);
				expect(overhang(String(props.d)), name).toBeLessThan(1.5);
			}
		}
	}
});
