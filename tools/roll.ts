/**
 * Prints the pet that a seed makes: `npm run roll -- someseed`. A language code
 * behind the seed names things in that language: `npm run roll -- someseed de`.
 */
import { dex } from "../src/data/dex";
import { LoveLang, Nature, PetElement } from "../src/data/elements";
import { elementOfPet } from "../src/data/petElement";
import { genWildPet } from "../src/data/pets";
import { getVividRank, Vivid } from "../src/data/vivids";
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
const { plovanText } = await import("../src/i18n/text");
const { plovanI18n } = await import("../src/i18n/translator");
plovanI18n.changeLanguage(locale);

const pet = genWildPet({}, seed);
const { element, isDeviant } = elementOfPet(pet);
const name = (table: string, id: number, english: string) =>
	plovanText(`data:${table}.${id}.name`, english);

const lines = {
	species: plovanText(
		`data:species.${pet.speciesId}.species`,
		dex[pet.speciesId].species,
	),
	element:
		name("PetElement", element, PetElement[element]) +
		(isDeviant ? " (deviant)" : ""),
	vivid: pet.isVivid
		? `${name("vivids", pet.variant, Vivid[pet.variant])} (${getVividRank(pet.variant).rank})`
		: "no",
	stage: pet.stage,
	size: pet.sizeDeviation,
	nature: name("Nature", pet.nature, Nature[pet.nature]),
	"love language": name("LoveLang", pet.loveLang, LoveLang[pet.loveLang]),
	intensity: pet.intensity,
	clarity: pet.clarity,
	stability: pet.stability,
};
for (const [label, value] of Object.entries(lines)) {
	console.log(`${label.padEnd(14)} ${value}`);
}
