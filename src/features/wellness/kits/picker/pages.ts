import { selfCareKits } from "#/components/wellness/selfCareKits";
import { plovanMessage } from "#/i18n";

export const kitPages = [
	{
		id: "firstAid",
		title: plovanMessage("ui:first_aid_d4d7b17c5d", "First aid"),
		kits: selfCareKits.filter(({ page }) => page === "firstAid"),
	},
	{
		id: "deepDive",
		title: plovanMessage("ui:deep_dive_280213f51e", "Deep dive"),
		kits: selfCareKits.filter(({ page }) => page === "deepDive"),
	},
];
