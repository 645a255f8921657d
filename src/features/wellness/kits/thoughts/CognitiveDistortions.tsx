import { useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import { type Distortion, distortions } from "#/game/wellness/distortions";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { shuffleArray } from "#/lib/random";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { Card } from "#/ui/layout/Card";
import { LineSeparator } from "#/ui/layout/separators";
import { FadeIn } from "#/ui/motion/entrance";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { lightTheme, smColor } from "#/ui/theme";
import { Badge } from "../pieces/Badge";
import { bodyFont } from "../pieces/bodyFont";
import { Emoji } from "../pieces/Emoji";
import { nextText } from "../pieces/KitButton";
import { StepPanel } from "../pieces/StepPanel";

function DistortionCard(props: {
	distortion: Distortion;
	isSelected: boolean;
	isFontReady: boolean;
	onPress: () => void;
}) {
	const { distortion, isSelected } = props;
	const body = [styles.centred, bodyFont(props.isFontReady)];
	return (
		<Pressable
			role="checkbox"
			aria-checked={isSelected}
			onPress={props.onPress}
		>
			<Card flat style={[styles.card, isSelected && { borderColor: smColor }]}>
				<MyLabel fs={16} style={styles.title}>
					{renderPlovanMessage(distortion.title)}
				</MyLabel>
				<Emoji size={72}>{distortion.icon}</Emoji>
				<MyText fs={14} style={body}>
					{renderPlovanMessage(distortion.description)}
				</MyText>
				<LineSeparator color={lightTheme.textColor} marginVertical={10} />
				<MyText fs={14} quiet={0.7} style={body}>
					"{renderPlovanMessage(distortion.example)}"
				</MyText>
				{isSelected && <Badge icon="check" style={styles.badge} />}
			</Card>
		</Pressable>
	);
}

/** `onAnswer` hears whether the player went through them or skipped, and which they chose. */
export function CognitiveDistortions({
	isFontReady,
	onAnswer,
}: {
	isFontReady: boolean;
	onAnswer: (wentThrough: boolean, ids: string[]) => void;
}) {
	const [shuffled] = useState(() => {
		const all = [...distortions];
		shuffleArray(all);
		return all;
	});
	// A key keeps the place of its first selection.
	const [selection, setSelection] = useState<Record<string, boolean>>({});
	return (
		<>
			<StepPanel>
				{shuffled.map((distortion) => (
					<DistortionCard
						key={distortion.id}
						distortion={distortion}
						isFontReady={isFontReady}
						isSelected={!!selection[distortion.id]}
						onPress={() =>
							setSelection((old) => ({
								...old,
								[distortion.id]: !old[distortion.id],
							}))
						}
					/>
				))}
			</StepPanel>
			<FadeIn style={styles.buttons}>
				<ActionButton
					buttonType="Negative"
					style={styles.button}
					onPress={() => onAnswer(false, [])}
				>
					{plovanText("ui:skip_28d03596d2", "Skip")}
				</ActionButton>
				<ActionButton
					buttonType="Neutral"
					style={styles.button}
					onPress={() =>
						onAnswer(
							true,
							Object.keys(selection).filter((id) => selection[id]),
						)
					}
				>
					{nextText()}
				</ActionButton>
			</FadeIn>
		</>
	);
}

const styles = StyleSheet.create({
	card: { borderColor: lightTheme.cardBg, borderWidth: 3 },
	title: {
		marginBottom: 4,
		marginHorizontal: 20,
		opacity: 1,
		textAlign: "center",
	},
	centred: { textAlign: "center" },
	badge: { position: "absolute", right: 8, top: 8 },
	buttons: {
		flexDirection: "row",
		gap: 12,
		marginHorizontal: 24,
		marginTop: 24,
	},
	button: { flex: 1 },
});
