import { QuestId } from "./ids";

export const questTexts: Record<
	QuestId,
	{ description: string; info?: string }
> = {
	[QuestId.setMood]: {
		description: "Log your mood",
		info: "Check in with a befriended pet in your plovan to share your mood (or look for the gold heart icon).",
	},
	[QuestId.catchPet]: { description: "Befriend a new Nimbrel" },
	[QuestId.buyFromShop]: { description: "Buy something from the shop" },
	[QuestId.physicalCheckIn]: { description: "Do a physical check-in" },
	[QuestId.feedPet]: {
		description: "Feed a Nimbrel",
		info: "You can feed a Nimbrel when it’s in your plovan. To summon a pet to your plovan use the menu in the bottom right corner when viewing a pet.",
	},
	[QuestId.waterTreeWithVividWater]: {
		description: "Conjure a vivid cloud to water a plant",
	},
	[QuestId.PutCosmeticOnPet]: {
		description: "Dress a Nimbrel",
		info: "You can put accessories on pets in your plovan. To summon a pet to your plovan, use the menu in the bottom right corner when viewing a pet.",
	},
};
