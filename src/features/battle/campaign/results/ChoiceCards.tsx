/*
 * Draws two cards side by side, the right one coming in 300 ms after the left. It keeps no state
 * and does not block repeated presses, so the caller's onPress has to cope with a double tap or a
 * tap on both cards.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Touchable } from "#/ui/buttons/Touchable";
import { Card } from "#/ui/layout/Card";
import { FocusInAnimation } from "#/ui/motion/entrance";
import { MyLabel, MyText } from "#/ui/text/MyText";

/**
 * Exported for callers to apply to their icons, since the card draws an icon as given and does not
 * resize it.
 */
export const CHOICE_ICON = { width: 32, height: 32 };

interface Choice {
	icon: ReactNode;
	title: string;
	hint: string;
	onPress: () => void;
}

/** Two things to do with a snack, side by side. */
export function ChoiceCards({ left, right }: { left: Choice; right: Choice }) {
	return (
		<View style={styles.row}>
			<ChoiceCard {...left} delay={200} />
			<ChoiceCard {...right} delay={500} />
		</View>
	);
}

function ChoiceCard({
	icon,
	title,
	hint,
	onPress,
	delay,
}: Choice & { delay: number }) {
	// The title shrinks to fit, because a longer translation has to go into a card of fixed width.
	return (
		<FocusInAnimation delay={delay}>
			<Touchable onPress={onPress} style={styles.touch}>
				<Card style={styles.card}>
					{icon}
					<MyLabel white fs={16} adjustsFontSizeToFit style={styles.text}>
						{title}
					</MyLabel>
					<MyText fs={12} style={styles.text}>
						{hint}
					</MyText>
				</Card>
			</Touchable>
		</FocusInAnimation>
	);
}

/**
 * Two cards of 140 and the gap of 24 make 304, the same as the widest caption.
 */
const styles = StyleSheet.create({
	row: { flexDirection: "row", gap: 24, marginTop: 12 },
	touch: { flexGrow: 1 },
	card: {
		alignItems: "center",
		flexGrow: 1,
		gap: 2,
		paddingHorizontal: 8,
		paddingVertical: 12,
		width: 140,
	},
	text: { textAlign: "center" },
});
