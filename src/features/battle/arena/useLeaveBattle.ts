/*
 * Gives battle screens a callback that resets navigation to the challengers.
 */
import { useNavigation } from "#/ui/navigation/navigation";
import { resetToChallengers } from "../campaign/runs/resetToChallengers";

export function useLeaveBattle() {
	const navigation = useNavigation();
	return () => resetToChallengers(navigation);
}
