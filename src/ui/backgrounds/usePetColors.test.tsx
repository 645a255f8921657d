import { renderHook } from "@testing-library/react";
import { expect, test } from "vitest";
import { Vivid } from "#/data/vivids";
import { weekPets } from "#/testing/renderScreen";
import { petColors, usePetColors } from "./petColors";

test("the background darkens under the white texts of a pet that turns vivid", () => {
	const { friend } = weekPets;
	const morphed = { ...friend, isVivid: true, variant: Vivid.Tartarean };
	const hook = renderHook(usePetColors, { initialProps: friend });
	hook.rerender(morphed);
	expect(hook.result.current.bgColor).toBe(petColors(morphed).bgColor);
});
