import { plovanResources } from "./catalogs";
import { plovanLocales } from "./locales";

/** The English text of a text shown in any language, for analytics. */
export function getCanonicalPlovanCatalogText(
	namespace: "ui" | "data",
	shown: string,
): string | undefined {
	const english = plovanResources.en[namespace];
	// English comes first, so an English text stands for itself.
	for (const locale of plovanLocales) {
		const catalog = plovanResources[locale][namespace];
		for (const name in catalog) {
			if (catalog[name] === shown && english[name]) return english[name];
		}
	}
	return undefined;
}
