import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useMemo, useState } from "react";
import { type Cancel, createTimers, type Timers } from "#/lib/timers";
import { useLatest } from "./useLatest";

interface TimerOptions {
	/** Goes on while another screen lies over this one, where timers otherwise rest. */
	whileCovered?: boolean;
}

/** Timers for a press or an effect to start. They end with the component. */
export function useTimers({ whileCovered = false }: TimerOptions = {}): Timers {
	const screen = useContext(NavigationContext);
	const [timers] = useState(createTimers);
	useEffect(
		() => () => {
			timers.cancelAll();
			// A press that was still waiting for something may start one later.
			timers.pause();
		},
		[timers],
	);
	// Listeners, since phones don't draw a covered screen again.
	useEffect(() => {
		if (whileCovered || !screen) return timers.resume();
		if (screen.isFocused()) timers.resume();
		else timers.pause();
		const stopBlur = screen.addListener("blur", timers.pause);
		const stopFocus = screen.addListener("focus", timers.resume);
		return () => {
			stopBlur();
			stopFocus();
		};
	}, [screen, timers, whileCovered]);
	return timers;
}

/** Runs once, `delay` after it was given. `null` waits; another delay starts anew. */
export function useTimeout(
	run: () => void,
	delay: number | null,
	options?: TimerOptions,
): void {
	const timers = useTimers(options);
	const latest = useLatest(run);
	useEffect(() => {
		if (delay !== null) return timers.after(delay, latest);
	}, [timers, latest, delay]);
}

/** Runs every `period`; `null` stops it. */
export function useInterval(
	run: () => void,
	period: number | null,
	options?: TimerOptions,
): void {
	const timers = useTimers(options);
	const latest = useLatest(run);
	useEffect(() => {
		if (period !== null) return timers.every(period, latest);
	}, [timers, latest, period]);
}

/** A step that follows in a moment. There is only ever one; a new one takes its place. */
interface PendingStep {
	plan: (step: () => void, delay: number) => void;
	cancel: Cancel;
}

export function usePendingStep(options?: TimerOptions): PendingStep {
	const timers = useTimers(options);
	return useMemo(
		() => ({
			plan(step, delay) {
				timers.cancelAll();
				timers.after(delay, step);
			},
			cancel: timers.cancelAll,
		}),
		[timers],
	);
}
