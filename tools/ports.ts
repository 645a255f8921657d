/**
 * Callers are type-checked against a port's phone half (`x.ts`), and the browser
 * gets `x.web.ts` in its place. So that one must export the same names, with
 * types that can stand in. Run by `npm test -- ports`.
 */
import { existsSync } from "node:fs";
import { relative } from "node:path";
import { API } from "typescript/sync";

const WEB_HALF = /\.web(\.tsx?)$/;
const phoneHalfOf = (file: string) => file.replace(WEB_HALF, "$1");

const snapshot = new API().createSnapshot({ openProjects: ["tsconfig.json"] });
const [project] = snapshot.getProjects();
if (!project) throw new Error("tsconfig.json makes no project");
const { program, checker } = project;
const webHalves = program
	.getRootFileNames()
	.filter((file) => WEB_HALF.test(file));

/** The values that a file exports, each with its type. */
function exportsOf(file: string) {
	const source = program.getSourceFile(file);
	const module = source && checker.getSymbolAtLocation(source);
	const values = module
		? checker.getPropertiesOfType(checker.getTypeOfSymbol(module))
		: [];
	return new Map(
		values.map((value) => [value.name, checker.getTypeOfSymbol(value)]),
	);
}

function* faultsOf(webHalf: string) {
	if (!existsSync(phoneHalfOf(webHalf))) {
		yield "there is no phone half with the same ending";
		return;
	}
	const [phone, web] = [exportsOf(phoneHalfOf(webHalf)), exportsOf(webHalf)];
	for (const name of web.keys()) {
		if (!phone.has(name)) yield `${name} is missing on phones`;
	}
	for (const [name, wanted] of phone) {
		const given = web.get(name);
		if (!given) yield `${name} is missing in the browser`;
		else if (!checker.isTypeAssignableTo(given, wanted)) {
			yield `${name} is ${checker.typeToString(given)}, on phones ${checker.typeToString(wanted)}`;
		}
	}
}

const faults = webHalves.flatMap((file) =>
	[...faultsOf(file)].map((fault) => `${relative(".", file)}: ${fault}`),
);
console.log(faults.join("\n") || `${webHalves.length} ports agree`);
process.exitCode = faults.length > 0 ? 1 : 0;
