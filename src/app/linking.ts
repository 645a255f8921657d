import type { LinkingOptions } from "@react-navigation/native";
import { webOrigin } from "#/platform/buildSettings";
import { opensByLinks } from "#/platform/links";
import type { RouteParams } from "#/ui/navigation/navigation";

export const productionLinkScreens = {};

/**
 * A link opens the app and never a screen: without the empty map its path would
 * be read as a route, and any web page could open a reward.
 */
export function plovanLinking(): LinkingOptions<RouteParams> {
	return {
		enabled: opensByLinks,
		prefixes: [webOrigin, "nimbrel://"],
		config: { screens: productionLinkScreens },
	};
}
