import type { ReactNode } from "react";
import {
	Pressable,
	type StyleProp,
	StyleSheet,
	View,
	type ViewStyle,
} from "react-native";
import { plovanText } from "#/i18n";
import { useNavigation } from "../navigation/navigation";
import { tw } from "../tw";

type OutsideProps = {
	children?: ReactNode;
	/** Takes the place of going back. */
	onPress?: () => void;
};

function useOutsidePress({ onPress }: OutsideProps) {
	const nav = useNavigation();
	return onPress ?? (() => nav.goBack());
}

/** Dims what lies behind and centres what it holds. Any press that no child takes closes. */
export function Backdrop(
	props: OutsideProps & { style?: StyleProp<ViewStyle> },
) {
	return (
		<Pressable
			// Screen readers and keyboards find the buttons inside, not the backdrop.
			accessible={false}
			tabIndex={-1}
			onPress={useOutsidePress(props)}
			style={[
				StyleSheet.absoluteFill,
				tw("items-center justify-center px-4"),
				{ backgroundColor: "rgba(0, 0, 0,.2)", cursor: "auto" },
				props.style,
			]}
		>
			{props.children}
		</Pressable>
	);
}

/** Fills its parent. A press beside its children closes. */
export function TapOutsideGoBack(props: OutsideProps) {
	const press = useOutsidePress(props);
	return (
		<View style={StyleSheet.absoluteFill}>
			<Pressable
				role="button"
				aria-label={plovanText("ui:go_back_6aadac2f2b", "Go back")}
				onPress={press}
				// VoiceOver else touches the middle, where the children lie.
				onAccessibilityTap={press}
				style={[StyleSheet.absoluteFill, { cursor: "auto", zIndex: 0 }]}
			/>
			{props.children}
		</View>
	);
}
