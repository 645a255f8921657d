/**
 * The pictures of all stickers: small files in assets/stickers, the table that
 * names them, and a contact sheet.
 *
 *   npm run art -- stickers                 all of them
 *   npm run art -- stickers BirthdaySad     only these, larger on the sheet
 */
import { mkdirSync, writeFileSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import { type Shape, toLayers } from "../../src/art/draw";
import { StickerId } from "../../src/data/ids";
import { stickerResourceMap } from "../../src/ui/stickers/names";
import { cell, chosen, label, markup, sheet } from "./shared/sheet";
import { portraits } from "./stickers/portraits";
import { scenes } from "./stickers/scenes";

const FOLDER = "assets/stickers";
const TABLE = "src/ui/stickers/pictures.ts";
/** Three pixels a point at the usual 80 points. */
const SIDE = 240;
/** Width of the white rim, in parts of the sticker's side. */
const RIM = 0.036;

const recipes: Partial<Record<StickerId, () => Shape[]>> = {
	...portraits,
	...scenes,
};

const svg = (view: string, inner: string) =>
	`<svg xmlns="http://www.w3.org/2000/svg" viewBox="${view}">${inner}</svg>`;

/** The drawing on white card, cut out along its outline, with a soft shadow. */
function cutOut(shapes: readonly Shape[]): string {
	const art = markup(toLayers(shapes));
	const bounds = new Resvg(svg("0 0 200 200", art)).getBBox();
	if (!bounds) throw new Error("An empty sticker");
	const content = Math.max(bounds.width, bounds.height);
	const side = content / (1 - 2 * RIM - 0.04);
	const rim = side * RIM;
	const x = bounds.x + bounds.width / 2 - side / 2;
	const y = bounds.y + bounds.height / 2 - side * 0.49;
	const card = (colour: string, more = "") =>
		`<g fill="${colour}" stroke="${colour}" stroke-width="${2 * rim}" stroke-linejoin="round" ${more}>${markup(
			toLayers(shapes.map(({ outlines }) => ({ fill: colour, outlines }))),
		)}</g>`;
	const shadow = `<filter id="soft" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="${side * 0.008}"/></filter>
		<g filter="url(#soft)" opacity="0.28" transform="translate(0 ${side * 0.012})">${card("#2B3A4A")}</g>`;
	return svg(`${x} ${y} ${side} ${side}`, shadow + card("white") + art);
}

const wanted = process.argv.slice(2);
const names = Object.keys(StickerId).filter((name) => Number.isNaN(+name));

mkdirSync(FOLDER, { recursive: true });
const pictures: [string, string][] = [];
let bytes = 0;
for (const name of chosen(names, wanted)) {
	const id = StickerId[name as keyof typeof StickerId];
	const recipe = recipes[id];
	if (!recipe) {
		console.log(`${name} isn't drawn yet`);
		continue;
	}
	const picture = new Resvg(cutOut(recipe()), {
		fitTo: { mode: "width", value: SIDE * 2 },
	});
	const png = picture.render().asPng();
	const file = await sharp(png)
		.resize(SIDE)
		.webp({ quality: 72, alphaQuality: 80, effort: 6 })
		.toBuffer();
	writeFileSync(`${FOLDER}/${stickerResourceMap[id]}.webp`, file);
	bytes += file.length;
	pictures.push([name, png.toString("base64")]);
}
console.log(`${pictures.length} stickers, ${Math.round(bytes / 1024)} KB`);

const across = wanted.length ? 4 : 10;
const step = wanted.length ? 300 : 160;
sheet(
	`stickers${wanted.length ? `-${wanted[0]}` : ""}`,
	across * step,
	Math.ceil(pictures.length / across) * (step + 20),
	pictures
		.map(([name, data], i) => {
			const [x, y] = [
				(i % across) * step,
				Math.floor(i / across) * (step + 20),
			];
			const picture = (size: number) =>
				`<image href="data:image/png;base64,${data}" width="${size}" height="${size}"/>`;
			return (
				cell(picture(step - 10), x + 5, y + 16) + label(name, x + 4, y + 12, 12)
			);
		})
		.join(""),
);

if (wanted.length === 0) {
	const files = Object.entries(stickerResourceMap)
		.filter(([id]) => recipes[Number(id) as StickerId])
		.map(([, name]) => name)
		.sort();
	const local = (name: string) =>
		name.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase());
	writeFileSync(
		TABLE,
		`// Written by tools/art/stickers.ts.
import type { ImageSourcePropType } from "react-native";
${files.map((name) => `import ${local(name)} from "../../../assets/stickers/${name}.webp";`).join("\n")}

/** The packaged picture of each sticker, by resource name. */
export const stickerPictures: Record<string, ImageSourcePropType> = {
${files.map((name) => `\t${name.includes("_") ? `${name}: ${local(name)}` : name},`).join("\n")}
};
`,
	);
}
