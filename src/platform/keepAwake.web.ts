import { useEffect } from "react";
import { record } from "./recordings";

export function useKeepAwake(): void {
	useEffect(() => {
		// A browser may refuse, or know no such lock: the screen then dims as usual.
		const request = () => navigator.wakeLock?.request().catch(() => undefined);
		let lock = request();
		// A hidden page loses its lock.
		const renew = () => {
			if (!document.hidden) lock = request();
		};
		document.addEventListener("visibilitychange", renew);
		record("keepAwake", true);
		return () => {
			document.removeEventListener("visibilitychange", renew);
			void lock?.then((held) => held?.release());
			record("keepAwake", false);
		};
	}, []);
}
