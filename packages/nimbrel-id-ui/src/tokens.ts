import { Platform, type TextStyle, type ViewStyle } from "react-native";

export const colors = {
	page: "#F5F5FB",
	surface: "#FFFFFF",
	fill: "#EFEFF8",
	line: "#E4E4F0",
	lineStrong: "#C8C8DE",
	muted: "#6B6B93",
	text: "#393960",
	ink: "#16163A",
	star: "#7B6CF6",
	comet: "#2CC4F0",
	cometLight: "#7DE3FF",
	ok: "#0E9F77",
	danger: "#E0445E",
	warn: "#C98200",
};
export type ColorToken = keyof typeof colors;

export const fontFamily = {
	regular: "Outfit_400Regular",
	medium: "Outfit_500Medium",
	semiBold: "Outfit_600SemiBold",
	bold: "Outfit_700Bold",
} as const;

/** A phone falls back to its own typeface by itself; a browser would take one with serifs. */
export const face = (name: keyof typeof fontFamily) => ({
	fontFamily:
		Platform.OS === "web" ? `${fontFamily[name]}, System` : fontFamily[name],
});

export const typography = {
	sheetTitle: { ...face("bold"), fontSize: 26.5, lineHeight: 34 },
	field: { ...face("regular"), fontSize: 23.5, lineHeight: 30 },
	playerId: { ...face("bold"), fontSize: 22, lineHeight: 28 },
	title: { ...face("bold"), fontSize: 20.5, lineHeight: 26 },
	sheetBody: { ...face("regular"), fontSize: 19.5, lineHeight: 26 },
	body: { ...face("regular"), fontSize: 18.8, lineHeight: 24 },
	label: { ...face("medium"), fontSize: 19, lineHeight: 24 },
	caption: { ...face("regular"), fontSize: 18, lineHeight: 22 },
	overline: {
		...face("medium"),
		fontSize: 18,
		lineHeight: 22,
		letterSpacing: 0.5,
	},
} satisfies Record<string, TextStyle>;

export const radii = {
	smallButton: 12,
	button: 18,
	field: 24,
	list: 35,
	sheet: 42,
};
export const badgeRadius = (height: number) => 0.28 * height;
export const space = (steps: number) => 4 * steps;
export const sizes = {
	navButton: 54,
	actionButton: 78,
	picture: 135,
	pictureChoice: 72,
};
export const scrim = "rgba(10, 10, 20, 0.45)";

export const ROW_MIN_HEIGHT = 56;
export const CONTENT_MAX_WIDTH = 440;
export const BORDER_WIDTH = 1.5;

export const contentColumn = {
	width: "100%",
	maxWidth: CONTENT_MAX_WIDTH,
	alignSelf: "center",
} satisfies ViewStyle;

export const centered = {
	alignItems: "center",
	justifyContent: "center",
} satisfies ViewStyle;

/** A disc with its content in the middle. */
export const circle = (size: number): ViewStyle => ({
	...centered,
	width: size,
	height: size,
	borderRadius: size / 2,
});
