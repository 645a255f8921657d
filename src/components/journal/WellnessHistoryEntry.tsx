import { View } from "react-native";
import { plovanText } from "#/i18n";
import type { WellnessDayEntry } from "#/state/wellness";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { MyLabel } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { EntryContent } from "./page/EntryContent";
import { Paper, PaperFrame, PlacedSticker } from "./page/Paper";
import { useNewStickers } from "./page/useNewStickers";
import { StampButton } from "./StampButton";

/** A day's page, to be read. */
export function WellnessHistoryEntry(props: {
	entry: WellnessDayEntry;
	marginHorizontal?: number;
	onEdit?: () => void;
	onAddSticker?: () => void;
}) {
	const { entry, marginHorizontal = 24, onEdit, onAddSticker } = props;
	const isNew = useNewStickers(entry.stickers);
	const stickers = entry.stickers?.map((sticker) => (
		<PlacedSticker
			key={sticker.instanceId}
			sticker={sticker}
			animateIn={isNew(sticker)}
		/>
	));
	return (
		<PaperFrame style={{ marginHorizontal }}>
			<View>
				<Paper look={entry} stickers={stickers}>
					<EntryContent entry={entry} />
				</Paper>
				{onAddSticker && <StampButton onPress={onAddSticker} />}
			</View>
			{onEdit && (
				<Touchable
					onPress={onEdit}
					style={[
						tw("flex-row items-center px-3"),
						{ alignSelf: "flex-end", gap: 6, marginBottom: -8, minHeight: 46 },
					]}
				>
					<Icon name="pencil" size={16} />
					<MyLabel fs={12}>
						{plovanText("ui:edit_entry_b70c30765c", "edit entry")}
					</MyLabel>
				</Touchable>
			)}
		</PaperFrame>
	);
}
