/*
 * Chooses the hints by challenge type: regular runs and the tutorial have their own, and other
 * kinds leave the container empty. The container ignores touches, so a pet that wanders beneath a
 * hint can still be pressed.
 */
import { StyleSheet, View } from "react-native";
import { ChallengeType } from "#/data/ids";
import { getChallengerStage } from "#/game/battle/challengers/table";
import { getChallengerDisplay, getSpeciesName, plovanText } from "#/i18n";
import { useBattleStore } from "#/state/battle";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { MyText } from "#/ui/text/MyText";
import { Tag } from "#/ui/text/tags";
import { heartColor } from "#/ui/theme";
import { tw } from "#/ui/tw";

/** Tells the player what to do next on the map. */
export function RunHints() {
	const kind = useBattleStore((run) => run.challengeType);
	return (
		<View pointerEvents="none" style={styles.hints}>
			{kind === ChallengeType.regular && <ChallengeHints />}
			{kind === ChallengeType.tut && <TutorialHints />}
		</View>
	);
}

function ChallengeHints() {
	// Hides the task while no encounter is open, as after the challenger's team is beaten. The tag
	// about stronger foes doesn't depend on it.
	const hasFoes = useBattleStore((run) => run.encounters.length > 0);
	const depth = useBattleStore((run) => run.depth);
	const scaled = useBattleStore((run) => run.scaled);
	const record = useBattleStore((run) =>
		getChallengerStage(run.npc, run.stage),
	);
	// Depth 2 is the challenger's own team, and any other depth counts as the horde. If the stage
	// can't be found in the table, the sentence does without a name.
	const task =
		depth !== 2
			? plovanText(
					"ui:clear_the_horde_to_advance_4a74fb4ce1",
					"Clear the horde to advance!",
				)
			: record
				? plovanText("ui:defeat_team_cd1e067221", "Defeat {{value1}} team!", {
						value1: getChallengerDisplay(record).name,
					})
				: plovanText("ui:defeat_their_team", "Defeat their team!");
	return (
		<>
			{hasFoes && <Tag textStyle={tw("text-center")}>{task}</Tag>}
			{scaled && (
				<Tag
					style={{ backgroundColor: heartColor }}
					textStyle={tw("text-center")}
				>
					{plovanText(
						"ui:your_team_s_power_attracted_fdcfeedcb5",
						"Your team's power attracted stronger foes...",
					)}
				</Tag>
			)}
		</>
	);
}

function TutorialHints() {
	// The lead of the first encounter. Both lookups are optional because the list can be empty for
	// a moment before the map refills it, and then there is no foe to name.
	const foe = useBattleStore((run) => run.encounters[0]?.pets[0]);
	if (!foe) return null;
	// Shared by both sentences, so they name the same species. The second one appears half a
	// second later, giving the player time to read the first.
	const values = { value1: getSpeciesName(foe.speciesId) };
	return (
		<>
			<Tag textStyle={tw("text-center")}>
				{plovanText(
					"ui:a_hostile_blocks_your_path_dd827f7b44",
					"A hostile {{value1}} blocks your path!",
					values,
				)}
			</Tag>
			<AppearanceAnimation delay={500} style={tw("self-center mt-3")}>
				<Card>
					<MyText white style={tw("text-center")}>
						{plovanText(
							"ui:tap_the_to_start_a_af85202b22",
							"Tap the {{value1}} to start a battle.",
							values,
						)}
					</MyText>
				</Card>
			</AppearanceAnimation>
		</>
	);
}

/**
 * The stacking order of 100 lifts the hints over the roaming pets, which reach 78 at most.
 */
const styles = StyleSheet.create({
	// Clear of the button that leaves the run.
	hints: { marginHorizontal: 62, marginTop: 12, zIndex: 100 },
});
