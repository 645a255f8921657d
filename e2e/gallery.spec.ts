/*
 * Tests the widgets on their own, in the built gallery, without the game or its server. A small
 * file server runs once per worker, and its address becomes the `baseURL` from which the tests
 * open pages by query. One group measures the layout in three languages and two widths; the others
 * press, pull and switch widgets and compare what the page shows or has recorded.
 */
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { test as base, expect, type Page } from "@playwright/test";
import sirv from "sirv";

/** Each worker looks at a gallery of its own. */
const test = base.extend<object, { gallery: string }>({
	gallery: [
		// biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures' names from this pattern
		async ({}, use) => {
			const server = createServer(sirv("build/gallery", { dev: true }));
			// Port 0 lets the system pick a free port, so workers running side by side don't
			// collide.
			await new Promise<void>((done) => server.listen(0, done));
			// `use` returns only when the worker is done with the gallery, so the server closes
			// after its last test.
			await use(`http://localhost:${(server.address() as AddressInfo).port}`);
			server.close();
		},
		{ scope: "worker" },
	],
	baseURL: ({ gallery }, use) => use(gallery),
});

/** Texts that don't fit, and controls too small for a finger or without a name. */
function faultsOf(page: Page) {
	// This function runs inside the browser. It can't reach variables of the test, and only plain
	// data such as the final array comes back.
	return page.evaluate(() => {
		const faults = new Set<string>();
		// Climbs from parent to parent until one scrolls sideways and has more content than room.
		// Text beyond the window's edge is fine there, since a finger can bring it in.
		const isScrolledSideways = (element: Element): boolean => {
			const parent = element.parentElement;
			if (!parent) return false;
			const scrolls = getComputedStyle(parent).overflowX === "auto";
			return (
				(scrolls && parent.scrollWidth > parent.clientWidth) ||
				isScrolledSideways(parent)
			);
		};
		for (const text of document.querySelectorAll('[dir="auto"]')) {
			const { left, right } = text.getBoundingClientRect();
			const { overflowX } = getComputedStyle(text);
			// Text may spill over a box that shows its overflow. One pixel is allowed for
			// rounding.
			const isCut =
				overflowX !== "visible" && text.scrollWidth > text.clientWidth + 1;
			// In a window 360 wide a right edge at 361 still passes, and one at 362 doesn't.
			const isOutside = left < -1 || right > innerWidth + 1;
			if (isCut || (isOutside && !isScrolledSideways(text))) {
				faults.add(`cut off: ${text.textContent}`);
			}
		}
		const controls = "[role=button], [role=radio], [role=tab], textarea";
		for (const control of document.querySelectorAll(controls)) {
			const name = control.ariaLabel || control.textContent?.trim();
			if (!name) faults.add(`nameless: ${control.outerHTML.slice(0, 200)}`);
			// Small drawings carry a larger sheet that takes the touch.
			const sizes = [control, ...control.children].map((element) =>
				element instanceof HTMLElement
					? Math.min(element.offsetWidth, element.offsetHeight)
					: 0,
			);
			// Each size is the shorter side, and the largest of them counts: a control of 30 by 30
			// with a child of 48 by 48 gives 48 and passes, while one of 200 by 40 without
			// children fails.
			if (Math.max(...sizes) < 44) faults.add(`too small: ${name}`);
		}
		return [...faults];
	});
}

for (const language of ["en", "de", "ja"]) {
	test(`every widget fits and can be touched (${language})`, async ({
		page,
	}) => {
		for (const name of ["buttons", "text", "forms", "lists"]) {
			await page.goto(`/?page=${name}&language=${language}`);
			// An empty page would have no faults, so something must be drawn before measuring.
			await expect(page.getByRole("region").first()).toBeVisible();
			for (const width of [360, 800]) {
				await page.setViewportSize({ width, height: 2400 });
				const message = `${name} at ${width}`;
				// Polls because the layout may need a moment to follow the new width.
				await expect.poll(() => faultsOf(page), { message }).toEqual([]);
			}
		}
	});
}

test("each button gives the vibration of its kind", async ({ page }) => {
	await page.goto("/?page=buttons");
	const kinds = [
		["MyButton", "Save the day", ["medium"]],
		["ActionButton", "Additive", ["light"]],
		["DoneButton", "Continue", []],
		["PageWrapper", "Close", ["medium"]],
	] as const;
	for (const [kind, name, felt] of kinds) {
		const shelf = page.getByRole("region", { name: kind });
		await shelf.getByRole("button", { name }).first().click();
		const recorded = await page.evaluate(() => {
			const { plovanRecordings } = globalThis as unknown as {
				plovanRecordings: Record<string, string[]>;
			};
			// `splice(0)` empties the record, so the next button starts from nothing. That is how
			// an empty list proves that a button gave no vibration.
			return plovanRecordings.haptics?.splice(0) ?? [];
		});
		expect(recorded, kind).toEqual(felt);
	}
});

test("pages turn by pulling, and a tap beside a card closes it", async ({
	page,
}) => {
	await page.goto("/?page=lists");
	const swiper = page.getByRole("region", { name: "Swiper" });
	await expect(swiper).toContainText("Page 2 is in view");
	// The mouse works in window coordinates, so the swiper must be in view before its box is
	// measured.
	await swiper.scrollIntoViewIfNeeded();
	const box = await swiper.getByText("#EF7B77").boundingBox();
	if (!box) throw new Error("The second page isn't there");
	await page.mouse.move(300, box.y + 60);
	await page.mouse.down();
	await page.mouse.move(40, box.y + 60, { steps: 8 });
	await page.mouse.up();
	await expect(swiper).toContainText("Page 3 is in view");

	await page.goto("/?page=modals");
	await page.getByRole("button", { name: "Information" }).click();
	const explanation = page.getByText("How well a pet knows what it feels.");
	await expect(explanation).toBeVisible();
	await explanation.click();
	await expect(explanation).toBeHidden();
});

test("a creature that grows is drawn as what it is now", async ({ page }) => {
	await page.goto("/?page=creatures");
	const shape = () =>
		page
			.locator('svg[viewBox="-25 -25 250 250"] path')
			.first()
			.getAttribute("d");
	const choose = (name: string) =>
		page.getByRole("radio", { name, exact: true }).first().click();
	await choose("2");
	const grown = await shape();
	await choose("3");
	const still = await shape();
	await choose("moving");
	await expect.poll(shape).not.toBe(still);
	await choose("still");
	// Going back to 2 must give the very first path again, with nothing left over from 3 or from
	// the movement.
	await choose("2");
	expect(await shape()).toBe(grown);
	await choose("moving");
	await expect.poll(shape).not.toBe(grown);
});
