/*
 * Checks which cards the snapping list draws on its first render, before any scroll event.
 */
import { render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { expect, test, vi } from "vitest";
import { SideList } from "./SideList";

// `SideList` picks its variant while its module loads, so the flag has to be replaced before that.
// Vitest hoists this call above the imports.
vi.mock("#/platform/build", async (original) => ({
	...(await original<object>()),
	isAndroid: false,
}));

const cards = Array.from({ length: 23 }, (_, i) => `Card ${i}`);

// An iPhone tells of no scrolling until the player scrolls.
test.each([
	[0, [0, 1, 2]],
	[20, [19, 20, 21]],
	[22, [21, 22]],
])(
	"on an iPhone card %i is there at once, with its neighbours",
	(at, shown) => {
		render(
			<SideList
				data={cards}
				keyExtractor={String}
				initialNumToRender={3}
				initialScrollIndex={at}
				renderItem={({ item }) => <Text>{item}</Text>}
			/>,
		);
		// Drawing starts one card early: 20 gives 19 to 21, while 22 gives only 21 and 22, as the
		// data ends there.
		const texts = screen.getAllByText(/^Card/).map((it) => it.textContent);
		expect(texts).toEqual(shown.map((i) => cards[i]));
	},
);
