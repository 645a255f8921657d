import { useRef } from "react";
import { StickerSheet } from "#/components/journal/StickerSheet";
import { QuestId } from "#/data/ids";
import { countQuestStep } from "#/game/days/dailyQuests";
import { BgColorSheet } from "../decorate/BgColorSheet";
import { FontSheet } from "../decorate/FontSheet";
import { TapeSheet } from "../decorate/TapeSheet";
import { type Change, removeField, setFields, setMood } from "./draft";
import type { StickerUse } from "./EditablePaper";
import { MoodModal } from "./MoodModal";
import { type Editor, useDraft } from "./openEditor";

export type OpenSheet = "tape" | "font" | "paper" | "mood" | StickerUse;

/** Mounted while one of the five is open. A choice closes it, and only the first one counts. */
export function EditorSheets({
	editor,
	open,
	onClose,
}: {
	editor: Editor;
	open: OpenSheet;
	onClose: () => void;
}) {
	const look = useDraft(editor, ({ tapeId, fontId, bgColorId }) => ({
		tapeId,
		fontId,
		bgColorId,
	}));
	const hasChosen = useRef(false);
	function choose(change: Change): boolean {
		if (hasChosen.current) return false;
		hasChosen.current = true;
		onClose();
		editor.edit(change);
		return true;
	}
	function chooseMood(score: number) {
		if (choose(setMood(score))) countQuestStep(QuestId.setMood);
	}

	const shown = { isVisible: true, onClose };
	switch (open) {
		case "tape":
			return (
				<TapeSheet
					{...shown}
					currentTapeId={look.tapeId}
					onTapePress={(tapeId) => choose(setFields({ tapeId }))}
					onRemoveTape={() => choose(removeField("tapeId"))}
				/>
			);
		case "font":
			return (
				<FontSheet
					{...shown}
					currentFontId={look.fontId}
					onFontPress={(fontId) => choose(setFields({ fontId }))}
					onRemoveFont={() => choose(removeField("fontId"))}
				/>
			);
		case "paper":
			return (
				<BgColorSheet
					{...shown}
					currentColorId={look.bgColorId}
					onColorPress={(bgColorId) => choose(setFields({ bgColorId }))}
					onRemoveColor={() => choose(removeField("bgColorId"))}
				/>
			);
		case "mood":
			return <MoodModal {...shown} onMood={chooseMood} />;
		default:
			return (
				<StickerSheet
					{...shown}
					onStickerPress={(id) => choose(open.place(id))}
					removeStickerOption={Boolean(open.remove)}
					onRemoveStickerPress={() => open.remove && choose(open.remove)}
				/>
			);
	}
}
