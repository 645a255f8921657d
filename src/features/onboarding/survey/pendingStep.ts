import { useEffect, useMemo } from "react";

/** A step that follows in a moment. There is only ever one; a new one takes its place. */
export interface PendingStep {
	plan: (step: () => void, delay: number) => void;
	cancel: () => void;
}

export function createPendingStep(): PendingStep {
	let timer: ReturnType<typeof setTimeout> | undefined;
	const cancel = () => clearTimeout(timer);
	return {
		plan(step, delay) {
			cancel();
			timer = setTimeout(step, delay);
		},
		cancel,
	};
}

/** Who leaves the screen leaves its step behind. */
export function usePendingStep(): PendingStep {
	const pending = useMemo(createPendingStep, []);
	useEffect(() => pending.cancel, [pending]);
	return pending;
}
