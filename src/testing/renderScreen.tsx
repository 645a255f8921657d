/** Runs the whole game in the unit runner, on a clock that the test moves. See docs/testing.md. */
import {
	act,
	type ByRoleMatcher,
	cleanup,
	fireEvent,
	render,
	screen,
	within,
} from "@testing-library/react";
import { expect, onTestFinished, vi } from "vitest";
import { App } from "#/app/App";
import { useSyncHold } from "#/game/sync/hold";
import { setPlovanLanguage } from "#/i18n";
import { answerAlert, frontAlert } from "#/platform/alertQueue";
import { forgetRecordings, recordingsOf } from "#/platform/recordings";
import {
	navigationRef,
	type RouteName,
	type RouteParams,
} from "#/ui/navigation/navigation";
import { setUpWorld, type TestWorld } from "../../tools/worlds";
import { finishCssAnimations, frames } from "./browser";
import { fillStores } from "./stores";

export { screen, within } from "@testing-library/react";
export { readyMadePet, visitor, weekPets } from "../../tools/worlds";

type Name = string | RegExp;

const FRAME_MS = 16;
/** A longer wait is drawn in longer frames, so that an hour costs no more than a second. */
const MOST_FRAMES = 60;

const PRESSABLE = ["button", "radio", "checkbox", "switch", "tab", "link"];

/** Lets everything happen that needs no time: promises, code that loads, layout, effects. */
async function settle() {
	for (let round = 0; round < 3; round++) {
		await act(async () => {
			await vi.dynamicImportSettled();
			await vi.advanceTimersByTimeAsync(1);
			finishCssAnimations();
		});
	}
}

async function perform(action: () => void) {
	// Not awaited: what the action starts may wait for an answer or for the clock.
	await act(async () => void action());
	await settle();
}

const openAlert = () =>
	document.querySelector<HTMLElement>('[aria-labelledby="alert-title"]');

function controlNamed(name: Name, role?: ByRoleMatcher): HTMLElement {
	// An alert takes every touch.
	const page = within(openAlert() ?? document.body);
	const found =
		role ??
		PRESSABLE.find((it) => page.queryAllByRole(it, { name }).length > 0);
	return page.getByRole(found ?? "button", { name });
}

const game = {
	/** Presses the one control of that name on the screen in front, or answers the alert. */
	async press(target: Name | Element, role?: ByRoleMatcher) {
		const control =
			target instanceof Element ? target : controlNamed(target, role);
		await perform(() => fireEvent.click(control));
	},

	/** Two presses before anything is drawn again. */
	async pressTwice(target: Name | Element, role?: ByRoleMatcher) {
		const control =
			target instanceof Element ? target : controlNamed(target, role);
		await perform(() => {
			fireEvent.click(control);
			fireEvent.click(control);
		});
	},

	/** Replaces the text of the field with that label or placeholder, or of the only field. */
	async type(text: string, field?: Name) {
		const input =
			(field && screen.queryByPlaceholderText(field)) ||
			screen.getByRole("textbox", { name: field });
		await perform(() => fireEvent.change(input, { target: { value: text } }));
	},

	/** The system's back. */
	back: () => perform(() => fireEvent.keyUp(document.body, { key: "Escape" })),

	goTo: <Route extends RouteName>(route: Route, params?: RouteParams[Route]) =>
		perform(() =>
			navigationRef.dispatch({
				type: "NAVIGATE",
				payload: { name: route, params },
			}),
		),

	/** For a change from outside, as a sync makes it. */
	act: perform,

	/** The app ends without notice, and starts anew on what lies on the device. */
	async restart() {
		cleanup();
		await fillStores({ ...localStorage });
		await perform(() => render(<App />));
	},

	/** Lets time pass. Without it no timer fires and nothing moves. */
	async wait(ms: number) {
		frames.ms = Math.max(FRAME_MS, Math.ceil(ms / MOST_FRAMES));
		// Frame by frame: what a timer starts may start a timer once it is drawn.
		for (let left = ms; left > 0; left -= frames.ms) {
			await act(() => vi.advanceTimersByTimeAsync(Math.min(left, frames.ms)));
		}
		frames.ms = FRAME_MS;
		await settle();
	},

	/** The name of the route in front. */
	route: () => game.stack().at(-1),
	params: () => navigationRef.getRootState()?.routes.at(-1)?.params,
	/** The names of the open routes, the first screen first. */
	stack: (): string[] =>
		navigationRef.getRootState()?.routes.map(({ name }) => name) ?? [],

	/** All that the alert in front says, its buttons too. */
	alert: () => openAlert()?.textContent,

	/** What a port has recorded: "haptics", "notifications", "sounds" … */
	recorded: recordingsOf,

	/** The messages of the reported errors. Those that a test doesn't take fail it. */
	takeErrors: (): string[] =>
		(recordingsOf("crashReports") as { message: string }[])
			.splice(0)
			.map(({ message }) => message),
};

export type ScreenGame = typeof game;

/** Gives the ports these answers, and returns the way back to their own. */
function giveAnswers(answers: Record<string, object>) {
	const { plovanAnswers: all } = globalThis as unknown as {
		plovanAnswers: Record<string, object>;
	};
	const usual = structuredClone(all);
	const give = (given: Record<string, object>) => {
		for (const [facility, values] of Object.entries(given)) {
			all[facility] = Object.assign(all[facility] ?? {}, values);
		}
	};
	give(answers);
	return () => give(usual);
}

/** Starts the game in a world, on the screen where it opens by itself. */
export async function renderGame(world: TestWorld = "week") {
	const { documents, now, answers, language } = setUpWorld(world);
	vi.useFakeTimers({
		now: now ?? Date.now(),
		toFake: [
			"Date",
			"performance",
			"setTimeout",
			"clearTimeout",
			"setInterval",
			"clearInterval",
		],
	});
	if (!vi.isMockFunction(fetch)) {
		vi.stubGlobal(
			"fetch",
			vi.fn().mockRejectedValue(new TypeError("Failed to fetch")),
		);
	}
	const takeAnswersBack = giveAnswers(answers);
	onTestFinished(async () => {
		cleanup();
		for (let alert = frontAlert(); alert; alert = frontAlert()) {
			answerAlert(alert.id, alert.options.onDismiss);
		}
		// The animation library would wait in the next test for a frame of this one.
		await vi.runOnlyPendingTimersAsync();
		vi.useRealTimers();
		vi.unstubAllGlobals();
		takeAnswersBack();
		expect(game.takeErrors(), "errors that the game reported").toEqual([]);
	});

	forgetRecordings();
	useSyncHold.setState(useSyncHold.getInitialState());
	await fillStores(documents);
	await setPlovanLanguage(language ?? "system");
	await perform(() => render(<App />));
	return game;
}

/** Starts the game in a world and opens a route over its first screen. */
export async function renderScreen<Route extends RouteName>(
	route: Route,
	...[params, world]: undefined extends RouteParams[Route]
		? [params?: RouteParams[Route], world?: TestWorld]
		: [params: RouteParams[Route], world?: TestWorld]
) {
	await renderGame(world);
	await game.goTo(route, params);
	return game;
}
