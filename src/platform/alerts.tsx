import type { ReactNode } from "react";
import { Alert } from "react-native";

/** A function is asked again when the language changes while the alert is open. */
export type AlertText = string | (() => string);

export type AlertButton = {
	text: AlertText;
	style?: "default" | "cancel" | "destructive";
	onPress?: () => void;
};

export type AlertOptions = {
	/** Whether Android's back closes the alert without an answer. */
	cancelable?: boolean;
	onDismiss?: () => void;
};

export function alertText(text: AlertText): string {
	return typeof text === "function" ? text() : text;
}

/** Asks or tells the player something. May be called before anything is drawn. */
export function showAlert(
	title: AlertText,
	message?: AlertText,
	buttons?: AlertButton[],
	options?: AlertOptions,
): void {
	Alert.alert(
		alertText(title),
		message && alertText(message),
		buttons?.map((button) => ({ ...button, text: alertText(button.text) })),
		options,
	);
}

/** The system draws alerts on phones. */
export function AlertHost(_: { okLabel: string }): ReactNode {
	return null;
}
