import { loadFeature } from "./features";
import { plovanRoutes, unopenedRoutes } from "./routes";

/** For browser tests: fetches the code of one route, or of all, and names those that have a screen. */
export async function builtRoutes(only?: string): Promise<string[]> {
	const names = await Promise.all(
		[...plovanRoutes, ...unopenedRoutes]
			.filter(({ name }) => only === undefined || name === only)
			.map(async ({ name, feature }) =>
				(await loadFeature(feature))[`${name}Screen`] ? name : [],
			),
	);
	return names.flat();
}
