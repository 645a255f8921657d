import { useKeepAwake as useDeviceKeepAwake } from "expo-keep-awake";

/** The screen neither dims nor locks while the component is mounted. */
export function useKeepAwake(): void {
	// Android refuses to let go once its activity is gone, and then there is no need.
	useDeviceKeepAwake(undefined, { suppressDeactivateWarnings: true });
}
