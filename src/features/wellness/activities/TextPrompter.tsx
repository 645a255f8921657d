/*
 * Puts one prompt after another and takes a written answer to each. Every change goes both to the
 * state and to the kept activity, from which a later mount picks up the text and the step. After
 * the last prompt the answer goes to the host, except that a goal first passes through
 * `GoalSizes`. While there is text that is not filed yet, `useWritingGuard` is active and gets a
 * callback that forgets the kept activity.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ActivityType } from "#/data/ids";
import {
	begunActivity,
	forgetActivity,
	keepActivity,
	type WrittenAnswer,
} from "#/game/wellness/begunActivity";
import { type PlovanMessage, plovanText, renderPlovanMessage } from "#/i18n";
import { entryOfDay } from "#/lib/time";
import { useWellnessStore } from "#/state/wellness";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { Touchable } from "#/ui/buttons/Touchable";
import { Input } from "#/ui/forms/Input";
import { Icon } from "#/ui/icons/Icon";
import { FadeIn } from "#/ui/motion/entrance";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { useWritingGuard } from "../useWritingGuard";
import { GoalSizes } from "./GoalSizes";
import { Question } from "./Question";

const MAX_ANSWER = 255;

interface TextPrompterProps {
	/** Answered in order; only the last answer is handed back. */
	prompt: readonly PlovanMessage[];
	/**
	 * Also the key under which the begun activity is read, kept and forgotten.
	 */
	activityType: ActivityType;
	/**
	 * `goalSize` comes with goals only, as the number that `GoalSizes` hands back.
	 */
	onComplete: (answer: string, goalSize?: number) => void;
	/**
	 * Without it the shuffle icon is not shown.
	 */
	rerollPrompt?: () => void;
	setSkipLayoutAnimation: (skip: boolean) => void;
	/** Where the host finds the questions again. */
	origin?: Pick<WrittenAnswer, "question" | "branch">;
}

/** The body of the writing activities. */
export function TextPrompter({
	prompt,
	activityType,
	onComplete,
	rerollPrompt,
	setSkipLayoutAnimation,
	origin,
}: TextPrompterProps) {
	// Only the starting point for the state below. Later reads call `begunActivity` again, since
	// typing changes what is kept.
	const [kept] = useState(() => begunActivity(activityType));
	const [answer, setAnswer] = useState(kept?.answer ?? "");
	// The kept step can lie beyond a shorter list: step 3 with two prompts starts at index 1. The
	// list needs at least one prompt, as an empty one would give -1.
	const [index, setIndex] = useState(
		Math.min(kept?.step ?? 0, prompt.length - 1),
	);
	const [asksSize, setAsksSize] = useState(false);
	// A repeat is filed at once, and the player can come back here from today's card.
	const isFiled = useWellnessStore(({ history }) =>
		Object.values(entryOfDay(history)?.extras?.at(-1) ?? {}).includes(answer),
	);
	// Blank text has nothing to lose, so it does not count as writing.
	useWritingGuard(answer.trim() !== "" && !isFiled, () =>
		forgetActivity(activityType),
	);

	// Whose reward is owed for a day can put the answer in other words, all of them.
	const owedDay = useRef(kept?.day);
	// Blank text forgets the kept activity, so nothing empty is ever picked up later; other text
	// is kept together with its step and origin.
	function write(text: string) {
		setAnswer(text);
		// Read before the activity can be forgotten below. If the player empties the field, the
		// kept day goes with it, and the ref still has it when typing starts again.
		const day = begunActivity(activityType)?.day ?? owedDay.current;
		owedDay.current = day;
		if (text.trim())
			keepActivity({ ...origin, activityType, day, answer: text, step: index });
		else forgetActivity(activityType);
	}

	// Another prompt keeps what was typed.
	const question = origin?.question;
	// A new prompt changes only the question's number; text, day and step are carried over.
	// Nothing is written where no text is kept or the number is already right.
	useEffect(() => {
		const begun = begunActivity(activityType);
		if (begun?.answer && begun.question !== question)
			keepActivity({ ...begun, question });
	}, [activityType, question]);

	// An empty answer goes nowhere. With three prompts, index 0 and 1 move on and index 2 is the
	// last: it completes the activity, or asks for the size of a goal.
	function next() {
		if (!answer) return;
		const isLast = index === prompt.length - 1;
		if (isLast && activityType !== ActivityType.Goal) return onComplete(answer);
		setSkipLayoutAnimation(false);
		if (isLast) return setAsksSize(true);
		// Empties the field and forgets the kept text before the next prompt. The new step is kept
		// as soon as something is typed there.
		write("");
		setIndex(index + 1);
	}

	// The key remounts the field for each prompt, so it fades in and takes the focus again.
	return (
		<View>
			{asksSize ? (
				<GoalSizes goal={answer} onPick={(size) => onComplete(answer, size)} />
			) : (
				<FadeIn key={index} duration={300} style={{ gap: 8 }}>
					<Question>{renderPlovanMessage(prompt[index])}</Question>
					<Input
						label={plovanText("ui:your_answer_d0e869b777", "Your answer")}
						value={answer}
						onChangeText={write}
						maxLength={MAX_ANSWER}
						autoCapitalize="sentences"
						autoFocus
						multiline
						noBottomMargin
						style={styles.field}
					/>
					<ActionButton buttonType="Neutral" onPress={next} style={styles.next}>
						{plovanText("ui:next_1ff57a29d7", "Next")}
					</ActionButton>
				</FadeIn>
			)}
			{rerollPrompt && (
				<FadeIn delay={2000} duration={1000} style={styles.reroll}>
					<Touchable
						label={plovanText("ui:another_prompt_8efb1e047d", "Another prompt")}
						reach={12}
						onPress={() => {
							tapFeedback();
							rerollPrompt();
						}}
					>
						<Icon
							name="shuffle-variant"
							size={20}
							color="white"
							style={{ opacity: 0.5 }}
						/>
					</Touchable>
				</FadeIn>
			)}
		</View>
	);
}

const styles = StyleSheet.create({
	field: {
		color: "white",
		lineHeight: 22,
		maxHeight: 150,
		minHeight: 124,
		textAlignVertical: "top",
	},
	next: { marginTop: 8 },
	reroll: { left: -7, position: "absolute", top: -7 },
});
