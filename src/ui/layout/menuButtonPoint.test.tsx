/*
 * Renders both hooks to a string under a faked device and compares the padding and the button's
 * point.
 */
import { renderToStaticMarkup } from "react-dom/server";
import { beforeEach, expect, test, vi } from "vitest";

const { device } = vi.hoisted(() => ({
	device: { isAndroid: true, bottom: 0, width: 400 },
}));

vi.mock("#/platform/build", () => ({
	// A getter, so that each case can switch the platform after the module is loaded.
	get isAndroid() {
		return device.isAndroid;
	},
}));
vi.mock("react-native-safe-area-context", () => ({
	useSafeAreaInsets: () => ({ top: 0, bottom: device.bottom }),
}));
vi.mock("react-native", async (load) => ({
	...(await load<object>()),
	useWindowDimensions: () => ({ width: device.width, height: 800 }),
}));

const { useBottomListPadding, useMenuButtonPoint } = await import(
	"./menuButtonPoint"
);

function Places() {
	return JSON.stringify([useBottomListPadding(), useMenuButtonPoint()]);
}

beforeEach(() => {
	Object.assign(device, { isAndroid: true, bottom: 0, width: 400 });
});

// Second row: 24 + 70 + 20 = 114 for the padding, and x is 400 / 2 - 60 / 2 = 170. An inset of 0
// counts as 20.
test.each([
	[true, 0, 110, { x: 170, y: 20 }],
	[true, 24, 114, { x: 170, y: 24 }],
	[false, 34, 104, { x: 170, y: 34 }],
])("Android %s, inset %d", (isAndroid, bottom, paddingBottom, point) => {
	Object.assign(device, { isAndroid, bottom });
	const html = renderToStaticMarkup(<Places />).replaceAll("&quot;", '"');
	expect(JSON.parse(html)).toEqual([{ paddingBottom }, point]);
});
