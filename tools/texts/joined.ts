/*
 * Builds sample sentences by putting the names of a family, such as species or elements, into the
 * texts that have a placeholder for them. For each frame, joinedTexts works out the family of each
 * placeholder from the source expression and from a table kept by hand, picks members of it, and
 * fills the English and the translated frame with the same ones. The set of families seen so far
 * is shared by all frames of one call, so the order of the English map decides where a family is
 * read whole.
 */
import type { EnglishTexts } from "./english";

/**
 * The texts that fill a placeholder of another text, told by the place that
 * shows them or by their key. A name that the player gives is none of them.
 */
const families = {
	challenger: /^data:challengers\..+\.1\.name /,
	crystal: /^ui:(crystal_quality_\w+|self_awareness_134d3bc9eb) /,
	currency: /^ui:(battle_matter_5865283b4f|training_points_79b517290b) /,
	element: /^data:PetElement\./,
	emotion: /^data:emotion\./,
	filter:
		/^ui:(species_56205e12c2|vivid_acbbdc9318|stage_de838855e4|element_4e5b548d6d|rarity_feddcf3086) /,
	loveLanguage: /^data:LoveLang\./,
	passive: /^data:passives\.\d+\.name /,
	plant: /^data:plants\.\d+\.name /,
	preference: /^data:(preferences|miscPreferences)\./,
	rarity: /^data:Rarity\./,
	shortStat:
		/^data:stats\.((strength|balance|focus|calm|speed|healing)\.name|\w+\.compact) /,
	skill: /^data:skills\.\d+\.name /,
	skillRank:
		/^ui:(locked_a424e33d90|rank_1_28df70e016|rank_2_f716dee242|golden_3015225223) /,
	snack: /^data:items\.\d+\.name /,
	species: /^data:species\./,
	stat: /^data:stats\.(strength|balance|focus|calm|speed|hp)\.name /,
	terrain: /garden\/terrain\/terrains\.ts:/,
	vivid: /^data:vivids\.\d+\.name /,
	vividRarity: /^data:VividRarity\./,
} as const;

type Family = keyof typeof families;

/** What a placeholder's value in the source says about its family. */
const familyOfValue: [RegExp, Family][] = [
	[/getSpeciesName|kind: "species"/, "species"],
	[/getVividName|vividName|kind: "vivid"|nameOf\(vivid\)/, "vivid"],
	[/getPlantName|replaceName/, "plant"],
	[/getItemName|kind: "item"/, "snack"],
	[/getElementName|kind: "element"/, "element"],
	[/getRarityName|kind: "rarity"/, "rarity"],
	[/getSkillName/, "skill"],
	[/getChallengerDisplay|\bchallenger$/, "challenger"],
	[/displayEmotion/, "emotion"],
	[/kind: "preference"/, "preference"],
	[/kind: "battleStat"/, "shortStat"],
	[/^passive$/, "passive"],
	[/\bsummaryName\b/, "crystal"],
	[/kinds\[kind\]\.label/, "filter"],
];

/** Where the source gives a value a name that says nothing. */
const familiesOfFrame: Record<string, Record<string, Family>> = {
	"chat:day.1": { likes: "preference" },
	"ui:a_hostile_blocks_your_path_dd827f7b44": { value1: "species" },
	"ui:battle_pet_passive": { passive: "passive" },
	"ui:cuddle_with_2aa11ce88c": { value1: "species" },
	"ui:deviant_fbfcc04687": { value1: "element" },
	"ui:give_a_treat_aa4197a269": { value1: "species" },
	"ui:help_out_0b281ac11a": { value1: "species" },
	"ui:in_the_egg_2d41ed0349": { value1: "crystal" },
	"ui:is_currently_e2325ed535": { value1: "skill", value2: "skillRank" },
	"ui:is_the_rarest_vivid_a27142ad2d": { value2: "element" },
	"ui:is_this_pet_s_main_d103fed155": { value1: "loveLanguage" },
	"ui:is_usually_but_this_one_240a3c1bad": {
		value1: "species",
		value2: "element",
		value4: "vividRarity",
		value5: "element",
	},
	"ui:morphed_species_stage": { vivid: "vivid", species: "species" },
	"ui:name_in_vivid": { vivid: "vivid", name: "species" },
	"ui:or_higher_guaranteed_bab38415cc": { value1: "rarity" },
	"ui:pet_size_description_large": { species: "species" },
	"ui:pets_are_vulnerable_to_291de73212": { value1: "element" },
	"ui:progress_524ae58e24": { value1: "plant" },
	"ui:remove_filter_2a9801e5ac": { name: "vivid" },
	"ui:s_primary_element_is_a504f4af41": {
		value1: "species",
		value3: "element",
	},
	"ui:spend_time_with_f5e976a22e": { value1: "species" },
	"ui:stage_unlocked_83275e6282": { value1: "challenger" },
	"ui:talent_unlock_cost": { skill: "skill", currency: "currency" },
	"ui:talent_upgrade_cost": { skill: "skill", currency: "currency" },
	"ui:talk_to_abebbd9583": { value1: "species" },
	"ui:tap_the_to_start_a_af85202b22": { value1: "species" },
	"ui:to_place_3a829c6011": { value1: "crystal" },
	"ui:unlock_for_gems_526f385dd4_count_other": { value1: "terrain" },
	"ui:unlock_for_sm_068bb55fb8": { value1: "terrain" },
	"ui:unlocked_4079ee3ecb": { value1: "plant" },
	"ui:your_egg_is_7cdf34d910": { value1: "rarity" },
	"ui:your_energy_has_attraced_a_9822cd98cd": { value2: "species" },
};

