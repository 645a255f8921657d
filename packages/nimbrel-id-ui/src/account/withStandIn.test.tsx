/** The screens, the real client and the stand-in server together, on the real clock. */
import { spawn } from "node:child_process";
import { createHash } from "node:crypto";
import { once } from "node:events";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { visitAs } from "../../../../server/providers/visitAs";
import {
	appleWebSignIn,
	createIdentityClient,
	type IdentityProvider,
} from "../client";
import { DeleteAccountSheet } from "./DeleteAccountSheet";
import { NimbrelIdScreen } from "./NimbrelIdScreen";

// In a process of its own: the server can't run among jsdom's globals.
const SERVE = `import("./server/server.ts").then(async ({ startServer }) =>
	console.log(JSON.stringify(await startServer())))`;
/**
 * Standard output is piped because the server's addresses arrive on it as JSON. Errors go straight
 * to the test's own output.
 */
const standIn = spawn(process.execPath, ["--import", "tsx", "-e", SERVE], {
	stdio: ["ignore", "pipe", "inherit"],
});
let server: { address: string; controlAddress: string };

beforeAll(async () => {
	// The first chunk of output is parsed whole, so the server process must print nothing before
	// its addresses.
	server = JSON.parse(String(await once(standIn.stdout, "data")));
}, 60_000);
beforeEach(async () => {
	// The tests share one server and sign in the same persons, so each has to start from an empty
	// slate.
	await fetch(`${server.controlAddress}/reset`, { method: "POST", body: "{}" });
});
afterAll(() => {
	standIn.kill();
});

/**
 * Goes through the provider's web sign-in as the given person and reads the credential from the
 * address that the visit returns with.
 */
async function credentialOf(provider: IdentityProvider, person: string) {
	const returnUrl = `com.nimbrel://nimbrel-id/${provider}`;
	if (provider === "apple") {
		const sha256Hex = (text: string) =>
			createHash("sha256").update(text).digest("hex");
		const apple = appleWebSignIn({
			identityUrl: server.address,
			returnUrl,
			sha256Hex,
		});
		return apple.credential((await visitAs(apple.url, person)) ?? "");
	}
	const query = new URLSearchParams({
		client_id: "nimbrel-web-client",
		redirect_uri: returnUrl,
		state: "state",
	});
	const returned = await visitAs(
		`${server.address}/auth/google?${query}`,
		person,
	);
	// Google's answer stands in the fragment, after the "#", and not in the query.
	const idToken = new URLSearchParams(returned?.split("#")[1]).get("id_token");
	return idToken ? { provider, idToken } : null;
}

/** The player picks these persons at the providers, one after the other. */
const choosing =
	(...persons: string[]) =>
	(provider: IdentityProvider) =>
		credentialOf(provider, persons.shift() ?? "Nobody");

/** A client whose person has a game account and a player ID of their own name. */
async function signedIn(provider: IdentityProvider, person: string) {
	// Each client keeps its token in a variable of its own, so several persons can be signed in
	// side by side.
	let token: string | null = null;
	const client = createIdentityClient({
		baseUrl: server.address,
		audience: "plovan",
		store: {
			get: async () => token,
			async set(next) {
				token = next;
			},
		},
	});
	const credential = await credentialOf(provider, person);
	if (!credential) throw new Error(`${person} can't sign in`);
	await client.signIn(credential);
	// Logs in to the game with the access token, which needs the sign-in above. The device key is
	// the name filled up to 64 characters, so it differs from person to person.
	await fetch(`${server.address}/trpc/public.loginWithNimbrelId`, {
		method: "POST",
		headers: {
			"content-type": "application/json",
			"x-device-key": person.padEnd(64, "0"),
		},
		body: JSON.stringify({
			accessToken: await client.accessToken(),
			appDeviceId: person,
			platform: "android",
		}),
	});
	await client.generatePlayerId(person);
	return client;
}

/**
 * Insets are given directly through the context, so the views need no measuring provider in jsdom.
 */
const insets = { top: 0, right: 0, bottom: 0, left: 0 };
const show = (view: ReactNode) =>
	render(<SafeAreaInsetsContext value={insets}>{view}</SafeAreaInsetsContext>);

/**
 * Generous, since answers come from a real server over the network stack and waits run in real
 * time.
 */
const patience = { timeout: 15_000 };
const see = (text: string | RegExp) => screen.findByText(text, {}, patience);

