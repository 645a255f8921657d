import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { type ReactElement, Suspense, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { dawn } from "#/features/onboarding/dawn";
import type { OnboardingRoutes } from "#/features/onboarding/routeParams";
import {
	NewGameOrLoginScreen,
	PickStarterScreen,
} from "#/features/onboarding/screens";
import { loadAhead } from "#/platform/loadAhead";
import { ScreenEntrance } from "#/platform/screens";
import { useMainStore } from "#/state/main";
import { Place } from "#/ui/backgrounds/StarterBackground";
import { screenErrorLayout } from "./errors/screenErrorLayout";
import { fetchHome } from "./HomeScreen";
import { RouteScreen } from "./RouteScreen";

const Stack = createNativeStackNavigator<OnboardingRoutes>();

const layout = (
	props: Parameters<typeof screenErrorLayout>[0],
): ReactElement => {
	const isOverlay = props.route.name === "LoadBackup";
	return (
		<>
			{/* The title's background stays while the next screen comes in. */}
			{!isOverlay && (
				<View style={StyleSheet.absoluteFill}>
					<Place place={dawn} />
				</View>
			)}
			<ScreenEntrance animation="fade" isOverlay={isOverlay}>
				{screenErrorLayout(props)}
			</ScreenEntrance>
		</>
	);
};

/** Everything before the player has a world. */
export function OnboardingStack() {
	const [firstRoute] = useState<keyof OnboardingRoutes>(() =>
		useMainStore.getState().onboardingState?.step
			? "PickStarter"
			: "NewGameOrLogin",
	);
	useEffect(() => {
		loadAhead([fetchHome]);
	}, []);
	return (
		<Stack.Navigator
			initialRouteName={firstRoute}
			screenOptions={{ animation: "fade", headerShown: false }}
			screenLayout={layout}
		>
			<Stack.Screen name="NewGameOrLogin" component={NewGameOrLoginScreen} />
			<Stack.Screen name="PickStarter" component={PickStarterScreen} />
			<Stack.Screen
				name="LoadBackup"
				options={{ animation: "none", presentation: "transparentModal" }}
			>
				{() => (
					<Suspense>
						<RouteScreen feature="account" name="AppleLogin" />
					</Suspense>
				)}
			</Stack.Screen>
			<Stack.Screen name="DevSandbox">
				{() => (
					<Suspense>
						<RouteScreen feature="settings" name="DevSandbox" />
					</Suspense>
				)}
			</Stack.Screen>
		</Stack.Navigator>
	);
}
