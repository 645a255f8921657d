import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { plovanText } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { MyLabel } from "#/ui/text/MyText";
import { FontText } from "../decorations/FontText";

export const ROW_PICTURE = 40;

const Hairline = () => <View style={styles.hairline} />;

/** A picture at the left, and beside it a title over what was written. */
export function Row(props: {
	picture?: ReactNode;
	/** Makes the picture a button that chooses its sticker. */
	onPicturePress?: () => void;
	title: string;
	titleColor?: string;
	time?: string;
	children: ReactNode;
}) {
	const { picture, onPicturePress, title, titleColor, time } = props;
	return (
		<View>
			<Hairline />
			<View style={styles.row}>
				{onPicturePress ? (
					<Touchable
						label={plovanText(
							"ui:sticker_for_0c09ab6673",
							"Sticker for {{title}}",
							{ title },
						)}
						reach={4}
						onPress={onPicturePress}
						style={styles.picture}
					>
						{picture}
					</Touchable>
				) : (
					<View aria-hidden style={styles.picture}>
						{picture}
					</View>
				)}
				<View style={{ flex: 1 }}>
					<View style={styles.titleLine}>
						<MyLabel
							style={[
								{ flexShrink: 1 },
								titleColor ? { color: titleColor, opacity: 1 } : null,
							]}
						>
							{title}
						</MyLabel>
						{time ? <MyLabel secondary>{time}</MyLabel> : null}
					</View>
					{props.children}
				</View>
			</View>
		</View>
	);
}

export const reflectionTitle = () =>
	plovanText("ui:reflection_7538c2135b", "Reflection");

export function ReflectionBlock({ children }: { children: ReactNode }) {
	return (
		<View>
			<Hairline />
			<View style={styles.reflection}>
				<MyLabel>{reflectionTitle()}</MyLabel>
				{children}
			</View>
		</View>
	);
}

export function ReflectionSection({ reflection }: { reflection: string }) {
	return (
		<ReflectionBlock>
			<FontText fs={14}>{reflection}</FontText>
		</ReflectionBlock>
	);
}

const styles = StyleSheet.create({
	// See-through, so that it takes on the paper's colour.
	hairline: {
		backgroundColor: "rgba(140, 134, 134, 0.14)",
		height: 1,
		marginHorizontal: 24,
	},
	row: {
		flexDirection: "row",
		gap: 12,
		paddingHorizontal: 20,
		paddingVertical: 10,
	},
	picture: {
		alignItems: "center",
		height: ROW_PICTURE,
		justifyContent: "center",
		width: ROW_PICTURE,
	},
	titleLine: { flexDirection: "row", gap: 8, justifyContent: "space-between" },
	reflection: { gap: 2, paddingHorizontal: 24, paddingVertical: 12 },
});
