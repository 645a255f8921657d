/*
 * Works out whether journal rewards are claimed, claimable or locked, records new unlocks, and
 * picks the sticker shown on the profile. Unlocks live in the wellness store as one map per
 * decoration type, where an id is present once it is unlocked. A lane of a rank is judged by its
 * first reward alone, so the rewards of one lane have to be unlocked together.
 */
import { StickerId } from "#/data/ids";
import {
	DecorationType,
	type JournalReward,
	journalRewards,
	type Lane,
	lanes,
} from "#/data/journalRanks";
import { SpeciesId } from "#/data/species";
import { type DecorationId, useWellnessStore } from "#/state/wellness";

export type LaneState = "claimed" | "locked" | "claimable";

const unlockMapOf = {
	[DecorationType.sticker]: "stickerUnlockMap",
	[DecorationType.font]: "fontUnlockMap",
	[DecorationType.tape]: "tapeUnlockMap",
	[DecorationType.bgColor]: "bgColorUnlockMap",
} as const;

type UnlockMaps = Record<
	(typeof unlockMapOf)[DecorationType],
	Partial<Record<number, true>>
>;

export function hasUnlockedJournalReward(
	{ type, id }: JournalReward,
	maps: UnlockMaps,
): boolean {
	return Boolean(maps[unlockMapOf[type]]?.[id]);
}

/** Unlocks them all in one change of the store. */
export function unlockDecorations(rewards: readonly JournalReward[]): void {
	useWellnessStore.getState().set((state) => {
		// Holds just the maps that gain an unlock. Two rewards of one type build on the same copy,
		// so the second doesn't drop the first.
		const maps: Record<string, UnlockMaps[keyof UnlockMaps]> = {};
		for (const { type, id } of rewards) {
			const name = unlockMapOf[type];
			if (name) maps[name] = { ...(maps[name] ?? state[name]), [id]: true };
		}
		return maps;
	});
}

type Progress = UnlockMaps & { level: number };

export function laneState(
	rank: number,
	lane: Lane,
	progress: Progress,
): LaneState {
	// An empty lane, or a rank outside the table, has nothing to claim and counts as locked.
	const first = journalRewards[rank]?.[lane]?.[0];
	if (!first) return "locked";
	// Comes before the level check, so an unlocked reward stays claimed even at a level below its
	// rank.
	if (hasUnlockedJournalReward(first, progress)) return "claimed";
	return progress.level < rank ? "locked" : "claimable";
}

export function hasRewardToClaim(progress: Progress): boolean {
	return journalRewards.some((_, rank) =>
		lanes.some((lane) => laneState(rank, lane, progress) === "claimable"),
	);
}

const starterStickers: Partial<Record<SpeciesId, StickerId>> = {
	[SpeciesId.Envy]: StickerId.BeachBallEnvy,
	[SpeciesId.Sad]: StickerId.BirthdaySad,
	[SpeciesId.Anger]: StickerId.RoseAnger,
};

export function profileSticker(
	{ id, picked }: { id: DecorationId; picked?: boolean },
	starter?: SpeciesId | null,
): StickerId {
	// Older documents don't say whether it was picked: any but the initial one was.
	if (picked ?? Number(id) !== StickerId.CowboyAnxious) return Number(id);
	const ofStarter = starter == null ? undefined : starterStickers[starter];
	return ofStarter ?? StickerId.CowboyAnxious;
}
