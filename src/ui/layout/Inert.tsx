import { View, type ViewProps } from "react-native";

/** While something lies over its children, neither Tab nor a screen reader reaches them. */
export function Inert({ when, ...rest }: ViewProps & { when: boolean }) {
	return (
		<View {...rest} {...{ inert: when }} aria-hidden={when || undefined} />
	);
}
