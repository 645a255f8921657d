import { useEffect, useReducer } from "react";
import { getNextDailyResetDate } from "#/game/days/resets";
import { plovanText } from "#/i18n";
import { useInterval } from "#/ui/hooks/timers";
import { useCovered } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";

/** The time left of the quest day. Only this redraws each second; it tells when the day ends, anew as it turns. */
export function RefreshCountdown({
	onDayEnd,
}: {
	onDayEnd: (instant: number) => void;
}) {
	const [, tick] = useReducer((ticks: number) => ticks + 1, 0);
	useInterval(tick, useCovered() ? null : 1000);
	const dayEnd = getNextDailyResetDate().getTime();
	useEffect(() => onDayEnd(dayEnd), [onDayEnd, dayEnd]);
	const left = new Date(Math.max(dayEnd - Date.now(), 0));
	return (
		<MyText
			secondary
			fs={12}
			style={{ flexShrink: 1, fontVariant: ["tabular-nums"] }}
		>
			{plovanText("ui:refreshes_in_5006a39925", "Refreshes in: {{value1}}", {
				value1: left.toISOString().slice(11, 19),
			})}
		</MyText>
	);
}
