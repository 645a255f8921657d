/** What would keep somebody from reading or using a screen, as axe-core finds it. */
import type { Page } from "@playwright/test";
import type { run } from "axe-core";

declare const axe: { run: typeof run };

/** Before the game opens: from then on every page brings the checker. */
export const bringAxe = (page: Page) =>
	page.addInitScript({ path: "node_modules/axe-core/axe.min.js" });

const findFaults = (page: Page) =>
	page.evaluate(async () => {
		for (const animation of document.getAnimations()) {
			if (animation.effect?.getComputedTiming().endTime !== Infinity)
				animation.finish();
		}
		const { violations } = await axe.run(document, {
			resultTypes: ["violations"],
			runOnly: ["wcag2a", "wcag2aa", "wcag21a", "wcag21aa", "wcag22aa"],
		});
		return violations.flatMap(({ id, nodes }) =>
			nodes.map(
				({ html, failureSummary = "" }) =>
					`${id}: ${html.slice(0, 200)}\n${failureSummary}`,
			),
		);
	});

/** The faults of the screen in front. What enters is half faded for a while: only a fault that stays counts. */
export async function accessibilityFaults(page: Page): Promise<string[]> {
	let faults = await findFaults(page);
	for (let again = 0; again < 3 && faults.length > 0; again++) {
		await page.clock.fastForward(1000);
		await page.waitForTimeout(300);
		faults = await findFaults(page);
	}
	return faults;
}
