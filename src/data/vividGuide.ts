import type { PetElement } from "./elements";
import { type VividWords, vividGuideTexts } from "./vividGuideTexts";
import { getVividRank, Vivid, type VividRarity, vividTextList } from "./vivids";

/** Bold for the stressed syllable, italic for a reduced vowel. */
type PronunciationPiece = string | { text: string; type: "bold" | "italic" };

export interface VividGuideEntry
	extends Pick<VividWords, "derivation" | "definitions"> {
	id: Vivid;
	/** Its place in the guide, from 1. */
	visualId: number;
	name: string;
	pronunciation: PronunciationPiece[];
	element: PetElement | undefined;
	vividRarity: VividRarity;
	/** One in so many. */
	dropRate: number;
}

function toPieces(marked: string): PronunciationPiece[] {
	return marked
		.split(/(\*[^*]+\*|_[^_]+_)/)
		.filter((piece) => piece !== "")
		.map((piece) => {
			const type = piece[0] === "*" ? "bold" : "italic";
			return /^[*_]/.test(piece) ? { text: piece.slice(1, -1), type } : piece;
		});
}

function toEntry(name: keyof typeof Vivid): VividGuideEntry {
	const { pronunciation, derivation, definitions } = vividGuideTexts[name];
	const id = Vivid[name];
	const rank = getVividRank(id);
	return {
		id,
		visualId: rank.vividNum + 1,
		name,
		pronunciation: toPieces(pronunciation),
		element: rank.element,
		vividRarity: rank.vividRankIdx + 1,
		dropRate: 2 ** (rank.positionInTable + 1),
		derivation,
		definitions,
	};
}

export const vividGuideData = Object.fromEntries(
	vividTextList.map((name) => [name, toEntry(name)]),
) as Readonly<Record<keyof typeof Vivid, VividGuideEntry>>;
