import { act, render } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { SpritesheetAnimation } from "./SpritesheetAnimation";
import { cellAt } from "./sheetCells";
import { WordAnimation } from "./WordAnimation";

test.each([
	[-0.01, 0, 0],
	[6.9 / 43, 6, 0],
	[7.1 / 43, 0, 1],
	[0.999, 0, 6],
	[1, 1, 6],
])("at %f a sheet of 43 frames shows column %i of row %i", (p, column, row) => {
	expect(cellAt(p, 43, 7)).toEqual({ column, row });
});

const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test("a sheet without a file ends on time, once, however its inputs change", async () => {
	vi.useFakeTimers();
	const [first, newest] = [vi.fn(), vi.fn()];
	const sheet = { source: "none", numFrames: 9, boxWidth: 50, boxHeight: 50 };
	const view = render(
		<SpritesheetAnimation {...sheet} duration={1000} onFinish={first} />,
	);
	await wait(800);
	view.rerender(
		<SpritesheetAnimation {...sheet} duration={3000} onFinish={newest} />,
	);
	expect(newest).not.toHaveBeenCalled();
	await wait(400);
	expect(newest).toHaveBeenCalledTimes(1);
	await wait(5000);
	expect(newest).toHaveBeenCalledTimes(1);
	expect(first).not.toHaveBeenCalled();
});

test("a word ends after its delay and duration, unless it was taken away", async () => {
	vi.useFakeTimers();
	const [stayed, left] = [vi.fn(), vi.fn()];
	render(<WordAnimation text="Calm" delay={700} onFinish={stayed} />);
	const leaving = render(<WordAnimation text="Speed" onFinish={left} />);
	await wait(1000);
	leaving.unmount();
	await wait(1000);
	expect(stayed).not.toHaveBeenCalled();
	await wait(400);
	expect(stayed).toHaveBeenCalledTimes(1);
	expect(left).not.toHaveBeenCalled();
});
