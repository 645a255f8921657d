import { expect, test } from "vitest";
import { dex } from "#/data/dex";
import { playRandomBattle } from "#/testing/randomBattles";
import { bossList } from "../bosses";
import { skills } from "../skills/registry";

test("random battles through every species, move, trinket and boss keep the rules", () => {
	const battles = Array.from({ length: 1500 }, (_, index) =>
		playRandomBattle(`sample ${index}`),
	);
	const teams = battles.flatMap(({ teams }) => teams);
	const pets = teams.flatMap(({ pets }) => pets);
	const cast = battles.flatMap(({ state }) => state.skillsCast);
	const castIds = new Set(cast.map(({ skillId }) => skillId));

	expect(new Set(pets.map(({ speciesId }) => speciesId)).size).toBe(
		Object.keys(dex).length,
	);
	expect(new Set(teams.flatMap(({ trinkets }) => trinkets)).size).toBe(40);
	expect(
		bossList.filter((boss) => !teams.some(({ pets }) => pets === boss.pets)),
	).toEqual([]);
	expect(
		skills.filter(({ id, ability }) => ability.length > 0 && !castIds.has(id)),
	).toEqual([]);
});

test("a seed replays its battle", () => {
	const story = () =>
		playRandomBattle("again").state.players.flatMap(({ pets }) =>
			pets.map(({ state, effects, moves }) => ({ state, effects, moves })),
		);
	expect(story()).toEqual(story());
});
