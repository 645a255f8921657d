import { TutProgress } from "#/data/ids";
import { useMainStore } from "#/state/main";
import { StarterBackground } from "#/ui/backgrounds/StarterBackground";
import { useTimeout, useTimers } from "#/ui/hooks/timers";
import { UpdateViewDimensions } from "#/ui/layout/viewDimensions";
import { useNavigation } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { useWorldMusic } from "#/ui/sound/worldMusic";
import { AffirmationKiteShortcut } from "./AffirmationKiteShortcut";
import { BuddyAvatarButton } from "./BuddyAvatarButton";
import { MonthlyEventIcon } from "./MonthlyEventIcon";
import { MainMenu } from "./menu/MainMenu";
import { PlantSection } from "./plants/PlantSection";
import { TutorialHeader } from "./TutorialHeader";
import { useReleaseNotes } from "./useReleaseNotes";
import { PetSpawner } from "./visitors/PetSpawner";

/** Each step of the tutorial opens its card once, when the player is in the world. */
function useTutorialCard() {
	const navigation = useNavigation();
	const soundTimers = useTimers({ whileCovered: true });
	const isCardDue = useMainStore(
		(main) => main.tutProgress !== TutProgress.done && !main.shownCurrTutModal,
	);
	function openCard() {
		navigation.navigate("TutCard");
		useMainStore.getState().set({ shownCurrTutModal: true });
		soundTimers.after(200, () => playSound("tutorialModal"));
	}
	useTimeout(openCard, isCardDue ? 500 : null);
}

/** The player's world: home of the game, under everything else that opens. */
export function PlovanScreen() {
	const navigation = useNavigation();
	const bgId = useMainStore((main) => main.bgId);
	const starterId = useMainStore((main) => main.starterId);
	const tutProgress = useMainStore((main) => main.tutProgress);
	const isTutorialDone = tutProgress === TutProgress.done;
	useWorldMusic();
	useTutorialCard();
	useReleaseNotes();
	const world = (
		<>
			<StarterBackground bgId={bgId} starterId={starterId} />
			<PlantSection
				onPress={(plantId) => {
					if (plantId) navigation.navigate("ViewActivePlant", { plantId });
				}}
			/>
			<PetSpawner />
			<BuddyAvatarButton />
		</>
	);
	return (
		<UpdateViewDimensions>
			<MainMenu world={world}>
				<MonthlyEventIcon />
				{isTutorialDone ? (
					<AffirmationKiteShortcut />
				) : (
					<TutorialHeader tutProgress={tutProgress} />
				)}
			</MainMenu>
		</UpdateViewDimensions>
	);
}
