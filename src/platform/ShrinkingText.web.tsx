import { useLayoutEffect, useRef } from "react";
import { StyleSheet, Text, type TextProps } from "react-native";

const STEP = 0.04;

function shrink(text: HTMLElement, fontSize: number, minimumScale: number) {
	// Tall letters reach over their line; a line too many reaches much further.
	const overflows = () =>
		text.scrollWidth > text.clientWidth ||
		text.scrollHeight > text.clientHeight + fontSize * 0.7;

	const { style } = text;
	style.fontSize = `${fontSize}px`;
	style.overflowWrap = "normal";
	// The widths are rounded: a hair too much must not bring the three dots.
	style.textOverflow = "clip";
	for (let scale = 1; overflows(); ) {
		if (scale <= minimumScale) {
			style.overflowWrap = style.textOverflow = "";
			return;
		}
		scale = Math.max(scale - STEP, minimumScale);
		style.fontSize = `${fontSize * scale}px`;
	}
}

/** A browser ignores `adjustsFontSizeToFit`, so the text measures itself. */
export function ShrinkingText({ style, onLayout, ...rest }: TextProps) {
	const ref = useRef<Text>(null);
	const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};
	const { children, numberOfLines, minimumFontScale = 0.5 } = rest;

	function fit() {
		const text = ref.current as unknown as HTMLElement | null;
		if (text) shrink(text, fontSize, minimumFontScale);
	}

	// biome-ignore lint/correctness/useExhaustiveDependencies: it measures what these draw
	useLayoutEffect(() => {
		fit();
		// The letters of other scripts are fetched when they are first shown.
		document.fonts?.addEventListener("loadingdone", fit);
		return () => document.fonts?.removeEventListener("loadingdone", fit);
	}, [children, fontSize, numberOfLines, minimumFontScale]);

	return (
		<Text
			{...rest}
			ref={ref}
			style={[{ maxWidth: "100%", minWidth: 0 }, style]}
			onLayout={(event) => {
				fit();
				onLayout?.(event);
			}}
		/>
	);
}
