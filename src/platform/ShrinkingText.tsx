import { Text, type TextProps } from "react-native";

/** Scripts in which a line may end after any letter. */
const WITHOUT_BLANKS = /[\u3040-\u9fff]/;

/** A text whose letters shrink until it fits its `numberOfLines` with every word whole. */
export function ShrinkingText({ numberOfLines, ...rest }: TextProps) {
	const { children } = rest;
	// A phone would rather break a long word than shrink it, as long as it has a line to spare.
	const lines =
		typeof children === "string" && !WITHOUT_BLANKS.test(children)
			? Math.min(children.split(/[ \n-]/).length, numberOfLines || Infinity)
			: numberOfLines;
	return <Text {...rest} adjustsFontSizeToFit numberOfLines={lines} />;
}
