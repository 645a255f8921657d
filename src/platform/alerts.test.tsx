import { act, render } from "@testing-library/react";
import { Alert, AppState } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
// The phones' half: its whole name keeps the browser's away.
import { AlertHost, showAlert } from "./alerts.tsx";

const open = vi.spyOn(Alert, "alert").mockImplementation(() => {});

beforeEach(() => void open.mockClear());

const titles = () => open.mock.calls.map(([title]) => title);
const press = (call: number) =>
	act(() => open.mock.calls[call]?.[2]?.[0]?.onPress?.());
const dismiss = (call: number) =>
	act(() => open.mock.calls[call]?.[3]?.onDismiss?.());

test("Android gets one alert at a time, and again what it lost in the background", () => {
	const returnToApp = vi.spyOn(AppState, "addEventListener");
	const answers: string[] = [];
	const ask = (title: string) =>
		showAlert(title, undefined, [
			{ text: "Yes", onPress: () => answers.push(title) },
		]);
	ask("First");
	render(<AlertHost okLabel="Okay" />);
	act(() => {
		ask("Second");
		showAlert("Third");
	});
	expect(titles()).toEqual(["First"]);

	act(() => returnToApp.mock.calls[0]?.[1]("active"));
	expect(titles()).toEqual(["First", "First"]);
	// The window that the new one took the place of says that it was dismissed.
	dismiss(0);
	expect(titles()).toHaveLength(2);
	press(1);
	press(1);
	expect([answers, titles()]).toEqual([
		["First"],
		["First", "First", "Second"],
	]);
	dismiss(2);
	expect(open.mock.lastCall?.[2]).toMatchObject([{ text: "Okay" }]);
	press(3);
	expect(titles()).toHaveLength(4);
});
