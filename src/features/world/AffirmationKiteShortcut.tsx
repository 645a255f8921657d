import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BattleTutProgress } from "#/data/npcs";
import { hasUnclaimedMonthlyEventReward } from "#/game/events/eventProgress";
import { plovanText } from "#/i18n";
import { isBattleLive } from "#/platform/build";
import { useGeneralStore } from "#/state/general";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import { Touchable } from "#/ui/buttons/Touchable";
import { useNavigation } from "#/ui/navigation/navigation";
import { SvgKite } from "#/ui/pictures/scenery";
import { playSound } from "#/ui/sound/sounds";

/** The kite that carries the player off to the battles. */
export function AffirmationKiteShortcut() {
	const navigation = useNavigation();
	const { top } = useSafeAreaInsets();
	const isHidden = useGeneralStore((general) => general.hideBattleFeature);
	const tutorial = useGeneralStore((general) => general.battleTutProgress);
	// One badge at a time: a reward that waits comes first.
	const isBattleNew = useGeneralStore(
		(general) =>
			isBattleLive &&
			general.battleTutProgress === BattleTutProgress.initial &&
			!hasUnclaimedMonthlyEventReward(general),
	);
	if (isHidden) return null;

	function fly() {
		playSound("summon");
		if (tutorial >= BattleTutProgress.done) {
			navigation.navigate("ChooseChallenger");
			return;
		}
		navigation.navigate("BattleTutorial", { enemyPet: undefined });
		if (tutorial === BattleTutProgress.initial) {
			useGeneralStore.getState().set({
				battleTutProgress: BattleTutProgress.start,
			});
		}
	}

	return (
		<View style={{ left: 4, position: "absolute", top: top + 10 }}>
			<Touchable
				label={plovanText("ui:battle_1b18ebbc3f", "Battle")}
				onPress={fly}
			>
				<SvgKite width={60} height={60} />
				{isBattleNew && (
					<View style={{ position: "absolute", right: -15 }}>
						<BouncyExclamation bold />
					</View>
				)}
			</Touchable>
		</View>
	);
}
