import { afterEach, expect, test, vi } from "vitest";
import { boxToRandomPoint } from "#/ui/motion/spawnBox";
import { placeOfVisitor, spawnBoxesOf } from "./spawnBoxes";

afterEach(() => {
	vi.restoreAllMocks();
});

test("visitors share the world without blocking plants, nest or menu", () => {
	const boxes = spawnBoxesOf({ width: 400, height: 800 });
	const corners = boxes.map(({ x0, xd, y0, yd }) =>
		[x0, y0, x0 + xd, y0 + yd].map(Math.round),
	);
	expect(corners).toEqual([
		[240, 320, 400, 440],
		[0, 320, 160, 440],
		[0, 440, 200, 560],
		[200, 440, 400, 560],
		[0, 560, 200, 680],
		[200, 560, 400, 680],
	]);
	expect([0, 1, 5, 6].map(placeOfVisitor)).toEqual([
		{ boxIndex: 5, zIndex: 78 },
		{ boxIndex: 4, zIndex: 65 },
		{ boxIndex: 0, zIndex: 13 },
		{ boxIndex: 5, zIndex: 78 },
	]);
});

test("on the smallest phone nobody hides behind the buttons", () => {
	const boxes = spawnBoxesOf({ width: 360, height: 640 });
	const lowest = Math.max(...boxes.map(({ y0, yd }) => y0 + yd));
	const [nameBelow, buttonsTop] = [20, 640 - 92];
	expect(lowest + nameBelow).toBeLessThanOrEqual(buttonsTop);
});

test.each([
	["in one corner", 80, 0, { x: 201, y: 441 }],
	["in the other", 80, 0.9999, { x: 320, y: 480 }],
	["a giant reaches out above", 150, 0, { x: 201, y: 410 }],
	["never below", 150, 0.9999, { x: 250, y: 410 }],
])("a visitor keeps to its box: %s", (_, size, draw, point) => {
	vi.spyOn(Math, "random").mockReturnValue(draw);
	const box = { x0: 200, xd: 200, y0: 440, yd: 120 };
	expect(boxToRandomPoint(box, size)).toEqual(point);
});
