import { loadFeature } from "./features";
import { plovanRoutes, unopenedRoutes } from "./routes";

/** For browser tests: fetches the code of one route, or of all, and names them. */
export async function loadRoutes(only?: string): Promise<string[]> {
	const routes = [...plovanRoutes, ...unopenedRoutes].filter(
		({ name }) => only === undefined || name === only,
	);
	await Promise.all(routes.map(({ feature }) => loadFeature(feature)));
	return routes.map(({ name }) => name);
}
