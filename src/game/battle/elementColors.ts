import { PetElement } from "#/data/elements";

/** A skill's element, or -1 for a skill without one. */
export type ElementKey = PetElement | -1;

/** The tag behind the name of a skill that is cast. */
export const moveCardBgBorderColorMap: Record<ElementKey, string> = {
	[PetElement.Water]: "#4574D6",
	[PetElement.Metal]: "#B476DA",
	[PetElement.Earth]: "#CA9100",
	[PetElement.Fire]: "#C33737",
	[PetElement.Wood]: "#22AC83",
	[-1]: "#515259",
};

/** The pulse behind the words of battle. */
export const moveCardCostBgMap: Record<ElementKey, string> = {
	[PetElement.Water]: "#205CDF",
	[PetElement.Metal]: "#C691E5",
	[PetElement.Earth]: "#E5A500",
	[PetElement.Fire]: "#F14E4E",
	[PetElement.Wood]: "#37BC94",
	[-1]: "#292A2E",
};
