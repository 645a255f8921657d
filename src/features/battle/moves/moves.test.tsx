/*
 * Plays through the move screens as a player would: buying card steps, filling the moveset,
 * browsing the pool and raising talents. Each test builds a world of store contents, renders a
 * screen on it, presses buttons by their text and then reads the stores back. The helpers at the
 * top read the stores anew at each call, so an assertion sees the state after the last press.
 * Several tests change the pet in the store halfway, as a sync would.
 */
import { fireEvent, within } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import type { Pet } from "#/data/pet";
import { SkillId } from "#/data/skillIds";
import { skillMap, skills } from "#/game/battle/skills/registry";
import { readOwnedPet } from "#/game/pets/petRecords";
import { trackEvent } from "#/platform/analytics";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import {
	renderScreen,
	screen,
	visitor,
	weekPets,
} from "#/testing/renderScreen";
import { takeCardStep } from "./buyCard";
import { listedMoves, moveGridColumns } from "./movePool";

// With spy the real functions still run while their calls are recorded, which lets a test read
// what was tracked.
vi.mock("#/platform/analytics", { spy: true });

const { Poke, Jitters, SkevStrike, SkevPulse, Germinate } = SkillId;
const petId = weekPets.starter.id;
const momo = () => readOwnedPet(petId) as Pet;
const moveset = () => momo().moves?.map(({ skillId }) => skillId);
const gems = () => useMainStore.getState().zg;
const button = (name: string) => screen.queryByRole("button", { name });

/**
 * Builds a pet's moves together with the cards that unlock them. The second list is unlocked but
 * stays out of the moveset; an id in both lists yields one card.
 */
const knowing = (inMoveset: SkillId[], others: SkillId[] = []) => ({
	moves: inMoveset.map((skillId) => ({ skillId })),
	skillUnlockMap: Object.fromEntries(
		[...inMoveset, ...others].map((id) => [id, {}]),
	),
});

/**
 * The spread of pet comes last, so a test that passes its own knowing(...) replaces the default
 * moveset of Skev Strike and its cards.
 */
const world = (pet: Partial<Pet>, main2 = {}) => ({
	main2,
	pets0: { pets: [{ ...weekPets.starter, ...knowing([SkevStrike]), ...pet }] },
});

const openCard = (skillId: SkillId, pet: Partial<Pet>, zg = 0) =>
	renderScreen("MoveCardModal", { petId, skillId }, world(pet, { zg }));

test("a card climbs from locked to golden, and each step is paid once", async () => {
	const game = await openCard(Germinate, { skillPoints: 70 }, 250);
	const card = () => momo().skillUnlockMap?.[Germinate];
	// The second press must not pay again: 70 - 20 leaves 50, where a double purchase would leave
	// 30.
	await game.pressTwice("20 skill points");
	expect([card(), momo().skillPoints]).toEqual([{}, 50]);

	await game.press("Upgrade");
	expect(screen.getByTestId("upgraded-mark")).toBeTruthy();
	// Cancel leads back without buying, so the preview of the upgraded card has to go as well.
	await game.press("Cancel");
	expect(screen.queryByTestId("upgraded-mark")).toBeNull();
	await game.press("Upgrade");
	await game.pressTwice("50 skill points");
	expect([card(), momo().skillPoints]).toEqual([{ upgraded: true }, 0]);

	await game.press("Make golden");
	// Gems are asked about first, so nothing is spent until Unlock is pressed: 250 - 200 leaves
	// 50.
	await game.pressTwice("Or 200 gems");
	await game.press("Unlock");
	expect([card(), momo().skillPoints, gems()]).toEqual([
		{ upgraded: true, golden: true },
		0,
		50,
	]);
	// Passes when there is neither an alert nor a button for a further step; whichever exists
	// would remain in the array and show up in the failure.
	expect([game.alert(), button("Make golden")].filter(Boolean)).toEqual([]);

	const of = { species: "Anxious", skill: "Germinate" };
	expect(
		vi
			.mocked(trackEvent)
			.mock.calls.filter(([event]) => event.endsWith("Card")),
	).toEqual([
		["UnlockCard", { ...of, pointsSpent: 20, zg: 0 }],
		["UpgradeCard", { ...of, pointsSpent: 50, zg: 0 }],
		["GoldenCard", { ...of, pointsSpent: 0, zg: 200 }],
	]);

	// A double press adds the move once and closes one screen, not two.
	await game.pressTwice("Add move");
	expect([moveset(), game.stack()]).toEqual([
		[SkevStrike, Germinate],
		["Plovan"],
	]);
});

