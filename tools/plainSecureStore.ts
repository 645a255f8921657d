import { vi } from "vitest";

// The unit runner has no IndexedDB. Its secrets lie beside the stores, and are cleared with them.
vi.mock("#/platform/secureStore", async () => ({
	secureStore: (await import("#/platform/keyValue")).keyValue,
}));
