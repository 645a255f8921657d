import { Image, StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle } from "react-native-reanimated";
import { packagedSheets } from "./packagedSheets";
import { cellAt } from "./sheetCells";
import { usePlayOnce } from "./usePlayOnce";

type SpritesheetAnimationProps = {
	/** The name of a packaged sheet, or the address of a strip of cells. */
	source: string | { uri: string };
	numFrames: number;
	duration: number;
	boxWidth: number;
	boxHeight: number;
	top?: number | `${number}%`;
	left?: number;
	scale?: number;
	scaleX?: number;
	scaleY?: number;
	flip?: boolean;
	/** The box stands at the left edge of its parent. */
	noCenter?: boolean;
	onFinish?: () => void;
};

/**
 * Plays a sheet once, by moving one picture behind a window. The time runs
 * whether or not the picture has come: a battle never waits for a file.
 */
export function SpritesheetAnimation(props: SpritesheetAnimationProps) {
	const { source, numFrames, boxWidth, boxHeight, scale, scaleX, scaleY } =
		props;
	const progress = usePlayOnce({ ...props, easing: Easing.linear });
	const sheet =
		typeof source === "string"
			? packagedSheets[source]
			: { picture: source, columns: numFrames + 1 };
	const columns = sheet?.columns ?? 1;
	const size = {
		width: columns * boxWidth,
		height: Math.ceil((numFrames + 1) / columns) * boxHeight,
	};
	const stepping = useAnimatedStyle(() => {
		const { column, row } = cellAt(progress.value, numFrames, columns);
		return {
			transform: [
				{ translateX: -column * boxWidth },
				{ translateY: -row * boxHeight },
			],
		};
	});
	return (
		<View
			pointerEvents="none"
			aria-hidden
			style={[
				styles.frame,
				{
					top: props.top ?? 0,
					left: props.left ?? 0,
					alignItems: props.noCenter ? "flex-start" : "center",
				},
				props.flip && styles.flipped,
			]}
		>
			<View
				style={{
					width: boxWidth,
					height: boxHeight,
					overflow: "hidden",
					transform: [
						{ scale: scale ?? 1 },
						{ scaleY: scaleY ?? 1 },
						{ scaleX: scaleX ?? 1 },
					],
				}}
			>
				{sheet && (
					<Animated.View style={[styles.sheet, size, stepping]}>
						<Image
							source={sheet.picture}
							style={size}
							resizeMode="stretch"
							// Android would halve a picture of more than 2,048 pixels, and fade it in.
							resizeMethod="none"
							fadeDuration={0}
						/>
					</Animated.View>
				)}
			</View>
		</View>
	);
}

const styles = StyleSheet.create({
	frame: {
		height: "100%",
		justifyContent: "center",
		position: "absolute",
		width: "100%",
	},
	flipped: { transform: [{ scaleX: -1 }] },
	sheet: { left: 0, position: "absolute", top: 0 },
});
