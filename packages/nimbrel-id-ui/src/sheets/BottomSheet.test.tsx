/*
 * Tests `BottomSheet` together with what depends on it: the promise of `useSheet`'s close, which
 * follows `onShownChange`, the host's back, and the toast that moves between sheets. The waits are
 * chosen against the slide-out's 200 ms.
 */
import { act, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { NimbrelIdHostProvider } from "../host";
import { settle, sheetIsShown, show, wait } from "../testing";
import { BottomSheet } from "./BottomSheet";
import type { ToastInfo } from "./Toast";
import { ToastLayer } from "./ToastLayer";
import { useSheet } from "./useSheet";

/**
 * Set at each render of `Owner`, so that tests can call the hook's functions from outside; the
 * last ones stay callable after an unmount.
 */
let sheet: ReturnType<typeof useSheet>;

function Owner() {
	sheet = useSheet(true);
	return (
		<BottomSheet
			visible={sheet.open}
			onShownChange={sheet.onShownChange}
			onClose={sheet.close}
		/>
	);
}

function close() {
	const closed = vi.fn();
	act(() => void sheet.close().then(closed));
	return closed;
}

test("a close resolves when the sheet is out, not when it was called back on the way", async () => {
	await show(<Owner />);
	const first = close();
	// Half of the slide-out, so `show` turns the sheet round on its way.
	await wait(100);
	act(sheet.show);
	await settle();
	expect(sheetIsShown()).toBe(true);
	expect(first).not.toHaveBeenCalled();

	const second = close();
	await wait(300);
	expect(sheetIsShown()).toBe(false);
	// The interrupted close was still waiting, and the second one resolves it, ahead of its own.
	expect(first).toHaveBeenCalledBefore(second);

	// The sheet is out already, so there is no slide to wait for.
	const third = close();
	await wait(1);
	expect(third).toHaveBeenCalled();
});

test("nobody waits for ever for a sheet that was taken away", async () => {
	const { unmount } = await show(<Owner />);
	// This close is under way when the sheet is taken away, the other is called only afterwards;
	// neither may hang.
	const during = close();
	unmount();
	const after = close();
	await wait(1);
	expect(during).toHaveBeenCalled();
	expect(after).toHaveBeenCalled();
});

test("the host's back closes the sheet, and is given back afterwards", async () => {
	const listeners = new Set<() => boolean>();
	function onBack(listener: () => boolean) {
		listeners.add(listener);
		return () => listeners.delete(listener);
	}
	await show(
		<NimbrelIdHostProvider host={{ onBack }}>
			<Owner />
		</NimbrelIdHostProvider>,
	);
	act(() => expect([...listeners].map((back) => back())).toEqual([true]));
	await settle();
	expect(sheetIsShown()).toBe(false);
	// The sheet's `shown` turned false, which ran the function that `onBack` had returned.
	expect(listeners.size).toBe(0);
});

test("a toast stays in the topmost open sheet, and moving doesn't prolong it", async () => {
	const saved: ToastInfo = { kind: "success", message: "Saved" };
	const layer = (toast: ToastInfo, open: string[]) => (
		<ToastLayer toast={toast}>
			{["a", "b"].map((name) => (
				<BottomSheet
					key={name}
					visible={open.includes(name)}
					onClose={() => {}}
				>
					<i>{name}</i>
				</BottomSheet>
			))}
		</ToastLayer>
	);
	const { rerender } = await show(layer(saved, []));
	async function toastAfter(ms: number, toast: ToastInfo, open: string[]) {
		rerender(layer(toast, open));
		await wait(ms);
		const pill = screen.getByRole("status");
		// The name in the `<i>` of the modal around the toast; without such a modal the toast lies
		// on the page.
		const place =
			pill.closest("[aria-modal]")?.querySelector("i")?.textContent ?? "page";
		return [place, Number(pill.style.opacity)];
	}
	expect(await toastAfter(50, saved, ["b"])).toEqual(["b", 1]);
	// `a` comes first in the tree but opened last, so it is the topmost.
	expect(await toastAfter(50, saved, ["a", "b"])).toEqual(["a", 1]);
	expect(await toastAfter(50, saved, ["b"])).toEqual(["b", 1]);
	// The same `saved` object has now been up for at least 50 + 50 + 50 + 1800 = 1950 ms; had the
	// last move restarted its time, 1800 would count.
	expect(await toastAfter(1800, saved, [])).toEqual(["page", 0]);
	// A copy with equal content counts as a new toast and shows again.
	expect(await toastAfter(200, { ...saved }, [])).toEqual(["page", 1]);
});
