/** The splash picture and the app's icons. */
import { writeFileSync } from "node:fs";
import { createRequire } from "node:module";
import { Resvg } from "@resvg/resvg-js";
import { sad } from "../../src/art/creatures/sad";
import {
	blob,
	chain,
	ellipse,
	join,
	placed,
	rotate,
	type Shape,
	shift,
	squash,
	stroke,
	toLayers,
} from "../../src/art/draw";

const SKY = "#C1DEDE";
// Resolving fails without the file; the renderer would just leave the title out.
const FONT = createRequire(import.meta.url).resolve(
	"@expo-google-fonts/outfit/800ExtraBold/Outfit_800ExtraBold.ttf",
);

const markup = (shapes: readonly Shape[]) =>
	toLayers([...shapes])
		.map(
			({ props }) =>
				`<path d="${props.d}" fill="${props.fill}" fill-opacity="${props.fillOpacity ?? 1}"/>`,
		)
		.join("");

/** A drawing that stands on (100, 176) goes onto the globe, leaning outwards. */
const onGlobe = (
	shapes: readonly Shape[],
	degrees: number,
	size = 1,
): Shape[] =>
	shapes.map((shape) =>
		placed(
			shape,
			chain(
				squash(size, size),
				shift(GLOBE.x - 100, GLOBE.y - GLOBE.radius - 174),
				rotate(degrees, GLOBE.x, GLOBE.y),
			),
		),
	);

const GLOBE = { x: 200, y: 440, radius: 132 };

const cloud = (x: number, y: number, size: number, opacity: number): Shape => ({
	...placed(
		blob(
			[
				[-60, 12],
				[-46, -8],
				[-22, -8],
				[-2, -30],
				[24, -22],
				[36, -6],
				[58, 2],
				[56, 16],
				[0, 18],
				[-52, 18],
			],
			"white",
		),
		chain(squash(size, size, 0, 0), shift(x, y)),
	),
	opacity,
});

const tree: Shape[] = [
	stroke(
		[
			[100, 180],
			[99, 140],
			[104, 100],
		],
		17,
		"#7A5C50",
		10,
	),
	stroke(
		[
			[100, 146],
			[114, 124],
			[126, 104],
		],
		8,
		"#7A5C50",
		5,
	),
	join(
		ellipse(72, 92, 34, 30, "#41A98A"),
		ellipse(134, 90, 36, 31, "#41A98A"),
		ellipse(102, 58, 42, 37, "#41A98A"),
		ellipse(104, 96, 34, 25, "#41A98A"),
	),
	join(
		ellipse(66, 82, 20, 16, "#6CCBAF"),
		ellipse(96, 46, 26, 20, "#6CCBAF"),
		ellipse(132, 79, 20, 16, "#6CCBAF"),
	),
	join(
		ellipse(84, 68, 6, 6, "#F3AD37"),
		ellipse(122, 60, 6, 6, "#F3AD37"),
		ellipse(146, 100, 6, 6, "#F3AD37"),
		ellipse(62, 104, 6, 6, "#F3AD37"),
	),
	join(
		ellipse(82, 66, 2, 2, "#FFE7A8"),
		ellipse(120, 58, 2, 2, "#FFE7A8"),
		ellipse(144, 98, 2, 2, "#FFE7A8"),
		ellipse(60, 102, 2, 2, "#FFE7A8"),
	),
];

const mushroom: Shape[] = [
	blob(
		[
			[92, 130, 0.4],
			[108, 130, 0.4],
			[110, 178, 0.4],
			[90, 178, 0.4],
		],
		"#F3EBE8",
	),
	blob(
		[
			[60, 134, 0.5],
			[72, 100],
			[100, 84],
			[128, 100],
			[140, 134, 0.5],
			[100, 140],
		],
		"#8D97E4",
	),
	join(
		ellipse(84, 112, 7, 7, "#DCE0F8"),
		ellipse(114, 118, 9, 9, "#DCE0F8"),
		ellipse(102, 97, 5, 5, "#DCE0F8"),
	),
];

const sprout: Shape[] = [
	stroke(
		[
			[100, 180],
			[99, 156],
			[102, 132],
		],
		7,
		"#4C8A74",
		3,
	),
	blob(
		[
			[102, 134, 0],
			[112, 112],
			[138, 104, 0.3],
			[130, 130],
		],
		"#41A98A",
	),
	blob(
		[
			[101, 142, 0],
			[90, 124],
			[66, 120, 0.3],
			[76, 142],
		],
		"#6CCBAF",
	),
];

const tuft: Shape[] = [
	blob(
		[
			[92, 178, 0],
			[90, 164, 0],
			[98, 172, 0],
			[103, 158, 0],
			[105, 172, 0],
			[113, 166, 0],
			[109, 178, 0],
		],
		"#4F8C77",
	),
];

