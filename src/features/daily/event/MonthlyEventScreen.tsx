/*
 * Puts the monthly event together: header, progress strip and reward track all draw from one event
 * and one reading of the stored progress. Opening it also tries to begin the month or unlock a due
 * day, and the store then redraws the parts.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { useShallow } from "zustand/react/shallow";
import { getEventToPlay } from "#/game/events/monthlyEvents";
import { trueNow } from "#/lib/time";
import { useGeneralStore } from "#/state/general";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { inkOn, readableTone } from "#/ui/contrast";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { EventHeader } from "./EventHeader";
import {
	catchUpWithEvent,
	claimEventReward,
	getDaysDiff,
	type Lane,
	progressIn,
} from "./eventRules";
import { ProgressStrip } from "./ProgressStrip";
import { RewardTrack } from "./RewardTrack";

export function MonthlyEventScreen() {
	const navigation = useNavigation();
	// Chosen once and kept, so the event can't change under an open screen when the store or the
	// month does.
	const [event] = useState(() => getEventToPlay(useGeneralStore.getState()));
	// progressIn builds a new object on each call. The shallow comparison keeps equal fields from
	// counting as a change.
	const progress = useGeneralStore(
		useShallow((general) => progressIn(event, general)),
	);
	const daysLeft = getDaysDiff(trueNow(), event.endDate);

	useEffect(() => {
		// Without a connection the strip offers to ask again.
		catchUpWithEvent(event).catch(() => {});
	}, [event]);

	const claim = usePressOnce(
		(day: number, lane: Lane) => {
			// Paying comes before navigating, as the next screen only shows the reward. Nothing
			// comes back if the lane can't be claimed or the grant is refused, and then the screen
			// stays.
			const reward = claimEventReward(event, day, lane);
			if (!reward) return false;
			tapFeedback({ key: "success" });
			navigation.navigate("EventReward", reward);
			return true;
		},
		{ releaseOnFocus: true },
	);

	return (
		<ThemeProvider theme={lightTheme}>
			<View style={{ backgroundColor: event.listBgColor, flex: 1 }}>
				<LeftArrow lightMode={inkOn(event.headerBgColor) !== "#ffffff"} />
				<EventHeader event={event} daysLeft={daysLeft} />
				<View
					style={{ backgroundColor: readableTone("#fff", event.itemBgColor) }}
				>
					<ProgressStrip
						event={event}
						progress={progress}
						isOver={daysLeft < 0}
					/>
				</View>
				<RewardTrack event={event} progress={progress} onClaim={claim} />
			</View>
		</ThemeProvider>
	);
}
