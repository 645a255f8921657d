import { fireEvent, render, screen } from "@testing-library/react";
import { Pressable, Text, TextInput } from "react-native";
import { expect, test } from "vitest";
import { letKeyboardPlay } from "./keyboard";

test("the space bar and Enter press once, however long they are held", () => {
	letKeyboardPlay();
	const pressed: string[] = [];
	const roles = ["checkbox", "radio", "switch", "tab", "link"] as const;
	render(
		<>
			{roles.map((role) => (
				<Pressable key={role} role={role} onPress={() => pressed.push(role)} />
			))}
			<Text role="link" onPress={() => pressed.push("text")}>
				More
			</Text>
			<Pressable role="button" />
			<TextInput />
		</>,
	);
	const choices = roles.flatMap((role) => screen.getAllByRole(role));
	for (const key of [" ", "Enter"]) {
		for (const choice of choices) {
			fireEvent.keyDown(choice, { key });
			fireEvent.keyDown(choice, { key, repeat: true });
			fireEvent.keyUp(choice, { key });
		}
		expect(pressed.splice(0)).toEqual([...roles, "text"]);
	}
	// A browser's own button presses at each of these that isn't called off; a field writes.
	const isLeftToBrowser = (role: string, repeat: boolean) =>
		fireEvent.keyDown(screen.getByRole(role), { key: "Enter", repeat });
	expect(isLeftToBrowser("button", false)).toBe(true);
	expect(isLeftToBrowser("button", true)).toBe(false);
	expect(isLeftToBrowser("textbox", true)).toBe(true);
});
