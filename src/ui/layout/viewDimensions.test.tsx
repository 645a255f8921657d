/*
 * Checks that a stored size wins over the window's until a resize with no page mounted resets it
 * to zero.
 */
import { act, renderHook } from "@testing-library/react";
import { expect, test } from "vitest";
import { useViewDimensions, useViewLayoutStore } from "./viewDimensions";

test("the size of a page that is gone doesn't outlast a turn of the window", () => {
	useViewLayoutStore.setState({ width: 390, height: 844 });
	const { result } = renderHook(useViewDimensions);
	expect(result.current.width).toBe(390);
	act(() => void window.dispatchEvent(new Event("resize")));
	expect(result.current.width).toBe(window.innerWidth);
});
