/*
 * Plays a waiting screen of fixed length: a ring that fills around a rising percentage, a text
 * that fades in and two rows of swinging stickers. Each part starts its own animation when it
 * mounts, and none reports back. The ring and the number agree because they use the same duration
 * and easing, not because they share a value. A separate timeout of that length completes the
 * onboarding, however far the animations have come.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	Easing,
	useAnimatedProps,
	useAnimatedStyle,
	useSharedValue,
	withDelay,
	withRepeat,
	withSequence,
	withTiming,
} from "react-native-reanimated";
import Svg, { Circle } from "react-native-svg";
import { StickerId } from "#/data/ids";
import { completeOnboarding } from "#/game/pets/starter";
import { formatPlovanNumber, plovanText } from "#/i18n";
import { useInterval, useTimeout } from "#/ui/hooks/timers";
import { FadeIn } from "#/ui/motion/entrance";
import { AnimatedCircle } from "#/ui/sprites/AnimateLayer";
import { Sticker } from "#/ui/stickers/Sticker";
import { primaryFonts } from "#/ui/text/fonts";
import { MyText } from "#/ui/text/MyText";
import { smColor, smDarkColor } from "#/ui/theme";

/**
 * Used by the ring, the number and the closing timeout alike. The stickers have their own delays:
 * the last one starts at 3800 ms and is full size at 4400, so a much shorter duration would cut it
 * off.
 */
const DURATION = 6000;
const RADIUS = 45;
/**
 * About 282.7. As a dash of this length covers the whole circle, shifting it by the same length
 * hides the arc completely.
 */
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
const smooth = Easing.inOut(Easing.quad);

/** A component of its own, so that only the number is redrawn at each step. */
function Percentage() {
	const [percent, setPercent] = useState(0);
	// Kept in state so that the many redraws don't move the starting point.
	const [start] = useState(() => performance.now());
	useInterval(() => {
		// Measured by the clock and not by counting ticks, so late ticks don't slow the number
		// down. After 1500 ms a quarter has passed, which the easing turns into 0.125 and the
		// rounding into 13%. The cap holds it at 100 while the interval goes on.
		const passed = Math.min((performance.now() - start) / DURATION, 1);
		setPercent(Math.round(smooth(passed) * 100));
	}, 20);
	return (
		<MyText style={[styles.percentage, { fontFamily: primaryFonts.semibold }]}>
			{formatPlovanNumber(percent)}%
		</MyText>
	);
}

function Ring() {
	const progress = useSharedValue(0);
	useEffect(() => {
		progress.value = withTiming(1, { duration: DURATION, easing: smooth });
	}, [progress]);
	// Runs from the full circumference, an empty ring, down to 0, a closed one. Half way it is
	// about 141.4.
	const growing = useAnimatedProps(() => ({
		strokeDashoffset: CIRCUMFERENCE * (1 - progress.value),
	}));
	// Both circles share these values, so the arc lies exactly on its track. Half the stroke
	// beyond the radius makes 49, which stays inside the 60 from centre to edge.
	const circle = {
		cx: 60,
		cy: 60,
		fill: "none",
		r: RADIUS,
		strokeWidth: 8,
	};
	return (
		<View style={styles.ring}>
			<Svg
				width={120}
				height={120}
				// The arc starts at the top.
				style={[StyleSheet.absoluteFill, { transform: [{ rotate: "-90deg" }] }]}
			>
				<Circle {...circle} stroke="rgba(17, 144, 114, 0.3)" />
				<AnimatedCircle
					{...circle}
					stroke={smColor}
					strokeDasharray={CIRCUMFERENCE}
					strokeDashoffset={CIRCUMFERENCE}
					strokeLinecap="round"
					animatedProps={growing}
				/>
			</Svg>
			<Percentage />
		</View>
	);
}

interface SwingingStickerProps {
	id: StickerId;
	delay: number;
	/** Where its first swing goes, in degrees. */
	angle: number;
	/**
	 * Milliseconds for one sweep: first from upright to `angle`, then from side to side.
	 */
	swing: number;
}

