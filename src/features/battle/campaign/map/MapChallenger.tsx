/*
 * Shows the challenger on the map in one of two states, told apart by whether an encounter is
 * left. With one, the sprite is small and a press opens the preview of that encounter. With none,
 * it is twice as large, carries a badge, and a press leads to the defeat screen.
 */
import { StyleSheet, View } from "react-native";
import { getChallengerStage } from "#/game/battle/challengers/table";
import { getChallengerDisplay } from "#/i18n";
import { useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { PinkExclamation } from "#/ui/badges/PinkExclamation";
import { Touchable } from "#/ui/buttons/Touchable";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { tw } from "#/ui/tw";
import { NpcSprite } from "../NpcSprite";
import { progressOf } from "../runs/challengerProgress";

/** Stands behind their team, and steps forward once it is beaten. */
export function MapChallenger() {
	const navigation = useNavigation();
	const npc = useBattleStore((run) => run.npc);
	const stage = useBattleStore((run) => run.stage);
	const encounterId = useBattleStore((run) => run.encounters[0]?.id);
	// A reputation of exactly 0 is not yet a foe. The selector yields a boolean, so other changes
	// of progress don't redraw the sprite.
	const isFoe = useGeneralStore(
		(general) =>
			progressOf(general.challengersClearedMap, npc).reputationPoints < 0,
	);
	// The preview is stacked on the map, since the player may come back from it. The defeat screen
	// takes the map's place, as nothing is left to fight there.
	function meet() {
		tapFeedback();
		if (encounterId)
			navigation.navigate("PetEncounterPreview", { encounterId });
		else navigation.replace("ChallengerDefeated");
	}
	return (
		<AppearanceAnimation pointerEvents="box-none" style={styles.place}>
			<Touchable
				label={getChallengerDisplay(getChallengerStage(npc, stage))?.name}
				onPress={meet}
				style={tw("items-center")}
			>
				<NpcSprite
					npc={npc}
					stage={stage}
					size={encounterId ? 150 : 300}
					isFoe={isFoe}
				/>
				{!encounterId && (
					<View style={styles.badge}>
						<PinkExclamation size={30} />
					</View>
				)}
			</Touchable>
		</AppearanceAnimation>
	);
}

const styles = StyleSheet.create({
	place: {
		alignItems: "center",
		left: 0,
		position: "absolute",
		right: 0,
		top: "25%",
	},
	badge: { position: "absolute", top: -48 },
});
