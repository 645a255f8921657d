/*
 * Ticks once a second towards an instant and calls `onDone` when nothing remains. The remaining
 * time is worked out from the clock at each tick, so a late tick loses no time.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { plovanText } from "#/i18n";
import { pad } from "#/lib/wording";
import { useInterval } from "#/ui/hooks/timers";
import { useLatest } from "#/ui/hooks/useLatest";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

/** Days, hours, minutes and seconds until `ms`, an instant in epoch milliseconds. */
export function Countdown({ ms, onDone }: { ms: number; onDone: () => void }) {
	const [now, setNow] = useState(Date.now);
	// A past instant gives 0. So does an unreadable date: `Math.max` passes NaN on, and `|| 0`
	// turns it into a finished countdown.
	const remaining = Math.max(ms - now, 0) || 0;
	const isOver = remaining === 0;
	useInterval(() => setNow(Date.now()), isOver ? null : 1000);
	// BattleWaitingScreen passes a new arrow at each render, which as a direct dependency would
	// run the effect again.
	const done = useLatest(onDone);
	useEffect(() => {
		if (isOver) done();
	}, [isOver, done]);

	const seconds = remaining / 1000;
	// Example: 90,061 seconds give 1 day, 1 hour, 1 minute and 1 second once rounded down. Days
	// have no upper limit.
	const columns = [
		[plovanText("ui:days_e08c0aa8f5", "Days"), seconds / 86_400],
		[plovanText("ui:hours_21e8492938", "Hours"), (seconds / 3600) % 24],
		[plovanText("ui:mins_98c990f5cc", "Mins"), (seconds / 60) % 60],
		[plovanText("ui:secs_1635280a47", "Secs"), seconds % 60],
	] as const;
	return (
		<View role="timer" style={tw("flex-row gap-3")}>
			{columns.map(([unit, count]) => (
				<View key={unit} style={{ alignItems: "center", minWidth: 40 }}>
					<MyText fs={16}>{pad(Math.floor(count))}</MyText>
					<MyText fs={12}>{unit}</MyText>
				</View>
			))}
		</View>
	);
}
