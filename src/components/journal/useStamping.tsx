/*
 * Runs a stamp from the choice of a day to its celebration. `begin` stores the waiting day, and
 * that day being set is what shows the sheet. A picked sticker goes to `stamp`, which closes the
 * sheet, stamps that day's entry and stores the day with its XP, from which `layer` draws the
 * confetti and the badge.
 */
import { Fragment, useState } from "react";
import { MAX_JOURNAL_LEVEL } from "#/data/journalRanks";
import { journalStampXp, stampJournalEntry } from "#/game/journal/stamp";
import { entryOfDay } from "#/lib/time";
import { useWellnessStore } from "#/state/wellness";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { Confetti } from "./Confetti";
import { StickerSheet } from "./StickerSheet";
import { XpBadge } from "./XpBadge";

/**
 * The daily stamp. `begin` opens the sticker sheet for a day; `layer` holds the
 * sheet and the celebration, which bursts from the given point.
 */
export function useStamping(place: {
	top: number;
	right: number;
	badgeTop?: number;
}) {
	const [waitingDay, begin] = useState<string>();
	const [stamped, setStamped] = useState<{ day: string; xp: number }>();

	function stamp(stickerId: string) {
		begin(undefined);
		// Read before the stamping, so the XP goes by the level held until then.
		const { history, level } = useWellnessStore.getState();
		const entry = waitingDay && entryOfDay(history, waitingDay);
		if (!entry || !stampJournalEntry(entry, stickerId)) return;
		tapFeedback({ key: "success" });
		const xp = level < MAX_JOURNAL_LEVEL ? journalStampXp(entry) : 0;
		// The day is the celebration's key: another day mounts new confetti, while the same day
		// keeps what is there.
		setStamped({ day: entry.day, xp });
	}

	const layer = (
		<>
			{stamped && (
				<Fragment key={stamped.day}>
					<Confetti top={place.top} right={place.right} />
					<XpBadge xp={stamped.xp} top={place.badgeTop} />
				</Fragment>
			)}
			<StickerSheet
				isVisible={waitingDay !== undefined}
				onClose={() => begin(undefined)}
				onStickerPress={stamp}
			/>
		</>
	);
	return { begin, layer };
}
