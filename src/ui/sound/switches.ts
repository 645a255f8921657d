import { useMainStore } from "#/state/main";

export const isSoundEnabled = () => useMainStore.getState().soundEnabled;
export const isBgMusicEnabled = () => useMainStore.getState().bgMusicEnabled;
export const isHapticsEnabled = () => useMainStore.getState().hapticsEnabled;
