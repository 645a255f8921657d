/*
 * A plant's layers are looked up by its id and stage, recoloured by its vivid value and drawn in a
 * square. Without art for that pair nothing is drawn.
 */
import { memo } from "react";
import Svg from "react-native-svg";
import { plantVividMap } from "#/data/plants";
import { StillLayers } from "../sprites/AnimateLayer";
import { transformToVividColors } from "../sprites/recolour";
import { plantLayers } from "./plantLayers";

export interface PlantSpriteProps {
	plant: { plantId: number; stage: number; vivid?: number | null };
	/** The side of its square; without one it is as wide as its parent. */
	frameSize?: number;
}

export const PlantSprite = memo(function PlantSprite({
	plant: { plantId, stage, vivid },
	frameSize,
}: PlantSpriteProps) {
	// Zero is a vivid value too, so a plain truth test would lose it.
	const isVivid = typeof vivid === "number";
	// A vivid plant with no entry in the map keeps its ordinary art.
	const artId = (isVivid ? plantVividMap[plantId] : undefined) ?? plantId;
	const art = plantLayers[`${artId}-${stage}`];
	if (!art) return null;
	return (
		<Svg
			width={frameSize ?? "100%"}
			height={frameSize ?? "100%"}
			viewBox={art.viewBox}
			style={frameSize ? undefined : { aspectRatio: 1 }}
		>
			<StillLayers
				key={`${artId}|${stage}`}
				layers={art.paths.map((layer) => transformToVividColors(vivid, layer))}
			/>
		</Svg>
	);
});
