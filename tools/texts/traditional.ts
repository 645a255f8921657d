import { mkdirSync } from "node:fs";
import { Converter, CustomConverter } from "opencc-js/cn2t";
import { filesOf, writeEntries } from "./translations";

const folder = "src/i18n/texts/zh-Hant";
const derivedFile = `${folder}/fromSimplified.json`;

/** What people in Taiwan say where the converter keeps or finds another word. */
const taiwanWords: [from: string, to: string][] = [
	["賬", "帳"],
	["臺", "台"],
	["歎", "嘆"],
	["溼", "濕"],
	["薯片", "洋芋片"],
	["}}周", "}}週"],
	["點選", "點"],
	["支援", "支持"],
	["發郵件", "寄信"],
	["心理諮詢", "心理諮商"],
	["推送", "推播"],
	["反饋", "回饋"],
	["冰激凌", "冰淇淋"],
	["酸奶", "優格"],
	["西紅柿", "番茄"],
	["土豆", "馬鈴薯"],
	["菠蘿", "鳳梨"],
];

export function traditionalConverter(): (simplified: string) => string {
	const convert = Converter({ from: "cn", to: "twp" });
	const polish = CustomConverter(taiwanWords);
	return (simplified) => polish(convert(simplified));
}

/**
 * Traditional Chinese follows from simplified Chinese. What it says in other
 * words stands in other files of its folder, and wins.
 */
export function deriveTraditional() {
	const convert = traditionalConverter();
	const own = new Set(
		filesOf("zh-Hant")
			.filter(({ file }) => file !== derivedFile)
			.flatMap(({ entries }) => Object.keys(entries)),
	);
	const derived = filesOf("zh")
		.flatMap(({ entries }) => Object.entries(entries))
		.filter(([key]) => !own.has(key))
		.map(([key, entry]) =>
			typeof entry === "string"
				? [key, convert(entry)]
				: [key, [convert(entry[0]), entry[1]]],
		);
	mkdirSync(folder, { recursive: true });
	writeEntries(derivedFile, Object.fromEntries(derived));
}
