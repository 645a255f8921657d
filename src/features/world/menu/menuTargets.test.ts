/*
 * Places the menu's targets on a view of 360 by 640 with a bottom inset of 20, then checks which
 * routes a released finger hits and that the targets stay within the view's sides and below its
 * top.
 */
import { expect, test } from "vitest";
import { isInside, placeTargets } from "./menuTargets";

/**
 * The shop's left edge is 180 + 91 = 271 and its top is 640 - 20 - 15 - 66 = 539, so it ends at
 * 337 and 605.
 */
const targets = placeTargets({ width: 360, height: 640 }, 20);
const hit = (x: number, y: number) =>
	targets.filter((target) => isInside(target, x, y)).map((it) => it.route);

test.each([
	["in the middle of the shop", 304, 572, ["ItemShop"]],
	["just inside its corner", 271.1, 539.1, ["ItemShop"]],
	["on its left edge", 271, 572, []],
	["on its lower edge", 304, 605, []],
	["among the creatures", 100, 440, ["ViewNimbrels"]],
	["on the menu button", 180, 590, []],
	["nowhere, where a resting finger is", 0, 0, []],
])("a finger is released %s", (_, x, y, routes) => {
	expect(hit(x, y)).toEqual(routes);
});

test("all targets lie on the smallest phone", () => {
	for (const { left, top, size } of targets) {
		expect(left).toBeGreaterThanOrEqual(0);
		expect(left + size).toBeLessThanOrEqual(360);
		expect(top).toBeGreaterThan(0);
	}
});
