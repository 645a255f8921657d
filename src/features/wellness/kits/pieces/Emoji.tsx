import { Text } from "react-native";

/** Without it, a typeface that has the sign as a letter draws it in black. */
const IN_COLOUR = "\uFE0F";

/** An emoji as a picture: of one size, and not read aloud. */
export function Emoji({ size, children }: { size: number; children?: string }) {
	return (
		<Text
			aria-hidden
			allowFontScaling={false}
			style={{
				color: "#000",
				fontSize: size,
				lineHeight: size * 1.3,
				textAlign: "center",
			}}
		>
			{children?.replace(/\uFE0F?$/, IN_COLOUR)}
		</Text>
	);
}
