/** The characters who have one picture and no stages: a build, a face, and one thing in the hand. */

import { Npc } from "#/data/npcs";
import { ring } from "../draw";
import {
	brows,
	cheeks,
	eyes,
	type Gaze,
	type Jaw,
	laugh,
	lips,
	neck,
	nose,
	type Skin,
	shutEyes,
	skull,
} from "./face";
import {
	at,
	beads,
	cord,
	disc,
	dot,
	type Figure,
	GOLD,
	glow,
	ground,
	inked,
	line,
	oval,
	pair,
	plate,
	puffs,
	shape,
	WHITE,
} from "./ink";
import { armsOf, leg, shoe } from "./limbs";
import { blossom, sparkle } from "./props";

const PALE = { tone: "#F8DCC8", shade: "#DDB09A" };
const SAND = { tone: "#F3CFA4", shade: "#D8A878" };
const TAN = { tone: "#CF9A68", shade: "#AC7546" };
const BROWN = { tone: "#96603E", shade: "#70422A" };
const BLACK = "#38304A";
const GRAY = "#D9DAE8";
const WOOD = "#B98250";
const RED = "#DB4A4F";
const BLUE = "#58A5E0";
const GREEN = "#5FA860";

/**
 * The hair over the forehead, in head coordinates. Several hairdos share it and differ only in
 * what they put behind the head, so a change here shows on all of them.
 */
const cap = (fill: string) =>
	shape(
		"-25,2! -27,-13 -15,-26 0,-28 15,-26 27,-13 25,2! 19,-11 4,-14 -6,-18! -18,-11",
		fill,
	);

/** What is behind the head, and what is in front of it. */
const HAIRDOS = {
	// False stands for an empty layer; both places must be filled because person takes the pair
	// apart by position.
	short: (fill) => [false, cap(fill)],
	// Reaches 42 below the middle of the head, past the shoulders. It still falls behind the back,
	// because person paints this layer before the body.
	long: (fill) => [
		shape("0,-29 24,-22 31,6 34,42! 0,36 -34,42! -31,6 -24,-22", fill),
		cap(fill),
	],
	bob: (fill) => [
		shape("0,-29 24,-22 32,2 30,22! -30,22! -32,2 -24,-22", fill),
		shape("-26,-9! -20,-23 0,-29 20,-23 26,-9! 0,-12", fill),
	],
	bun: (fill) => [disc(0, -34, 11, fill), cap(fill)],
	plaits: (fill) => [
		pair(puffs("27,12 29,21 30,30 30,38", 4.6, fill)),
		cap(fill),
	],
	// Big puffs make the outline behind the head, and three smaller ones cover the top of the
	// forehead.
	cloud: (fill) => [
		puffs("-27,2 -29,-14 -19,-27 0,-32 19,-27 29,-14 27,2 0,-14", 11, fill),
		puffs("-14,-21 0,-23 14,-21", 6, fill, 0),
	],
	spikes: (fill) => [
		false,
		plate(
			"-25,2 -32,-20 -21,-21 -21,-37 -8,-28 1,-42 9,-28 23,-36 22,-20 33,-18 25,2 19,-12 0,-15 -19,-12",
			fill,
		),
	],
	// Only a tuft at each side, mirrored by pair, and nothing over the forehead.
	bald: (fill) => [pair(puffs("25,-7 22,-14", 5.5, fill)), false],
} satisfies Record<string, (fill: string) => [Figure, Figure]>;

const glasses = pair(inked(ring(11, 2, 9.6, 9.6, 1.2, BLACK), 0.8));
/**
 * The top edge starts at y 9, below the eyes. As something worn it is painted before the mouth,
 * which therefore stays visible on top of it.
 */
const beard = (fill: string) =>
	shape("-23,9! -12,15 0,12 12,15 23,9! 17,29 0,39! -17,29", fill);
const brimmedHat = (fill: string): Figure => [
	oval(0, -19, 37, 7, fill),
	shape("-20,-20! -15,-36 15,-36 20,-20! 0,-17", fill),
];
/**
 * The origin is on the bottom edge, so the book stands up from the hand.
 */
const book = (fill: string): Figure => [
	plate("-11,-30 13,-30 13,0 -11,0", fill),
	line("-4,-22 7,-22", 2, WHITE),
];
/**
 * The shaft runs from 44 above the hand to 40 below it. The top is drawn around its own 0,0 and
 * then lifted by 48, so a disc at y -4 ends up 52 above the hand.
 */
const staff = (top: Figure): Figure => [
	cord("0,-44 0,40", 3, WOOD),
	at([0, -48], top),
];

/**
 * What sets one character apart from the next; person works out every other measure from it.
 * Positions in the picture grow downwards, so a larger shoulder value makes a shorter character,
 * while the feet stay where they are.
 */
