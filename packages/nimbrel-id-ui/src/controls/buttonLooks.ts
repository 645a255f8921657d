/*
 * Builds the looks that the buttons share from color tokens, along with their common press props.
 */
import type { ViewStyle } from "react-native";
import { BORDER_WIDTH, type ColorToken, colors } from "../tokens";

interface Look {
	frame: ViewStyle;
	/**
	 * Stays a token's name, as text and icons take names; a spinner has to look it up in `colors`.
	 */
	content: ColorToken;
}

const look = (
	background: ColorToken,
	border: ColorToken,
	content: ColorToken,
): Look => ({
	frame: {
		backgroundColor: colors[background],
		borderColor: colors[border],
		borderWidth: BORDER_WIDTH,
	},
	content,
});

export const buttonLooks = {
	primary: look("ink", "ink", "surface"),
	secondary: look("surface", "lineStrong", "ink"),
	destructive: look("danger", "danger", "surface"),
	quiet: look("surface", "line", "ink"),
};

export const DISABLED_OPACITY = 0.4;

export interface PressProps {
	onPress(): void;
	disabled?: boolean;
	/** Shows a spinner and ignores presses, without dimming. */
	loading?: boolean;
}
