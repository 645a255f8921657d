import { useState } from "react";
import { ActivityType } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { getPetDisplayName, plovanText } from "#/i18n";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { usePickedPrompt } from "./pickPrompt";
import { goodDayPrompts, stressSequences, unsurePrompts } from "./prompts";
import { Answer, Question } from "./Question";
import { TextPrompter } from "./TextPrompter";

type Branch = "goodDay" | "badDay" | "idk";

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
	const stress = usePickedPrompt(stressSequences(name), isActivityOfDay);
	const goodDay = usePickedPrompt(goodDayPrompts(name), isActivityOfDay);
	const unsure = usePickedPrompt(unsurePrompts(name), isActivityOfDay);
	const [branch, setBranch] = useState<Branch>();

	if (branch) {
		const prompts = {
			badDay: { prompt: stress.prompt },
			goodDay: { prompt: [goodDay.prompt], rerollPrompt: goodDay.reroll },
			idk: { prompt: [unsure.prompt], rerollPrompt: unsure.reroll },
		};
		return (
			<TextPrompter
				{...prompts[branch]}
				activityType={ActivityType.CBT}
				setSkipLayoutAnimation={setSkipLayoutAnimation}
				onComplete={(cbt) => onComplete({ cbt })}
			/>
		);
	}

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
