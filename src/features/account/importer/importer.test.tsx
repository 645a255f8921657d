import { expect, test } from "vitest";
import { getPetLimit } from "#/game/pets/petLimit";
import { useMainStore } from "#/state/main";
import { usePetLogStore } from "#/state/petLog";
import { usePetStore } from "#/state/pets";
import { readyMadePet, renderScreen } from "#/testing/renderScreen";
import { scriptServer } from "#/testing/scriptedServer";

const webPet = {
	id: "web-1",
	name: "Fig",
	birthday: "2021-03-09T12:00:00",
	metAt: "2021-04-01T12:00:00Z",
	bonusExcitement: 1,
	bonusWillpower: 2,
	bonusConcentration: 4,
	bonusSerenity: 8,
	bonusSatisfaction: 16,
	bonusConfidence: 32,
	gender: 0,
	vividStatus: 0,
	variant: 0,
	level: 7,
	nature: 0,
	outlook: 0,
	weightDeviation: 99,
	speciesId: 0,
	stage: 2,
};

async function importWith(
	answer: object | undefined,
	freeSlots: number,
	plovanSync1 = {},
) {
	const server = scriptServer({
		importPets: answer,
		"plovan.sync": undefined,
	});
	const game = await renderScreen("WebPetImporter", undefined, {
		main2: { nbDeviceId: "phone" },
		plovanSync1,
	});
	await game.act(() =>
		usePetStore.getState().set(({ pets }) => {
			const length = getPetLimit() - freeSlots - pets.length;
			return {
				pets: [
					...pets,
					...Array.from({ length }, (_, n) => readyMadePet(100 + n)),
				],
			};
		}),
	);
	const before = {
		pets: usePetStore.getState().pets,
		log: usePetLogStore.getState(),
	};
	await game.pressTwice("Start import");
	await game.press("Import");
	await game.wait(100);
	return { game, server, before };
}

test("web pets join at the end, as many as there is room for", async () => {
	const plain = { name: null, vividStatus: 3, variant: null };
	const pets = [webPet, { ...webPet, id: "web-2", ...plain }];
	const { game, server, before } = await importWith({ pets }, 3);
	expect(server.inputsOf("importPets")).toEqual([
		{ appDeviceId: "phone", limit: 3 },
	]);
	expect(usePetStore.getState().pets.slice(before.pets.length)).toMatchObject([
		{
			webId: "web-1",
			birthday: "March 9",
			clarity: 3,
			stability: 12,
			intensity: 48,
			sizeDeviation: 99,
			isVivid: true,
			favorite: true,
		},
		{ webId: "web-2", name: "Envy", isVivid: false },
	]);
	expect(usePetLogStore.getState()).not.toBe(before.log);
	expect(useMainStore.getState().hasImportedPetsFromWebGame).toBe(true);
	expect(game.alert()).toContain("Success!");
	expect(game.stack()).toEqual(["Plovan"]);
});

test.each([
	["No pet slots available", { pets: [webPet] }, 0],
	["Unable to reach server.", undefined, 3],
	["Something went wrong.", { error: "Invalid token." }, 3],
	["Something went wrong.", {}, 3],
	[
		"Something went wrong.",
		{ pets: [webPet, { ...webPet, birthday: "soon" }] },
		3,
	],
	["Something went wrong.", { pets: [{ ...webPet, stage: 9 }] }, 3],
])("the import isn't spent after: %s (%#)", async (alert, answer, free) => {
	const { game, before } = await importWith(answer, free);
	expect(game.alert()).toContain(alert);
	expect(usePetStore.getState().pets).toBe(before.pets);
	expect(useMainStore.getState().hasImportedPetsFromWebGame).toBe(false);
	game.takeErrors();
});

test("nothing is imported before a join is through: the pets would be those of the account that is left", async () => {
	const pendingJoin = { appDeviceId: "phone", accountTag: "wren" };
	const given = await importWith({ pets: [webPet] }, 3, { pendingJoin });
	expect(given.game.alert()).toContain("Unable to reach server.");
	expect(given.server.inputsOf("importPets")).toEqual([]);
	given.game.takeErrors();
});
