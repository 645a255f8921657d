/*
 * Lets the player fill, inspect and empty the slots of a team, then hands the team to `onDone`.
 * The ids live in the battle store under a key that depends on the mode, and the pets in the pet
 * store; slots are worked out from both on each render. Picking a pet happens on another screen,
 * which writes to the store, and the selection here reacts to that change. Just the selection is
 * local state.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PassiveBlock } from "#/components/move/PassiveBlock";
import { Npc } from "#/data/npcs";
import type { Pet } from "#/data/pet";
import { type TeamMode, teamModeToKey } from "#/game/team/battleTeam";
import { englishLabels, plovanText } from "#/i18n";
import { useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { usePetStore } from "#/state/pets";
import { confirm } from "#/ui/ask";
import { DarkenOverlay } from "#/ui/backgrounds/DarkenOverlay";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { tw } from "#/ui/tw";
import { MOVESET_SIZE } from "../../moveset";
import { PageTitle } from "../PageTitle";
import { PetAvatar } from "../PetAvatar";
import { teamSlots } from "../runs/battlePets";
import { SkevPage } from "../SkevPage";
import { MoveGrid } from "./MoveGrid";

type Slots = (Pet | undefined)[];

/** What the cheapest new move costs. */
const SKILL_POINTS_TO_SPEND = 5;

/** The selection follows the team: to a pet that joins, and to the first one when a pet leaves. */
function useSelectedPet(slots: Slots) {
	// The id is kept rather than the pet, so the details show the pet as it is in the store now.
	const [selectedId, select] = useState(slots[0]?.id);
	const [before, setBefore] = useState(slots);
	// Ids are compared because `slots` is a new array on each render; comparing the arrays
	// themselves would find a change every time.
	const changed = slots.findIndex((pet, i) => pet?.id !== before[i]?.id);
	if (changed >= 0) {
		// Both states are set during rendering, so React renders again before it shows the old
		// selection. Storing the new slots is what ends this, since the next pass finds no
		// difference.
		setBefore(slots);
		// If Bo leaves the middle of Ada, Bo and Cy, slot 1 is empty and the first filled one,
		// Ada, is taken. If Cy joins in slot 2, Cy is taken. An empty team selects nothing.
		select((slots[changed] ?? slots.find(Boolean))?.id);
	}
	return [slots.find((pet) => pet && pet.id === selectedId), select] as const;
}

export function PetTeamPicker(props: {
	mode: TeamMode;
	onDone: (slots: Slots) => void;
	numPets?: number;
}) {
	const { mode, numPets = 3 } = props;
	const navigation = useNavigation();
	const { bottom } = useSafeAreaInsets();
	const key = teamModeToKey[mode];
	const petIds = useBattleStore((run) => run[key]);
	const pets = usePetStore((state) => state.pets);
	// By the last challenger, the player knows what skill points are for.
	const needsHints = useGeneralStore(
		(general) => !general.challengersClearedMap[Npc.Pandora],
	);
	const filled = teamSlots(petIds, pets);
	// The number of slots comes from `numPets`, however many ids are stored. A place without an id
	// becomes undefined, and ids beyond the last place aren't shown.
	const places = Array.from({ length: numPets }, (_, place) => place);
	const slots = places.map((place) => filled[place]);
	const [selected, select] = useSelectedPet(slots);
	// This leaves out whether there is room for a move: the avatar checks that itself, and the
	// grid has no free place to mark when the set is full.
	const canLearn = (pet: Pet) =>
		needsHints && (pet.skillPoints ?? 0) >= SKILL_POINTS_TO_SPEND;

	function pressSlot(index: number) {
		tapFeedback();
		const pet = slots[index];
		// The first press on a pet selects it and the second opens its details. An empty slot
		// opens the choice of a pet and passes its index, so that the pet lands there.
		if (!pet) navigation.navigate("PickPetForTeam", { index, mode });
		else if (pet === selected)
			navigation.navigate("PetBattleInfoModal", { values: pet });
		else select(pet.id);
	}
	function emptySlot(index: number) {
		// This starts from the stored ids and not from the shown pets, so another slot whose pet
		// can't be found keeps its id. Missing places are written as null.
		useBattleStore.setState((run) => ({
			[key]: places.map((place) =>
				place === index ? null : (run[key][place] ?? null),
			),
		}));
	}
	const enter = usePressOnce(async () => {
		// It compares with all pets owned: someone with two pets and three slots can't fill the
		// team, and so isn't asked.
		const couldBeMore = slots.includes(undefined) && pets.length >= numPets;
		if (couldBeMore && !(await confirmSmallTeam())) return false;
		// The stores are read again because they may have changed while the question was open;
		// `slots` still holds the values of an earlier render.
		const team = teamSlots(
			useBattleStore.getState()[key],
			usePetStore.getState().pets,
		);
		// The team read just now can be empty even though the button was shown.
		if (!team.some(Boolean)) return false;
		props.onDone(team);
	});

	return (
		<SkevPage>
			<DarkenOverlay />
			<LeftArrow />
			<PageTitle>
				{plovanText("ui:choose_your_team_d92951eef3", "Choose your team")}
			</PageTitle>
			<ScrollView
				showsVerticalScrollIndicator={false}
				contentContainerStyle={{ paddingBottom: bottom + 76 }}
			>
				<View style={styles.slots}>
					{places.map((place) => {
						// The alert sits on the avatar while the pet isn't selected. Once it is,
						// the free place in the grid carries the mark instead.
						const pet = slots[place];
						return (
							<PetAvatar
								key={place}
								pet={pet}
								numPets={numPets}
								isSelected={!!pet && pet === selected}
								showAlert={
									pet &&
									pet !== selected &&
									canLearn(pet) &&
									pet.moves?.length !== MOVESET_SIZE
								}
								onPress={() => pressSlot(place)}
								onRemove={() => emptySlot(place)}
							/>
						);
					})}
				</View>
				{selected && (
					<View style={styles.details}>
						<View style={tw("px-4")}>
							<PassiveBlock pet={selected} />
						</View>
						<MoveGrid pet={selected} showAlert={canLearn(selected)} />
					</View>
				)}
			</ScrollView>
			{slots.some(Boolean) && (
				<DoubleTapShield style={[styles.enter, { bottom: bottom + 16 }]}>
					<ActionButton
						buttonType="Neutral"
						onPress={enter}
						icon={<Icon name="arrow-right" size={22} color="white" />}
					>
						{englishLabels.enter}
					</ActionButton>
				</DoubleTapShield>
			)}
		</SkevPage>
	);
}

const confirmSmallTeam = () =>
	confirm({
		title: plovanText("ui:warning_e981ddae45", "Warning"),
		message: plovanText(
			"ui:you_still_have_available_pet_072b00b559",
			"You still have available pet slots, would you like to continue?",
		),
		no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
		yes: plovanText("ui:yes_85a39ab345", "Yes"),
	});

/**
 * The enter button floats over the scroll view, whose bottom padding of 76 plus the inset lets the
 * last content scroll clear of it.
 */
const styles = StyleSheet.create({
	slots: {
		flexDirection: "row",
		gap: 16,
		justifyContent: "center",
		marginVertical: 28,
	},
	details: {
		alignSelf: "center",
		gap: 20,
		maxWidth: 600,
		width: "100%",
	},
	enter: { alignSelf: "center", position: "absolute" },
});
