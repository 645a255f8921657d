import { plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { supportEmail } from "#/platform/buildSettings";
import { deviceBrand, deviceModel, systemVersion } from "#/platform/device";
import { openUrl } from "#/platform/links";
import { appVersion } from "#/platform/version";

/** Opens a mail to the team that already says which app and phone it is about. */
export async function sendSupportEmail(
	subject: string,
	lines: readonly string[] = [],
): Promise<void> {
	const body = plovanText(
		"ui:explain_your_issue_my_info_dcf680589c",
		"Explain your issue:\n\n\n\n\t--------------\n\tMy info\n\tversion: {{value1}}\n\tdevice: {{value2}} {{value3}}\n\tos: {{value4}}\n{{value5}}\t",
		{
			value1: appVersion(),
			value2: deviceBrand,
			value3: deviceModel,
			value4: systemVersion,
			value5: lines.map((line) => `\t${line}\n`).join(""),
		},
	);
	const query = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
	if (await openUrl(`mailto:${supportEmail}?${query}`)) return;
	showAlert(
		plovanText(
			"ui:send_an_email_to_60ff61848c",
			"Send an email to {{value1}}",
			{
				value1: supportEmail,
			},
		),
	);
}
