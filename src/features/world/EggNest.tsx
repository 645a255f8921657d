import { View } from "react-native";
import { EggPicture } from "#/components/egg/EggPicture";
import { useEggReady } from "#/components/egg/useEggReady";
import { plovanText } from "#/i18n";
import type { EggInfo } from "#/state/activePets";
import { Touchable } from "#/ui/buttons/Touchable";
import { useNavigation } from "#/ui/navigation/navigation";
import { SvgNest } from "#/ui/pictures/scenery";
import { useWorldScale } from "./useWorldScale";

/** Stands in the middle, where no visitor walks. */
export function EggNest({ eggInfo }: { eggInfo: EggInfo | null }) {
	const navigation = useNavigation();
	const isReady = useEggReady(eggInfo);
	const side = 60 * useWorldScale();
	return (
		<View
			pointerEvents="box-none"
			style={{
				alignItems: "center",
				height: "15%",
				justifyContent: "center",
				position: "absolute",
				top: "40%",
				width: "100%",
				zIndex: 10,
			}}
		>
			<Touchable
				label={plovanText("ui:egg_37c50c935c", "Egg")}
				onPress={() => navigation.navigate("EggInfo")}
			>
				{eggInfo ? (
					<EggPicture egg={eggInfo} isReady={isReady} size={side} />
				) : (
					<SvgNest width={side} height={side} />
				)}
			</Touchable>
		</View>
	);
}
