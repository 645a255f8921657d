/*
 * Collects the English wording of each key from the source files and the data tables into one map
 * sorted by key. readEnglish reads the text calls of each file under src, then gatherTexts joins
 * the uses that agree on a text and reports those that don't. The faults of both steps come back
 * as one list beside the texts.
 */
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { readTextCalls, type TextUse } from "./calls";

interface EnglishText {
	english: string;
	uses: TextUse[];
}

/** Every English text by key, in the order of all catalogs. */
export type EnglishTexts = Map<string, EnglishText>;

// Sorted here and never on a phone, whose engine may sort otherwise.
const collator = new Intl.Collator("en");
export const byKey = (a: string, b: string) => collator.compare(a, b);

function sourceFiles(folder: string): string[] {
	return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
		const path = join(folder, entry.name);
		if (entry.isDirectory()) return sourceFiles(path);
		// The lookbehind leaves out x.test.ts, x.test.tsx and x.d.ts, while x.ts and x.tsx pass.
		return /(?<!\.test|\.d)\.tsx?$/.test(entry.name) ? [path] : [];
	});
}

export function gatherTexts(
	uses: TextUse[],
	tables: Record<string, string>,
): { texts: EnglishTexts; faults: string[] } {
	const gathered: EnglishTexts = new Map();
	const faults: string[] = [];
	const tableUses = Object.entries(tables).map(([key, english]) => ({
		key,
		english,
		place: "the data tables",
		values: {},
	}));
	// Table texts come last, so where a call and a table disagree, the call's English stays and
	// the table is the one reported.
	for (const use of [...uses, ...tableUses]) {
		const known = gathered.get(use.key);
		if (!known) gathered.set(use.key, { english: use.english, uses: [use] });
		else if (known.english === use.english) known.uses.push(use);
		else {
			faults.push(
				`${use.place} ${use.key} says "${use.english}", but "${known.english}" at ${known.uses[0]?.place}`,
			);
		}
	}
	const sorted = [...gathered].sort(([a], [b]) => byKey(a, b));
	return { texts: new Map(sorted), faults };
}

export async function readEnglish() {
	const sources = sourceFiles("src").map((file) =>
		readTextCalls(file, readFileSync(file, "utf8")),
	);
	// Loaded late: the tables' own modules may show texts, which needs the lists.
	const { tableTexts } = await import("./tables");
	const { texts, faults } = gatherTexts(
		sources.flatMap(({ uses }) => uses),
		tableTexts(),
	);
	return { texts, faults: [...sources.flatMap((s) => s.faults), ...faults] };
}
