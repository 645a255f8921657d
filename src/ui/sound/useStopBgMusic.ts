import { useEffect } from "react";
import { loopSound, stopSound } from "./sounds";

/** Silences the world's music for as long as a calm screen is open. */
export function useStopBgMusic(): void {
	useEffect(() => {
		stopSound("plovanBg");
		return () => void loopSound("plovanBg", true);
	}, []);
}
