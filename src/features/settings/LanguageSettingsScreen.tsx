import { useEffect, useState } from "react";
import { View } from "react-native";
import { refreshPlovanNotificationLanguage } from "#/game/reminders/language";
import {
	languageNames,
	type PlovanLanguagePreference,
	plovanLocales,
	plovanText,
	setPlovanLanguage,
	usePlovanLanguagePreference,
} from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { reportError } from "#/platform/crashReports";
import { loadLanguageNameFonts } from "#/platform/scriptFonts";
import { SettingsCell } from "#/ui/forms/SettingsCell";
import { useOneAtATime } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { SettingsPage } from "./SettingsPage";

async function saveLanguage(next: PlovanLanguagePreference) {
	try {
		await setPlovanLanguage(next);
	} catch {
		return showAlert(
			plovanText(
				"ui:language.saveFailed",
				"Could not save the language. Please try again.",
			),
		);
	}
	await refreshPlovanNotificationLanguage().catch((error) =>
		reportError(error),
	);
}

function CheckMark() {
	return (
		<View
			// Part of its row's name: `accessible` would make it a stop of its own.
			collapsable={false}
			role="img"
			aria-label={plovanText("ui:selected_57fd7a0cf3", "Selected")}
			style={{ marginLeft: "auto" }}
		>
			<Icon name="check" color="#fff" />
		</View>
	);
}

export function LanguageSettingsScreen() {
	const preference = usePlovanLanguagePreference();
	const [isSaving, setSaving] = useState(false);
	useEffect(() => {
		// Without them the names are drawn in whatever letters the system has.
		loadLanguageNameFonts().catch(() => {});
	}, []);
	const choose = useOneAtATime(async (next: PlovanLanguagePreference) => {
		setSaving(true);
		await saveLanguage(next);
		setSaving(false);
	});
	return (
		<SettingsPage title={plovanText("ui:language.title", "Language")}>
			{(["system", ...plovanLocales] as const).map((value) => (
				<SettingsCell
					key={value}
					title={
						value === "system"
							? plovanText("ui:language.system", "System language")
							: languageNames[value]
					}
					rightIcon={value === preference && <CheckMark />}
					disabled={isSaving}
					onPress={() => choose(value)}
				/>
			))}
		</SettingsPage>
	);
}
