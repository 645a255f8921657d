import { readFileSync } from "node:fs";
import { plovanTextKey } from "../../src/i18n/textKey";

// npm run text:key -- "English text" …   (without texts: reads them from stdin)
// A line is a text; a line break or tab inside a text is written \n or \t.
const given = process.argv.slice(2);
const lines = (given.length > 0 ? given.join("\n") : readFileSync(0, "utf8"))
	.replace(/\n$/, "")
	.split("\n");

for (const line of lines) {
	const english = line.replaceAll("\\n", "\n").replaceAll("\\t", "\t");
	const key = `ui:${plovanTextKey(english)}`;
	console.log(lines.length > 1 ? `${key}\t${line}` : key);
}
