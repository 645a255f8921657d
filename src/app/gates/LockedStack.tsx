import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { Suspense } from "react";
import { plovanText } from "#/i18n";
import { __sandbox__ } from "#/platform/build";
import { useSyncStore } from "#/state/sync";
import { useNavigation } from "#/ui/navigation/navigation";
import { SystemScreen } from "../errors/SystemScreen";
import { screenErrorLayout } from "../errors/screenErrorLayout";
import { RouteScreen } from "../RouteScreen";
import { confirmStartNewPlovan } from "./startNewPlovan";

const Stack = createNativeStackNavigator<{
	LockedPlovan: undefined;
	AppleLogin: undefined;
}>();

export function LockedPlovanScreen() {
	const navigation = useNavigation();
	return (
		<SystemScreen
			title={plovanText(
				"ui:your_plovan_is_on_another_786570c7bd",
				"Your plovan is on another device",
			)}
			body={plovanText(
				"ui:you_opened_it_on_another_d574d6d9fd",
				"You opened it on another device. Sign in here to add this device back. Nothing was lost.",
			)}
			actions={[
				{
					label: plovanText("ui:sign_in_here_59262b8e9f", "Sign in here"),
					onPress: () => navigation.navigate("AppleLogin"),
				},
				{
					label: plovanText(
						"ui:start_new_plovan_27d5face86",
						"Start new plovan",
					),
					onPress: confirmStartNewPlovan,
				},
				__sandbox__ && {
					label: plovanText("ui:dev_unlock_2372c3d066", "Dev: unlock"),
					onPress: () => useSyncStore.getState().wipe(),
				},
			]}
		/>
	);
}

/** All that this install shows while its world is played on other devices. */
export function LockedStack() {
	return (
		<Stack.Navigator
			screenOptions={{ headerShown: false }}
			screenLayout={screenErrorLayout}
		>
			<Stack.Screen name="LockedPlovan" component={LockedPlovanScreen} />
			<Stack.Screen
				name="AppleLogin"
				options={{ animation: "none", presentation: "transparentModal" }}
			>
				{() => (
					<Suspense>
						<RouteScreen feature="account" name="AppleLogin" />
					</Suspense>
				)}
			</Stack.Screen>
		</Stack.Navigator>
	);
}
