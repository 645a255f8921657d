/*
 * Reduces React Native's app states to three, for a single reading and for a subscription alike.
 * Whatever is neither background nor inactive, such as "unknown", counts as active.
 */
import { AppState, type AppStateStatus } from "react-native";

export type LifeCycleState = "active" | "inactive" | "background";

const known = (state: AppStateStatus): LifeCycleState =>
	state === "background" || state === "inactive" ? state : "active";

export function lifeCycleState(): LifeCycleState {
	return known(AppState.currentState);
}

export function listenToLifeCycle(
	listener: (state: LifeCycleState) => void,
): () => void {
	const subscription = AppState.addEventListener("change", (state) =>
		listener(known(state)),
	);
	return () => subscription.remove();
}
