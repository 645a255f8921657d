import type { ItemId } from "#/data/itemIds";

declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		AvatarMenu: undefined;
		SwapBuddy: undefined;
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
		EditTodo: { todoId?: string } | undefined;
	}
}
