import type { ReactNode } from "react";
import { StatusBar, type StyleProp, type ViewStyle } from "react-native";
import type { BgId } from "#/data/ids";
import { StarterBackground } from "#/ui/backgrounds/StarterBackground";
import { Page } from "#/ui/layout/Card";
import { skevTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";

/** Under the darkening overlays. */
export const LANDSCAPE_LAYER = -100;

/** Behind white words, which are lost in a pale landscape. */
export const LANDSCAPE_SHADE = "rgba(36, 36, 76, 0.6)";

/** A screen in the colours of the Skev, over a landscape if it has one. */
export function SkevPage(props: {
	bgId?: BgId;
	style?: StyleProp<ViewStyle>;
	children: ReactNode;
}) {
	return (
		<ThemeProvider theme={skevTheme}>
			<Page style={[tw("flex-1 overflow-hidden"), props.style]}>
				<StatusBar barStyle="light-content" />
				{props.bgId && (
					<StarterBackground
						bgId={props.bgId}
						noExitAnim
						zIndex={LANDSCAPE_LAYER}
					/>
				)}
				{props.children}
			</Page>
		</ThemeProvider>
	);
}
