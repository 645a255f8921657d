/*
 * Pictures, their names and their files are checked against one another, and icons against what
 * they should show. Name tables are compared with the file tables and with the folder on disk,
 * which is read by a relative path, so the working directory must be the one that holds "assets".
 * Components are rendered to static markup and compared as strings: equal markup means the same
 * drawing, and an empty string means nothing was drawn.
 */
import { readdirSync } from "node:fs";
import { renderToStaticMarkup } from "react-dom/server";
import { expect, test, vi } from "vitest";
import { PetElement } from "#/data/elements";
import { ItemId } from "#/data/itemIds";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SkillId } from "#/data/skillIds";
import { ItemSprite } from "../sprites/ItemSprite";
import { BattleStatIcon } from "./BattleStatIcon";
import { ElementStone } from "./ElementStone";
import { pictureFiles } from "./files";
import { itemImgMap } from "./itemImages";
import { moveFiles } from "./moveFiles";
import { getSkillPicture, getSkillSource, moveSquaresMap } from "./moveImages";
import { NamedEffectIcon } from "./NamedEffectIcon";
import { SvgGiftsIcon, SvgLetGoIcon } from "./symbols";

// Nothing moves here.
vi.mock("react-native-reanimated", () => ({
	default: { createAnimatedComponent: (component: unknown) => component },
}));

const html = renderToStaticMarkup;

test("pictures go by the names of items and moves", () => {
	expect(itemImgMap[ItemId["King's crown"]]).toBe("kings_crown");
	expect(itemImgMap[ItemId["Panic II Bucket Hat"]]).toBe("panic_ii_bucket_hat");
	expect(itemImgMap[ItemId["DownBad wish"]]).toBe("downbad_wish");
	expect(moveSquaresMap[SkillId.ReturnToTheForest]).toBe(
		"ms_return_to_the_forest",
	);
	// Items and moves go into one pool, so an item that clashes with a move is caught as well.
	const names = [
		...Object.values(itemImgMap),
		...Object.values(moveSquaresMap),
	];
	// A set drops repeats, so a smaller size means a shared name. Items called "A-b" and "A b"
	// would do that, as both turn into "a_b".
	expect(new Set(names).size).toBe(names.length);
});

test("every item has its picture, and no picture is without its item", () => {
	const names = Object.values(itemImgMap).sort();
	// Only the extension is cut off, so anything else lying in the folder counts as a picture too
	// and fails the comparison.
	const files = readdirSync("assets/pictures").map((file) =>
		file.replace(/\.\w+$/, ""),
	);
	// Comparing whole sorted lists works both ways: a missing picture fails, and so does a spare
	// one.
	expect(files.sort()).toEqual(names);
	expect(Object.keys(pictureFiles).sort()).toEqual(names);
});

test("an unknown item takes up no room", () => {
	const log = vi.spyOn(console, "log").mockImplementation(() => {});
	expect(html(<ItemSprite itemId={1 as ItemId} frameSize={50} />)).toBe("");
	expect(log).toHaveBeenCalledWith("No img for item id", 1);
	expect(html(<ItemSprite itemId={ItemId["Top hat"]} />)).not.toBe("");
	// Still one call after the top hat was drawn, so an item with a picture logs nothing.
	expect(log).toHaveBeenCalledTimes(1);
	log.mockRestore();
});

test("every move with a square has its packaged file", () => {
	expect(Object.keys(moveFiles).sort()).toEqual(
		Object.values(moveSquaresMap).sort(),
	);
	expect(getSkillPicture(SkillId.AlloyBurst)).toContain("ms_alloy_burst");
});

test("moves without a square show the confused face", () => {
	expect(getSkillSource(SkillId.Diminish)).toBe("confused_grumpy");
	// A number outside the enum finds no square either and ends at the same fallback.
	expect(getSkillSource(999 as SkillId)).toBe("confused_grumpy");
	expect(getSkillPicture(SkillId.Diminish)).toContain("confused_grumpy");
});

test("each effect has a drawing of its own, incited chaos one for all its kinds", () => {
	const drawn = (id: number) => html(<NamedEffectIcon battleEffectId={id} />);
	const own = Array.from({ length: 48 }, (_, i) => drawn(i + 1));
	const chaos = Array.from({ length: 10 }, (_, i) => drawn(i + 51));
	expect(new Set(own).size).toBe(48);
	expect(new Set(chaos).size).toBe(1);
	expect(own).not.toContain(chaos[0]);
	// The kinds of incited chaos run from 51 to 60, so 61 is the first number past them.
	expect(drawn(61)).toBe("");

	// A move's picture stands in, always as small as a badge.
	const large = { height: 100, width: 100 };
	const blast = NamedEffectId.darkBlast;
	const face = html(<NamedEffectIcon battleEffectId={blast} {...large} />);
	expect(face).toContain("width:26px");
});

test("stats and elements show what they are, and nothing false", () => {
	const stat = (name: string) => html(<BattleStatIcon stat={name} />);
	expect(stat("chanceToCrit")).toBe(stat("critChance"));
	// "toString" is a name that plain objects inherit, so a bare look-up in a table would find a
	// function there. The icon must stay empty all the same.
	expect(["willpower", "", "toString"].map(stat)).toEqual(["", "", ""]);

	const none = html(<ElementStone />);
	const water = html(<ElementStone element={PetElement.Water} />);
	const strayed = html(<ElementStone element={PetElement.Water} isDeviant />);
	expect(new Set([none, water, strayed]).size).toBe(3);
	// Being deviant changes the stone only when there is an element to stray from.
	expect(html(<ElementStone isDeviant />)).toBe(none);
});

test("the let-go icon is of one colour, and a gift can stand without its shadow", () => {
	// Gathers the value of each fill attribute. The set folds repeats, so a single entry proves
	// that all the filled parts share one colour.
	const colours = (markup: string) =>
		new Set(markup.match(/(?<=fill=")[^"]+/g));
	expect([...colours(html(<SvgLetGoIcon />))]).toEqual(["#AEA9A3"]);
	expect([...colours(html(<SvgLetGoIcon fill="white" />))]).toEqual(["white"]);
	expect(html(<SvgGiftsIcon />)).toContain("<ellipse");
	// The shadow is told by its height, because the knot of the bow is an ellipse too and stays.
	expect(html(<SvgGiftsIcon noShadow />)).not.toContain('cy="80.5"');
});
