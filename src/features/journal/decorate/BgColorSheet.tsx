import { View } from "react-native";
import { journalColors } from "#/components/journal/decorations/colors";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { DecLock, DecorationSheet, useDiscSize } from "./DecorationSheet";

const ColorName = ({ children }: { children: string }) => (
	<MyText
		fs={12}
		numberOfLines={1}
		adjustsFontSizeToFit
		style={{ paddingHorizontal: 4 }}
	>
		{children}
	</MyText>
);

export function BgColorSheet(props: {
	currentColorId?: number;
	isVisible: boolean;
	onClose: () => void;
	onRemoveColor: () => void;
	onColorPress: (colorId: number) => void;
}) {
	const size = useDiscSize();
	if (!props.isVisible) return null;
	return (
		<DecorationSheet
			title={plovanText(
				"ui:select_a_paper_color_d26d3c57f2",
				"Select a paper color",
			)}
			from="JournalBgColor"
			cell={{ size, radius: size / 2, ring: 4 }}
			none={<ColorName>{plovanText("ui:plain_8b854ade2c", "Plain")}</ColorName>}
			decorations={journalColors.map(({ id, name, price, color }) => ({
				id,
				name: renderPlovanMessage(name),
				price,
				draw: (isLocked) => (
					<View
						style={[
							tw("w-full h-full items-center justify-center"),
							{ backgroundColor: color },
						]}
					>
						<ColorName>{renderPlovanMessage(name)}</ColorName>
						{isLocked && <DecLock top={24} />}
					</View>
				),
			}))}
			currentId={props.currentColorId}
			onChoose={props.onColorPress}
			onRemove={props.onRemoveColor}
			onClose={props.onClose}
		/>
	);
}
