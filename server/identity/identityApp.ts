import { randomUUID } from "node:crypto";
import { type Context, Hono } from "hono";
import { z } from "zod";
import { type Env, readJson } from "../http";
import { credentialShape } from "../providers/idTokens";
import { isSameLogin, type Login } from "../providers/persons";
import type { Store } from "../store";
import type { Identity } from "./identities";
import { freePlayerId, playerIdProblem } from "./names";
import { pictureIds } from "./pictures";
import { checkProof, proofShape } from "./proof";
import { Refusal } from "./refusal";
import type { Session } from "./sessions";

const AUDIENCE = process.env.EXPO_PUBLIC_ACCOUNT_AUDIENCE || "plovan";

const text = z.string().max(200);
const exchangeShape = credentialShape.extend({
	audience: text,
	deferCreation: z.boolean().optional(),
});
const refreshShape = z.object({ refreshToken: text });
const verifyShape = proofShape.extend({
	provider: credentialShape.shape.provider,
});

const bodyOf = async <Body>(c: Context, shape: z.ZodType<Body>) =>
	shape.parse(await readJson(c));

/** The account service, for paths under `/v1`. */
export function identityApp(store: Store) {
	const { identities, sessions, tickets, idTokens } = store;

	function sessionOf(c: Context): Session {
		const token = c.req.header("authorization")?.match(/^Bearer (.+)$/)?.[1];
		const session = token && sessions.byAccessToken(token);
		if (!session) throw new Refusal("invalid_access_token");
		return session;
	}

	// Sessions end with their identity, so a caller always has one.
	const identityOf = (c: Context) =>
		identities.get(sessionOf(c).identityId) as Identity;

	function answerAccount(c: Context) {
		const identity = identityOf(c);
		return c.json({
			...identity,
			identities: identities
				.logins(identity.id)
				.map(({ provider, email }) => ({ provider, email })),
			products: store.owners.accountOfIdentity(identity.id) ? ["plovan"] : [],
		});
	}

	function whyUnavailable(playerId: string, askerId: string) {
		const holder = identities.holderOfPlayerId(playerId) ?? askerId;
		return (
			playerIdProblem(playerId) ?? (holder === askerId ? undefined : "taken")
		);
	}

	/** An identity has one login a provider, and a login one identity. */
	function requireRoom(identityId: string, login: Login, leaving?: Login) {
		const isProviderTaken =
			login.provider !== leaving?.provider &&
			identities
				.logins(identityId)
				.some(({ provider }) => provider === login.provider);
		if (isProviderTaken || identities.holderOf(login)) {
			throw new Refusal("identity_in_use");
		}
	}

	/** A change belongs to the session that began it, and lapses when its login is gone. */
	function requireChange<Change extends { sessionId: string; from: Login }>(
		{ sessionId, identityId }: Session,
		change: Change | undefined,
	) {
		if (
			change?.sessionId !== sessionId ||
			identities.holderOf(change.from) !== identityId
		) {
			throw new Refusal("change_expired");
		}
		return change;
	}

	const app = new Hono<Env>().onError((error, c) => {
		if (error instanceof Refusal) {
			return c.json({ error: error.message }, error.status);
		}
		// The JSON parser's own message would quote the body, tokens and all.
		if (error instanceof SyntaxError) {
			return c.json({ error: "invalid_request", message: "Not JSON." }, 400);
		}
		if (error instanceof z.ZodError) {
			const message = z.prettifyError(error);
			return c.json({ error: "invalid_request", message }, 400);
		}
		return c.json({ error: "internal_error" }, 500);
	});

	app.post("/sessions/exchange", async (c) => {
		const request = await bodyOf(c, exchangeShape);
		if (request.audience !== AUDIENCE) throw new Refusal("invalid_audience");
		const login = await idTokens.verify(request);
		const known = identities.holderOf(login);
		if (!known && request.deferCreation) {
			const pendingTicket = tickets.issue("pendingIdentity", {
				login,
				accountTag: randomUUID(),
			});
			return c.json({ kind: "pending", pendingTicket });
		}
		const id = known ?? identities.create(login);
		return c.json({ ...sessions.start(id), account: { id, isNew: !known } });
	});
	app.post("/sessions/refresh", async (c) => {
		const { refreshToken } = await bodyOf(c, refreshShape);
		const session = sessions.byRefreshToken(refreshToken);
		if (!session) throw new Refusal("invalid_refresh_token");
		return c.json(sessions.renew(session));
	});
	app.post("/sessions/logout", async (c) => {
		const { refreshToken } = await bodyOf(c, refreshShape);
		const session = sessions.byRefreshToken(refreshToken);
		if (session) sessions.end(session);
		return c.body(null, 204);
	});

	app.get("/me", answerAccount);

	app.get("/pictures", (c) =>
		c.json({
			pictures: pictureIds.map((id) => ({
				id,
				imageUrl: new URL(`/pictures/${id}.png`, c.req.url).href,
			})),
		}),
	);
	app.put("/me/picture", async (c) => {
		const { pictureId } = await bodyOf(c, z.object({ pictureId: text }));
		const identity = identityOf(c);
		if (!pictureIds.includes(pictureId)) throw new Refusal("unknown_picture");
		identities.update({ ...identity, pictureId });
		return answerAccount(c);
	});

	app.post("/me/player-id/generate", async (c) => {
		const { seed } = await bodyOf(c, z.object({ seed: text.default("") }));
		const identity = identityOf(c);
		identity.playerId ??= freePlayerId(seed, (playerId) =>
			Boolean(identities.holderOfPlayerId(playerId)),
		);
		identities.update(identity);
		return answerAccount(c);
	});
	app.get("/player-ids/:id/available", (c) => {
		const reason = whyUnavailable(c.req.param("id"), identityOf(c).id);
		return c.json({ available: !reason, reason });
	});
	app.put("/me/player-id", async (c) => {
		const { playerId } = await bodyOf(c, z.object({ playerId: text }));
		const identity = identityOf(c);
		if (identity.playerId === null) throw new Refusal("no_player_id");
		// Asked again after a lost answer.
		if (identity.playerId === playerId) return answerAccount(c);
		if (identity.playerIdChangesLeft < 1) throw new Refusal("no_changes_left");
		const reason = whyUnavailable(playerId, identity.id);
		if (reason) throw new Refusal(reason);
		identity.playerIdChangesLeft--;
		identities.update({ ...identity, playerId });
		return answerAccount(c);
	});

	app.post("/me/identities", async (c) => {
		const login = await idTokens.verify(await bodyOf(c, credentialShape));
		const { identityId } = sessionOf(c);
		if (identities.holderOf(login) !== identityId) {
			requireRoom(identityId, login);
			identities.setLogin(identityId, login);
		}
		return answerAccount(c);
	});

	app.post("/me/identity-change/verify", async (c) => {
		const session = sessionOf(c);
		const { provider, ...proof } = await bodyOf(c, verifyShape);
		await checkProof(store, session, proof);
		const from = identities
			.logins(session.identityId)
			.find((login) => login.provider === provider);
		if (!from) throw new Refusal("identity_change_unavailable");
		const { sessionId } = session;
		const changeToken = tickets.issue("loginChange", { sessionId, from });
		return c.json({ changeToken });
	});
	app.post("/me/identity-change/select", async (c) => {
		const { changeToken, credential } = await bodyOf(
			c,
			z.object({ changeToken: text, credential: credentialShape }),
		);
		const to = await idTokens.verify(credential);
		const session = sessionOf(c);
		// "Choose another account" comes back with the confirmation token.
		const { sessionId, from } = requireChange(
			session,
			tickets.read("loginChange", changeToken) ??
				tickets.read("loginConfirmation", changeToken),
		);
		if (isSameLogin(from, to)) throw new Refusal("same_identity");
		requireRoom(session.identityId, to, from);
		tickets.spend(changeToken);
		return c.json({
			confirmationToken: tickets.issue("loginConfirmation", {
				sessionId,
				from,
				to,
			}),
			oldEmail: from.email,
			newEmail: to.email,
		});
	});
	app.post("/me/identity-change/confirm", async (c) => {
		const { confirmationToken } = await bodyOf(
			c,
			z.object({ confirmationToken: text }),
		);
		const session = sessionOf(c);
		const { from, to } = requireChange(
			session,
			tickets.read("loginConfirmation", confirmationToken),
		);
		requireRoom(session.identityId, to, from);
		store.sql.transaction(() => {
			tickets.spend(confirmationToken);
			identities.removeLogin(session.identityId, from.provider);
			identities.setLogin(session.identityId, to);
		});
		return answerAccount(c);
	});

	app.post("/me/deletion/verify", async (c) => {
		await checkProof(store, sessionOf(c), await bodyOf(c, proofShape));
		return c.body(null, 204);
	});
	app.delete("/me", async (c) => {
		const session = sessionOf(c);
		await checkProof(store, session, await bodyOf(c, proofShape));
		store.deleteIdentity(session.identityId);
		return c.body(null, 204);
	});

	return app;
}
