/*
 * Checks the hook's result while fonts load and after loading failed.
 */
import { renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { useNimbrelIdFonts } from "./fonts";

/**
 * Vitest moves `vi.mock` above the imports, so the mock it uses must be hoisted too.
 */
const useFonts = vi.hoisted(() => vi.fn());
vi.mock("expo-font", () => ({ useFonts }));

test("views wait for fonts that load, but not for fonts that failed", () => {
	useFonts.mockReturnValue([false, null]);
	expect(renderHook(useNimbrelIdFonts).result.current).toBe(false);
	useFonts.mockReturnValue([false, new Error("offline")]);
	expect(renderHook(useNimbrelIdFonts).result.current).toBe(true);
});
