import { weekPets } from "../tools/worlds";
import { expect, test } from "./fixtures";

test("a preference outlasts a restart, a report arrives, and a meme is a picture", async ({
	game,
	page,
}) => {
	await game.open("week");
	await game.goTo("Settings");
	await game.press("View custom preferences");
	await game.press("Pet height and weight visible");
	await game.back();
	await game.press("Support and repair");
	await game.press("Send my ID to support");
	await expect(game.alert).toContainText("Sent");
	await game.reload();

	await game.goTo("ViewPet", { petId: weekPets.starter.id, filter: {} });
	await expect(page.getByText(/^birthday$/i).first()).toBeVisible();
	await expect(page.getByText(/^height$/i)).toHaveCount(0);
	await game.back();

	await game.goTo("Meme", { petId: weekPets.starter.id });
	await game.type("me, on my way to drink one glass of water");
	await game.press("Share");
	await expect
		.poll(() => game.recorded("shares"))
		.toEqual([expect.stringMatching(/^data:image\/jpeg;base64,.{10000}/)]);
});
