/*
 * Gives `StrokeText` a width estimated from the number of letters, and colours in their long form.
 */
import { primaryFonts } from "#/ui/text/fonts";
import { StrokeText } from "#/ui/text/StrokeText";

/**
 * "#abc" becomes "#aabbcc"; a missing colour becomes black, and other forms pass unchanged.
 */
const inSixDigits = (color?: string) =>
	(color || "#000000").replace(/^#(\w)(\w)(\w)$/, "#$1$1$2$2$3$3");

/** Chinese, Japanese and Korean letters are as wide as they are high. */
const FULL_WIDTH = /[\u2E80-\uD7FF\uFF00-\uFFEF]/;

export function OutlinedText(props: {
	text: string;
	fontSize?: number;
	strokeWidth?: number;
	strokeColor?: string;
	fillColor?: string;
}) {
	const { text, fontSize = 16, strokeWidth = 1 } = props;
	// One full-width letter makes the whole text count as full-width. "Ann" at size 16 with a
	// stroke of 1 gets 3 * 16 * 0.75 + 4 = 40.
	const letterWidth = FULL_WIDTH.test(text) ? 1 : 0.75;
	return (
		<StrokeText
			text={text}
			fontSize={fontSize}
			fontFamily={primaryFonts.regular}
			color={inSixDigits(props.fillColor)}
			strokeColor={inSixDigits(props.strokeColor)}
			strokeWidth={strokeWidth}
			width={Math.ceil(text.length * fontSize * letterWidth + strokeWidth * 4)}
		/>
	);
}
