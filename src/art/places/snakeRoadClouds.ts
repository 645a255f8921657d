import { ellipse, join, type Point, solid } from "../draw";
import { cloud, faint, land, landscape, sky, spread, way } from "./place";

/** A bank of cloud across the whole view, its crest in heaps of different height. */
const bank = (y: number, heap: number, phase: number, fill: string) =>
	land(
		Array.from({ length: Math.ceil(450 / heap) }, (_, i): Point[] => {
			const [left, rise] = [
				-30 + i * heap,
				heap * (0.16 + 0.07 * ((i * 2 + phase) % 4)),
			];
			return [
				[left, y, 0],
				[left + heap * 0.16, y - rise * 0.8],
				[left + heap * 0.55, y - rise],
				[left + heap * 0.92, y - rise * 0.6],
			];
		}).flat(),
		fill,
	);

const BENDS = [
	[248, 222, 5],
	[268, 236, 9],
	[206, 256, 13],
	[150, 284, 20],
	[242, 330, 30],
	[300, 392, 40],
	[180, 470, 58],
	[92, 560, 76],
	[230, 680, 112],
	[300, 860, 170],
] as const;

/** A road like a sleeping snake, over the clouds at daybreak. */
export const snakeRoadClouds = landscape(({ down, glow }) => [
	sky(down("#8C9CDD", "#C6BCEB", "#FBD3DC", "#FFEBCF"), 300),
	ellipse(250, 214, 250, 170, glow("#FFF6D8", 1, 0.04)),
	ellipse(250, 208, 44, 40, "#FFFBEA"),
	faint(
		0.8,
		join(
			cloud(76, 110, 120, "#FFF6F6", 30),
			cloud(340, 76, 100, "#FFF6F6", 26),
			cloud(180, 50, 60, "#FFF6F6", 12),
		),
	),
	bank(234, 70, 1, down("#E8C8E2", "#FBE0E2")),
	bank(274, 110, 2, down("#FFF0EC", "#F1D7E4", "#E2C8E2")),
	bank(420, 170, 0, down("#FFF2EE", "#EACFE2", "#DABFDF")),
	bank(640, 220, 3, down("#FBE8EA", "#DFC3E0", "#C9AFD8")),
	way(
		BENDS.map(([x, y, w]) => [x, y + 4 + w * 0.08, w * 1.06]),
		"#B796C9",
	),
	way(BENDS, down("#FFE0A8", "#F9C9A0", "#F0B0A4")),
	solid(
		...spread(12, [10, 340, 380, 800], (x, y, s) =>
			ellipse(x, y, 17 * s, 4 * s, "#FFFFFF"),
		),
	),
]);
