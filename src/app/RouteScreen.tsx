import type { ComponentType } from "react";
import { usePlovanLanguage } from "#/i18n";
import { type Feature, features, type Screens } from "./features";
import { useCode } from "./lazyCode";

/**
 * The screen of a route, as its feature exports it (`LinesWithoutScreen` proves
 * that it does). It listens for a switch of the language, for all that it draws.
 */
export function RouteScreen(props: { feature: Feature; name: string }) {
	const { feature, name } = props;
	usePlovanLanguage();
	const screens = useCode<Screens>(features[feature]);
	const Screen = screens[`${name}Screen`] as ComponentType;
	return <Screen />;
}
