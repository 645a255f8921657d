export type Cancel = () => void;

/** Timers that rest and end together. */
export interface Timers {
	after: (delay: number, run: () => void) => Cancel;
	every: (period: number, run: () => void) => Cancel;
	/** Each timer keeps the time that it has left. */
	pause: () => void;
	resume: () => void;
	cancelAll: () => void;
}

interface Timer {
	run: () => void;
	left: number;
	startedAt: number;
	handle?: ReturnType<typeof setTimeout>;
}

export function createTimers(): Timers {
	const pending = new Set<Timer>();
	let isPaused = false;

	function start(timer: Timer) {
		timer.startedAt = performance.now();
		timer.handle = setTimeout(() => {
			pending.delete(timer);
			timer.run();
		}, timer.left);
	}

	function after(delay: number, run: () => void): Cancel {
		const timer: Timer = { run, left: delay, startedAt: 0 };
		pending.add(timer);
		if (!isPaused) start(timer);
		return () => {
			clearTimeout(timer.handle);
			pending.delete(timer);
		};
	}

	return {
		after,
		every(period, run) {
			let cancel = after(period, function tick() {
				cancel = after(period, tick);
				run();
			});
			return () => cancel();
		},
		pause() {
			if (isPaused) return;
			isPaused = true;
			for (const timer of pending) {
				clearTimeout(timer.handle);
				timer.left -= performance.now() - timer.startedAt;
			}
		},
		resume() {
			if (!isPaused) return;
			isPaused = false;
			pending.forEach(start);
		},
		cancelAll() {
			for (const { handle } of pending) clearTimeout(handle);
			pending.clear();
		},
	};
}
