import { createContext, type ReactNode, useContext, useState } from "react";
import { StyleSheet, View } from "react-native";

export const STICKER_SIZE = 100;

interface Size {
	width: number;
	height: number;
}

/** Until the paper is laid out, any place may lie on it. */
const UNMEASURED: Size = { width: Infinity, height: Infinity };
const PaperSize = createContext(UNMEASURED);

export const usePaperSize = () => useContext(PaperSize);

/**
 * The nearest place at which a sticker's middle lies on the paper. Beyond the
 * edge, where a drag or a page grown shorter can leave it, no finger reaches it.
 */
export function keepOnPaper(x: number, y: number, paper: Size) {
	"worklet";
	const half = STICKER_SIZE / 2;
	return {
		x: Math.min(half, Math.max(half - paper.width, x)),
		y: Math.max(-half, Math.min(paper.height - half, y)),
	};
}

/** Covers a paper, and tells the stickers on it how large that is. */
export function StickerLayer({ children }: { children: ReactNode }) {
	const [size, setSize] = useState(UNMEASURED);
	return (
		<View
			pointerEvents="box-none"
			style={StyleSheet.absoluteFill}
			onLayout={({ nativeEvent: { layout } }) => {
				// A browser takes a covered screen's size away.
				if (layout.width > 0) setSize(layout);
			}}
		>
			<PaperSize value={size}>{children}</PaperSize>
		</View>
	);
}
