/*
 * Asks what is on the player's mind and then has `TextPrompter` put the questions that belong to
 * the chosen answer. The only state that changes here is `branch`: without one the three answers
 * show, with one the writing does. An activity that was begun earlier opens at its branch straight
 * away. The finished text goes to the host as `cbt`.
 */
import { useState } from "react";
import { ActivityType } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { begunActivity } from "#/game/wellness/begunActivity";
import { getPetDisplayName, plovanText } from "#/i18n";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { usePickedPrompt } from "./pickPrompt";
import { goodDayPrompts, stressSequences, unsurePrompts } from "./prompts";
import { Answer, Question } from "./Question";
import { TextPrompter } from "./TextPrompter";

/**
 * These names are kept along with a begun answer. After renaming one, an answer kept under the old
 * name no longer finds its branch, and the opening question shows instead.
 */
const branches = ["goodDay", "badDay", "idk"] as const;
type Branch = (typeof branches)[number];

export function PositivityActivity({
	pet,
	isActivityOfDay,
	setSkipLayoutAnimation,
	onComplete,
}: {
	pet: Pet;
	isActivityOfDay: boolean;
	setSkipLayoutAnimation: (skip: boolean) => void;
	onComplete: (result: { cbt: string }) => void;
}) {
	const name = getPetDisplayName(pet);
	// Read once per mount, because `TextPrompter` keeps rewriting the begun activity while the
	// player types.
	const [kept] = useState(() => begunActivity(ActivityType.CBT));
	const how = [isActivityOfDay, kept?.question] as const;
	// All three are picked at each render, though one at most is shown: hooks must not depend on
	// the branch.
	const stress = usePickedPrompt(stressSequences(name), ...how);
	const goodDay = usePickedPrompt(goodDayPrompts(name), ...how);
	const unsure = usePickedPrompt(unsurePrompts(name), ...how);
	// `find` also narrows the kept value to a `Branch`; anything unknown becomes undefined.
	const [branch, setBranch] = useState(() =>
		branches.find((it) => it === kept?.branch),
	);

	if (branch) {
		const picked = { badDay: stress, goodDay, idk: unsure }[branch];
		// `flat` lets a single prompt and a sequence go the same way: one prompt becomes a list of
		// one, a sequence stays as it is. `origin` is kept with the answer, so that the branch and
		// question can be found again after a return.
		return (
			<TextPrompter
				prompt={[picked.prompt].flat()}
				rerollPrompt={branch === "badDay" ? undefined : picked.reroll}
				origin={{ branch, question: picked.index }}
				activityType={ActivityType.CBT}
				setSkipLayoutAnimation={setSkipLayoutAnimation}
				onComplete={(cbt) => onComplete({ cbt })}
			/>
		);
	}

	// Returns the press handler for an answer, so `open("idk")` in the markup does not open
	// anything yet.
	const open = (chosen: Branch) => () => {
		setSkipLayoutAnimation(true);
		setBranch(chosen);
	};
	return (
		<DoubleTapShield>
			<Question>
				{plovanText(
					"ui:what_s_on_your_mind_a3e9a84f1f",
					"What's on your mind?",
				)}
			</Question>
			<Answer delay={300} onPress={open("goodDay")}>
				{plovanText("ui:happy_thoughts_a8000f47e7", "Happy thoughts!")}
			</Answer>
			<Answer delay={600} onPress={open("badDay")}>
				{plovanText(
					"ui:i_ve_got_some_stress_982b1879a1",
					"I've got some stress...",
				)}
			</Answer>
			<Answer delay={900} onPress={open("idk")}>
				???
			</Answer>
		</DoubleTapShield>
	);
}
