import { type Context, Hono } from "hono";
import { z } from "zod";
import { type Env, isLocalPage } from "../http";
import type { Store } from "../store";
import { newSecret } from "../tickets";
import { appleCodeHash } from "./idTokens";
import { signInPage } from "./page";
import { loginOf, type Person, personOf, persons } from "./persons";

/** The page of the browser build that hands its address to the game. */
const RETURN_PAGE = "/sign-in-return.html";
const APPLE_CALLBACK = "/v1/apple/callback";
const APP_LINKS = [
	"com.nimbrel://nimbrel-id/apple",
	"com.nimbrel://nimbrel-id/google",
];
const APP_SCHEME = "nimbrel://";

const text = z.string().min(1).max(2000);
const providerQuery = z.object({
	client_id: text,
	redirect_uri: text,
	state: text,
});
const appleQuery = providerQuery.extend({
	response_type: z.literal("code id_token"),
	response_mode: z.literal("form_post"),
	nonce: text,
});
const appleAnswer = z.object({
	state: text,
	code: text.optional(),
	id_token: text.optional(),
	error: text.optional(),
});
const webQuery = z.object({
	appDeviceId: z.string().regex(/^.{1,200}\|\|(android|ios)$/),
	codeChallenge: z.string().regex(/^[\w-]{43}$/),
	wantsToLoadBackup: z.string().optional(),
});

const encode = (fields: Record<string, string>) =>
	Object.entries(fields)
		.map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
		.join("&");

const describe = ({ name, email, webPets }: Person) => ({
	label: name,
	note: webPets ? `${email}, ${webPets} pets in the web game` : `${email}`,
});

/** The sign-in pages of the four providers, and the way back from them. */
export function providersApp(store: Store, networkHost?: string) {
	const isOwn = (address: string, path: string) =>
		address.endsWith(path) &&
		isLocalPage(address.slice(0, -path.length), networkHost);

	/** Tokens travel only to the app and to pages of this machine. */
	function requireReturn(address: string, alsoAllowed: string[] = APP_LINKS) {
		if (alsoAllowed.includes(address) || isOwn(address, RETURN_PAGE)) {
			return address;
		}
		throw new Error("This return address isn't on the list.");
	}

	/** A popup names the game that opened it; a phone's browser names nobody. */
	function webReturn(c: Context) {
		const opener = c.req.header("referer")?.match(/^http:\/\/[^/]+/)?.[0];
		return opener && isLocalPage(opener, networkHost)
			? opener + RETURN_PAGE
			: APP_SCHEME;
	}

	const app = new Hono<Env>();

	app.get("/auth/authorize", async (c) => {
		const { client_id, redirect_uri, state, nonce } = appleQuery.parse(
			c.req.query(),
		);
		if (!isOwn(redirect_uri, APPLE_CALLBACK)) {
			throw new Error("This redirect address isn't on the list.");
		}
		const choices = persons.apple.map(async (person) => {
			const code = newSecret();
			const id_token = await store.idTokens.sign(person, client_id, {
				nonce,
				c_hash: appleCodeHash(code, redirect_uri),
			});
			return { ...describe(person), fields: { state, code, id_token } };
		});
		return c.html(
			signInPage("Apple", redirect_uri, [
				...(await Promise.all(choices)),
				{
					label: "Cancel",
					fields: { state, error: "user_cancelled_authorize" },
				},
			]),
		);
	});
	app.post(APPLE_CALLBACK, async (c) => {
		const answer = appleAnswer.parse(await c.req.parseBody());
		const back = answer.state.slice(answer.state.indexOf(".") + 1);
		return c.redirect(`${requireReturn(back)}#${encode(answer)}`, 303);
	});

	app.get("/auth/google", (c) => {
		const query = providerQuery.parse(c.req.query());
		requireReturn(query.redirect_uri);
		return c.html(
			signInPage("Google", c.req.path, [
				...persons.google.map((person) => ({
					...describe(person),
					fields: { ...query, person: person.subject },
				})),
				{ label: "Cancel", fields: query },
			]),
		);
	});
	app.post("/auth/google", async (c) => {
		const form = await c.req.parseBody();
		const { client_id, redirect_uri, state } = providerQuery.parse(form);
		const back = requireReturn(redirect_uri);
		const person = personOf("google", form.person);
		const outcome = person
			? encode({ id_token: await store.idTokens.sign(person, client_id) })
			: "error=cancelled";
		return c.redirect(`${back}#${encode({ state })}&${outcome}`, 303);
	});

	for (const [provider, title] of [
		["discord", "Discord"],
		["tiktok", "TikTok"],
	] as const) {
		const path = `/auth/${provider}`;
		app.get(path, (c) => {
			const fields = { ...webQuery.parse(c.req.query()), back: webReturn(c) };
			return c.html(
				signInPage(title, path, [
					...persons[provider].map((person) => ({
						...describe(person),
						fields: { ...fields, person: person.subject },
					})),
					{ label: "Cancel" },
				]),
			);
		});
		// The page links nothing: a lured player would link somebody else's install.
		app.post(path, async (c) => {
			const form = await c.req.parseBody();
			const { appDeviceId, codeChallenge, wantsToLoadBackup } =
				webQuery.parse(form);
			const back = requireReturn(text.parse(form.back), [APP_SCHEME]);
			const person = personOf(provider, form.person);
			const mustExist = wantsToLoadBackup === "true";
			if (!person) return c.redirect(`${back}?error=unknown`, 303);
			if (mustExist && !store.owners.accountOf(person)) {
				return c.redirect(`${back}?error=user-not-found`, 303);
			}
			const signInCode = store.tickets.issue("webSignIn", {
				login: loginOf(person),
				installId: appDeviceId.slice(0, appDeviceId.lastIndexOf("||")),
				codeChallenge,
				mustExist,
			});
			return c.redirect(`${back}?${encode({ signInCode })}`, 303);
		});
	}

	return app;
}
