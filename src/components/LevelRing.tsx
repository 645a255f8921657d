import { useEffect, useState } from "react";
import { View } from "react-native";
import {
	type SharedValue,
	useAnimatedProps,
	useAnimatedReaction,
	useSharedValue,
	withDelay,
	withTiming,
} from "react-native-reanimated";
import Svg, { Circle } from "react-native-svg";
import { scheduleOnRN } from "react-native-worklets";
import type { Growth } from "#/data/levels";
import { formatPlovanNumber } from "#/i18n";
import { AnimatedCircle } from "#/ui/sprites/AnimateLayer";
import { MyText, useSpecialTextContext } from "#/ui/text/MyText";
import { useThemeContext } from "#/ui/theme";
import { tw } from "#/ui/tw";

const TURN_MS = 700;

/** Draws again once a turn of the ring, not once a frame. */
function LevelNumber(props: {
	level: number;
	turns: SharedValue<number>;
	size: number;
	color: string;
}) {
	const { turns, size, color } = props;
	const [gained, setGained] = useState(0);
	useAnimatedReaction(
		() => Math.floor(turns.value),
		(now, before) => {
			if (now !== before) scheduleOnRN(setGained, now);
		},
	);
	const level = props.level + gained;
	return (
		<MyText
			allowFontScaling={false}
			fs={Math.round(size * (level < 100 ? 0.42 : 0.34))}
			style={{ color }}
		>
			{formatPlovanNumber(level)}
		</MyText>
	);
}

export interface LevelRingLook {
	size: number;
	delay?: number;
	white?: boolean;
	strokeWidth?: number;
}

/** A level in a ring of its experience. With `to` it counts a gain up, one turn a level. */
export function LevelRing(
	props: LevelRingLook & {
		from: Growth;
		to?: Growth;
		/** The experience that completes a level. */
		capOf: (level: number) => number;
	},
) {
	const { size, from, to, delay = 0, strokeWidth = 3 } = props;
	const forced = useSpecialTextContext();
	const { textColor } = useThemeContext();
	const color = props.white ? "#fff" : forced || textColor;

	const fractionOf = ({ level, xp }: Growth) => xp / props.capOf(level);
	const start = fractionOf(from);
	const levelsGained = to ? to.level - from.level : 0;
	const end = to && levelsGained + fractionOf(to);
	const turns = useSharedValue(start);
	useEffect(() => {
		if (end === undefined) turns.value = start;
	}, [turns, start, end]);
	useEffect(() => {
		if (end === undefined) return;
		const duration = TURN_MS * (levelsGained + 1);
		turns.value = withDelay(delay, withTiming(end, { duration }));
	}, [turns, end, levelsGained, delay]);

	const middle = size / 2;
	const r = (size - strokeWidth) / 2;
	const around = 2 * Math.PI * r;
	const arc = useAnimatedProps(() => {
		const part = turns.value - Math.floor(turns.value);
		// An empty arc would still show its round ends, as a dot.
		return {
			strokeDashoffset: around * (1 - part),
			strokeOpacity: part > 0 ? 1 : 0,
		};
	});
	const ring = { cx: middle, cy: middle, r, strokeWidth, stroke: color };
	return (
		<View
			style={[tw("items-center justify-center"), { width: size, height: size }]}
		>
			<Svg width={size} height={size} style={tw("absolute")} aria-hidden>
				<Circle {...ring} fill="none" strokeOpacity={0.18} />
				<AnimatedCircle
					{...ring}
					fill="none"
					strokeLinecap="round"
					strokeDasharray={[around, around]}
					transform={`rotate(-90 ${middle} ${middle})`}
					animatedProps={arc}
				/>
			</Svg>
			<LevelNumber level={from.level} {...{ turns, size, color }} />
		</View>
	);
}
