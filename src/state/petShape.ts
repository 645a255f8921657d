import { LoveLang, Nature } from "#/data/elements";
import { SpeciesId } from "#/data/species";
import {
	anyRecord,
	listOf,
	number,
	oneOf,
	recordWith,
	text,
	where,
	withDefault,
} from "./shapes";

/** What has an id stays a pet. A species that only a newer version knows is kept. */
export const petShape = recordWith(
	{ id: text },
	{
		name: withDefault(text, ""),
		speciesId: withDefault(number, SpeciesId.Anxious),
		stage: withDefault(
			where((stage) => [1, 2, 3, 4, 5].includes(stage as number)),
			1,
		),
		level: withDefault(number, 1),
		nature: withDefault(oneOf(Nature), Nature.Adaptive),
		loveLang: withDefault(oneOf(LoveLang), LoveLang.gifts),
		likes: withDefault(listOf(anyRecord), []),
		moves: listOf(anyRecord),
		wellnessHistory: listOf(anyRecord),
	},
);
