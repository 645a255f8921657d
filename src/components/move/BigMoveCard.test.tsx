/*
 * Checks that `disabled` silences the card's own press area but not the button on its description.
 */
import { NavigationContainer } from "@react-navigation/native";
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { SkillId } from "#/data/skillIds";
import { BigMoveCard } from "./BigMoveCard";

test("a disabled card takes no press, but its description does", () => {
	const [onPress, onTooltipPress] = [vi.fn(), vi.fn()];
	render(
		<BigMoveCard
			move={{ skillId: SkillId.Poke }}
			disabled
			onPress={onPress}
			onTooltipPress={onTooltipPress}
		/>,
		{ wrapper: NavigationContainer },
	);
	for (const button of screen.getAllByRole("button")) fireEvent.click(button);
	// No call for the card, and one call without arguments for the description, which keeps the
	// press event to itself.
	expect([onPress.mock.calls, onTooltipPress.mock.calls]).toEqual([[], [[]]]);
});
