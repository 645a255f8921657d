import type { SpriteLayer } from "../draw";

/** The geometry of one layer at one moment: only the fields that the layer has. */
interface LayerFrame {
	d?: string;
	cx?: number;
	cy?: number;
	rx?: number;
	ry?: number;
	r?: number;
}

/** For each layer its frames, from the first pose towards the second. */
export type PetFrameTable = LayerFrame[][];

const MEASURES = ["cx", "cy", "rx", "ry", "r"] as const;

export const lerp = (a: number, b: number, t: number) => a * (1 - t) + b * t;

const letters = (path: string) => path.replace(/[^a-zA-Z]/g, "");
const NUMBER = /-?(?:\d+(?:\.\d*)?|\.\d+)(?:[eE][+-]?\d+)?/g;
const GROUP: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, Z: 0 };

/** Horizontal and vertical lines written as ordinary ones; any path it can't read stays as it is. */
function straighten(path: string): string {
	if (!/[HV]/.test(path) || /[^MLHVCZ\d\s,.eE+-]/.test(path)) return path;
	let [x, y, startX, startY] = ["0", "0", "0", "0"];
	let result = "";
	for (const [, command = "", rest = ""] of path.matchAll(
		/([MLHVCZ])([^MLHVCZ]*)/g,
	)) {
		if (command === "Z") {
			result += "Z";
			[x, y] = [startX, startY];
			continue;
		}
		const numbers = rest.match(NUMBER) ?? [];
		const size = GROUP[command] as number;
		if (numbers.length === 0 || numbers.length % size !== 0) return path;
		for (let i = 0; i < numbers.length; i += size) {
			const group = numbers.slice(i, i + size);
			if (command === "H") x = group[0] as string;
			else if (command === "V") y = group[0] as string;
			else [x, y] = group.slice(-2) as [string, string];
			if (command === "H" || command === "V") {
				result += `L${x} ${y}`;
			} else if (command === "M" && i === 0) {
				result += `M${group.join(" ")}`;
				[startX, startY] = [x, y];
			} else {
				result += `${command === "M" ? "L" : command}${group.join(" ")}`;
			}
		}
	}
	return result;
}

/** Two paths brought to the same commands if they only differ in straight lines. */
export function alignPathsForTween(a: string, b: string): [string, string] {
	return letters(a) === letters(b) ? [a, b] : [straighten(a), straighten(b)];
}

/** In-between paths of two with the same commands; of others, the nearer one. */
function interpolatePath(a: string, b: string): (t: number) => string {
	const from = (a.match(NUMBER) ?? []).map(Number);
	const to = (b.match(NUMBER) ?? []).map(Number);
	if (letters(a) !== letters(b) || from.length !== to.length) {
		return (t) => (t < 0.5 ? a : b);
	}
	const between = a.split(NUMBER);
	return (t) => {
		let path = between[0] as string;
		for (let i = 0; i < from.length; i++) {
			const value = lerp(from[i] as number, to[i] as number, t);
			path += Math.round(value * 10) / 10 + (between[i + 1] as string);
		}
		return path;
	};
}

/** A layer on its way from the first pose (0) to the second (1). */
export function layerBetween(
	first: SpriteLayer,
	second: SpriteLayer,
): (t: number) => LayerFrame {
	const { d } = first.props;
	const pathAt =
		d === undefined
			? undefined
			: interpolatePath(
					...alignPathsForTween(String(d), String(second.props.d)),
				);
	const frameAt = (t: number) => {
		const frame: LayerFrame = {};
		if (pathAt) frame.d = pathAt(t);
		for (const field of MEASURES) {
			const a = first.props[field];
			if (typeof a === "number") {
				frame[field] = lerp(a, Number(second.props[field]), t);
			}
		}
		return frame;
	};
	if (layerMoves(first, second)) return frameAt;
	const atRest = frameAt(0);
	return () => atRest;
}

export const layerMoves = (first: SpriteLayer, second: SpriteLayer) =>
	first.props.d !== second.props.d ||
	MEASURES.some((field) => first.props[field] !== second.props[field]);

/** Whether frames, perhaps stored long ago, belong to today's drawing and its movement. */
export function framesFit(
	table: unknown,
	first: readonly SpriteLayer[],
	second: readonly SpriteLayer[],
	count: number,
): table is PetFrameTable {
	const last = count - 1;
	return (
		Array.isArray(table) &&
		table.length === first.length &&
		table.every((frames, i) => {
			if (!Array.isArray(frames) || frames.length !== count) return false;
			const at = layerBetween(
				first[i] as SpriteLayer,
				second[i] as SpriteLayer,
			);
			const ends = [at(0), at(last / count)];
			return JSON.stringify([frames[0], frames[last]]) === JSON.stringify(ends);
		})
	);
}
