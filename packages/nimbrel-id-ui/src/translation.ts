export {
	type IdentityCatalog,
	type IdentityKey,
	identityDefaults,
	identityResources,
} from "./texts";
export {
	createIdentityTranslator,
	type IdentityI18n,
	type IdentityTranslate,
	NimbrelIdI18nProvider,
	useIdentityTranslation,
} from "./translator";
