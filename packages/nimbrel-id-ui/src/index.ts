// Metro bundles all that this file names. What runs when the app starts takes
// the small entries instead: `/translation`, `/host`, `/client`, `/providers` and `/couldNotLogin`.
export { DeleteAccountSheet } from "./account/DeleteAccountSheet";
export { NimbrelIdScreen } from "./account/NimbrelIdScreen";
export * from "./client";
export { BrandButton } from "./controls/BrandButton";
export { Button } from "./controls/Button";
export { GameLine } from "./controls/GameLine";
export { ListRow } from "./controls/ListRow";
export { NavBar } from "./controls/NavBar";
export { Picture } from "./controls/Picture";
export { PlayerIdHero } from "./controls/PlayerIdHero";
export { LegacyLoginButton } from "./controls/providerCircles";
export { RoundIconButton } from "./controls/RoundIconButton";
export { type FieldStatus, TextField } from "./controls/TextField";
export { nimbrelIdFonts, useNimbrelIdFonts } from "./fonts";
export { NimbrelIdHostProvider } from "./host";
export { couldNotLogin, type LoginErrorInfo } from "./logins/couldNotLogin";
export { formatIdentityEmail } from "./logins/loginRows";
export { NimbrelIdSignInSheet } from "./logins/NimbrelIdSignInSheet";
export type {
	SignInProvider,
	SignInWithProvider,
} from "./logins/providers";
export { Icon, type IconName } from "./marks/Icon";
export { IdMark } from "./marks/IdMark";
export { IdText } from "./marks/IdText";
export { NimbrelLogo } from "./marks/NimbrelLogo";
export {
	AppleLogo,
	DiscordLogo,
	GoogleLogo,
	TikTokLogo,
} from "./marks/providerLogos";
export { BottomSheet } from "./sheets/BottomSheet";
export type { ToastInfo } from "./sheets/Toast";
export { ToastLayer } from "./sheets/ToastLayer";
export { useSheet } from "./sheets/useSheet";
export {
	badgeRadius,
	CONTENT_MAX_WIDTH,
	colors,
	contentColumn,
	fontFamily,
	ROW_MIN_HEIGHT,
	radii,
	scrim,
	sizes,
	space,
	typography,
} from "./tokens";
export * from "./translation";
