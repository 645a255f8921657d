/*
 * Decides whether a pet may take a special food, and what the food then changes. Neither function
 * writes to the pet: refusalOf gives a reason or undefined, and effectOf gives just the changed
 * fields for the caller to apply. effectOf does not repeat the checks of refusalOf, so the refusal
 * has to be asked for first.
 */
import { battleStatToTrainingPointsField } from "#/data/battleStats";
import { ItemId } from "#/data/itemIds";
import type { Pet } from "#/data/pet";
import { elementOfPet } from "#/data/petElement";
import {
	getPetDisplayName,
	type PlovanMessage,
	plovanDataMessage,
	plovanMessage,
	transformPlovanMessage,
} from "#/i18n";
import { isBeyondDreamReaper, mushroomRolls } from "./mushrooms";
import {
	bigGulpList,
	getPetTrainingPointsCount,
	MAX_TRAINING_POINTS,
	teaIdToColor,
	trainingFields,
} from "./teas";

const BIG_GULP_POINTS = 5;

export interface Refusal {
	title: PlovanMessage;
	/** Told in the system's alert, else in the game's own dialog. */
	native?: boolean;
}

/** Why a pet won't take a special food, if it won't. */
export function refusalOf(pet: Pet, itemId: ItemId): Refusal | undefined {
	const value1 = getPetDisplayName(pet);
	const points = getPetTrainingPointsCount(pet);
	if (itemId === ItemId["Rejuvenation root"] && pet.stage === 1) {
		return {
			native: true,
			title: plovanMessage(
				"ui:is_already_stage_1_e7ada08caa",
				"{{value1}} is already stage 1.",
				{ value1 },
			),
		};
	}
	if (itemId === ItemId["Cleansing tea"] && points === 0) {
		return {
			native: true,
			title: plovanMessage(
				"ui:has_no_training_points_to_76e52c3a3a",
				"{{value1}} has no training points to cleanse.",
				{ value1 },
			),
		};
	}
	// Only a pet already at the cap is refused. With 18 of 20 points even a big gulp is accepted,
	// and effectOf cuts it down to the room left.
	if (teaIdToColor[itemId] && points >= MAX_TRAINING_POINTS) {
		return {
			title: plovanMessage(
				"ui:has_had_enough_tea_0dae7a9f9e",
				"{{value1}} has had enough tea.",
				{ value1 },
			),
		};
	}
	if (itemId === ItemId["Dream reaper"] && isBeyondDreamReaper(pet)) {
		const element = plovanDataMessage({
			kind: "element",
			id: elementOfPet(pet).element,
		});
		// The element's name stands in the middle of the sentence, hence the lower case.
		const value2 = transformPlovanMessage(element, "lowercase");
		return {
			title: plovanMessage(
				"ui:is_the_rarest_vivid_a27142ad2d",
				"{{value1}} is the rarest {{value2}} vivid.",
				{ value1, value2 },
			),
		};
	}
}

/** What a special food changes in a pet that takes it. */
export function effectOf(pet: Pet, itemId: ItemId): Partial<Pet> {
	const tea = teaIdToColor[itemId];
	if (tea) {
		const field = battleStatToTrainingPointsField[tea.key];
		const room = MAX_TRAINING_POINTS - getPetTrainingPointsCount(pet);
		// A big gulp gives 5 points or what still fits: at 18 of 20 it gives 2. A cup gives 1
		// without looking at the room, which relies on the refusal at the cap.
		const points = bigGulpList.includes(itemId)
			? Math.min(BIG_GULP_POINTS, room)
			: 1;
		return { [field]: (pet[field] ?? 0) + points };
	}
	// The roll happens on this call, so asking twice for the same pet can give two different
	// vivids.
	const roll = mushroomRolls[itemId];
	if (roll) return { isVivid: true, morphed: true, variant: roll(pet) };
	if (itemId === ItemId["Rejuvenation root"]) return { stage: 1 };
	if (itemId === ItemId["Cleansing tea"])
		return Object.fromEntries(trainingFields.map((field) => [field, 0]));
	// A food with none of these effects changes nothing.
	return {};
}
