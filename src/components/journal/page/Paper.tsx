import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { EntrySticker, WellnessDayEntry } from "#/state/wellness";
import { Card } from "#/ui/layout/Card";
import { Sticker } from "#/ui/stickers/Sticker";
import { SpecialTextProvider } from "#/ui/text/MyText";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { journalColorOf } from "../decorations/colors";
import { JournalFontProvider } from "../decorations/FontText";
import { TapeBars } from "../decorations/Tape";
import {
	keepOnPaper,
	STICKER_SIZE,
	StickerLayer,
	usePaperSize,
} from "./StickerLayer";

/** Every view keeps these, so that a page wraps its lines alike and its stickers cover the same spots. */
export const pageColumn = {
	alignSelf: "center",
	maxWidth: 600,
	paddingHorizontal: 12,
	width: "100%",
} as const;

/** The see-through mat that a paper lies on. A page is light, whatever screen shows it. */
export function PaperFrame(props: {
	style?: StyleProp<ViewStyle>;
	children: ReactNode;
}) {
	return (
		<ThemeProvider theme={lightTheme}>
			<SpecialTextProvider color="">
				<View style={[styles.frame, props.style]}>{props.children}</View>
			</SpecialTextProvider>
		</ThemeProvider>
	);
}

/** A day's sheet, in its colour, font and tape. It clips what lies outside it. */
export function Paper(props: {
	look: Pick<WellnessDayEntry, "fontId" | "bgColorId" | "tapeId">;
	flat?: boolean;
	/** They lie over the tape. */
	stickers?: ReactNode;
	children: ReactNode;
}) {
	const { fontId, bgColorId, tapeId } = props.look;
	const backgroundColor = journalColorOf(bgColorId)?.color ?? "#fff";
	return (
		<JournalFontProvider fontId={fontId}>
			<Card flat={props.flat} noPadding style={{ backgroundColor }}>
				<View testID="paper" style={styles.paper}>
					<View style={styles.writing}>{props.children}</View>
					{tapeId ? <TapeBars id={tapeId} /> : null}
					{props.stickers && <StickerLayer>{props.stickers}</StickerLayer>}
				</View>
			</Card>
		</JournalFontProvider>
	);
}

export function PlacedSticker(props: {
	sticker: EntrySticker;
	animateIn?: boolean;
}) {
	const { stickerId, x = 0, y = 0, scale = 1 } = props.sticker;
	const place = keepOnPaper(x, y, usePaperSize());
	return (
		<View
			testID="placed-sticker"
			pointerEvents="none"
			style={{
				position: "absolute",
				right: -place.x,
				top: place.y,
				transform: [{ scale }],
			}}
		>
			<Sticker
				id={Number(stickerId)}
				size={STICKER_SIZE}
				animateIn={props.animateIn}
			/>
		</View>
	);
}

const styles = StyleSheet.create({
	frame: {
		backgroundColor: "rgba(255, 255, 255, 0.5)",
		borderRadius: 24,
		padding: 8,
	},
	// Clipping on the card itself would cut its shadow off on phones.
	paper: { borderRadius: 16, minHeight: STICKER_SIZE, overflow: "hidden" },
	writing: { flexGrow: 1, paddingBottom: 20, paddingTop: 26 },
});
