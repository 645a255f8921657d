import { beforeEach, expect, test, vi } from "vitest";
import { TrinketId } from "#/data/battleIds";
import { BgId } from "#/data/ids";
import { NamedEffectId } from "#/data/namedEffectIds";
import { BattleTutProgress } from "#/data/npcs";
import type { Pet } from "#/data/pet";
import { SkillId } from "#/data/skillIds";
import { useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { arena, fighter } from "#/testing/arena";
import { renderScreen, screen } from "#/testing/renderScreen";
import { bgMap } from "#/ui/backgrounds/StarterBackground";
import { MovingDrawing } from "#/ui/sprites/CreatureDrawing";
import type { WorldSetup } from "../../../../tools/worlds";
import type { PetBattleParams } from "./useBattle";

vi.mock("#/ui/sprites/CreatureDrawing", { spy: true });

const A_TURN = 12_000;
const harmless = [SkillId.FrostArmor];
const control = (name: string | RegExp) =>
	screen.queryByRole("button", { name });

beforeEach(() => {
	// No critical hits.
	vi.spyOn(Math, "random").mockReturnValue(0.5);
});

async function fight(
	pets: Pet[],
	oppPets: Pet[],
	{
		params: given,
		...changes
	}: WorldSetup & { params?: Partial<PetBattleParams> } = {},
) {
	const { params, world } = arena(pets, oppPets);
	const game = await renderScreen(
		"PetBattle",
		{ ...params, ...given },
		{ ...world, ...changes },
	);
	/** Until the player is asked again, or the battle is over. */
	async function watch() {
		for (let waited = 0; waited < A_TURN; waited += 500) {
			await game.wait(500);
			if (game.route() !== "PetBattle" || screen.queryByText(/^choose a/i))
				return;
		}
	}
	await watch();
	async function play(move: string, wait?: number) {
		await game.press(move);
		await game.pressTwice(`Play ${move}`);
		await (wait ? game.wait(wait) : watch());
	}
	const events = (name: string) =>
		(game.recorded("analytics") as { event?: string; properties?: object }[])
			.filter(({ event }) => event === name)
			.map(({ properties }) => properties);
	return { game, play, watch, events };
}

test("a victory hands on who fought, who began it fallen, and a skill point a move up to five", async () => {
	const { game, watch, play, events } = await fight(
		[
			fighter("Asleep", 9),
			fighter("Momo", 90, [SkillId.SkevStrike, ...harmless]),
			fighter("Pip", 90),
		],
		[fighter("First", 1, harmless), fighter("Second", 1, harmless)],
		{ params: { dmgMap: { Asleep: { hpLoss: 0, isDead: true } } } },
	);
	for (let turn = 0; turn < 5; turn++) await play("Frost Armor");
	await play("Skev Strike");
	expect(control(/^Foe Second/)).not.toBeNull();
	await game.press("SWAP");
	await game.press(/^Asleep.*Exhausted/);
	await game.pressTwice(/^Pip/);
	await watch();
	await play("Skev Strike");

	expect(game.route()).toBe("BattleVictory");
	expect(game.stack()).not.toContain("PetBattle");
	expect(game.params()).toMatchObject({
		deadIds: ["Asleep"],
		petIdsInBattle: ["Momo", "Pip"],
		petIdToShow: "Pip",
	});
	expect(game.params()).toHaveProperty("skillPointsMap", { Momo: 5, Pip: 1 });
	expect(events("BattleComplete")).toMatchObject([
		{
			won: true,
			turnCount: 8,
			firstOppPetName: "First",
			myAvgPetLevel: 63,
			myNumPetsDead: 1,
			oppNumPetsDead: 2,
		},
	]);
});

test("a fallen pet is replaced without the foe striking, and the last one's fall is a defeat", async () => {
	const { game, watch, play } = await fight(
		[fighter("Momo", 1), fighter("Pip", 1)],
		[fighter("Giant", 100)],
	);
	await play("Skev Strike");
	screen.getByText("CHOOSE A PET TO SEND OUT");
	expect([control("SWAP"), control("Skev Strike")]).toEqual([null, null]);
	await game.pressTwice(/^Pip/);
	await watch();
	expect(control(/^Pip, level 1, (\d+) of \1 HP$/)).not.toBeNull();
	await play("Skev Strike");
	expect(game.route()).toBe("BattleDefeat");
	expect(useBattleStore.getState().active).toBe(false);
});

test("a swapping move asks for its pet, and costs nothing when it is called off", async () => {
	const { game, watch, play } = await fight(
		[fighter("Momo", 20, [SkillId.DingDong]), fighter("Pip", 20)],
		[fighter("Wall", 100, harmless)],
	);
	await play("Ding Dong");
	expect([control("QUIT"), control(/^Foe Wall/)]).toEqual([null, null]);
	await game.press("Cancel");
	expect(control("Play Ding Dong")).toBeNull();
	expect(control(/^Foe Wall, level 100, (\d+) of \1 HP$/)).not.toBeNull();
	await play("Ding Dong");
	await game.press(/^Pip/);
	await watch();
	expect(control(/^Pip.*HP$/)).not.toBeNull();
	expect(control(/^Foe Wall, level 100, (\d+) of \1 HP$/)).toBeNull();
});

test("a swapping move is played at once when nobody stands on the bench", async () => {
	const { play } = await fight(
		[fighter("Momo", 20, [SkillId.DingDong])],
		[fighter("Wall", 100, harmless)],
	);
	await play("Ding Dong");
	expect(control("Cancel")).toBeNull();
	expect(control(/^Foe Wall, level 100, (\d+) of \1 HP$/)).toBeNull();
});

test("of two cards of one move the pressed one is picked up", async () => {
	const copycat = fighter("Mimic", 20, [SkillId.SkevStrike, SkillId.Copycat], {
		skillUnlockMap: { [SkillId.Copycat]: { upgraded: true } },
	});
	const { game } = await fight([copycat], [fighter("Wall", 100)]);
	const cards = () => screen.getAllByRole("button", { name: "Skev Strike" });
	for (const [card, power] of [90, 110, 90].entries()) {
		await game.press(cards()[card % 2] as Element);
		expect(cards().map((each) => each.ariaExpanded)).toEqual(
			[0, 1].map((each) => String(each === card % 2)),
		);
		screen.getByText(power);
	}
});

test("swap and quit are locked while a card is on its way; quitting ends the run", async () => {
	const { game, watch, play, events } = await fight(
		[fighter("Momo", 20), fighter("Pip", 20)],
		[fighter("Wall", 100, harmless)],
	);
	await play("Skev Strike", 50);
	await game.press("SWAP");
	await game.press("QUIT");
	expect([control("BACK"), game.alert() ?? null]).toEqual([null, null]);
	await watch();
	await game.press("QUIT");
	await game.press("Yes");
	expect(game.stack()).toEqual(["Plovan", "ChooseChallenger"]);
	expect(useBattleStore.getState().active).toBe(false);
	expect(events("QuitBattle")).toMatchObject([{ turnCount: 2, myNumPets: 2 }]);
});

test("headphones give one free swap a move", async () => {
	const { game, watch, play } = await fight(
		[fighter("Momo", 50), fighter("Pip", 50)],
		[fighter("Foe", 50)],
		{ params: { playerTrinkets: [TrinketId.headphones] } },
	);
	await game.press("SWAP");
	await game.press(/^Pip/);
	await watch();
	expect(control(/^Pip, level 50, (\d+) of \1 HP$/)).not.toBeNull();
	expect(control("SWAP")?.ariaDisabled).toBe("true");
	await play("Skev Strike");
	expect(control("SWAP")?.ariaDisabled).not.toBe("true");
});

test("ice and badges show an effect, and a turn in which nobody can move gives the cards back", async () => {
	const frozen = [
		{
			type: "named-effect",
			effectId: NamedEffectId.frozen,
			duration: 3,
		} as const,
	];
	const { game, play } = await fight(
		[fighter("Momo", 50)],
		[fighter("Foe", 50)],
		{
			params: { effects: frozen, playerEffects: frozen },
		},
	);
	expect(screen.getAllByTestId("ice")).toHaveLength(2);
	await play("Skev Strike");
	await play("Skev Strike");
	await game.press(
		screen.getAllByRole("button", { name: "Frozen 1" })[0] as Element,
	);
	expect(game.route()).toBe("AlertModal");
	screen.getByText("Stunned.");
});

test("the hits of a move show their numbers, and redraw neither a pet nor the background", async () => {
	const { game, play } = await fight(
		[fighter("Momo", 20, [SkillId.LeafVolley])],
		[fighter("Wall", 100, harmless)],
	);
	const background = vi.spyOn(bgMap, BgId.LakeLucid);
	await play("Leaf Volley", 250);
	vi.mocked(MovingDrawing).mockClear();
	const numbers = () => screen.queryAllByRole("img", { name: /^\d+$/ }).length;
	let most = 0;
	for (let step = 0; step < 100 && most < 4; step++) {
		await game.wait(50);
		most = Math.max(most, numbers());
	}
	expect(most).toBeGreaterThanOrEqual(4);
	expect(MovingDrawing).not.toHaveBeenCalled();
	expect(background).not.toHaveBeenCalled();
});

test("a battle that is left in the middle of its last turn writes nothing", async () => {
	const { game, play, events } = await fight(
		[fighter("Momo", 90)],
		[fighter("Foe", 1)],
	);
	await play("Skev Strike", 400);
	await game.back();
	await game.wait(A_TURN);
	expect(game.stack()).not.toContain("PetBattle");
	expect(useBattleStore.getState().encounters).toHaveLength(2);
	expect(events("BattleComplete")).toEqual([]);
});

test.each(["opens", "ends"])(
	"without its encounter when it %s, a battle leaves and writes nothing",
	async (when) => {
		const gone = { active: true, encounters: [] };
		const { game, play } = await fight(
			[fighter("Momo", 1)],
			[fighter("Giant", 100)],
			when === "opens" ? { battle: gone } : {},
		);
		if (when === "ends") {
			await game.act(() => useBattleStore.setState(gone));
			await play("Skev Strike");
		}
		expect(game.stack()).toEqual(["Plovan", "ChooseChallenger"]);
		expect(useBattleStore.getState().active).toBe(true);
	},
);

test("the tutorial offers a hint and no way out; old Android's banner can be hidden", async () => {
	const { game } = await fight([fighter("Momo", 5)], [fighter("Foe", 5)], {
		general2: { battleTutProgress: BattleTutProgress.start },
		answers: { device: { isAndroid9OrLower: true } },
	});
	screen.getByText("Use your moves to lower the foe's stamina.");
	expect([control("SWAP"), control("QUIT")]).toEqual([null, null]);
	await game.press("Animations are disabled");
	await game.press("Hide alert");
	expect(control("Animations are disabled")).toBeNull();
	expect(useGeneralStore.getState().hideAnimationsDisabledBanner).toBe(true);
});
