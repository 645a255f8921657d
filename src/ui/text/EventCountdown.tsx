import { useEffect, useReducer } from "react";
import { ONE_DAY, ONE_HOUR, ONE_MINUTE } from "#/lib/time";
import { pad } from "#/lib/wording";
import { useInterval } from "../hooks/timers";
import { useLatest } from "../hooks/useLatest";

interface EventCountdownProps {
	/** The target instant in epoch milliseconds. */
	ms: number;
	onDone?: () => void;
	showHour?: boolean;
}

/** The time left as a plain text; the caller puts it into a text of its own. */
export function EventCountdown({ ms, onDone, showHour }: EventCountdownProps) {
	const [, redraw] = useReducer((ticks: number) => ticks + 1, 0);
	// A clock goes on behind a see-through dialog.
	useInterval(redraw, 1000, { whileCovered: true });

	const left = Math.max(ms - Date.now(), 0);
	const isDone = left === 0;
	const notifyDone = useLatest(() => onDone?.());
	useEffect(() => {
		if (isDone) notifyDone();
	}, [isDone, notifyDone]);

	const hours = Math.floor((left % ONE_DAY) / ONE_HOUR);
	const minutes = Math.floor((left % ONE_HOUR) / ONE_MINUTE);
	const seconds = Math.floor((left % ONE_MINUTE) / 1000);
	const parts = showHour ? [hours, minutes, seconds] : [minutes, seconds];
	return parts.map(pad).join(":");
}
