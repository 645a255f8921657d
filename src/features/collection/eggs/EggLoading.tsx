/*
 * Shows a ring with the time left until the egg is ready, and then a button in its place. A press
 * hatches the egg and opens the EggHatch screen with both the egg and its new pet.
 */
import { View } from "react-native";
import { useEggReady } from "#/components/egg/useEggReady";
import { EGG_DURATION, eggTimeLeft } from "#/game/eggs/eggTime";
import { plovanText } from "#/i18n";
import type { EggInfo } from "#/state/activePets";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { msToDurationString } from "#/ui/formats";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { EggProgress } from "./EggProgress";
import { hatchEgg } from "./incubation";

/** The time an egg has left, and then the button that hatches it. */
export function EggLoading({ eggInfo }: { eggInfo: EggInfo }) {
	const navigation = useNavigation();
	const isReady = useEggReady(eggInfo);
	// Worked out at each render and not kept in state. With a quarter of EGG_DURATION left, the
	// ring gets 1 - 0.25 = 0.75.
	const left = eggTimeLeft(eggInfo);

	function hatch() {
		// Without a pet the screen stays where it is. The egg is passed along from the props, so
		// the next screen can draw it whatever the store holds by then.
		const pet = hatchEgg(eggInfo);
		if (pet) navigation.navigate("EggHatch", { eggInfo, pet });
	}

	return (
		<View style={[tw("items-center"), { gap: 20 }]}>
			<MyText style={tw("text-center")}>
				{isReady
					? plovanText("ui:your_egg_is_ready_02d4b8ff98", "Your egg is ready.")
					: plovanText(
							"ui:your_egg_will_be_ready_9d7390622f",
							"Your egg will be ready soon.",
						)}
			</MyText>
			{isReady ? (
				<ActionButton buttonType="Fresh" onPress={hatch} style={{ width: 200 }}>
					{plovanText("ui:hatch_7977576b66", "Hatch!")}
				</ActionButton>
			) : (
				<EggProgress
					size={60}
					percent={1 - left / EGG_DURATION}
					text={msToDurationString(left)}
				/>
			)}
		</View>
	);
}
