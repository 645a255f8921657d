/*
 * Follows the player's answers from the saved progress to the finished starter, using the stores
 * themselves. Each test begins with `saveStarter`, because the survey functions change nothing
 * while there is no onboarding state. `completeOnboarding` then reads that record, and the tests
 * look at the pets, the log and the main store.
 */
import { beforeEach, expect, test } from "vitest";
import { genWildPet } from "#/data/genWildPet";
import { SpeciesId } from "#/data/species";
import { completeOnboarding } from "#/game/pets/starter";
import { useMainStore } from "#/state/main";
import { usePetLogStore } from "#/state/petLog";
import { usePetStore } from "#/state/pets";
import {
	goBackFrom,
	moveOnFrom,
	saveAnswer,
	saveStarter,
	startSurvey,
} from "./progress";
import { surveyQuestions } from "./survey/questions";

const progress = () => useMainStore.getState().onboardingState?.data;
const ids = surveyQuestions().map(({ id }) => id);

// The pet log isn't reset here, so a test that counts its entries has to compare with the count
// before.
beforeEach(() => {
	useMainStore.getState().set({ onboardingState: undefined, starterId: null });
	usePetStore.getState().set({ pets: [] });
});

test("answers are saved, and going back asks both questions afresh", () => {
	saveStarter(SpeciesId.Envy, " Pip ");
	startSurvey();
	for (const [index, answer] of ["18-24", "female", "other"].entries()) {
		saveAnswer(ids[index] as string, answer);
		// Moves on after the first two answers only, so the record stays at question 2 with its
		// answer saved.
		if (index < 2) moveOnFrom(index);
	}
	expect(progress()).toEqual({
		starterId: SpeciesId.Envy,
		starterName: " Pip ",
		surveyAnswers: {
			Age: "18-24",
			Gender: "female",
			HowDidYouHearAboutUs: "other",
		},
		currentQuestionIndex: 2,
	});

	// Forgets the answers to questions 1 and 2, which leaves the age.
	goBackFrom(2, ids);
	expect(progress()).toMatchObject({
		surveyAnswers: { Age: "18-24" },
		currentQuestionIndex: 1,
	});
	goBackFrom(1, ids);
	// Going back from the first question does nothing, so the index stays 0 and never turns
	// negative.
	goBackFrom(0, ids);
	expect(progress()).toMatchObject({
		surveyAnswers: {},
		currentQuestionIndex: 0,
	});
});

// The columns are the title, the chosen species, the typed name, and the species and name
// expected. 999 is no known species, so it becomes Anxious, and the empty name becomes that
// species' own.
test.each([
	["the hidden starter, its name trimmed", 0, "  Pip ", 0, "Pip"],
	["a blank name", 3, "   ", 3, "Anger"],
	["a species that nobody knows", 999, "", 1, "Anxious"],
])("the starter of %s", (_, chosen, typed, speciesId, name) => {
	saveStarter(chosen as SpeciesId, typed);
	completeOnboarding();
	const { pets } = usePetStore.getState();
	expect(pets).toMatchObject([
		{ speciesId, name, level: 1, stage: 1, interactions: 1, isStarter: true },
	]);
	expect(useMainStore.getState().starterId).toBe(speciesId);
	expect(pets[0]?.isVivid).toBe(false);
	for (const trait of ["intensity", "clarity", "stability"] as const) {
		expect(pets[0]?.[trait]).toBeGreaterThanOrEqual(40);
	}
});

test("pets that are there stay, and so does a starter among them", () => {
	const friend = genWildPet();
	usePetStore.getState().set({ pets: [friend] });
	for (const speciesId of [SpeciesId.Sad, SpeciesId.Anger]) {
		// Cleared so that the second round doesn't stop early. It chooses Anger, yet the Sad
		// starter from the first round stays and is the one recorded.
		useMainStore.getState().set({ starterId: null });
		saveStarter(speciesId, "Pip");
		completeOnboarding();
		expect(usePetStore.getState().pets).toMatchObject([
			friend,
			{ speciesId: SpeciesId.Sad, isStarter: true },
		]);
		expect(useMainStore.getState().starterId).toBe(SpeciesId.Sad);
	}
});

test("the starter is made once, after everything else is written", () => {
	saveStarter(SpeciesId.Sad, "Pip");
	const seen = () => usePetLogStore.getState().log[SpeciesId.Sad]?.[-1]?.count;
	const before = seen() ?? 0;
	const whenTheWorldOpens: unknown[] = [];
	// Notes the pets and the log count at each write to the main store. A single entry that
	// already holds one pet and the raised count shows that `starterId` comes last, and that the
	// second call writes nothing there.
	const stop = useMainStore.subscribe(({ starterId }) => {
		whenTheWorldOpens.push([
			starterId,
			usePetStore.getState().pets.length,
			seen(),
		]);
	});
	completeOnboarding();
	completeOnboarding();
	stop();
	expect(whenTheWorldOpens).toEqual([[SpeciesId.Sad, 1, before + 1]]);
	expect(seen()).toBe(before + 1);
});
