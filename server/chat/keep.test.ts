import { rmSync, truncateSync } from "node:fs";
import { expect, test, vi } from "vitest";
import { KEPT, keep } from "./keep";

test("what was learned is read again, and learned anew once its file is damaged", () => {
	const file = new URL("a lesson", KEPT);
	rmSync(file, { force: true });
	const lesson = new Map([["hola", new Float32Array([0.5])]]);
	const learn = vi.fn(() => lesson);
	const learned = [1, 2].map(() => keep("a lesson", learn));
	expect(learn).toHaveBeenCalledTimes(1);
	truncateSync(file, 40);
	learned.push(keep("a lesson", learn));
	expect(learn).toHaveBeenCalledTimes(2);
	expect(learned).toEqual([lesson, lesson, lesson]);
	rmSync(file);
});
