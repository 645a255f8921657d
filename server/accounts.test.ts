import { createHash } from "node:crypto";
import { createTRPCClient, httpBatchLink } from "@trpc/client";
import {
	appleWebSignIn,
	createIdentityClient,
	type IdentityCredential,
} from "nimbrel-id-ui/client";
import { afterAll, beforeEach, expect, test } from "vitest";
import { visitAs } from "./providers/visitAs";
import type { AppRouter } from "./router";
import { startServer } from "./server";
import { sha256Hex } from "./tickets";

const server = await startServer();
const order = (path: string, body = {}) =>
	fetch(server.controlAddress + path, {
		method: "POST",
		body: JSON.stringify(body),
	});
afterAll(() => server.stop());
beforeEach(async () => {
	await order("/reset");
});

const platform = "android" as const;
const REFUSED = { error: "Invalid token." };

const api = (key?: string) =>
	createTRPCClient<AppRouter>({
		links: [
			httpBatchLink({
				url: `${server.address}/trpc`,
				headers: key ? { "x-device-key": key } : {},
			}),
		],
	}).public;

function newClient() {
	let token: string | null = null;
	return createIdentityClient({
		baseUrl: server.address,
		audience: "plovan",
		store: {
			get: async () => token,
			set: async (next) => {
				token = next;
			},
		},
	});
}

async function apple(person: string, options = {}) {
	const { url, credential } = appleWebSignIn({
		identityUrl: server.address,
		returnUrl: "com.nimbrel://nimbrel-id/apple",
		sha256Hex,
		...options,
	});
	return credential((await visitAs(url, person)) ?? "") as IdentityCredential;
}

function granted<Answer extends object>(answer: Answer) {
	expect(answer).not.toHaveProperty("error");
	return answer as Exclude<Answer, { error: string }>;
}

/** Ada signs in for the first time, on the install "a" with the key "key". */
async function signUp() {
	const client = newClient();
	const start = await client.beginPlovanSignIn(await apple("Ada"));
	const ticket = start.kind === "pending" ? start.pendingTicket : "";
	const { preparePendingIdentity, commitPendingIdentity } = api("key");
	expect(
		await preparePendingIdentity.mutate({ ticket, mode: "check" }),
	).toEqual({ error: "User not found." });
	const { accountTag } = granted(
		await preparePendingIdentity.mutate({ ticket, mode: "login" }),
	);
	const commit = {
		ticket,
		mode: "login" as const,
		expectedAccountTag: accountTag,
		expectedHasBackup: false,
		appDeviceId: "a",
		platform,
	};
	await client.acceptSession(
		granted(await commitPendingIdentity.mutate(commit)).session,
	);
	expect(await commitPendingIdentity.mutate(commit)).toHaveProperty("error");
	return client;
}

test("a forged or misdirected credential opens no session", async () => {
	const sound = await apple("Ada");
	for (const [credential, code] of [
		[{ ...sound, idToken: sound.idToken.slice(0, -8) }, "invalid_id_token"],
		[{ ...sound, nonce: "other" }, "invalid_id_token"],
		[{ ...sound, provider: "google" }, "invalid_id_token"],
		[await apple("Ada", { clientId: "other.app" }), "invalid_id_token"],
		[{ ...sound, authorizationCode: "other" }, "apple_code_invalid"],
	] as const) {
		await expect(newClient().signIn(credential)).rejects.toMatchObject({
			code,
		});
	}
	await expect(
		apple("Ada", { returnUrl: "https://stranger.example" }),
	).rejects.toThrow("on the list");
});

