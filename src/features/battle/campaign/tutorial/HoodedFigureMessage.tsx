/*
 * Plays the closing scene of the tutorial in three phases. A sound plays and the figure fades in,
 * and taps do nothing until two seconds have passed. The next tap lays darkness over the scene,
 * and one more stores the tutorial as done and resets the navigation.
 */
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { BattleTutProgress, Npc } from "#/data/npcs";
import { plovanText } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { useTimeout } from "#/ui/hooks/timers";
import { FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { MyText } from "#/ui/text/MyText";
import { NpcSprite } from "../NpcSprite";
import { resetToChallengers } from "../runs/resetToChallengers";
import { Saying } from "./Saying";
import { TapHint, TapScene } from "./TapScene";

export function HoodedFigureMessage() {
	const navigation = useNavigation();
	const [phase, setPhase] = useState<"appearing" | "waiting" | "dark">(
		"appearing",
	);
	useEffect(() => {
		playSound("affirmation");
	}, []);
	useTimeout(() => setPhase("waiting"), 2000);

	// `phase` belongs to the render that made this handler. The tap that sets "dark" therefore
	// still sees "waiting" and stops at the second check, so leaving takes another tap.
	function goOn() {
		if (phase === "waiting") setPhase("dark");
		if (phase !== "dark") return;
		// BattleTutorialScreen falls back to this scene for `done` too, so the store update
		// doesn't swap the picture before the reset.
		useGeneralStore.setState({ battleTutProgress: BattleTutProgress.done });
		resetToChallengers(navigation);
	}
	return (
		<TapScene onPress={goOn}>
			<FadeIn delay={1000} duration={1000}>
				<Saying maxWidth={200}>
					{plovanText(
						"ui:come_find_me_when_you_eb4b2106c1",
						"Come find me when you get stronger.",
					)}
				</Saying>
			</FadeIn>
			<FadeIn duration={2000}>
				<NpcSprite npc={Npc.HoodedFigure} stage={1} size={300} />
			</FadeIn>
			<TapHint />
			{phase === "dark" && <EndOfTutDarkness />}
		</TapScene>
	);
}

/**
 * Drawn as a child of TapScene, so the scene's press layer still lies above the black and receives
 * the last tap.
 */
export function EndOfTutDarkness() {
	return (
		<FadeIn duration={1000} style={styles.darkness}>
			<FadeIn delay={500}>
				<MyText white fs={18} style={styles.lastLine}>
					{plovanText("ui:a_world_awaits_accb344d2c", "A world awaits.")}
				</MyText>
			</FadeIn>
			<TapHint />
		</FadeIn>
	);
}

const styles = StyleSheet.create({
	darkness: {
		...StyleSheet.absoluteFill,
		alignItems: "center",
		backgroundColor: "black",
		justifyContent: "center",
	},
	lastLine: { maxWidth: 250, textAlign: "center" },
});
