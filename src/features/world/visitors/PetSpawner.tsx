/*
 * Puts the world's visitors in their places and adds the letter and the nest when their conditions
 * hold. The list of known visitors gives each one an index, the index gives a place, and the place
 * names the box to move in. The tutorial's state decides who is pointed at and whether the nest
 * may show.
 */
import { isKnownSpecies } from "#/data/dex";
import { TutProgress } from "#/data/ids";
import { type ActivePet, useActivePetStore } from "#/state/activePets";
import { useMainStore } from "#/state/main";
import { useWellnessStore } from "#/state/wellness";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { useCovered } from "#/ui/navigation/navigation";
import { EggNest } from "../EggNest";
import { EmptyPlovanLetter } from "./EmptyPlovanLetter";
import { placeOfVisitor } from "./spawnBoxes";
import { usePetSpawnBoxes } from "./usePetSpawnBoxes";
import { useVisitorRefresh } from "./useVisitorRefresh";
import { Visitor } from "./Visitor";

/** The visitor that the tutorial's hand points at. */
function usePointed(): (pet: ActivePet) => boolean {
	const covered = useCovered();
	// Without a shown card this is no step at all, so nobody is pointed at.
	const step = useMainStore(
		(main) => main.shownCurrTutModal && main.tutProgress,
	);
	// One step points at the starter, the other at everybody except the starter, which can be
	// several visitors at once.
	return ({ isStarter }) => {
		if (covered) return false;
		if (step === TutProgress.checkInWithStarter) return !!isStarter;
		return step === TutProgress.befriendAPet && !isStarter;
	};
}

/** Everybody who visits the world, the letter of an empty one, and the nest. */
export function PetSpawner() {
	const offersLetter = useVisitorRefresh();
	const visitors = useActivePetStore(({ pets }) =>
		pets.filter(({ speciesId }) => isKnownSpecies(speciesId)),
	);
	const eggInfo = useActivePetStore((world) => world.eggInfo);
	const isTutorialDone = useMainStore(
		(main) => main.tutProgress === TutProgress.done,
	);
	// The nest needs at least three entries in the history, besides a finished tutorial.
	const hasNest = useWellnessStore(({ history }) => history.length > 2);
	const boxes = usePetSpawnBoxes();
	const { width } = useViewDimensions();
	const isPointed = usePointed();
	return (
		<>
			{visitors.map((visitor, index) => {
				// The index counts known species only, so an unknown one leaves no gap in the
				// places.
				const place = placeOfVisitor(index);
				// There may be no box for a place, and then the visitor isn't drawn.
				const box = boxes[place.boxIndex];
				// The width is part of the key, so a change of width mounts every visitor anew and
				// its walk doesn't go on from a point of the old layout.
				return (
					box && (
						<Visitor
							key={`${visitor.id}-${visitor.spawnId}-${width}`}
							visitor={visitor}
							box={box}
							pointed={isPointed(visitor)}
							{...place}
						/>
					)
				);
			})}
			{offersLetter && <EmptyPlovanLetter />}
			{isTutorialDone && hasNest && <EggNest eggInfo={eggInfo} />}
		</>
	);
}
