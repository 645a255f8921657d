import { createRequire } from "node:module";
import { build } from "esbuild";

export type App = typeof import("./app");

/** What lies outside the sync: each start of the app is handed its own. */
const ports =
	/^#\/(platform\/|services\/(?!account\/)|i18n$|ui\/ask$|lib\/uuid$)|\/afterLoad$|\/reminders\/queue$/;
const isBundled = (path: string) =>
	/^([.#]|nimbrel-id-ui\/)/.test(path) && !ports.test(path);

const requirePackage = createRequire(import.meta.url);

/**
 * The stores and the engine's queue are module state, so each start of each
 * phone runs the modules anew. `edit` changes their code, to plant a fault.
 */
export async function bundleApp(edit = (code: string) => code) {
	const { outputFiles } = await build({
		entryPoints: ["tools/sync/app.ts"],
		bundle: true,
		write: false,
		format: "cjs",
		supported: { "dynamic-import": false },
		plugins: [
			{
				name: "outside",
				setup: ({ onResolve }) =>
					onResolve({ filter: /./ }, ({ path, kind }) =>
						kind !== "entry-point" && !isBundled(path)
							? { path, external: true }
							: undefined,
					),
			},
		],
	});
	// Time passes only by the schedule's steps: no timer of the app ever fires.
	const run = new Function(
		"module",
		"require",
		"setTimeout",
		"fetch",
		edit(outputFiles[0]?.text ?? ""),
	);
	const packages = new Map<string, unknown>();

	/** `outside` holds the exports of all ports, by name. */
	return (outside: object, fetch: unknown): App => {
		const module = { exports: {} };
		function require(path: string) {
			if (ports.test(path)) return outside;
			if (!packages.has(path)) packages.set(path, requirePackage(path));
			return packages.get(path);
		}
		run(module, require, () => {}, fetch);
		return module.exports as App;
	};
}

export type StartApp = Awaited<ReturnType<typeof bundleApp>>;
