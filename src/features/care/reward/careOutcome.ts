/*
 * Works out what an interaction brings from the route params, the player's records and a given
 * time, and leaves the writing to the caller. `rewardOutcome` chooses by state between keeping,
 * checking in and letting go; these paths return the cards, the data to write and the next place
 * together, so that they agree. Because the records are passed in, asking again after a pet was
 * kept gives an outcome without `writes`, and it isn't paid twice.
 */
import type { RewardCard } from "#/components/reward/RewardCards";
import { giveXp, questXp } from "#/data/levels";
import type { Pet } from "#/data/pet";
import type { InventoryChange } from "#/state/inventory";
import type { PetLogFields } from "#/state/petLog";
import type { PlantFields } from "#/state/plants";
import type { NextRoute, RouteParams } from "#/ui/navigation/navigation";
import { partingOf, petToSmReward } from "./parting";
import { advancePlants, type PlantAdvance, plantCards } from "./plantUnlocks";

export type RewardParams = RouteParams["Reward"];

export interface RewardRecords
	extends Pick<PetLogFields, "log" | "vividLog">,
		Pick<PlantFields, "unlockProgress"> {
	/** The pet as the player owns it, if they do. */
	owned: Pet | undefined;
}

export type RewardWrites = { sm: number } & (
	| { kind: "keep"; pet: Pet; plants: PlantAdvance[] }
	| {
			kind: "letGo";
			petId: string;
			items: InventoryChange;
			plants: PlantAdvance[];
	  }
	| {
			kind: "checkIn";
			petId: string;
			changes: Partial<Pet>;
			mood: RewardParams["moodScore"];
	  }
);

export interface RewardOutcome {
	cards: RewardCard[];
	/** For the level ring. */
	startingPet?: Pet;
	endingPet?: Pet;
	/** None where the outcome has been had already. */
	writes?: RewardWrites;
	next: NextRoute | "world" | "belowCard";
}

const DISCOVERY_SM = 30;

/**
 * Gives the changed fields and not a whole pet, so a check-in can store them as they are. A pet
 * without a count starts from 0 and comes out at 1.
 */
const afterInteraction = (pet: Pet, xp: number, now: Date) => ({
	...giveXp(pet, xp),
	interactions: (pet.interactions ?? 0) + 1,
	lastVisitedAt: now.toISOString(),
});

function keep(pet: Pet, records: RewardRecords, now: Date): RewardOutcome {
	// Built from the last screen backwards: each discovery wraps the `next` made so far. With both
	// discoveries the player sees NewSpecies, then NewVivid, then JustCaughtPet, so the order of
	// the two checks below matters.
	let next: NextRoute = { route: "JustCaughtPet", params: { petId: pet.id } };
	// The system's back leads to the keep decision again.
	if (records.owned) return { cards: [], next };

	const { speciesId, stage, isVivid, variant: vivid } = pet;
	const isNewSpecies = !records.log[speciesId];
	// Narrower than the check of `vividLog`: a vivid seen on another species is still new for this
	// one, so it brings a card and its share of the `sm` without a screen.
	const isNewForSpecies = isVivid && !records.log[speciesId]?.[vivid];
	if (isVivid && !records.vividLog[vivid]) {
		next = { route: "NewVivid", params: { vivid, stage, speciesId, next } };
	}
	if (isNewSpecies) {
		next = {
			route: "NewSpecies",
			params: { vivid, stage, speciesId, isVivid, next },
		};
	}

	// Comes to 0, 30 or 60. At 0 its card is left out.
	const sm =
		(isNewSpecies ? DISCOVERY_SM : 0) + (isNewForSpecies ? DISCOVERY_SM : 0);
	const plants = advancePlants("catch", [pet], records.unlockProgress);
	const friend = { ...pet, ...afterInteraction(pet, questXp, now) };
	return {
		cards: [
			...plantCards(plants),
			...(isNewForSpecies ? [{ vivid }] : []),
			{ xp: questXp },
			...(sm > 0 ? [{ sm }] : []),
		],
		startingPet: pet,
		endingPet: friend,
		writes: { kind: "keep", pet: friend, sm, plants },
		next,
	};
}

function checkIn(
	pet: Pet,
	mood: RewardParams["moodScore"],
	now: Date,
): RewardOutcome {
	// Compared with `false` on purpose: without a mood this is undefined, and the check-in gets
	// the ordinary reward.
	const wasAsked = mood?.extra === false;
	const xp = wasAsked ? 5 * questXp : questXp;
	const sm = wasAsked ? 75 + 25 * pet.stage : petToSmReward(pet);
	const changes = afterInteraction(pet, xp, now);
	return {
		cards: [{ xp }, { sm }],
		startingPet: pet,
		endingPet: { ...pet, ...changes },
		writes: { kind: "checkIn", petId: pet.id, changes, mood, sm },
		next: "world",
	};
}

/** What an interaction brings: the cards to show, what to write, and where to go. */
export function rewardOutcome(
	{ pet, state, moodScore }: RewardParams,
	records: RewardRecords,
	now: Date,
): RewardOutcome {
	const { owned, unlockProgress } = records;
	if (state === "keep") return keep(pet, records, now);
	// The owned pet goes first, since the copy in the params may be older and its level and count
	// would overwrite newer ones.
	if (state === "already-own") return checkIn(owned ?? pet, moodScore, now);

	const next = state === "let-go-friend" ? "belowCard" : "world";
	// Let go on another device meanwhile: its hat must not come back twice.
	if (state !== "let-go" && !owned) return { cards: [], next };
	// `left` is everything but the cards: `sm`, `items` and `plants`. A visitor isn't owned, so
	// its parting is worked out from the copy in the params.
	const { cards, ...left } = partingOf([owned ?? pet], unlockProgress);
	return { cards, writes: { kind: "letGo", petId: pet.id, ...left }, next };
}
