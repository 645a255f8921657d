import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { MyButton } from "#/ui/buttons/MyButton";
import { FadeIn } from "#/ui/motion/entrance";
import { MyText } from "#/ui/text/MyText";

/** What the card asks. It keeps clear of the controls in the card's corners. */
export function Question({ children }: { children: ReactNode }) {
	return (
		<MyText role="heading" white fs={16} style={styles.question}>
			{children}
		</MyText>
	);
}

/** One of several answers, which fade in one after another. */
export function Answer(props: {
	delay: number;
	icon?: ReactNode;
	onPress: () => void;
	children: string;
}) {
	return (
		<FadeIn delay={props.delay} style={styles.answer}>
			<MyButton
				icon={props.icon}
				onPress={props.onPress}
				textStyle={styles.label}
			>
				{props.children}
			</MyButton>
		</FadeIn>
	);
}

const styles = StyleSheet.create({
	question: { marginBottom: 8, marginHorizontal: 22, textAlign: "center" },
	answer: { marginTop: 12 },
	label: { color: "white", fontSize: 16, lineHeight: 24 },
});
