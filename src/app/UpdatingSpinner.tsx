import { plovanText } from "#/i18n";
import { SystemScreenSpinner } from "./errors/SystemScreen";

/** Stands in place of an error page or a gate while an update is installed. */
export function UpdatingSpinner() {
	return (
		<SystemScreenSpinner
			label={plovanText(
				"ui:updating_nimbrel_plovan_f3e0a381cf",
				"Updating Nimbrel Plovan…",
			)}
		/>
	);
}
