import { type PlovanMessage, plovanMessage } from "#/i18n";
import { isAndroid } from "#/platform/build";
import type { DecorationId } from "#/state/wellness";

export enum FontId {
	NanumPen = 1,
	EduVic = 2,
	Caveat = 3,
	Courier = 4,
	Lora = 5,
}

interface JournalFont {
	/** The family under which it is registered. */
	name: string;
	/** Added to every size: handwriting runs small. */
	px: number;
	label: PlovanMessage;
}

export const fontUrlMap: Record<FontId, JournalFont> = {
	[FontId.NanumPen]: {
		name: isAndroid ? "NanumPenScript_400Regular" : "NanumPen",
		px: 2,
		label: plovanMessage("ui:cute_e656d7a9d4", "Cute"),
	},
	[FontId.EduVic]: {
		name: isAndroid
			? "EduVICWANTBeginner_400Regular"
			: "Edu VIC WA NT Beginner",
		px: 2,
		label: plovanMessage("ui:studious_10d6b3af6b", "Studious"),
	},
	[FontId.Caveat]: {
		name: isAndroid ? "Caveat_400Regular" : "Caveat",
		px: 2,
		label: plovanMessage("ui:creative_2c7e633130", "Creative"),
	},
	[FontId.Courier]: {
		name: isAndroid ? "CourierPrime_400Regular" : "Courier Prime",
		px: 0,
		label: plovanMessage("ui:neat_4fdc1c84d9", "Neat"),
	},
	[FontId.Lora]: {
		name: isAndroid ? "Lora_400Regular" : "Lora",
		px: 0,
		label: plovanMessage("ui:polished_9fd26cbc58", "Polished"),
	},
};

/** Nothing for Classic, and for a font that only a newer version knows. */
export const fontOf = (id?: DecorationId): JournalFont | undefined =>
	fontUrlMap[Number(id) as FontId];
