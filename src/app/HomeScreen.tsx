import type {
	NavigationAction,
	Router,
	StackNavigationState,
} from "@react-navigation/native";
import {
	createNativeStackNavigator,
	type NativeStackNavigationOptions,
} from "@react-navigation/native-stack";
import { type ReactElement, Suspense, useEffect, useState } from "react";
import { NimbrelIdRewardConfirmation } from "#/components/account/NimbrelIdRewardConfirmation";
import { useNimbrelIdRewardPresentationStore } from "#/components/account/rewardPresentation";
import { loadAhead } from "#/platform/loadAhead";
import { type Entrance, ScreenEntrance } from "#/platform/screens";
import { UnderTopLayers } from "#/platform/topLayer";
import { useBattleStore } from "#/state/battle";
import { useMainStore } from "#/state/main";
import type { RouteName, RouteParams } from "#/ui/navigation/navigation";
import { screenErrorLayout } from "./errors/screenErrorLayout";
import { featureNames, loadFeature } from "./features";
import { RouteScreen } from "./RouteScreen";
import { groupOptions, plovanRoutes, unopenedRoutes } from "./routes";
import { SplashImage } from "./SplashImage";

const Stack = createNativeStackNavigator<RouteParams>();

const routes = [...plovanRoutes, ...unopenedRoutes];

type LayoutProps = Parameters<typeof screenErrorLayout>[0] & {
	options: NativeStackNavigationOptions;
};

function layOut(props: LayoutProps): ReactElement {
	const { options, children, navigation } = props;
	// The first screen takes over from the splash picture.
	const wait = navigation.canGoBack() ? null : <SplashImage />;
	return (
		<ScreenEntrance
			animation={
				navigation.canGoBack()
					? (options.animation as Entrance["animation"])
					: "none"
			}
			duration={options.animationDuration}
			isOverlay={options.presentation === "transparentModal"}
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

function firstRoute(): RouteName {
	const { active, owedReward } = useBattleStore.getState();
	if (owedReward) return "ChallengeReward";
	return active ? "BattleMap" : "Plovan";
}

/** Fetches the code of the screen on which the game opens. */
export async function fetchHome(): Promise<void> {
	const route = routes.find(({ name }) => name === firstRoute());
	if (route) await loadFeature(route.feature);
}

const dismissLinkReward = () =>
	useMainStore.getState().set({ nimbrelIdRewardPending: false });

function LinkReward() {
	const isPending = useMainStore((main) => main.nimbrelIdRewardPending);
	const blocked = useNimbrelIdRewardPresentationStore((hold) => hold.blocked);
	return (
		<NimbrelIdRewardConfirmation
			visible={isPending && !blocked}
			onClose={dismissLinkReward}
		/>
	);
}

/** Every screen of the game, one stack. */
export function HomeScreen() {
	const [initialRoute] = useState(firstRoute);
	useEffect(() => {
		loadAhead(featureNames.map((feature) => () => loadFeature(feature)));
	}, []);
	return (
		<>
			<UnderTopLayers>
				<Stack.Navigator
					initialRouteName={initialRoute}
					screenOptions={{ headerShown: false, freezeOnBlur: true }}
					screenLayout={layOut}
					UNSTABLE_router={returnToOpenScreens}
				>
					{routes.map(({ group, name, feature, options }) => (
						<Stack.Screen
							key={name}
							name={name}
							options={{ ...groupOptions[group], ...options }}
						>
							{() => <RouteScreen feature={feature} name={name} />}
						</Stack.Screen>
					))}
				</Stack.Navigator>
			</UnderTopLayers>
			<LinkReward />
		</>
	);
}
