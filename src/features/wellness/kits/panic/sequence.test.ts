import { expect, test } from "vitest";
import { keepGoing, startSequence } from "./sequence";

test("every line is heard once a cycle, and none twice in a row", () => {
	const count = 11;
	let sequence = startSequence(count);
	while (sequence.index < 200 * count - 1)
		sequence = keepGoing(sequence, count);
	const { order } = sequence;
	expect(order.filter((line, i) => line === order[i - 1])).toEqual([]);
	for (let start = 0; start < order.length; start += count) {
		expect(new Set(order.slice(start, start + count)).size).toBe(count);
	}
});
