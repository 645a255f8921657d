import type { PlovanNavigation } from "#/ui/navigation/navigation";

/** Where every run ends: the choice of a challenger, with the world under it. */
export function resetToChallengers(navigation: PlovanNavigation): void {
	navigation.reset({
		index: 1,
		routes: [{ name: "Plovan" }, { name: "ChooseChallenger" }],
	});
}
