import { useNavigation } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import type { OnboardingRoutes } from "./routeParams";

export const useOnboardingNavigation = () =>
	useNavigation<NativeStackNavigationProp<OnboardingRoutes>>();
