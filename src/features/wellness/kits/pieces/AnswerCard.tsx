import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Touchable } from "#/ui/buttons/Touchable";
import { Card } from "#/ui/layout/Card";
import { LineSeparator } from "#/ui/layout/separators";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { lightTheme, smDarkColor } from "#/ui/theme";

/** How long a pressed answer shows as chosen before it counts. */
export const ANSWER_DELAY_MS = 300;

export const { answerRow } = StyleSheet.create({
	answerRow: { flexDirection: "row", gap: 12 },
});

/** One of two cards in an `answerRow`: a picture above its words. */
export function AnswerCard(props: {
	text?: string;
	subText?: string;
	isSelected: boolean;
	onPress: () => void;
	children: ReactNode;
}) {
	const { text, subText, isSelected } = props;
	return (
		<Touchable
			label={[text, subText].filter(Boolean).join(", ") || undefined}
			onPress={() => {
				tapFeedback();
				props.onPress();
			}}
			style={styles.half}
		>
			<Card flat style={[styles.card, isSelected && styles.selected]}>
				<View style={styles.picture}>{props.children}</View>
				<MyText fs={16} white={isSelected} style={styles.text}>
					{text}
				</MyText>
				{subText && (
					<>
						<LineSeparator color={lightTheme.textColor} marginVertical={8} />
						<MyText fs={12} white={isSelected} quiet={0.8} style={styles.text}>
							{subText}
						</MyText>
					</>
				)}
			</Card>
		</Touchable>
	);
}

const styles = StyleSheet.create({
	half: { flex: 1 },
	card: { flexGrow: 1, paddingHorizontal: 12 },
	selected: { backgroundColor: smDarkColor },
	picture: { alignItems: "center", marginBottom: 8 },
	text: { textAlign: "center" },
});
