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
	lazy,
	type ReactElement,
	Suspense,
	useEffect,
	useState,
} from "react";
import { usePlovanLanguage } from "#/i18n";
import { loadAhead } from "#/platform/loadAhead";
import { type Entrance, ScreenEntrance } from "#/platform/screens";
import { screenErrorLayout } from "#/recovery/screenErrorLayout";
import { useBattleStore } from "#/state/battle";
import {
	type RouteName,
	type RouteParams,
	useNavigation,
} from "#/ui/navigation";
import { type LoadScreen, loadedScreen, loadScreen } from "./loadedScreens";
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
			? lazy(async () => ({ default: await loadScreen(load) }))
			: () => <MissingScreen name={name} />;
		return {
			name,
			load,
			Screen,
			options: { ...groupOptions[group], ...options },
		};
	},
);

/** React would hide even a screen loaded ahead behind the waiting picture for a moment. */
function ScreenAtOnce(props: { load?: LoadScreen; Screen: ComponentType }) {
	const [Screen] = useState(() => loadedScreen(props.load) ?? props.Screen);
	return <Screen />;
}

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

/** Every screen of the game, one stack. */
export function HomeScreen() {
	// Screens are given as functions, so that a switch of the language draws them anew.
	usePlovanLanguage();
	const [firstRoute] = useState<RouteName>(() =>
		useBattleStore.getState().active ? "BattleMap" : "Plovan",
	);
	useEffect(() => {
		loadAhead(
			plovanRoutes.flatMap(({ load }) => (load ? () => loadScreen(load) : [])),
		);
	}, []);
	return (
		<Stack.Navigator
			initialRouteName={firstRoute}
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
