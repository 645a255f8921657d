import { ScrollView, StyleSheet, View } from "react-native";
import type { BattleState } from "#/game/battle/engine/records";
import { activePet } from "#/game/battle/engine/rules";
import { plovanText } from "#/i18n";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { FadeIn } from "#/ui/motion/entrance";
import { Prompt } from "./Prompt";
import { SwapPetCard } from "./SwapPetCard";

interface BenchProps {
	bs: BattleState;
	onPick: (petId: string) => void;
}

/** The player's pets that aren't in front. */
export function Bench({ bs, onPick }: BenchProps) {
	return (
		<ScrollView
			horizontal
			showsHorizontalScrollIndicator={false}
			style={styles.bench}
			contentContainerStyle={styles.cards}
		>
			{bs.players[0].pets.slice(1).map((pet) => (
				<SwapPetCard
					key={pet.values.id}
					pet={pet}
					enemyElement={activePet(bs, 1).values.primaryElement}
					onPress={() => onPick(pet.values.id)}
				/>
			))}
		</ScrollView>
	);
}

/** Asks whom a swapping move brings in. */
export function SwapInPicker({
	onCancel,
	...bench
}: BenchProps & { onCancel: () => void }) {
	return (
		<FadeIn duration={150} style={[StyleSheet.absoluteFill, styles.veil]}>
			<View aria-modal style={styles.picker}>
				<Prompt>
					{plovanText(
						"ui:pick_a_pet_to_swap_27112ec20d",
						"Pick a pet to swap in",
					)}
				</Prompt>
				<Bench {...bench} />
				<View style={styles.cancel}>
					<ActionButton buttonType="Negative" onPress={onCancel}>
						{plovanText("ui:cancel_19766ed6cc", "Cancel")}
					</ActionButton>
				</View>
			</View>
		</FadeIn>
	);
}

const styles = StyleSheet.create({
	bench: { flexGrow: 0 },
	cards: { flexGrow: 1, gap: 12, justifyContent: "center", padding: 12 },
	veil: {
		backgroundColor: "rgba(0, 0, 0, 0.75)",
		justifyContent: "center",
		zIndex: 20,
	},
	picker: { gap: 8 },
	cancel: { alignSelf: "center", minWidth: 160 },
});
