import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { type ReactElement, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { usePlovanLanguage } from "#/i18n";
import { dawn } from "#/onboarding/dawn";
import { NewGameOrLoginScreen } from "#/onboarding/NewGameOrLoginScreen";
import {
	type OnboardingRoutes,
	useOnboardingNavigation,
} from "#/onboarding/navigation";
import { PickStarterScreen } from "#/onboarding/PickStarterScreen";
import { loadAhead } from "#/platform/loadAhead";
import { ScreenEntrance } from "#/platform/screens";
import { screenErrorLayout } from "#/recovery/screenErrorLayout";
import { useMainStore } from "#/state/main";
import { Place } from "#/ui/places/StarterBackground";
import { fetchHome } from "./HomeScreen";
import { NotBuiltYet } from "./NotBuiltYet";

const Stack = createNativeStackNavigator<OnboardingRoutes>();

function MissingScreen({ name }: { name: string }) {
	const navigation = useOnboardingNavigation();
	return <NotBuiltYet name={name} goBack={navigation.goBack} />;
}

const layout = (
	props: Parameters<typeof screenErrorLayout>[0],
): ReactElement => (
	<>
		{/* The morning of the title stays while the next screen comes in. */}
		{props.route.name !== "LoadBackup" && (
			<View style={StyleSheet.absoluteFill}>
				<Place place={dawn} />
			</View>
		)}
		<ScreenEntrance animation="fade">{screenErrorLayout(props)}</ScreenEntrance>
	</>
);

/** Everything before the player has a world. */
export function OnboardingStack() {
	usePlovanLanguage();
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
				{() => <MissingScreen name="LoadBackup" />}
			</Stack.Screen>
			<Stack.Screen name="DevSandbox">
				{() => <MissingScreen name="DevSandbox" />}
			</Stack.Screen>
		</Stack.Navigator>
	);
}
