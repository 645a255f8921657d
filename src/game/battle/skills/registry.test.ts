import { expect, test, vi } from "vitest";
import { dex } from "#/data/dex";
import { canUseMove, getRandomMoves } from "#/data/moveDecks";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { speciesPresets } from "#/data/speciesMoves";
import { getSkillDisplay } from "#/i18n";
import { seededDraws } from "#/lib/random";
import { SkillTarget } from "../abilities/steps";
import { isKnownSkill, skillMap, skills } from "./registry";

test("a move of a newer version reads as a mystery, and stays unknown", () => {
	for (const id of [SkillId.ScorchingStrike, 500 as SkillId]) {
		expect(skillMap[id]).toMatchObject({
			id,
			name: "Mystery move",
			ability: [],
		});
		expect(skillMap[id]).toBe(skillMap[id]);
		expect(isKnownSkill(id)).toBe(false);
	}
	expect(isKnownSkill(SkillId.Jitters)).toBe(true);
});

test("each skill is registered once, and its card shows its own texts", () => {
	expect(new Set(skills.map(({ id }) => id)).size).toBe(skills.length);
	for (const skill of skills) {
		const { name, description, upgradedDescription } = getSkillDisplay(skill);
		expect([name, description, upgradedDescription]).toEqual([
			skill.name,
			skill.description,
			skill.upgradedDescription,
		]);
	}
});

test("a card's upgrade changes something, and one for its caster alone plays there", () => {
	// A card without steps becomes another in each turn.
	for (const { id, ability, animation, upgradeable } of skills.filter(
		(skill) => skill.ability.length > 0,
	)) {
		if (upgradeable) {
			expect(JSON.stringify(ability), SkillId[id]).toMatch(
				/"type":"dmg"|"upgraded":true/,
			);
		}
		if (ability.every(({ target }) => target === SkillTarget.caster)) {
			const first = animation[0] ?? { caster: true };
			expect(first.caster, SkillId[id]).toBe(true);
		}
	}
});

test("the species' lists and the skills' records agree on who casts what", () => {
	for (const species of Object.keys(dex).map(Number)) {
		const preset = speciesPresets[species as SpeciesId];
		const signatures = skills.filter((skill) =>
			skill.speciesCanCast.includes(species),
		);
		expect(signatures.map(({ id }) => id)).toEqual(
			preset?.signature === undefined ? [] : [preset.signature],
		);
		for (const id of preset?.skills ?? []) {
			expect(skillMap[id].elementsCanCast).toEqual([preset?.element]);
		}
	}
});

test.each([
	[SpeciesId.Anxious, SkillId.Girlboss],
	[SpeciesId.Gluttony, SkillId.Gatekeep],
])(
	"random decks of species %i reach all it may use but the move for the other stat",
	(speciesId, unsuited) => {
		vi.spyOn(Math, "random").mockImplementation(seededDraws("decks"));
		const pet = { speciesId };
		const drawn = Array.from({ length: 300 }, () => getRandomMoves(pet))
			.flat()
			.map((move) => move.skillId);
		const usable = skills.filter((skill) => canUseMove(skill, pet));
		expect(drawn).not.toContain(unsuited);
		expect(new Set([...drawn, unsuited])).toEqual(
			new Set(usable.map(({ id }) => id)),
		);
	},
);
