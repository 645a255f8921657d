/*
 * Drives the settings screens by pressing what a player would press, then checks alerts, rows,
 * routes and the stores behind them. Build flags sit in one hoisted object that the mocks read
 * through getters, so a test can pose as a sandbox or iOS build before it renders. Answers for the
 * store, live updates and capture go in as render options, while failures of storage, restart and
 * network come from spies or a stubbed fetch. The flags and spies are put back after each test.
 */
import { afterEach, expect, test, vi } from "vitest";
import { TutProgress } from "#/data/ids";
import { SpeciesId } from "#/data/species";
import { createStarterPet, repairStarter } from "#/game/pets/starter";
import { keyValue } from "#/platform/keyValue";
import * as updates from "#/platform/updates";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import {
	renderGame,
	renderScreen,
	screen,
	weekPets,
} from "#/testing/renderScreen";

/**
 * Vitest lifts vi.mock above the imports, so the object its factories use must be lifted too; an
 * ordinary const would still be uninitialised if a module read a flag while loading.
 */
const build = vi.hoisted(() => ({ isSandbox: false, isAndroid: true }));
vi.mock("#/platform/build", async (original) => ({
	...(await original()),
	// A getter is evaluated on each read, so a flag changed inside a test takes effect without
	// loading the modules again.
	get __prod__() {
		return !build.isSandbox;
	},
	get isAndroid() {
		return build.isAndroid;
	},
}));
vi.mock("#/platform/buildSettings", async (original) => ({
	...(await original()),
	termsUrl: "https://nimbrel.example/terms",
}));
// Each test therefore starts as an Android production build, whatever the one before it chose.
afterEach(() => {
	build.isSandbox = false;
	build.isAndroid = true;
	vi.restoreAllMocks();
});

/**
 * Matches runs of hiragana and katakana, not kanji. With the g flag, match gives every run, or
 * null when there is none, and the language test relies on both.
 */
const KANA = /[\u3040-\u30ff]+/g;

/**
 * The query gives null for a missing row instead of throwing, so a test can also assert absence.
 */
const row = (name: string | RegExp) => screen.queryByRole("button", { name });

test("the links lead out of the game, and there is no developer's menu", async () => {
	const open = vi.spyOn(window, "open").mockReturnValue(null);
	const game = await renderScreen("Settings");
	await game.press("Terms of service");
	expect(open.mock.lastCall?.[0]).toBe("https://nimbrel.example/terms");
	expect(row("Bug reports")).not.toBeNull();
	// Comparing elements proves that the row starting with "Rate" is the very one that ends with
	// "Google Play".
	expect(row(/^Rate/)).toBe(
		screen.getByRole("button", { name: /Google Play$/ }),
	);
	expect(row("Dev/Sandbox Menu")).toBeNull();
});

test("the switches silence the next press, and music starts at once", async () => {
	const game = await renderScreen("Settings", undefined, {
		main2: { bgMusicEnabled: false },
	});
	// Marks where the record stands now, so that only sounds made after this point are searched
	// for the music.
	const silent = game.recorded("sounds").length;
	// The label tells the present state, so pressing "disabled" switches the music on, and
	// pressing "enabled" below switches those off.
	await game.press("Background music disabled");
	expect(JSON.stringify(game.recorded("sounds").slice(silent))).toContain(
		"ThePlovan",
	);
	await game.press("Sound effects enabled");
	await game.press("Vibration enabled");
	await game.press("Support and repair");
	const felt = () => [
		game.recorded("sounds").length,
		game.recorded("haptics").length,
	];
	// Counted with both switches already off; an equal pair after "Close" means that press added
	// neither a sound nor a vibration.
	const before = felt();
	await game.press("Close");
	expect(felt()).toEqual(before);
});

