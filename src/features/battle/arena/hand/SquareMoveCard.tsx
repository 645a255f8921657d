/*
 * Draws one move as a square thumbnail, its side taken from the view width, with a glow and slide
 * animations unless the caller turns either off. It takes no touches itself, as pointerEvents is
 * none, so whatever surrounds it must handle presses.
 */
import { memo } from "react";
import Animated, {
	LinearTransition,
	SlideInDown,
	SlideOutDown,
} from "react-native-reanimated";
import { CardGlowEffect } from "#/components/move/CardGlowEffect";
import { MoveThumbnail } from "#/components/move/MoveThumbnail";
import type { BattleMove } from "#/game/battle/engine/records";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { cardSideOf } from "./cardGeometry";

/**
 * Built once at module level, so renders share the same animation objects.
 */
const ownAnimations = {
	layout: LinearTransition.duration(500),
	entering: SlideInDown.duration(500),
	exiting: SlideOutDown,
};

export const SquareMoveCard = memo(function SquareMoveCard(props: {
	move: BattleMove;
	isSelected?: boolean;
	noAnimation?: boolean;
	noGlow?: boolean;
}) {
	const { move, isSelected } = props;
	const side = cardSideOf(useViewDimensions().width);
	// A selected picture shrinks by 10 points inside a box that keeps its full side, so its
	// neighbours don't shift: at a view width of 400 the side is 80 and the picture 70.
	const picture = isSelected ? side - 10 : side;
	return (
		<Animated.View
			{...(!props.noAnimation && ownAnimations)}
			pointerEvents="none"
			style={{
				alignItems: "center",
				height: side,
				justifyContent: "center",
				width: side,
			}}
		>
			{!props.noGlow && <CardGlowEffect isSelected={isSelected} />}
			<MoveThumbnail
				skillId={move.skillId}
				style={{
					borderRadius: 12,
					height: picture,
					opacity: isSelected ? 0.2 : 1,
					width: picture,
				}}
			/>
		</Animated.View>
	);
});
