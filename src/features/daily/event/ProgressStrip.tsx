/*
 * Tells the player where the month stands. An event that is over comes first, then a day that is
 * complete, and otherwise the day in play with its task. After a complete day it counts down to
 * the next reset, and once that has passed it offers a button that fetches the time and unlocks
 * the day. The result reaches the strip through the stored progress, not through the button.
 */
import { useState } from "react";
import { View } from "react-native";
import { getNextResetDate } from "#/game/days/resets";
import { checkMonthlyEventStatus } from "#/game/days/trustedResets";
import type { ActiveMonthlyEvent } from "#/game/events/monthlyEvents";
import { describePlovanError, plovanText, renderPlovanMessage } from "#/i18n";
import { trueNow } from "#/lib/time";
import { showAlert } from "#/platform/alerts";
import { getTrustedUTCDateString } from "#/services/trustedTime";
import { MyButton } from "#/ui/buttons/MyButton";
import { msToDurationString } from "#/ui/formats";
import { useOneAtATime } from "#/ui/hooks/usePressOnce";
import { Card } from "#/ui/layout/Card";
import { LazyChildren } from "#/ui/motion/LazyChildren";
import { SvgGiftsIcon } from "#/ui/pictures/symbols";
import { darkEdge, MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import type { EventProgress } from "./eventRules";

function Lines({ title, note }: { title: string; note?: string }) {
	return (
		<View style={tw("items-center px-4 py-3")}>
			<MyText white fs={16} style={darkEdge}>
				{title}
			</MyText>
			{note && (
				<MyText white fs={12} style={[tw("text-center"), darkEdge]}>
					{note}
				</MyText>
			)}
		</View>
	);
}

/**
 * The wrapper lets one request run at a time, and the loading flag only drives the button's look.
 */
function LoadNextQuest() {
	const [isLoading, setLoading] = useState(false);
	const load = useOneAtATime(async () => {
		setLoading(true);
		try {
			// The check does the unlocking and answers with a word. Anything but Success is shown
			// to the player as it stands.
			const answer = checkMonthlyEventStatus(await getTrustedUTCDateString());
			showAlert(
				answer === "Success"
					? plovanText("ui:success_c88a0b9074", "Success")
					: answer,
			);
		} catch (error) {
			// Catches a failed request as well as a failed check, so the line after it is reached
			// either way and the button stops loading.
			showAlert(
				plovanText("ui:error_54a0e8c17e", "Error"),
				renderPlovanMessage(describePlovanError(error)),
			);
		}
		setLoading(false);
	});
	return (
		<MyButton loading={isLoading} onPress={load}>
			{plovanText("ui:load_next_quest_d201649491", "Load next quest")}
		</MyButton>
	);
}

function DayCompleteMessage(props: {
	mEventProgress: number;
	activeMonthlyEventLimit: number;
	mEventProgressLimitIncreasedAt: string;
}) {
	const { mEventProgress: day, mEventProgressLimitIncreasedAt: stamp } = props;
	const title = plovanText(
		"ui:day_complete_0ee6a426ce",
		"Day {{value1}} complete!",
		{ value1: day },
	);
	// After the event's last day there is no next one to announce.
	if (day >= props.activeMonthlyEventLimit) return <Lines title={title} />;
	// An empty stamp gives no date to count from, so the note names the next day without a time.
	if (!stamp) {
		const note = plovanText(
			"ui:come_back_tomorrow_for_day_ea1712f846",
			"Come back tomorrow for day {{value1}}'s quest",
			{ value1: day + 1 },
		);
		return <Lines title={title} note={note} />;
	}
	// A stamp of 08:00 UTC on the 3rd has its reset at 07:00 on the 4th; at 10:00 on the 3rd that
	// leaves 21 hours.
	const wait =
		getNextResetDate(new Date(stamp)).getTime() - trueNow().getTime();
	if (wait > 0) {
		const note = plovanText(
			"ui:next_quest_available_in_ef0f89d5c2",
			"Next quest available in {{value1}}",
			{
				value1: msToDurationString(wait),
			},
		);
		return <Lines title={title} note={note} />;
	}
	// The reset has passed but the limit hasn't risen, which happens without a connection. The
	// button waits three seconds, so that it doesn't flash up while the opening check is still at
	// work.
	return (
		<>
			<Lines
				title={title}
				note={plovanText(
					"ui:next_quest_should_be_available_4d184b7274",
					"Next quest should be available!",
				)}
			/>
			{/* By then the check at opening has had its chance. */}
			<LazyChildren enabled delay={3000} style={tw("self-center mb-3")}>
				<LoadNextQuest />
			</LazyChildren>
		</>
	);
}

/** Between the header and the track: what today asks, or when the next day comes. */
export function ProgressStrip(props: {
	event: ActiveMonthlyEvent;
	progress: EventProgress;
	isOver: boolean;
}) {
	// Completed is the last day done and unlocked the last day allowed, both counted from 1.
	const { completed, unlocked, stamp } = props.progress;
	// Has to come before the comparison of days, or an ended event would still promise a next
	// quest.
	if (props.isOver) {
		return (
			<Lines
				title={plovanText(
					"ui:this_event_is_complete_5b39808fc3",
					"This event is complete!",
				)}
				note={plovanText(
					"ui:a_new_event_will_be_e1b43cef78",
					"A new event will be starting soon.",
				)}
			/>
		);
	}
	// Equal counts mean that each unlocked day is done, so there is nothing to play until the
	// limit rises.
	if (completed === unlocked) {
		return (
			<DayCompleteMessage
				mEventProgress={completed}
				activeMonthlyEventLimit={props.event.limit}
				mEventProgressLimitIncreasedAt={stamp}
			/>
		);
	}
	// Here a day is open: with 1 completed and 2 unlocked, the card asks for day 2.
	return (
		<Card
			noPadding
			style={[
				tw("flex-row items-center gap-3 px-3 py-2 mb-3"),
				{ marginHorizontal: 16, marginTop: -16 },
			]}
		>
			<SvgGiftsIcon width={60} height={60} />
			<View style={tw("flex-1")}>
				<MyText fs={16}>
					{plovanText("ui:day_e1f7d67a9c", "Day {{value1}}", {
						value1: completed + 1,
					})}
				</MyText>
				<MyText secondary fs={12}>
					{plovanText(
						"ui:befriend_a_pet_to_claim_fa8bafa661",
						"Befriend a pet to claim your daily gift!",
					)}
				</MyText>
			</View>
		</Card>
	);
}
