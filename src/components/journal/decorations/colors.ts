import { plovanMessage } from "#/i18n";

export const journalColors = [
	{
		id: 1,
		color: "#FFF2F2",
		price: 50,
		name: plovanMessage("ui:milk_tea_91df6f845e", "Milk tea"),
	},
	{
		id: 2,
		color: "#FFF7EA",
		price: 50,
		name: plovanMessage("ui:sunshine_e807b101a1", "Sunshine"),
	},
	{
		id: 3,
		color: "#F6FFEA",
		price: 100,
		name: plovanMessage("ui:springtime_416c326959", "Springtime"),
	},
	{
		id: 4,
		color: "#EAFBFF",
		price: 100,
		name: plovanMessage("ui:heavenly_3d2bb1ad89", "Heavenly"),
	},
	{
		id: 5,
		color: "#E5F2FF",
		price: 100,
		name: plovanMessage("ui:lullaby_72821c7224", "Lullaby"),
	},
	{
		id: 6,
		color: "#F8F3FF",
		price: 150,
		name: plovanMessage("ui:dreamland_9a195a03f7", "Dreamland"),
	},
	{
		id: 7,
		color: "#FFF0FE",
		price: 150,
		name: plovanMessage("ui:fairytale_73aed2bc05", "Fairytale"),
	},
];

export const journalColorOf = (id?: number) =>
	journalColors.find((color) => color.id === id);
