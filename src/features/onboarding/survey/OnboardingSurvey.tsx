/*
 * Shows the survey one question at a time, with the store's question index picking the page. A tap
 * on an option is tracked and saved at once. A single choice then plans the move to the next
 * question after a short wait, while a multiple choice stays until Next is pressed. The header
 * arrow and the system back share one handler, which cancels a planned move before it goes back.
 * Once the index passes the last question, the completion animation takes the page's place.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import Animated, {
	SlideInLeft,
	SlideInRight,
	SlideOutLeft,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { plovanText } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { onBack } from "#/platform/back";
import { useMainStore } from "#/state/main";
import { Place } from "#/ui/backgrounds/StarterBackground";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { MyButton } from "#/ui/buttons/MyButton";
import { usePendingStep } from "#/ui/hooks/timers";
import { useLatest } from "#/ui/hooks/useLatest";
import { Page } from "#/ui/layout/Card";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { Sticker } from "#/ui/stickers/Sticker";
import { primaryFonts } from "#/ui/text/fonts";
import { MyText } from "#/ui/text/MyText";
import { smDarkColor } from "#/ui/theme";
import { mist, paleMorning } from "../dawn";
import {
	goBackFrom,
	moveOnFrom,
	type SurveyAnswer,
	saveAnswer,
} from "../progress";
import { CompletionAnimation } from "./CompletionAnimation";
import { chosenBase, OptionButton, TextOption } from "./OptionButton";
import type { SurveyOption, SurveyQuestion } from "./questions";
import { SURVEY_WIDTH, SurveyHeader } from "./SurveyHeader";

interface AnswerProps {
	question: SurveyQuestion;
	answer: SurveyAnswer | undefined;
	onAnswer: (answer: SurveyAnswer) => void;
}

/**
 * Seven age ranges or six reasons get the lower rows; the five support areas keep the normal
 * height.
 */
const isTight = ({ options }: SurveyQuestion) => options.length > 5;

function SingleChoiceQuestion(
	props: AnswerProps & { onChosen: (option: SurveyOption) => void },
) {
	const { question, answer, onAnswer, onChosen } = props;
	return question.options.map((option) => {
		const choice = {
			option,
			chosen: option.id === answer,
			// Saving comes first, so the option can be drawn as chosen during the wait before the
			// page changes.
			onPress() {
				onAnswer(option.id);
				onChosen(option);
			},
		};
		return option.textButton ? (
			<TextOption key={option.id} {...choice} />
		) : (
			<OptionButton
				key={option.id}
				{...choice}
				centered={question.centered}
				tight={isTight(question)}
			/>
		);
	});
}

/**
 * Keeps the answer as a list of ids in the order they were ticked. With ["bored"] stored, a tap on
 * "overwhelmed" gives ["bored", "overwhelmed"], and another tap on "bored" leaves ["overwhelmed"].
 * Each tap hands on a new array and leaves the stored one unchanged.
 */
function MultipleChoiceQuestion({ question, answer, onAnswer }: AnswerProps) {
	// No answer yet, or a single id stored as a plain string, counts as nothing ticked.
	const ticked = Array.isArray(answer) ? answer : [];
	return question.options.map((option) => {
		const chosen = ticked.includes(option.id);
		return (
			<OptionButton
				key={option.id}
				option={option}
				chosen={chosen}
				tickable
				tight={isTight(question)}
				onPress={() =>
					onAnswer(
						chosen
							? ticked.filter((id) => id !== option.id)
							: [...ticked, option.id],
					)
				}
			/>
		);
	});
}

interface QuestionPageProps {
	questions: SurveyQuestion[];
	index: number;
	question: SurveyQuestion;
}

