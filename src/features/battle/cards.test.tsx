/*
 * Checks what move cards show and how the two hp bars move, by reading the rendered page. Cards
 * are compared by their whole text, and the bars by the number in their transform.
 */
import { NavigationContainer } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { expect, test, vi } from "vitest";
import type { PetMove } from "#/data/pet";
import { SkillId } from "#/data/skillIds";
import { ChunkyCard } from "./ChunkyCard";
import { LaggingHpBar } from "./HpBar";

const draw = (view: ReactNode) =>
	render(view, { wrapper: NavigationContainer });
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

// Name and number stand together without a gap in `textContent`. An upgrade raises Skev Strike
// from 90 to 110, while a golden card reads like the plain one. An unknown whole id still gets a
// card.
test.each<[PetMove, string]>([
	[{ skillId: SkillId.SkevStrike }, "Skev Strike90"],
	[{ skillId: SkillId.SkevStrike, upgraded: true }, "Skev Strike110"],
	[{ skillId: SkillId.SkevStrike, golden: true }, "Skev Strike90"],
	[{ skillId: SkillId.CrystalBeam }, "Crystal Beam10x"],
	[{ skillId: SkillId.CrystalSmash }, "Crystal Smash35x"],
	[{ skillId: SkillId.Germinate }, "Germinate"],
	[{ skillId: 999 as SkillId }, "Mystery move"],
])("the card of %j reads %j", (move, text) => {
	expect(draw(<ChunkyCard move={move} />).container.textContent).toBe(text);
});

// Unlike 999 above, 1.5 draws nothing at all. The spy keeps the expected message out of the test
// output.
test("a move whose id is no whole number has no card, and is logged", () => {
	const log = vi.spyOn(console, "log").mockImplementation(() => {});
	const { container } = draw(<ChunkyCard move={{ skillId: 1.5 as SkillId }} />);
	expect(container.textContent).toBe("");
	expect(log).toHaveBeenCalledWith("RIP: 1.5");
	log.mockRestore();
});

// The video needs a golden move and a card in sight, and even then Diminish has none.
test.each([
	[SkillId.Poke, true, false, "/app/golden/Poke.mp4"],
	[SkillId.Poke, true, true, undefined],
	[SkillId.Poke, false, false, undefined],
	[SkillId.Diminish, true, false, undefined],
])(
	"move %i, golden %s, out of sight %s, plays %s",
	(skillId, golden, outOfSight, path) => {
		const { container } = draw(
			<ChunkyCard move={{ skillId, golden }} outOfSight={outOfSight} />,
		);
		const video = container.querySelector("video");
		expect(video ? new URL(video.src).pathname : undefined).toBe(path);
	},
);

test("a hit shortens the hp bar at once, and the pale bar follows once when told", async () => {
	vi.useFakeTimers();
	const onCaughtUp = vi.fn();
	const bar = (percent: number, id?: string) => (
		<LaggingHpBar
			startingPercent={1}
			percent={percent}
			catchUp={id ? { id, duration: 500 } : undefined}
			onCaughtUp={onCaughtUp}
		/>
	);
	// Reads the missing share of each bar, hp first. The pattern stops at a decimal point, so 99.9
	// would read as "99".
	const missing = () =>
		["hp", "lagging-hp"].map(
			(id) => screen.getByTestId(id).style.transform.match(/\d+/)?.[0],
		);
	const { rerender } = draw(bar(0.5));
	await wait(1000);
	// Without `catchUp` the pale bar stays full, however long the wait.
	expect(missing()).toEqual(["50", "0"]);
	rerender(bar(0.5, "a"));
	await wait(1000);
	expect(missing()).toEqual(["50", "50"]);
	// The same id was already used, so this hit moves just the front bar, and `onCaughtUp` isn't
	// called a second time.
	rerender(bar(0.001, "a"));
	await wait(1000);
	expect(missing()).toEqual(["99", "50"]);
	expect(onCaughtUp.mock.calls).toEqual([["a"]]);
});
