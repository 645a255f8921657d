import { memo, useEffect, useState } from "react";
import type { StyleProp, TextStyle } from "react-native";
import type { Cancel, Timers } from "#/lib/timers";
import { useTimers } from "../hooks/timers";
import { useLatest } from "../hooks/useLatest";
import { useThemeContext } from "../theme";
import { primaryFonts } from "./fonts";
import { PlainText } from "./MyText";

const TICK = 50;

/**
 * The text shown at a progress from 0 to the number of lines. Of
 * several lines each is typed in the first quarter of its share and then stands
 * complete until the next one begins; a single line takes its whole share.
 */
export function typedText(lines: readonly string[], progress: number): string {
	if (progress <= 0) return "";
	const index = Math.ceil(progress) - 1;
	const line = lines[index] ?? "";
	const typingShare = lines.length > 1 ? 0.25 : 1;
	const typed = Math.min((progress - index) / typingShare, 1);
	return line.slice(0, Math.round(line.length * typed));
}

/**
 * Runs the progress from 0 to the number of lines, a step each 50 ms. Returns a
 * function that stops it; a stopped one is never done.
 */
export function startTyping(
	timers: Timers,
	pace: { lines: number; duration: number; delay?: number },
	onProgress: (progress: number) => void,
	onDone: () => void,
): Cancel {
	let progress = 0;
	let cancel: Cancel;
	function tick() {
		const step = (pace.lines * TICK) / pace.duration;
		progress = Math.min(progress + step, pace.lines);
		onProgress(progress);
		if (progress < pace.lines) return;
		cancel();
		onDone();
	}
	function begin() {
		cancel = timers.every(TICK, tick);
	}
	if (pace.delay) cancel = timers.after(pace.delay, begin);
	else begin();
	return () => cancel();
}

type TypewriterProps = {
	/** The lines, shown one after the other. */
	input: readonly string[];
	/** Milliseconds for the whole list. */
	duration: number;
	delay?: number;
	/** The last line is complete. */
	onDone?: () => void;
	style?: StyleProp<TextStyle>;
};

export const Typewriter = memo(function Typewriter({
	input,
	duration,
	delay = 0,
	onDone,
	style,
}: TypewriterProps) {
	const { textColor } = useThemeContext();
	const [progress, setProgress] = useState(0);
	// The pace stays that of the first render, whatever is handed in later.
	const [pace] = useState({ lines: input.length, duration, delay });
	const finish = useLatest(() => onDone?.());
	const timers = useTimers();

	useEffect(
		() => startTyping(timers, pace, setProgress, finish),
		[timers, pace, finish],
	);

	return (
		<PlainText
			style={[
				{
					color: textColor,
					fontFamily: primaryFonts.regular,
					fontSize: 20,
					lineHeight: 26,
				},
				style,
			]}
		>
			{typedText(input, progress)}
		</PlainText>
	);
});
