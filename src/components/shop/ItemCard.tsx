import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Touchable } from "#/ui/buttons/Touchable";
import { Card } from "#/ui/layout/Card";
import { MyText } from "#/ui/text/MyText";
import { useThemeContext } from "#/ui/theme";
import { tw } from "#/ui/tw";

/** An item on offer: its picture stands above a card with its name. */
export function ItemCard(props: {
	name: string;
	picture: ReactNode;
	pictureSize: number;
	/** Lies over the card and places itself: a tag, a count. */
	badge?: ReactNode;
	/** Under the name. */
	children?: ReactNode;
	/** Under a thin line. */
	footer?: ReactNode;
	disabled?: boolean;
	onPress: () => void;
	style?: StyleProp<ViewStyle>;
}) {
	const { pictureSize, disabled, footer } = props;
	const { selected } = useThemeContext();
	const overhang = pictureSize * 0.6;
	return (
		<Touchable
			disabled={disabled}
			onPress={props.onPress}
			style={[
				{ opacity: disabled ? 0.4 : 1, paddingTop: overhang },
				props.style,
			]}
		>
			<Card
				noPadding
				style={[
					tw("px-3 py-2"),
					{ flexGrow: 1, paddingTop: pictureSize - overhang },
				]}
			>
				<MyText
					fs={14}
					numberOfLines={2}
					adjustsFontSizeToFit
					style={tw("text-center")}
				>
					{props.name}
				</MyText>
				<View style={{ flexGrow: 1 }}>{props.children}</View>
				{footer && (
					<View
						style={[
							tw("items-center"),
							{
								borderColor: selected,
								borderTopWidth: 1,
								marginTop: 6,
								paddingTop: 6,
							},
						]}
					>
						{footer}
					</View>
				)}
				{props.badge}
			</Card>
			<View pointerEvents="none" style={tw("absolute top-0 self-center")}>
				{props.picture}
			</View>
		</Touchable>
	);
}
