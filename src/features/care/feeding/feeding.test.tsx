import { afterEach, expect, test, vi } from "vitest";
import { QuestId } from "#/data/ids";
import { ItemId, ItemType } from "#/data/itemIds";
import { itemsByType } from "#/data/items";
import { giveXp } from "#/data/levels";
import type { Pet } from "#/data/pet";
import { elementOfPet } from "#/data/petElement";
import { Vivid } from "#/data/vivids";
import { changePet } from "#/game/pets/petRecords";
import { useActivePetStore } from "#/state/activePets";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { usePetLogStore } from "#/state/petLog";
import { usePetStore } from "#/state/pets";
import { renderGame, screen, weekPets } from "#/testing/renderScreen";
import { pictureFiles } from "#/ui/pictures/files";
import { itemImgMap } from "#/ui/pictures/itemImages";
import { tasteOf } from "./feed";

const { friend, wild } = weekPets;
type Food = keyof typeof ItemId;

const held = () =>
	Object.fromEntries(
		useMainStore
			.getState()
			.items.map(({ itemId, quantity }) => [ItemId[itemId], quantity]),
	);
const bothCopies = () =>
	[usePetStore.getState(), useActivePetStore.getState()].map(({ pets }) =>
		pets.find(({ id }) => id === friend.id),
	);

async function openFeeding(
	pet: Pet,
	foods: Partial<Record<Food, number>>,
	changes: Partial<Pet> = {},
) {
	const items = Object.entries(foods).map(([name, quantity]) => ({
		itemId: ItemId[name as Food],
		quantity,
	}));
	const game = await renderGame({ main2: { items } });
	await game.act(() => changePet(pet.id, changes));
	await game.goTo("FeedPet", { petId: pet.id });
	return game;
}

async function feedSpecial(food: Food, changes: Partial<Pet>) {
	const game = await openFeeding(friend, { [food]: 2 }, changes);
	await game.press("Special", "tab");
	await game.press(new RegExp(`^${food}`));
	await game.pressTwice("Confirm");
	return game;
}

afterEach(() => vi.restoreAllMocks());

test("every food has its picture", () => {
	const foods = itemsByType[ItemType.food] ?? [];
	expect(foods.filter(({ id }) => pictureFiles[itemImgMap[id]])).toHaveLength(
		42,
	);
});

test("two quick meals both count, and food that isn't held isn't eaten", async () => {
	const game = await openFeeding(friend, { "Bowl of rice": 3 });
	await game.pressTwice(/^Bowl of rice/);
	await game.pressTwice(/^Bowl of rice/);
	const grown = giveXp(
		friend,
		3 * tasteOf(friend.id, ItemId["Bowl of rice"]).xp,
	);
	expect(bothCopies()).toMatchObject([grown, grown]);
	expect(
		useGeneralStore.getState().questProgress[QuestId.feedPet]?.progress,
	).toBe(1);
	screen.getByText("You have no food.");
});

test("a stranger gets normal food only, which is spent whether or not it wins it over", async () => {
	const game = await openFeeding(wild, { "Snow cone": 2, "Oolong tea": 1 });
	expect(screen.queryByRole("tab")).toBeNull();
	expect(screen.queryByText("Oolong tea")).toBeNull();
	const { chance } = tasteOf(wild.id, ItemId["Snow cone"]);
	for (const [draw, route] of [
		[chance + 0.5, "FeedPet"],
		[chance - 0.5, "KeepPetDecision"],
	] as const) {
		vi.spyOn(Math, "random").mockReturnValue(draw / 100);
		await game.press(new RegExp(`^Snow cone.* ${chance}% chance`));
		await game.wait(1000);
		expect(game.route()).toBe(route);
	}
	expect(held()).toEqual({ "Oolong tea": 1 });
});

