/*
 * Connects the reward rules to the stores. `readOutcome` gathers the owned pet, the pet log and
 * the plant progress and passes them on with the current time; `applyOutcome` sends the resulting
 * `writes` to one of three writers by its `kind`. Keeping and letting go both end in a shared step
 * that stores plant progress and takes the pet off the active list, while a check-in leaves the
 * pet there and marks it. An outcome without `writes` changes nothing.
 */
import { QuestId, TutProgress } from "#/data/ids";
import { countQuestStep } from "#/game/days/dailyQuests";
import { grant } from "#/game/money/paying";
import { changePet, readOwnedPet } from "#/game/pets/petRecords";
import { advanceTutorial } from "#/game/tutorial/advanceTutorial";
import { trackEvent } from "#/platform/analytics";
import { useActivePetStore } from "#/state/activePets";
import { useGeneralStore } from "#/state/general";
import { usePetLogStore } from "#/state/petLog";
import { usePetStore } from "#/state/pets";
import { usePlantStore } from "#/state/plants";
import { useWellnessStore } from "#/state/wellness";
import {
	type RewardOutcome,
	type RewardParams,
	type RewardWrites,
	rewardOutcome,
} from "./careOutcome";
import { type PlantAdvance, storePlantAdvances } from "./plantUnlocks";

/**
 * Picks one case of the union by its kind, so that a writer sees just the fields of its own case.
 */
type Writes<Kind> = Extract<RewardWrites, { kind: Kind }>;

/** The outcome as the stores are now. */
export function readOutcome(params: RewardParams): RewardOutcome {
	const { log, vividLog } = usePetLogStore.getState();
	const { unlockProgress } = usePlantStore.getState();
	const owned = readOwnedPet(params.pet.id);
	return rewardOutcome(
		params,
		{ owned, log, vividLog, unlockProgress },
		new Date(),
	);
}

function endVisit(petId: string, plants: readonly PlantAdvance[]) {
	storePlantAdvances(plants);
	for (const { plant, complete } of plants) {
		if (complete)
			trackEvent("PlantUnlocked", { id: plant.id, name: plant.name });
	}
	useActivePetStore.getState().removeActivePet(petId);
}

function keep({ pet, sm, plants }: Writes<"keep">) {
	usePetStore.getState().addPet(pet);
	usePetLogStore.getState().logPet(pet);
	// Zero when neither the species nor its vivid is new; then there is nothing to grant.
	if (sm > 0) grant({ sm });
	advanceTutorial(TutProgress.befriendAPet);
	countQuestStep(QuestId.catchPet);
	const { mEventProgress, mEventProgressLimit, set } =
		useGeneralStore.getState();
	// Stops at the limit: at 4 of 5 a catch makes 5, and the next one leaves it at 5.
	if (mEventProgress < mEventProgressLimit)
		set({ mEventProgress: mEventProgress + 1 });
	endVisit(pet.id, plants);
}

function letGo({ petId, sm, items, plants }: Writes<"letGo">) {
	grant({ sm, items });
	usePetStore.getState().removePet(petId);
	endVisit(petId, plants);
}

function checkIn({ petId, sm, changes, mood }: Writes<"checkIn">) {
	// At any step of the tutorial, its card comes again after a check-in.
	grant({ sm }, () => ({ shownCurrTutModal: false }));
	advanceTutorial(TutProgress.checkInWithStarter);
	changePet(petId, changes);
	useActivePetStore.getState().updateActivePet(petId, { checkedIn: true });
	// Tests the mood object and not its score, so a score of 0 is still recorded.
	if (!mood) return;
	const { upsert, upsertExtra } = useWellnessStore.getState();
	(mood.extra ? upsertExtra : upsert)({ moodScore: mood.score });
	trackEvent("Mood", mood);
}

/** Writes a whole outcome in one step. */
export function applyOutcome({ writes }: RewardOutcome): void {
	if (writes?.kind === "keep") keep(writes);
	else if (writes?.kind === "letGo") letGo(writes);
	else if (writes) checkIn(writes);
}
