import { type ReactNode, useEffect } from "react";
import { Modal, Pressable, StyleSheet, View } from "react-native";
import { onBack } from "#/platform/back";
import { closeText } from "#/ui/buttons/roundButtons";
import { useLatest } from "#/ui/hooks/useLatest";
import { FadeIn } from "#/ui/motion/entrance";
import { lightTheme, ThemeProvider } from "#/ui/theme";

/** Dims the whole screen while it is mounted. The system's back closes it, as does a tap beside its children. */
export function Overlay(props: {
	onClose: () => void;
	/** Where its children lie. */
	at?: "center" | "flex-end";
	dim?: number;
	children: ReactNode;
}) {
	const { at = "center", dim = 0.5 } = props;
	const close = useLatest(props.onClose);
	useEffect(
		() =>
			onBack(() => {
				close();
				return true;
			}),
		[close],
	);
	return (
		<Modal
			transparent
			statusBarTranslucent
			navigationBarTranslucent
			onRequestClose={close}
		>
			<FadeIn duration={200} style={StyleSheet.absoluteFill}>
				<Pressable
					role="button"
					aria-label={closeText()}
					onPress={close}
					// VoiceOver else touches the middle, where the children may lie.
					onAccessibilityTap={close}
					style={{
						backgroundColor: "#000",
						opacity: dim,
						cursor: "auto",
						flex: 1,
						outlineWidth: 0,
					}}
				/>
			</FadeIn>
			<View pointerEvents="box-none" style={{ flex: 1, justifyContent: at }}>
				<ThemeProvider theme={lightTheme}>{props.children}</ThemeProvider>
			</View>
		</Modal>
	);
}