const { x, y, radius } = GLOBE;

const land = (
	fill: string,
	points: readonly (readonly [number, number])[],
): Shape => blob(points, fill);

/** Grass and flowers on the near side of the globe. */
const meadow: Shape[] = [
	...(
		[
			[-84, -28, 0.6],
			[-34, -64, 0.55],
			[62, -52, 0.6],
			[18, -14, 0.7],
			[-58, 34, 0.75],
			[88, 34, 0.7],
			[10, 52, 0.75],
			[-20, 112, 0.8],
			[52, 104, 0.75],
		] as const
	).flatMap(([dx, dy, size]) =>
		tuft.map((shape) => ({
			...placed(
				shape,
				chain(squash(size, size), shift(x + dx - 100, y + dy - 176)),
			),
			opacity: 0.55,
		})),
	),
	join(
		...(
			[
				[-60, -44],
				[-48, -36],
				[40, -30],
				[84, -12],
				[-96, 14],
				[34, 30],
			] as const
		).map(([dx, dy]) => ellipse(x + dx, y + dy, 3.4, 3.4, "#FBE9C8")),
	),
];

/** A little round world with somebody on it. */
const world = (): string =>
	markup([
		...onGlobe(tree, 27, 0.92),
		...onGlobe(mushroom, -40, 0.62),
		...onGlobe(sprout, 62, 0.5),
		...onGlobe(mushroom, -62, 0.34),
		ellipse(x, y, radius, radius, "#6FA892"),
	]) +
	`<clipPath id="globe"><circle cx="${x}" cy="${y}" r="${radius}"/></clipPath><g clip-path="url(#globe)">` +
	markup([
		land("#5F9782", [
			[x - 150, y + 20],
			[x - 80, y - 8],
			[x - 10, y + 24],
			[x + 70, y + 2],
			[x + 150, y + 34],
			[x + 140, y + 150],
			[x - 140, y + 150],
		]),
		land("#4F8571", [
			[x - 150, y + 84],
			[x - 60, y + 62],
			[x + 20, y + 92],
			[x + 90, y + 66],
			[x + 150, y + 84],
			[x + 120, y + 160],
			[x - 120, y + 160],
		]),
		...meadow,
		{ ...ellipse(x - 2, y - radius + 9, 46, 9, "#2F5A4B"), opacity: 0.35 },
	]) +
	"</g>" +
	markup([
		...onGlobe(tuft, -22, 0.7),
		...onGlobe(tuft, 12, 0.8),
		...onGlobe(tuft, 44, 0.7),
		...onGlobe(sad(3).shapes, -4, 0.74),
	]);

const sky = markup([
	{ ...ellipse(x, y - 50, 196, 196, "#D3E9E6"), opacity: 0.7 },
	{ ...ellipse(88, 246, 42, 42, "#FFF3DA"), opacity: 0.6 },
	ellipse(88, 246, 28, 28, "#FFF3DA"),
	cloud(64, 282, 0.72, 0.95),
	cloud(338, 348, 0.55, 0.7),
	cloud(54, 540, 0.6, 0.55),
	cloud(340, 566, 0.85, 0.75),
]);

const title = `<g font-family="Outfit" font-weight="800" text-anchor="middle" fill="#24474B"><text x="200" y="104" font-size="58">Nimbrel</text><text x="200" y="158" font-size="58">Plovan</text></g>`;

function render(file: string, width: number, view: string, content: string) {
	const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${view}">${content}</svg>`;
	const picture = new Resvg(svg, {
		fitTo: { mode: "width", value: width },
		font: { fontFiles: [FONT], loadSystemFonts: false },
	});
	writeFileSync(file, picture.render().asPng());
	console.log(file);
}

const background = `<rect x="-400" y="-400" width="1600" height="1600" fill="${SKY}"/>`;

/** The creature alone, large: it must be known at 16 points. */
const face = markup(sad(3).shapes);

render(
	"assets/splash.png",
	1080,
	"0 0 400 660",
	background + sky + title + world(),
);
render("assets/icon.png", 1024, "10 6 180 180", background + face);
// Android cuts its own shape out of the middle two thirds.
render("assets/icon-foreground.png", 1024, "-50 -46 300 300", face);
render("assets/favicon.png", 48, "22 16 156 156", face);
// Android draws the shape alone, in one colour: white shows, black is cut out.
const shape = face
	.replaceAll('fill="white"', 'fill="cut"')
	.replaceAll(/fill="(black|#3E3E60)"/g, 'fill="white"')
	.replaceAll('fill="cut"', 'fill="black"');
render(
	"assets/notification.png",
	96,
	"16 10 168 168",
	`<mask id="shape">${shape}</mask><rect width="200" height="200" fill="white" mask="url(#shape)"/>`,
);