test("a language that can't be saved leaves the old one; the next try changes every row", async () => {
	// The date is built from local parts (month 0 is January), so the reminder reads 7:05 PM, or
	// 19:05 in German, in whatever time zone the test runs.
	const game = await renderScreen("Settings", undefined, {
		general2: {
			pushNotifReminderAt: new Date(2026, 0, 1, 19, 5).toISOString(),
		},
	});
	// The \s also accepts the narrow no-break space that some Intl data puts before PM.
	expect(row(/Reminder set at 7:05\sPM/)).not.toBeNull();
	await game.press(/^Language/);
	// Only the next write fails, so the second press on "Deutsch" can be saved.
	vi.spyOn(keyValue, "setItem").mockRejectedValueOnce(new Error("Disk full"));
	await game.press("Deutsch");
	expect(game.alert()).toContain("Could not save the language.");
	await game.press("OK");
	expect(row(/System language.*Selected/)).not.toBeNull();
	const german = row("Deutsch");
	await game.press("Deutsch");
	// The same element: a screen reader keeps its place.
	expect(row(/Deutsch/)).toBe(german);
	await game.back();
	expect(row(/Deutsch/)).not.toBeNull();
	expect(row(/19:05/)).not.toBeNull();
});

test("a switch of the language reaches all that lies below, down to a list's rows", async () => {
	const game = await renderGame({ from: "week", language: "ja" });
	await game.goTo("AvatarMenu");
	await game.goTo("ViewNimbrels");
	await game.goTo("PetMoveList", { petId: weekPets.starter.id });
	await game.goTo("JournalBattlePass");
	await game.goTo("Settings");
	await game.goTo("LanguageSettings");
	// More than 99 runs of kana must be there first; otherwise the null check after the switch
	// could pass on a page that had drawn almost nothing.
	expect(document.body.innerHTML.match(KANA)?.length).toBeGreaterThan(99);
	await game.press("Deutsch");
	expect(document.body.innerHTML.match(KANA)).toBeNull();
});

test("immersive mode starts on, and only a yes takes away the kite and Explore", async () => {
	const game = await renderGame();
	expect(row(/^Battle/)).not.toBeNull();
	await game.goTo("ExtraSettings");
	await game.press("Immersive mode on");
	expect(game.recorded("navigationBar").at(-1)).toBe("visible");
	await game.press("Immersive mode off");
	expect(game.recorded("navigationBar").at(-1)).toBe("hidden");
	await game.press("Permanently remove battle");
	// Cancel must leave the store's flag alone; only the second round, answered with "Disable",
	// removes the feature and the row that offered it.
	await game.press("Cancel");
	expect(useGeneralStore.getState().hideBattleFeature).toBe(false);
	await game.press("Permanently remove battle");
	await game.press("Disable");
	expect(row("Permanently remove battle")).toBeNull();
	await game.back();
	expect(row(/^Battle/)).toBeNull();
	await game.goTo("AvatarMenu");
	// Finding the self care kit shows that the menu has been drawn, which gives the missing
	// Explore row its meaning.
	expect(row(/Self care kit/)).not.toBeNull();
	expect(row(/Explore/)).toBeNull();
});

test("iOS is sent to its own store, and has no immersive mode", async () => {
	// Set before rendering, since the screens read the flag as they draw.
	build.isAndroid = false;
	const game = await renderScreen("Settings", undefined, {
		answers: { store: { version: "999.0" } },
	});
	await game.press("Check for update");
	expect(game.alert()).toContain("go to the App Store");
	await game.press("Cancel");
	await game.press("View custom preferences");
	// High contrast proves that the preferences are open before the absence of the immersive row
	// is checked.
	expect(row(/High contrast/)).not.toBeNull();
	expect(row(/Immersive/)).toBeNull();
});

const waiting = { updates: { downloaded: { updateId: "next" } } };

// One case for each kind of result that the check tells apart: a live update, a newer store
// version, a store version that is not newer, and no answer at all.
test.each([
	[waiting, "Would you like to update now?"],
	[{ store: { version: "999.0" } }, "go to the Google Play Store"],
	[{ store: { version: "0.1" } }, "You're on the latest version."],
	[{}, "No update available. Try checking the app store."],
])("the update check with %j says %s", async (answers, told) => {
	const game = await renderScreen("Settings", undefined, { answers });
	await game.press("Check for update");
	expect(game.alert()).toContain(told);
});

