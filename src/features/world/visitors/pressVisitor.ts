import { dex } from "#/data/dex";
import { Vivid } from "#/data/vivids";
import { isPetStorageFull } from "#/game/pets/petLimit";
import { trackEvent } from "#/platform/analytics";
import type { ActivePet } from "#/state/activePets";
import type { PlovanNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";

export const isFriend = ({ interactions }: ActivePet) => interactions > 0;

function finishFastCatch(pet: ActivePet, navigation: PlovanNavigation) {
	if (isPetStorageFull()) {
		navigation.navigate("KeepPetDecision", { petId: pet.id });
		return;
	}
	trackEvent("PetBefriended", {
		loveLanguage: "fast-catch",
		species: dex[pet.speciesId].species,
		vivid: pet.isVivid ? Vivid[pet.variant] : "normal",
		fastCatch: true,
	});
	navigation.navigate("Reward", { fastCatch: true, pet, state: "keep" });
}

/** Opens the screen that a press on this visitor leads to. */
export function pressVisitor(pet: ActivePet, navigation: PlovanNavigation) {
	if (pet.canFastCatch) return finishFastCatch(pet, navigation);
	tapFeedback();
	const route =
		isFriend(pet) && !pet.checkedIn ? "PetCheckIn" : "ViewActivePet";
	navigation.navigate(route, { petId: pet.id });
}
