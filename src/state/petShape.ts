import { LoveLang, Nature } from "#/data/elements";
import { petDefaults, withName } from "#/data/genWildPet";
import type { Pet } from "#/data/pet";
import {
	anyRecord,
	listOf,
	membersLike,
	number,
	oneOf,
	orNull,
	recordWith,
	text,
	where,
} from "./shapes";

const petRecord = recordWith(
	{ id: text },
	{
		...membersLike(petDefaults, {
			speciesId: where((id) => Number.isInteger(id) && Number(id) >= 0),
			stage: where((stage) => [1, 2, 3, 4, 5].includes(stage as number)),
			nature: oneOf(Nature),
			loveLang: oneOf(LoveLang),
			likes: listOf(anyRecord),
		}),
		headItemId: orNull(number),
		neckItemId: orNull(number),
		moves: listOf(anyRecord),
		wellnessHistory: listOf(anyRecord),
	},
);

/** What has an id stays a pet. A species that only a newer version knows is kept. */
export function petShape(value: unknown) {
	const pet = petRecord(value);
	return pet && withName(pet as Pet);
}