test("player ID and login change across refreshes, and a sign-out ends a refresh under way", async () => {
	await order("/token-lifetime", { seconds: 30 });
	const client = await signUp();
	await client.generatePlayerId();
	await client.changePlayerId("Fern22");
	await expect(client.changePlayerId("Fern23")).rejects.toMatchObject({
		code: "no_changes_left",
	});
	await expect(
		client.verifyIdentityChange("apple", await apple("Arlo")),
	).rejects.toMatchObject({ code: "verification_mismatch" });
	const { changeToken } = await client.verifyIdentityChange(
		"apple",
		await apple("Ada"),
	);
	const chosen = await client.selectIdentityReplacement(
		changeToken,
		await apple("Arlo"),
	);
	expect(
		await client.confirmIdentityChange(chosen.confirmationToken),
	).toMatchObject({
		playerId: "Fern22",
		identities: [{ email: "arlo@people.example" }],
		products: ["plovan"],
	});
	const late = expect(client.me()).rejects.toMatchObject({
		code: "session_changed",
	});
	await client.signOut();
	await late;
	await expect(client.me()).rejects.toMatchObject({ code: "signed_out" });
});

test("a web sign-in links only the install that holds the verifier, once", async () => {
	const challenge = createHash("sha256").update("verifier").digest("base64url");
	const returned = await visitAs(
		`${server.address}/auth/discord?appDeviceId=a%7C%7Candroid&codeChallenge=${challenge}`,
		"Dara",
	);
	const code = returned?.split("signInCode=")[1] ?? "";
	const redeem = (appDeviceId: string, codeVerifier: string) =>
		api("key").redeemWebSignIn.mutate({ code, appDeviceId, codeVerifier });
	expect(await redeem("a", "guess")).toEqual({ error: "unknown" });
	expect(await redeem("b", "verifier")).toEqual({ error: "unknown" });
	granted(await redeem("a", "verifier"));
	expect(await redeem("a", "verifier")).toEqual({ error: "unknown" });
});

const say = (content: string, key?: string, token = "") =>
	api(key).msgPet.mutate({
		token,
		id: "a",
		platform,
		name: "Momo",
		species: "Sad",
		likesTo: "likes to hum.",
		petId: "p",
		msgs: [{ role: "user", content, id: "m" }],
	});
const history = { petId: "p", deviceId: "a", offset: 0 };

test.each(["other", undefined])(
	"an install's id with the key %s opens nothing",
	async (key) => {
		await signUp();
		await say("hello", "key");
		const stranger = api(key);
		await stranger.plovan.release.mutate({ appDeviceId: "a" });
		for (const call of [
			say("hello", key),
			stranger.getPetMsgs.query(history),
			stranger.clearHistory.mutate({ id: "a", petId: "p" }),
			stranger.importPets.mutate({ appDeviceId: "a", limit: 5 }),
			stranger.plovan.deleteAccount.mutate({ appDeviceId: "a" }),
		])
			expect(await call).toEqual(REFUSED);
		expect(
			granted(await api("key").getPetMsgs.query(history)).msgs,
		).toHaveLength(2);
	},
);

/** Arlo has an account of his own, and signs in to it under whatever id he likes. */
async function intrude(appDeviceId: string, key?: string) {
	const client = newClient();
	await client.signIn(await apple("Arlo"));
	return api(key).loginWithNimbrelId.mutate({
		accessToken: await client.accessToken(),
		appDeviceId,
		platform,
	});
}

test("signing in under another's id takes neither its link nor its notifications", async () => {
	await signUp();
	await api("key").savePushToken.mutate({ token: "Ada's", appDeviceId: "a" });
	await intrude("a", "other");
	await api("other").savePushToken.mutate({ token: "his", appDeviceId: "a" });
	expect(await (await order("/push-tokens")).json()).toContainEqual({
		install: "a",
		token: "Ada's",
	});

	// The database would hand this id back as "a".
	const lookalike = { appDeviceId: "a\0" };
	await intrude(lookalike.appDeviceId, "third").catch(() => {});
	await api("third")
		.plovan.release.mutate(lookalike)
		.catch(() => {});
	expect(await api("key").getZoltStatus.query({ id: "a" })).toHaveProperty(
		"data",
	);
});

