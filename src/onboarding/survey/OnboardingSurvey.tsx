import { useEffect, useEffectEvent, useState } from "react";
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
import {
	AppearanceAnimation,
	FadeIn,
	MyButton,
	MyText,
	Page,
	smColor,
} from "#/ui";
import { Place } from "#/ui/places/StarterBackground";
import { Sticker } from "#/ui/stickers";
import { paleMorning } from "../dawn";
import {
	goBackFrom,
	keepAnswer,
	moveOnFrom,
	type SurveyAnswer,
} from "../progress";
import { CompletionAnimation } from "./CompletionAnimation";
import { chosenBase, OptionButton, TextOption } from "./OptionButton";
import { usePendingStep } from "./pendingStep";
import type { SurveyOption, SurveyQuestion } from "./questions";
import { SURVEY_WIDTH, SurveyHeader } from "./SurveyHeader";

interface AnsweringProps {
	question: SurveyQuestion;
	answer: SurveyAnswer | undefined;
	onAnswer: (answer: SurveyAnswer) => void;
}

const isTight = ({ options }: SurveyQuestion) => options.length > 5;

function SingleChoiceQuestion(
	props: AnsweringProps & { onChosen: (option: SurveyOption) => void },
) {
	const { question, answer, onAnswer, onChosen } = props;
	return question.options.map((option) => {
		const choice = {
			option,
			chosen: option.id === answer,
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

function MultipleChoiceQuestion({
	question,
	answer,
	onAnswer,
}: AnsweringProps) {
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

/** Seven questions, one at a time; after the last one the world gets ready. */
export function OnboardingSurvey({
	questions,
}: {
	questions: SurveyQuestion[];
}) {
	const { top, bottom } = useSafeAreaInsets();
	const index = useMainStore(
		(main) => main.onboardingState?.data.currentQuestionIndex ?? 0,
	);
	const answers = useMainStore(
		(main) => main.onboardingState?.data.surveyAnswers,
	);
	const [backwards, setBackwards] = useState(false);
	const step = usePendingStep();
	const question = questions[index];

	function handleNext() {
		setBackwards(false);
		moveOnFrom(index);
	}
	function handleBack() {
		step.cancel();
		setBackwards(true);
		goBackFrom(
			index,
			questions.map(({ id }) => id),
		);
	}

	const systemBack = useEffectEvent(() => {
		if (!question || index === 0) return false;
		handleBack();
		return true;
	});
	useEffect(() => onBack(() => systemBack()), []);

	if (!question) return <CompletionAnimation />;

	const answer = answers?.[question.id];
	const answering = {
		question,
		answer,
		onAnswer(given: SurveyAnswer) {
			trackEvent(`OnboardingSurvey_${question.id}`, { answer: given });
			keepAnswer(question.id, given);
		},
	};
	const several = question.type === "multiple-choice";
	const Entrance = backwards ? SlideInLeft : SlideInRight;

	return (
		<Page style={{ flex: 1, paddingTop: top }}>
			<View style={StyleSheet.absoluteFill}>
				<Place place={paleMorning} />
			</View>
			<FadeIn style={{ flex: 1, overflow: "hidden" }}>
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
					<ScrollView
						showsVerticalScrollIndicator={false}
						contentContainerStyle={[
							styles.question,
							{ paddingBottom: bottom + (several ? 92 : 20) },
						]}
					>
						<Sticker id={question.stickerId} style={styles.sticker} />
						<MyText role="heading" style={styles.title}>
							{question.title}
						</MyText>
						{question.subtitle && (
							<MyText fs={13} style={styles.subtitle}>
								{question.subtitle}
							</MyText>
						)}
						<View
							role={several ? "group" : "radiogroup"}
							aria-label={question.title}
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
						<AppearanceAnimation
							pointerEvents="box-none"
							style={[styles.next, { bottom: bottom + 16 }]}
						>
							<MyButton
								onPress={handleNext}
								style={[styles.nextButton, { backgroundColor: chosenBase }]}
								innerStyle={{ backgroundColor: smColor, minHeight: 54 }}
								textStyle={{ color: "#fff", fontSize: 16 }}
							>
								{plovanText("ui:next_1ff57a29d7", "Next")}
							</MyButton>
						</AppearanceAnimation>
					)}
				</Animated.View>
			</FadeIn>
		</Page>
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
		fontWeight: "600",
		lineHeight: 26,
		textAlign: "center",
	},
	subtitle: { opacity: 0.64, textAlign: "center" },
	options: {
		backgroundColor: "rgba(0, 0, 0, 0.05)",
		borderRadius: 24,
		gap: 12,
		marginTop: 20,
		padding: 16,
		paddingTop: 20,
	},
	next: {
		alignItems: "center",
		left: 0,
		paddingHorizontal: 20,
		position: "absolute",
		right: 0,
	},
	nextButton: { maxWidth: SURVEY_WIDTH - 40, width: "100%" },
});
