import type { Pet } from "#/data/pet";
import { changePet } from "#/game/pets/petRecords";
import { getActivePetOpts } from "#/game/pets/visitorRolls";
import { type PlovanMessage, plovanMessage, plovanText } from "#/i18n";
import { useActivePetStore } from "#/state/activePets";

/** One less than the world holds, so that a stranger can still come by. */
const MAX_FOR_SUMMONING = 5;

/** Brings an owned pet into the world, or says why it can't come. */
export function summon(pet: Pet): string | undefined {
	const { pets, set } = useActivePetStore.getState();
	if (pets.length >= MAX_FOR_SUMMONING) {
		return plovanText(
			"ui:you_ve_reached_the_max_71d0965e77",
			"You've reached the max of 5 pets in your plovan.",
		);
	}
	if (pets.some(({ id }) => id === pet.id)) {
		return plovanText(
			"ui:this_pet_is_already_in_5cbb8b2bc4",
			"This pet is already in your plovan.",
		);
	}
	set({
		lastRefresh: new Date().toISOString(),
		pets: [...pets, { ...pet, ...getActivePetOpts(), checkedIn: true }],
	});
	return undefined;
}

export function unsummon(petId: string): void {
	changePet(petId, { lastVisitedAt: new Date().toISOString() });
	useActivePetStore.getState().removeActivePet(petId);
}

/** Why this pet can't be let go, if it can't. */
export function letGoRefusal(pet: Pet): PlovanMessage | undefined {
	if (pet.favorite) {
		return plovanMessage(
			"ui:can_t_let_go_of_a189164563",
			"Can't let go of your favorite pet!",
		);
	}
	if (pet.isStarter) {
		return plovanMessage(
			"ui:you_can_t_let_go_639f931773",
			"You can't let go of your starter pet!",
		);
	}
	if (!pet.interactions) {
		return plovanMessage(
			"ui:you_can_t_let_go_eb5d6f4c8f",
			"You can't let go of a pet you haven't befriended yet!",
		);
	}
	return undefined;
}
