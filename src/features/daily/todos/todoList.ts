import { dex, isKnownSpecies } from "#/data/dex";
import type { Pet } from "#/data/pet";
import { choose } from "#/lib/random";
import { randomUuid } from "#/lib/uuid";
import { trackEvent } from "#/platform/analytics";
import { type TodoItem, useWellnessStore } from "#/state/wellness";
import { isCrossedOut } from "./todoItems";

const ENOUGH_PETS = 20;

/** The pets that keep new to-dos company: the dearest, where there are enough of them. */
export function candidatePets(pets: readonly Pet[]): readonly Pet[] {
	const favorites = pets.filter((pet) => pet.favorite);
	const dear = pets.filter(
		({ speciesId, favorite, name }) =>
			isKnownSpecies(speciesId) &&
			(favorite || name !== dex[speciesId].species),
	);
	return [favorites, dear].find(({ length }) => length > ENOUGH_PETS) ?? pets;
}

/** Adds an empty to-do and gives its id. */
export function createTodo(candidates: readonly Pet[]): string {
	const id = randomUuid();
	const pet = choose(candidates);
	useWellnessStore.getState().addTodo({
		id,
		text: "",
		crossedOutAt: "",
		createdAt: new Date().toISOString(),
		remindAt: "",
		remindPushToken: "",
		dailyRecurring: false,
		...(pet && { petId: pet.id }),
	});
	void trackEvent("CreateTodo");
	return id;
}

const isOpen = (todo: TodoItem) => !isCrossedOut(todo.crossedOutAt);

/** The open ones, then those crossed out today. One without text and reminder isn't listed. */
export function listedTodos(todos: readonly TodoItem[]): TodoItem[] {
	const listed = todos.filter(({ text, remindAt }) => text || remindAt);
	return [...listed.filter(isOpen), ...listed.filter((todo) => !isOpen(todo))];
}

/** Keeps the listed to-dos, in this order. One that a sync brought during the drag comes first. */
export function reorderTodos(ids: readonly string[]): void {
	const places = new Map(ids.map((id, place) => [id, place]));
	const placeOf = ({ id }: TodoItem) => places.get(id) ?? -1;
	useWellnessStore.getState().set(({ todos }) => ({
		todos: listedTodos(todos).sort((a, b) => placeOf(a) - placeOf(b)),
	}));
}

/** Moves an open to-do one place up or down among the open ones. */
export function moveTodo(id: string, step: -1 | 1): void {
	const listed = listedTodos(useWellnessStore.getState().todos);
	const ids = listed.map((todo) => todo.id);
	const from = ids.indexOf(id);
	const pair = [listed[from], listed[from + step]];
	if (!pair.every((todo) => todo && isOpen(todo))) return;
	ids.splice(from, 1);
	ids.splice(from + step, 0, id);
	reorderTodos(ids);
}
