import { useRef } from "react";
import type { EntrySticker } from "#/state/wellness";
import { usePrevious } from "#/ui/hooks/usePrevious";

const NONE: readonly EntrySticker[] = [];

/**
 * Tells which stickers came with a picture that wasn't on the page before. The
 * answer for a sticker stays, or the next drawing would cut its entrance short.
 */
export function useNewStickers(stickers = NONE) {
	const before = usePrevious(stickers);
	const arrived = useRef(new Set<string>()).current;
	for (const { instanceId, stickerId } of stickers) {
		const isKnown = (old: EntrySticker) =>
			old.instanceId === instanceId ||
			Number(old.stickerId) === Number(stickerId);
		if (before && !before.some(isKnown)) arrived.add(instanceId);
	}
	return ({ instanceId }: EntrySticker) => arrived.has(instanceId);
}
