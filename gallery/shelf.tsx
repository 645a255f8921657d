import type { ReactNode } from "react";
import { View } from "react-native";
import { plovanI18n } from "#/i18n";
import { Page } from "#/ui/layout/Card";
import { MyText } from "#/ui/text/MyText";
import { useThemeContext } from "#/ui/theme";
import { tw } from "#/ui/tw";

/** A widget's place on a page: its name, what to know about it, and its states. */
export function Shelf(props: {
	name: string;
	note?: string;
	children?: ReactNode;
}) {
	return (
		<View
			role="region"
			aria-label={props.name}
			style={{ gap: 12, marginBottom: 12 }}
		>
			<View>
				<MyText fs={14}>{props.name}</MyText>
				{props.note && (
					<MyText fs={12} secondary>
						{props.note}
					</MyText>
				)}
			</View>
			{props.children}
		</View>
	);
}

/** States side by side, as many as fit. */
export function Row(props: { children?: ReactNode }) {
	return (
		<View
			style={[
				tw("flex-row items-center"),
				{ columnGap: 16, flexWrap: "wrap", rowGap: 12 },
			]}
		>
			{props.children}
		</View>
	);
}

/** A little screen, for widgets that find their own place on one. */
export function Screen(props: {
	children?: ReactNode;
	height?: number;
	color?: string;
}) {
	const { chipBorder } = useThemeContext();
	return (
		<Page
			style={[
				tw("rounded-2xl overflow-hidden border"),
				{ borderColor: chipBorder, height: props.height ?? 220 },
				props.color ? { backgroundColor: props.color } : undefined,
			]}
		>
			{props.children}
		</Page>
	);
}

/** Sample texts: German words are long, Japanese has no spaces. */
export function say(english: string, german: string, japanese: string): string {
	if (plovanI18n.language === "de") return german;
	return plovanI18n.language === "ja" ? japanese : english;
}
