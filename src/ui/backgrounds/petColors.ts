/*
 * Works out the colours of a pet from its nature, element, id and variant. One colour comes from
 * the list of its nature and the other from the list of its element, and an HCL interpolator joins
 * the two. The first also serves as the background, except for vivid pets, whose dark background
 * is chosen by contrast with their body. Components go through usePetColors, which keeps the
 * result between renders.
 */
import { interpolateHcl } from "d3-interpolate";
import { useMemo } from "react";
import { Nature, PetElement } from "#/data/elements";
import type { Pet } from "#/data/pet";
import { elementOfPet } from "#/data/petElement";
import { vividColorMap } from "#/data/vividColors";
import { choose } from "#/lib/random";
import { contrastOf } from "../contrast";

/**
 * The lists of both maps feed a draw that is repeated from the pet's id, so changing a list can
 * recolour pets that already exist.
 */
const elementColorMap: Record<PetElement, readonly string[]> = {
	[PetElement.Wood]: ["#0ABE52", "#1BC085", "#46EA9B", "#5BE761"],
	[PetElement.Fire]: ["#B61111", "#E01E69", "#EA4646", "#EA6D46"],
	[PetElement.Earth]: ["#D77F17", "#FBB500", "#FFC328", "#FEB55F"],
	[PetElement.Metal]: ["#7A67F1", "#D035E9", "#F537A9", "#CBA3FF"],
	[PetElement.Water]: ["#3D4EE5", "#0080F6", "#0047FF", "#6C7BFF"],
};

const natureColorMap: Record<Nature, readonly string[]> = {
	[Nature.Aggressive]: ["#FFA6A6", "#FF8282", "#DF9C9C"],
	[Nature.Assertive]: ["#FF8F77", "#F39B69", "#F58F55"],
	[Nature.Manipulative]: ["#E4E90A", "#D9DD1E", "#DFED39"],
	[Nature.Constructive]: ["#F5D564", "#FFDA57", "#FCDF79"],
	[Nature.Resistive]: ["#C294FC", "#DB8FFF", "#FD89FF"],
	[Nature.Responsive]: ["#A8B1FF", "#9EA5EB", "#CABDFF"],
	[Nature.Predictive]: ["#A9D1F5", "#98BEE0", "#B3CEDE"],
	[Nature.Adaptive]: ["#67C3B2", "#70E7AE", "#6AD7C3"],
	[Nature.Susceptive]: ["#99DEE2", "#AAE5D4", "#8CD2D7"],
	[Nature.Receptive]: ["#89D895", "#87CBB3", "#95D0B5"],
	[Nature.Reactive]: ["#F090C4", "#FF93AD", "#FFA6C6"],
	[Nature.Proactive]: ["#EDA2FA", "#F7C6FF", "#E399DB"],
};

/** Behind vivid creatures, whose own colours are loud. */
const vividBgMap: Record<PetElement, string> = {
	[PetElement.Wood]: "#43565A",
	[PetElement.Fire]: "#62304B",
	[PetElement.Earth]: "#5A4343",
	[PetElement.Metal]: "#49435A",
	[PetElement.Water]: "#43475A",
};

/** The same at dead of night, for a body that would melt into them. */
const deepVividBgMap: Record<PetElement, string> = {
	[PetElement.Wood]: "#1A2427",
	[PetElement.Fire]: "#2B1321",
	[PetElement.Earth]: "#281C1C",
	[PetElement.Metal]: "#201C2A",
	[PetElement.Water]: "#1C1E2A",
};

/**
 * Chooses between the two dark backgrounds of an element. A variant without a known primary colour
 * gets the usual one.
 */
function vividBgOf(element: PetElement, variant: number): string {
	const [usual, deep] = [vividBgMap[element], deepVividBgMap[element]];
	const body = vividColorMap[variant]?.primary;
	if (!body) return usual;
	// The deep background must be a real gain, not just an alternative. With a contrast of 1.5 on
	// the usual one, a deep one at 2.0 is taken, but a deep one at 1.2 is not. From 1.69 upwards
	// the usual one stays in any case.
	const asUsual = contrastOf(body, usual);
	return asUsual < 1.69 && contrastOf(body, deep) > asUsual ? deep : usual;
}

interface PetColors {
	color1: string;
	color2: string;
	bgColor: string;
	/** From `color1` at 0 to `color2` at 1. */
	interpolator: (t: number) => string;
}

export type ColouredPet = Pick<
	Pet,
	"id" | "nature" | "isVivid" | "speciesId" | "variant"
>;

/** The pair of colours that is a pet's own, drawn from its id and never stored. */
export function petColors(pet: ColouredPet): PetColors {
	// A deviant pet takes its second colour from `baseEl`, while its vivid background still
	// follows `element`.
	const { element, baseEl, isDeviant } = elementOfPet(pet);
	// The prefixes give the two draws different seeds, though both come from the same id.
	const color1 = choose(natureColorMap[pet.nature], `nat-${pet.id}`) as string;
	const color2 = choose(
		elementColorMap[isDeviant ? baseEl : element],
		`el-${pet.id}`,
	) as string;
	return {
		color1,
		color2,
		bgColor: pet.isVivid ? vividBgOf(element, pet.variant) : color1,
		interpolator: interpolateHcl(color1, color2),
	};
}

/**
 * The memo looks at three fields, so a new pet object with equal values keeps the same result and
 * interpolator. A change of `nature` or `speciesId` alone doesn't refresh it.
 */
export function usePetColors(pet: ColouredPet): PetColors {
	// biome-ignore lint/correctness/useExhaustiveDependencies: only a mushroom changes a pet's colours while a screen shows it
	return useMemo(() => petColors(pet), [pet.id, pet.isVivid, pet.variant]);
}
