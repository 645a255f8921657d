/*
 * Looks up an animation's sheet, timing and place, and hands them to `SpritesheetAnimation` with a
 * box sized for its kind.
 */
import type { SkillAnimationId } from "#/game/battle/animationIds";
import { skillAnimInfoMap } from "#/game/battle/animations";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { SpritesheetAnimation } from "./SpritesheetAnimation";

const BOX = 200;

/** Plays a move's animation once over its parent, outside a battle. */
export function MoveAnimation(props: {
	animId: SkillAnimationId;
	/**
	 * Replaces the animation's own scale; the two aren't multiplied.
	 */
	overwriteScale?: number;
}) {
	const { width } = useViewDimensions();
	const info = skillAnimInfoMap[props.animId];
	// A ranged box is three times as wide as high and must fit the view: a width of 390 gives 390
	// by 130, and from 600 on it stays 600 by 200.
	const height = info.isRanged ? Math.min(BOX, width / 3) : BOX;
	return (
		<SpritesheetAnimation
			source={info.source}
			numFrames={info.numFrames}
			duration={info.duration}
			boxWidth={info.isRanged ? 3 * height : height}
			boxHeight={height}
			top={info.isRanged ? "30%" : 0}
			left={info.left}
			scale={props.overwriteScale ?? info.scale}
		/>
	);
}
