import { type ActivityType, WellnessPlanId } from "#/data/ids";
import type { Crystals } from "#/game/eggs/eggRolls";
import { EGG_DURATION } from "#/game/eggs/eggTime";
import { getActivePetOpts } from "#/game/pets/visitorRolls";
import { getEggReadyContent, onEggPrefix } from "#/game/reminders/egg";
import { safeScheduleNotificationAsync } from "#/game/reminders/queue";
import { getDayString, ONE_MINUTE } from "#/lib/time";
import { randomUuid } from "#/lib/uuid";
import {
	type ActivePet,
	type EggInfo,
	useActivePetStore,
} from "#/state/activePets";
import { useGeneralStore } from "#/state/general";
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

export async function scheduleEggPushNotif(): Promise<void> {
	const { pushNotifsEnabled, pushNotifsDisabledMap } =
		useGeneralStore.getState();
	if (!pushNotifsEnabled || pushNotifsDisabledMap.onEgg) return;
	await safeScheduleNotificationAsync({
		identifier: onEggPrefix + randomUuid(),
		content: getEggReadyContent(),
		trigger: { type: "date", date: Date.now() + EGG_DURATION + ONE_MINUTE },
	});
}

/** The hatchling joins the visitors, however many they are. Nothing once this egg has left the nest. */
export function hatchEgg(egg: EggInfo): ActivePet | undefined {
	const { eggInfo, pets, set } = useActivePetStore.getState();
	if (!eggInfo || eggInfo.id !== egg.id) return undefined;
	const pet = { ...rollEggPet(eggInfo), ...getActivePetOpts() };
	set({ eggInfo: null, pets: [...pets, pet] });
	return pet;
}
