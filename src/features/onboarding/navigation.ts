/*
 * Gives the onboarding screens a navigation object that knows their routes and has passed through
 * `guardNavigation`.
 */
import { useNavigation } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import { guardNavigation } from "#/ui/navigation/guardNavigation";
import type { OnboardingRoutes } from "./routeParams";

export const useOnboardingNavigation = () =>
	guardNavigation(useNavigation<NativeStackNavigationProp<OnboardingRoutes>>());
