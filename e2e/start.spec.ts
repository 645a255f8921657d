import { expect, test } from "./fixtures";

test("the game opens", async ({ page }) => {
	await page.goto("/");
	await expect(page.getByText("Nimbrel Plovan").first()).toBeVisible();
});
