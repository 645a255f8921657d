import {
	createContext,
	createElement,
	type ReactNode,
	useContext,
} from "react";
import type { ColorValue } from "react-native";
import { laidOver } from "./contrast";

export const styleConfig = {
	colors: {
		primary: {
			50: "#F8F4F4",
			100: "#F6F1EF",
			200: "#F3ECEA",
			300: "#ECE6E4",
			400: "#E6DEDC",
			500: "#DFD8D7",
			600: "#8C8686",
			700: "#6D6B6B",
			800: "#525151",
			900: "#454444",
			950: "#3D3B3C",
			1000: "#2F2E2F",
			1100: "#1a191a",
		},
		secondary: {
			300: "#D7E9E1",
			400: "#BDD5CA",
			500: "#ADC7BB",
			650: "#95b7a7",
		},
		white: "#fff",
		error: "#D43F6B",
		mind: { default: "#80B3CC", secondary: "#598EA9" },
		body: { default: "#EF7B77", secondary: "#DE6461" },
		ego: { default: "#F3AD37", secondary: "#D89626" },
		spirit: { default: "#8D97E4", secondary: "#7781CB" },
		heart: { default: "#D53C60", secondary: "#C12A4F" },
		night: { default: "#3B3D3E", secondary: "#2A2C2D" },
		wood: "#42D8B4",
		zolt: "#4200FF",
		"zolt-secondary": "#D860DB",
		sm: "#22A989",
	},
	fontSize: {
		tiny: 10,
		xs: 12,
		sm: 14,
		base: 16,
		lg: 18,
		xl: 20,
		"2xl": 24,
		"3xl": 30,
		"4xl": 36,
		"5xl": 48,
		"6xl": 64,
		"7xl": 80,
	},
	spacing: { 0: 0, 1: 4, 2: 8, 3: 12, 4: 16, 5: 24, 6: 36 },
} as const;

const { colors } = styleConfig;

export const primaryColors = colors.primary;
export const secondaryColors = colors.secondary;
export const errorColor = colors.error;
export const egoColor = colors.ego.default;
export const egoSecondaryColor = colors.ego.secondary;
export const nightColor = colors.night.default;
export const nightSecondaryColor = colors.night.secondary;
export const bodyColor = colors.body.default;
export const heartColor = colors.heart.default;
export const heartSecondaryColor = colors.heart.secondary;
export const spiritColor = colors.spirit.default;
// The darker shade of mind: the lighter one is too pale for bars and borders.
export const mindColor = colors.mind.secondary;
export const woodColor = colors.wood;
export const zoltColor = colors.zolt;
export const zoltSecondaryColor = colors["zolt-secondary"];
export const smColor = colors.sm;
/** The green under white text, which is hard to read on `smColor`. */
export const smDarkColor = "#15826A";

export type Theme = {
	pageBg: string;
	cardBg: string;
	chipBg: string;
	chipBorder: string;
	/** A selected chip, and the border of a field in focus. */
	selected: string;
	buttonBg: string;
	/** The lower edge on which a button's face stands. */
	buttonShadowBg: string;
	textColor: string;
	secondaryTextColor: string;
	secondaryButtonBg: string;
	secondaryButtonShadowBg: string;
	secondaryButtonText: string;
};

export const lightTheme: Theme = {
	pageBg: primaryColors[50],
	cardBg: "#ffffff",
	chipBg: "#ffffff",
	chipBorder: primaryColors[200],
	selected: primaryColors[500],
	buttonBg: "#ffffff",
	buttonShadowBg: primaryColors[50],
	textColor: primaryColors[800],
	secondaryTextColor: primaryColors[700],
	secondaryButtonBg: primaryColors[900],
	secondaryButtonShadowBg: primaryColors[1000],
	secondaryButtonText: primaryColors[50],
};

export const darkTheme: Theme = {
	pageBg: primaryColors[1000],
	cardBg: primaryColors[950],
	chipBg: primaryColors[950],
	chipBorder: primaryColors[800],
	selected: primaryColors[700],
	buttonBg: primaryColors[900],
	buttonShadowBg: primaryColors[950],
	textColor: primaryColors[50],
	secondaryTextColor: primaryColors[100],
	secondaryButtonBg: "#ffffff",
	secondaryButtonShadowBg: primaryColors[50],
	secondaryButtonText: primaryColors[800],
};

export const skevTheme: Theme = {
	pageBg: "#24244C",
	cardBg: "#2B2B51",
	// Dark enough for small text of every kind to stand out on it.
	chipBg: "#3F3F6E",
	chipBorder: "#313158",
	selected: "#515181",
	buttonBg: "#515181",
	buttonShadowBg: "#3F3F6E",
	textColor: "#CACBE1",
	secondaryTextColor: "#9292D2",
	secondaryButtonBg: "#ffffff",
	secondaryButtonShadowBg: primaryColors[50],
	secondaryButtonText: primaryColors[800],
};

// Widgets outside every provider have no theme colours at all.
const ThemeContext = createContext({} as Theme);

const GroundContext = createContext<string | undefined>(undefined);

export function ThemeProvider(props: { theme: Theme; children?: ReactNode }) {
	const { theme, children } = props;
	const onPage = createElement(
		GroundContext,
		{ value: theme.pageBg },
		children,
	);
	return createElement(ThemeContext, { value: theme }, onPage);
}

export function useThemeContext(): Theme {
	return useContext(ThemeContext);
}

/**
 * Tells the texts below it what colour they stand on, for those that take their
 * tone from it. Pages, cards, chips and buttons do so by themselves.
 */
export function OnGround(props: { color?: ColorValue; children?: ReactNode }) {
	const outer = useGround();
	const { color } = props;
	const value =
		typeof color === "string" ? laidOver(outer ?? "#fff", color) : outer;
	return createElement(GroundContext, { value }, props.children);
}

/** The colour that texts stand on here; none outside every theme. */
export const useGround = () => useContext(GroundContext);
