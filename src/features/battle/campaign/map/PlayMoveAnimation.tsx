/*
 * Looks up how a move is drawn and scales its spritesheet to the width of the pet.
 */
import { StyleSheet, View } from "react-native";
import { SpritesheetAnimation } from "#/components/move/SpritesheetAnimation";
import type { SkillAnimationId } from "#/game/battle/animationIds";
import { skillAnimInfoMap } from "#/game/battle/animations";
import { sheetSourceOf } from "../../remoteSheets";

/** A move's animation, once, in front of a pet of that width that looks left. */
export function PlayMoveAnimation(props: {
	width: number;
	animId: SkillAnimationId;
	onFinish: () => void;
}) {
	const { width } = props;
	const info = skillAnimInfoMap[props.animId];
	// The frame's width and height serve only as a ratio: a frame 400 wide and 200 high on a pet
	// 100 wide gives a box 50 high. Without a frame height the box is as high as the pet is wide.
	// A ranged move gets three pet widths to fly through.
	const { isRanged, frameHeight, frameWidth = 400, left = 0 } = info;
	return (
		<View pointerEvents="none" style={styles.mirrored}>
			<SpritesheetAnimation
				source={sheetSourceOf(info)}
				numFrames={info.numFrames}
				duration={info.duration || 500}
				boxWidth={isRanged ? 3 * width : width}
				boxHeight={frameHeight ? (frameHeight * width) / frameWidth : width}
				top={info.top}
				left={50 + left}
				noCenter
				flip={!isRanged}
				scale={info.scale}
				scaleX={info.scaleX}
				scaleY={info.scaleY}
				onFinish={props.onFinish}
			/>
		</View>
	);
}

const styles = StyleSheet.create({
	// Sheets are drawn flying to the right.
	mirrored: { ...StyleSheet.absoluteFill, transform: [{ scaleX: -1 }] },
});
