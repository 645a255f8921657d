/**
 * Contact sheets of the battles' characters.
 *
 * A challenger has five stages as a friend over five as a foe. The last sheet
 * shows everybody on a place, the silhouettes, and the smallest size in play.
 */
import { PERSON_BOX } from "../../src/art/people/ink";
import { type NpcLook, npcPicture } from "../../src/art/people/pictures";
import { places } from "../../src/art/places";
import { BgId } from "../../src/data/ids";
import { Npc } from "../../src/data/npcs";
import { markup, sheet } from "./shared/sheet";

const STAGES = [1, 2, 3, 4, 5];
const CELL = 300;
/**
 * A numeric enum also lists its names as values, for the way back from number to name; the filter
 * drops these strings.
 */
const everybody = Object.values(Npc).filter((npc) => typeof npc === "number");
/**
 * Rests on the order of the enum: a challenger numbered after Pandora would be missing from the
 * sheets of stages.
 */
const challengers = everybody.filter((npc) => npc <= Npc.Pandora);
const shown = [...challengers, Npc.HoodedFigure, Npc.Wilds];

const picture = (look: NpcLook, x: number, y: number, size: number) =>
	`<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="${PERSON_BOX}">${markup(npcPicture(look))}</svg>`;

for (let start = 0; start < challengers.length; start += 2) {
	// Two challengers share a sheet, each with a row as friend and one as foe. The index of
	// `isFoe` counts as the row, so the second challenger as a foe is in row 2 × 1 + 1 = 3, at y
	// 900.
	const cells = challengers
		.slice(start, start + 2)
		.flatMap((npc, i) =>
			[false, true].flatMap((isFoe, row) =>
				STAGES.map((stage) =>
					picture(
						{ npc, stage, isFoe },
						(stage - 1) * CELL,
						(2 * i + row) * CELL,
						CELL,
					),
				),
			),
		);
	// The height stays at four rows, so an odd last challenger leaves the lower half empty.
	sheet(`people-${start / 2 + 1}`, 5 * CELL, 4 * CELL, cells.join(""));
}

const grounds = [
	BgId.SomethingParkPavillion,
	BgId.SomethingParkSouth,
	BgId.SomethingParkSouthII,
	BgId.SomethingParkSouthIII,
	BgId.LakeLucidSkyline,
];
// The places come first, as the ground for the figures: two rows of five start at y 90 and 340 and
// end at 590, within the 600 of the places. Silhouettes and smallest sizes advance by 150, so ten
// fit across. Those not yet shown follow from y 715, seven to a row, and three such rows end at
// 1249 of 1250.
sheet(
	"people-all",
	1500,
	1250,
	[
		...grounds.map(
			(bg, i) =>
				`<svg x="${i * CELL}" width="${CELL}" height="600" viewBox="0 0 390 780">${markup(places[bg](`place${i}`))}</svg>`,
		),
		...shown.flatMap((npc, i) => [
			picture(
				{ npc, stage: 1 + (i % 5) },
				(i % 5) * CELL + 25,
				90 + Math.floor(i / 5) * 250,
				250,
			),
			picture({ npc, stage: 1, shadow: "#4A4458" }, i * 150, 610, 100),
			picture({ npc, stage: 1 }, i * 150 + 95, 660, 50),
		]),
		...everybody
			.filter((npc) => !shown.includes(npc))
			.map((npc, i) =>
				picture(
					{ npc, stage: 1 },
					(i % 7) * 210,
					715 + Math.floor(i / 7) * 178,
					178,
				),
			),
	].join(""),
);