/**
 * A family is read whole in its first frame, and in a few words in the others.
 * Of one that is larger than this, a part is enough.
 */
const LARGE = 130;
/**
 * A family of 130 is still read whole, while one of 131 gives 30 members spread over its length.
 */
const PART = 30;
const FEW = 6;

/** The frame where a family's articles and endings matter most. */
const readWholeIn: Partial<Record<Family, string>> = {
	emotion: "ui:wellness.namedEmotion",
	species: "ui:your_energy_has_attraced_a_9822cd98cd",
	vivid: "ui:the_vivid_belongs_to_the_7e594698de",
};

/**
 * Picks at even steps from the whole list, not just from its start: 4 of 10 entries are those at
 * 0, 2, 5 and 7. The first entry is among them, but the last one isn't once the list is cut.
 */
const spread = <T>(list: readonly T[], count: number) =>
	list.length <= count
		? list
		: Array.from(
				{ length: count },
				(_, i) => list[Math.floor((i * list.length) / count)] as T,
			);

/** As the game writes it there: without its own full stop, or its capital. */
function insideSentence(frame: string, family?: Family, text = "") {
	// Cuts one character without looking at it. The rule for preference texts in rules.ts asks for
	// exactly one final mark, which keeps this from cutting a letter or leaving a mark behind.
	if (family === "preference") return text.slice(0, -1);
	if (frame !== "ui:wellness.namedEmotion") return text;
	return text.slice(0, 1).toLocaleLowerCase() + text.slice(1);
}

interface JoinedText {
	key: string;
	english: string;
	text: string;
}

/** Each text that others are put into, with them in it. */
export function joinedTexts(
	english: EnglishTexts,
	textOf: (key: string) => string | undefined,
): JoinedText[] {
	// The key, a blank, the place and another blank are tested as one string. The blank that ends
	// several patterns thus pins the end of the key, and the terrain pattern can find its file in
	// the place.
	const members = (family: Family) =>
		[...english]
			.filter(([key, { uses }]) =>
				uses.some(({ place }) => families[family].test(`${key} ${place} `)),
			)
			.map(([key]) => key);

	const seen = new Set<Family>();
	const joined: JoinedText[] = [];

	function add(
		key: string,
		frame: string,
		translated: string,
		parts: Record<string, Family>,
	) {
		const names = Object.keys(parts);
		const fillers = Object.values(parts).map((family) => {
			const whole = readWholeIn[family];
			// Without an entry in readWholeIn, the first frame that asks for a family gets it
			// whole. As the family is marked as seen at once, a frame with two element
			// placeholders reads elements whole in the first at most, and takes only a few for the
			// second.
			const isWhole = whole ? whole === key : !seen.has(family);
			seen.add(family);
			const keys = members(family);
			const most = keys.length > LARGE ? PART : keys.length;
			return spread(keys, isWhole ? most : FEW);
		});
		const lines = Math.max(...fillers.map(({ length }) => length));
		for (let line = 0; line < lines; line++) {
			const fill = (text: string, read: (key: string) => string | undefined) =>
				names.reduce((filled, name, i) => {
					// Both calls of fill use the same line, so the English and the translation
					// beside it hold the same member.
					const keys = fillers[i] ?? [];
					const filler = keys[line % keys.length] ?? "";
					const value = read(filler) ?? "";
					return filled.replaceAll(
						`{{${name}}}`,
						insideSentence(key, parts[name], value),
					);
				}, text);
			joined.push({
				key,
				english: fill(frame, (it) => english.get(it)?.english),
				text: fill(translated, textOf),
			});
		}
	}

	for (const [key, { english: frame, uses }] of english) {
		const parts: Record<string, Family> = {};
		for (const [name, value] of uses.flatMap(({ values }) =>
			Object.entries(values),
		)) {
			const family = familyOfValue.find(([pattern]) =>
				pattern.test(value),
			)?.[1];
			if (family) parts[name] = family;
		}
		// Comes after the guesses, so an entry made by hand replaces the family found in the
		// source.
		Object.assign(parts, familiesOfFrame[key]);
		if (Object.keys(parts).length > 0) {
			add(key, frame, textOf(key) ?? "", parts);
		}
	}
	return joined;
}
