import { render, screen } from "@testing-library/react";
import { AccessibilityInfo } from "react-native";
import { afterEach, expect, test, vi } from "vitest";
// The phones' halves: their whole names keep the browser's away.
import { LiveText } from "./LiveText.tsx";
import { TopLayer, UnderTopLayers } from "./topLayer.tsx";

const phone = vi.hoisted(() => ({ isIos: true }));
vi.mock("./build", () => phone);

afterEach(() => {
	phone.isIos = true;
});

test("an iPhone is told each new text, and at once what went wrong", () => {
	const told: unknown[] = [];
	Object.assign(AccessibilityInfo, {
		announceForAccessibilityWithOptions: (words: string, how: object) =>
			told.push([words, how]),
	});
	const hint = (words: string) => <LiveText>{words}</LiveText>;
	const { rerender } = render(hint("Choose a move"));
	rerender(hint("Choose a move"));
	rerender(hint(" "));
	rerender(hint("Choose a pet"));
	render(<LiveText role="alert">No {"way"}</LiveText>);
	expect(told).toEqual([
		["Choose a move", { queue: true }],
		["Choose a pet", { queue: true }],
		["No way", { queue: false }],
	]);
});

test("Android's screen reader finds only what lies in the top layer", () => {
	phone.isIos = false;
	const game = (isBusy: boolean) => (
		<>
			<UnderTopLayers>
				<button type="button">Feed</button>
			</UnderTopLayers>
			{isBusy && (
				<TopLayer>
					<button type="button">Done</button>
				</TopLayer>
			)}
		</>
	);
	const { rerender } = render(game(true));
	const found = () =>
		screen.getAllByRole("button").map(({ textContent }) => textContent);
	expect(found()).toEqual(["Done"]);
	rerender(game(false));
	expect(found()).toEqual(["Feed"]);
});
