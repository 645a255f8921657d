import { BackHandler } from "react-native";

/** Listens to Android's back. The newest listener comes first; returning true consumes the press. */
export function onBack(listener: () => boolean): () => void {
	const subscription = BackHandler.addEventListener(
		"hardwareBackPress",
		listener,
	);
	return () => subscription.remove();
}

/** On phones the navigator handles the system's back by itself. */
export function followBrowserBack(_goBack: () => boolean): () => void {
	return () => {};
}
