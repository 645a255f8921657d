import { createContext, useContext, useEffect, useState } from "react";
import type { SelfCareId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { usePetById } from "#/game/pets/petRecords";
import { useAvatarPet } from "#/game/pets/useAvatarPet";
import { forgetDraft, keepDraft, keptDraft } from "#/game/wellness/drafts";
import type { Shape } from "#/state/shapes";
import type { WellnessExtra } from "#/state/wellness";

export interface KitProps {
	/** Finishes the kit, with what goes into today's entry, if anything. */
	onDone: (result?: WellnessExtra) => void;
}

/** The visitor that a kit was opened for, or else the buddy. */
export function useKitPet(activePetId?: string): Pet {
	const buddy = useAvatarPet();
	const pet = usePetById(activePetId);
	return pet?.spawnId ? pet : buddy;
}

/** What a kit and the shell around it know of each other. */
export const ShellContext = createContext({
	/** The colour of texts that stand on the bare background. */
	tint: "#fff",
	setHoldsWriting: (_holdsWriting: boolean) => {},
	selfCareId: 0 as SelfCareId,
});

const placeOf = (selfCareId: SelfCareId) => `kit ${selfCareId}`;

/** Its words are stored, burnt or given up. */
export const forgetWriting = (selfCareId: SelfCareId) =>
	forgetDraft(placeOf(selfCareId));

/** What a kit's player writes, and how far they are. It outlasts a closed app, until it is forgotten. */
export function useWritten<Written extends object>(
	initial: Written,
	shape: Shape,
	holdsWords: (written: Written) => boolean,
) {
	const { selfCareId } = useContext(ShellContext);
	const [written, setWritten] = useState(
		() => keptDraft<Written>(placeOf(selfCareId), shape) ?? initial,
	);
	function write(changes: Partial<Written>) {
		const next = { ...written, ...changes };
		setWritten(next);
		if (holdsWords(next)) keepDraft(placeOf(selfCareId), next);
		else forgetWriting(selfCareId);
	}
	return [written, write] as const;
}

/** While a kit holds words that are stored nowhere, the system's back asks first, too. */
export function useHoldsWriting(holdsWriting: boolean): void {
	const { setHoldsWriting } = useContext(ShellContext);
	useEffect(
		() => setHoldsWriting(holdsWriting),
		[setHoldsWriting, holdsWriting],
	);
}
