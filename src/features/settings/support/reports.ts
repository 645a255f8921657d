/*
 * Turns store contents into one line of text, posts it to the game server and tells the player the
 * outcome. Both exported senders end in the same private function, which turns a failed request
 * into an alert, so callers get no result to inspect.
 */
import { plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { nbApiFetch } from "#/services/gameServer";
import { useMainStore } from "#/state/main";
import { confirm } from "#/ui/ask";

/** Says "Sent" only of a report that the server took. */
async function sendReport(text: string) {
	// A rejected request becomes undefined, which leaves three outcomes: no response, a response
	// such as 500 that is not ok, and success.
	const response = await nbApiFetch("/app/debug", {
		method: "POST",
		headers: { "content-type": "application/json" },
		body: JSON.stringify({ text }),
	}).catch(() => undefined);
	if (!response)
		showAlert(
			plovanText(
				"ui:unable_to_reach_server_9e90ae8972",
				"Unable to reach server.",
			),
		);
	else if (!response.ok)
		showAlert(
			plovanText("ui:something_went_wrong_0c953ab32c", "Something went wrong."),
		);
	else showAlert(plovanText("ui:sent_c16bc82bf1", "Sent"));
}

export function sendIdentityReport(): Promise<void> {
	// Goes out without a question, unlike the store reports.
	const { nbUsername, nbDeviceId, id } = useMainStore.getState();
	return sendReport(
		plovanText(
			"ui:username_nbid_installid_4ee1f8f540",
			"username: {{value1}} | nbid: {{value2}} | installid: {{value3}}",
			{ value1: nbUsername, value2: nbDeviceId, value3: id },
		),
	);
}

/** Asks first, and sends what `read` gives after the answer. */
export async function sendStoreReport(
	question: string,
	read: () => unknown,
): Promise<void> {
	const isSure = await confirm({
		title: question,
		yes: plovanText("ui:yes_85a39ab345", "Yes"),
		no: plovanText("ui:no_1ea442a134", "No"),
	});
	if (!isSure) return;
	// Read after the answer, like the store contents below, since the state may change while the
	// question is open.
	const { nbUsername, nbDeviceId } = useMainStore.getState();
	await sendReport(
		plovanText(
			"ui:username_id_b47fe4e8eb",
			"username: {{value1}} | id: {{value2}} | {{value3}}",
			{
				value1: nbUsername,
				value2: nbDeviceId,
				value3: JSON.stringify(read()),
			},
		),
	);
}
