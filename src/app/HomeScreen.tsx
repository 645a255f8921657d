import type {
	NavigationAction,
	Router,
	StackNavigationState,
} from "@react-navigation/native";
import {
	createNativeStackNavigator,
	type NativeStackNavigationOptions,
} from "@react-navigation/native-stack";
import {
	type ComponentType,
	type ReactElement,
	Suspense,
	useEffect,
	useState,
} from "react";
import { usePlovanLanguage } from "#/i18n";
import { loadAhead } from "#/platform/loadAhead";
import { type Entrance, ScreenEntrance } from "#/platform/screens";
import { useBattleStore } from "#/state/battle";
import {
	type RouteName,
	type RouteParams,
	useNavigation,
} from "#/ui/navigation/navigation";
import { screenErrorLayout } from "./errors/screenErrorLayout";
import { lazyScreen, loadScreen, ScreenAtOnce } from "./loadedScreens";
import { NotBuiltYet } from "./NotBuiltYet";
import { groupOptions, plovanRoutes, unopenedRoutes } from "./routes";
import { SplashImage } from "./SplashImage";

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
			? lazyScreen(load)
			: () => <MissingScreen name={name} />;
		return {
			name,
			load,
			Screen,
			options: { ...groupOptions[group], ...options },
		};
	},
);

type LayoutProps = Parameters<typeof screenErrorLayout>[0] & {
	options: NativeStackNavigationOptions;
};

function layOut(props: LayoutProps): ReactElement {
	const { options, children, navigation } = props;
	// The first screen takes over from the splash picture.
	const wait = navigation.canGoBack() ? null : <SplashImage />;
	return (
		<ScreenEntrance
			animation={options.animation as Entrance["animation"]}
			duration={options.animationDuration}
		>
			{screenErrorLayout({
				...props,
				children: <Suspense fallback={wait}>{children}</Suspense>,
			})}
		</ScreenEntrance>
	);
}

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

const firstRoute = (): RouteName =>
	useBattleStore.getState().active ? "BattleMap" : "Plovan";

/** Fetches the code of the screen on which the game opens. */
export async function fetchHome(): Promise<void> {
	const load = plovanRoutes.find(({ name }) => name === firstRoute())?.load;
	if (load) await loadScreen(load);
}

/** Every screen of the game, one stack. */
export function HomeScreen() {
	// Screens are given as functions, so that a switch of the language draws them anew.
	usePlovanLanguage();
	const [initialRoute] = useState(firstRoute);
	useEffect(() => {
		loadAhead(
			plovanRoutes.flatMap(({ load }) => (load ? () => loadScreen(load) : [])),
		);
	}, []);
	return (
		<Stack.Navigator
			initialRouteName={initialRoute}
			screenOptions={{ headerShown: false, freezeOnBlur: true }}
			screenLayout={layOut}
			UNSTABLE_router={returnToOpenScreens}
		>
			{screens.map(({ name, load, Screen, options }) => (
				<Stack.Screen key={name} name={name} options={options}>
					{() => <ScreenAtOnce load={load} Screen={Screen} />}
				</Stack.Screen>
			))}
		</Stack.Navigator>
	);
}
