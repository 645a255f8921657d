import { StickerId } from "./ids";

export const MAX_JOURNAL_LEVEL = 38;

/** The experience that completes a journal level. */
export function getJournalXpCap(level: number): number {
	return 8 * level + 30;
}

/** Raises the level once at most; what is left over stays. */
export function giveJournalXp(
	journal: { level: number; xp: number },
	gain: number,
) {
	let { level } = journal;
	let xp = journal.xp + gain;
	if (xp >= getJournalXpCap(level)) {
		xp -= getJournalXpCap(level);
		level += 1;
	}
	return level >= MAX_JOURNAL_LEVEL
		? { level: MAX_JOURNAL_LEVEL, xp: 0 }
		: { level, xp };
}

export enum DecorationType {
	sticker = 1,
	font = 2,
	tape = 3,
	bgColor = 4,
}

export interface JournalReward {
	type: DecorationType;
	id: number;
}

export const lanes = ["free", "zolt"] as const;
export type Lane = (typeof lanes)[number];
export type JournalRankRewards = Record<Lane, readonly JournalReward[]>;

const stickerLane = (id: number) => [{ type: DecorationType.sticker, id }];

/** By rank; there is no rank 0. Each lane pays its half of the stickers in order. */
export const journalRewards: readonly Partial<JournalRankRewards>[] = [
	{},
	...Array.from({ length: MAX_JOURNAL_LEVEL }, (_, index) => ({
		free: stickerLane(StickerId.IceCreamLonely + index),
		zolt: stickerLane(StickerId.Lonely + index),
	})),
];
