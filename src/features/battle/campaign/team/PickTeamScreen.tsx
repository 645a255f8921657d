/*
 * Starts the prepared run with the chosen campaign team, then makes the map the sole screen,
 * leaving no way back here.
 */
import { useNavigation } from "#/ui/navigation/navigation";
import { resetTo } from "../runs/resetTo";
import { startRun } from "../runs/run";
import { PetTeamPicker } from "./PetTeamPicker";

export function PickTeamScreen() {
	const navigation = useNavigation();
	return (
		<PetTeamPicker
			mode="campaign"
			onDone={(slots) => {
				startRun(slots);
				resetTo(navigation, "BattleMap");
			}}
		/>
	);
}
