import { type ActivityType, WellnessPlanId } from "#/data/ids";
import type { Crystals } from "#/game/eggs/eggRolls";
import { getActivePetOpts } from "#/game/pets/visitorRolls";
import { getDayString } from "#/lib/time";
import { randomUuid } from "#/lib/uuid";
import {
	type ActivePet,
	type EggInfo,
	useActivePetStore,
} from "#/state/activePets";
import { useWellnessStore } from "#/state/wellness";
import { rollEggPet } from "./rollEggPet";

/** Turns crystals into an egg. False, and nothing spent, when the nest is taken or they aren't held. */
export function incubateEgg(placed: Crystals): boolean {
	const active = useActivePetStore.getState();
	const wellness = useWellnessStore.getState();
	if (active.eggInfo) return false;
	if (!Object.values(placed).some((count) => count > 0)) return false;

	const activityCounter = { ...wellness.activityCounter };
	for (const [key, count] of Object.entries(placed)) {
		const kind: ActivityType = Number(key);
		const held = activityCounter[kind] ?? 0;
		if (!Number.isInteger(count) || count < 0 || count > held) return false;
		activityCounter[kind] = held - count;
	}

	active.set({
		eggInfo: {
			id: randomUuid(),
			crystalCounter: { ...placed },
			dayString: getDayString(),
			startedAt: new Date().toISOString(),
			bigEgg: wellness.planId === WellnessPlanId.freestyle,
		},
	});
	wellness.set({ activityCounter });
	return true;
}

/** The hatchling joins the visitors, however many they are. Nothing once this egg has left the nest. */
export function hatchEgg(egg: EggInfo): ActivePet | undefined {
	const { eggInfo, pets, set } = useActivePetStore.getState();
	if (!eggInfo || eggInfo.id !== egg.id) return undefined;
	const pet = { ...rollEggPet(eggInfo), ...getActivePetOpts() };
	set({ eggInfo: null, pets: [...pets, pet] });
	return pet;
}
