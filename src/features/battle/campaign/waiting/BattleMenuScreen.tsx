/** Nothing in the game leads to the route `BattleMenu`. */
import { plovanText } from "#/i18n";
import { useBattleStore } from "#/state/battle";
import { MyButton } from "#/ui/buttons/MyButton";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { useNavigation } from "#/ui/navigation/navigation";
import { SkevPage } from "../SkevPage";

/**
 * Leads into the campaign through a single working button: to the map when a run is active, else
 * to the choice of a challenger.
 */
export function BattleMenuScreen() {
	const navigation = useNavigation();
	// Reads the store at the press, so the route fits the state of that moment and the screen
	// needs no subscription.
	const openCampaign = () =>
		navigation.navigate(
			useBattleStore.getState().active ? "BattleMap" : "ChooseChallenger",
		);
	return (
		<SkevPage
			style={{ alignItems: "center", gap: 20, justifyContent: "center" }}
		>
			<LeftArrow />
			<MyButton onPress={openCampaign}>
				{plovanText("ui:campaign_268286d2ef", "Campaign")}
			</MyButton>
			{/* The game has no arena to open. */}
			<MyButton disabled style={{ opacity: 0.5 }}>
				{plovanText("ui:arena_77d7cd9907", "Arena")}
			</MyButton>
		</SkevPage>
	);
}
