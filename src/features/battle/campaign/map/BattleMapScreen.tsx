/*
 * Draws the open encounters of the current run as wandering pets, and sends a press on one to its
 * preview. What it shows comes from the battle store, so a change of encounters, depth or
 * challenge type redraws it. An empty list of encounters makes it call `fillRun`, which is how one
 * depth leads on to the next.
 */
import { useEffect } from "react";
import { BgId, ChallengeType } from "#/data/ids";
import { getChallengerStage } from "#/game/battle/challengers/table";
import { useBattleStore } from "#/state/battle";
import { EmoteExclamation } from "#/ui/badges/PinkExclamation";
import { Pointer } from "#/ui/motion/Pointer";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { fillRun } from "../runs/run";
import { SkevPage } from "../SkevPage";
import { LeaveRunButton } from "./LeaveRunButton";
import { MapChallenger } from "./MapChallenger";
import { RoamingPet } from "./RoamingPet";
import { RunHints } from "./RunHints";
import { SiblingGameBanner } from "./SiblingGameBanner";

/** The hub of a run: its open encounters wander over the stage's landscape. */
export function BattleMapScreen() {
	const navigation = useNavigation();
	const encounters = useBattleStore((run) => run.encounters);
	const depth = useBattleStore((run) => run.depth);
	const kind = useBattleStore((run) => run.challengeType);
	const stageBg = useBattleStore(
		(run) => getChallengerStage(run.npc, run.stage)?.bg,
	);
	// Depends on the list itself and not on its length, so replacing one empty list by another
	// runs the check again.
	useEffect(() => {
		if (encounters.length === 0) fillRun();
	}, [encounters]);

	const isTutorial = kind === ChallengeType.tut;
	const isRegular = kind === ChallengeType.regular;
	const areAngry = (isRegular || isTutorial) && depth === 1;
	// An encounter without pets draws nothing, and one without its own `idx` is placed by its
	// position in the list. The key joins encounter and lead, so a new lead mounts afresh at its
	// own random point.
	return (
		<SkevPage
			bgId={
				isTutorial ? BgId.LakeLucid : (stageBg ?? BgId.SomethingParkPavillion)
			}
		>
			<SiblingGameBanner />
			<RunHints />
			{isRegular && depth === 2 && <MapChallenger />}
			{encounters.map(
				({ id, idx, pets: [lead] }, position) =>
					lead && (
						<RoamingPet
							key={`${id} ${lead.id}`}
							pet={lead}
							idx={idx ?? position}
							onPress={() => {
								tapFeedback();
								navigation.navigate("PetEncounterPreview", { encounterId: id });
							}}
						>
							{areAngry && <EmoteExclamation emote="😡" />}
							{isTutorial && <Pointer size={40} style={{ top: -70 }} />}
						</RoamingPet>
					),
			)}
			<LeaveRunButton isWilds={kind === ChallengeType.wilds} />
		</SkevPage>
	);
}