test.each<[Food, Partial<Pet>, Partial<Pet>]>([
	["Jasmine tea", {}, { balanceTrainingPoints: 1 }],
	[
		"Big gulp ginseng",
		{ strengthTrainingPoints: 1 },
		{ strengthTrainingPoints: 6 },
	],
	["Big gulp oolong", { calmTrainingPoints: 18 }, { speedTrainingPoints: 2 }],
	[
		"Cleansing tea",
		{ calmTrainingPoints: 15, willpowerTrainingPoints: 5 },
		{ calmTrainingPoints: 0, willpowerTrainingPoints: 0 },
	],
	[
		"Rejuvenation root",
		{ stage: 4 },
		{ stage: 1, level: friend.level, xp: friend.xp },
	],
])(
	"one %s is taken, however often it is confirmed",
	async (food, before, after) => {
		await feedSpecial(food, before);
		expect(bothCopies()).toMatchObject([after, after]);
		expect(held()).toEqual({ [food]: 1 });
	},
);

const foreignRarest = [Vivid.Infernal, Vivid.Stygian].find(
	(variant) => elementOfPet({ ...friend, isVivid: true, variant }).isDeviant,
);

test.each<[Food, Partial<Pet>, RegExp]>([
	["Rejuvenation root", { stage: 1 }, /^Pudding is already stage 1/],
	["Cleansing tea", {}, /^Pudding has no training points to cleanse/],
	[
		"Hibiscus tea",
		{ willpowerTrainingPoints: 20 },
		/^Pudding has had enough tea/,
	],
	[
		"Dream reaper",
		{ isVivid: true, variant: foreignRarest },
		/^Pudding is the rarest (fire|water) vivid/,
	],
])("a refused %s is kept", async (food, state, reason) => {
	await feedSpecial(food, state);
	screen.getByText(reason);
	expect(held()).toEqual({ [food]: 2 });
	expect(bothCopies()[0]).toEqual({ ...friend, ...state });
});

test("points over the cap come back as tea, once; willpower stays", async () => {
	const game = await openFeeding(
		friend,
		{ "Snow cone": 1 },
		{
			calmTrainingPoints: 12,
			speedTrainingPoints: 8,
			willpowerTrainingPoints: 21,
		},
	);
	await game.back();
	await game.goTo("FeedPet", { petId: friend.id });
	expect(held()).toEqual({
		"Elderberry tea": 12,
		"Oolong tea": 8,
		"Snow cone": 1,
	});
	const left = {
		calmTrainingPoints: 0,
		speedTrainingPoints: 0,
		willpowerTrainingPoints: 21,
	};
	expect(bothCopies()).toMatchObject([left, left]);
});

test("a vivid is celebrated when a mushroom first gives it, also after the screen was closed", async () => {
	const tartarean = { isVivid: true, variant: Vivid.Tartarean };
	const game = await feedSpecial("Dream reaper", tartarean);
	const { variant, morphed } = bothCopies()[0] as Pet;
	expect(morphed).toBe(true);
	expect(usePetLogStore.getState().vividLog[variant]).toBeDefined();
	await game.wait(200);
	await game.back();
	await game.wait(1500);
	expect(game.stack()).toEqual(["Plovan", "NewVivid"]);

	await game.back();
	await game.act(() => changePet(friend.id, tartarean));
	await game.goTo("FeedPet", { petId: friend.id });
	await game.press("Special", "tab");
	await game.press(/^Dream reaper/);
	await game.press("Confirm");
	await game.wait(1500);
	expect([game.route(), held()]).toEqual(["FeedPet", {}]);
});

test("the system's back declines a special food, and stays at the table", async () => {
	const game = await openFeeding(friend, { "Cosmic truffle": 1 });
	await game.press("Special", "tab");
	await game.press(/^Cosmic truffle/);
	await game.back();
	await game.wait(200);
	expect(screen.queryByRole("button", { name: "Confirm" })).toBeNull();
	expect([game.route(), held()]).toEqual(["FeedPet", { "Cosmic truffle": 1 }]);
});
