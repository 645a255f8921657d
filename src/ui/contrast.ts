import { hcl, rgb } from "d3-color";

/** The contrast with which everybody can read a text. */
export const READABLE = 4.5;
/** The same for letters of 24 points and more. */
export const READABLE_LARGE = 3;
/** For grounds through which a picture shines a little. */
const TO_SPARE = 0.2;

function luminance(color: string): number {
	const { r, g, b } = rgb(color);
	const [red, green, blue] = [r, g, b].map((channel) => {
		const share = channel / 255;
		return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
	}) as [number, number, number];
	return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** From 1 for colours equally light to 21 for black on white. */
export function contrastOf(a: string, b: string): number {
	const ratio = (luminance(a) + 0.05) / (luminance(b) + 0.05);
	return Math.max(ratio, 1 / ratio);
}

function mixed(ground: string, color: string, opacity = 1): string {
	const [below, above] = [rgb(ground), rgb(color)];
	const share = above.opacity * opacity;
	// "transparent" has no channels.
	if (share === 0) return ground;
	const mix = (a: number, b: number) => a + (b - a) * share;
	return rgb(
		mix(below.r, above.r),
		mix(below.g, above.g),
		mix(below.b, above.b),
	).formatHex();
}

const found = new Map<string, string>();

/** Each text and each painted view asks again at every drawing. */
function remembered(key: string, find: () => string): string {
	const tone = found.get(key) ?? find();
	found.set(key, tone);
	return tone;
}

/** What is seen where a colour, translucent or not, lies over another. */
export const laidOver = (ground: string, color: string) =>
	remembered(`${color} over ${ground}`, () => mixed(ground, color));

/** A colour, or its nearest darker or lighter tone that can be read on the ground. */
export const readableTone = (ground: string, color: string) =>
	remembered(`${ground} ${color}`, () => {
		const darker = contrastOf(ground, "#000") > contrastOf(ground, "#fff");
		const tone = hcl(color);
		while (
			contrastOf(tone.formatHex(), ground) < READABLE &&
			tone.l > 0 &&
			tone.l < 100
		) {
			tone.l += darker ? -1 : 1;
		}
		return tone.formatHex();
	});

/** A text's colour that lets the ground through, as far as it can still be read. */
export const quietTone = (
	ground: string,
	color: string,
	strength: number,
	needed = READABLE,
) =>
	remembered(`${ground} ${color} ${strength} ${needed}`, () => {
		for (let share = strength; share < 1; share += 0.02) {
			const tone = mixed(ground, color, share);
			if (contrastOf(tone, ground) >= needed + TO_SPARE) return tone;
		}
		return color;
	});

/** Letters on a bright face: white where that can be read, else a deep tone of the face's own hue. */
export const inkOn = (face: string) =>
	remembered(face, () => {
		if (contrastOf(face, "#fff") >= READABLE) return "#ffffff";
		const ink = hcl(face);
		ink.c = Math.min(ink.c, 35);
		ink.l = 18;
		return readableTone(face, ink.formatHex());
	});
