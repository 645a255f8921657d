import type { ViewProps } from "react-native";
import { useThemeContext } from "../theme";
import { tw } from "../tw";
import { Surface } from "./Surface";

type CardProps = ViewProps & {
	/** Without a shadow. */
	flat?: boolean;
	noPadding?: boolean;
};

export function Card({ flat, noPadding, style, ...rest }: CardProps) {
	const { cardBg } = useThemeContext();
	return (
		<Surface
			{...rest}
			style={[
				tw(`rounded-2xl ${noPadding ? "" : "p-4"} ${flat ? "" : "shadow-md"}`),
				// On phones a child with a negative `zIndex` would else lie behind the card.
				{ backgroundColor: cardBg, zIndex: 0 },
				style,
			]}
		/>
	);
}

/** Callers give it its size, mostly a flex weight of 1. */
export function Page({ style, ...rest }: ViewProps) {
	const { pageBg } = useThemeContext();
	return (
		<Surface
			{...rest}
			style={[{ backgroundColor: pageBg, zIndex: 0 }, style]}
		/>
	);
}
