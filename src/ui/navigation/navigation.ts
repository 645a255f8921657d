import {
	createNavigationContainerRef,
	useNavigation as useAnyNavigation,
	useIsFocused,
	useRoute,
} from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import { guardNavigation } from "./guardNavigation";

/** An activity's or a kit's results, on their way to today's journal entry. */
export type WellnessUpdateData = Record<string, unknown>;

/**
 * Screens know each other only by route names and parameters. Each feature adds
 * its own to this interface, in its `routeParams.ts`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface DeclaredRoutes {}

/** The parameters of every route; `undefined` where a screen takes none. */
export type RouteParams = Pick<DeclaredRoutes, keyof DeclaredRoutes>;

export type RouteName = keyof RouteParams;

/** The screen that follows a discovery. */
export type NextRoute = {
	[Name in RouteName]: { route: Name; params: RouteParams[Name] };
}[RouteName];

export type PlovanNavigation = NativeStackNavigationProp<RouteParams>;

/**
 * Does nothing while this screen isn't focused, so a double tap navigates once.
 * A press can make several calls, but the same one only once: two steps back are `pop(2)`.
 * `whileCovered` is for the rare timer that must navigate from under another
 * screen; its `goBack` and `replace` then act on the screen on top.
 */
export function useNavigation({ whileCovered = false } = {}): PlovanNavigation {
	const navigation = useAnyNavigation<PlovanNavigation>();
	return whileCovered ? navigation : guardNavigation(navigation);
}

/** The parameters that the screen of this route was opened with. */
export function useRouteParams<Name extends RouteName>(
	_name: Name,
): RouteParams[Name] {
	return useRoute().params as RouteParams[Name];
}

/** The app's one navigation tree, for code that stands outside every screen. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** Closes everything that lies on the first screen. */
export function resetNavigation(): void {
	if (!navigationRef.isReady()) return;
	const state = navigationRef.getRootState();
	if (state && state.routes.length > 1) {
		const routes = state.routes.slice(0, 1);
		navigationRef.resetRoot({ ...state, index: 0, routes });
	}
}

/**
 * Whether another screen lies over this one, also a see-through one. What moves
 * by itself or ticks rests meanwhile.
 */
export function useCovered(): boolean {
	return !useIsFocused();
}
