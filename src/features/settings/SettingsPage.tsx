import type { ReactNode } from "react";
import { ScrollView, StatusBar, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { Icon, type IconName } from "#/ui/icons/Icon";
import { Page } from "#/ui/layout/Card";
import { MyLabel } from "#/ui/text/MyText";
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

export function SectionLabel({ children }: { children: string }) {
	return (
		<MyLabel
			role="heading"
			fs={12}
			style={{ marginBottom: 8, marginHorizontal: 16, marginTop: 16 }}
		>
			{children}
		</MyLabel>
	);
}

export function RowIcon({ name }: { name: IconName }) {
	return <Icon name={name} color="#fff" style={{ opacity: 0.3 }} />;
}
