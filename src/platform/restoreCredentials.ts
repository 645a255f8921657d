import { requireOptionalNativeModule } from "expo";
import { Platform } from "react-native";
import { restoreUnavailable } from "./restoreUnavailable";

export interface CreatedCredential {
	responseJson: string;
	/** Whether it lies in the phone's cloud backup. */
	cloudBackupEnabled: boolean;
}

/** Our own module, in `modules/`. Only Android builds have it. */
const native = requireOptionalNativeModule<{
	isRestoreCredentialsAvailable(): boolean;
	createRestoreCredential(requestJson: string): Promise<CreatedCredential>;
	getRestoreCredential(requestJson: string): Promise<string | null>;
	clearRestoreCredential(): Promise<void>;
}>("NimbrelRestoreCredentials");

const ANDROID_9 = 28;

/** Whether this phone keeps a credential across installs of the game. */
export function isRestoreCredentialsAvailable(): boolean {
	const level = Platform.Version;
	if (typeof level !== "number" || level < ANDROID_9) return false;
	try {
		return native?.isRestoreCredentialsAvailable() === true;
	} catch {
		return false;
	}
}

function service() {
	if (!native || !isRestoreCredentialsAvailable()) throw restoreUnavailable();
	return native;
}

export async function createRestoreCredential(
	requestJson: string,
): Promise<CreatedCredential> {
	return service().createRestoreCredential(requestJson);
}

/** The answer to the server's request, or null when the phone holds no credential. */
export async function getRestoreCredential(
	requestJson: string,
): Promise<string | null> {
	return (await service().getRestoreCredential(requestJson)) ?? null;
}

export async function clearRestoreCredential(): Promise<void> {
	await service().clearRestoreCredential();
}
