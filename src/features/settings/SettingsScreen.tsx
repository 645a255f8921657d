import { DeleteAccountSheet } from "nimbrel-id-ui";
import { useState } from "react";
import { ActivityIndicator, StatusBar, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
	confirmDeleteAccount,
	deleteAccount,
} from "#/game/account/deleteAccount";
import { languageNames, plovanText, usePlovanLanguagePreference } from "#/i18n";
import { __prod__ } from "#/platform/build";
import { appVersion } from "#/platform/version";
import { identityClient } from "#/services/account/identityClient";
import { signInWithProvider } from "#/services/account/signInWithProvider";
import { sendSupportEmail } from "#/services/support";
import { useGeneralStore } from "#/state/general";
import { Touchable } from "#/ui/buttons/Touchable";
import { SettingsCell } from "#/ui/forms/SettingsCell";
import { Icon } from "#/ui/icons/Icon";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { darkTheme } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { NimbrelLogin } from "./account/NimbrelLogin";
import { InfoRows } from "./InfoRows";
import { formatReminderDt } from "./notifications/formatReminderDt";
import { SettingsPage } from "./SettingsPage";
import { SoundRows } from "./SoundRows";
import { RowIcon, SectionLabel } from "./settingsList";
import { useCheckForUpdate } from "./useCheckForUpdate";

function DownloadingPage() {
	return (
		<View
			style={[
				tw("flex-1 items-center justify-center"),
				{ backgroundColor: darkTheme.pageBg, gap: 16 },
			]}
		>
			<StatusBar barStyle="light-content" />
			<ActivityIndicator size="large" color="#fff" />
			<MyText white>
				{plovanText(
					"ui:downloading_update_74a70ef47f",
					"Downloading update...",
				)}
			</MyText>
		</View>
	);
}

function SupportButton() {
	const navigation = useNavigation();
	const { top } = useSafeAreaInsets();
	return (
		<Touchable
			label={plovanText(
				"ui:support_and_repair_5c48649793",
				"Support and repair",
			)}
			onPress={() => navigation.navigate("Debug")}
			style={[
				tw("absolute items-center justify-center"),
				{ height: 44, right: 4, top, width: 44 },
			]}
		>
			<Icon name="bug" size={20} color="#fff" />
		</Touchable>
	);
}

function ReminderRow() {
	const navigation = useNavigation();
	const at = new Date(
		useGeneralStore((general) => general.pushNotifReminderAt),
	);
	const isSet = !Number.isNaN(at.getTime());
	return (
		<SettingsCell
			title={
				isSet
					? plovanText("ui:reminder_time", "Reminder set at {{time}}", {
							time: formatReminderDt(at),
						})
					: plovanText("ui:reminder_disabled", "Reminder disabled")
			}
			icon={<RowIcon name={isSet ? "clock-time-five" : "clock-remove"} />}
			onPress={() => navigation.navigate("SetNotifReminder")}
		/>
	);
}

export function SettingsScreen() {
	const navigation = useNavigation();
	const preference = usePlovanLanguagePreference();
	const { downloading, check } = useCheckForUpdate();
	const [isVerifying, setVerifying] = useState(false);
	if (downloading) return <DownloadingPage />;
	return (
		<SettingsPage
			title={plovanText("ui:settings_74a883a037", "Settings")}
			overlay={
				<>
					<SupportButton />
					{isVerifying && (
						<DeleteAccountSheet
							client={identityClient}
							signInWithProvider={signInWithProvider}
							onConfirm={deleteAccount}
							onDismiss={() => setVerifying(false)}
						/>
					)}
				</>
			}
		>
			<NimbrelLogin />
			<SettingsCell
				title={plovanText("ui:language.title", "Language")}
				value={
					preference === "system"
						? plovanText("ui:language.system", "System language")
						: languageNames[preference]
				}
				icon={<RowIcon name="web" />}
				onPress={() => navigation.navigate("LanguageSettings")}
			/>

			<SectionLabel>
				{plovanText("ui:options_d0db8b5e36", "Options")}
			</SectionLabel>
			<SettingsCell
				title={plovanText("ui:release_notes_1254829bd9", "Release notes")}
				icon={<RowIcon name="clipboard-text" />}
				onPress={() => navigation.navigate("ReleaseNotesModal")}
			/>
			<SettingsCell
				title={plovanText(
					"ui:push_notifications_a1fa4443fe",
					"Push notifications",
				)}
				icon={<RowIcon name="bell" />}
				onPress={() => navigation.navigate("PushNotifSettings")}
			/>
			<ReminderRow />
			<SettingsCell
				title={plovanText("ui:bug_reports_aa0e580aec", "Bug reports")}
				icon={<RowIcon name="bug" />}
				onPress={() =>
					void sendSupportEmail(
						plovanText(
							"ui:bug_report_nimbrel_plovan_85a5399548",
							"Bug report | Nimbrel Plovan",
						),
					)
				}
			/>
			<SoundRows />
			<SettingsCell
				title={plovanText(
					"ui:view_custom_preferences_9d5678c6ff",
					"View custom preferences",
				)}
				icon={<RowIcon name="tune" />}
				onPress={() => navigation.navigate("ExtraSettings")}
			/>
			<SettingsCell
				title={plovanText("ui:check_for_update_766ba4781f", "Check for update")}
				icon={<RowIcon name="cellphone-arrow-down" />}
				onPress={check}
			/>

			<SectionLabel>{plovanText("ui:info_170322a32f", "Info")}</SectionLabel>
			<InfoRows />
			<SettingsCell
				title={plovanText(
					"ui:battle_art_credits_0a3fe3cefc",
					"Battle art credits",
				)}
				icon={<RowIcon name="palette" />}
				onPress={() => navigation.navigate("Credits")}
			/>

			<SectionLabel>
				{plovanText("ui:danger_zone_fd8b8dae44", "Danger zone")}
			</SectionLabel>
			<SettingsCell
				title={plovanText("ui:delete_account_a2e20a3357", "Delete account")}
				icon={<RowIcon name="trash-can" />}
				onPress={() => confirmDeleteAccount(() => setVerifying(true))}
			/>

			{!__prod__ && (
				<>
					<SectionLabel>
						{plovanText("ui:development_21b6a79832", "Development")}
					</SectionLabel>
					<SettingsCell
						title={plovanText(
							"ui:dev_sandbox_menu_e6180bf4d3",
							"Dev/Sandbox Menu",
						)}
						icon={<RowIcon name="tools" />}
						onPress={() => navigation.navigate("DevSandbox")}
					/>
				</>
			)}
			<MyText quiet={0.5} style={tw("mt-4 text-center")}>
				{plovanText("ui:v_8b85ff10ff", "v{{value1}}", { value1: appVersion() })}
			</MyText>
		</SettingsPage>
	);
}
