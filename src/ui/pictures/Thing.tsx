import type { SvgProps } from "react-native-svg";
import { things } from "#/art/things/things";
import { Canvas } from "./Canvas";

/** A thing that has no component of its own. */
export function Thing({
	name,
	...rest
}: SvgProps & { name: keyof typeof things }) {
	return <Canvas drawing={things[name]} {...rest} />;
}
