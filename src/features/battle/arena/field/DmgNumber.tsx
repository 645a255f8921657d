import { StyleSheet, View } from "react-native";
import Animated, {
	Easing,
	interpolate,
	useAnimatedStyle,
} from "react-native-reanimated";
import { OutlinedText } from "#/components/move/OutlinedText";
import { usePlayOnce } from "#/components/move/usePlayOnce";

export const DEFAULT_DMG_ANIMATION_DURATION = 1000;

/** A number that pops up over its parent, and falls away in an arc. */
export function DmgNumber(props: {
	dmg: number;
	duration?: number;
	delay?: number;
	left?: number;
	fillColor?: string;
	borderColor?: string;
	/** The signs before a loss, and before a negative one. */
	posOp?: string;
	negOp?: string;
	after?: string;
	isCrit?: boolean;
	zIndex?: number;
	onFinish?: () => void;
}) {
	const {
		dmg,
		posOp = "-",
		negOp = "+",
		after = "",
		left = 0,
		zIndex = 40,
	} = props;
	const progress = usePlayOnce({
		duration: props.duration ?? DEFAULT_DMG_ANIMATION_DURATION,
		delay: props.delay,
		easing: Easing.inOut(Easing.quad),
		onFinish: props.onFinish,
	});
	const falling = useAnimatedStyle(() => {
		const p = progress.value;
		const x = -50 * p;
		return {
			opacity: interpolate(p, [0, 0.8, 1], [1, 1, 0]),
			transform: [
				{ translateY: 0.1 * (-x - 10) ** 2 - 10 },
				{ translateX: x },
				{ scale: interpolate(p, [0, 0.025, 0.05, 1], [0, 0.5, 2, 0.3]) },
			],
		};
	});
	return (
		<View pointerEvents="none" style={[styles.area, { left, zIndex }]}>
			<Animated.View style={falling}>
				<OutlinedText
					text={`${dmg >= 0 ? posOp : negOp}${Math.abs(dmg)}${after}`}
					fontSize={props.isCrit ? 96 : 48}
					strokeWidth={2}
					fillColor={props.fillColor}
					strokeColor={props.borderColor ?? "#FFFFFF"}
				/>
			</Animated.View>
		</View>
	);
}

const styles = StyleSheet.create({
	area: {
		alignItems: "center",
		height: "100%",
		justifyContent: "center",
		position: "absolute",
		top: 0,
		width: "100%",
	},
});
