import { Text } from "react-native";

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
			{children}
		</Text>
	);
}
