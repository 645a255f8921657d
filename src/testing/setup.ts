/** Runs before every `.test.tsx`: gives jsdom what the game needs of a browser. */
import { cleanup, configure, getConfig } from "@testing-library/react";
import { afterEach, vi } from "vitest";
import "./browser";

// Only the bundler can list the sound files, and jsdom has no fonts and no IndexedDB.
vi.mock("#/ui/sound/packagedSounds", () => ({
	packagedSound: (file: string) => file,
}));
vi.mock("#/ui/text/fontFiles", () => ({ kitFontFiles: {} }));
vi.mock("expo-font", () => ({
	loadAsync: async () => {},
	useFonts: () => [true, null],
}));
vi.mock("#/platform/frameDatabase", () => ({
	readFrames: async () => null,
	writeFrames: async () => {},
}));
// A test loads only the features that it opens.
vi.mock("#/platform/loadAhead", () => ({ loadAhead: async () => {} }));

/**
 * React draws a change first and runs its effects after, on a busy machine with a pause
 * between. A button that a test has waited for takes presses only after both.
 */
const { asyncWrapper } = getConfig();
const effectsRun = () => new Promise<void>((resolve) => setImmediate(resolve));
configure({
	asyncWrapper: (wait) =>
		asyncWrapper(async () => {
			const found = await wait();
			await effectsRun();
			return found;
		}),
});

afterEach(cleanup);
