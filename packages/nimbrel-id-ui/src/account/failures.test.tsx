/** What a real service can't be made to do on cue: late answers and each kind of refusal. */
import { screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import {
	type IdentityAccount,
	type IdentityClient,
	IdentityError,
	type IdentityErrorCode,
	type PlayerIdAvailability,
} from "../client";
import type { SignInWithProvider } from "../logins/providers";
import {
	button,
	later,
	press,
	pressEscape,
	settle,
	sheetIsShown,
	show,
	toastText,
	typeIn,
	wait,
} from "../testing";
import { DeleteAccountSheet } from "./DeleteAccountSheet";
import { NimbrelIdScreen } from "./NimbrelIdScreen";

/**
 * The tests lean on two values here: with one change left the player ID can be pressed and
 * changed, and with "plovan" among the products the Google login can be replaced.
 */
const robin: IdentityAccount = {
	id: "1",
	pictureId: null,
	playerId: "Robin",
	playerIdChangesLeft: 1,
	identities: [{ provider: "google", email: "robin@example.com" }],
	products: ["plovan"],
};

/**
 * The function it returns is async, so the refusal arrives as a rejected promise, like a failed
 * request. It ignores its arguments and can therefore stand for any client method.
 */
const refuse = (code: IdentityErrorCode) => async () => {
	throw new IdentityError(code);
};

/**
 * The defaults let every step succeed, so a test names only the answers it cares about. They are
 * spread last and win over the defaults. The cast hides methods that are not given: calling one of
 * those throws a TypeError.
 */
const clientWith = (answers: Partial<IdentityClient>) =>
	({
		me: async () => robin,
		pictures: async () => [],
		playerIdAvailability: async () => ({ available: true }),
		verifyIdentityChange: async () => ({ changeToken: "change" }),
		selectIdentityReplacement: async () => ({
			confirmationToken: "confirm",
			oldEmail: null,
			newEmail: null,
		}),
		prepareDeletion: async () => ({ refreshToken: "proof" }),
		...answers,
	}) as IdentityClient;

/**
 * Signs in at once with whichever provider is asked for. Being a mock, it can be given another
 * answer by a single test.
 */
const provider = () =>
	vi.fn<SignInWithProvider>(async (provider) => ({
		provider,
		idToken: "token",
	}));

async function open(answers: Partial<IdentityClient>) {
	const host = {
		signInWithProvider: provider(),
		onClose: vi.fn(),
		onSignedOut: vi.fn(),
		onContactSupport: vi.fn(),
		onIdentityChanged: vi.fn(),
	};
	const drawn = await show(
		<NimbrelIdScreen
			client={clientWith(answers)}
			game={{ icon: { uri: "icon.png" }, username: "robin" }}
			{...host}
		/>,
	);
	return { ...host, unmount: drawn.unmount };
}

// Each row holds the code, the toast expected and how often the host hears of a sign-out. A
// changed session is passed over in silence, and a lost one is told to the host instead of the
// player.
test.each([
	["network", "Unable to connect to the server.", 0],
	["rate_limited", "Too many tries. Wait a minute and try again.", 0],
	["unknown", "Something went wrong.", 0],
	["session_changed", undefined, 0],
	["signed_out", undefined, 1],
] as const)(
	"a load that fails with %s can be tried again",
	async (code, toast, signOuts) => {
		// Only the first call is refused. The second, made by "Try again", gets an empty list,
		// hence the two calls counted below.
		const pictures = vi
			.fn()
			.mockImplementationOnce(refuse(code))
			.mockResolvedValue([]);
		const host = await open({ pictures });
		expect(toastText()).toBe(toast);
		expect(host.onSignedOut).toHaveBeenCalledTimes(signOuts);
		await press("Try again");
		button("Robin");
		expect(pictures).toHaveBeenCalledTimes(2);
	},
);

test("a session that ends after the screen has closed closes nothing more", async () => {
	const answer = later<void>();
	const host = await open({
		// The request stays open until give() is called, which happens after the unmount, and is
		// then refused.
		me: () => answer.promise.then(refuse("signed_out")),
	});
	host.unmount();
	await answer.give();
	expect(host.onSignedOut).not.toHaveBeenCalled();
});

test("only the player ID that stands in the field is checked and can be confirmed", async () => {
	const slow = later<PlayerIdAvailability>();
	// "Wrens" gets no answer until the test gives one. Any other ID is refused straight away, with
	// a reason that the field shows as "Not allowed".
	const playerIdAvailability = vi.fn(async (id: string) =>
		id === "Wrens" ? slow.promise : { available: false, reason: "reserved" },
	);
	await open({ playerIdAvailability });
	await press("Robin");
	// "abc" is one character short, "abcé" is long enough but has a letter outside the set, and
	// "Robin" is the present ID and no mistake. None of them appears among the requests counted
	// below.
	for (const [text, problem] of [
		["abc", "4–15"],
		["abcé", "A–Z, 0–9"],
		["Robin", undefined],
	] as const) {
		typeIn(text);
		await wait(350);
		expect(screen.queryByRole("alert")?.textContent).toBe(problem);
	}
	typeIn("Wren");
	// "Wren" is replaced after 300 ms and is not asked about, while 350 ms is enough for "Wrens".
	// The pause that the field waits for lies between the two.
	await wait(300);
	typeIn("Wrens");
	await wait(350);
	// Differs from the present ID in case alone, yet it is checked like a new one.
	typeIn("robin");
	await wait(350);
	// The answer for "Wrens" comes when "robin" already stands in the field, so it must not lift
	// the refusal of "robin".
	await slow.give({ available: true });
	expect(playerIdAvailability.mock.calls).toEqual([["Wrens"], ["robin"]]);
	expect(screen.getByRole("alert").textContent).toBe("Not allowed");
	await press("Change Player ID");
	expect(sheetIsShown()).toBe(false);
});

test("a player ID that was taken after the check is refused in the field", async () => {
	// The availability check still says yes by default, so the refusal can come only from the
	// change itself.
	const changePlayerId = vi.fn(refuse("taken"));
	await open({ changePlayerId });
	await press("Robin");
	typeIn("Wren");
	await settle();
	await press("Change Player ID");
	await press("Confirm");
	expect(changePlayerId).toHaveBeenCalledOnce();
	expect(sheetIsShown()).toBe(false);
	expect(screen.getByRole("alert").textContent).toBe("Taken");
});

// The heading tells which step the sheet is at afterwards. The first two codes lead back to
// verification; the other two leave the confirmation standing.
test.each([
	[
		"change_expired",
		"Please verify it’s you again to continue.",
		"Verify it’s you",
	],
	[
		"identity_in_use",
		"That Google account is now linked to another Nimbrel ID. Please try another.",
		"Verify it’s you",
	],
	[
		"identity_change_unavailable",
		"This account can’t be changed here. Please contact support.",
		"Change Google account?",
	],
	["network", "Unable to connect to the server.", "Change Google account?"],
] as const)(
	"a replacement whose confirmation fails with %s says so",
	async (code, toast, heading) => {
		// The default selection has no new address, so the hook can't find out whether the change
		// went through and reports the refusal as it is.
		const host = await open({ confirmIdentityChange: refuse(code) });
		await press(/^Change Google/);
		await press("Verify with Google");
		screen.getByText("New Google account");
		await press("Confirm change");
		expect(toastText()).toBe(toast);
		expect(screen.getByRole("heading").textContent).toBe(heading);
		expect(host.onIdentityChanged).not.toHaveBeenCalled();
	},
);

test.each(["network", "change_expired"] as const)(
	"a replacement that went through counts, though its answer was %s",
	async (code) => {
		const newEmail = "wren@example.com";
		const me = vi.fn(async () => robin);
		const host = await open({
			me,
			// Both addresses are given and differ, which the hook needs to recognise a change
			// whose answer was lost.
			selectIdentityReplacement: async () => ({
				confirmationToken: "confirm",
				oldEmail: "robin@example.com",
				newEmail,
			}),
			confirmIdentityChange: refuse(code),
		});
		// From here on the account shows the new login, as if the service had made the change
		// before the confirmation failed.
		me.mockResolvedValue({
			...robin,
			identities: [{ provider: "google", email: newEmail }],
		});
		await press(/^Change Google/);
		await press("Verify with Google");
		await press("Confirm change");
		expect(toastText()).toBe("Google account changed");
		expect(host.onIdentityChanged).toHaveBeenCalledOnce();
		screen.getByText(newEmail);
	},
);

test("a replacement can't be left on the way, and the host hears of it even after the screen is gone", async () => {
	const confirmed = later<IdentityAccount>();
	const host = await open({ confirmIdentityChange: () => confirmed.promise });
	const shownAtProvider: boolean[] = [];
	host.signInWithProvider.mockImplementation(async (provider) => {
		// Runs twice, for the verification and for the new login, and the sheet must be away both
		// times.
		shownAtProvider.push(sheetIsShown());
		return { provider, idToken: "token" };
	});
	await press(/^Change Google/);
	await press("Verify with Google");
	expect(shownAtProvider).toEqual([false, false]);
	await press("Confirm change");
	// The confirmation is still unanswered here, so Escape must leave the sheet open.
	await pressEscape();
	expect(sheetIsShown()).toBe(true);
	host.unmount();
	await confirmed.give(robin);
	expect(host.onIdentityChanged).toHaveBeenCalledOnce();
});

test("an account of other games only has no login to replace here", async () => {
	// Without "plovan" the row is labelled as connected instead of offering a change, and pressing
	// it opens nothing.
	await open({ me: async () => ({ ...robin, products: ["another"] }) });
	await press("Connected Google, robin@example.com");
	expect(sheetIsShown()).toBe(false);
});

/**
 * Draws the deletion sheet without the screen around it, with a host that reports success unless a
 * test says otherwise.
 */
async function openDeletion(answers: Partial<IdentityClient>) {
	const host = {
		signInWithProvider: provider(),
		onConfirm: vi.fn(async (): Promise<"deleted" | "failed"> => "deleted"),
		onDismiss: vi.fn(),
	};
	await show(<DeleteAccountSheet client={clientWith(answers)} {...host} />);
	return host;
}

test("a deletion that is cancelled or fails leaves the sheet standing", async () => {
	const host = await openDeletion({});
	// Null is a sign-in that the player cancelled: nothing is confirmed and no error appears.
	host.signInWithProvider.mockResolvedValueOnce(null);
	await press("Sign in with Google");
	expect(host.onConfirm).not.toHaveBeenCalled();
	expect(screen.queryByRole("alert")).toBeNull();

	// This time the sign-in succeeds and the host's deletion fails, so the sheet explains itself
	// and stays.
	host.onConfirm.mockResolvedValueOnce("failed");
	await press("Sign in with Google");
	screen.getByText(/^Verification failed/);
	expect(host.onDismiss).not.toHaveBeenCalled();

	await press("Cancel");
	expect(host.onDismiss).toHaveBeenCalledOnce();
});

test("an account without logins is deleted without a sign-in", async () => {
	const host = await openDeletion({
		me: async () => ({ ...robin, identities: [] }),
	});
	await press("Delete account");
	expect(host.signInWithProvider).not.toHaveBeenCalled();
	// The proof comes straight from prepareDeletion, whose default answer is this token.
	expect(host.onConfirm).toHaveBeenCalledExactlyOnceWith({
		refreshToken: "proof",
	});
	expect(host.onDismiss).toHaveBeenCalledOnce();
	expect(sheetIsShown()).toBe(false);
});
