import { View } from "react-native";
import { textSelfCareKeys } from "#/data/activities";
import { type RowKey, type RowRecord, rowKeysOf } from "#/game/journal/entry";
import { renderPlovanMessage } from "#/i18n";
import type {
	DecorationId,
	WellnessDayEntry,
	WellnessExtra,
} from "#/state/wellness";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import { moodIcons } from "#/ui/pictures/moodIcons";
import { Sticker } from "#/ui/stickers/Sticker";
import { smColor } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { wellnessHistoryMap } from "../../wellness/wellnessHistoryMap";
import { FontText } from "../decorations/FontText";
import { ROW_PICTURE, Row } from "./Row";
import { StaticSelfCareEntryInside } from "./selfCareRows";

const square = { height: ROW_PICTURE, width: ROW_PICTURE };

/** A row's sticker, face or icon. A repeated activity has none of its own. */
export function rowPicture(row: {
	category: RowKey;
	value: unknown;
	stickerId?: DecorationId;
	extra?: boolean;
}) {
	const { category, value, stickerId, extra } = row;
	if (stickerId) return <Sticker id={Number(stickerId)} size={ROW_PICTURE} />;
	if (category === "moodScore") {
		const Face = moodIcons[Number(value) || 0];
		return (
			<View style={tw("rounded-full overflow-hidden")}>
				{Face && <Face {...square} />}
			</View>
		);
	}
	if (extra && !textSelfCareKeys.some((key) => key === category)) return;
	const { Icon } = wellnessHistoryMap[category];
	return <Icon {...square} />;
}

/** The rows of a day's entry, or of one of its extras. */
export function WellnessEntryInside(props: {
	entry: WellnessExtra & Pick<WellnessDayEntry, "crystalStickerMap">;
	extra?: boolean;
	/** Marks the record as the one just added. */
	exclamation?: boolean;
}) {
	const { entry, extra, exclamation } = props;
	const record: RowRecord = entry;
	return (
		<>
			{rowKeysOf(record, extra).map((category) => {
				const { title, descFn } = wellnessHistoryMap[category];
				const value = record[category];
				const stickerId = extra
					? entry.stickerId
					: entry.crystalStickerMap?.[category];
				return (
					<Row
						key={category}
						title={renderPlovanMessage(title)}
						titleColor={exclamation ? smColor : undefined}
						picture={
							rowPicture({ category, value, stickerId, extra }) ??
							(exclamation && <BouncyExclamation bold />)
						}
					>
						<FontText>{record[`${category}_text`] || descFn(value)}</FontText>
					</Row>
				);
			})}
			{extra && <StaticSelfCareEntryInside entry={entry} />}
		</>
	);
}
