/** Plays the game in a browser, for the journeys and for `npm run look`. See docs/testing.md. */
import type { Locator, Page } from "@playwright/test";
import { startServer } from "../server/server";
import type { RouteName, RouteParams } from "../src/ui/navigation/navigation";
import { WEB_BUILD } from "../tools/build";
import {
	pageWith,
	type Stores,
	setUpWorld,
	type TestWorld,
} from "../tools/worlds";

/** What the game shares with browser tests. */
declare const plovan: {
	navigation: {
		isReady(): boolean;
		navigate(name: string, params?: unknown): void;
		getRootState(): { routes: { name: string; params?: object }[] };
	};
	loadRoutes(only?: string): Promise<RouteName[]>;
};
declare const plovanRecordings: Record<string, unknown[] | undefined>;

type Name = string | RegExp;
type Role = Parameters<Page["getByRole"]>[0];

export const PHONE = {
	viewport: { width: 390, height: 844 },
	hasTouch: true,
	locale: "en-US",
};

export const CHROMIUM_ARGS = [
	"--disable-background-networking",
	"--disable-component-update",
];

const PRESSABLE: Role[] = [
	"button",
	"radio",
	"checkbox",
	"switch",
	"tab",
	"link",
];

/** Longer than any entrance: what still moves then never stops. */
const COMES_TO_REST_MS = 1500;

/** A fresh server on free ports, which also serves the game. */
export async function startTestServer() {
	const server = await startServer({ gameFolder: WEB_BUILD });
	return {
		...server,
		/** Gives the server an order: a clock that fails, a lost answer … */
		order: (path: string, body: unknown = {}): Promise<unknown> =>
			fetch(server.controlAddress + path, {
				method: "POST",
				body: JSON.stringify(body),
			}).then((response) => response.json()),
	};
}

export type TestServer = Awaited<ReturnType<typeof startTestServer>>;

export class Game {
	private errors: string[] = [];
	/** The system's alert, while one is open. */
	readonly alert: Locator;

	constructor(
		readonly page: Page,
		readonly server: TestServer,
	) {
		this.alert = page.locator('[aria-labelledby="alert-title"]');
		page.on("pageerror", (error) =>
			this.errors.push(error.stack ?? error.message),
		);
		page.on("console", (line) => {
			const text = line.text();
			// React logs what an error page stands for. A request may fail: the game plays offline.
			const isError =
				line.type() === "error" && !text.startsWith("Failed to load resource");
			if (isError || text.startsWith("Reported:")) this.errors.push(text);
		});
	}

	/** Page errors, reported crashes and error pages so far. Those that a test doesn't take fail it. */
	takeErrors(): string[] {
		return this.errors.splice(0);
	}

	/** Starts the game in a world, and waits for its first screen. */
	async open(world: TestWorld = "week") {
		await this.launch(world);
		await this.firstScreen();
	}

	/** Starts the game and waits for nothing. */
	async launch(world: TestWorld = "week") {
		const { page, server } = this;
		const { documents, now, answers } = setUpWorld(world);
		if (now) {
			await page.clock.install({ time: now });
			await server.order("/clock", { offsetMs: now.getTime() - Date.now() });
		}
		await page.addInitScript(
			`globalThis.plovanAnswers = ${JSON.stringify(answers)}`,
		);
		const entrance = `${server.address}/world.html`;
		await page.route(
			entrance,
			(route) =>
				route.fulfill({ contentType: "text/html", body: pageWith(documents) }),
			{ times: 1 },
		);
		await page.goto(entrance, { waitUntil: "commit" });
		await page.waitForURL(`${server.address}/`);
	}

	/** Closes the game and starts it again with what it has stored. */
	async reload() {
		await this.page.reload();
		await this.firstScreen();
	}

	private async firstScreen() {
		await this.page.waitForFunction("globalThis.plovan?.navigation.isReady()");
	}