function QuestionPage({ questions, index, question }: QuestionPageProps) {
	const { top, bottom } = useSafeAreaInsets();
	const answers = useMainStore(
		(main) => main.onboardingState?.data.surveyAnswers,
	);
	// Lives here rather than in the animated view, because that view is keyed by question and
	// mounts anew each time, while this component stays and remembers the direction.
	const [backwards, setBackwards] = useState(false);
	const step = usePendingStep();

	// Serves both the Next button and the planned step. A planned step keeps the index of the
	// render in which the option was tapped, so it moves on from the question that was answered.
	function handleNext() {
		setBackwards(false);
		moveOnFrom(index);
	}
	function handleBack() {
		// Must come before going back: a choice made less than 350 ms ago still has its step
		// waiting, and that step would run after the player has left the question.
		step.cancel();
		setBackwards(true);
		goBackFrom(
			index,
			questions.map(({ id }) => id),
		);
	}

	// Returns false at the first question, where there is nothing to go back to, and true once it
	// has handled the press itself.
	const systemBack = useLatest(() => {
		if (index === 0) return false;
		handleBack();
		return true;
	});
	// Whatever onBack returns becomes the effect's cleanup.
	useEffect(() => onBack(systemBack), [systemBack]);

	const answer = answers?.[question.id];
	const answering = {
		question,
		answer,
		// Runs on each tap, so a multiple choice sends its whole current list every time. The
		// question id is both the end of the event name and the key of the saved answer; changing
		// it would split the statistics and lose sight of answers already stored.
		onAnswer(given: SurveyAnswer) {
			trackEvent(`OnboardingSurvey_${question.id}`, { answer: given });
			saveAnswer(question.id, given);
		},
	};
	const several = question.type === "multiple-choice";
	// Read when the keyed view mounts, so the new question comes in from the left after a step
	// back and from the right otherwise.
	const Entrance = backwards ? SlideInLeft : SlideInRight;

	return (
		<View style={{ flex: 1, overflow: "hidden", paddingTop: top }}>
			<SurveyHeader
				progress={((index + 1) / (questions.length + 1)) * 100}
				onBack={index > 0 ? handleBack : undefined}
			/>
			<Animated.View
				key={question.id}
				entering={Entrance.duration(400)}
				exiting={SlideOutLeft.duration(400)}
				style={{ flex: 1 }}
			>
				<DoubleTapShield style={{ flex: 1 }}>
					<ScrollView
						showsVerticalScrollIndicator={false}
						contentContainerStyle={[
							styles.question,
							{ paddingBottom: bottom + (several ? 96 : 20) },
						]}
					>
						<Sticker id={question.stickerId} style={styles.sticker} />
						<MyText
							role="heading"
							style={[styles.title, { fontFamily: primaryFonts.semibold }]}
						>
							{question.title}
						</MyText>
						{question.subtitle && (
							<MyText fs={13} quiet={0.64} style={styles.subtitle}>
								{question.subtitle}
							</MyText>
						)}
						<View
							role={several ? "group" : "radiogroup"}
							aria-label={question.title}
							// Android's screen reader would read the question twice.
							importantForAccessibility="no"
							style={styles.options}
						>
							{several ? (
								<MultipleChoiceQuestion {...answering} />
							) : (
								<SingleChoiceQuestion
									{...answering}
									onChosen={({ textButton }) =>
										step.plan(handleNext, textButton ? 250 : 350)
									}
								/>
							)}
						</View>
					</ScrollView>
					{several && answer && answer.length > 0 && (
						<View pointerEvents="box-none" style={styles.foot}>
							<FadeIn pointerEvents="none" style={StyleSheet.absoluteFill}>
								<Place place={mist} />
							</FadeIn>
							<AppearanceAnimation
								pointerEvents="box-none"
								style={[styles.next, { paddingBottom: bottom + 16 }]}
							>
								<MyButton
									onPress={handleNext}
									style={[styles.nextButton, { backgroundColor: chosenBase }]}
									innerStyle={{ backgroundColor: smDarkColor, minHeight: 54 }}
									textStyle={{ color: "#fff", fontSize: 16 }}
								>
									{plovanText("ui:next_1ff57a29d7", "Next")}
								</MyButton>
							</AppearanceAnimation>
						</View>
					)}
				</DoubleTapShield>
			</Animated.View>
		</View>
	);
}

/** Seven questions, one at a time; after the last one the world gets ready. */
export function OnboardingSurvey({
	questions,
}: {
	questions: SurveyQuestion[];
}) {
	// Without onboarding state the survey starts at the first question.
	const index = useMainStore(
		(main) => main.onboardingState?.data.currentQuestionIndex ?? 0,
	);
	// With seven questions the valid indexes are 0 to 6; index 7 finds nothing here, and that is
	// what brings up the completion animation.
	const question = questions[index];
	return (
		<FadeIn style={{ flex: 1 }}>
			<Page style={{ flex: 1 }}>
				<View style={StyleSheet.absoluteFill}>
					<Place place={paleMorning} />
				</View>
				{question ? (
					<QuestionPage
						questions={questions}
						index={index}
						question={question}
					/>
				) : (
					<CompletionAnimation />
				)}
			</Page>
		</FadeIn>
	);
}

const styles = StyleSheet.create({
	question: {
		alignSelf: "center",
		flexGrow: 1,
		justifyContent: "center",
		maxWidth: SURVEY_WIDTH,
		paddingHorizontal: 20,
		width: "100%",
	},
	sticker: { alignSelf: "center", marginBottom: 4 },
	title: {
		fontSize: 18,
		lineHeight: 26,
		textAlign: "center",
	},
	subtitle: { textAlign: "center" },
	options: {
		backgroundColor: "rgba(0, 0, 0, 0.05)",
		borderRadius: 24,
		gap: 12,
		marginTop: 20,
		padding: 16,
		paddingTop: 20,
	},
	foot: { bottom: 0, left: 0, position: "absolute", right: 0 },
	next: { alignItems: "center", paddingHorizontal: 20, paddingTop: 28 },
	nextButton: { maxWidth: SURVEY_WIDTH - 40, width: "100%" },
});
