export type AlertButton = {
	text: string;
	style?: "default" | "cancel" | "destructive";
	onPress?: () => void;
};

export type AlertOptions = {
	/** Whether Android's back closes the alert without an answer. */
	cancelable?: boolean;
	onDismiss?: () => void;
};

export type OpenAlert = {
	id: number;
	title: string;
	message?: string;
	buttons: AlertButton[];
	options: AlertOptions;
};

let waiting: readonly OpenAlert[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function change(next: readonly OpenAlert[]) {
	waiting = next;
	for (const listener of listeners) listener();
}

export function listenToAlerts(listener: () => void): () => void {
	listeners.add(listener);
	return () => listeners.delete(listener);
}

export function frontAlert(): OpenAlert | undefined {
	return waiting[0];
}

export function queueAlert(alert: Omit<OpenAlert, "id">): void {
	lastId += 1;
	change([...waiting, { ...alert, id: lastId }]);
}

/** Closes the alert before the answer acts, so that the answer may open another. */
export function answerAlert(id: number, answer?: () => void): void {
	if (!waiting.some((alert) => alert.id === id)) return;
	change(waiting.filter((alert) => alert.id !== id));
	answer?.();
}
