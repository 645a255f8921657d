import { expect, test, vi } from "vitest";

test.each([
	[true, "id123", "https://apps.apple.com/app/id123"],
	[true, "123", "https://apps.apple.com/app/id123"],
	[true, undefined, "https://apps.apple.com/search"],
	[false, "123", "https://play.google.com/"],
])(
	"an update is fetched from the phone's own store (iPhone: %s, id: %s)",
	async (isIos, appStoreId, address) => {
		vi.resetModules();
		vi.doMock("./build", () => ({ isIos, __sandbox__: false, servedFrom: "" }));
		vi.stubEnv("EXPO_PUBLIC_APP_STORE_ID", appStoreId);
		const { storeListingUrl } = await import("./storeListing.ts");
		expect(storeListingUrl.slice(0, address.length)).toBe(address);
	},
);
