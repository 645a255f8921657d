import { View } from "react-native";
import {
	FontText,
	JournalFontProvider,
} from "#/components/journal/decorations/FontText";
import { fontUrlMap } from "#/components/journal/decorations/fonts";
import { FONT_PRICE } from "#/data/prices";
import { plovanText, renderPlovanMessage } from "#/i18n";
import type { DecorationId } from "#/state/wellness";
import { MyText } from "#/ui/text/MyText";
import { primaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { DecLock, DecorationSheet } from "./DecorationSheet";

export function FontSheet(props: {
	currentFontId?: DecorationId;
	isVisible: boolean;
	onClose: () => void;
	onRemoveFont: () => void;
	onFontPress: (fontId: string) => void;
}) {
	if (!props.isVisible) return null;
	return (
		<DecorationSheet
			title={plovanText(
				"ui:select_a_lettering_style_9d48151c16",
				"Select a lettering style",
			)}
			from="JournalFont"
			cell={{ size: 100, radius: 16, ring: 2 }}
			none={
				<MyText
					fs={20}
					numberOfLines={1}
					adjustsFontSizeToFit
					style={{ paddingHorizontal: 4 }}
				>
					{plovanText("ui:classic_ae25d6481f", "Classic")}
				</MyText>
			}
			decorations={Object.entries(fontUrlMap).map(([id, { label }]) => ({
				id,
				name: renderPlovanMessage(label),
				price: FONT_PRICE,
				draw: (isLocked) => (
					<View
						style={[
							tw("w-full h-full items-center justify-center"),
							{ backgroundColor: primaryColors[50] },
						]}
					>
						<JournalFontProvider fontId={id}>
							<FontText
								fs={16}
								numberOfLines={1}
								adjustsFontSizeToFit
								style={{ paddingHorizontal: 4 }}
							>
								{renderPlovanMessage(label)}
							</FontText>
						</JournalFontProvider>
						{isLocked && <DecLock top={24} />}
					</View>
				),
			}))}
			currentId={props.currentFontId}
			onChoose={props.onFontPress}
			onRemove={props.onRemoveFont}
			onClose={props.onClose}
		/>
	);
}
