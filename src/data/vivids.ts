import { randInt, weightedPick } from "#/lib/random";
import { PetElement } from "./elements";

/** The rare colours of pets and plants. Stored records hold the numbers: never renumber. */
export enum Vivid {
	Tartarean = 0,
	Intoxicating = 1,
	Unidentified = 2,
	Corrosive = 3,
	Elemental = 4,
	Fathomless = 5,
	Resolute = 6,
	Arcane = 7,
	Cryptic = 8,
	Illusive = 9,
	Ethereal = 10,
	Jaded = 11,
	Cataclysmic = 12,
	Celestial = 13,
	Ephemeral = 14,
	Phantom = 15,
	Pithy = 16,
	Protean = 17,
	Maverick = 18,
	Tangerwick = 19,
	Puerile = 20,
	Quixotic = 21,
	Baroque = 22,
	Verdant = 23,
	Sylvan = 24,
	Euphoric = 25,
	Sordid = 26,
	Succulent = 27,
	Malefic = 28,
	Parasitic = 29,
	Pernicious = 30,
	Elysian = 31,
	Subdued = 32,
	Ardent = 33,
	Flagrant = 34,
	Incendiary = 35,
	Sallow = 36,
	Capricious = 37,
	Paranormal = 38,
	Patrician = 39,
	Insurgent = 40,
	Residual = 41,
	Desolate = 42,
	Carnivorous = 43,
	Galvanic = 44,
	Voltaic = 45,
	Renegade = 46,
	Infernal = 47,
	Allegiant = 48,
	Adamant = 49,
	Resonant = 50,
	Sacral = 51,
	Veracious = 52,
	Diaphanous = 53,
	Fictile = 54,
	Tectonic = 55,
	Apocryphal = 56,
	Primeval = 57,
	Sepulchral = 58,
	Exalted = 59,
	Pestilent = 60,
	Leviathan = 61,
	Blasphemous = 62,
	Antediluvian = 63,
	Halcyon = 64,
	Thalassic = 65,
	Peripheral = 66,
	Sanguine = 67,
	Limpid = 68,
	Whimsical = 69,
	Fluid = 70,
	Insular = 71,
	Pelagic = 72,
	Sinuous = 73,
	Abyssal = 74,
	Hypnotic = 75,
	Alkaline = 76,
	Liminal = 77,
	Undulant = 78,
	Stygian = 79,
	Laconic = 80,
	Trenchant = 81,
	Imperious = 82,
	Austere = 83,
	Didactic = 84,
	Adroit = 85,
	Synthetic = 86,
	Abstruse = 87,
	Aureate = 88,
	Stolid = 89,
	Axiomatic = 90,
	Spartan = 91,
	Derivative = 92,
	Absolute = 93,
	Radical = 94,
	Cartesian = 95,
}

/** The rows of a chart, counted from 1: the ids of their names in the texts. */
export enum VividRarity {
	rare = 1,
	fabled = 2,
	mythical = 3,
	absurd = 4,
}

/** A new pet is vivid when its draw from 0 to 15 gives this number. */
export const IS_VIVID = 0;

export const vividTextList = Object.values(Vivid).filter(
	(name) => typeof name === "string",
) as (keyof typeof Vivid)[];

/** By row of a chart. The English names are stored in filters, so they are values as well as labels. */
export const vividRanks = ["Rare", "Fabled", "Mythical", "Absurd"] as const;
export const vividRankColors = [
	"#F17C91",
	"#CF9E1F",
	"#A98CFB",
	"#3C2CFF",
] as const;

const chartElements = [
	undefined,
	PetElement.Wood,
	PetElement.Fire,
	PetElement.Earth,
	PetElement.Water,
	PetElement.Metal,
] as const;

const chartSize = 16;
const rowSize = 4;

/** The element that a vivid lends its pet; the first chart lends none. */
export function vividElement(vivid: Vivid): PetElement | undefined {
	return chartElements[Math.floor(vivid / chartSize)];
}

/** Where a vivid stands in the order of the charts. The first chart runs backwards; it is its own inverse. */
function toVividNum(vivid: number): number {
	return vivid < chartSize ? chartSize - 1 - vivid : vivid;
}

export interface VividRankInfo {
	rank: (typeof vividRanks)[number];
	color: (typeof vividRankColors)[number];
	chartIdx: number;
	/** The row of the chart. */
	vividRankIdx: number;
	vividNum: number;
	positionInTable: number;
	element: PetElement | undefined;
}

export function getVividRank(vivid: Vivid): VividRankInfo {
	const vividNum = toVividNum(vivid);
	const positionInTable = vividNum % chartSize;
	const vividRankIdx = Math.floor(positionInTable / rowSize) as 0 | 1 | 2 | 3;
	return {
		rank: vividRanks[vividRankIdx],
		color: vividRankColors[vividRankIdx],
		chartIdx: Math.floor(vivid / chartSize),
		vividRankIdx,
		vividNum,
		positionInTable,
		element: vividElement(vivid),
	};
}

export function vividToRowCol(vivid: Vivid): { row: number; col: number } {
	const { vividNum, vividRankIdx } = getVividRank(vivid);
	return { row: vividRankIdx, col: vividNum % rowSize };
}

/** Sorts all charts together: the common ranks first, equal cells side by side. */
export function compareVivids(a: Vivid, b: Vivid): number {
	const rankA = getVividRank(a);
	const rankB = getVividRank(b);
	return (
		rankA.positionInTable - rankB.positionInTable ||
		rankA.chartIdx - rankB.chartIdx
	);
}

const standardWeights = [0.5, 0.35, 0.13, 0.02];
const ghostMushroomWeights = [0.4, 0.3, 0.2, 0.1];

export interface VividRollOptions {
	minRow?: number;
	/** Rows below this number are allowed. */
	maxRow?: number;
	minCol?: number;
	/** In this one row, only columns below `value` are allowed. */
	maxCol?: { row: number; value: number };
	seed?: string;
	/** Stays in this vivid's chart and goes no further than it; replaces `maxRow` and `maxCol`. */
	upToThisVivid?: Vivid;
	vividChart?: number;
	useGhostMushroomProbs?: boolean;
}

export function rollVivid({
	minRow = 0,
	maxRow = 4,
	minCol = 0,
	maxCol = { row: 4, value: 4 },
	seed,
	upToThisVivid,
	vividChart,
	useGhostMushroomProbs = false,
}: VividRollOptions = {}): Vivid {
	const chart =
		vividChart ??
		(upToThisVivid === undefined
			? randInt(0, 5, seed)
			: Math.floor(upToThisVivid / chartSize));
	if (upToThisVivid !== undefined) {
		const cap = toVividNum(upToThisVivid);
		const capRow = Math.floor((cap - chart * chartSize) / rowSize);
		maxRow = capRow + 1;
		maxCol = { row: capRow, value: (cap % rowSize) + 1 };
	}
	const weights = useGhostMushroomProbs
		? ghostMushroomWeights
		: standardWeights;
	const pick = (from: number, to: number, part: string) =>
		weightedPick(
			weights.map((weight, value) => ({ weight, value })).slice(from, to),
			seed && seed + part,
		) ?? 0;
	const row = pick(minRow, maxRow, "row");
	const col = pick(minCol, row === maxCol.row ? maxCol.value : rowSize, "col");
	return toVividNum(chart * chartSize + row * rowSize + col);
}
