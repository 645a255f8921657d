import { CommonActions } from "@react-navigation/native";
import type { NextRoute, PlovanNavigation } from "#/ui/navigation/navigation";

/** Closes all that lies on the main stack's first screen, which stays as it is, and opens a route there. */
export function openOverWorld(
	stack: PlovanNavigation,
	{ route, params }: NextRoute,
): void {
	const world = stack
		.getState()
		.routes.slice(0, 1)
		.map(({ key, name, params }) => ({ key, name, params }));
	stack.dispatch(
		CommonActions.reset({
			index: 1,
			routes: [...world, { name: route, params }],
		}),
	);
}
