/** One point for each key frame, evenly spaced over the range. */
export function createEvenInput(
	values: readonly unknown[],
	range?: readonly [number, number],
): number[] {
	"worklet";
	const [from, to] = range ?? [0, 1];
	return values.map((_, i) => from + ((to - from) * i) / (values.length - 1));
}
