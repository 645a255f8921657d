import { EntryDate } from "#/components/journal/page/EntryDate";
import { Paper } from "#/components/journal/page/Paper";
import {
	ReflectionBlock,
	ReflectionSection,
	reflectionTitle,
} from "#/components/journal/page/Row";
import {
	SelfCareChecklist,
	StaticSelfCareEntryInside,
} from "#/components/journal/page/selfCareRows";
import { useNewStickers } from "#/components/journal/page/useNewStickers";
import { type RowKey, rowKeysOf } from "#/game/journal/entry";
import { plovanText } from "#/i18n";
import type { DecorationId } from "#/state/wellness";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { EditableSticker } from "../decorate/EditableSticker";
import {
	type Change,
	changeExtra,
	changeSticker,
	removeExtra,
	removeField,
	removeRow,
	removeSticker,
	setFields,
	setRowSticker,
} from "./draft";
import { EditEntryField } from "./EditEntryField";
import { type Editor, useDraft } from "./openEditor";
import { PageInput } from "./PageInput";

/** What the sticker sheet is opened for. */
export interface StickerUse {
	place: (stickerId: DecorationId) => Change;
	remove?: Change;
}

interface PaperProps {
	editor: Editor;
	isWriting: boolean;
	isToday: boolean;
	onPickSticker: (use: StickerUse) => void;
}

function Reflection({ editor, isWriting }: PaperProps) {
	const reflection = useDraft(editor, (draft) => draft.reflection ?? "");
	if (!isWriting)
		return reflection ? <ReflectionSection reflection={reflection} /> : null;
	return (
		<ReflectionBlock>
			<PageInput
				aria-label={reflectionTitle()}
				placeholder={plovanText(
					"ui:write_your_reflection_here_3d4f1b9fed",
					"Write your reflection here...",
				)}
				value={reflection}
				onChangeText={(text) => editor.edit(setFields({ reflection: text }))}
				lineHeight={24}
				minLines={4}
			/>
		</ReflectionBlock>
	);
}

function DayRow({
	editor,
	isWriting,
	onPickSticker,
	category,
	isToday,
}: PaperProps & { category: RowKey }) {
	const row = useDraft(editor, (draft) => ({
		value: draft[category],
		text: draft[`${category}_text`],
		stickerId: draft.crystalStickerMap?.[category],
	}));
	return (
		<EditEntryField
			{...row}
			category={category}
			editable={isWriting}
			onChangeText={(text) =>
				editor.edit(setFields({ [`${category}_text`]: text }))
			}
			onCrystalPress={() =>
				onPickSticker({ place: (id) => setRowSticker(category, id) })
			}
			// Today's rows tell the game which activities are done.
			onDelete={isToday ? undefined : () => editor.edit(removeRow(category))}
		/>
	);
}

function ExtraRows({
	editor,
	isWriting,
	onPickSticker,
	place,
}: PaperProps & { place: number }) {
	const extra = useDraft(editor, (draft) => draft.extras?.[place]);
	if (!extra) return null;
	const pickSticker = () =>
		onPickSticker({ place: (stickerId) => changeExtra(place, { stickerId }) });
	const remove = isWriting ? () => editor.edit(removeExtra(place)) : undefined;
	return (
		<>
			{rowKeysOf(extra, true).map((category) => (
				<EditEntryField
					key={category}
					extra
					category={category}
					value={extra[category]}
					text={extra[`${category}_text`]}
					stickerId={extra.stickerId}
					editable={isWriting}
					onChangeText={(text) =>
						editor.edit(changeExtra(place, { [`${category}_text`]: text }))
					}
					onCrystalPress={pickSticker}
					onDelete={remove}
				/>
			))}
			<StaticSelfCareEntryInside
				entry={extra}
				onCupPress={pickSticker}
				onDelete={remove}
			/>
		</>
	);
}

function Stickers({ editor, onPickSticker }: PaperProps) {
	const stickers = useDraft(editor, (draft) => draft.stickers);
	const isNew = useNewStickers(stickers);
	return stickers?.map((sticker) => {
		const { instanceId } = sticker;
		return (
			<EditableSticker
				key={instanceId}
				sticker={sticker}
				animateIn={isNew(sticker)}
				onMove={(x, y, scale) =>
					editor.edit(changeSticker(instanceId, { x, y, scale }))
				}
				onTap={() => {
					tapFeedback();
					onPickSticker({
						place: (stickerId) => changeSticker(instanceId, { stickerId }),
						remove: removeSticker(instanceId),
					});
				}}
			/>
		);
	});
}

export function EditablePaper(props: PaperProps) {
	const { editor, isWriting } = props;
	const { selfCareKitMap, ...look } = useDraft(
		editor,
		({ selfCareKitMap, fontId, bgColorId, tapeId }) => ({
			selfCareKitMap,
			fontId,
			bgColorId,
			tapeId,
		}),
	);
	const rows = useDraft(editor, (draft) => rowKeysOf(draft));
	const extras = useDraft(editor, (draft) => Object.keys(draft.extras ?? {}));
	return (
		<Paper look={look} stickers={!isWriting && <Stickers {...props} />}>
			<EntryDate day={editor.start.day} />
			<Reflection {...props} />
			{rows.map((category) => (
				<DayRow key={category} {...props} category={category} />
			))}
			{extras.map((place) => (
				<ExtraRows key={place} {...props} place={Number(place)} />
			))}
			<SelfCareChecklist
				selfCareChecklist={selfCareKitMap}
				onDelete={
					isWriting
						? () => editor.edit(removeField("selfCareKitMap"))
						: undefined
				}
			/>
		</Paper>
	);
}
