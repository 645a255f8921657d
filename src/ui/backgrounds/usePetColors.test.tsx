/*
 * Checks that a pet's background follows its turn to vivid, and that vivid bodies stand out from
 * the background chosen for them across the listed variants and species.
 */
import { renderHook } from "@testing-library/react";
import { expect, test } from "vitest";
import { getSpeciesTextList } from "#/data/dex";
import { vividColorMap } from "#/data/vividColors";
import { Vivid, vividTextList } from "#/data/vivids";
import { weekPets } from "#/testing/renderScreen";
import { contrastOf } from "../contrast";
import { petColors, usePetColors } from "./petColors";

test("the background darkens under the white texts of a pet that turns vivid", () => {
	const { friend } = weekPets;
	// The id stays the same, so the memo has to notice the change through `isVivid` and `variant`.
	const morphed = { ...friend, isVivid: true, variant: Vivid.Tartarean };
	const hook = renderHook(usePetColors, { initialProps: friend });
	hook.rerender(morphed);
	expect(hook.result.current.bgColor).toBe(petColors(morphed).bgColor);
});

test("no vivid melts into its background, whatever its species", () => {
	const melting = vividTextList.filter((_, variant) =>
		getSpeciesTextList().some((_, speciesId) => {
			const pet = { ...weekPets.friend, isVivid: true, variant, speciesId };
			const body = vividColorMap[variant]?.primary ?? "";
			// Written as a negation so that a contrast of NaN also counts as melting.
			return !(contrastOf(body, petColors(pet).bgColor) > 1.4);
		}),
	);
	expect(melting).toEqual([]);
});
