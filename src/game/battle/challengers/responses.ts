import type { Rarity } from "#/data/elements";
import type { ItemId } from "#/data/itemIds";
import { itemsById } from "#/data/items";
import type { PlovanMessage } from "#/i18n/messages";
import { choose, rollChance } from "#/lib/random";

export interface ChallengerResponse {
	/** Shown with `renderPlovanMessage`. */
	response: PlovanMessage | string;
	/** The friendship that it adds, or takes. */
	points: number;
}

/** `contrary`: on a repeated win, a throw at a friend or a gift to a foe. */
export type FoodResponse = (
	itemId: ItemId,
	isThrow: boolean,
	contrary: boolean,
) => ChallengerResponse;

/** The answer when the player keeps the snacks, given one entry a kind. */
export type TakingResponse = (snacks: readonly unknown[]) => ChallengerResponse;

/** A rule holds when all the conditions that it names do. */
interface SnackRule {
	thrown?: boolean;
	contrary?: true;
	/** Holds one time in two. */
	sometimes?: true;
	item?: ItemId;
	grades?: Rarity[];
	/** Of a list, any one. */
	points: number | number[];
	/** One item always gets the same of the lines. */
	lineByItem?: true;
	lines: PlovanMessage[];
}

/** The first rule that holds answers, so the last one names no condition. */
export const answersSnacks =
	(rules: SnackRule[]): FoodResponse =>
	(itemId, isThrow, contrary) => {
		const { rarity } = itemsById[itemId];
		const holds = (rule: SnackRule) =>
			(rule.thrown ?? isThrow) === isThrow &&
			(!rule.contrary || contrary) &&
			(rule.item ?? itemId) === itemId &&
			(rule.grades?.includes(rarity) ?? true) &&
			(!rule.sometimes || rollChance(0.5));
		const { lines, lineByItem, points } = rules.find(holds) as SnackRule;
		const seed = lineByItem && String(itemId);
		return {
			response: choose(lines, seed) as PlovanMessage,
			points: Array.isArray(points) ? (choose(points) as number) : points,
		};
	};

export const wishesWell =
	(response: PlovanMessage): TakingResponse =>
	() => ({ response, points: 1 });

/** It takes three kinds of snack to impress this challenger. */
export const respectsAHaul =
	(impressed: PlovanMessage, unmoved: PlovanMessage | string): TakingResponse =>
	(snacks) =>
		snacks.length > 2
			? { response: impressed, points: 1 }
			: { response: unmoved, points: 0 };
