import { useId } from "react";
import type { SvgProps } from "react-native-svg";
import { eggInNest } from "#/art/things/egg";
import type { Rarity } from "#/data/elements";
import { Canvas } from "./Canvas";

/** An egg in its nest. Without a rarity it has no pattern yet. */
export function SvgCreateSkevEgg({
	eggFill,
	rarity,
	...rest
}: SvgProps & { eggFill: string; rarity?: Rarity | null }) {
	const glow = `glow${useId()}`;
	return <Canvas drawing={eggInNest(eggFill, rarity, glow)} {...rest} />;
}
