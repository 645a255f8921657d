import { StickerId } from "#/data/ids";
import { DecorationType, journalRewards, type Lane } from "#/data/journalRanks";
import { laneState, unlockDecorations } from "#/game/journal/decorationUnlocks";
import { trackEvent } from "#/platform/analytics";
import { useWellnessStore } from "#/state/wellness";

/** Unlocks what a lane of a reached rank pays, once. Gives the sticker to announce. */
export function claimLane(rank: number, lane: Lane): StickerId | undefined {
	const state = useWellnessStore.getState();
	if (laneState(rank, lane, state) !== "claimable") return;
	const rewards = journalRewards[rank]?.[lane] ?? [];
	unlockDecorations(rewards);
	const [first] = rewards;
	if (first?.type !== DecorationType.sticker) return;
	trackEvent("RankUpStickerCollected", {
		stickerLevel: rank,
		stickerId: first.id,
		stickerName: StickerId[first.id],
		stickerType: lane,
		userLevel: state.level,
	});
	return first.id;
}
