import { fireEvent, render, screen } from "@testing-library/react";
import { Pressable } from "react-native";
import { expect, test } from "vitest";
import { letSpaceBarChoose } from "./spaceBar";

test("the space bar chooses once, however long it is held", () => {
	letSpaceBarChoose();
	const pressed: string[] = [];
	const roles = ["checkbox", "radio", "switch", "tab"] as const;
	render(
		roles.map((role) => (
			<Pressable key={role} role={role} onPress={() => pressed.push(role)} />
		)),
	);
	for (const role of roles) {
		fireEvent.keyDown(screen.getByRole(role), { key: " " });
		fireEvent.keyDown(screen.getByRole(role), { key: " ", repeat: true });
	}
	expect(pressed).toEqual(roles);
});
