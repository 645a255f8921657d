import { vibrate } from "#/platform/haptics";
import type { SoundKey } from "./soundFiles";
import { playSound } from "./sounds";
import { isHapticsEnabled } from "./switches";

/**
 * What a press feels and sounds like. `subtle` asks for a light vibration alone;
 * players who switched vibration off hear the sound in its place.
 */
export function tapFeedback({
	key = "button",
	subtle = false,
}: {
	key?: SoundKey;
	subtle?: boolean;
} = {}): Promise<unknown> {
	if (isHapticsEnabled()) {
		if (subtle) return vibrate("light");
		void vibrate("medium");
	}
	return playSound(key);
}
