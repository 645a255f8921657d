import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, {
	Easing,
	interpolate,
	type SharedValue,
	useAnimatedStyle,
} from "react-native-reanimated";
import { PulsingCircle } from "#/ui/motion/PulsingCircle";
import { MyText } from "#/ui/text/MyText";
import { OutlinedText } from "./OutlinedText";
import { usePlayOnce } from "./usePlayOnce";
import { WordTag } from "./WordTag";

export const DEFAULT_WORD_ANIMATION_DURATION = 1500;

/** Fast at first, slow at the end. */
export const wordEasing = Easing.bezier(0.06, 0.77, 0.64, 0.99);

export interface Room {
	left: number;
	right: number;
}

type WordAnimationProps = {
	text: string;
	fillColor?: string;
	/** Outlines the word; it then has no tag. */
	borderColor?: string;
	textSize?: number;
	delay?: number;
	duration?: number;
	/** How far below the middle it starts. */
	down?: number;
	pulse?: boolean;
	pulseColor?: string;
	icon?: ReactNode;
	tagColor?: string;
	tagBorderColor?: string;
	/** Slides in at the top, in place of rising from the middle. */
	isPassive?: boolean;
	/** A passive word comes from the right. */
	reverse?: boolean;
	shortFadeIn?: boolean;
	zIndex?: number;
	/** From its parent's middle to the screen's edges, within which it stays. */
	room?: Room;
	containerStyle?: StyleProp<ViewStyle>;
	onFinish?: () => void;
};

/** A word that floats over its parent once, and fades. */
export function WordAnimation(props: WordAnimationProps) {
	const { isPassive, down = 0, zIndex = 40 } = props;
	const progress = usePlayOnce({
		duration: props.duration ?? DEFAULT_WORD_ANIMATION_DURATION,
		delay: props.delay,
		easing: wordEasing,
		onFinish: props.onFinish,
	});
	const shownAt = props.shortFadeIn ? 0.02 : 0.1;
	const fadesAt = isPassive ? 0.99 : 0.7;
	const side = props.reverse ? -1 : 1;
	const floating = useAnimatedStyle(() => {
		const p = progress.value;
		const slide = interpolate(p, [0, 0.4, 0.99, 1], [-20, 0, 5, -20]);
		return {
			opacity: interpolate(p, [0, shownAt, fadesAt, 1], [0, 1, 1, 0]),
			transform: [
				isPassive
					? { translateX: side * slide }
					: { translateY: down - 30 * p },
			],
		};
	});
	return (
		<View
			pointerEvents="none"
			style={[styles.area, isPassive && styles.atTop, { zIndex }]}
		>
			<WithinRoom room={props.room} isPassive={isPassive}>
				<Animated.View style={[styles.line, props.containerStyle, floating]}>
					{props.pulse && (
						<MoveTextChargeAnim progress={progress} color={props.pulseColor} />
					)}
					{props.icon}
					<Word {...props} />
				</Animated.View>
			</WithinRoom>
		</View>
	);
}

/**
 * Centres a word until it meets the nearer edge; a longer one grows away from that edge.
 * A passive wraps instead, since the other side's may show at the same height.
 */
function WithinRoom(props: {
	room?: Room;
	isPassive?: boolean;
	children: ReactNode;
}) {
	if (!props.room) return props.children;
	const { left, right } = props.room;
	const centred = 2 * Math.min(left, right);
	return (
		<View
			style={{
				alignItems: left < right ? "flex-start" : "flex-end",
				left: (right - left) / 2,
				width: left + right,
			}}
		>
			<View
				style={{
					alignItems: "center",
					maxWidth: props.isPassive ? centred : "100%",
					minWidth: centred,
				}}
			>
				{props.children}
			</View>
		</View>
	);
}

function Word(props: WordAnimationProps) {
	const { text, fillColor, textSize = 20, isPassive, tagColor } = props;
	if (props.borderColor) {
		return (
			// Without a view of its own, a browser paints the pulse over the letters.
			<View>
				<OutlinedText
					text={text}
					fontSize={textSize}
					strokeWidth={3}
					fillColor={fillColor}
					strokeColor={props.borderColor}
				/>
			</View>
		);
	}
	return (
		<View style={styles.tagged}>
			{tagColor ? (
				<WordTag
					isPassive={isPassive}
					color={tagColor}
					borderColor={props.tagBorderColor}
				/>
			) : null}
			<MyText
				fs={textSize}
				adjustsFontSizeToFit={isPassive}
				numberOfLines={isPassive ? 3 : undefined}
				style={[
					styles.letters,
					{ paddingHorizontal: isPassive ? 20 : 12, paddingVertical: 2 },
					fillColor ? { color: fillColor } : null,
					!tagColor && styles.shadow,
				]}
			>
				{text}
			</MyText>
		</View>
	);
}

/** The three discs that swell behind the start of a word. */
export function MoveTextChargeAnim(props: {
	progress: SharedValue<number>;
	color?: string;
}) {
	return (
		<View style={styles.charge}>
			<PulsingCircle {...props} index={0} />
			<PulsingCircle {...props} index={1} />
			<PulsingCircle {...props} index={2} />
		</View>
	);
}

const styles = StyleSheet.create({
	area: {
		alignItems: "center",
		bottom: 0,
		justifyContent: "center",
		left: 0,
		position: "absolute",
		right: 0,
		top: 0,
	},
	atTop: { justifyContent: "flex-start", marginTop: 8 },
	line: {
		alignItems: "center",
		flexDirection: "row",
		justifyContent: "center",
		maxWidth: "100%",
	},
	tagged: { flexShrink: 1 },
	letters: { textAlign: "center" },
	charge: {
		height: 100,
		left: -15,
		position: "absolute",
		top: -35,
		width: 100,
	},
	shadow: {
		textShadowColor: "rgba(0, 0, 0, 0.4)",
		textShadowOffset: { width: -1, height: 1 },
		textShadowRadius: 6,
	},
});
