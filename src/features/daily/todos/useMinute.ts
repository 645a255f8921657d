import { useEffect, useState } from "react";
import { ONE_MINUTE } from "#/lib/time";
import { listenToLifeCycle } from "#/platform/appState";
import { useInterval } from "#/ui/hooks/timers";

/** Redraws each minute and on the player's return, so that "5m ago" ages and midnight opens what was crossed out. */
export function useMinute(): number {
	const [now, setNow] = useState(Date.now);
	useInterval(() => setNow(Date.now()), ONE_MINUTE);
	useEffect(() => listenToLifeCycle(() => setNow(Date.now())), []);
	return now;
}
