/** Where a recipe's drawing stands: in its cell, and between the pets on a contact sheet. */
import { glee } from "../../../src/art/creatures/glee";
import { sad } from "../../../src/art/creatures/sad";
import { toLayers } from "../../../src/art/draw";
import { lakeLucid } from "../../../src/art/places/lakeLucid";
import type { SkillAnimInfo } from "../../../src/game/battle/animations";
import { cell, label, markup, sheet } from "../shared/sheet";
import { CASTER, type Recipe, TARGET } from "./kit";

/**
 * Width over height of the box. Ranged animations are fixed at 3, whatever their frame size. A
 * melee one without a frameHeight counts as square, and one that gives only a frameHeight of 200
 * gets 400 / 200 = 2.
 */
export const aspectOf = ({
	isRanged,
	frameWidth = 400,
	frameHeight,
}: SkillAnimInfo) => (isRanged ? 3 : frameWidth / (frameHeight ?? frameWidth));

/** Undoes the scale, mirror and offset that the player gives the box. */
export function intoCell(info: SkillAnimInfo) {
	const {
		isRanged,
		scale = 1,
		scaleX = 1,
		scaleY = 1,
		left = 0,
		top = 0,
	} = info;
	// The offsets are in points while the drawing is in units, so they are divided by this before
	// use. A melee left of 30 becomes 20 units and moves x from 50 to 70.
	const pointsAUnit = isRanged ? 1.3 : 1.5;
	const x = (isRanged ? 150 : 50) + left / pointsAUnit;
	const y = 50 + top / pointsAUnit;
	// SVG applies these from right to left: the offset point goes to the origin, the inverse scale
	// is taken there, and the result moves to the middle of a cell 100 high. A square melee box
	// with scale 2 and left 30 gives translate(50 50) scale(0.5 0.5) translate(-70 -50), so the
	// point (70, 50) lands in the centre. A scaleX of -1 is its own inverse and mirrors back. No
	// scale may be 0, as the division would give Infinity.
	return `translate(${50 * aspectOf(info)} 50) scale(${1 / (scale * scaleX)} ${1 / (scale * scaleY)}) translate(${-x} ${-y})`;
}

/**
 * The 42 is 100 units at the 0.42 scale, so the creature's own x of 100 lands on the x asked for.
 */
const standing = (creature: typeof sad, x: number) =>
	cell(markup(toLayers(creature(3).shapes)), x - 42, 10, 0.42);

type Entry = readonly [name: string, info: SkillAnimInfo, recipe: Recipe];

/** Moments of each animation, over the pets on the battle's default ground. */
export function writeContactSheets(entries: Entry[]) {
	for (const isRanged of [false, true]) {
		const ofKind = entries.filter(([, info]) => info.isRanged === isRanged);
		// Width of one moment, moments in a strip, strips side by side, and rows on a page. A
		// ranged page therefore holds 16 animations and a melee page 26, and both come out about
		// 1,820 units wide.
		const [width, moments, across, down] = isRanged
			? [300, 6, 1, 16]
			: [112, 8, 2, 13];
		const pets = isRanged
			? standing(glee, CASTER) + standing(sad, TARGET)
			: standing(sad, 50);
		// Stops once the first index of a page is past the end, so a kind with no entries writes
		// no sheet, 26 melee entries fill one page and 27 start a second.
		for (let page = 0; page * across * down < ofKind.length; page++) {
			const some = ofKind.slice(
				page * across * down,
				(page + 1) * across * down,
			);
			const rows = some.map(([name, { left = 0, top = 0 }, recipe], i) => {
				// The sampled moments stay clear of both ends, where an animation may show little.
				// Eight moments run from 0.75 / 8.5, about 0.09, to 7.75 / 8.5, about 0.91. A
				// nonzero top pushes the frame down by 66 and spaces the moments 1.6 times wider,
				// to make room for art that reaches above or below the pets.
				const frames = Array.from({ length: moments }, (_, moment) =>
					cell(
						cell(
							pets + recipe((moment + 0.75) / (moments + 0.5)),
							isRanged ? 0 : 6 - left / 2,
							top ? 66 : 0,
							1,
						),
						moment * width * (top ? 1.6 : 1),
						0,
					),
				);
				// Shrinking a strip with a nonzero top to 0.62 nearly cancels its wider spacing,
				// as 1.6 * 0.62 is 0.99, and fits its height in the row: (66 + 100) * 0.62 is
				// about 103 of the 104 available. Change these numbers together, or strips will
				// overlap. Entries fill a row before starting the next, so melee entry 3 goes to
				// column 1, row 1.
				return cell(
					cell(frames.join(""), top ? 14 : 0, 0, top ? 0.62 : 1) +
						label(name, 2, 10),
					(i % across) * (moments * width + 16),
					Math.floor(i / across) * 104,
				);
			});
			// The height follows the rows in use, so a last page with 5 melee entries is 3 rows,
			// or 312 units, high.
			const [w, h] = [
				across * (moments * width + 16),
				Math.ceil(some.length / across) * 104,
			];
			// The backdrop is stretched to the page without keeping its proportions, then dimmed
			// by a rectangle that has no fill set and so paints black at 20%. It must come before
			// the rows in the markup, since SVG paints later elements on top.
			const ground = `<svg width="${w}" height="${h}" viewBox="0 120 390 400" preserveAspectRatio="none">${markup(lakeLucid("ground"))}</svg><rect width="${w}" height="${h}" opacity=".2"/>`;
			sheet(
				`${isRanged ? "ranged" : "melee"}-${page + 1}`,
				w,
				h,
				ground + rows.join(""),
			);
		}
	}
}
