import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SpeciesId } from "#/data/species";
import { trackEvent } from "#/platform/analytics";
import { onBack } from "#/platform/back";
import { useMainStore } from "#/state/main";
import { StarterBackground } from "#/ui/backgrounds/StarterBackground";
import { playSound } from "#/ui/sound/sounds";
import { LetsLearnMoreAboutYou } from "./LetsLearnMoreAboutYou";
import { NameStarter } from "./NameStarter";
import { saveStarter, startSurvey } from "./progress";
import { StarterSelection } from "./StarterSelection";
import { OnboardingSurvey } from "./survey/OnboardingSurvey";
import { surveyQuestions } from "./survey/questions";

const trackStarter = (event: string, speciesId: SpeciesId) =>
	trackEvent(event, { speciesId, emotion: SpeciesId[speciesId] });

/** From the choice of a starter to the end of the survey, one thing at a time. */
export function PickStarterScreen() {
	const hasNamed = useMainStore((main) => !!main.onboardingState?.step);
	const inSurvey = useMainStore(
		(main) => main.onboardingState?.data.currentQuestionIndex !== undefined,
	);
	const savedStarter = useMainStore(
		(main) => main.onboardingState?.data.starterId,
	);
	const [picked, setPicked] = useState<SpeciesId | null>(null);
	const [naming, setNaming] = useState(false);

	useEffect(() => {
		if (!naming) return;
		return onBack(() => {
			setNaming(false);
			return true;
		});
	}, [naming]);

	function name(starterId: SpeciesId, typed: string) {
		trackStarter("NameStarter", starterId);
		setNaming(false);
		saveStarter(starterId, typed);
	}

	function phase() {
		if (naming && picked !== null) {
			return (
				<NameStarter
					starterId={picked}
					onName={(typed) => name(picked, typed)}
				/>
			);
		}
		if (hasNamed && inSurvey) {
			return <OnboardingSurvey questions={surveyQuestions()} />;
		}
		if (hasNamed) {
			return (
				<LetsLearnMoreAboutYou
					onNext={() => {
						trackEvent("StartOnboardingSurvey");
						startSurvey();
					}}
				/>
			);
		}
		return (
			<StarterSelection
				starterId={picked}
				setStarterId={setPicked}
				onDone={() => {
					if (picked === null) return;
					trackStarter("StarterPicked", picked);
					setNaming(true);
					playSound("success");
				}}
			/>
		);
	}

	return (
		<View style={{ flex: 1 }}>
			{/* Browsers fade an old landscape out at the end of its box: behind the
			    creatures and, as the empty view keeps that end free, over the new one. */}
			<View style={StyleSheet.absoluteFill}>
				<StarterBackground starterId={savedStarter ?? picked} />
				<View />
			</View>
			{phase()}
		</View>
	);
}
