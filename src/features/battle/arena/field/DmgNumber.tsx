import { StyleSheet, View } from "react-native";
import Animated, {
	Easing,
	interpolate,
	useAnimatedStyle,
} from "react-native-reanimated";
import { OutlinedText } from "#/components/move/OutlinedText";
import { usePlayOnce } from "#/components/move/usePlayOnce";
import type { Room } from "#/components/move/WordAnimation";

export const DEFAULT_DMG_ANIMATION_DURATION = 1000;

/** As a share of the font size. */
const DIGIT_WIDTH = 0.6;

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
	/** From its middle to the screen's edges, within which it stays. */
	room?: Room;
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
	const text = `${dmg >= 0 ? posOp : negOp}${Math.abs(dmg)}${after}`;
	const fontSize = props.isCrit ? 96 : 48;
	const width = text.length * fontSize * DIGIT_WIDTH;
	const { room = { left: Infinity, right: Infinity } } = props;
	const falling = useAnimatedStyle(() => {
		const p = progress.value;
		const x = -50 * p;
		const scale = Math.min(
			interpolate(p, [0, 0.025, 0.05, 1], [0, 0.5, 2, 0.3]),
			(room.left + room.right) / width,
		);
		const half = (width * scale) / 2;
		return {
			opacity: interpolate(p, [0, 0.8, 1], [1, 1, 0]),
			transform: [
				{ translateY: 0.1 * (-x - 10) ** 2 - 10 },
				{
					translateX: Math.max(
						half - room.left,
						Math.min(x, room.right - half),
					),
				},
				{ scale },
			],
		};
	});
	return (
		<View pointerEvents="none" style={[styles.area, { left, zIndex }]}>
			<Animated.View style={falling}>
				<OutlinedText
					text={text}
					fontSize={fontSize}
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