interface Person {
	/** Where the shoulders are, and half the width of the waist. */
	build: readonly [shoulders: number, half: number];
	/**
	 * The tone also colours the hands, and the legs when there are no trousers.
	 */
	skin: Skin;
	jaw: Jaw;
	/**
	 * The name must be a key of HAIRDOS, so a misspelt hairdo fails the type check. The second
	 * entry is its colour.
	 */
	hair: readonly [keyof typeof HAIRDOS, string];
	/**
	 * Colours the sleeves as well as the body.
	 */
	top: string;
	/** Without trousers, the top is a gown. */
	trousers?: string;
	/** Without a gaze, the eyes are shut in a smile. */
	gaze?: Gaze;
	/**
	 * Painted last of all on the head, over anything worn there.
	 */
	mouth: Figure;
	/** Drawn around the middle of the head. */
	wears?: Figure;
	/** Drawn around the hand. */
	holds: Figure;
	/**
	 * Raises the arm on the left with an open hand, and tips the head to -5 instead of 4.
	 */
	waves?: boolean;
}

/**
 * Returns a function instead of a figure, so the body is put together only when the picture is
 * asked for. That function takes no arguments, which lets it stand in the same table as the
 * recipes that use a stage and a foe flag; it ignores both.
 */
const person =
	({
		build: [y, half],
		skin,
		jaw,
		hair: [hairdo, hairColour],
		top,
		trousers,
		gaze,
		mouth,
		wears,
		holds,
		waves,
	}: Person) =>
	(): Figure => {
		const arm = armsOf({ cloth: top, skin: skin.tone });
		// Split in two because the body has to be painted between the layers.
		const [behind, before] = HAIRDOS[hairdo](hairColour);
		// The back hair and the face are placed separately and both use this, so they keep the
		// same tilt. The neck goes to the same point without the tilt.
		const head = [100, y - 26, waves ? -5 : 4] as const;
		// With trousers the top ends halfway between the shoulders and y 190: shoulders at 80 give
		// 80 + 110 * 0.5 = 135. A gown runs down to 180 whatever the height.
		const hem = trousers ? y + (190 - y) * 0.5 : 180;
		// Only a gown widens towards the hem. With half at 15, its sides are at 85 and 115, and
		// its lower corners at 74 and 126.
		const [left, right, flare] = [100 - half, 100 + half, trousers ? 0 : 11];
		// Painted from back to front. The legs begin 6 above the hem so that the top hides their
		// upper ends. The held thing comes before the arm on the right, which lets the hand cover
		// the grip. Hair goes over the eyes, and then come brows, anything worn, nose and mouth,
		// so a hat can cover the brows but not the mouth. Brows follow the gaze's frown divided by
		// 8; without one, -6 gives -0.75, while a frown of 0 is kept.
		return [
			ground(half + 22),
			at(head, behind),
			pair(
				[
					leg(
						`${100 + half / 2},${hem - 6} 110,183`,
						trousers ?? skin.tone,
						half - 2,
						10,
					),
					at([110, 182], shoe(BLACK)),
				],
				100,
			),
			shape(
				`90,${y}! 110,${y}! ${right - 1},${y + 9} ${right + 1},${y + 30} ${right + flare},${hem}! 100,${hem + 3} ${left - flare},${hem}! ${left - 1},${y + 30} ${left + 1},${y + 9}`,
				top,
			),
			beads(`100,${y + 19} 100,${y + 29}`, 1.7, WHITE),
			waves
				? arm(
						`${left + 3},${y + 8} ${left - 16},${y + 22} ${left - 26},${y + 7}`,
						{ hand: "open", otherThumb: true },
					)
				: arm(
						`${left + 3},${y + 8} ${left - 16},${y + 24} ${left - 5},${y + 36}`,
					),
			at([right + 29, y + 20], holds),
			arm(
				`${right - 3},${y + 8} ${right + 11},${y + 30} ${right + 24},${y + 24}`,
			),
			at([100, y - 26], neck(skin)),
			at(
				head,
				skull(jaw, skin),
				cheeks(),
				gaze ? eyes(skin, gaze) : shutEyes(-3.4),
				before,
				brows(-8, (gaze?.frown ?? -6) / 8),
				wears,
				nose(skin),
				mouth,
			),
		];
	};

/**
 * Keyed by character so that the table can be spread in among the other recipes, where a character
 * without any recipe is a type error. An empty gaze is not the same as none: it gives open eyes
 * with the default look, while leaving it out shuts them. Small parts such as mouths and held
 * things are made as this table loads, and the rest waits for the call.
 */
