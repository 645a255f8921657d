/** Answers the game's requests from a script: for the failures that the stand-in doesn't make, on a clock that stands still. */
import { onTestFinished, vi } from "vitest";
import { identityClient } from "#/services/account/identityClient";

// biome-ignore lint/suspicious/noExplicitAny: each procedure has an input of its own
type Answer = object | ((input: any) => unknown);

/** By procedure ("plovan.sync") or path ("/v1/me"). What has no answer is offline. */
export type Script = Record<string, Answer | undefined>;

/** Thrown by an answer, it plays a server that lacks the procedure. */
export const notFound = new Error("No such procedure");

export const session = {
	accessToken: "access",
	accessTokenExpiresAt: "2999-01-01T00:00:00Z",
	refreshToken: "refresh",
};

const accountData = {
	username: "Wren",
	numPets: 0,
	hasVerifiedNumber: false,
};

const account = { accountTag: "wren", ...accountData };

export const linkedDevice = {
	accountTag: account.accountTag,
	hasBackup: true,
	data: accountData,
};

/** The answer of a sync that brings this world. */
export const loads = (backup: object) => ({
	kind: "load",
	revision: "head",
	account,
	backup,
});

const nimbrelId = { id: "n1", playerId: "wren7", identities: [], products: [] };

const usual: Script = {
	"/v1/sessions/exchange": { ...session, account: { id: "n1" } },
	"/v1/sessions/logout": {},
	"/v1/me": nimbrelId,
	"/v1/me/player-id/generate": nimbrelId,
	"plovan.sync": ({ upload, descendsFrom }) => {
		const revision = upload?.revision ?? descendsFrom.at(-1);
		return { kind: revision ? "saved" : "upload", revision, account };
	},
};

export function scriptServer(given: Script = {}) {
	const script = { ...usual, ...given };
	const calls: { name: string; input: unknown }[] = [];

	async function answer(name: string, input: unknown) {
		calls.push({ name, input });
		const reply = script[name];
		if (!reply) throw new TypeError("Failed to fetch");
		return typeof reply === "function" ? reply(input) : reply;
	}

	const call = (path: string, input: unknown) =>
		answer(path.replace("public.", ""), input).then(
			(data) => ({ result: { data } }),
			(error) => {
				if (error !== notFound) throw error;
				const data = { code: "NOT_FOUND", httpStatus: 404 };
				return { error: { message: error.message, code: -32004, data } };
			},
		);

	vi.stubGlobal(
		"fetch",
		vi.fn(async (address: string, options: RequestInit = {}) => {
			const { pathname, searchParams } = new URL(address, "http://server");
			const text = options.body ?? searchParams.get("input") ?? "{}";
			const input = JSON.parse(String(text));
			const [, paths] = pathname.split("/trpc/");
			let body: unknown;
			if (!paths) body = await answer(pathname, input);
			else if (!searchParams.has("batch")) body = await call(paths, input);
			else {
				body = await Promise.all(
					paths.split(",").map((path, place) => call(path, input[place])),
				);
			}
			return new Response(JSON.stringify(body));
		}),
	);
	onTestFinished(() => identityClient.signOut());

	return {
		/** Can be changed while the test runs. */
		script,
		inputsOf: (wanted: string) =>
			calls.filter(({ name }) => name === wanted).map(({ input }) => input),
	};
}
