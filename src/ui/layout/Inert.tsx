import { View, type ViewProps } from "react-native";

/** While something lies over its children, neither Tab nor a screen reader reaches them. */
export function Inert({ when, ...rest }: ViewProps & { when: boolean }) {
	return (
		<View
			// Phones would else take its children out of a new view at every change.
			collapsable={false}
			{...rest}
			{...{ inert: when }}
			aria-hidden={when || undefined}
		/>
	);
}
