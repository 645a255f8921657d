/**
 * Makes the typefaces that phones need otherwise than their makers offer them:
 * `npm run fonts`. The files in assets/fonts/ are committed, beside their licences.
 */
import { copyFileSync, readFileSync, writeFileSync } from "node:fs";
import subsetFont from "subset-font";

/**
 * An iPhone centres a text in its line only if the line is as high as the
 * typeface says, and cuts off its top otherwise. Palanquin says 1.81 times its
 * size; the game's lines are 1.25 to 1.5. These make 1.25, around the same middle.
 */
const [ASCENT, DESCENT] = [1.04, 0.21];

/** Where a file's tables say something of its height, for sizes in pixels too. */
const HEIGHTS_IN_PIXELS = ["VDMX", "hdmx"];

function readTables(font: Buffer): Map<string, Buffer> {
	const entries = Array.from({ length: font.readUInt16BE(4) }, (_, i) => {
		const entry = font.subarray(12 + 16 * i);
		const [at, size] = [entry.readUInt32BE(8), entry.readUInt32BE(12)];
		const bytes = Buffer.from(font.subarray(at, at + size));
		return [entry.toString("latin1", 0, 4), bytes] as const;
	});
	return new Map(entries);
}

function checksum(bytes: Buffer): number {
	let sum = 0;
	for (let at = 0; at < bytes.length; at += 4) sum += bytes.readUInt32BE(at);
	return sum % 2 ** 32;
}

function writeTables(tables: Map<string, Buffer>): Buffer {
	const head = tables.get("head") as Buffer;
	head.writeUInt32BE(0, 8);
	const power = Math.floor(Math.log2(tables.size));
	const directory = Buffer.alloc(12 + 16 * tables.size);
	directory.writeUInt32BE(0x10000, 0);
	directory.writeUInt16BE(tables.size, 4);
	directory.writeUInt16BE(16 * 2 ** power, 6);
	directory.writeUInt16BE(power, 8);
	directory.writeUInt16BE(16 * (tables.size - 2 ** power), 10);

	let at = directory.length;
	const padded = [...tables].map(([name, bytes], i) => {
		const table = Buffer.alloc(Math.ceil(bytes.length / 4) * 4);
		bytes.copy(table);
		const entry = directory.subarray(12 + 16 * i);
		entry.write(name, "latin1");
		entry.writeUInt32BE(checksum(table), 4);
		entry.writeUInt32BE(at, 8);
		entry.writeUInt32BE(bytes.length, 12);
		at += table.length;
		return table;
	});
	const font = Buffer.concat([directory, ...padded]);
	const headAt = font.indexOf(head, directory.length);
	font.writeUInt32BE((0x1b1b0afba - checksum(font)) % 2 ** 32, headAt + 8);
	return font;
}

function withLowLines(original: Buffer): Buffer {
	const tables = readTables(original);
	for (const name of HEIGHTS_IN_PIXELS) tables.delete(name);
	const [head, hhea, os2] = ["head", "hhea", "OS/2"].map((name) =>
		tables.get(name),
	) as [Buffer, Buffer, Buffer];
	const em = head.readUInt16BE(18);
	const [ascent, descent] = [Math.round(ASCENT * em), Math.round(DESCENT * em)];
	for (const heights of [hhea.subarray(4), os2.subarray(68)]) {
		heights.writeInt16BE(ascent, 0);
		heights.writeInt16BE(-descent, 2);
		heights.writeInt16BE(0, 4);
	}
	os2.writeUInt16BE(ascent, 74);
	os2.writeUInt16BE(descent, 76);
	return writeTables(tables);
}

/** All signs from the first to the last of each pair. */
const signs = (...pairs: string[]) =>
	pairs
		.flatMap((pair) => {
			const [first = 0, last = 0] = [...pair].map((it) => it.codePointAt(0));
			return Array.from({ length: last - first + 1 }, (_, i) =>
				String.fromCodePoint(first + i),
			);
		})
		.join("");

const latin = signs(
	" ~",
	"\u00a0ſ",
	"Ơơ",
	"Ưư",
	"\u0300\u0323",
	"Ạỹ",
	"‐›",
	"₫₫",
);
const russian = signs("Ѐџ", "Ґґ", "№№", "₽₽", "−−");

/** Hints make letters crisp on coarse screens, which phones don't have. */
const smaller = { targetFormat: "truetype", noHinting: true } as const;

const original = (name: string, file: string) =>
	readFileSync(`node_modules/@expo-google-fonts/${name}/${file}.ttf`);

const fonts: Record<string, Buffer> = {
	"PalanquinDark-Regular": withLowLines(
		original("palanquin-dark", "400Regular/PalanquinDark_400Regular"),
	),
	"PalanquinDark-SemiBold": withLowLines(
		original("palanquin-dark", "600SemiBold/PalanquinDark_600SemiBold"),
	),
	// Its licence tells where it came from.
	"Palanquin-Medium": withLowLines(
		readFileSync("assets/fonts/Palanquin-Medium.ttf"),
	),
	// Draws Vietnamese and Russian on phones.
	"NotoSans-SemiBold": withLowLines(
		await subsetFont(
			original("noto-sans", "600SemiBold/NotoSans_600SemiBold"),
			latin + russian,
			smaller,
		),
	),
};

/** The journal's letterings for Vietnamese. */
for (const [name, folder] of [
	["PatrickHand", "patrick-hand"],
	["Itim", "itim"],
	["Cousine", "cousine"],
] as const) {
	const whole = original(folder, `400Regular/${name}_400Regular`);
	fonts[`${name}-Regular`] = await subsetFont(whole, latin, smaller);
}

for (const [name, font] of Object.entries(fonts)) {
	writeFileSync(`assets/fonts/${name}.ttf`, font);
	console.log(`${name}: ${Math.round(font.length / 1000)} kB`);
}

for (const [name, folder] of [
	["PalanquinDark", "palanquin-dark"],
	["NotoSans", "noto-sans"],
	["PatrickHand", "patrick-hand"],
	["Itim", "itim"],
	["DancingScript", "dancing-script"],
	["Cousine", "cousine"],
]) {
	copyFileSync(
		`node_modules/@expo-google-fonts/${folder}/LICENSE_FONT`,
		`assets/fonts/${name}-LICENSE.txt`,
	);
}
