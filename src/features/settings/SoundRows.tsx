import { plovanText } from "#/i18n";
import { useMainStore } from "#/state/main";
import { SettingsCell } from "#/ui/forms/SettingsCell";
import { followMusicSwitch } from "#/ui/sound/worldMusic";
import { RowIcon } from "./settingsList";

function toggle(field: "soundEnabled" | "bgMusicEnabled" | "hapticsEnabled") {
	useMainStore.getState().set((main) => ({ [field]: !main[field] }));
}

function toggleMusic() {
	toggle("bgMusicEnabled");
	followMusicSwitch(useMainStore.getState().bgMusicEnabled);
}

/** The switches for sound effects, music and vibration. */
export function SoundRows() {
	const sound = useMainStore((main) => main.soundEnabled);
	const music = useMainStore((main) => main.bgMusicEnabled);
	const haptics = useMainStore((main) => main.hapticsEnabled);
	return (
		<>
			<SettingsCell
				title={
					sound
						? plovanText(
								"ui:sound_effects_enabled_b493a492c8",
								"Sound effects enabled",
							)
						: plovanText(
								"ui:sound_effects_disabled_0554b26267",
								"Sound effects disabled",
							)
				}
				icon={<RowIcon name={sound ? "volume-high" : "volume-off"} />}
				onPress={() => toggle("soundEnabled")}
			/>
			<SettingsCell
				title={
					music
						? plovanText(
								"ui:background_music_enabled_21db8c73c4",
								"Background music enabled",
							)
						: plovanText(
								"ui:background_music_disabled_32c268f28b",
								"Background music disabled",
							)
				}
				icon={<RowIcon name={music ? "music-note" : "music-note-off"} />}
				onPress={toggleMusic}
			/>
			<SettingsCell
				title={
					haptics
						? plovanText("ui:vibration_enabled_691f7fd110", "Vibration enabled")
						: plovanText(
								"ui:vibration_disabled_c667612af5",
								"Vibration disabled",
							)
				}
				icon={<RowIcon name={haptics ? "vibrate" : "vibrate-off"} />}
				onPress={() => toggle("hapticsEnabled")}
			/>
		</>
	);
}
