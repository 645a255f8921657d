/*
 * Asks for confirmation, ends the run and takes the player off the map. A wilds run goes on to a
 * screen with its total XP, while other runs go back to the challengers. The order matters: the
 * run ends only after a yes, and before the navigation.
 */
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { plovanText } from "#/i18n";
import { confirm } from "#/ui/ask";
import { Touchable } from "#/ui/buttons/Touchable";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { useNavigation } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { MyLabel } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { resetToChallengers } from "../runs/resetToChallengers";
import { leaveRun } from "../runs/run";
import { LANDSCAPE_SHADE } from "../SkevPage";

export function LeaveRunButton({ isWilds }: { isWilds: boolean }) {
	const navigation = useNavigation();
	const { top } = useSafeAreaInsets();
	const leave = usePressOnce(async () => {
		const isSure = await confirm({
			title: isWilds
				? plovanText(
						"ui:are_you_ready_to_leave_0f015191f1",
						"Are you ready to leave the wilds?",
					)
				: plovanText(
						"ui:are_you_sure_you_want_47f25f763e",
						"Are you sure you want to exit?",
					),
			message: "",
			no: plovanText("ui:no_1ea442a134", "No"),
			yes: plovanText("ui:yes_85a39ab345", "Yes"),
		});
		// A refusal keeps the run as it is, and returning false lets the button be pressed again.
		if (!isSure) return false;
		// The total has to be taken from this call, because the store's own count is back at 0
		// once the run is left.
		const wildsRunTotalXP = leaveRun();
		if (!isWilds) return resetToChallengers(navigation);
		playSound("success");
		// Replaces the map instead of stacking on it, so that going back can't lead to the map of
		// a run that has ended.
		navigation.replace("WildsRunEnded", { wildsRunTotalXP });
	});
	return (
		<Touchable onPress={leave} style={[styles.button, { top: top + 8 }]}>
			<Icon name="exit-run" size={24} color="white" />
			<MyLabel white style={tw("text-center")}>
				{isWilds
					? plovanText("ui:end_run_967cc71dea", "End run")
					: plovanText("ui:quit_a872f67384", "QUIT")}
			</MyLabel>
		</Touchable>
	);
}

const styles = StyleSheet.create({
	button: {
		alignItems: "center",
		backgroundColor: LANDSCAPE_SHADE,
		borderRadius: 14,
		minWidth: 50,
		padding: 5,
		position: "absolute",
		right: 8,
		zIndex: 102,
	},
});
