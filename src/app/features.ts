import type { ComponentType } from "react";
import { loadCode } from "./lazyCode";

/** What a `screens.ts` exports. Screens get no props: they ask `useRouteParams`. */
export type Screens = Partial<Record<string, ComponentType>>;

/**
 * Each feature's screens are one chunk. A browser fetches them ahead in this
 * order, or when one is opened.
 */
export const features = {
	world: () => import("#/features/world/screens"),
	tutorial: () => import("#/features/tutorial/screens"),
	dialogs: () => import("#/features/dialogs/screens"),
	garden: () => import("#/features/garden/screens"),
	wellness: () => import("#/features/wellness/screens"),
	care: () => import("#/features/care/screens"),
	journal: () => import("#/features/journal/screens"),
	collection: () => import("#/features/collection/screens"),
	shop: () => import("#/features/shop/screens"),
	daily: () => import("#/features/daily/screens"),
	settings: () => import("#/features/settings/screens"),
	account: () => import("#/features/account/screens"),
	battle: () => import("#/features/battle/screens"),
} satisfies Record<string, () => Promise<Screens>>;

export type Feature = keyof typeof features;

export const featureNames = Object.keys(features) as Feature[];

export type ScreensOf<Name extends Feature> = Awaited<
	ReturnType<(typeof features)[Name]>
>;

export const loadFeature = (feature: Feature) =>
	loadCode<Screens>(features[feature]);
