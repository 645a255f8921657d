import { expect, test } from "vitest";
import { SkillId } from "#/data/skillIds";
import {
	DisplayType,
	type TimedDisplay,
} from "#/game/battle/engine/displayRecords";
import type { ShownDisplay } from "#/game/battle/engine/playback";
import { MY_ID, OPP_ID } from "#/game/battle/engine/records";
import { PetMotionType } from "#/game/battle/engine/steps";
import { startBattle } from "#/testing/battle";
import { type Spacing, spaceOut } from "./spacing";
import { motionFor } from "./usePetMotionAtom";

const recordsOf = (skillId: SkillId, type: DisplayType) =>
	startBattle({ chanceToCrit: 0 }, {})
		.turn(skillId)
		.filter((record): record is TimedDisplay => "display" in record)
		.filter(({ display }) => display.type === type)
		.map((record, zIndex) => ({ ...record, zIndex }));

test.each([
	["SkevStrike", DisplayType.dmg, "shortLunge", "knockback"],
	["IceBreath", DisplayType.dmg, undefined, "knockback"],
	["Gatekeep", DisplayType.bigIconWord, undefined, "shake"],
] as const)("%s moves its caster and its foe", (skill, type, mine, theirs) => {
	const [record] = recordsOf(SkillId[skill], type) as [ShownDisplay];
	expect([motionFor(record, MY_ID), motionFor(record, OPP_ID)]).toEqual([
		mine && PetMotionType[mine],
		theirs && PetMotionType[theirs],
	]);
});

test("the numbers of a flurry show one after the other, and keep their turn when the first has gone", () => {
	const hits = recordsOf(SkillId.LeafVolley, DisplayType.dmg);
	const known = new WeakMap<ShownDisplay, Spacing>();
	const delays = (shown: typeof hits) =>
		spaceOut(shown, OPP_ID, known).map(({ spacing }) => spacing.delay);
	expect(delays(hits.slice(0, 3))).toEqual([0, 230, 460]);
	expect(delays(hits.slice(1))).toEqual([230, 460, 690]);
});
