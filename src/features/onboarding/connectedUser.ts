import { useMainStore } from "#/state/main";

/** Stores that this world is linked to an account. */
export function setConnectedUser(
	appDeviceId: string,
	data: { username: string | null },
): void {
	useMainStore
		.getState()
		.set({ nbDeviceId: appDeviceId, nbUsername: data.username ?? "" });
}
