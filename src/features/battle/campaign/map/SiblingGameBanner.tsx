/*
 * Advertises another game above the map until the player closes it. Closing writes a flag to the
 * general store, which the component reads back, so it disappears without any state of its own.
 */
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { plovanText } from "#/i18n";
import { siblingGameUrl } from "#/platform/buildSettings";
import { maybeOpenUrl } from "#/platform/links";
import { useGeneralStore } from "#/state/general";
import { closeText } from "#/ui/buttons/roundButtons";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { MyText } from "#/ui/text/MyText";
import { smDarkColor } from "#/ui/theme";
import { tw } from "#/ui/tw";

/**
 * Spreads the flags that are already set, since replacing `hideBanner` outright would bring back
 * other closed banners.
 */
const hide = () =>
	useGeneralStore
		.getState()
		.set(({ hideBanner }) => ({ hideBanner: { ...hideBanner, drovik: true } }));

/** Takes the top of the map; without the banner that is the safe area alone. */
export function SiblingGameBanner() {
	const { top } = useSafeAreaInsets();
	const isHidden = useGeneralStore((general) => general.hideBanner.drovik);
	// The spacer keeps the inset that the banner would otherwise take as padding, so the hints
	// below it don't move up under the status bar.
	if (isHidden || !siblingGameUrl) return <View style={{ height: top }} />;
	return (
		<View style={[styles.banner, { paddingTop: top }]}>
			<Touchable
				onPress={() => maybeOpenUrl(siblingGameUrl)}
				style={styles.words}
			>
				<MyText white fs={15} style={tw("text-center")}>
					{plovanText(
						"ui:nimbrel_drovik_is_out_164e150ca1",
						"NIMBREL DROVIK IS OUT!",
					)}
				</MyText>
				<MyText white fs={12} style={tw("text-center")}>
					{plovanText(
						"ui:play_more_battle_content_there_54aaf1b057",
						"Play more battle content there",
					)}
				</MyText>
			</Touchable>
			<Touchable label={closeText()} onPress={hide} style={styles.close}>
				<Icon name="close" size={24} color="white" />
			</Touchable>
		</View>
	);
}

/**
 * The close button reaches 52 from the left edge: 4 of offset, 24 of icon and 12 of padding on
 * either side. The words keep 68 clear on both sides, which also leaves room for the button that
 * leaves the run; that one lies above the banner, at 102 against 101.
 */
const styles = StyleSheet.create({
	banner: { backgroundColor: smDarkColor, zIndex: 101 },
	words: { justifyContent: "center", minHeight: 64, paddingHorizontal: 68 },
	close: { bottom: 8, left: 4, padding: 12, position: "absolute" },
});
