/*
 * Adds the daily screens' route names and params to DeclaredRoutes by declaration merging;
 * undefined stands for a route that takes no params.
 */
import type { ItemId } from "#/data/itemIds";
import type { Pet } from "#/data/pet";

declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		AvatarMenu: undefined;
		QuestReward: {
			rewards: ({ itemId: ItemId; quantity: number } | { sm: number })[];
		};
		MonthlyEvent: undefined;
		EventReward: {
			sm?: number;
			zg?: number;
			itemId?: ItemId;
			quantity?: number;
		};
		TodoList: undefined;
		TodoCrystal: { pet: Pet };
		TodoEnergy: { pet: Pet };
		EditTodo: { todoId?: string } | undefined;
	}
}
