/*
 * Draws each place once and checks the serialised layers for broken numbers and for gradients used
 * without a definition.
 */
import { expect, test } from "vitest";
import { places } from ".";

test("every place can be drawn, its gradients under ids of its own", () => {
	for (const [bgId, place] of Object.entries(places)) {
		const text = JSON.stringify(place("here"));
		// JSON.stringify writes a numeric NaN as null, while one inside a path string stays NaN,
		// so both are searched for.
		expect(text, bgId).not.toMatch(/NaN|null|undefined/);
		const used = [...text.matchAll(/url\(#([^)]+)\)/g)].map(([, id]) => id);
		for (const id of used) expect(text, bgId).toContain(`"id":"${id}"`);
	}
});