test.each([true, false])(
	"a failed install is told only on the settings (still there: %s)",
	async (stays) => {
		// A promise runs its executor at once, so this placeholder is replaced as soon as the spy
		// is set up, and the test can then choose the moment of failure.
		let failRestart = (_: Error) => {};
		vi.spyOn(updates, "reloadApp").mockReturnValue(
			new Promise((_, reject) => {
				failRestart = reject;
			}),
		);
		const game = await renderScreen("Settings", undefined, {
			answers: waiting,
		});
		await game.press("Check for update");
		await game.press("OK");
		// getByText throws when nothing matches, so this line is itself the check that the install
		// is under way.
		screen.getByText("Downloading update...");
		if (!stays) await game.back();
		await game.act(() => failRestart(new Error("No restart")));
		await game.wait(0);
		// The error is reported in both cases; only the alert depends on the screen still being
		// there.
		expect(game.takeErrors()).toHaveLength(1);
		expect(!!game.alert()).toBe(stays);
		expect(screen.queryByText("Downloading update...")).toBeNull();
	},
);

test.each([
	[200, "Sent"],
	[500, "Something went wrong."],
	[0, "Unable to reach server."],
])("a report answered with %i reads %s", async (status, told) => {
	const reports: string[] = [];
	const server = async (url: string, { body }: RequestInit = {}) => {
		// Status 0 plays an unreachable server: it throws the TypeError that fetch gives for a
		// network failure.
		if (!status || !url.endsWith("/app/debug"))
			throw new TypeError("Failed to fetch");
		reports.push(JSON.parse(String(body)).text);
		return new Response("{}", { status });
	};
	vi.stubGlobal("fetch", vi.fn(server));
	const game = await renderScreen("Debug");
	await game.press("ONLY press if your plants are missing");
	await game.press("No");
	expect(reports).toEqual([]);
	await game.press("ONLY press if your plants are missing");
	await game.press("Yes");
	expect(game.alert()).toContain(told);
	// With status 0 nothing was recorded, so there is no text to compare. In the other cases the
	// name and id are empty, which leaves two spaces side by side in the filled template.
	if (status)
		expect(reports).toEqual([
			expect.stringMatching(/^username: {2}\| id: {2}\| \{.*"activePlants"/),
		]);
});

test("after a reset a new starter can be chosen, and no pet is lost", async () => {
	build.isSandbox = true;
	const game = await renderScreen("DevSandbox");
	// Counted before the reset: with one pet owned, for example, the end must show two, the old
	// starter and the new one.
	const owned = usePetStore.getState().pets.length;
	await game.press("Reset Onboarding");
	await game.press("Reset");
	// The repair runs between reset and new choice to show that it finds no old starter to
	// reinstate.
	await game.act(repairStarter);
	expect(game.route()).toBe("NewGameOrLogin");
	await game.act(() => createStarterPet(SpeciesId.Envy, "Pip"));
	expect(useMainStore.getState().starterId).toBe(SpeciesId.Envy);
	expect(usePetStore.getState().pets).toHaveLength(owned + 1);
});

test("the sandbox leads from the title straight into a finished tutorial", async () => {
	build.isSandbox = true;
	const game = await renderGame("none");
	await game.press("Dev Menu");
	// Two quick presses must act as one; the stack below would show a second step back or a
	// leftover screen.
	await game.pressTwice("Skip Onboarding & Tutorial");
	expect(game.stack()).toEqual(["Plovan"]);
	expect(useMainStore.getState().tutProgress).toBe(TutProgress.done);
	// toMatchObject also compares an array's length, so this allows exactly one pet.
	expect(usePetStore.getState().pets).toMatchObject([
		{ name: "Anxious", isStarter: true },
	]);
});

test("a meme that can't be captured says so, and keeps its words", async () => {
	const game = await renderScreen(
		"Meme",
		{ petId: weekPets.starter.id },
		{ answers: { capture: { failure: "No canvas" } } },
	);
	await game.type("why tho");
	await game.pressTwice("Share");
	await game.wait(100);
	expect(game.alert()).toContain("An error occured.");
	await game.press("OK");
	expect(game.alert()).toBeFalsy();
	expect(screen.getByRole("textbox")).toHaveProperty("value", "why tho");
	// No aria-disabled means that the button can be pressed again after the failure.
	expect(row("Share")?.getAttribute("aria-disabled")).toBeNull();
});
