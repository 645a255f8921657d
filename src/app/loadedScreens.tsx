import { type ComponentType, lazy, useState } from "react";

export type LoadScreen = () => Promise<ComponentType>;

const loaded = new Map<LoadScreen, ComponentType>();

export async function loadScreen(load: LoadScreen): Promise<ComponentType> {
	const screen = await load();
	loaded.set(load, screen);
	return screen;
}

export const lazyScreen = (load: LoadScreen) =>
	lazy(async () => ({ default: await loadScreen(load) }));

/** React would hide even a screen loaded ahead behind the waiting picture for a moment. */
export function ScreenAtOnce(props: {
	load?: LoadScreen;
	Screen: ComponentType;
}) {
	const { load } = props;
	const [Screen] = useState(() => (load && loaded.get(load)) ?? props.Screen);
	return <Screen />;
}
