import { plovanText } from "#/i18n";
import { ONE_MINUTE } from "#/lib/time";
import { randomUuid } from "#/lib/uuid";
import { useGeneralStore } from "#/state/general";
import { EGG_DURATION } from "../eggs/eggTime";
import { safeScheduleNotificationAsync } from "./queue";

export const onEggPrefix = "onEgg3:";

export const getEggReadyContent = () => ({
	title: plovanText("ui:nimbrel_507fd5cfef", "Nimbrel"),
	body: plovanText("ui:your_egg_is_ready_ec5df57e82", "Your egg is ready!"),
});

/** For an egg that begins to incubate now. */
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
