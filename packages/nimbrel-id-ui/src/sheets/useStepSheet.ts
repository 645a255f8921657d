import { useEffect, useRef, useState } from "react";
import { useSheet } from "./useSheet";

/**
 * A sheet that opens at once, leads through steps, and lives until `onDismiss`.
 * One step runs at a time, and the sheet can't be closed meanwhile.
 */
export function useStepSheet<Marker>(onDismiss: () => void) {
	const sheet = useSheet(true);
	const [busy, setBusy] = useState<Marker>();
	const life = useRef({
		mounted: true,
		running: false,
		leaving: false,
	}).current;
	useEffect(() => {
		life.mounted = true;
		return () => {
			life.mounted = false;
		};
	}, [life]);

	/** Slides out for good. False if the sheet was taken away before it was out. */
	async function dismiss(): Promise<boolean> {
		life.leaving = true;
		await sheet.close();
		if (!life.mounted) return false;
		onDismiss();
		return true;
	}

	return {
		sheet,
		busy,
		dismiss,
		isMounted: () => life.mounted,
		/** The player's wish to leave; says whether the sheet left by it. */
		cancel: async () => !life.running && !life.leaving && (await dismiss()),
		/** Afterwards the sheet shows again, unless the step dismissed it. */
		async run(
			marker: Marker,
			step: () => Promise<void>,
			onFailure: (error: unknown) => void,
		) {
			if (life.running || life.leaving) return;
			life.running = true;
			setBusy(marker);
			try {
				await step();
			} catch (error) {
				if (life.mounted) onFailure(error);
			} finally {
				life.running = false;
				setBusy(undefined);
				if (!life.leaving) sheet.show();
			}
		},
	};
}
