import { memo } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { PERSON_BOX } from "#/art/people/ink";
import { type NpcLook, npcPicture } from "#/art/people/pictures";
import { Canvas } from "#/ui/pictures/Canvas";

interface NpcSpriteProps extends NpcLook {
	size: number;
	style?: StyleProp<ViewStyle>;
}

/** A character of the battles, standing still in a square box. */
export const NpcSprite = memo(({ size, style, ...look }: NpcSpriteProps) => (
	<Canvas
		drawing={npcPicture(look)}
		viewBox={PERSON_BOX}
		width={size}
		height={size}
		style={style}
	/>
));
