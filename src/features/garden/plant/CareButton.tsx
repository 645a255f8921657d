/*
 * Lays out a button with a picture on the left and a title with an optional subtitle beside it.
 * Highlighting changes the button's colors, turns the text white with a dark edge and adds a
 * badge. The badge and the tutorial pointer are siblings of the button, so they can stick out over
 * its border.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import { MyButton } from "#/ui/buttons/MyButton";
import { Pointer } from "#/ui/motion/Pointer";
import { darkEdge, MyText } from "#/ui/text/MyText";
import { smDarkColor } from "#/ui/theme";

/** One thing to do for a plant. */
export function CareButton(props: {
	/**
	 * Centered in a column 52 wide, so titles line up across buttons whose pictures differ in
	 * width.
	 */
	picture: ReactNode;
	title: ReactNode;
	subtitle?: string;
	/** Green, with a badge: this is what the day still holds. */
	highlighted?: boolean;
	pointer?: boolean;
	/**
	 * Blocks the press and fades the whole block, badge and pointer included.
	 */
	disabled?: boolean;
	onPress?: () => void;
}) {
	const { subtitle, highlighted, disabled } = props;
	// False when not highlighted, which React Native skips in a style list.
	const edge = highlighted && darkEdge;
	return (
		<View style={disabled && styles.disabled}>
			<MyButton
				disabled={disabled}
				onPress={props.onPress}
				style={highlighted && { backgroundColor: "#1A8A6F" }}
				innerStyle={[
					styles.face,
					highlighted && { backgroundColor: smDarkColor },
				]}
				icon={<View style={styles.picture}>{props.picture}</View>}
				textChildren={
					<View style={styles.texts}>
						<MyText fs={16} white={highlighted} style={edge}>
							{props.title}
						</MyText>
						{subtitle && (
							<MyText
								fs={12}
								secondary
								white={highlighted}
								style={[styles.subtitle, edge]}
							>
								{subtitle}
							</MyText>
						)}
					</View>
				}
			/>
			{highlighted && (
				<View pointerEvents="none" style={styles.badge}>
					<BouncyExclamation />
				</View>
			)}
			{props.pointer && <Pointer size={40} style={styles.pointer} />}
		</View>
	);
}

const styles = StyleSheet.create({
	disabled: { opacity: 0.5 },
	face: { gap: 10, minHeight: 60, paddingHorizontal: 10 },
	picture: { alignItems: "center", width: 52 },
	texts: { flex: 1 },
	subtitle: { lineHeight: 16, marginBottom: 2 },
	badge: { position: "absolute", right: -4, top: -8 },
	// Off the middle, where it would cover the words above the button.
	pointer: { right: 28, top: -34 },
});
