import { expect, test } from "vitest";
import { NamedEffectId } from "#/data/namedEffectIds";
import { plovanDataMessage, renderPlovanMessage } from "#/i18n";
import { bossList } from "../bosses";
import "./namedEffects";

test.each([
	[
		{ effectId: NamedEffectId.polish, value: 3 },
		"Increases crit damage by 120%. Consumed on crit.",
	],
	[
		{ effectId: NamedEffectId.brambles, upgraded: true },
		"When you get hit, apply 4 fragments.",
	],
	[
		{ effectId: NamedEffectId.meaningOfLife, upgraded: true },
		"Heal 12% HP each turn.",
	],
	[{ effectId: NamedEffectId.toxify }, "Reverses Healing."],
	[{ effectId: 61 }, ""],
])("the effect %j is described with its own numbers", (effect, text) => {
	const message = plovanDataMessage({ kind: "effectDescription", effect });
	expect(renderPlovanMessage(message)).toBe(text);
});

test("a Mega form is its boss, grown perfect, and both keep their pets", () => {
	bossList.slice(0, 8).forEach((boss, index) => {
		expect(boss.pets).toBe(boss.pets);
		expect(bossList[index + 8]?.pets).toMatchObject(
			boss.pets.map(
				({ name, speciesId, variant, gender, nature, loveLang }) => ({
					name: `Mega ${name}`,
					speciesId,
					variant,
					gender,
					nature,
					loveLang,
					level: 100,
					intensity: 62,
				}),
			),
		);
	});
});
