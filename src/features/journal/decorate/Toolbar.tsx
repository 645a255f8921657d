import { plovanText } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon, type IconName } from "#/ui/icons/Icon";
import { Card } from "#/ui/layout/Card";
import { MyLabel } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

type Press = { onPress: () => void };

function Tool({
	icon,
	label,
	onPress,
}: Press & { icon: IconName; label: string }) {
	return (
		<Touchable onPress={onPress} style={tw("flex-1 items-center py-2")}>
			<Icon name={icon} size={36} />
			<MyLabel
				numberOfLines={1}
				adjustsFontSizeToFit
				style={{ paddingHorizontal: 2 }}
			>
				{label}
			</MyLabel>
		</Touchable>
	);
}

export const AddStickerButton = ({ onPress }: Press) => (
	<Tool
		icon="sticker-plus-outline"
		label={plovanText("ui:sticker_7e2d81cbed", "Sticker")}
		onPress={onPress}
	/>
);

export const AddTapeButton = ({ onPress }: Press) => (
	<Tool
		icon="flower-outline"
		label={plovanText("ui:tape_0d7b89bdb5", "Tape")}
		onPress={onPress}
	/>
);

export function Toolbar(
	props: Record<
		"onSticker" | "onTape" | "onText" | "onPaper" | "onReset",
		() => void
	>,
) {
	return (
		<Card noPadding style={tw("flex-row px-1 mb-2")}>
			<AddStickerButton onPress={props.onSticker} />
			<AddTapeButton onPress={props.onTape} />
			<Tool
				icon="format-font"
				label={plovanText("ui:journal.textTool", "Text")}
				onPress={props.onText}
			/>
			<Tool
				icon="file-document-outline"
				label={plovanText("ui:paper_35045eff54", "Paper")}
				onPress={props.onPaper}
			/>
			<Tool
				icon="restore"
				label={plovanText("ui:reset_daee7606b3", "Reset")}
				onPress={props.onReset}
			/>
		</Card>
	);
}
