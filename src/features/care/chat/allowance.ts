import { trackEvent } from "#/platform/analytics";
import { useGeneralStore } from "#/state/general";

const MONTHLY_MESSAGES = 3000;
export const BONUS_MESSAGES = 3000;

export const isLimitReached = (general: {
	numPetMsgsSent: number;
	bonusPetMsgs: number;
}) => general.numPetMsgsSent >= MONTHLY_MESSAGES && general.bonusPetMsgs <= 0;

/** Counts an answered message. `countAtSending` only decides what analytics hear. */
export function countMessage(petMsgToken: string, countAtSending: number) {
	const { numPetMsgsSent, bonusPetMsgs, set } = useGeneralStore.getState();
	set(
		numPetMsgsSent >= MONTHLY_MESSAGES && bonusPetMsgs > 0
			? { petMsgToken, bonusPetMsgs: bonusPetMsgs - 1 }
			: { petMsgToken, numPetMsgsSent: numPetMsgsSent + 1 },
	);
	if (countAtSending === 0) trackEvent("PetChatFirstMsg");
	if (countAtSending + 1 === MONTHLY_MESSAGES)
		trackEvent("PetChatMsgLimitReached");
}
