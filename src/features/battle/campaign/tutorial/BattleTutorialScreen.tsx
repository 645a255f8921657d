import { BattleTutProgress } from "#/data/npcs";
import { useGeneralStore } from "#/state/general";
import { useRouteParams } from "#/ui/navigation/navigation";
import { HoodedFigureMessage } from "./HoodedFigureMessage";
import { LeavePlovanAnimation } from "./LeavePlovanAnimation";
import { TutVictoryMessage } from "./TutVictoryMessage";

/** The three scenes around the first battle. The stored step decides, so a restart resumes it. */
export function BattleTutorialScreen() {
	const enemyPet = useRouteParams("BattleTutorial")?.enemyPet;
	const progress = useGeneralStore((general) => general.battleTutProgress);
	if (progress === BattleTutProgress.start) return <LeavePlovanAnimation />;
	if (progress === BattleTutProgress.victoryMessage)
		return <TutVictoryMessage enemyPet={enemyPet} />;
	return <HoodedFigureMessage />;
}
