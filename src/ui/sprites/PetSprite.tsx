import { memo, useMemo, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { pathRecordLayers, spriteName } from "#/art/sprites/creatureLayers";
import { durationOf } from "#/art/sprites/durations";
import { hatOverhang } from "#/art/sprites/itemPositions";
import { transformToVividColors } from "#/art/sprites/recolour";
import type { ItemId } from "#/data/itemIds";
import { SpeciesId } from "#/data/species";
import { MovingDrawing, StillDrawing } from "./CreatureDrawing";

/** How a creature looks; any pet is one. */
export interface PetSpriteOptions {
	speciesId?: SpeciesId;
	stage?: number;
	/** The vivid, read only when `isVivid` is set. */
	variant?: number;
	isVivid?: boolean;
	headItemId?: ItemId | null | "";
	neckItemId?: ItemId | null | "";
}

/** What a tall hat needs above a sprite of this size; without a hat it is 0. */
export function hatRoom(
	{ speciesId = SpeciesId.Anxious, stage = 1, headItemId }: PetSpriteOptions,
	size: number,
): number {
	return headItemId ? size * hatOverhang(speciesId, stage) : 0;
}

interface PetSpriteProps {
	pet: PetSpriteOptions;
	/** The side of its square; without one it fills its parent. */
	size?: number;
	bounce?: boolean;
	/** Set where `bounce` changes while the sprite stays on screen. */
	willToggleBounce?: boolean;
	shadow?: boolean;
	/** Keeps its hat off what stands above it. */
	underText?: boolean;
	animationConfig?: { duration: number };
	style?: StyleProp<ViewStyle>;
}

/** Any creature of the game, with what it wears. */
export const PetSprite = memo(function SvgPetSprite({
	pet,
	size,
	bounce = false,
	willToggleBounce = false,
	shadow = false,
	underText = false,
	animationConfig,
	style,
}: PetSpriteProps) {
	const {
		speciesId = SpeciesId.Anxious,
		stage = 1,
		headItemId,
		neckItemId,
	} = pet;
	const name = spriteName(speciesId, stage);
	const art = pathRecordLayers[`${name}-frame0`];
	const vivid = pet.isVivid ? pet.variant : undefined;
	const layers = useMemo(
		() => art?.map((layer) => transformToVividColors(vivid, layer)),
		[art, vivid],
	);
	const [measured, setMeasured] = useState(0);
	if (!layers) return null;

	const side = size ?? ("100%" as const);
	const petSize = size ?? measured;
	const drawing = {
		...{ speciesId, stage, layers, side, petSize, shadow },
		...{ headItemId, neckItemId },
	};
	return (
		<View
			onLayout={
				size === undefined
					? ({ nativeEvent: { layout } }) =>
							setMeasured(Math.min(layout.width, layout.height))
					: undefined
			}
			style={[
				{
					position: "relative",
					alignItems: "center",
					justifyContent: "center",
				},
				{ width: side, height: side },
				underText && { marginTop: hatRoom(pet, petSize) },
				style,
			]}
		>
			{/* Another creature is another drawing, with a movement of its own. */}
			{bounce || willToggleBounce ? (
				<MovingDrawing
					key={name}
					{...drawing}
					bounce={bounce}
					duration={durationOf(speciesId, stage, animationConfig)}
				/>
			) : (
				<StillDrawing key={name} {...drawing} />
			)}
		</View>
	);
});
