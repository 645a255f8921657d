import { expect, test } from "vitest";
import { readyMadePet, renderScreen, visitor } from "#/testing/renderScreen";

const wild = (number: number, name: string) =>
	visitor(readyMadePet(number, { name, interactions: 0 }), {
		canFastCatch: true,
	});

test.each([
	[0, "KeepPetDecision"],
	[1, "Reward"],
])(
	"with a thousand pets and room for %i more, two catches at once open one %s",
	async (bonusPetLimit, route) => {
		const game = await renderScreen("Plovan", undefined, {
			from: "thousand",
			main2: { bonusPetLimit },
			active0: { pets: [wild(2001, "Pip"), wild(2002, "Moss")] },
		});
		await game.press("Pip");
		await game.wait(100);
		await game.press("Moss");
		await game.wait(1000);
		expect(game.stack()).toEqual(["Plovan", route]);
		expect(JSON.stringify(game.params())).toContain("000000002001");
	},
);
