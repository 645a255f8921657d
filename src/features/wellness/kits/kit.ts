import { createContext, useContext, useEffect, useState } from "react";
import type { SelfCareId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { useAvatarPet } from "#/game/pets/useAvatarPet";
import { keepDraft, keptDraft } from "#/game/wellness/drafts";
import { listenToLifeCycle } from "#/platform/appState";
import { useActivePetStore } from "#/state/activePets";
import { usePendingStep } from "#/ui/hooks/timers";
import { useLatest } from "#/ui/hooks/useLatest";
import type { WellnessUpdateData } from "#/ui/navigation/navigation";

export interface KitProps {
	/** Finishes the kit, with what goes into today's entry, if anything. */
	onDone: (result?: WellnessUpdateData) => void;
}

/** The visitor that a kit was opened for, or else the buddy. */
export function useKitPet(activePetId?: string): Pet {
	const buddy = useAvatarPet();
	const visitor = useActivePetStore(({ pets }) =>
		pets.find(({ id }) => id === activePetId),
	);
	return visitor ?? buddy;
}

/** What a kit and the shell around it know of each other. */
export const ShellContext = createContext({
	/** The colour of texts that stand on the bare background. */
	tint: "#fff",
	setHoldsWriting: (_holdsWriting: boolean) => {},
	selfCareId: 0 as SelfCareId,
});

const draftOf = (selfCareId: SelfCareId) => `kit ${selfCareId}`;

/** Its words are saved, burnt or given up. */
export const forgetWriting = (selfCareId: SelfCareId) =>
	keepDraft(draftOf(selfCareId), undefined);

/** What a kit's player writes. It outlasts a closed app, until it is forgotten. */
export function useWritten<Written>(
	initial: Written,
	holds: (written: Written) => boolean,
) {
	const { selfCareId } = useContext(ShellContext);
	const [written, setWritten] = useState(
		() => (keptDraft(draftOf(selfCareId)) as Written | undefined) ?? initial,
	);
	const keep = useLatest(() => {
		if (holds(written)) keepDraft(draftOf(selfCareId), written);
	});
	useEffect(() => listenToLifeCycle(keep), [keep]);
	// Also after a pause in typing: a sync can close the game without a word.
	const pause = usePendingStep();
	// biome-ignore lint/correctness/useExhaustiveDependencies: each change starts the pause anew
	useEffect(() => pause.plan(keep, 1000), [pause, keep, written]);
	return [written, setWritten] as const;
}

/** While a kit holds words that are stored nowhere, the system's back asks first, too. */
export function useHoldsWriting(holdsWriting: boolean): void {
	const { setHoldsWriting } = useContext(ShellContext);
	useEffect(
		() => setHoldsWriting(holdsWriting),
		[setHoldsWriting, holdsWriting],
	);
}
