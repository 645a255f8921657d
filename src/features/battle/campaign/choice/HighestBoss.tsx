/*
 * Shows the number and name of the highest boss beaten, or nothing before the first win.
 */
import { View } from "react-native";
import { formatPlovanNumber, getBossName, plovanText } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { egoColor, skevTheme } from "#/ui/theme";
import { tw } from "#/ui/tw";

export function HighestBoss() {
	const beaten = useGeneralStore((general) => general.uberBossClearedMap);
	// Object keys are strings, so they become numbers first: "10" must beat "9". The leading 0
	// covers an empty map, where Math.max would otherwise give -Infinity, which counts as true and
	// would pass the next check.
	const highest = Math.max(0, ...Object.keys(beaten).map(Number));
	if (!highest) return null;
	return (
		<View style={tw("items-center mt-1")}>
			<MyLabel>
				{plovanText("ui:highest_boss_08fe7a0d69", "HIGHEST BOSS")}
			</MyLabel>
			<View
				style={[
					tw("flex-row items-center gap-3 rounded-lg px-4 py-1"),
					{ backgroundColor: skevTheme.chipBg },
				]}
			>
				<MyText fs={20} style={{ color: egoColor }}>
					{formatPlovanNumber(highest)}
				</MyText>
				<MyText white>{getBossName(highest)}</MyText>
			</View>
		</View>
	);
}
