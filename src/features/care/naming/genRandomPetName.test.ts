/*
 * Checks how two names are joined, with fixed pairs, and the shape of random names, with a large
 * sample.
 */
import { expect, test } from "vitest";
import { genRandomPetName, joinHalves } from "./genRandomPetName";

// "Wal" and "ngo" meet at two consonants, so a random vowel goes between them and the pattern has
// to accept any of the six. The other pairs have one possible result.
test.each([
	["Mochi", "Pebble", /^Moble$/],
	["Walnut", "Mango", /^Wal[aeiouy]ngo$/],
	["Walnut", "Onyx", /^Walyx$/],
	["Ivy", "Oats", /^Its$/],
])("%s and %s make a name that can be spoken", (first, second, name) => {
	expect(joinHalves(first, second)).toMatch(name);
});

test("a random name is one word, with one emoji at most", () => {
	// The `v` flag is required for `\p{RGI_Emoji}`, which matches an emoji made of several code
	// points as one.
	const name = /^[A-Z][a-z]+\p{RGI_Emoji}?$/v;
	// Collecting the names that do not match, not just counting them, lets a failure show them.
	const odd = Array.from({ length: 20_000 }, genRandomPetName).filter(
		(it) => !name.test(it),
	);
	expect(odd).toEqual([]);
});
