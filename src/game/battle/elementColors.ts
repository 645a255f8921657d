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

type Shades = Record<
	"highlight" | "banner" | "stripe" | "border" | "shadow" | "dark",
	string
>;

export const elementColorScheme: Record<ElementKey, Shades> = {
	[PetElement.Water]: {
		highlight: "#44B1EF",
		banner: "#268FCA",
		stripe: "#204B8C",
		border: "#0D3C83",
		shadow: "#20275E",
		dark: "#1E2245",
	},
	[PetElement.Metal]: {
		highlight: "#AFB5EF",
		banner: "#8C92CD",
		stripe: "#7E83B1",
		border: "#666B9B",
		shadow: "#515682",
		dark: "#434876",
	},
	[PetElement.Earth]: {
		highlight: "#FFC56F",
		banner: "#F2A22A",
		stripe: "#AB7815",
		border: "#9C6905",
		shadow: "#7D5630",
		dark: "#6A4827",
	},
	[PetElement.Fire]: {
		highlight: "#FE8181",
		banner: "#E8313C",
		stripe: "#BC425F",
		border: "#C33737",
		shadow: "#961616",
		dark: "#632239",
	},
	[PetElement.Wood]: {
		highlight: "#2DE7AE",
		banner: "#1ECA96",
		stripe: "#208C6C",
		border: "#1C9E78",
		shadow: "#205F4B",
		dark: "#1E4539",
	},
	[-1]: {
		highlight: "#8395AF",
		banner: "#566985",
		stripe: "#435369",
		border: "#36455A",
		shadow: "#2A384A",
		dark: "#1D1E29",
	},
};

export function elementToCardColors(element: ElementKey) {
	const { shadow, dark, banner, border, stripe } = elementColorScheme[element];
	return {
		cardBottomBorderColor: shadow,
		cardBodyColor: dark,
		cardBodyStroke: banner,
		cardBorderGradientTop: border,
		cardBorderGradientBottom: stripe,
	};
}
