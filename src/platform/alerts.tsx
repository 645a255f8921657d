import {
	type ReactNode,
	useEffect,
	useReducer,
	useSyncExternalStore,
} from "react";
import { Alert } from "react-native";
import {
	type AlertButton,
	type AlertOptions,
	answerAlert,
	frontAlert,
	listenToAlerts,
	type OpenAlert,
	queueAlert,
} from "./alertQueue";
import { listenToLifeCycle } from "./appState";
import { isAndroid } from "./build";

/** `close` gets what the answer does. */
function openInSystem(
	{ title, message, buttons, options }: Omit<OpenAlert, "id">,
	close: (answer?: () => void) => void,
) {
	Alert.alert(
		title,
		message,
		buttons.map(({ text, style, onPress }) => ({
			text,
			style,
			onPress: () => close(onPress),
		})),
		{
			cancelable: options.cancelable,
			onDismiss: () => close(options.onDismiss),
		},
	);
}

/**
 * Asks or tells the player something. May be called before anything is drawn.
 * iPhones lay alerts over each other. Android drops the one it shows for the
 * next, so there they wait for each other.
 */
export function showAlert(
	title: string,
	message?: string,
	buttons: AlertButton[] = [],
	options: AlertOptions = {},
): void {
	const alert = { title, message, buttons, options };
	if (isAndroid) queueAlert(alert);
	else openInSystem(alert, (answer) => answer?.());
}

/** Opens the alerts that wait, one after the other. The system draws them. */
export function AlertHost({ okLabel }: { okLabel: string }): ReactNode {
	const alert = useSyncExternalStore(listenToAlerts, frontAlert);
	// Android forgets an alert that comes while the app is in the background, and
	// one whose window it had to make anew answers no more: both open again.
	const [returns, countReturn] = useReducer((count: number) => count + 1, 0);
	useEffect(
		() =>
			listenToLifeCycle((state) => {
				if (state === "active") countReturn();
			}),
		[],
	);
	// biome-ignore lint/correctness/useExhaustiveDependencies: each return opens it again
	useEffect(() => {
		if (!alert) return;
		const buttons = alert.buttons.length ? alert.buttons : [{ text: okLabel }];
		let isOpen = true;
		openInSystem({ ...alert, buttons }, (answer) => {
			if (isOpen) answerAlert(alert.id, answer);
		});
		return () => {
			isOpen = false;
		};
	}, [alert, okLabel, returns]);
	return null;
}
