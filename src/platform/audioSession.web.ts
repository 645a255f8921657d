/*
 * Records requests for an audio mode in a browser and changes no sound; taking audio back does
 * nothing.
 */
import { record } from "./recordings";

export async function shareAudio(): Promise<void> {
	record("audioSession", "shared");
}

export async function releaseAudio(): Promise<void> {
	record("audioSession", "released");
}

export async function putVoiceFirst(): Promise<void> {
	record("audioSession", "voice first");
}

export function takeAudioBackFromVideo(): void {}
