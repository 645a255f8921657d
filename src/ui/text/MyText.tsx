import { createContext, type ReactNode, useContext } from "react";
import {
	StyleSheet,
	Text,
	type TextProps,
	useWindowDimensions,
} from "react-native";
import { usePlovanLanguage } from "#/i18n";
import { LiveText } from "#/platform/LiveText";
import { ShrinkingText } from "#/platform/ShrinkingText";
import { roomForTails } from "#/platform/textRoom";
import { quietTone, READABLE, READABLE_LARGE, readableTone } from "../contrast";
import { useGround, useThemeContext } from "../theme";
import { primaryFonts } from "./fonts";

const ForcedTextColor = createContext("");

/** Gives every text below it one colour; the empty text forces nothing. */
export function SpecialTextProvider(props: {
	color: string;
	children?: ReactNode;
}) {
	return (
		<ForcedTextColor value={props.color}>{props.children}</ForcedTextColor>
	);
}

export function useSpecialTextContext(): string {
	return useContext(ForcedTextColor);
}

/** The text and icon tint of screens drawn in a pet's own colours. */
export function useTextMultiply(_pet?: unknown): string {
	return "#0F0000";
}

// The system's text size counts in full up to here; beyond it, pills and
// buttons would no longer fit on a phone.
export const MAX_FONT_SCALE = 1.5;

/** The factor by which the system's text size enlarges texts. */
export const useTextScale = () =>
	Math.min(useWindowDimensions().fontScale, MAX_FONT_SCALE);

function useTextColor({ white, secondary, tone }: ColorProps): string {
	const forced = useSpecialTextContext();
	const theme = useThemeContext();
	const ground = useGround();
	if (forced && !tone) return forced;
	if (white) return "#fff";
	const color =
		tone ?? (secondary ? theme.secondaryTextColor : theme.textColor);
	return ground ? readableTone(ground, color) : color;
}

/** The quiet tone of a text's colour, be it the theme's or the caller's own. */
function useQuiet(ink: string, { quiet = 1, fs = 16, style }: MyTextProps) {
	const ground = useGround();
	if (quiet >= 1 || !ground) return undefined;
	const own = StyleSheet.flatten(style)?.color;
	const color = typeof own === "string" ? own : ink;
	const needed = fs < 24 ? READABLE : READABLE_LARGE;
	return { color: quietTone(ground, color, quiet, needed) };
}

interface ColorProps {
	white?: boolean;
	secondary?: boolean;
	/** A colour of its own: it is shown in the shade that can be read on its ground. */
	tone?: string;
}

type MyLabelProps = TextProps &
	ColorProps & {
		/** Font size; the line is half as high again. */
		fs?: number;
		/**
		 * How far it stands out from its ground, from 0 to 1. It takes a tone that can
		 * still be read, which an opacity doesn't.
		 */
		quiet?: number;
	};

export type MyTextProps = MyLabelProps & { shadow?: boolean };

const softShadow = {
	textShadowColor: "rgba(0, 0, 0, 0.2)",
	textShadowOffset: { width: -1, height: 1 },
	textShadowRadius: 10,
};

/** Lifts white letters off a face of a bright colour. */
export const darkEdge = {
	textShadowColor: "rgba(0, 0, 0, 0.4)",
	textShadowOffset: { width: 0, height: 1 },
	textShadowRadius: 2,
};

/** French and German set a blank beside these signs, at which no line may end. */
const glued = (text: string) =>
	text.replace(/ (?=[%!?:;…»])/g, "\u00a0").replaceAll("« ", "«\u00a0");

/** Spacing would tear the line from which Devanagari hangs. */
const unspaced = { letterSpacing: 0 };

const isLive = ({ role, "aria-live": live }: TextProps) =>
	role === "alert" || role === "status" || (!!live && live !== "off");

/** What a language or a screen reader asks of every text is done here. */
export function PlainText({ children, style, ...props }: TextProps) {
	const language = usePlovanLanguage();
	const needsGlue = language === "de" || language === "fr";
	const Plain = isLive(props) ? LiveText : Text;
	const Letters = props.adjustsFontSizeToFit ? ShrinkingText : Plain;
	return (
		<Letters
			lineBreakStrategyIOS="hangul-word"
			maxFontSizeMultiplier={MAX_FONT_SCALE}
			{...props}
			style={language === "hi" ? [style, unspaced, roomForTails(style)] : style}
		>
			{needsGlue && typeof children === "string" ? glued(children) : children}
		</Letters>
	);
}

export function MyText({
	fs,
	white,
	secondary,
	shadow,
	tone,
	quiet,
	style,
	...rest
}: MyTextProps) {
	const color = useTextColor({ white, secondary, tone });
	const quieter = useQuiet(color, { quiet, fs, style });
	return (
		<PlainText
			{...rest}
			style={[
				{
					color,
					fontFamily: primaryFonts.regular,
					fontSize: fs || 16,
					lineHeight: fs ? fs * 1.5 : 20,
				},
				shadow && softShadow,
				style,
				quieter,
			]}
		/>
	);
}

export function MyLabel({ fs, style, ...rest }: MyLabelProps) {
	return (
		<MyText
			quiet={rest.white || rest.secondary || rest.tone ? undefined : 0.85}
			{...rest}
			fs={fs || 10}
			style={[{ textTransform: "uppercase" }, style]}
		/>
	);
}

export function Header({
	secondary,
	tone,
	style,
	...rest
}: TextProps & Omit<ColorProps, "white">) {
	const color = useTextColor({ secondary, tone });
	return (
		<PlainText
			role="heading"
			{...rest}
			style={[
				{
					color,
					fontFamily: primaryFonts.regular,
					fontSize: 20,
					lineHeight: 26,
				},
				style,
			]}
		/>
	);
}
