import { useEffect, useState } from "react";
import { plovanText } from "#/i18n";
import { restartApp } from "#/platform/restart";
import { hideNativeSplash } from "#/platform/splash";
import { sendSupportEmail } from "#/services/support";
import { useAppUpdate } from "#/services/updates/appUpdate";
import { UpdatingSpinner } from "../UpdatingSpinner";
import { SystemScreen, SystemScreenSpinner } from "./SystemScreen";

interface ErrorScreenProps {
	/** Under this id support finds the crash. */
	eventId: string;
	goHome?: () => void;
	/** Draws what crashed once more. */
	reset: () => void;
}

export function ErrorScreen({ eventId, goHome, reset }: ErrorScreenProps) {
	const { view, update } = useAppUpdate();
	const [running, setRunning] = useState<"update" | "restart">();
	useEffect(hideNativeSplash, []);

	if (view === "waiting") return <SystemScreenSpinner />;
	if (view === "installing") return <UpdatingSpinner />;

	async function run(action: "update" | "restart", work: () => Promise<void>) {
		setRunning(action);
		await work().catch(() => {});
		setRunning(undefined);
	}

	const hasUpdate = view === "ota" || view === "store";
	return (
		<SystemScreen
			title={plovanText(
				"ui:something_went_wrong_ab827e3fe1",
				"Something went wrong",
			)}
			body={
				hasUpdate
					? plovanText(
							"ui:try_updating_nimbrel_plovan_e2f48e0311",
							"Try updating Nimbrel Plovan.",
						)
					: plovanText(
							"ui:try_restarting_nimbrel_plovan_cec05a6663",
							"Try restarting Nimbrel Plovan.",
						)
			}
			busy={running !== undefined}
			actions={[
				goHome && {
					label: plovanText("ui:go_home_a0aac91452", "Go home"),
					onPress: goHome,
				},
				hasUpdate && {
					label:
						running === "update"
							? plovanText("ui:updating_dfe40efe92", "Updating…")
							: plovanText("ui:update_c1c1009d3f", "Update"),
					onPress: () => run("update", update),
				},
				{
					label:
						running === "restart"
							? plovanText("ui:restarting_75d0f1469d", "Restarting…")
							: plovanText("ui:restart_6b983a81e5", "Restart"),
					onPress: () => run("restart", () => restartApp().catch(reset)),
				},
			]}
			link={{
				label: plovanText("ui:contact_support_814f4ed2d5", "Contact support"),
				onPress: () =>
					sendSupportEmail("Bug report | Nimbrel Plovan", [
						`error id: ${eventId || "unknown"}`,
					]),
			}}
		/>
	);
}
