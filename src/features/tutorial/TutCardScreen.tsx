/*
 * Shows the card for the tutorial step that the main store holds, on a dimmed page that can be
 * pressed anywhere. A press at the outro starts `finishTutorial` and stays, a press at the done
 * step calls `leaveTutorial` and goes back, and at other steps it only goes back. The store is the
 * link between the two last cards: once the step has advanced, this screen renders again with the
 * next text, without any navigation.
 */
import { useState } from "react";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { TutProgress } from "#/data/ids";
import { getStarter } from "#/game/pets/visitorRolls";
import { type TutStepInfo, tutInfoMap } from "#/game/tutorial/steps";
import { plovanText, plovanTextList, renderPlovanMessage } from "#/i18n";
import { useMainStore } from "#/state/main";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { primaryColors } from "#/ui/theme";
import { finishTutorial, leaveTutorial } from "./outro";
import { PushNotifExample } from "./PushNotifExample";

function StepCard({ info }: { info: TutStepInfo }) {
	// The initialiser runs once per mount, so the name stays the same for as long as this card is
	// mounted.
	const [starterName] = useState(() => getStarter().name);
	return (
		<Card style={{ padding: 24 }}>
			<MyText fs={18}>{renderPlovanMessage(info.title)}</MyText>
			<View style={styles.line} />
			<View style={{ gap: 12 }}>
				{plovanTextList(info.descFn(starterName)).map((paragraph) => (
					<MyText key={paragraph} fs={14} secondary>
						{paragraph}
					</MyText>
				))}
			</View>
		</Card>
	);
}

/** Explains the current step of the tutorial, and does its last two itself. */
export function TutCardScreen() {
	const navigation = useNavigation();
	const { top } = useSafeAreaInsets();
	const { height } = useWindowDimensions();
	const step = useMainStore((main) => main.tutProgress);
	const goOn = usePressOnce(() => {
		tapFeedback();
		// The promise is not awaited, so the card stays up while the question is open. Further
		// presses meanwhile do no harm, because `isAsking` in `outro.ts` makes a second call
		// return at once.
		if (step === TutProgress.outro) {
			finishTutorial();
			// The last card takes this one's place and needs a press of its own.
			return false;
		}
		// Runs before going back, so that the starter is already the only visitor when the page
		// below comes into view.
		if (step === TutProgress.done) leaveTutorial();
		navigation.goBack();
	});
	const info = tutInfoMap[step];
	// In a window 800 high, the card of a plant step starts at 0.26 * 800 + 120 = 328. With a top
	// inset of 47, the other cards start at 147.
	const isAboutPlants =
		step === TutProgress.waterPlant || step === TutProgress.vividWater;
	// A step without an entry draws nothing. The check has to stay below the hooks, since React
	// needs the same hooks in the same order at each render.
	if (!info) return null;

	// The key of the card's animation turns from "false" to "true" when the outro gives way to the
	// done step. That remounts the card, so its entrance plays again for the new text.
	return (
		<Pressable
			role="button"
			onPress={goOn}
			style={[
				styles.page,
				// A plant that is to be tapped stays in sight.
				{ paddingTop: isAboutPlants ? 0.26 * height + 120 : top + 100 },
			]}
		>
			<AppearanceAnimation
				key={String(step === TutProgress.done)}
				style={styles.card}
			>
				<StepCard info={info} />
			</AppearanceAnimation>
			{step === TutProgress.outro ? (
				<AppearanceAnimation delay={200} style={styles.example}>
					<PushNotifExample />
				</AppearanceAnimation>
			) : (
				<FadeIn delay={1000} style={{ marginTop: 16 }}>
					<MyLabel white style={styles.invitation}>
						{plovanText(
							"ui:tap_anywhere_to_continue_b069fbe9af",
							"Tap anywhere to continue",
						)}
					</MyLabel>
				</FadeIn>
			)}
		</Pressable>
	);
}

const styles = StyleSheet.create({
	page: {
		alignItems: "center",
		backgroundColor: "rgba(0, 0, 0, 0.3)",
		cursor: "auto",
		flex: 1,
		paddingHorizontal: 24,
	},
	card: { maxWidth: 400, width: "100%" },
	line: { backgroundColor: primaryColors[200], height: 1, marginVertical: 8 },
	// Readable also where a light part of the world lies behind it.
	invitation: {
		backgroundColor: "rgba(0, 0, 0, 0.5)",
		borderRadius: 12,
		overflow: "hidden",
		paddingHorizontal: 12,
		paddingVertical: 4,
	},
	example: { alignItems: "center", marginTop: 24, width: "100%" },
});
