import { syncTodoReminderAfterCross } from "#/game/reminders/todos";
import { ageOf, entryOfDay, getDayString, ONE_MINUTE } from "#/lib/time";
import { type TodoItem, useWellnessStore } from "#/state/wellness";

/** A to-do that is crossed out sooner than this after it was written pays nothing. */
const PAYS_AFTER_MS = 5 * ONE_MINUTE;

const isToday = (instant?: string) =>
	!!instant && getDayString(new Date(instant)) === getDayString();

/** A crossing lasts until local midnight. */
export const isCrossedOut = (crossedOutAt?: string): boolean =>
	isToday(crossedOutAt);

export const storedTodo = (id?: string): TodoItem | undefined =>
	useWellnessStore.getState().todos.find((todo) => todo.id === id);

function paidToday() {
	const today = entryOfDay(useWellnessStore.getState().history);
	return { points: today?.dailyTodoPoints ?? 0, ids: today?.paidTodos ?? [] };
}

/** What crossing it out now would pay: 30, 10, 5, 5, 1, 1 … through a day. */
export function calculatePoints(todo: TodoItem): number {
	const { id, pointsClaimedAt, dailyRecurring, createdAt } = todo;
	const { points: earned, ids } = paidToday();
	const hasPaid = dailyRecurring
		? isToday(pointsClaimedAt) || ids.includes(id)
		: !!pointsClaimedAt;
	const isOldEnough =
		!!Date.parse(createdAt) && ageOf(createdAt) > PAYS_AFTER_MS;
	if (hasPaid || !isOldEnough) return 0;
	if (earned >= 50) return 1;
	if (earned >= 40) return 5;
	return earned >= 30 ? 10 : 30;
}

/** Gives the points it paid. */
export function crossOutTodo(todo: TodoItem): number {
	const { set, upsert } = useWellnessStore.getState();
	const points = calculatePoints(todo);
	const now = new Date().toISOString();
	const crossing = {
		crossedOutAt: now,
		...(points > 0 && { pointsClaimedAt: now }),
	};
	set(({ xp, todos }) => ({
		xp: xp + points,
		todos: todos.map((other) =>
			other.id === todo.id ? { ...other, ...crossing } : other,
		),
	}));
	void syncTodoReminderAfterCross({ ...todo, ...crossing });
	if (points > 0) {
		const paid = paidToday();
		upsert({
			dailyTodoPoints: paid.points + points,
			...(todo.dailyRecurring && { paidTodos: [...paid.ids, todo.id] }),
		});
	}
	return points;
}

/** Points once paid stay. */
export function uncrossTodo(todo: TodoItem): void {
	useWellnessStore.getState().updateTodo(todo.id, { crossedOutAt: "" });
	void syncTodoReminderAfterCross({ ...todo, crossedOutAt: "" });
}

/** A press on the ring, for the to-do as it is stored by now. Gives the points it paid. */
export function toggleTodo(id: string): number {
	const todo = storedTodo(id);
	if (!todo) return 0;
	if (!isCrossedOut(todo.crossedOutAt)) return crossOutTodo(todo);
	uncrossTodo(todo);
	return 0;
}
