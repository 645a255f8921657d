import { keyValue } from "#/platform/keyValue";
import { isEmbeddedLaunch, runningUpdateId } from "#/platform/updates";

const key = "autoInstalledUpdates";
const MAX_REMEMBERED = 10;

/**
 * Whether an update may install itself: only once from a given running version,
 * or one that breaks the start would be installed over and over.
 */
export async function claimAutomaticInstall(
	updateId: string | null,
): Promise<boolean> {
	const running = isEmbeddedLaunch ? "embedded" : runningUpdateId;
	const install = `${running} -> ${updateId ?? "unknown"}`;
	try {
		const installs: string[] = JSON.parse(
			(await keyValue.getItem(key)) ?? "[]",
		);
		if (installs.includes(install)) return false;
		await keyValue.setItem(
			key,
			JSON.stringify([...installs, install].slice(-MAX_REMEMBERED)),
		);
		return true;
	} catch {
		return false;
	}
}
