import type { PetElement } from "#/data/elements";
import { ItemId } from "#/data/itemIds";
import type { Pet } from "#/data/pet";
import { elementOfPet } from "#/data/petElement";
import {
	rollVivid,
	Vivid,
	type VividRollOptions,
	vividElement,
	vividToRowCol,
} from "#/data/vivids";
import { choose } from "#/lib/random";

/** The rarest vivid of each chart, in the order of the charts. */
const rarestVivids = [
	Vivid.Tartarean,
	Vivid.Elysian,
	Vivid.Infernal,
	Vivid.Antediluvian,
	Vivid.Stygian,
	Vivid.Cartesian,
];

/** The chart of no element. */
const PLAIN_CHART = 0;
const GHOST_ROLLS = 5;

const chartOf = (element: PetElement) =>
	rarestVivids.findIndex((vivid) => vividElement(vivid) === element);

const isRarest = (pet: Pet) =>
	pet.isVivid && rarestVivids.includes(pet.variant);

/** A deviant has no second chart of its element, whose rarest vivid it could change to. */
export const isBeyondDreamReaper = (pet: Pet) =>
	isRarest(pet) && elementOfPet(pet).isDeviant;

const rollIn = (vividChart: number | undefined, bounds?: VividRollOptions) =>
	rollVivid({ ...bounds, vividChart, useGhostMushroomProbs: true });

/** One of the charts on which the pet keeps its element. */
function pickOwnChart(pet: Pet) {
	const { element, isDeviant } = elementOfPet(pet);
	return isDeviant ? chartOf(element) : choose([PLAIN_CHART, chartOf(element)]);
}

function rollGhostMushroom(pet: Pet): Vivid {
	const chart = pickOwnChart(pet);
	let vivid = rollIn(chart);
	for (let rolls = 1; rolls < GHOST_ROLLS && vivid === pet.variant; rolls++)
		vivid = rollIn(chart);
	return vivid;
}

function rollCosmicTruffle(pet: Pet): Vivid {
	const { element, isDeviant } = elementOfPet(pet);
	const charts = [...rarestVivids.keys()].filter((chart) =>
		chart === PLAIN_CHART ? isDeviant : chart !== chartOf(element),
	);
	return rollIn(choose(charts));
}

function rollDreamReaper(pet: Pet): Vivid {
	if (isRarest(pet)) {
		return pet.variant === Vivid.Tartarean
			? (rarestVivids[chartOf(elementOfPet(pet).element)] as Vivid)
			: Vivid.Tartarean;
	}
	const { row, col } = pet.isVivid
		? vividToRowCol(pet.variant)
		: { row: 0, col: 0 };
	return rollIn(pickOwnChart(pet), {
		minRow: col === 3 ? row + 1 : row,
		minCol: (col + 1) % 4,
	});
}

/** The vivid that each mushroom gives a pet. */
export const mushroomRolls: Partial<Record<ItemId, (pet: Pet) => Vivid>> = {
	[ItemId["Ghost mushroom"]]: rollGhostMushroom,
	[ItemId["Cosmic truffle"]]: rollCosmicTruffle,
	[ItemId["Dream reaper"]]: rollDreamReaper,
};

export const isMushroom = (itemId: ItemId) => itemId in mushroomRolls;
