import { memo } from "react";
import { View } from "react-native";
import Svg from "react-native-svg";
import { plantLayers } from "#/art/plants/plantLayers";
import { transformToVividColors } from "#/art/sprites/recolour";
import { plantVividMap } from "#/data/plants";
import { StillLayers } from "./AnimateLayer";

interface PlantSpriteProps {
	plant: { plantId: number; stage: number; vivid?: number | null };
	/** The side of its square; without one it is as wide as its parent. */
	frameSize?: number;
}

export const PlantSprite = memo(function PlantSprite({
	plant: { plantId, stage, vivid },
	frameSize,
}: PlantSpriteProps) {
	const isVivid = typeof vivid === "number";
	const artId = (isVivid ? plantVividMap[plantId] : undefined) ?? plantId;
	const art = plantLayers[`${artId}-${stage}`];
	if (!art) return null;
	const side = frameSize ?? "100%";
	const drawing = (
		<Svg width={side} height={side} viewBox={art.viewBox}>
			<StillLayers
				key={`${artId}|${stage}`}
				layers={art.paths.map((layer) => transformToVividColors(vivid, layer))}
			/>
		</Svg>
	);
	if (frameSize !== undefined) return drawing;
	// Only the width is given: beside a height, phones would make the width follow that.
	return <View style={{ aspectRatio: 1, width: "100%" }}>{drawing}</View>;
});
