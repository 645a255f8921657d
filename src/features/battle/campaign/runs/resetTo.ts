import { randomUuid } from "#/lib/uuid";
import type { PlovanNavigation, RouteParams } from "#/ui/navigation/navigation";

/** Makes a screen of a run the only one. The new key keeps an old one of that name from being reused. */
export function resetTo<Name extends "BattleMap" | "PetBattle">(
	navigation: PlovanNavigation,
	name: Name,
	params?: RouteParams[Name],
): void {
	navigation.reset({ index: 0, routes: [{ name, params, key: randomUuid() }] });
}
