/** Cells run left to right, then down; the one after the last frame shows at the end. */
export function cellAt(progress: number, numFrames: number, columns: number) {
	"worklet";
	const cell = Math.floor(numFrames * Math.max(progress, 0));
	return { column: cell % columns, row: Math.floor(cell / columns) };
}
