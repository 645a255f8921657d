/*
 * Shows the foes of one encounter and lets the player pick who goes first before the battle
 * starts. The route carries only the encounter's id; the encounter, the team, its damage and the
 * last pick are read from the stores. `firstToFight` settles the starter both for display and at
 * the press, so the two follow the same rule. Starting hands everything the battle needs over as
 * route parameters.
 */
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { DmgMap } from "#/data/battleEffect";
import { ChallengeType } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { getChallengerStage } from "#/game/battle/challengers/table";
import { petToBattlePet } from "#/game/battle/engine/battlePet";
import { getPetDisplayName, plovanText } from "#/i18n";
import {
	type BattleFields,
	type Encounter,
	useBattleStore,
} from "#/state/battle";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Pointer } from "#/ui/motion/Pointer";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyLabel } from "#/ui/text/MyText";
import { skevTheme } from "#/ui/theme";
import { PageTitle } from "../PageTitle";
import { readBattlePets, useBattlePets } from "../runs/battlePets";
import { resetTo } from "../runs/resetTo";
import { SkevPage } from "../SkevPage";
import { TeamPet } from "../TeamPet";
import { EnemyTypeTag } from "./EnemyTypeTag";
import { PetWithElement } from "./PetWithElement";

/**
 * Asks the battle engine for the remaining hit points, because damage can fell a pet that isn't
 * marked as dead: a loss of 9999 leaves it unable to fight.
 */
const canFight = (pet: Pet, dmgMap: DmgMap) =>
	petToBattlePet({ pet, dmgMap }).values.hp > 0;

/** The pet that was last picked to go first, while it can fight; else the first one that can. */
function firstToFight(
	team: Pet[],
	run: Pick<BattleFields, "dmgMap" | "lastStartingPetId">,
) {
	// Keeps the team's order. With Ada, Bo and Cy, Ada picked last but fallen, the search misses
	// and Bo goes first. If nobody stands, the result is undefined, and callers have to deal with
	// that.
	const standing = team.filter((pet) => canFight(pet, run.dmgMap));
	return standing.find(({ id }) => id === run.lastStartingPetId) ?? standing[0];
}

export function PetEncounterPreviewScreen() {
	const { encounterId } = useRouteParams("PetEncounterPreview");
	// Finds nothing once the encounter has left the run; the page then shows just the back arrow.
	const encounter = useBattleStore((run) =>
		run.encounters.find(({ id }) => id === encounterId),
	);
	// The companions are optional and are drawn before the lead, so the lead lies over them where
	// they overlap.
	const [lead, second, third] = encounter?.pets ?? [];
	return (
		<SkevPage style={{ backgroundColor: skevTheme.buttonBg }}>
			<LeftArrow />
			{encounter && lead && (
				<>
					<PageTitle>{getPetDisplayName(lead)}</PageTitle>
					<EnemyTypeTag type={encounter.type} />
					<DoubleTapShield style={styles.foes}>
						<View style={styles.group}>
							{second && (
								<View style={[styles.companion, { left: 0 }]}>
									<PetWithElement pet={second} size={100} />
								</View>
							)}
							{third && (
								<View style={[styles.companion, { right: 0 }]}>
									<PetWithElement pet={third} size={100} />
								</View>
							)}
							<PetWithElement pet={lead} size={175} />
						</View>
					</DoubleTapShield>
					<TeamPanel encounter={encounter} />
				</>
			)}
		</SkevPage>
	);
}

function TeamPanel({ encounter }: { encounter: Encounter }) {
	const navigation = useNavigation();
	const { bottom } = useSafeAreaInsets();
	const team = useBattlePets();
	const dmgMap = useBattleStore((run) => run.dmgMap);
	const lastStartingPetId = useBattleStore((run) => run.lastStartingPetId);
	const isTutorial = useBattleStore(
		(run) => run.challengeType === ChallengeType.tut,
	);
	// Worked out on each render and not stored, so it follows both a new pick and new damage.
	const chosen = firstToFight(team, { dmgMap, lastStartingPetId });

	// The first press on a pet picks it, and a press on the one already chosen opens its info.
	// Comparing by identity works because `chosen` is taken from the same `team` array.
	function pressPet(pet: Pet) {
		tapFeedback({ subtle: true });
		if (pet === chosen)
			navigation.navigate("PetBattleInfoModal", { values: pet });
		else useBattleStore.setState({ lastStartingPetId: pet.id });
	}
	// Reads the store again, so the battle starts from the state at the press and not from that of
	// the last render.
	const startBattle = usePressOnce(() => {
		const run = useBattleStore.getState();
		const pets = readBattlePets();
		// Has to be searched in this same `pets` array: the filter below removes the starter by
		// identity, and an equal object from elsewhere would leave the pet in the team twice.
		const first = firstToFight(pets, run);
		// Nobody can fight, so nothing is opened and the button stays usable.
		if (!first) return false;
		// Clears the stack, so the battle can't be left by going back to this preview. The starter
		// is moved to the front and the rest keep their order: with Cy first, the team is Cy, Ada,
		// Bo. Fallen pets are passed along too, with `dmgMap` telling their state.
		resetTo(navigation, "PetBattle", {
			pets: [first, ...pets.filter((pet) => pet !== first)],
			oppPets: encounter.pets,
			scenario: { type: "campaign", encounterId: encounter.id },
			effects: encounter.effects,
			trinkets: encounter.trinkets,
			isUber: encounter.uberBossId !== undefined,
			dmgMap: run.dmgMap,
			bgId: getChallengerStage(run.npc, run.stage)?.bg,
		});
	});

	return (
		<DoubleTapShield style={[styles.panel, { paddingBottom: bottom + 16 }]}>
			<View style={styles.start}>
				{isTutorial && <Pointer size={80} style={{ top: -88 }} />}
				<ActionButton
					buttonType="Neutral"
					disabled={!chosen}
					onPress={startBattle}
				>
					{plovanText("ui:start_battle_8c2ec34820", "Start battle")}
				</ActionButton>
			</View>
			<MyLabel fs={12} style={styles.whoIsFirst}>
				{chosen
					? plovanText(
							"ui:will_be_sent_out_first_fc0bf59e91",
							"{{value1}} will be sent out first",
							{
								value1: getPetDisplayName(chosen),
							},
						)
					: plovanText(
							"ui:nobody_on_your_team_can_a5e1d61391",
							"Nobody on your team can battle right now",
						)}
			</MyLabel>
			<View style={styles.team}>
				{team.map((pet) => (
					<TeamPet
						key={pet.id}
						pet={pet}
						isSelected={pet === chosen}
						disabled={!canFight(pet, dmgMap)}
						onPress={() => pressPet(pet)}
					/>
				))}
			</View>
		</DoubleTapShield>
	);
}

/**
 * The side padding of 75 makes room for the companions: next to a lead of 175 the group is 325
 * wide, and each companion of 100 slips 25 behind the lead. The negative margin of `start` lifts
 * the button over the panel's upper edge.
 */
const styles = StyleSheet.create({
	foes: {
		alignItems: "center",
		flex: 1,
		justifyContent: "center",
		paddingBottom: 24,
	},
	group: { paddingHorizontal: 75, paddingTop: 50 },
	companion: { position: "absolute", top: 0 },
	panel: { alignItems: "center", backgroundColor: skevTheme.pageBg },
	start: { marginTop: -24 },
	whoIsFirst: { marginHorizontal: 16, marginTop: 12, textAlign: "center" },
	team: { flexDirection: "row", marginTop: 24 },
});
