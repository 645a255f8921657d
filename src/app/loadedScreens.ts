import type { ComponentType } from "react";

export type LoadScreen = () => Promise<ComponentType>;

const loaded = new Map<LoadScreen, ComponentType>();

export async function loadScreen(load: LoadScreen): Promise<ComponentType> {
	const screen = await load();
	loaded.set(load, screen);
	return screen;
}

/** The screen, if its code is there. */
export const loadedScreen = (load?: LoadScreen) => load && loaded.get(load);
