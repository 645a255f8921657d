/**
 * Draws the game's pictures and contact sheets: `npm run art` lists what there
 * is, `npm run art -- creatures plants` draws two. A word that is no name goes to
 * the name before it: `npm run art -- creatures sad envy`.
 *
 * A name is a file in art/, and its comment's first words are its line in the list.
 */
import { spawnSync } from "node:child_process";
import { readdirSync, readFileSync } from "node:fs";

const FOLDER = "tools/art";
const names = readdirSync(FOLDER)
	.flatMap((file) => file.match(/^([^.]+)\.ts$/)?.[1] ?? [])
	.sort();

function aboutOf(name: string) {
	const source = readFileSync(`${FOLDER}/${name}.ts`, "utf8");
	const [, words = ""] = source.match(/^\/\*\*[\s*]+([^:.]+)/) ?? [];
	return words.replace("\n *", "");
}

const runs: string[][] = [];
for (const word of process.argv.slice(2)) {
	if (names.includes(word)) runs.push([word]);
	else runs.at(-1)?.push(word);
}
if (runs.length === 0) {
	for (const name of names) console.log(`${name.padEnd(16)} ${aboutOf(name)}`);
}
for (const [name, ...words] of runs) {
	const program = ["--import", "tsx", `${FOLDER}/${name}.ts`, ...words];
	const { status } = spawnSync(process.execPath, program, { stdio: "inherit" });
	if (status !== 0) process.exit(status ?? 1);
}
