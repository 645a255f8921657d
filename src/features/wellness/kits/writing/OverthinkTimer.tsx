import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { LinearTransition, ZoomOut } from "react-native-reanimated";
import { SkillAnimationId } from "#/game/battle/animationIds";
import { plovanText } from "#/i18n";
import { ONE_MINUTE } from "#/lib/time";
import { SelfCarePromptCard } from "#/ui/layout/SelfCarePromptCard";
import { FadeIn } from "#/ui/motion/entrance";
import { playSound } from "#/ui/sound/sounds";
import { EventCountdown } from "#/ui/text/EventCountdown";
import { MyText } from "#/ui/text/MyText";
import { darkTheme } from "#/ui/theme";
import type { KitProps } from "../kit";
import { doneText, KitButton } from "../pieces/KitButton";
import { KitScroll } from "../pieces/KitScroll";
import { WritingField } from "../pieces/WritingField";
import { SaveOrBurn } from "./SaveOrBurn";
import { useWriting } from "./useWriting";

/** A guide and no limit: the player may stop sooner or write on. */
const WRITING_MS = 15 * ONE_MINUTE;

/** A quarter of an hour in which worries may have their say. */
export function OverthinkTimer({ onDone }: KitProps) {
	const writing = useWriting();
	// Whoever comes back to their words gets a new quarter of an hour.
	const [startedAt, setStartedAt] = useState(() =>
		writing.text ? Date.now() : undefined,
	);

	if (writing.isFinished) {
		return (
			<SaveOrBurn
				writing={writing}
				label={plovanText("ui:overthink_0ccf85aeb8", "OVERTHINK")}
				fire={SkillAnimationId.MoltenFury}
				onSave={() => onDone({ overthink: writing.text })}
				onBurnt={onDone}
			/>
		);
	}

	const isReady = startedAt === undefined;
	return (
		<KitScroll>
			{isReady && (
				<SelfCarePromptCard
					question={plovanText(
						"ui:are_you_ready_to_write_7ee235182f",
						"Are you ready to write down your overthinking?",
					)}
					exitAnimation={ZoomOut}
				/>
			)}
			<Animated.View
				layout={LinearTransition}
				style={[styles.badgeRow, !isReady && styles.atTop]}
			>
				<View style={styles.badge}>
					<MyText fs={16} style={styles.time}>
						{isReady ? (
							plovanText("ui:15_minutes_2f18bc2a00", "15 minutes")
						) : (
							<EventCountdown
								ms={startedAt + WRITING_MS}
								onDone={() => playSound("timer")}
							/>
						)}
					</MyText>
				</View>
			</Animated.View>
			{isReady ? (
				<KitButton onPress={() => setStartedAt(Date.now())}>
					{plovanText("ui:start_e4bb9f1ece", "Start")}
				</KitButton>
			) : (
				<FadeIn delay={200} style={styles.field}>
					<WritingField
						minHeight={200}
						autoCapitalize="sentences"
						placeholder={plovanText(
							"ui:you_can_overthink_in_here_905420fb3c",
							"You can overthink in here",
						)}
						value={writing.text}
						onChangeText={(text) => writing.write({ text })}
					/>
				</FadeIn>
			)}
			{writing.isLongEnough && (
				<KitButton
					buttonType="Additive"
					onPress={() => writing.write({ isFinished: true })}
				>
					{doneText()}
				</KitButton>
			)}
		</KitScroll>
	);
}

const styles = StyleSheet.create({
	badgeRow: { alignItems: "center" },
	atTop: { marginTop: 24 },
	// Of one width, so that it doesn't twitch as the digits change.
	badge: {
		backgroundColor: darkTheme.pageBg,
		borderRadius: 12,
		minWidth: 116,
		paddingHorizontal: 12,
		paddingVertical: 6,
	},
	time: {
		color: darkTheme.textColor,
		fontVariant: ["tabular-nums"],
		textAlign: "center",
	},
	field: { marginHorizontal: 24, marginTop: 16 },
});