test("one point or one gem too few buys nothing", async () => {
	const game = await openCard(Germinate, { skillPoints: 19 }, 39);
	await game.press("20 skill points");
	expect(game.alert()).toContain("Momo does not have enough skill points.");
	await game.press("OK");
	await game.press("Or 40 gems");
	expect(game.alert()).toContain("Not enough zolt gems.");
	// Called directly, without the menu in front of it, the purchase itself must also refuse 20
	// points from a pet that has 19.
	expect(takeCardStep("unlock", petId, Germinate, 20)).toBe(false);
	expect([momo().skillUnlockMap, momo().skillPoints, gems()]).toEqual([
		{ [SkevStrike]: {} },
		19,
		39,
	]);
});

test("a card that a sync upgraded during the question is neither paid for nor set back", async () => {
	const game = await openCard(Germinate, {}, 40);
	// This opens the question and leaves it unanswered, so the card can change before Unlock is
	// pressed.
	await game.press("Or 40 gems");
	const skillUnlockMap = { [Germinate]: { upgraded: true } };
	await game.act(() =>
		usePetStore.getState().updatePet(petId, { skillUnlockMap }),
	);
	await game.press("Unlock");
	// The 40 gems are still there and upgraded is still true: a late unlock would have written a
	// plain card over it.
	expect([momo().skillUnlockMap, gems()]).toEqual([skillUnlockMap, 40]);
});

test("a card without an upgrade turns golden at once, and is marked from 100 points on", async () => {
	const { id } = skills.find((skill) => !skill.upgradeable) ?? skillMap[Poke];
	// Golden costs 100 points here, so 99 leaves the card unmarked and one more point marks it.
	const game = await openCard(id, { ...knowing([id]), skillPoints: 99 });
	expect(screen.queryByTestId("affordable")).toBeNull();
	await game.act(() =>
		usePetStore.getState().updatePet(petId, { skillPoints: 100 }),
	);
	expect(screen.getByTestId("affordable")).toBeTruthy();
	await game.press("Make golden");
	await game.press("100 skill points");
	expect(momo().skillUnlockMap).toEqual({ [id]: { golden: true } });
});

// The columns are a title, the moveset, the card that is opened, hideRemove and the texts
// expected. Poke is unlocked in each row, so the rows differ by what is in the moveset. Id 999
// stands for a skill this build doesn't know, and its card must still render.
test.each([
	["one of two", [Poke, Jitters], Poke, false, ["Remove"]],
	["the only move", [Poke], Poke, false, []],
	["the team picker's", [Poke, Jitters], Poke, true, []],
	[
		"a fifth",
		[Jitters, SkevStrike, SkevPulse, Germinate],
		Poke,
		true,
		["Add move", "Moves full"],
	],
	["a newer version's", [Poke, 999], 999, false, []],
])(
	"what the card of %s offers",
	async (_, moves, skillId, hideRemove, offered) => {
		await renderScreen(
			"MoveCardModal",
			{ petId, skillId, hideRemove },
			world(knowing(moves, [Poke])),
		);
		// The filter keeps the order of its own array, so the expected lists have to name their
		// texts in that order.
		expect(
			["Remove", "Add move", "Moves full"].filter((text) =>
				screen.queryByText(text),
			),
		).toEqual(offered);
	},
);

test("long presses add and remove moves, but no locked one and never the last", async () => {
	const game = await renderScreen(
		"PetMoveList",
		{ petId },
		world(knowing([SkevStrike], [Poke, Jitters, SkevPulse, Germinate])),
	);
	// Fires down and up by hand with a wait of 700 between them, because an ordinary press would
	// be too short to count as a long one. Returns the moveset as it is afterwards.
	async function hold(control: HTMLElement | null) {
		await game.act(() => fireEvent.mouseDown(control as HTMLElement));
		await game.wait(700);
		await game.act(() => fireEvent.mouseUp(control as HTMLElement));
		return moveset();
	}
	const thumbnail = (name: string) =>
		within(screen.getByTestId("moveset")).getByRole("button", { name });

	// The only move is held in the pool and then as a thumbnail; both ways must refuse to remove
	// it.
	expect(await hold(button("Skev Strike, Selected"))).toEqual([SkevStrike]);
	expect(await hold(thumbnail("Skev Strike"))).toEqual([SkevStrike]);
	expect(await hold(button("Girlboss, Locked"))).toEqual([SkevStrike]);
	for (const name of ["Poke", "Jitters", "Skev Pulse"])
		await hold(button(name));
	expect(moveset()).toEqual([SkevStrike, Poke, Jitters, SkevPulse]);
	// The moveset is full at four, so Germinate goes in at the front and Skev Pulse, the fourth,
	// drops out.
	expect(await hold(button("Germinate"))).toEqual([
		Germinate,
		SkevStrike,
		Poke,
		Jitters,
	]);
	// Removing a move from the middle keeps the others in their order.
	expect(await hold(button("Poke, Selected"))).toEqual([
		Germinate,
		SkevStrike,
		Jitters,
	]);
	expect(await hold(thumbnail("Germinate"))).toEqual([SkevStrike, Jitters]);
});

