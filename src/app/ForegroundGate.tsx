import { useEffect } from "react";
import { useSyncHold } from "#/game/sync/hold";
import { onBack } from "#/platform/back";
import { TopLayer } from "#/platform/topLayer";
import { BusyShade } from "#/ui/layout/BusyShade";

/** Lies over everything, and blocks the system's back and every touch, while a sync may still change the world. */
export function ForegroundGate() {
	const covered = useSyncHold((hold) => hold.covered);
	useEffect(() => {
		if (covered) return onBack(() => true);
	}, [covered]);
	if (!covered) return null;
	return (
		<TopLayer>
			<BusyShade />
		</TopLayer>
	);
}
