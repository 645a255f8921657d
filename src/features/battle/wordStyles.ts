import { WordStyles } from "#/game/battle/engine/displayRecords";

/** The colours of a floating word, as `WordAnimation` takes them. */
export const wordStyles: Record<
	WordStyles,
	{ fillColor: string; borderColor: string }
> = {
	[WordStyles.buff]: { fillColor: "#4EFBC0", borderColor: "#008A6C" },
	[WordStyles.debuff]: { fillColor: "#FF6948", borderColor: "#8E260D" },
	[WordStyles.neutral]: { fillColor: "#fff", borderColor: "#B8860B" },
	[WordStyles.passive]: { fillColor: "#000", borderColor: "#fff" },
};
