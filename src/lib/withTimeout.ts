export class TimeoutError extends Error {
	override name = "TimeoutError";
}

/** Stops waiting, not the promise itself, when the time runs out. */
export async function withTimeout<Result>(
	promise: Promise<Result>,
	duration: number,
	error: Error,
): Promise<Result> {
	let timer: ReturnType<typeof setTimeout> | undefined;
	const timeout = new Promise<never>((_, reject) => {
		timer = setTimeout(() => reject(error), duration);
	});
	try {
		return await Promise.race([promise, timeout]);
	} finally {
		clearTimeout(timer);
	}
}

/** Waits for as long as the progress keeps changing. */
export async function withProgressStallTimeout<Result>(
	promise: Promise<Result>,
	readProgress: () => unknown,
	stallTime: number,
	error: Error,
): Promise<Result> {
	let progress = readProgress();
	let changedAt = performance.now();
	let timer: ReturnType<typeof setInterval> | undefined;
	const stall = new Promise<never>((_, reject) => {
		timer = setInterval(
			() => {
				const now = readProgress();
				if (now !== progress) {
					progress = now;
					changedAt = performance.now();
				} else if (performance.now() - changedAt >= stallTime) {
					reject(error);
				}
			},
			Math.min(1000, stallTime),
		);
	});
	try {
		return await Promise.race([promise, stall]);
	} finally {
		clearInterval(timer);
	}
}
