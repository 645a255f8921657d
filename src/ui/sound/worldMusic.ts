import { useEffect } from "react";
import { loopSound, stopSound } from "./sounds";

/** Plays the world's music, as far as the player's switch allows, while the world is mounted. */
export function useWorldMusic(): void {
	useEffect(() => {
		loopSound("plovanBg", true);
		return () => stopSound("plovanBg");
	}, []);
}

/** Silences the world's music for as long as a calm screen is open. */
export function useStopBgMusic(): void {
	useEffect(() => {
		stopSound("plovanBg");
		return () => void loopSound("plovanBg", true);
	}, []);
}

/** After the player has turned the switch. */
export function followMusicSwitch(isOn: boolean): void {
	if (isOn) loopSound("plovanBg", true, true);
	else stopSound("plovanBg");
}
