/** A contact sheet of the activities' landscapes and the goal's mountains. */
import { wellnessActivityBgMap } from "../../src/art/activityPlaces";
import { PLACE_BOX } from "../../src/art/places/place";
import { goalMountains } from "../../src/art/things/goalMountains";
import { cell, markup, sheet } from "./shared/sheet";

const places = Object.entries(wellnessActivityBgMap).map(([id, recipe], i) =>
	cell(
		`<svg width="390" height="844" viewBox="${PLACE_BOX}">${markup(recipe(`place${id}`))}</svg>`,
		(i % 4) * 400,
		Math.floor(i / 4) * 854,
	),
);
const mountains = goalMountains.map((mountain, i) =>
	cell(
		`<rect width="100" height="100" fill="#515181"/>${markup(mountain())}`,
		1200,
		854 + i * 210,
		2,
	),
);
sheet("activities", 1590, 1698, [...places, ...mountains].join(""));
