/*
 * Adds the params of the five dialog routes to the navigation module's types by declaration
 * merging. It has types only and does nothing at run time.
 */
import type { PetElement } from "#/data/elements";
import type { ItemId } from "#/data/itemIds";
import type { Pet } from "#/data/pet";
import type { BattlePetValues } from "#/game/battle/engine/records";
import type { PlovanMessage } from "#/i18n";

type Text = PlovanMessage | string;

type BattleStat =
	| "strength"
	| "focus"
	| "balance"
	| "calm"
	| "speed"
	| "critChance"
	| "critDmg"
	| "healing";

declare module "#/ui/navigation/navigation" {
	// Must stay an interface: a type alias of the same name would clash instead of merging.
	interface DeclaredRoutes {
		AlertModal: {
			title?: Text;
			desc?: Text;
			element?: PetElement;
			namedEffectId?: number;
			stat?: BattleStat;
			itemId?: ItemId;
		};
		/**
		 * A number is a battle effect's id; the object form marks a move that goes first or last.
		 */
		BattleTooltipModal: {
			tooltips: (number | { type: "priority" | "delay" })[];
		};
		PetBattleInfoModal: { values: Pet | BattlePetValues };
		TodoCompleteModal: { petId: string; title: Text; points: number };
		ConfirmModal: { title?: Text; desc?: Text; next: NextRoute };
	}
}
