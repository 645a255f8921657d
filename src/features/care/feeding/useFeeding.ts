/*
 * Serves a food to a pet and stages what follows. serve passes the food to feed: no result ends it
 * silently, a refusal is shown and ends it, and a meal is stored as lastMeal before its sounds and
 * screens are set on timers. The delays put the crunch first, then the success sound, then the
 * screens.
 */
import { useRef, useState } from "react";
import type { ItemId } from "#/data/itemIds";
import { renderPlovanMessage } from "#/i18n";
import { createTimers } from "#/lib/timers";
import { randomUuid } from "#/lib/uuid";
import { showAlert } from "#/platform/alerts";
import { navigationRef, useNavigation } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { feed, isSpecialFood, type Meal } from "./feed";

const CRUNCH_MS = 200;

export type LastMeal = Meal & { itemId: ItemId; key: string };

/** Feeds a pet, with the sounds and the screens that follow a meal. */
export function useFeeding(petId: string) {
	const navigation = useNavigation();
	// These outlive the screen: who closes it early still gets what the food was spent for.
	const [timers] = useState(createTimers);
	const [lastMeal, setLastMeal] = useState<LastMeal>();
	const isCrunchDue = useRef(false);

	function crunch() {
		// Meals served while a crunch is pending share it: two within 150 ms make one sound.
		if (isCrunchDue.current) return;
		isCrunchDue.current = true;
		timers.after(CRUNCH_MS, () => {
			isCrunchDue.current = false;
			playSound("crunch");
		});
	}

	function serve(itemId: ItemId) {
		const meal = feed(petId, itemId);
		if (!meal) return;
		if ("refusal" in meal) {
			const { title, native } = meal.refusal;
			if (native) showAlert(renderPlovanMessage(title));
			else navigation.navigate("AlertModal", { title });
			return;
		}
		// A fresh key tells two meals of the same food apart.
		setLastMeal({ ...meal, itemId, key: randomUuid() });
		crunch();
		if (isSpecialFood(itemId)) timers.after(300, () => playSound("success"));
		if (meal.wonOver) {
			// The screen may be closed when this fires, so it goes through navigationRef, not the
			// hook's navigation.
			timers.after(1000, () => {
				playSound("success");
				navigationRef.navigate("KeepPetDecision", { petId });
			});
		}
		// If the pet was also won over, this screen opens half a second after that one.
		if (meal.isNewVivid) {
			const { speciesId, stage, variant: vivid } = meal.after;
			timers.after(1500, () =>
				navigationRef.navigate("NewVivid", { speciesId, stage, vivid }),
			);
		}
	}

	return { lastMeal, serve };
}
