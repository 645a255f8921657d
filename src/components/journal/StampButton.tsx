import { plovanText } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { darkEdge, MyLabel } from "#/ui/text/MyText";
import { spiritColor } from "#/ui/theme";
import { tw } from "#/ui/tw";

/** Lies in a paper's top right corner, where the stamp will land. */
export function StampButton({ onPress }: { onPress: () => void }) {
	return (
		<Touchable
			onPress={onPress}
			style={[
				tw("absolute items-center justify-center rounded-full shadow-lg"),
				{
					backgroundColor: spiritColor,
					height: 70,
					right: 4,
					top: 4,
					width: 70,
				},
			]}
		>
			<Icon name="sticker-plus-outline" size={28} color="#fff" />
			<MyLabel
				white
				numberOfLines={1}
				adjustsFontSizeToFit
				style={[darkEdge, { maxWidth: 56 }]}
			>
				{plovanText("ui:stamp_2910b6d736", "Stamp")}
			</MyLabel>
		</Touchable>
	);
}
