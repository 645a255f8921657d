import { useState } from "react";
import { syncPlovan } from "#/game/sync/engine";
import { plovanText } from "#/i18n";
import { TimeoutError, withTimeout } from "#/lib/withTimeout";
import { reportError } from "#/platform/crashReports";
import { useAppUpdate } from "#/services/updates/appUpdate";
import { useOneAtATime } from "#/ui/hooks/usePressOnce";
import { SystemScreen, SystemScreenSpinner } from "../errors/SystemScreen";
import { UpdatingSpinner } from "../UpdatingSpinner";

const SYNC_WAIT_MS = 15_000;

/** A sync that is too slow goes on, and may still lift the gate. */
const syncFails = () =>
	withTimeout(
		syncPlovan("manual"),
		SYNC_WAIT_MS,
		new TimeoutError("The plovan sync timed out."),
	).then(
		({ kind }) => kind === "failed",
		() => true,
	);

/** Stands in place of the game while the account's save needs a newer app. */
export function OutdatedScreen() {
	const { view, installFailed, recheck, update } = useAppUpdate();
	const [running, setRunning] = useState<"update" | "check">();
	const [checkFailed, setCheckFailed] = useState(false);

	async function check() {
		setCheckFailed(false);
		const [syncFailed, found] = await Promise.all([syncFails(), recheck()]);
		setCheckFailed(syncFailed || found === "unknown");
	}

	const run = useOneAtATime(async (action: "update" | "check") => {
		setRunning(action);
		await (action === "check" ? check() : update()).catch(reportError);
		setRunning(undefined);
	});

	if (view === "waiting") return <SystemScreenSpinner />;
	if (view === "installing") return <UpdatingSpinner />;

	const page = {
		title: plovanText("ui:update_needed_1d09faf925", "Update needed"),
		body: plovanText(
			"ui:update_nimbrel_plovan_to_keep_c86a30dd58",
			"Update Nimbrel Plovan to keep playing on this device. Your other device has a newer version.",
		),
		busy: running !== undefined,
	};
	if (view === "none") {
		const label =
			running === "check"
				? plovanText("ui:checking_ec963ffc91", "Checking…")
				: plovanText("ui:check_again_fb7099ad8e", "Check again");
		const note = checkFailed
			? plovanText(
					"ui:couldn_t_connect_try_again_ef266b5a49",
					"Couldn't connect. Try again.",
				)
			: plovanText(
					"ui:no_update_available_yet_5d4df05022",
					"No update available yet.",
				);
		return (
			<SystemScreen
				{...page}
				actions={[{ label, onPress: () => run("check") }]}
				note={note}
			/>
		);
	}
	const label =
		running === "update"
			? plovanText("ui:updating_dfe40efe92", "Updating…")
			: plovanText("ui:update_c1c1009d3f", "Update");
	const note = installFailed
		? plovanText(
				"ui:couldn_t_update_try_again_dc2747b4b8",
				"Couldn't update. Try again.",
			)
		: undefined;
	return (
		<SystemScreen
			{...page}
			actions={[{ label, onPress: () => run("update") }]}
			note={note}
		/>
	);
}
