import { BackHandler } from "react-native";

/** Hears Android's back. The newest listener comes first; true ends the matter. */
export function onBack(listener: () => boolean): () => void {
	const subscription = BackHandler.addEventListener(
		"hardwareBackPress",
		listener,
	);
	return () => subscription.remove();
}

/** The navigator hears the system's back by itself. */
export function followBrowserBack(_goBack: () => boolean): () => void {
	return () => {};
}
