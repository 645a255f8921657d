import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { MoveAnimation } from "#/components/move/MoveAnimation";
import type { SkillAnimationId } from "#/game/battle/animationIds";
import { plovanText } from "#/i18n";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { useTimeout } from "#/ui/hooks/timers";
import { Card } from "#/ui/layout/Card";
import { SelfCarePromptCard } from "#/ui/layout/SelfCarePromptCard";
import { FadeIn } from "#/ui/motion/entrance";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { Tag } from "#/ui/text/tags";
import { smDarkColor } from "#/ui/theme";
import { doneText, KitButton } from "../pieces/KitButton";
import { KitScroll } from "../pieces/KitScroll";
import type { Writing } from "./useWriting";

const BURN_MS = 2000;

function Page(props: { label: string; text: string; numberOfLines?: number }) {
	return (
		<Card style={styles.page}>
			<MyLabel>{props.label}</MyLabel>
			<MyText fs={16} numberOfLines={props.numberOfLines}>
				{props.text}
			</MyText>
		</Card>
	);
}

function Burning(props: {
	label: string;
	text: string;
	fire: SkillAnimationId;
	onBurnt: () => void;
}) {
	const [isBurnt, setBurnt] = useState(false);
	const opacity = useSharedValue(1);
	useEffect(() => {
		opacity.value = withTiming(0, { duration: BURN_MS });
	}, [opacity]);
	const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));
	useTimeout(() => {
		setBurnt(true);
		props.onBurnt();
	}, BURN_MS);

	return (
		<View style={styles.fireplace}>
			{isBurnt ? (
				// For a player who comes back from the reward.
				<KitButton onPress={props.onBurnt}>{doneText()}</KitButton>
			) : (
				<>
					<Animated.View style={fading}>
						<Page label={props.label} text={props.text} numberOfLines={14} />
					</Animated.View>
					<MoveAnimation animId={props.fire} overwriteScale={2} />
				</>
			)}
		</View>
	);
}

interface SaveOrBurnProps {
	writing: Writing;
	label: string;
	burningLabel?: string;
	fire: SkillAnimationId;
	onSave: () => void;
	onBurnt: () => void;
}

/** The end of a writing: it goes into the journal, or up in flames. */
export function SaveOrBurn({
	writing: { text, isBurning, burn },
	label,
	burningLabel = label,
	...props
}: SaveOrBurnProps) {
	if (isBurning) {
		return (
			<Burning
				label={burningLabel}
				text={text}
				fire={props.fire}
				onBurnt={props.onBurnt}
			/>
		);
	}
	return (
		<KitScroll>
			<SelfCarePromptCard
				question={plovanText(
					"ui:what_would_you_like_to_687abd62b7",
					"What would you like to do with your writing?",
				)}
			/>
			<FadeIn delay={200}>
				<Page label={label} text={text} />
			</FadeIn>
			<View style={styles.buttons}>
				<Choice delay={400}>
					<ActionButton buttonType="Neutral" onPress={props.onSave}>
						{plovanText("ui:save_2222d9b2f2", "Save 📖")}
					</ActionButton>
				</Choice>
				<Choice delay={600}>
					<ActionButton buttonType="Negative" onPress={burn}>
						{plovanText("ui:burn_5d3ca56af2", "Burn 🔥")}
					</ActionButton>
					<Tag style={styles.tag} textStyle={styles.tagText}>
						{plovanText("ui:recommended_d70604e843", "Recommended")}
					</Tag>
				</Choice>
			</View>
		</KitScroll>
	);
}

/** It isn't there before it shows, so that a second tap on "Done" can't burn anything. */
function Choice({ delay, children }: { delay: number; children: ReactNode }) {
	const [isShown, setShown] = useState(false);
	useTimeout(() => setShown(true), delay);
	return (
		<View style={styles.choice}>{isShown && <FadeIn>{children}</FadeIn>}</View>
	);
}

const styles = StyleSheet.create({
	page: { marginHorizontal: 24 },
	fireplace: { flex: 1, justifyContent: "center" },
	buttons: {
		flexDirection: "row",
		gap: 12,
		marginHorizontal: 24,
		marginTop: 24,
	},
	choice: { flex: 1, minHeight: 88 },
	tag: { backgroundColor: smDarkColor, marginTop: 6, paddingVertical: 2 },
	tagText: { fontSize: 12, lineHeight: 18 },
});