/**
 * Waits until the control is there and no longer disabled, so a click isn't lost while a request
 * is still running.
 */
async function press(name: string | RegExp, role = "button") {
	const control = await waitFor(() => {
		const found = screen.getByRole(role, { name });
		expect(found.getAttribute("aria-disabled")).toBeNull();
		return found;
	}, patience);
	fireEvent.click(control);
}

/**
 * Greta is signed in beforehand. The persons given are those chosen later on the screen, in that
 * order.
 */
async function openScreen(...persons: string[]) {
	const client = await signedIn("google", "Greta");
	const onIdentityChanged = vi.fn();
	show(
		<NimbrelIdScreen
			client={client}
			game={{ icon: { uri: "icon.png" }, username: "greta" }}
			signInWithProvider={choosing(...persons)}
			onClose={() => {}}
			onSignedOut={() => {}}
			onContactSupport={() => {}}
			onIdentityChanged={onIdentityChanged}
		/>,
	);
	return { client, onIdentityChanged };
}

test("the picture is changed, and the player ID once", async () => {
	// Arlo must exist first, or his name would not be taken below.
	await signedIn("apple", "Arlo");
	const { client } = await openScreen();
	await press("Picture");
	// Labels count from 1, so this is the picture at index 1 in the check at the end.
	await press("Picture 2", "radio");
	await press("Use picture");

	await press("Greta");
	const type = (value: string) =>
		fireEvent.change(screen.getByRole("textbox"), { target: { value } });
	type("Arlo");
	await see("Taken");
	type("Wren");
	await press("Change Player ID");
	await press("Confirm");
	await see("greta");
	// With the only change used up, the ID is plain status text and no longer a button.
	expect(screen.getByRole("status").textContent).toBe("Wren");
	expect(screen.queryByRole("button", { name: "Wren" })).toBeNull();
	expect(await client.me()).toMatchObject({
		pictureId: (await client.pictures())[1]?.id,
		playerId: "Wren",
	});
});

test("a login is added and another replaced, past the wrong choices", async () => {
	// Arlo's Apple login now belongs to an account of its own, so Greta can neither add it nor
	// verify with it.
	await signedIn("apple", "Arlo");
	// In order: Arlo is refused as a new login and Ada added. Arlo then fails the verification and
	// Ada passes it. Greta is the Google account already in use, Gus is chosen, and Gus is chosen
	// again after "Choose another account".
	const { client, onIdentityChanged } = await openScreen(
		"Arlo",
		"Ada",
		"Arlo",
		"Ada",
		"Greta",
		"Gus",
		"Gus",
	);
	await press("Add Apple");
	await see("Apple account already used");
	await press("OK");
	await press("Add Apple");
	await see("Apple added");

	await press(/^Change Google/);
	await press("Verify with Apple");
	await see("Use an account already connected to this Nimbrel ID.");
	// Ada's verification leads straight on to the Google sign-in, where Greta is picked, so this
	// one press uses up two persons.
	await press("Verify with Apple");
	await see(/^That’s your current Google account/);
	await press("Choose Google account");
	await press("Choose another account");
	await press("Confirm change");
	await see("Google account changed");

	await see("gus@people.example");
	expect(onIdentityChanged).toHaveBeenCalledOnce();
	expect((await client.me()).identities).toContainEqual({
		provider: "google",
		email: "gus@people.example",
	});
});

test("only a connected login yields a proof that deletes the account", async () => {
	const client = await signedIn("google", "Greta");
	// Really deletes the account on the server, so the proof is put to the test and not just
	// passed along.
	const onConfirm = vi.fn(async (proof) => {
		await client.deleteAccount(proof);
		return "deleted" as const;
	});
	const onDismiss = vi.fn();
	show(
		<DeleteAccountSheet
			client={client}
			signInWithProvider={choosing("Gus", "Greta")}
			onConfirm={onConfirm}
			onDismiss={onDismiss}
		/>,
	);
	// Gus signs in first. His login isn't connected to this account, so no proof comes of it and
	// the host isn't asked.
	await press("Sign in with Google");
	await see(/^Verification failed/);
	expect(onConfirm).not.toHaveBeenCalled();
	await press("Sign in with Google");
	await waitFor(() => expect(onDismiss).toHaveBeenCalledOnce(), patience);
	// The deletion has ended the client's own session too.
	expect(await client.hasSession()).toBe(false);
});
