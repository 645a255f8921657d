import { signOutAndWipe } from "#/game/account/deleteAccount";
import { runExclusive } from "#/game/sync/engine";
import { plovanText } from "#/i18n";
import { useSyncStore } from "#/state/sync";
import { confirm } from "#/ui/ask";

/** Leaves the locked world to the other device. A join may have lifted the lock meanwhile. */
export function startNewPlovan(): Promise<"started" | "not-locked"> {
	return runExclusive(async () => {
		if (useSyncStore.getState().lock === null) return "not-locked";
		await signOutAndWipe();
		return "started";
	});
}

export async function confirmStartNewPlovan(): Promise<void> {
	const isSure = await confirm({
		title: plovanText("ui:start_new_plovan_0381354ced", "Start new plovan?"),
		message: plovanText(
			"ui:your_other_plovan_stays_on_d2bbcdd5c4",
			"Your other plovan stays on the other device. This device starts fresh.",
		),
		no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
		yes: plovanText("ui:start_new_db94bcc645", "Start new"),
	});
	if (isSure) await startNewPlovan();
}
