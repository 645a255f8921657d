/** Presses its way into the screens, for `npm run fit`. */
import type { Game } from "../e2e/game";
import { settle } from "./hurry";

/** So many for a route: what a long list offers after them seldom shows anything new. */
const MOST_STEPS = 40;

/** A control's line in the snapshot of what a screen reader finds. */
const CONTROL =
	/(button|radio|checkbox|switch|tab|textbox) ("(?:[^"\\]|\\.)*")(?!.*\[disabled)/g;

/**
 * Gives a function that finds what lies inside a route: sheets, questions, tabs,
 * the steps of an activity. It presses each control once in the whole game, and
 * again where the screen says something new. `see` gets the steps that led to each
 * such screen, as `npm run look` takes them.
 */
export function explorer() {
	const said = new Set<string>();
	const presses = new Map<string, number>();

	return async function explore(
		game: Game,
		open: () => Promise<void>,
		see: (steps: string[]) => Promise<void>,
	) {
		const { page } = game;
		const language = () => page.evaluate(() => document.documentElement.lang);
		let steps: string[] = [];
		let screens: string[] = [];
		let start: { depth: number; language: string } | undefined;
		for (let left = MOST_STEPS; left > 0; left -= 1) {
			if (!start) {
				await open();
				await settle(page);
				[steps, screens] = [[], []];
				const depth = (await game.stack()).length;
				start = { depth, language: await language() };
			}
			const route = await game.route();
			const dialog = page.locator("[aria-modal]:not([inert] *)").last();
			const front = (await dialog.isVisible()) ? dialog : page.locator("body");
			const screen = await front.ariaSnapshot();
			// Steps that led back to a screen led nowhere.
			const before = screens.indexOf(screen);
			if (before >= 0) steps.length = screens.length = before;
			screens.push(screen);

			const lines = screen
				.split("\n")
				.map((line) => `${route} ${line.trim().replace(/\d+/g, "")}`);
			const isNew = lines.some((line) => !said.has(line));
			for (const line of lines) said.add(line);
			if (isNew) await see(steps);

			const controls = [...screen.matchAll(CONTROL)]
				.map(([, role = "", quoted = ""]) => {
					const name: string = JSON.parse(quoted);
					const key = `${route} ${role} ${name.replace(/\d+/g, "")}`;
					return { role, name, key, times: presses.get(key) ?? 0 };
				})
				.sort((a, b) => a.times - b.times);
			const next = controls.find(({ times }) => isNew || times === 0);
			if (!next) {
				if (steps.length === 0) return;
				start = undefined;
				continue;
			}
			const { role, name, key, times } = next;
			presses.set(key, times + 1);
			const control = front
				.getByRole(role as "button", { name, exact: true })
				.last();
			const isField = role === "textbox";
			try {
				const soon = { timeout: 1000 };
				await (isField ? control.fill("Plovan", soon) : control.click(soon));
			} catch {
				// It is covered, or gone.
				continue;
			}
			steps.push(isField ? "type=Plovan" : `press=${name}`);
			await settle(page);
			const hasLeft = (await game.stack()).length < start.depth;
			if (hasLeft || (await language()) !== start.language) start = undefined;
		}
	};
}
