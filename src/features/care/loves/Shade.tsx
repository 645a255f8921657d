import { View, type ViewProps } from "react-native";
import { SHADE } from "#/art/draw";
import { tw } from "#/ui/tw";

/** Lies under white letters: a pet's waves can be as light as a lemon. */
export function Shade({ style, ...rest }: ViewProps) {
	return (
		<View
			{...rest}
			style={[
				tw("self-center rounded-3xl px-3 py-1"),
				{ backgroundColor: SHADE },
				style,
			]}
		/>
	);
}
