import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { plovanText } from "#/i18n";
import { Icon } from "#/ui/icons/Icon";
import { MyText } from "#/ui/text/MyText";

/** The height that the box leaves its text above the hexagon. */
const ROOM = 90;
const SMALLEST_TEXT = 8;

/** Drawn at 12 whatever the system's text size; a text too long for the card shrinks until it is whole. */
function FittedText({ text }: { text: string }) {
	const [size, setSize] = useState(12);
	return (
		<MyText
			key={size}
			white
			fs={size}
			allowFontScaling={false}
			onLayout={({ nativeEvent }) => {
				if (nativeEvent.layout.height > ROOM)
					setSize(Math.max(size - 1, SMALLEST_TEXT));
			}}
			style={[styles.text, { lineHeight: size * 1.25 }]}
		>
			{text}
		</MyText>
	);
}

export function CardDescription(props: {
	text: string;
	borderColor: string;
	onPress?: () => void;
}) {
	const { text, borderColor, onPress } = props;
	return (
		<View pointerEvents="box-none" style={[styles.box, { borderColor }]}>
			<View pointerEvents="none" style={styles.middle}>
				<FittedText key={text} text={text} />
			</View>
			{onPress && (
				<Pressable
					role="button"
					aria-label={plovanText("ui:effects_358511c8c0", "Effects")}
					onPress={() => onPress()}
					style={styles.button}
				>
					<Icon name="information-outline" size={16} color="#ffffff4d" />
				</Pressable>
			)}
		</View>
	);
}

const styles = StyleSheet.create({
	box: {
		backgroundColor: "rgba(0, 0, 0, 0.7)",
		borderRadius: 4,
		borderWidth: 2,
		flex: 1,
		margin: 12,
		marginTop: 0,
	},
	// Higher than the box, or a phone would cut the text before it is measured.
	middle: {
		bottom: -96,
		justifyContent: "center",
		left: 4,
		position: "absolute",
		right: 4,
		top: -100,
	},
	text: { textAlign: "center" },
	button: {
		...StyleSheet.absoluteFill,
		alignItems: "flex-end",
		justifyContent: "flex-end",
		padding: 1,
	},
});
