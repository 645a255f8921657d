/*
 * Gives the tutorial scenes one backdrop and one way to go on. The hint is mere text, and the
 * press is taken by a layer that fills the page.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet } from "react-native";
import { BgId } from "#/data/ids";
import { plovanText } from "#/i18n";
import { FadeIn } from "#/ui/motion/entrance";
import { MyLabel } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { LANDSCAPE_SHADE, SkevPage } from "../SkevPage";

/**
 * A function, so the text is looked up at render and not once when the module loads.
 */
const tapAnywhere = () =>
	plovanText(
		"ui:tap_anywhere_to_continue_612838c2b3",
		"TAP ANYWHERE TO CONTINUE",
	);

export function TapHint() {
	return (
		<FadeIn
			delay={2500}
			style={[
				tw("rounded-full px-3 py-1"),
				{ backgroundColor: LANDSCAPE_SHADE, marginTop: 24 },
			]}
		>
			<MyLabel white fs={12}>
				{tapAnywhere()}
			</MyLabel>
		</FadeIn>
	);
}

/** A scene by the lake that goes on at a tap anywhere. */
export function TapScene(props: { onPress: () => void; children: ReactNode }) {
	// The press layer comes after the children and so lies over them. A button among the children
	// would be covered by it.
	return (
		<SkevPage
			bgId={BgId.LakeLucidSkyline}
			style={tw("items-center justify-center")}
		>
			{props.children}
			<Pressable
				role="button"
				aria-label={tapAnywhere()}
				onPress={props.onPress}
				style={StyleSheet.absoluteFill}
			/>
		</SkevPage>
	);
}
