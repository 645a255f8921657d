import {
	type NavigationAction,
	type Router,
	type StackNavigationState,
	useNavigationState,
} from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import {
	type ComponentType,
	lazy,
	type ReactElement,
	Suspense,
	useEffect,
	useState,
} from "react";
import { usePlovanLanguage } from "#/i18n";
import { type Entrance, ScreenFrame } from "#/platform/coveredScreen";
import { loadAhead } from "#/platform/loadAhead";
import { screenErrorLayout } from "#/recovery/screenErrorLayout";
import { useBattleStore } from "#/state/battle";
import {
	type RouteName,
	type RouteParams,
	useNavigation,
} from "#/ui/navigation";
import { NotBuiltYet } from "./NotBuiltYet";
import { groupOptions, plovanRoutes, unopenedRoutes } from "./routes";

function MissingScreen({ name }: { name: string }) {
	const navigation = useNavigation();
	return (
		<NotBuiltYet
			name={name}
			goBack={navigation.canGoBack() ? navigation.goBack : undefined}
		/>
	);
}

const Stack = createNativeStackNavigator<RouteParams>();

const screens = [...plovanRoutes, ...unopenedRoutes].map(
	({ group, name, load, options }) => {
		const Screen: ComponentType = load
			? lazy(async () => ({ default: await load() }))
			: () => <MissingScreen name={name} />;
		return { name, Screen, options: { ...groupOptions[group], ...options } };
	},
);

const seeThrough = new Set<string>(
	screens
		.filter(({ options }) => options.presentation === "transparentModal")
		.map(({ name }) => name),
);

type LayoutProps = Parameters<typeof screenErrorLayout>[0] & {
	route: { key: string };
	options: { animation?: string; animationDuration?: number };
};

function ScreenLayout(props: LayoutProps) {
	const { route, options, children } = props;
	const hidden = useNavigationState(({ routes, index }) => {
		const place = routes.findIndex(({ key }) => key === route.key);
		return routes
			.slice(place + 1, index + 1)
			.some(({ name }) => !seeThrough.has(name));
	});
	return (
		<ScreenFrame
			hidden={hidden}
			entrance={{
				animation: options.animation as Entrance["animation"],
				duration: options.animationDuration,
			}}
		>
			{screenErrorLayout({
				...props,
				children: <Suspense fallback={null}>{children}</Suspense>,
			})}
		</ScreenFrame>
	);
}

const layout = (props: LayoutProps): ReactElement => (
	<ScreenLayout {...props} />
);

/** Navigating to a screen that is open already goes back to it. */
function returnToOpenScreens<Action extends NavigationAction>(
	router: Router<StackNavigationState<RouteParams>, Action>,
): Partial<typeof router> {
	return {
		getStateForAction: (state, action, options) =>
			router.getStateForAction(
				state,
				action.type === "NAVIGATE"
					? { ...action, payload: { ...action.payload, pop: true } }
					: action,
				options,
			),
	};
}

/** Every screen of the game, one stack. */
export function HomeScreen() {
	// Screens are given as functions, so that a switch of the language draws them anew.
	usePlovanLanguage();
	const [firstRoute] = useState<RouteName>(() =>
		useBattleStore.getState().active ? "BattleMap" : "Plovan",
	);
	useEffect(() => {
		loadAhead(plovanRoutes.flatMap(({ load }) => load ?? []));
	}, []);
	return (
		<Stack.Navigator
			initialRouteName={firstRoute}
			screenOptions={{ headerShown: false, freezeOnBlur: true }}
			screenLayout={layout}
			UNSTABLE_router={returnToOpenScreens}
		>
			{screens.map(({ name, Screen, options }) => (
				<Stack.Screen key={name} name={name} options={options}>
					{() => <Screen />}
				</Stack.Screen>
			))}
		</Stack.Navigator>
	);
}