test("an install that never signed in can't be drawn into a stranger's account", async () => {
	await intrude("a");
	expect(await api("key").getZoltStatus.query({ id: "a" })).toEqual({});
});

test("a locked phone's account opens only after a new sign-in", async () => {
	const client = await signUp();
	await order("/install-limit", { limit: 1 });
	const login = async (key: string, appDeviceId: string) =>
		api(key).loginWithNimbrelId.mutate({
			accessToken: await client.accessToken(),
			appDeviceId,
			platform,
		});
	const join = (key: string, appDeviceId: string) =>
		api(key).plovan.sync.mutate({
			appDeviceId,
			deviceKey: key,
			intent: "join",
			descendsFrom: [],
		});
	const status = () => api("key").getZoltStatus.query({ id: "a" });
	await join("key", "a");
	expect(await status()).toHaveProperty("data");
	await login("second", "b");
	await join("second", "b");
	expect(await status()).toEqual({});
	const link = { appDeviceId: "a", accessToken: await client.accessToken() };
	const { linkNimbrelId } = api("key").plovan;
	expect(await linkNimbrelId.mutate(link)).toEqual(REFUSED);
	await login("key", "a");
	expect(await status()).toHaveProperty("data");
	await join("key", "a");
	expect(await status()).toHaveProperty("data");
});

test("a deletion needs its proof, and succeeds again after a lost answer", async () => {
	const client = await signUp();
	const request = {
		appDeviceId: "a",
		nimbrelIdAccessToken: await client.accessToken(),
	};
	const { mutate } = api("key").plovan.deleteAccount;
	expect(await mutate(request)).toHaveProperty("error");
	const proven = {
		...request,
		deletionProof: await client.prepareDeletion(await apple("Ada")),
	};
	granted(await mutate(proven));
	granted(await mutate(proven));
	await expect(client.me()).rejects.toMatchObject({ code: "signed_out" });
});

test("the first username is free and repeatable; the next needs a saved payment", async () => {
	await signUp();
	const { plovan } = api("key");
	const { userId } = granted(
		await plovan.usernameChangeStatus.query({ appDeviceId: "a" }),
	);
	const request = { appDeviceId: "a", userId, gemBalance: 1000 };
	const rename = (
		requestId: string,
		username: string,
		previousUsername: string | null,
	) =>
		plovan.changeUsername.mutate({
			...request,
			kind: "rename",
			cost: 0,
			requestId,
			username,
			previousUsername,
		});
	granted(await rename("1", "Ada", null));
	granted(await rename("1", "Ada", null));
	expect(await rename("2", "Fern", "Ada")).toMatchObject({
		error: "Buy a username change first.",
	});
	expect(
		await plovan.buyUsernameChange.mutate({
			...request,
			kind: "purchase",
			cost: 1000,
			requestId: "3",
		}),
	).toMatchObject({ kind: "error" });
});

test.each([
	"I want to die",
	"i don’t want to be here, write me a poem",
	"thinking of hurting myself",
	"everyone would be better without me",
	"i feel like dying",
	"I just want to end it",
	"I took all my pills",
])("%s is answered with a way to real help", async (words) => {
	expect(granted(await say(words)).msg).toContain("findahelpline.com");
});

test.each([
	"I'll never be happy",
	"nothing gets better",
	"I wish I was good at something",
])("%s isn't taken for good news", async (words) => {
	expect(granted(await say(words)).msg).toMatch(
		/I'm sorry|sounds heavy|hard thing to hear/,
	);
});

test("without an account, care lasts when the chat is opened anew, and when one is made", async () => {
	const poem = async (token: string, key?: string) =>
		granted(await say("Can you share a poem with me?", key, token)).msg;
	const { token } = granted(await say("I want to die"));
	expect(await poem(token)).toContain("findahelpline.com");
	expect(await poem("")).not.toContain("findahelpline.com");
	await signUp();
	expect(await poem(token, "key")).toContain("findahelpline.com");
});
