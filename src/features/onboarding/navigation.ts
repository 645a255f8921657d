import { useNavigation } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";

/** The screens before the player has a world. */
export type OnboardingRoutes = {
	NewGameOrLogin: undefined;
	PickStarter: undefined;
	LoadBackup: { loadBackup: true };
	DevSandbox: undefined;
};

export const useOnboardingNavigation = () =>
	useNavigation<NativeStackNavigationProp<OnboardingRoutes>>();
