import { create } from "zustand";

export const useMainStore = create(() => ({
	soundEnabled: true,
	bgMusicEnabled: true,
	hapticsEnabled: true,
}));
