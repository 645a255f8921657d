/*
 * Wraps its children in a `ScrollView` and hands the view's own background colour to `OnGround`,
 * so that they are told what they stand on.
 */
import type { Ref } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet } from "react-native";
import { OnGround } from "../theme";
import { useBottomListPadding } from "./menuButtonPoint";

/** A scroll view whose end comes out from under the round bottom button. */
export function MaybeScroll({
	bounces = false,
	contentContainerStyle,
	children,
	...rest
}: ScrollViewProps & { ref?: Ref<ScrollView> }) {
	// Placed before the caller's `contentContainerStyle`, so a `paddingBottom` given there
	// replaces this one and isn't added to it.
	const padding = useBottomListPadding();
	return (
		<ScrollView
			showsVerticalScrollIndicator={false}
			{...rest}
			bounces={bounces}
			overScrollMode={bounces ? "auto" : "never"}
			contentContainerStyle={[padding, contentContainerStyle]}
		>
			<OnGround color={StyleSheet.flatten(rest.style)?.backgroundColor}>
				{children}
			</OnGround>
		</ScrollView>
	);
}
