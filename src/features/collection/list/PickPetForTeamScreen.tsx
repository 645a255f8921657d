/*
 * Shows the pet list for filling one team slot. The route gives the slot's index and the mode,
 * which selects the team whose pets are passed to the list. Picking a pet stores it and goes back,
 * through usePressOnce so that a second tap cannot leave another screen.
 */
import type { Pet } from "#/data/pet";
import { putPetOnTeam, teamModeToKey } from "#/game/team/battleTeam";
import { useBattleStore } from "#/state/battle";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { ViewNimbrelsScreen } from "./ViewNimbrelsScreen";

export function PickPetForTeamScreen() {
	const { index, mode } = useRouteParams("PickPetForTeam");
	const navigation = useNavigation();
	const team = useBattleStore((state) => state[teamModeToKey[mode]]);
	const pick = usePressOnce((pet: Pet) => {
		putPetOnTeam(pet, index, mode);
		navigation.goBack();
	});
	return <ViewNimbrelsScreen onPick={pick} petIds={team} />;
}
