import { createHash } from "node:crypto";
import {
	mkdirSync,
	readdirSync,
	readFileSync,
	renameSync,
	writeFileSync,
} from "node:fs";
import { deserialize, serialize } from "node:v8";

const HERE = new URL("./", import.meta.url);
export const KEPT = new URL("../../build/chat/", import.meta.url);

/** Another one once anything in this folder has changed. */
function fingerprint() {
	const hash = createHash("sha256").update(process.version);
	for (const name of readdirSync(HERE, { recursive: true })
		.map(String)
		.sort()) {
		if (/(?<!\.test)\.(ts|txt)$/.test(name)) {
			hash.update(name).update(readFileSync(new URL(name, HERE)));
		}
	}
	return hash.digest("hex");
}
const current = fingerprint();

/** What takes seconds to learn is learned once, and then read from a file. */
export function keep<Learned>(name: string, learn: () => Learned): Learned {
	const file = new URL(name, KEPT);
	try {
		const kept = deserialize(readFileSync(file));
		if (kept.current === current) return kept.learned;
	} catch {
		// Nothing was learned yet, or its file is damaged.
	}
	const learned = learn();
	try {
		mkdirSync(KEPT, { recursive: true });
		// Others may be reading it.
		const written = new URL(`${name}.${process.pid}`, KEPT);
		writeFileSync(written, serialize({ current, learned }));
		renameSync(written, file);
	} catch (error) {
		console.warn(`What pets have learned can't be kept: ${error}`);
	}
	return learned;
}
