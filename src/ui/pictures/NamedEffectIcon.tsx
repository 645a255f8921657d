/*
 * Shows an effect's own drawing if there is one, otherwise the picture of a move that stands in
 * for it, and nothing if it has neither.
 */
import { Image } from "react-native";
import type { SvgProps } from "react-native-svg";
import { effectDrawing } from "#/art/things/effects";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SkillId } from "#/data/skillIds";
import { Canvas } from "./Canvas";
import { getSkillPicture } from "./moveImages";

/** The moves whose pictures stand in for effects without a drawing. */
const movesOfEffects: Partial<Record<number, SkillId>> = {
	[NamedEffectId.scorchingStrike]: SkillId.ScorchingStrike,
	[NamedEffectId.darkBlast]: SkillId.DarkBlast,
};

export function NamedEffectIcon({
	battleEffectId,
	...rest
}: SvgProps & { battleEffectId: number }) {
	const drawing = effectDrawing(battleEffectId);
	if (drawing) return <Canvas drawing={drawing} {...rest} />;
	const move = movesOfEffects[battleEffectId];
	// Compared with undefined, since a plain truth test would also reject a move whose id is 0.
	if (move === undefined) return null;
	// The svg props in `rest` aren't passed on here, so this picture stays 26 by 26.
	return (
		<Image
			source={getSkillPicture(move)}
			style={{ borderRadius: 12, height: 26, width: 26 }}
		/>
	);
}
