/*
 * Puts a question on a card between optional sections and wraps it in an animated view. The
 * caller's entrance is used if there is one, otherwise `AppearanceAnimation` supplies it.
 */
import type { ComponentProps, ReactNode } from "react";
import Animated from "react-native-reanimated";
import { AppearanceAnimation } from "../motion/entrance";
import { MyText } from "../text/MyText";
import { lightTheme } from "../theme";
import { Card } from "./Card";
import { LineSeparator } from "./separators";

type Movement = ComponentProps<typeof Animated.View>;

interface SelfCarePromptCardProps {
	question: string;
	/** A screen reader tells the question whenever it changes. */
	isLive?: boolean;
	topSection?: ReactNode;
	subtext?: string;
	contentSection?: ReactNode;
	entranceAnimation?: Movement["entering"];
	exitAnimation?: Movement["exiting"];
}

/** Asks one thing, with room for what helps to answer it. */
export function SelfCarePromptCard({
	question,
	isLive,
	topSection,
	subtext,
	contentSection,
	entranceAnimation,
	exitAnimation,
}: SelfCarePromptCardProps) {
	// Built once, as both branches below show the same card.
	const card = (
		<Card style={{ margin: 24 }}>
			{topSection}
			<MyText fs={16} aria-live={isLive ? "polite" : undefined}>
				{question}
			</MyText>
			{subtext && (
				<>
					<LineSeparator color={lightTheme.textColor} marginVertical={12} />
					<MyText fs={12} quiet={0.8}>
						{subtext}
					</MyText>
				</>
			)}
			{contentSection}
		</Card>
	);
	// The exit applies in both cases. Adding or dropping `entranceAnimation` while mounted changes
	// the card's parent, so React mounts the card anew and state inside its sections is lost.
	return (
		<Animated.View entering={entranceAnimation} exiting={exitAnimation}>
			{entranceAnimation ? (
				card
			) : (
				<AppearanceAnimation>{card}</AppearanceAnimation>
			)}
		</Animated.View>
	);
}
