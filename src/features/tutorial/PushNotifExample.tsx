/*
 * Draws a picture of a permission dialog: a bell, the question, and two stacked answers, with a
 * pointer that fades in over the first one. Nothing here handles a press, reads a permission or
 * asks for one. `TutCardScreen` shows it below its card at the outro step, where a press anywhere
 * on the page starts the real question.
 */
import { StyleSheet, View } from "react-native";
import { plovanText } from "#/i18n";
import { Icon } from "#/ui/icons/Icon";
import { Card } from "#/ui/layout/Card";
import { FadeIn } from "#/ui/motion/entrance";
import { Pointer } from "#/ui/motion/Pointer";
import { MyText } from "#/ui/text/MyText";
import { primaryColors } from "#/ui/theme";

/** A picture of the question that the phone is about to ask. */
export function PushNotifExample() {
	// `aria-hidden` keeps screen readers from announcing answers that cannot be chosen here.
	return (
		<Card aria-hidden style={styles.card}>
			<Icon name="bell" size={32} color={primaryColors[700]} />
			<MyText fs={18} style={styles.question}>
				{plovanText(
					"ui:allow_nimbrel_to_send_you_2a61896301",
					"Allow Nimbrel to send you notifications?",
				)}
			</MyText>
			<View style={[styles.answer, styles.allow]}>
				<MyText style={{ color: "#007AFF" }}>
					{plovanText("ui:allow_e213c161d5", "Allow")}
				</MyText>
				<FadeIn delay={1000} style={styles.hand}>
					<Pointer size={48} />
				</FadeIn>
			</View>
			<View style={[styles.answer, styles.refuse]}>
				<MyText style={{ color: primaryColors[600] }}>
					{plovanText("ui:don_t_allow_9803bdd204", "Don't allow")}
				</MyText>
			</View>
		</Card>
	);
}

/**
 * The two answers share `answer` and round only their outer corners, so that they read as one
 * block with a gap of 4. The hand is positioned absolutely, which keeps it from pushing "Allow"
 * off centre.
 */
const styles = StyleSheet.create({
	card: { alignItems: "center", maxWidth: 300, width: "100%" },
	question: { marginBottom: 16, marginTop: 8, textAlign: "center" },
	answer: {
		alignItems: "center",
		alignSelf: "stretch",
		backgroundColor: primaryColors[100],
		padding: 12,
	},
	allow: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
	refuse: {
		borderBottomLeftRadius: 12,
		borderBottomRightRadius: 12,
		marginTop: 4,
	},
	hand: {
		height: 48,
		left: 12,
		position: "absolute",
		top: -2,
		transform: [{ rotate: "-90deg" }],
		width: 48,
	},
});
