import { OnboardingStep } from "#/data/ids";
import type { SpeciesId } from "#/data/species";
import { type OnboardingState, useMainStore } from "#/state/main";

type Progress = OnboardingState["data"];
export type SurveyAnswer = string | string[];

/** Always from the latest record, so that an answer and the step after it both count. */
function change(fields: (data: Progress) => Partial<Progress>): void {
	useMainStore.getState().set(({ onboardingState: state }) => {
		if (!state) return {};
		const data = { ...state.data, ...fields(state.data) };
		return { onboardingState: { ...state, data } };
	});
}

/** From here on a restart continues where the player is. */
export function saveStarter(starterId: SpeciesId, starterName: string): void {
	useMainStore.getState().set({
		onboardingState: {
			step: OnboardingStep.Age,
			data: { starterId, starterName },
		},
	});
}

export function startSurvey(): void {
	change(() => ({ surveyAnswers: {}, currentQuestionIndex: 0 }));
}

export function saveAnswer(questionId: string, answer: SurveyAnswer): void {
	change(({ surveyAnswers }) => ({
		surveyAnswers: { ...surveyAnswers, [questionId]: answer },
	}));
}

export function moveOnFrom(questionIndex: number): void {
	change(() => ({ currentQuestionIndex: questionIndex + 1 }));
}

/** One question back, which is then asked afresh, like the one left behind. */
export function goBackFrom(
	questionIndex: number,
	questionIds: readonly string[],
): void {
	if (questionIndex <= 0) return;
	const forgotten = questionIds.slice(questionIndex - 1, questionIndex + 1);
	change(({ surveyAnswers = {} }) => ({
		surveyAnswers: Object.fromEntries(
			Object.entries(surveyAnswers).filter(([id]) => !forgotten.includes(id)),
		),
		currentQuestionIndex: questionIndex - 1,
	}));
}
