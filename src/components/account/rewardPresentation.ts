import { create } from "zustand";

interface RewardPresentation {
	/** Keeps the reward's confirmation from opening over a sheet that is still closing. */
	blocked: boolean;
	set: (patch: { blocked: boolean }) => void;
}

export const useNimbrelIdRewardPresentationStore = create<RewardPresentation>(
	(set) => ({ blocked: false, set }),
);
