/** What the tests of the package's views share. Time stands still but for `wait`. */
import { act, fireEvent, render, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { afterEach, beforeEach, vi } from "vitest";

beforeEach(() => {
	vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "Date"] });
});
afterEach(() => {
	vi.useRealTimers();
});

const insets = { top: 0, right: 0, bottom: 0, left: 0 };
const wrapper = ({ children }: { children: ReactNode }) => (
	<SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
);

/** In small steps: a sheet is drawn, measured and moved one after the other. */
export async function wait(ms: number): Promise<void> {
	for (let left = ms; left > 0; left -= 50) {
		await act(() => vi.advanceTimersByTimeAsync(Math.min(left, 50)));
	}
}

/** Long enough for a sheet to leave and come back. */
export const settle = () => wait(700);

export async function show(view: ReactNode) {
	const drawn = render(view, { wrapper });
	await settle();
	return drawn;
}

/** The topmost one, where a page and its sheet both have it. */
export const button = (name: string | RegExp) =>
	screen.getAllByRole("button", { name }).at(-1) as HTMLElement;

/** Every press comes twice, as from a hasty thumb. */
export async function press(name: string | RegExp): Promise<void> {
	const control = button(name);
	act(() => {
		fireEvent.click(control);
		fireEvent.click(control);
	});
	await settle();
}

export async function pressEscape(): Promise<void> {
	fireEvent.keyUp(document, { key: "Escape" });
	await settle();
}

export const typeIn = (value: string) =>
	fireEvent.change(screen.getByRole("textbox"), { target: { value } });

export const sheetIsShown = () =>
	document.querySelector("[aria-modal]") !== null;
export const toastText = () => screen.queryByRole("status")?.textContent;

/** An answer that the test gives when it likes. */
export function later<T>() {
	let give: (value: T) => void = () => {};
	const promise = new Promise<T>((resolve) => {
		give = resolve;
	});
	return {
		promise,
		async give(value: T) {
			give(value);
			await settle();
		},
	};
}
