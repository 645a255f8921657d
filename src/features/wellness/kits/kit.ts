import { createContext, useContext, useEffect } from "react";
import type { Pet } from "#/data/pet";
import { useAvatarPet } from "#/game/pets/useAvatarPet";
import { useActivePetStore } from "#/state/activePets";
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
});

/** While a kit holds words that are stored nowhere, the system's back asks first, too. */
export function useHoldsWriting(holdsWriting: boolean): void {
	const { setHoldsWriting } = useContext(ShellContext);
	useEffect(
		() => setHoldsWriting(holdsWriting),
		[setHoldsWriting, holdsWriting],
	);
}
