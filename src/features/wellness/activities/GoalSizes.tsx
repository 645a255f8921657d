/*
 * Repeats the goal that the player has just written and asks for its size, with one button for
 * each mountain drawing. `TextPrompter` shows it after the last prompt of a goal. It keeps no
 * state of its own: a press hands the size straight to `onPick`, and the host takes it from there.
 */
import { StyleSheet, View } from "react-native";
import { goalMountains } from "#/art/things/goalMountains";
import { plovanMessage, plovanText, renderPlovanMessage } from "#/i18n";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { MyButton } from "#/ui/buttons/MyButton";
import { Card } from "#/ui/layout/Card";
import { FadeIn } from "#/ui/motion/entrance";
import { Canvas } from "#/ui/pictures/Canvas";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { Question } from "./Question";

/**
 * The order carries meaning. Each label belongs to the drawing at the same place in
 * `goalMountains`, and its place plus one is the size handed back: "Nice small win" gives 1,
 * "Lifelong aspiration" gives 4. Moving a label changes what the numbers stand for.
 */
const labels = [
	plovanMessage("ui:nice_small_win_08f9b5856b", "Nice small win"),
	plovanMessage("ui:sizeable_challenge_cd729bdd6d", "Sizeable challenge"),
	plovanMessage("ui:big_milestone_ce9fa03ffa", "Big milestone"),
	plovanMessage("ui:lifelong_aspiration_9385326bed", "Lifelong aspiration"),
];

/** Asks how large a goal is, from 1 to 4. */
export function GoalSizes(props: {
	goal: string;
	onPick: (goalSize: number) => void;
}) {
	// The buttons fade in one after another, with delays of 200, 400, 600 and 800 for the four
	// labels.
	return (
		<DoubleTapShield>
			<Question>
				{plovanText(
					"ui:how_would_you_describe_your_1808a2c39b",
					"How would you describe your goal?",
				)}
			</Question>
			<Card flat style={styles.goal}>
				<MyText fs={14}>{props.goal}</MyText>
			</Card>
			<MyLabel fs={12} style={styles.label}>
				{plovanText("ui:goal.sizePrompt", "My goal is:")}
			</MyLabel>
			<View style={styles.sizes}>
				{goalMountains.map((mountain, i) => (
					<FadeIn
						key={labels[i]?.key}
						delay={200 * (i + 1)}
						style={styles.size}
					>
						<MyButton
							icon={<Canvas drawing={mountain()} width={72} height={72} />}
							onPress={() => props.onPick(i + 1)}
							style={{ flexGrow: 1 }}
							innerStyle={styles.face}
							textStyle={{ color: "white" }}
						>
							{renderPlovanMessage(labels[i])}
						</MyButton>
					</FadeIn>
				))}
			</View>
		</DoubleTapShield>
	);
}

/**
 * A basis of 40% puts two buttons in a row: two take 80% and the gap, and a third would need 120%,
 * so it wraps. `flexGrow` then shares out the space that is left.
 */
const styles = StyleSheet.create({
	goal: { backgroundColor: "rgba(255, 255, 255, 0.07)", paddingVertical: 10 },
	label: { marginVertical: 12, textAlign: "center" },
	sizes: { columnGap: 10, flexDirection: "row", flexWrap: "wrap", rowGap: 14 },
	size: { flexBasis: "40%", flexGrow: 1 },
	face: {
		flexDirection: "column",
		flexGrow: 1,
		justifyContent: "flex-start",
		paddingHorizontal: 4,
	},
});
