/*
 * Tests the contrast helpers against the colours the app really uses: pet backgrounds and rarity
 * faces. A helper gathers the backgrounds by running sample pets through petColors, and the tests
 * then compare the chosen tones with READABLE. The last test pins exact results for a few inputs.
 */
import { expect, test } from "vitest";
import { Nature } from "#/data/elements";
import { SpeciesId } from "#/data/species";
import { vividTextList } from "#/data/vivids";
import { petColors } from "./backgrounds/petColors";
import {
	contrastOf,
	inkOn,
	laidOver,
	quietTone,
	READABLE,
	readableTone,
} from "./contrast";
import { rarityToColor } from "./currency";
import { smColor, zoltSecondaryColor } from "./theme";

/** The ground of every plain and every vivid pet, with the colour of the texts on it. */
function petGrounds(): [ground: string, ink: string][] {
	// A numeric enum also lists its names among its values, so only the numbers are kept.
	const natures = Object.values(Nature).filter((it) => typeof it === "number");
	const plain = natures.flatMap((nature) =>
		Array.from({ length: 20 }, (_, id) => ({
			...{ id: String(id), nature, speciesId: SpeciesId.Sad },
			...{ isVivid: false, variant: 0 },
		})),
	);
	const vivid = vividTextList.flatMap((_, variant) =>
		[SpeciesId.Sad, SpeciesId.Anger, SpeciesId.Wonder].map((speciesId) => ({
			...{ id: "a pet", nature: Nature.Adaptive, speciesId },
			...{ isVivid: true, variant },
		})),
	);
	// Keyed by colour, so equal grounds are tested once. Should a vivid pet share a plain one's
	// ground, the later entry wins and the ink is white.
	const grounds = new Map<string, string>();
	for (const pet of [...plain, ...vivid])
		grounds.set(petColors(pet).bgColor, pet.isVivid ? "#ffffff" : "#0F0000");
	return [...grounds];
}

test("labels and amounts can be read in every pet's colours, and labels stay quiet", () => {
	const grounds = petGrounds();
	// Guards against a loop that passes because it had too few distinct grounds to check.
	expect(grounds.length).toBeGreaterThan(36);
	for (const [ground, ink] of grounds) {
		const label = quietTone(ground, ink, 0.5);
		const tones = [
			label,
			readableTone(ground, smColor),
			readableTone(ground, zoltSecondaryColor),
		];
		for (const tone of tones)
			expect(contrastOf(tone, ground)).toBeGreaterThanOrEqual(READABLE);
		// Strictly less, so the test fails if quietTone falls back to the full ink.
		expect(contrastOf(label, ground)).toBeLessThan(contrastOf(ink, ground));
	}
});

test("letters can be read on every rarity's face", () => {
	// The negated comparison also catches NaN, which a colour that cannot be parsed would give; a
	// plain "less than" would let it through.
	const unreadable = Object.values(rarityToColor).filter(
		(face) => !(contrastOf(inkOn(face), face) >= READABLE),
	);
	expect(unreadable).toEqual([]);
});

test("a colour that can be read stays as it is, and a veil counts with what lies under it", () => {
	expect(readableTone("#3D3B3C", "#42D8B4").toLowerCase()).toBe("#42d8b4");
	// The alpha 80 is 128 of 255, so white over black gives 255 × 128 / 255 = 128, which is 80
	// again in hex.
	expect(laidOver("#000000", "#ffffff80")).toBe("#808080");
	expect(laidOver("#123456", "transparent")).toBe("#123456");
});
