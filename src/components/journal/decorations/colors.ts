import { plovanText } from "#/i18n";

const paper = (
	id: number,
	color: string,
	price: number,
	name: () => string,
) => ({
	id,
	color,
	price,
	get name() {
		return name();
	},
});

export const journalColors = [
	paper(1, "#FFF2F2", 50, () =>
		plovanText("ui:milk_tea_91df6f845e", "Milk tea"),
	),
	paper(2, "#FFF7EA", 50, () =>
		plovanText("ui:sunshine_e807b101a1", "Sunshine"),
	),
	paper(3, "#F6FFEA", 100, () =>
		plovanText("ui:springtime_416c326959", "Springtime"),
	),
	paper(4, "#EAFBFF", 100, () =>
		plovanText("ui:heavenly_3d2bb1ad89", "Heavenly"),
	),
	paper(5, "#E5F2FF", 100, () =>
		plovanText("ui:lullaby_72821c7224", "Lullaby"),
	),
	paper(6, "#F8F3FF", 150, () =>
		plovanText("ui:dreamland_9a195a03f7", "Dreamland"),
	),
	paper(7, "#FFF0FE", 150, () =>
		plovanText("ui:fairytale_73aed2bc05", "Fairytale"),
	),
];

export const journalColorOf = (id?: number) =>
	journalColors.find((color) => color.id === id);
