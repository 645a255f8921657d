import { useEffect, useSyncExternalStore } from "react";
import { Modal, Pressable, StyleSheet, Text, View } from "react-native";
import {
	type AlertButton,
	type AlertOptions,
	answerAlert,
	frontAlert,
	listenToAlerts,
	type OpenAlert,
	queueAlert,
} from "./alertQueue";
import { onBack } from "./back";

export function showAlert(
	title: string,
	message?: string,
	buttons: AlertButton[] = [],
	options: AlertOptions = {},
): void {
	queueAlert({ title, message, buttons, options });
}

/** Escape means the button that changes nothing, or the only one. */
function leave({ id, buttons, options }: OpenAlert) {
	if (options.cancelable) return answerAlert(id, options.onDismiss);
	const way =
		buttons.find(({ style }) => style === "cancel") ??
		(buttons.length === 1 ? buttons[0] : undefined);
	if (way || buttons.length === 0) answerAlert(id, way?.onPress);
}

/** Draws the alert in front. Stands outside everything that can fail or wait. */
export function AlertHost({ okLabel }: { okLabel: string }) {
	const alert = useSyncExternalStore(listenToAlerts, frontAlert);
	useEffect(() => {
		if (!alert) return;
		return onBack(() => {
			leave(alert);
			return true;
		});
	}, [alert]);
	if (!alert) return null;
	const buttons = alert.buttons.length ? alert.buttons : [{ text: okLabel }];
	return (
		<Modal
			key={alert.id}
			transparent
			aria-labelledby="alert-title"
			aria-describedby="alert-message"
			onRequestClose={() => leave(alert)}
		>
			<View style={styles.backdrop}>
				<View style={styles.card}>
					<Text role="heading" id="alert-title" style={styles.title}>
						{alert.title}
					</Text>
					{alert.message !== undefined && (
						<Text selectable id="alert-message" style={styles.message}>
							{alert.message}
						</Text>
					)}
					<View style={buttons.length === 2 ? styles.pair : styles.column}>
						{buttons.map((button) => (
							<AnswerButton
								key={button.text}
								button={button}
								onPress={() => answerAlert(alert.id, button.onPress)}
							/>
						))}
					</View>
				</View>
			</View>
		</Modal>
	);
}

function AnswerButton({
	button,
	onPress,
}: {
	button: AlertButton;
	onPress: () => void;
}) {
	const style = button.style ?? "default";
	return (
		<Pressable
			role="button"
			onPress={onPress}
			style={({ pressed }) => [
				styles.button,
				styles[style],
				pressed && styles.pressed,
			]}
		>
			<Text style={[styles.label, style !== "cancel" && styles.strongLabel]}>
				{button.text}
			</Text>
		</Pressable>
	);
}

const styles = StyleSheet.create({
	backdrop: {
		flex: 1,
		alignItems: "center",
		justifyContent: "center",
		padding: 24,
		backgroundColor: "rgba(23, 43, 48, 0.45)",
	},
	card: {
		width: "100%",
		maxWidth: 340,
		padding: 24,
		gap: 12,
		borderRadius: 24,
		backgroundColor: "#FFFFFF",
	},
	title: {
		fontSize: 20,
		lineHeight: 36,
		fontFamily: "PalanquinDark_600SemiBold, sans-serif",
		textAlign: "center",
		color: "#1F3438",
	},
	message: {
		fontFamily: "PalanquinDark_400Regular, sans-serif",
		fontSize: 16,
		lineHeight: 23,
		textAlign: "center",
		color: "#46595D",
	},
	pair: { flexDirection: "row", flexWrap: "wrap", gap: 10, marginTop: 8 },
	column: { gap: 10, marginTop: 8 },
	button: {
		flexGrow: 1,
		flexBasis: "auto",
		maxWidth: "100%",
		minHeight: 48,
		paddingHorizontal: 16,
		alignItems: "center",
		justifyContent: "center",
		borderRadius: 16,
	},
	default: { backgroundColor: "#1F3438" },
	cancel: { backgroundColor: "#E6EEEE" },
	destructive: { backgroundColor: "#B4373F" },
	pressed: { opacity: 0.6 },
	label: {
		fontSize: 16,
		lineHeight: 29,
		fontFamily: "PalanquinDark_400Regular, sans-serif",
		textAlign: "center",
		color: "#1F3438",
	},
	strongLabel: { color: "#FFFFFF" },
});
