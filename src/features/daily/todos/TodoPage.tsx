/*
 * Gives the to-do screens their common frame: a cloud backdrop, an optional back arrow and a round
 * button for the corner. The content is kept below the top inset, while the backdrop lies outside
 * that margin and so reaches behind the status bar.
 */
import type { ReactNode } from "react";
import { StatusBar, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CloudBackdrop } from "#/components/journal/CloudBackdrop";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon, type IconName } from "#/ui/icons/Icon";
import { tw } from "#/ui/tw";

/** The sky of the to-do screens, with the way back. */
export function TodoPage(props: { noArrow?: boolean; children: ReactNode }) {
	const { top } = useSafeAreaInsets();
	return (
		<View style={{ backgroundColor: "#fff", flex: 1 }}>
			<StatusBar barStyle="dark-content" />
			<CloudBackdrop />
			{!props.noArrow && <LeftArrow lightMode />}
			<View style={{ flex: 1, marginTop: top }}>{props.children}</View>
		</View>
	);
}

/** The round button at a page's lower right. */
export function CornerButton(props: {
	icon: IconName;
	label: string;
	onPress: () => void;
}) {
	// The button is placed absolutely, so it floats over its siblings and takes no room from them.
	// The inset keeps it clear of the system's bar at the bottom.
	const { bottom } = useSafeAreaInsets();
	return (
		<Touchable
			label={props.label}
			onPress={props.onPress}
			style={[
				tw("absolute items-center justify-center rounded-full shadow-md"),
				{
					backgroundColor: "#fff",
					bottom: bottom + 24,
					height: 60,
					right: 24,
					width: 60,
				},
			]}
		>
			<Icon name={props.icon} size={32} />
		</Touchable>
	);
}