export const townsfolk = {
	[Npc.Madison]: person({
		build: [80, 16],
		skin: BROWN,
		jaw: "pointed",
		hair: ["bob", BLACK],
		top: "#F2B8C6",
		trousers: BLACK,
		gaze: { closed: 0.3, lashes: true },
		mouth: lips(4, 1.6, -8, "#C42F55"),
		holds: [
			plate("-7,-20 9,-20 7,2 -5,2", WHITE),
			plate("-9,-24 11,-24 11,-19 -9,-19", WOOD),
		],
	}),
	[Npc.Broadway]: person({
		build: [84, 23],
		skin: TAN,
		jaw: "full",
		hair: ["short", BLACK],
		top: "#8C5BC0",
		trousers: WHITE,
		mouth: laugh(1.3),
		holds: [
			cord("0,6 2,-16", 4, BLACK),
			disc(3, -22, 7, GRAY),
			sparkle(17, -36),
		],
		waves: true,
	}),
	[Npc.Culver]: person({
		build: [82, 18],
		skin: PALE,
		jaw: "long",
		hair: ["short", "#C9692E"],
		top: "#4E7F78",
		trousers: WOOD,
		gaze: { look: [2, 0], closed: 0.2 },
		mouth: lips(4, 0.6),
		wears: shape("-28,-13! -22,-30 8,-34 31,-20 26,-12! 0,-17", RED),
		holds: [
			plate("-6,-20 24,-20 24,2 -6,2", BLACK),
			at([-6, -22, -18], plate("0,-5 30,-5 30,1 0,1", WHITE)),
		],
	}),
	[Npc.Destiny]: person({
		build: [90, 17],
		skin: BROWN,
		jaw: "round",
		hair: ["cloud", "#5A3A78"],
		top: "#3F4F9C",
		gaze: { look: [1.6, -1.6], lashes: true },
		mouth: lips(4, 2),
		wears: pair(inked(ring(27, 15, 5, 5, 1.8, GOLD), 0.8)),
		holds: [
			glow(3, -17, 22, "#E6D4FF"),
			disc(3, -17, 12, "#CDB4F5"),
			sparkle(3, -17),
		],
	}),
	[Npc.Beverly]: person({
		build: [82, 15],
		skin: PALE,
		jaw: "pointed",
		hair: ["long", "#F5D470"],
		top: "#F280A8",
		gaze: { closed: 0.4, lids: BLUE, lashes: true },
		mouth: lips(3.4, 1.6, 0, "#C42F55"),
		wears: pair(oval(10, -23, 9, 5.6, BLACK)),
		holds: [
			line("-6,14 0,0 6,14"),
			plate("-11,12 13,12 16,38 -14,38", "#5CCBB0"),
		],
	}),
	[Npc.Pacifica]: person({
		build: [88, 19],
		skin: TAN,
		jaw: "round",
		hair: ["long", "#5A3A2C"],
		top: "#3FB8B0",
		trousers: "#2C5F8A",
		gaze: {},
		mouth: laugh(),
		wears: at([22, -14], blossom(WHITE)),
		holds: [
			shape("10,-72! 24,-30 24,40 10,82! -4,40 -4,-30", GOLD),
			line("10,-62 10,72", 3, RED),
		],
		waves: true,
	}),
	[Npc.Yandai]: person({
		build: [98, 19],
		skin: SAND,
		jaw: "long",
		hair: ["bald", GRAY],
		top: "#6B8A6A",
		gaze: { closed: 0.3, frown: -8 },
		mouth: lips(4, 2),
		wears: beard(GRAY),
		holds: [
			cord("12,-12 22,-20", 3, "#B8573E"),
			disc(3, -23, 2.6, "#B8573E"),
			oval(3, -12, 13, 10, "#B8573E"),
		],
	}),
	[Npc.FuJing]: person({
		build: [92, 16],
		skin: SAND,
		jaw: "round",
		hair: ["bun", BLACK],
		top: RED,
		trousers: BLACK,
		gaze: { look: [2, -1.6], lashes: true },
		mouth: laugh(0.8),
		holds: [
			line("0,-4 12,-24 16,-44", 1.1),
			plate("16,-44 3,-66 22,-82 34,-60", BLUE),
			line("16,-44 22,-82", 1),
			line("3,-66 34,-60", 1),
		],
	}),
	[Npc.Greta]: person({
		build: [106, 22],
		skin: PALE,
		jaw: "full",
		hair: ["plaits", "#E0A050"],
		top: GREEN,
		gaze: { frown: 10, closed: 0.15 },
		mouth: lips(5, 2),
		holds: staff([
			line("-11,0 11,0", 3),
			[-10, -3, 3, 10].map((x) => line(`${x},0 ${x},-11`, 2.4)),
		]),
	}),
	[Npc.Morbus]: person({
		build: [84, 15],
		skin: { tone: "#DCE4C8", shade: "#B2BE9C" },
		jaw: "long",
		hair: ["short", "#6A6480"],
		top: "#9DB4CC",
		gaze: { closed: 0.5, frown: -14, look: [0, 1.6] },
		mouth: lips(3, -1.4),
		wears: [
			oval(2, -30, 17, 8, BLUE, 8),
			disc(4, -39, 3.4, WHITE),
			dot(0, 10, 3.2, "#F2807C"),
		],
		holds: [cord("0,4 4,-26", 3.4, WHITE), line("0,2 3,-18", 1.4, RED)],
	}),
	[Npc.Luden]: person({
		build: [112, 16],
		skin: TAN,
		jaw: "round",
		hair: ["spikes", "#F59432"],
		top: GOLD,
		trousers: "#8C5BC0",
		gaze: { look: [2, -2] },
		mouth: laugh(1.1),
		holds: [
			disc(4, -18, 5.5, RED),
			disc(0, -44, 5.5, BLUE),
			disc(-14, -68, 5.5, GREEN),
		],
		waves: true,
	}),
	[Npc.Canes]: person({
		build: [82, 27],
		skin: BROWN,
		jaw: "square",
		hair: ["short", BLACK],
		top: "#C9692E",
		trousers: "#40507A",
		gaze: { size: 0.85, pupil: 3.2 },
		mouth: laugh(0.9),
		wears: beard(BLACK),
		holds: [cord("0,8 4,-20", 5, WHITE), puffs("0,-24 8,-23", 4, WHITE, 1.5)],
	}),
	[Npc.Invidere]: person({
		build: [78, 14],
		skin: PALE,
		jaw: "pointed",
		hair: ["long", "#2F7A5C"],
		top: "#27503F",
		gaze: { closed: 0.42, frown: 12, look: [2.2, 1.2], lashes: true },
		mouth: lips(3.4, -1, 8),
		holds: [
			cord("0,6 2,-14", 3, GOLD),
			oval(3, -26, 10, 13, GOLD),
			oval(3, -26, 6.6, 9.6, "#DFF4FF"),
		],
	}),
	[Npc.Esse]: person({
		build: [100, 20],
		skin: BROWN,
		jaw: "full",
		hair: ["cloud", WHITE],
		top: "#F6EBD3",
		mouth: lips(5, 2.4),
		holds: [
			line("0,4 4,-24", 2.2, GREEN),
			at([4, -28, 0, 1.4], blossom("#F59432")),
		],
	}),
	[Npc.Bool]: person({
		build: [104, 21],
		skin: SAND,
		jaw: "square",
		hair: ["bob", WHITE],
		top: BLACK,
		trousers: WHITE,
		gaze: { closed: 0.3 },
		mouth: lips(5, 0),
		holds: staff([disc(0, -4, 13, GREEN), line("-6,-4 -2,1! 6,-9", 3, WHITE)]),
	}),
	[Npc.String]: person({
		build: [72, 13],
		skin: TAN,
		jaw: "long",
		hair: ["plaits", "#B8573E"],
		top: "#E8C8F0",
		trousers: "#4E7F78",
		gaze: { size: 0.95 },
		mouth: laugh(0.7),
		holds: [
			line("10,-8 20,20 8,50 22,80 12,98", 1.6, RED),
			disc(3, -14, 11, RED),
			line("-5,-20 4,-16 10,-7", 1.1),
			line("-7,-13 0,-10 4,-4", 1.1),
		],
		waves: true,
	}),
	[Npc.Cogito]: person({
		build: [96, 18],
		skin: PALE,
		jaw: "long",
		hair: ["bald", "#8A7A70"],
		top: "#8A6240",
		trousers: "#565A6E",
		gaze: { look: [-1.6, -2], pupil: 2.8 },
		mouth: lips(3, 0, -12),
		wears: glasses,
		holds: book("#3F4F9C"),
	}),
	[Npc.TheGreatFriend]: person({
		build: [78, 31],
		skin: TAN,
		jaw: "full",
		hair: ["cloud", "#F7D98A"],
		top: "#F5A86A",
		mouth: laugh(1.2),
		holds: [
			glow(3, -18, 22, "#FFE9A0"),
			shape("3,-5! -9,-18 -6,-28 3,-24! 12,-28 15,-18", "#F2607C"),
		],
		waves: true,
	}),
	[Npc.Kyler]: person({
		build: [100, 17],
		skin: PALE,
		jaw: "square",
		hair: ["short", "#A87848"],
		top: BLUE,
		trousers: "#C9A468",
		gaze: {},
		mouth: lips(6, 2.6, -6),
		wears: brimmedHat("#E5D3AE"),
		holds: staff([
			oval(0, -8, 11, 14, "#EAF6FA"),
			line("-8,-14 8,-2", 0.8),
			line("8,-14 -8,-2", 0.8),
		]),
	}),
};
