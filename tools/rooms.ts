/**
 * What lies in a shared room serves two features, or the whole game through
 * `app/`. Finds what only one feature uses. Run by `npm test -- rooms`.
 */
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import type { StringLiteral } from "typescript/ast";
import { API } from "typescript/sync";

/** The other rooms sort by kind: a table or a recipe lies there whoever uses it. */
const SHARED = /^(components|game(?!\/battle)|ui|state|services|lib)\//;

/** By module, what imports it, tests aside. Both halves of a port are one module. */
const importers = new Map<string, Set<string>>();
const typescript = new API();
for (const file of readdirSync("src", { recursive: true, encoding: "utf8" })) {
	if (!/\.tsx?$/.test(file) || /\.test\.|^testing\//.test(file)) continue;
	const source = readFileSync(join("src", file), "utf8");
	const importer = file.replace(/(\.web)?\.tsx?$/, "");
	const { sourceFile } = typescript.createSourceFile(file, source);
	for (const { text: name } of sourceFile.imports as StringLiteral[]) {
		const module = name.replace(/^#\//, "");
		const path = name.startsWith(".") ? join(dirname(file), name) : module;
		importers.set(path, (importers.get(path) ?? new Set()).add(importer));
	}
}

/** The features and other rooms that use it, be it through shared modules. */
function usersOf(module: string): string[] {
	const users = new Set<string>();
	const reached = new Set([module]);
	for (const path of reached) {
		for (const importer of importers.get(path) ?? []) {
			if (SHARED.test(importer)) reached.add(importer);
			else users.add(importer.split("/", 2).join("/"));
		}
	}
	return [...users];
}

const faults: string[] = [];
for (const module of importers.keys()) {
	const [user, ...others] = SHARED.test(module) ? usersOf(module) : [];
	if (user?.startsWith("features/") && others.length === 0) {
		faults.push(
			`src/${module}: only ${user} uses it. Move it there, test included.`,
		);
	}
}
console.log(faults.join("\n") || "Every shared module serves the game");
process.exitCode = faults.length > 0 ? 1 : 0;
