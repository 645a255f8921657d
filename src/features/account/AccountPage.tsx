/*
 * Lays out a screen under the dark theme, whatever theme surrounds it. The title stays put while
 * the children scroll below it, in a column at most 448 wide.
 */
import type { ReactNode } from "react";
import { ScrollView, StatusBar } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { Page } from "#/ui/layout/Card";
import { Chip } from "#/ui/text/tags";
import { darkTheme, ThemeProvider } from "#/ui/theme";

/** A dark page of one column, with a back arrow and its title in a chip. */
export function AccountPage(props: { title: string; children: ReactNode }) {
	const insets = useSafeAreaInsets();
	// `||` rather than `??`, because an inset of 0 must also fall back to 20; the arrow then sits
	// at 16. The bottom inset needs no fallback, being added to a fixed padding.
	const top = insets.top || 20;
	return (
		<ThemeProvider theme={darkTheme}>
			<StatusBar barStyle="light-content" />
			<Page style={{ flex: 1, paddingTop: top }}>
				<LeftArrow overrideTop={top - 4} />
				<Chip role="heading" style={{ alignSelf: "center" }}>
					{props.title}
				</Chip>
				<ScrollView
					keyboardShouldPersistTaps="handled"
					contentContainerStyle={{
						width: "100%",
						maxWidth: 448,
						alignSelf: "center",
						gap: 16,
						padding: 24,
						paddingBottom: 24 + insets.bottom,
					}}
				>
					{props.children}
				</ScrollView>
			</Page>
		</ThemeProvider>
	);
}
