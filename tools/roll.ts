/**
 * Prints the pet that a seed makes: `npm run roll -- someseed`. A language code
 * behind the seed names things in that language: `npm run roll -- someseed de`.
 */
import { genWildPet } from "../src/data/genWildPet";
import { getMaxSpeciesId } from "../src/data/releases";
import { connectSpeciesLimit } from "../src/data/speciesLimit";
import { getVividRank } from "../src/data/vivids";
import { plovanLocales } from "../src/i18n/locales";
import { setup as refreshTexts } from "./texts/refresh";

const [seed, code = "en"] = process.argv.slice(2);
const locale = plovanLocales.find((known) => known === code);
if (!seed || !locale) {
	console.error(
		`npm run roll -- someseed [language]\nLanguages: ${plovanLocales.join(" ")}`,
	);
	process.exit(1);
}
// The texts are packed first: a clean clone has none.
await refreshTexts();
const {
	getLoveLanguageName,
	getNatureName,
	getSpeciesName,
	getVividName,
	getVividRarityName,
} = await import("../src/i18n/dataTexts");
const { getPetElement } = await import("../src/i18n/petElement");
const { plovanI18n } = await import("../src/i18n/translator");
plovanI18n.changeLanguage(locale);

connectSpeciesLimit(() => getMaxSpeciesId(new Date()));
const pet = genWildPet({}, seed);
const rank = getVividRank(pet.variant).vividRankIdx;
const lines = {
	species: getSpeciesName(pet.speciesId),
	element: getPetElement(pet).text,
	vivid: pet.isVivid
		? `${getVividName(pet.variant)} (${getVividRarityName(rank)})`
		: "no",
	stage: pet.stage,
	size: pet.sizeDeviation,
	nature: getNatureName(pet.nature),
	"love language": getLoveLanguageName(pet.loveLang),
	intensity: pet.intensity,
	clarity: pet.clarity,
	stability: pet.stability,
};
for (const [label, value] of Object.entries(lines)) {
	console.log(`${label.padEnd(14)} ${value}`);
}
