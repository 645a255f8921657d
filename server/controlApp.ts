import type { Context } from "hono";
import { z } from "zod";
import { createApp, limitBodies, readJson } from "./http";
import type { Store } from "./store";
import type { SyncAnswer } from "./syncProtocol";

const clockOrder = z.object({
	offsetMs: z.number().default(0),
	fault: z.enum(["status", "unreadable", "silent"]).optional(),
});
const answerOrder = z.object({
	drop: z.boolean().optional(),
	delayMs: z.number().max(600_000).optional(),
});

const limitOrder = z.object({ limit: z.int().min(1) });
const lifetimeOrder = z.object({ seconds: z.number().min(0).max(86_400) });
/** With `known` false the server plays one that predates those calls. */
const pendingOrder = z.object({ known: z.boolean() });

const noSuchOrder = (c: Context) => c.json({ error: "No such order." }, 404);

/** Lets tests play what rarely happens: POST an order as JSON. */
export function controlApp(store: Store) {
	const orders: Record<string, (body: unknown) => unknown> = {
		"/reset": () => store.reset(),
		"/clock": (body) => {
			const { offsetMs, fault } = clockOrder.parse(body);
			store.setClock(offsetMs, fault);
		},
		"/next-sync": (body) => store.forceSync(body as SyncAnswer),
		"/next-answer": (body) => store.orderNextAnswer(answerOrder.parse(body)),
		"/install-limit": (body) =>
			store.setInstallLimit(limitOrder.parse(body).limit),
		"/token-lifetime": (body) =>
			store.setAccessLifetime(lifetimeOrder.parse(body).seconds * 1000),
		"/pending-identities": (body) =>
			store.setKnowsPendingIdentities(pendingOrder.parse(body).known),
		"/accounts": () =>
			store.accounts.all().map((account) => ({
				...account,
				installs: store.installs
					.all()
					.filter(({ accountTag }) => accountTag === account.tag)
					.map(({ id, isLocked }) => ({ id, isLocked })),
				head: store.saves.head(account.tag),
				backup: store.saves.backup(account.tag),
				keptCopies: store.saves.keptCopies(account.tag),
			})),
		"/push-tokens": () => store.pushTokens(),
	};

	const app = createApp();
	// A page in a browser always names its origin; orders come from tests only.
	app.use(async (c, next) =>
		c.req.header("origin") ? noSuchOrder(c) : next(),
	);
	app.use(limitBodies);
	for (const [path, obey] of Object.entries(orders)) {
		app.post(path, async (c) =>
			c.json((await obey(await readJson(c))) ?? { ok: true }),
		);
	}
	return app.notFound(noSuchOrder);
}
