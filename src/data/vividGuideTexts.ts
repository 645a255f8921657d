import type { Vivid } from "./vivids";

export interface VividDefinition {
	def: string;
	/** A short phrase that uses the word. */
	example?: string;
}

export interface VividDefinitionGroup {
	partOfSpeech: string;
	defs: readonly VividDefinition[];
}

export interface VividWords {
	/** A respelling in brackets, with the *stressed* syllable and each _reduced_ vowel marked. */
	pronunciation: string;
	derivation: string;
	definitions: readonly VividDefinitionGroup[];
}

const unwritten: VividWords = {
	pronunciation: "",
	derivation: "",
	definitions: [],
};

/** The dictionary entry of each vivid's name, in the order of the charts. */
export const vividGuideTexts: Record<keyof typeof Vivid, VividWords> = {
	Phantom: {
		pronunciation: "[*fan*-t_uh_m]",
		derivation:
			"First recorded in English around 1300, from Old French, which took it through Latin from a Greek word for an image or an apparition.",
		definitions: [
			{
				partOfSpeech: "noun",
				defs: [
					{ def: "Something seen or sensed that has no body." },
					{
						def: "A fear or a hope that stands for nothing real.",
						example: "the phantom of a perfect day",
					},
				],
			},
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Felt as if present, though nothing is there.",
						example: "a phantom itch",
					},
				],
			},
		],
	},
	Ephemeral: unwritten,
	Celestial: unwritten,
	Cataclysmic: unwritten,
	Jaded: unwritten,
	Ethereal: unwritten,
	Illusive: unwritten,
	Cryptic: unwritten,
	Arcane: unwritten,
	Resolute: unwritten,
	Fathomless: unwritten,
	Elemental: unwritten,
	Corrosive: unwritten,
	Unidentified: unwritten,
	Intoxicating: unwritten,
	Tartarean: unwritten,
	Pithy: unwritten,
	Protean: unwritten,
	Maverick: unwritten,
	Tangerwick: unwritten,
	Puerile: unwritten,
	Quixotic: unwritten,
	Baroque: unwritten,
	Verdant: unwritten,
	Sylvan: unwritten,
	Euphoric: unwritten,
	Sordid: unwritten,
	Succulent: unwritten,
	Malefic: unwritten,
	Parasitic: unwritten,
	Pernicious: unwritten,
	Elysian: unwritten,
	Subdued: unwritten,
	Ardent: unwritten,
	Flagrant: unwritten,
	Incendiary: unwritten,
	Sallow: unwritten,
	Capricious: unwritten,
	Paranormal: unwritten,
	Patrician: unwritten,
	Insurgent: unwritten,
	Residual: unwritten,
	Desolate: unwritten,
	Carnivorous: unwritten,
	Galvanic: unwritten,
	Voltaic: unwritten,
	Renegade: unwritten,
	Infernal: unwritten,
	Allegiant: unwritten,
	Adamant: unwritten,
	Resonant: unwritten,
	Sacral: unwritten,
	Veracious: unwritten,
	Diaphanous: unwritten,
	Fictile: unwritten,
	Tectonic: unwritten,
	Apocryphal: unwritten,
	Primeval: unwritten,
	Sepulchral: unwritten,
	Exalted: unwritten,
	Pestilent: unwritten,
	Leviathan: unwritten,
	Blasphemous: unwritten,
	Antediluvian: unwritten,
	Halcyon: unwritten,
	Thalassic: unwritten,
	Peripheral: unwritten,
	Sanguine: unwritten,
	Limpid: unwritten,
	Whimsical: unwritten,
	Fluid: unwritten,
	Insular: unwritten,
	Pelagic: unwritten,
	Sinuous: unwritten,
	Abyssal: unwritten,
	Hypnotic: unwritten,
	Alkaline: unwritten,
	Liminal: unwritten,
	Undulant: unwritten,
	Stygian: unwritten,
	Laconic: unwritten,
	Trenchant: unwritten,
	Imperious: unwritten,
	Austere: unwritten,
	Didactic: unwritten,
	Adroit: unwritten,
	Synthetic: unwritten,
	Abstruse: unwritten,
	Aureate: unwritten,
	Stolid: unwritten,
	Axiomatic: unwritten,
	Spartan: unwritten,
	Derivative: unwritten,
	Absolute: unwritten,
	Radical: unwritten,
	Cartesian: unwritten,
};
