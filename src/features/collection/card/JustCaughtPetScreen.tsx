import { useEffect } from "react";
import { useOwnedPet } from "#/game/pets/petRecords";
import {
	useCovered,
	useNavigation,
	useRouteParams,
} from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { ViewPetCard } from "./ViewPetCard";

/** The card of a visitor that was kept a moment ago. */
export function JustCaughtPetScreen() {
	const pet = useOwnedPet(useRouteParams("JustCaughtPet").petId);
	const navigation = useNavigation();
	// Not from under the reward for letting it go, which would close with it.
	const mustLeave = !useCovered() && !pet;
	useEffect(() => {
		if (mustLeave) navigation.popToTop();
	}, [mustLeave, navigation]);
	if (!pet) return null;
	return (
		<ViewPetCard
			pet={pet}
			letGoJustCaught
			onClose={() => {
				void tapFeedback();
				navigation.popToTop();
			}}
		/>
	);
}
