import { SkillId } from "../src/data/skillIds";
import { weekPets } from "../tools/worlds";
import { expect, test } from "./fixtures";

test("a card is unlocked, upgraded, made golden and put into the moveset, where it outlasts a restart", async ({
	game,
	page,
}) => {
	const { SkevStrike, SkevPulse } = SkillId;
	const momo = {
		...weekPets.starter,
		skillPoints: 160,
		moves: [{ skillId: SkevStrike }],
		skillUnlockMap: { [SkevStrike]: {} },
	};
	await game.open({ main2: { zg: 200 }, pets0: { pets: [momo] } });
	await game.goTo("PetMoveList", { petId: momo.id });
	await game.press("Skev Pulse, Locked");

	// No second tap pays for the next step, or closes the card.
	for (const name of ["5 skill points", "Upgrade", "50 skill points"]) {
		await game.control(name).dblclick({ delay: 30 });
	}
	await game.press("Make golden");
	await game.press("Or 200 gems");
	await game.press("Unlock");
	const played = () =>
		page
			.locator("video")
			.evaluate((video: HTMLVideoElement) => video.currentTime);
	await expect.poll(played).toBeGreaterThan(0);

	await game.press("Add move");
	await expect(game.control("Skev Pulse, Selected")).toBeVisible();
	await expect.poll(played).toBeGreaterThan(0);
	await game.reload();
	expect((await game.stored("main2")).zg).toBe(0);
	expect((await game.stored("pets0")).pets).toMatchObject([
		{
			skillPoints: 105,
			moves: [{ skillId: SkevStrike }, { skillId: SkevPulse }],
			skillUnlockMap: { [SkevPulse]: { upgraded: true, golden: true } },
		},
	]);
});
