import { type Feature, features, type Screens } from "./features";
import { useCode } from "./lazyCode";

/** The screen of a route, as its feature exports it. */
export function RouteScreen(props: { feature: Feature; name: string }) {
	const { feature, name } = props;
	const Screen = useCode<Screens>(features[feature])[`${name}Screen`];
	return <Screen />;
}
