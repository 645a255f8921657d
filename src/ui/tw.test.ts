/*
 * Checks the records that utility classes give, their reuse and the type check of their names.
 */
import { expect, test } from "vitest";
import { tw } from "./tw";

test("classes use the game's own spacing and may be chosen while drawing", () => {
	expect(tw("px-5")).toEqual({ paddingHorizontal: 24 });
	expect(tw("-top-2 -bottom-2.5")).toEqual({ top: -8, bottom: -10 });
	const card = (padded: boolean) => tw(`${padded ? "p-4" : ""} rounded-2xl`);
	expect(card(true)).toEqual({ padding: 16, borderRadius: 16 });
	expect(card(false)).toEqual({ borderRadius: 16 });
	expect(card(true)).toBe(card(true));
});

test("a class that doesn't exist fails the type check", () => {
	// @ts-expect-error
	expect(tw("p-44")).toEqual({});
	// @ts-expect-error
	expect(tw("p-4 px-6")).toEqual({ padding: 16 });
});
