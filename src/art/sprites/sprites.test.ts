import { expect, test } from "vitest";
import { ItemType } from "#/data/itemIds";
import { creatures } from "../creatures";
import { OVERHANG, STAGES } from "../creatures/creature";
import { SHADE } from "../draw";
import { pathRecordLayers, spriteName } from "./creatureLayers";
import { durationOf, frameCountOf } from "./durations";
import { type ItemPosition, petItemPositionMap } from "./itemPositions";
import { transformToVividColors } from "./recolour";
import { alignPathsForTween, framesFit, layerBetween } from "./tween";

const KEY_COLOURS = ["white", "black", "#3E3E60"];

/** How far from the box's middle the curves of a path end, across or down. */
const reachOf = (path: string) =>
	(path.match(/[MLC][^MLCZ]+/g) ?? []).flatMap((command) =>
		(command.match(/-?[\d.]+/g) ?? [])
			.slice(-2)
			.map((at) => Math.abs(Number(at) - 100)),
	);

/** The highest and the lowest point of what is worn, in percent of the creature's square. */
function reachOfItem({ y, rotate, scale }: ItemPosition, pose: 0 | 1) {
	const turn = (rotate[pose] * Math.PI) / 180;
	const side = 100 * scale[pose];
	const middle = Number.parseFloat(y[pose]) + side / 2;
	// The pictures leave a narrow rim free.
	const corners = [-0.46, 0.46].flatMap((across) =>
		[-0.48, 0.46].map(
			(down) =>
				middle + side * (across * Math.sin(turn) + down * Math.cos(turn)),
		),
	);
	return [Math.min(...corners), Math.max(...corners)] as const;
}

test("every creature can be drawn, moved, recoloured and dressed at every stage", () => {
	for (const speciesId of Object.keys(creatures).map(Number)) {
		for (const stage of STAGES) {
			const name = spriteName(speciesId, stage);
			const first = pathRecordLayers[`${name}-frame0`] ?? [];
			const second = pathRecordLayers[`${name}-frame1`] ?? [];
			expect(first.length, name).toBeGreaterThan(2);
			expect(second.length, name).toBe(first.length);
			expect(JSON.stringify(first), name).not.toContain("NaN");
			for (const layer of first)
				expect(KEY_COLOURS).toContain(layer.props.fill);

			const table = first.map((layer, i) => {
				const at = layerBetween(layer, second[i] ?? layer);
				return [at(0), at(1 / 3), at(2 / 3)];
			});
			expect(framesFit(table, first, second, 3), name).toBe(true);
			// Stored before a layer was added, or before it learned another movement.
			expect(framesFit(table.slice(1), first, second, 3)).toBe(false);
			expect(framesFit(table, first, first, 3), name).toBe(false);

			expect
				.soft(
					first.map(({ props }) => props.fill),
					name,
				)
				.toContain(SHADE);
			// Phones draw nothing beyond the canvas.
			const reach = [...first, ...second].flatMap(({ props }) =>
				reachOf(String(props.d)),
			);
			expect.soft(Math.max(...reach), name).toBeLessThan(100 + OVERHANG);

			for (const type of [ItemType.petHead, ItemType.petNeck]) {
				const place = petItemPositionMap[type]?.[speciesId]?.[stage];
				if (!place) throw new Error(`${name} wears no ${ItemType[type]}`);
				const what = `${ItemType[type]} of ${name}`;
				expect(place.x[0]).toMatch(/^-?[\d.]+%$/);
				expect
					.soft(
						Object.values(place).some(([moved, rest]) => moved !== rest),
						`${what} moves`,
					)
					.toBe(true);
				for (const pose of [0, 1] as const) {
					// Smaller ones can't be made out.
					expect.soft(place.scale[pose], what).toBeGreaterThanOrEqual(0.12);
					const [top, bottom] = reachOfItem(place, pose);
					if (type === ItemType.petHead)
						expect.soft(top, `top of ${what}`).toBeGreaterThan(-21.4);
					else expect.soft(bottom, `end of ${what}`).toBeLessThan(92.1);
				}
			}
		}
	}
});

test.each([
	[0.05, 2],
	[0.07, 3],
	[0.3, 10],
	[1, 34],
	[5, 167],
])("%s s have %s frames", (seconds, count) => {
	expect(frameCountOf(durationOf(0, 1, { duration: seconds }))).toBe(count);
});

test.each([
	["M0 0H10V10Z", "M0 0L10 0L10 10Z", "M0 0L10 0L10 10Z"],
	["M0 0 5 5H9Z", "M0 0L1 1L2 2Z", "M0 0L5 5L9 5Z"],
	["M0 0h10V10Z", "M0 0L1 1Z", "M0 0h10V10Z"],
])("brings %s to the commands of %s", (path, other, straight) => {
	expect(alignPathsForTween(path, other)).toEqual([straight, other]);
});

test("recolours only the key colours, with vivid 0 too", () => {
	const layer = { tagName: "path", props: { fill: "black", stroke: "Black" } };
	const vivid = transformToVividColors(0, layer);
	expect(vivid.props.fill).not.toBe("black");
	expect(vivid.props.stroke).toBe("Black");
	expect(layer.props.fill).toBe("black");
	expect(transformToVividColors(undefined, layer)).toBe(layer);
	expect(transformToVividColors({ eye: "red" }, layer)).toEqual(layer);
});