/**
 * The first sticker of a row is also the row's key, so no two rows may begin with the same one.
 */
const stickerRows: SwingingStickerProps[][] = [
	[
		{ id: StickerId.Glee, delay: 1200, angle: 10, swing: 1000 },
		{ id: StickerId.Wonder, delay: 1600, angle: -15, swing: 1200 },
		{ id: StickerId.Determination, delay: 2000, angle: 20, swing: 800 },
	],
	[
		{ id: StickerId.Curious, delay: 3000, angle: -12, swing: 1100 },
		{ id: StickerId.Nostalgia, delay: 3400, angle: 18, swing: 900 },
		{ id: StickerId.Merry, delay: 3800, angle: -14, swing: 1000 },
	],
];

function SwingingSticker({ id, delay, angle, swing }: SwingingStickerProps) {
	const scale = useSharedValue(0);
	const turn = useSharedValue(0);
	useEffect(() => {
		const to = (degrees: number) =>
			withTiming(degrees, { duration: swing, easing: smooth });
		scale.value = withDelay(
			delay,
			withTiming(1, { duration: 600, easing: smooth }),
		);
		// The first sweep stands outside the repeat, so that each round begins and ends at `angle`
		// and joins the next without a jump. Glee goes from 0 to 10, then to -10 and back to 10
		// without end.
		turn.value = withDelay(
			delay,
			withSequence(
				to(angle),
				withRepeat(withSequence(to(-angle), to(angle)), -1),
			),
		);
	}, [scale, turn, delay, angle, swing]);
	const swinging = useAnimatedStyle(() => ({
		transform: [{ rotate: `${turn.value}deg` }, { scale: scale.value }],
	}));
	return (
		<Animated.View style={[{ margin: 10 }, swinging]}>
			<Sticker id={id} size={80} />
		</Animated.View>
	);
}

function Announcement() {
	const arrival = useSharedValue(0);
	useEffect(() => {
		// Visible from 500 ms on and complete at 1300, growing from 0.8 to its full size, around
		// the time the first sticker appears.
		arrival.value = withDelay(
			500,
			withTiming(1, { duration: 800, easing: smooth }),
		);
	}, [arrival]);
	const arriving = useAnimatedStyle(() => ({
		opacity: arrival.value,
		transform: [{ scale: 0.8 + 0.2 * arrival.value }],
	}));
	return (
		<Animated.View style={[styles.announcement, arriving]}>
			<MyText
				role="heading"
				style={[styles.title, { fontFamily: primaryFonts.semibold }]}
			>
				{plovanText(
					"ui:generating_your_self_care_plan_f7ad9a31e9",
					"Generating your self-care plan...",
				)}
			</MyText>
			<MyText quiet={0.64} style={styles.line}>
				{plovanText(
					"ui:we_re_analyzing_your_responses_3c27c854dc",
					"We're analyzing your responses to create a personalized experience just for you",
				)}
			</MyText>
		</Animated.View>
	);
}

/** Six seconds of getting ready, at whose end the starter comes into the world. */
export function CompletionAnimation() {
	useTimeout(completeOnboarding, DURATION);
	return (
		<FadeIn duration={800} style={styles.page}>
			<Ring />
			<Announcement />
			{stickerRows.map((row) => (
				<View key={row[0]?.id} style={{ flexDirection: "row" }}>
					{row.map((guest) => (
						<SwingingSticker key={guest.id} {...guest} />
					))}
				</View>
			))}
		</FadeIn>
	);
}

const styles = StyleSheet.create({
	page: { alignItems: "center", flex: 1, justifyContent: "center" },
	ring: {
		alignItems: "center",
		height: 120,
		justifyContent: "center",
		width: 120,
	},
	percentage: {
		color: smDarkColor,
		fontSize: 20,
		lineHeight: 26,
	},
	announcement: { gap: 12, marginVertical: 40, maxWidth: 480 },
	title: {
		fontSize: 24,
		lineHeight: 32,
		paddingHorizontal: 16,
		textAlign: "center",
	},
	line: {
		lineHeight: 23,
		paddingHorizontal: 40,
		textAlign: "center",
	},
});
