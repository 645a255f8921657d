/*
 * Lets the player change a few display preferences and remove battle for good. Each row reads its
 * value from the general store and a tap writes it back there, so the store redraws the row with
 * its new title and icon. Immersive mode also acts on the navigation bar, and removing battle asks
 * first.
 */
import { plovanText } from "#/i18n";
import { isAndroid } from "#/platform/build";
import { hideNavigationBar, showNavigationBar } from "#/platform/navigationBar";
import { useGeneralStore } from "#/state/general";
import { confirm } from "#/ui/ask";
import { SettingsCell } from "#/ui/forms/SettingsCell";
import { Icon } from "#/ui/icons/Icon";
import { SettingsPage } from "./SettingsPage";
import { RowIcon, SectionLabel } from "./settingsList";

/**
 * Only for fields that count as off while unset: a missing value turns into true at the first tap.
 */
function toggle(field: "hidePetHeightAndWeight" | "highContrastMode") {
	// The new value is worked out from the state handed to the updater, not from what the row last
	// drew.
	useGeneralStore.getState().set((general) => ({ [field]: !general[field] }));
}

function toggleImmersiveMode() {
	const general = useGeneralStore.getState();
	// Unset counts as on, so only a stored false turns the mode on again. From unset, the first
	// tap gives false and shows the bar; a plain negation would give true and seem to do nothing.
	const immersiveMode = general.immersiveMode === false;
	general.set({ immersiveMode });
	if (immersiveMode) hideNavigationBar();
	else showNavigationBar();
}

async function removeBattle() {
	const isSure = await confirm({
		title: plovanText(
			"ui:are_you_sure_you_want_6949af4a80",
			"Are you sure you want to disable battle?",
		),
		message: plovanText(
			"ui:this_action_cannot_be_undone_3d6a452672",
			"This action cannot be undone.",
		),
		yes: plovanText("ui:disable_b7e3e4aa42", "Disable"),
		no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
		destructive: true,
	});
	// Nothing is written when the player declines. This screen only ever sets the flag to true and
	// offers no way to unset it.
	if (isSure) useGeneralStore.getState().set({ hideBattleFeature: true });
}

export function ExtraSettingsScreen() {
	const hidesSize = useGeneralStore(
		(general) => general.hidePetHeightAndWeight,
	);
	const contrast = useGeneralStore((general) => general.highContrastMode);
	// Must treat unset the same way as toggleImmersiveMode, or the title would contradict what the
	// tap does.
	const immersive = useGeneralStore(
		(general) => general.immersiveMode !== false,
	);
	// Once set, the whole section goes, its label included.
	const hidesBattle = useGeneralStore((general) => general.hideBattleFeature);
	return (
		<SettingsPage
			title={plovanText(
				"ui:custom_preferences_04540e24a6",
				"Custom preferences",
			)}
		>
			<SectionLabel>
				{plovanText("ui:toggles_cfb8681cf5", "TOGGLES")}
			</SectionLabel>
			<SettingsCell
				title={
					hidesSize
						? plovanText(
								"ui:pet_height_and_weight_hidden_3290244486",
								"Pet height and weight hidden",
							)
						: plovanText(
								"ui:pet_height_and_weight_visible_92cc3ea152",
								"Pet height and weight visible",
							)
				}
				icon={<RowIcon name={hidesSize ? "eye-off" : "eye"} />}
				onPress={() => toggle("hidePetHeightAndWeight")}
			/>
			<SettingsCell
				title={
					contrast
						? plovanText(
								"ui:high_contrast_mode_on_93594d3677",
								"High contrast mode on",
							)
						: plovanText(
								"ui:high_contrast_mode_off_3091ebc98b",
								"High contrast mode off",
							)
				}
				icon={
					<RowIcon
						name={
							contrast ? "contrast-circle" : "checkbox-blank-circle-outline"
						}
					/>
				}
				onPress={() => toggle("highContrastMode")}
			/>
			{isAndroid && (
				<SettingsCell
					title={
						immersive
							? plovanText(
									"ui:immersive_mode_on_4bcb25c599",
									"Immersive mode on",
								)
							: plovanText(
									"ui:immersive_mode_off_4ceb341163",
									"Immersive mode off",
								)
					}
					icon={<RowIcon name={immersive ? "fullscreen" : "fullscreen-exit"} />}
					onPress={toggleImmersiveMode}
				/>
			)}
			{!hidesBattle && (
				<>
					<SectionLabel>
						{plovanText("ui:permanent_changes_3613e3f65a", "PERMANENT CHANGES")}
					</SectionLabel>
					<SettingsCell
						title={plovanText(
							"ui:permanently_remove_battle_ce78b7303d",
							"Permanently remove battle",
						)}
						icon={<Icon name="close-thick" color="red" />}
						onPress={removeBattle}
					/>
				</>
			)}
		</SettingsPage>
	);
}
