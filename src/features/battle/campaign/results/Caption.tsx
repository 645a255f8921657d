/*
 * Draws white text on a dark shade for the result screens, plus a hint that turns its whole parent
 * into a button. The shade is exported on its own, so that other boxes can share the look without
 * being a Caption.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { Pressable, StyleSheet } from "react-native";
import { plovanText } from "#/i18n";
import { FadeIn } from "#/ui/motion/entrance";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

/** Keeps white words readable over any pet's waves. */
export const captionShade: ViewStyle = {
	backgroundColor: "rgba(36, 36, 76, 0.6)",
	borderRadius: 16,
	maxWidth: 304,
	paddingHorizontal: 14,
	paddingVertical: 5,
};

/**
 * The caller's style comes last and can override the shade, as the defeat screen does with a
 * maxWidth of 228 in place of 304. Touches pass through to whatever lies beneath.
 */
export function Caption(props: {
	children: string;
	delay?: number;
	fs?: number;
	style?: StyleProp<ViewStyle>;
}) {
	return (
		<FadeIn
			delay={props.delay}
			pointerEvents="none"
			style={[captionShade, props.style]}
		>
			<MyText white fs={props.fs ?? 14} style={tw("text-center")}>
				{props.children}
			</MyText>
		</FadeIn>
	);
}

/** The hint, and a button that fills the hint's parent. */
export function TapAnywhere(props: { delay: number; onPress: () => void }) {
	// Serves as the visible hint and as the button's label, since the Pressable has no text of its
	// own.
	const hint = plovanText(
		"ui:tap_anywhere_to_continue_b069fbe9af",
		"Tap anywhere to continue",
	);
	// The Pressable comes last so that it lies on top. It also covers siblings drawn before it in
	// the same parent, so nothing there can be pressed meanwhile.
	return (
		<>
			<Caption delay={props.delay}>{hint}</Caption>
			<Pressable
				role="button"
				aria-label={hint}
				onPress={props.onPress}
				style={StyleSheet.absoluteFill}
			/>
		</>
	);
}
