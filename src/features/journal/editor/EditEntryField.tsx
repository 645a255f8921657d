import { useState } from "react";
import { View } from "react-native";
import { FontText } from "#/components/journal/decorations/FontText";
import { TrashButton } from "#/components/journal/page/Deletable";
import { Row } from "#/components/journal/page/Row";
import { rowPicture } from "#/components/journal/page/WellnessEntryInside";
import { wellnessHistoryMap } from "#/components/wellness/wellnessHistoryMap";
import type { RowKey } from "#/game/journal/entry";
import { renderPlovanMessage } from "#/i18n";
import type { DecorationId } from "#/state/wellness";
import { useTimeout } from "#/ui/hooks/timers";
import { Icon } from "#/ui/icons/Icon";
import { primaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { PageInput } from "./PageInput";

/** In a browser the press on the trash takes the focus away first. */
const TRASH_LINGERS_MS = 400;

const StickerInvitation = () => (
	<View
		style={[
			tw("items-center justify-center rounded-lg border"),
			{
				borderColor: primaryColors[600],
				borderStyle: "dashed",
				height: 28,
				width: 28,
			},
		]}
	>
		<Icon name="plus" size={18} color={primaryColors[600]} />
	</View>
);

/** One row of the page being edited. */
export function EditEntryField(props: {
	extra?: boolean;
	category: RowKey;
	value: unknown;
	text?: string;
	stickerId?: DecorationId;
	onCrystalPress: () => void;
	onChangeText: (text: string) => void;
	onDelete?: () => void;
	editable: boolean;
}) {
	const { category, value, text = "", onDelete, editable } = props;
	const { title: label, descFn } = wellnessHistoryMap[category];
	const title = renderPlovanMessage(label);
	const [focus, setFocus] = useState<"in" | "leaving">();
	// A field that is taken away reports no blur.
	if (focus && !editable) setFocus(undefined);
	useTimeout(
		() => setFocus(undefined),
		focus === "leaving" ? TRASH_LINGERS_MS : null,
	);
	return (
		<View>
			<Row
				title={title}
				picture={rowPicture(props) ?? <StickerInvitation />}
				onPicturePress={
					category === "moodScore" ? undefined : props.onCrystalPress
				}
			>
				{editable ? (
					// Well clear of the trash, which doesn't ask.
					<View style={onDelete && { marginRight: 28 }}>
						<PageInput
							aria-label={title}
							value={text}
							// What the page shows for an emptied row.
							placeholder={descFn(value)}
							onChangeText={props.onChangeText}
							// A sentence wraps, but Return ends it.
							blurOnSubmit
							returnKeyType="done"
							onFocus={() => setFocus("in")}
							onBlur={() => setFocus("leaving")}
						/>
					</View>
				) : (
					<FontText>{text || descFn(value)}</FontText>
				)}
			</Row>
			{focus && onDelete && (
				<TrashButton onPress={onDelete} style={{ right: 8, top: 15 }} />
			)}
		</View>
	);
}
