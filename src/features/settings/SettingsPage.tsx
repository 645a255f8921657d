import type { ReactNode } from "react";
import { ScrollView, StatusBar, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { Page } from "#/ui/layout/Card";
import { Chip } from "#/ui/text/tags";
import { darkTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";

/** The frame of the settings' lists: an arrow, a title and the rows. */
export function SettingsPage(props: {
	title: string;
	children: ReactNode;
	/** Lies over the page. */
	overlay?: ReactNode;
}) {
	const { top, bottom } = useSafeAreaInsets();
	return (
		<ThemeProvider theme={darkTheme}>
			<Page style={{ flex: 1 }}>
				<StatusBar barStyle="light-content" />
				<LeftArrow />
				<View
					style={[
						tw("items-center"),
						{ marginBottom: 8, marginHorizontal: 48, marginTop: top + 4 },
					]}
				>
					<Chip role="heading">{props.title}</Chip>
				</View>
				<ScrollView
					showsVerticalScrollIndicator={false}
					contentContainerStyle={{ paddingBottom: bottom + 16 }}
				>
					{props.children}
				</ScrollView>
				{props.overlay}
			</Page>
		</ThemeProvider>
	);
}
