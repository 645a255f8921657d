import { useNavigation } from "#/ui/navigation/navigation";
import { type Feature, features, type Screens } from "./features";
import { useCode } from "./lazyCode";
import { NotBuiltYet } from "./NotBuiltYet";

function MissingScreen({ name }: { name: string }) {
	const navigation = useNavigation();
	return (
		<NotBuiltYet
			name={name}
			goBack={navigation.canGoBack() ? navigation.goBack : undefined}
		/>
	);
}

/** The screen of a route, as its feature exports it. */
export function RouteScreen(props: { feature: Feature; name: string }) {
	const { feature, name } = props;
	const Screen = useCode<Screens>(features[feature])[`${name}Screen`];
	return Screen ? <Screen /> : <MissingScreen name={name} />;
}