	/** Opens a route over the screen in front, and waits until it is drawn. */
	async goTo<Route extends RouteName>(
		route: Route,
		params?: RouteParams[Route],
	) {
		await this.page.evaluate(
			async ({ name, given }) => {
				// If its code can't be fetched, the screen tells.
				await plovan.loadRoutes(name).catch(() => {});
				plovan.navigation.navigate(name, given);
				await new Promise(requestAnimationFrame);
			},
			{ name: route as string, given: params as unknown },
		);
	}

	/** The control of exactly that name on the screen in front. */
	control(name: Name, role?: Role): Locator {
		return (role ? [role] : PRESSABLE)
			.map((it) => this.page.getByRole(it, { name, exact: true }))
			.reduce((all, one) => all.or(one));
	}

	/** Presses a control as soon as a finger could. One that never holds still gets the Enter key. */
	async press(name: Name, role?: Role) {
		let control = this.control(name, role);
		await control.first().waitFor();
		// An alert takes every touch.
		if (await this.alert.isVisible()) {
			control = this.alert.getByRole("button", { name, exact: true });
		}
		const keepsMoving = await control
			.click({ trial: true, timeout: COMES_TO_REST_MS })
			.then(
				() => false,
				({ message }: Error) => message.includes("not stable"),
			);
		await (keepsMoving ? control.press("Enter") : control.click());
	}

	/** Opens the world's menu. Nothing in it answers while it flies out. */
	async openMenu() {
		await this.press("Menu");
		await this.page.waitForTimeout(300);
	}

	/** Replaces the text of the field with that label or placeholder, or of the only field. */
	type(text: string, field?: Name) {
		return this.page.getByRole("textbox", { name: field }).fill(text);
	}

	/** The system's back. */
	back() {
		return this.page.keyboard.press("Escape");
	}

	/** Puts a finger on a control, moves it by each offset, and the system takes it away, as for a call. */
	async dragUntilInterrupted(name: Name, ...offsets: [number, number][]) {
		const box = await this.control(name).boundingBox();
		if (!box) throw new Error(`${name} isn't drawn.`);
		const at = (right: number, down: number) => [
			{ x: box.x + box.width / 2 + right, y: box.y + box.height / 2 + down },
		];
		const device = await this.page.context().newCDPSession(this.page);
		const touch = "Input.dispatchTouchEvent";
		await device.send(touch, { type: "touchStart", touchPoints: at(0, 0) });
		for (const offset of offsets) {
			await this.page.waitForTimeout(300);
			await device.send(touch, {
				type: "touchMove",
				touchPoints: at(...offset),
			});
		}
		await device.send(touch, { type: "touchCancel", touchPoints: [] });
	}

	/** The player puts the phone away and takes it up again. */
	leaveAndReturn() {
		return this.page.evaluate(() => {
			for (const value of ["hidden", "visible"]) {
				Object.defineProperty(document, "visibilityState", {
					configurable: true,
					value,
				});
				document.dispatchEvent(new Event("visibilitychange"));
			}
		});
	}

	// These are functions of their own, so that `expect.poll(game.route)` works.

	/** The names of the open routes, the first screen first. */
	stack = (): Promise<string[]> =>
		this.page.evaluate(() =>
			plovan.navigation.isReady()
				? plovan.navigation.getRootState().routes.map(({ name }) => name)
				: [],
		);

	/** The name of the route in front. */
	route = async () => (await this.stack()).at(-1);

	params = () =>
		this.page.evaluate(
			() => plovan.navigation.getRootState().routes.at(-1)?.params,
		);

	loadRoutes() {
		return this.page.evaluate(() => plovan.loadRoutes());
	}

	/** A store's fields as they lie on the device. */
	stored<Name extends keyof Stores>(name: Name): Promise<Stores[Name]> {
		return this.page.evaluate(
			(key) => JSON.parse(localStorage.getItem(key) ?? "{}").state,
			name as string,
		);
	}

	/** What a port has recorded since the last start: "haptics", "notifications" … */
	recorded(facility: string) {
		return this.page.evaluate((name) => plovanRecordings[name] ?? [], facility);
	}
}