test("the pool lists unlocked moves first, by tier, and takes in another move once it is unlocked", () => {
	const pet = {
		...weekPets.starter,
		...knowing([SkevStrike, Germinate, Poke]),
	};
	const pool = listedMoves(pet, false).map(({ id }) => id);
	// The cards were given as Skev Strike, Germinate, Poke, so this order can only come from the
	// sort.
	expect(pool.slice(0, 3)).toEqual([Poke, Germinate, SkevStrike]);
	// Both sides are sorted because only the membership of the locked tail matters here, not its
	// order.
	expect(pool.slice(-3).sort()).toEqual(
		[SkevPulse, SkillId.Gatekeep, SkillId.Girlboss].sort(),
	);

	const others = listedMoves({ ...pet, skillUnlockMap: {} }, true);
	const own = listedMoves({ ...pet, skillUnlockMap: {} }, false);
	expect(others.length).toBeGreaterThan(0);
	// Collects the offenders: moves that are also in the pet's own pool, or that belong to another
	// element.
	expect(
		others.filter(
			(skill) =>
				own.includes(skill) || skill.element !== skillMap[Poke].element,
		),
	).toEqual([]);
	// Once unlocked, the first of the other moves is the pet's only unlocked one, so it must head
	// the pool.
	const learnt = others.map(({ id }) => id).slice(0, 1);
	expect(listedMoves({ ...pet, ...knowing(learnt) }, false)[0]).toBe(others[0]);
	expect([389, 390, 1200].map(moveGridColumns)).toEqual([2, 3, 8]);
});

test("other moves show after a yes, and list and card close when a sync takes the pet", async () => {
	const game = await renderScreen("PetMoveList", { petId }, world({}));
	await game.press("OTHER MOVES");
	await game.press("No");
	await game.press("OTHER MOVES");
	await game.press("Yes");
	expect(button("Skev Strike, Selected")).toBeNull();
	await game.press("MOVE POOL");
	await game.press("Skev Strike, Selected");
	expect(game.route()).toBe("MoveCardModal");
	// The card lies over the list at this moment. A covered screen doesn't leave by itself in
	// useRoutePet, so the list goes back only after the card has, and the wait gives both time to
	// close.
	await game.act(() => usePetStore.getState().removePet(petId));
	await game.wait(1000);
	expect(game.stack()).toEqual(["Plovan"]);
});

test("a talent is paid in the currency of its offer, one rank at a time", async () => {
	const game = await renderScreen(
		"Talents",
		{ petId },
		world({ ...knowing([Poke]), skillPoints: 100 }, { bm: 60 }),
	);
	await game.press("Poke");
	// Pressed twice but charged once: 60 - 50 leaves 10 Battle Matter, and the 100 skill points
	// stay untouched.
	await game.pressTwice(
		"Upgrade Poke for 50 Battle Matter? You have 60 Battle Matter.",
	);
	expect(game.alert()).toContain("Poke is currently Rank 1.");
	await game.press("Yes");
	expect([
		game.route(),
		useMainStore.getState().bm,
		momo().skillPoints,
	]).toEqual(["Talents", 10, 100]);

	await game.press("Poke");
	// The next rank costs 100 Battle Matter and 10 are left, so that offer is disabled while the
	// one in points still works.
	expect(
		screen.getByRole("button", { name: /100 Battle Matter/ }).ariaDisabled,
	).toBe("true");
	await game.press(
		"Upgrade Poke for 100 Training Points? You have 100 Training Points.",
	);
	await game.press("Yes");
	expect([momo().skillUnlockMap, momo().skillPoints]).toEqual([
		{ [Poke]: { golden: true, upgraded: true } },
		0,
	]);
});

test("a visiting buddy that goes exploring keeps the move that it has learned since it came", async () => {
	// The visitor and the stored pet start out with the same two moves. Germinate is added while
	// the buddy is visiting, and sending it off to explore must not bring the two-move list back.
	const known = knowing([SkevPulse, SkevStrike], [Germinate]);
	const game = await renderScreen(
		"MoveCardModal",
		{ petId, skillId: Germinate },
		{
			...world(known),
			active0: { pets: [visitor({ ...weekPets.starter, ...known })] },
		},
	);
	await game.press("Add move");
	await game.goTo("AvatarMenu");
	await game.press(/Explore/);
	expect(moveset()).toEqual([SkevPulse, SkevStrike, Germinate]);
});
